/*
 * Builds the end-user edition that the iOS store variant re-exports unchanged, so an edit here
 * reaches both.
 */
import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';

/**
 * The header logo is fixed to 'isvello' whatever id comes in, so callers with different ids share
 * one image. The theme does follow the id, and 'abc' gives 'theme-abc', so each id used needs its
 * own theme.
 */
export default (id: string): EditionFields => ({
  ...creditor('Isvello Elektro GmbH & Co. KG', 'Schulstraße 29, 97998 Brennenmoos', 'DE30ZZZ09999990262'),
  title: 'Isvello Elektro',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Isvello Elektro Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('isvello'),
  mapCenter: { lat: 49.6618, lng: 10.0549 },
  registerIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.isvello.example/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'laden@isvello.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  adhocForward: true,
  featurePushNotificationsEnabled: true,
});
