import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, logoPath } from '../../edition-record';
import { advertisingSection, offerConsents } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...creditor('Überlandwerk Vormenfurt GmbH', 'Lindenallee 34, 94993 Vormenfurt', 'DE75ZZZ09999990325'),
  title: 'Überlandwerk Vormenfurt',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Überlandwerk Vormenfurt Kundennummer (optional)',
  sentry: crashReports('1.2.1'),
  cssTheme: `theme-${id}`,
  headerLogo: `assets/img/${id}.png`,
  logo: logoPath(id),
  mapCenter: { lat: 48.6492, lng: 13.6315 },
  mapZoomLevel: 14,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  externalIdRequired: false,
  agreements: offerConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.vormenfurt.example/elektromobilitaet',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'kundenservice@vormenfurt.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  adhocForward: true,
});
