/*
 * Describes a partner portal with closed registration, crash reporting and an extra menu item
 * linking to a marketplace page, on top of the shared partner base and business consents.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  crashReports,
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { sitePartner } from '../../templates/partner';

/**
 * crashReports turns the version into sentryIsActive true and appVersion 1.2.50; the DSN is
 * excluded from the type of this field, as it comes from the build settings. No map centre is set
 * here, so one can only come from the spreads. The location header needs the explicit png, since
 * its helper defaults to jpg.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Überlandwerk Tellenreuth AG', 'Talstraße 5, 86990 Tellenreuth', 'DE86ZZZ09999990418'),
  ...businessConsents,
  title: 'Tellenreuth Partnerportal',
  brandName: 'Kundennummer (optional)',
  sentry: crashReports('1.2.50'),
  cssTheme: 'theme-sp-tellenreuth',
  headerLogo: headerLogoPath(id),
  welcomeImage: welcomeImagePath(id, 'jpg'),
  welcomeText: 'Herzlich Willkommen beim Überlandwerk Tellenreuth!',
  locationHeader: locationHeaderPath(id, 'png'),
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  emailConfirmIsEnabled: false,
  faqUrl: 'https://www.tellenreuth.example/faq',
  feedbackMailToEmail: 'service@tellenreuth.example',
  optionalMenuItem: { title: 'Marktplatz', url: 'https://www.tellenreuth.example/marktplatz' },
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableNewLocation: true,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
