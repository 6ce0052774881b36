import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, logoPath, welcomeImagePath } from '../../edition-record';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Hafenwerke GmbH & Co. KG', 'Werkstraße 49, 04992 Reiherzell', 'DE53ZZZ09999990333'),
  ...closedOperations,
  title: 'Hafenwerke',
  brandName: 'Kundennummer (optional)',
  sentry: crashReports('1.2.9'),
  cssTheme: `theme-${id}`,
  headerLogo: 'assets/img/location_partner/hafenwerke_logo.png',
  logo: logoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Hafenwerke Ladenetz',
  mapCenter: { lat: 51.2359, lng: 12.7302 },
  registerIsEnabled: false,
  showFavoritesInSideMenu: false,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
});
