/*
 * Builds the fields of a site partner edition from presets and creditor data, with images looked
 * up by id. Self-registration is off, yet a default country for it is still set.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  welcomeImagePath,
} from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

/**
 * The theme name is a fixed string, so passing another id changes the image paths but not the
 * theme. No agreements key is written here, just a privacy section; the list itself is left to the
 * spreads above.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Energie Berlange S.A.', '55 rue de la Gare, 1099 Berlange', 'LU69ZZZ09999990407'),
  ...closedOperations,
  title: 'Berlange Partnerportal',
  brandName: 'Kundennummer (optional)',
  cssTheme: 'theme-spp-berlange',
  headerLogo: headerLogoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei Energie Berlange!',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 49.6155, lng: 6.1223 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerCountryDefaultId: 124,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: true,
  agreementSections: [privacySection()],
  feedbackMailToEmail: 'service@berlange.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: true,
});
