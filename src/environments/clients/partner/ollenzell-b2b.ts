import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import {
  advertisingSection,
  businessConfirmation,
  businessSection,
  contactConsents,
  privacySection,
} from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Gemeindewerke Ollenzell GmbH', 'Gaswerkstraße 59, 04990 Ollenzell', 'DE98ZZZ09999990396'),
  ...closedOperations,
  title: 'Gemeindewerke Ollenzell Partner',
  brandName: 'Kundennummer (Gemeindewerke Ollenzell)',
  cssTheme: 'theme-ollenzell',
  headerLogo: headerLogoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Willkommen im Partnerportal der Gemeindewerke Ollenzell'],
  mapCenter: { lat: 51.2752, lng: 12.3623 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: false,
  agreements: [businessConfirmation, ...contactConsents('Telefon', 'E-Mail', 'Post')],
  agreementSections: [privacySection(), businessSection(), advertisingSection()],
  feedbackMailToEmail: 'standortpartner@ollenzell.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
