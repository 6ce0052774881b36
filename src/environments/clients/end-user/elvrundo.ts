import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, logoPath } from '../../edition-record';

export default (id: string): EditionFields => ({
  ...creditor('Elvrundo Mobility GmbH', 'Gewerbering 2, 04990 Luchsengrund', 'DE10ZZZ09999990331'),
  title: 'Elvrundo Mobility',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  logo: logoPath(id),
  mapCenter: { lat: 51.1133, lng: 12.5028 },
  mapZoomLevel: 6,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  passwordForgottenIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.elvrundo.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'laden@elvrundo.example',
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  adhocForward: true,
});
