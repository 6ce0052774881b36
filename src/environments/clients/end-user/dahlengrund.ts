/*
 * Gives a short end-user record that sets no map centre of its own.
 */
import { ClientType } from '../../../models/edition-enums';
import { creditor, type EditionFields, look } from '../../edition-record';

/**
 * mapCenter is left to the spreads; createDemoEdition copies whatever they give into the edition's
 * list entry.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor(
    'Energieversorgung Dahlengrund GmbH',
    'Hauptstraße 32, 50991 Dahlengrund',
    'DE96ZZZ09999990238',
  ),
  title: 'Energieversorgung Dahlengrund',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Dahlengrund Stromkundennummer',
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: '',
});
