import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import {
  advertisingSection,
  businessConfirmation,
  businessSection,
  contactConsents,
  privacySection,
} from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...creditor('Gemeindewerke Ollenzell GmbH', 'Gaswerkstraße 59, 04990 Ollenzell', 'DE98ZZZ09999990396'),
  ...closedOperations,
  title: 'Gemeindewerke Ollenzell Partner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer (Gemeindewerke Ollenzell)',
  cssTheme: 'theme-ollenzell',
  headerLogo: headerLogoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Willkommen im Partnerportal der Gemeindewerke Ollenzell'],
  mapCenter: { lat: 51.2752, lng: 12.3623 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: false,
  agreements: [businessConfirmation, ...contactConsents('Telefon', 'E-Mail', 'Post')],
  agreementSections: [privacySection(), businessSection(), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'standortpartner@ollenzell.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
