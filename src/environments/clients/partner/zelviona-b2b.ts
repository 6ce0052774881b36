/*
 * Combines the shared partner presets with a mobility company's branding, a wide map view and its
 * own choice of registration fields.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * Three naming schemes meet here. The theme is fixed as theme-sp-zelviona, the logo uses the
 * family name, and the welcome image and location header use the id, as in
 * charging_station_headers/zelviona-b2b.png. Renaming the file changes the id and so moves only
 * the last two paths, whose images must then be renamed as well.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Zelviona Mobility GmbH', 'Werkstraße 32, 04991 Harmenhafen', 'DE65ZZZ09999990408'),
  ...businessConsents,
  ...closedOperations,
  title: 'Zelviona Mobility Partner',
  brandName: 'Kundennummer (optional)',
  cssTheme: 'theme-sp-zelviona',
  headerLogo: headerLogoPath('zelviona'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen in der Standortpartner-App von Zelviona Mobility',
  locationHeader: locationHeaderPath(id, 'png'),
  mapCenter: { lat: 51.5283, lng: 12.339 },
  mapZoomLevel: 6,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: false,
  passwordForgottenIsEnabled: true,
  faqUrl: 'https://www.zelviona.example/faq',
  feedbackMailToEmail: 'service@zelviona.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
