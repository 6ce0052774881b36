import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, logoPath, look } from '../../edition-record';
import { businessConfirmation, businessSection, privacySection } from '../../templates/consents';
import { markerColors, signalPalette } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Isviona GmbH', 'Am Wasserturm 31, 97994 Jarsenfurt', 'DE20ZZZ09999990345'),
  ...closedOperations,
  title: 'Isviona Partnerportal',
  brandName: 'Externe Kundennummer',
  logo: logoPath(id),
  welcomeText: 'Willkommen in der Standortpartner-App von Isviona',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 49.8395, lng: 9.609 },
  markerColors: markerColors(signalPalette),
  registerIsEnabled: false,
  agreements: [businessConfirmation],
  agreementSections: [privacySection('AGB & Datenschutzbestimmungen'), businessSection()],
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
});
