/*
 * Builds an end-user edition from literal settings and image helpers, with no shared block spread
 * in.
 */
import { ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, headerLogoPath, logoPath } from '../../edition-record';

/**
 * Without a spread, each value in the record is visible right here and key order has no effect.
 * The header logo asks for 'jpg', the logo leaves the format to its helper.
 */
export default (id: string): EditionFields => ({
  title: 'Lorviona Elektro',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Lorviona Elektro Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  logo: logoPath(id),
  mapCenter: { lat: 51.6204, lng: 12.3243 },
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.lorviona.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'app@lorviona.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
});
