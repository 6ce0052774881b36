import { FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  crashReports,
  creditor,
  type EditionFields,
  headerLogoPath,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Energie Gerstenhude GmbH', 'Alte Poststraße 55, 04997 Gerstenhude', 'DE14ZZZ09999990356'),
  ...businessConsents,
  ...closedOperations,
  title: 'Energie Gerstenhude Partner',
  brandName: 'Energie Gerstenhude Kundennummer',
  sentry: crashReports('1.2.44'),
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('gerstenhude'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen',
  mapCenter: { lat: 51.3402, lng: 12.6066 },
  mapZoomLevel: 16,
  registerIsEnabled: true,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
});
