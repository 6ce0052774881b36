import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import { businessSection, privacyAcceptance, termsSection } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...creditor('Elvrantis Solar GmbH', 'Ringstraße 13, 04995 Ollenfurt', 'DE29ZZZ09999990377'),
  ...closedOperations,
  title: 'Elvrantis Partnerportal',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('elvrantis'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Herzlich Willkommen bei Elvrantis Solar'],
  mapCenter: { lat: 51.3649, lng: 12.7351 },
  mapZoomLevel: 10,
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerTelephoneIsEnabled: true,
  emailConfirmIsEnabled: true,
  agreements: [privacyAcceptance],
  agreementSections: [termsSection(), businessSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.elvrantis.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'emobil@elvrantis.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
