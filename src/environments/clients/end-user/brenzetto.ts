/*
 * Gives an end-user record in which RFID cards are not ordered on registration.
 */
import { ClientType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';

/**
 * logo stands after look(id), so logoPath(id) wins should both set one. The id itself is not part
 * of the record; createEdition adds it.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Brenzetto GmbH', 'Mühlweg 32, 86991 Fennenwerder', 'DE54ZZZ09999990218'),
  title: 'Brenzetto',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Brenzetto Kundennummer (optional)',
  logo: logoPath(id),
  mapCenter: { lat: 48.4577, lng: 11.1385 },
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  dataPrivacyDialogEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
});
