import { ActivateRfidMode, ClientType, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { markerColorsWithRoaming, signalPalette } from '../../templates/marker-colors';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Energie Kerbenroda AG', 'Schulstraße 41, 97993 Kerbenroda', 'DE85ZZZ09999990339'),
  ...closedOperations,
  title: 'Kerbenroda Standortpartner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Energie Kerbenroda Kundennummer (optional)',
  sentry: crashReports('1.2.39'),
  logo: logoPath(id),
  welcomeText: 'Willkommen in der Standortpartner-App von Energie Kerbenroda',
  mapCenter: { lat: 49.7834, lng: 9.8817 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming(signalPalette),
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: false,
  agreementSections: [privacySection()],
  dataPrivacyDialogEnabled: true,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
});
