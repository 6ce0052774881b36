import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, type EditionFields, logoPath, look } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { markerColorsWithRoaming, signalPalette } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...businessConsents,
  ...closedOperations,
  title: 'Standortpartner Orlantis',
  brandName: 'Orlantis Kundennummer',
  sentry: crashReports('1.3.0'),
  logo: logoPath(id),
  welcomeText: ['Willkommen bei der Orlantis-Standortpartnerapp!'],
  mapCenter: { lat: 50.8128, lng: 7.1544 },
  markerColors: markerColorsWithRoaming(signalPalette),
  relativeMarkerSize: 0.5,
  registerIsEnabled: false,
  emailConfirmIsEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
});
