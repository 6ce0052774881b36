import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  crashReports,
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...creditor('Überlandwerk Tellenreuth AG', 'Talstraße 5, 86990 Tellenreuth', 'DE86ZZZ09999990418'),
  ...businessConsents,
  title: 'Tellenreuth Partnerportal',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer (optional)',
  sentry: crashReports('1.2.50'),
  cssTheme: 'theme-sp-tellenreuth',
  headerLogo: headerLogoPath(id),
  welcomeImage: welcomeImagePath(id, 'jpg'),
  welcomeText: 'Herzlich Willkommen beim Überlandwerk Tellenreuth!',
  locationHeader: locationHeaderPath(id, 'png'),
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: false,
  dataPrivacyDialogEnabled: true,
  faqUrl: 'https://www.tellenreuth.example/faq',
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'service@tellenreuth.example',
  optionalMenuItem: { title: 'Marktplatz', url: 'https://www.tellenreuth.example/marktplatz' },
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableNewLocation: true,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
