import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  welcomeImagePath,
} from '../../edition-record';
import {
  advertisingSection,
  businessSection,
  contactConsents,
  privacySection,
} from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Energie Hurlengrund GmbH', 'Hauptstraße 9, 97995 Hurlengrund', 'DE77ZZZ09999990386'),
  ...closedOperations,
  title: 'Hurlengrund Standortpartner',
  brandName: 'Energie Hurlengrund Kundennummer',
  cssTheme: 'theme-sp-hurlengrund',
  headerLogo: headerLogoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei Energie Hurlengrund',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 49.8576, lng: 9.9621 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: true,
  agreements: contactConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [privacySection(), businessSection(), advertisingSection()],
  faqUrl: 'https://www.hurlengrund.example/faq',
  feedbackMailToEmail: 'partner@hurlengrund.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
