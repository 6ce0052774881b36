import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import { businessConfirmation, businessSection, privacySection } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...creditor('Montarelle Énergie SAS', '8 rue des Tilleuls, 20099 Montarelle', 'FR96ZZZ09999990376'),
  ...closedOperations,
  title: 'Montarelle Partnerportal',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Montarelle Énergie Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  welcomeImage: welcomeImagePath(id, 'jpg'),
  welcomeText: 'Welcome to the Montarelle Énergie App',
  mapCenter: { lat: 41.9401, lng: 8.7252 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerCountryDefaultId: 61,
  registerDayOfBirthIsEnabled: false,
  emailConfirmIsEnabled: true,
  agreements: [businessConfirmation],
  agreementSections: [privacySection('Privacy Policy'), businessSection()],
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.montarelle.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
