/*
 * Builds the settings of the Stadtwerke Marlenhagen edition from look, its creditor and its own
 * fields, with a customer number that registration requires.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { advertisingSection, contactConsents } from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';

/**
 * externalIdRegEx expects the value to end in E-FAHR-K- and four digits: E-FAHR-K-1234 matches,
 * E-FAHR-K-123 does not. The channels passed to contactConsents and the advertising section belong
 * together, as the one supplies the choices and the other the text around them.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Stadtwerke Marlenhagen GmbH', 'Alte Poststraße 50, 50994 Marlenhagen', 'DE16ZZZ09999990320'),
  title: 'Stadtwerke Marlenhagen',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Stadtwerke Marlenhagen Kundennummer',
  logo: logoPath(id),
  mapCenter: { lat: 50.996, lng: 6.7971 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#2ea043',
    occupied: '#3c82d2',
    other: '#f09100',
    faulted: '#e30613',
  }),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  externalIdRequired: true,
  externalIdRegEx: /E-FAHR-K-\d{4}$/,
  agreements: contactConsents('Telefon', 'E-Mail'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'laden@marlenhagen.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
