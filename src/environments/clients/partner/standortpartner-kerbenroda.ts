import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { markerColorsWithRoaming, signalPalette } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Energie Kerbenroda AG', 'Schulstraße 41, 97993 Kerbenroda', 'DE85ZZZ09999990339'),
  ...closedOperations,
  title: 'Kerbenroda Standortpartner',
  brandName: 'Energie Kerbenroda Kundennummer (optional)',
  sentry: crashReports('1.2.39'),
  logo: logoPath(id),
  welcomeText: 'Willkommen in der Standortpartner-App von Energie Kerbenroda',
  mapCenter: { lat: 49.7834, lng: 9.8817 },
  markerColors: markerColorsWithRoaming(signalPalette),
  registerIsEnabled: true,
  emailConfirmIsEnabled: false,
  agreementSections: [privacySection()],
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
});
