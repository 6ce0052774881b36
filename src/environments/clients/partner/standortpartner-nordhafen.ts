import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  crashReports,
  creditor,
  type EditionFields,
  locationHeaderPath,
  logoPath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { markerColors, signalPalette } from '../../templates/marker-colors';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Hafenwerke GmbH & Co. KG', 'Werkstraße 49, 04992 Reiherzell', 'DE53ZZZ09999990333'),
  ...businessConsents,
  ...closedOperations,
  title: 'Standortpartner Nordhafen',
  brandName: 'Kundennummer (optional)',
  sentry: crashReports('1.2.32'),
  cssTheme: `theme-${id}`,
  headerLogo: 'assets/img/location_partner/hafenwerke_logo.png',
  logo: logoPath(id),
  welcomeText: 'Hafenwerke Ladenetz',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.5194, lng: 12.3364 },
  markerColors: markerColors({ ...signalPalette, other: '#ffff33', faulted: '#ff3333' }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  feedbackMailToEmail: 'emobil@hafenwerke.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  adhocForward: true,
  lppDisableTicketMenu: false,
});
