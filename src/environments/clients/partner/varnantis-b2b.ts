/*
 * Sets up a partner edition from sitePartner alone, without a creditor or a consent preset, and
 * supplies its own colours, consents and registration rules.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import {
  advertisingSection,
  businessConfirmation,
  businessSection,
  privacySection,
} from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';
import { sitePartner } from '../../templates/partner';

/**
 * As creditor is not called, direct debit details can only come from sitePartner. The single
 * agreement is the business confirmation, while three sections are listed in the order privacy,
 * business, advertising. The logo is named after the family, assets/img/varnantis_logo.png, but
 * theme and welcome image carry the id varnantis-b2b.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  title: 'Varnantis Standortpartner',
  brandName: 'Varnantis Elektro Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('varnantis'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei Varnantis Elektro!',
  mapCenter: { lat: 48.0354, lng: 10.7181 },
  markerColors: markerColorsWithRoaming({
    available: '#26996b',
    occupied: '#0084c2',
    other: '#f09100',
    faulted: '#b22234',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: false,
  passwordForgottenIsEnabled: false,
  agreements: [businessConfirmation],
  agreementSections: [privacySection(), businessSection(), advertisingSection()],
  feedbackMailToEmail: 'standortpartner@varnantis.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
