/*
 * Configures a partner edition whose only consent setting is a privacy section, with card orders
 * switched off and card activation behind a password.
 */
import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { sitePartner } from '../../templates/partner';

/**
 * agreements is not set here, so it can only come from sitePartner. The text passed to
 * privacySection is English although the other texts are German. The header logo resolves to
 * assets/img/wachtelhafen_logo.png, without the -b2b of the id.
 */
export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Energie Wachtelhafen GmbH', 'Talstraße 11, 04990 Wachtelhafen', 'DE54ZZZ09999990412'),
  title: 'Standortpartner Wachtelhafen',
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('wachtelhafen'),
  welcomeText: 'Herzlich Willkommen bei Energie Wachtelhafen',
  mapCenter: { lat: 51.2745, lng: 12.3672 },
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  passwordForgottenIsEnabled: false,
  agreementSections: [privacySection('Privacy Policy')],
  feedbackMailToEmail: 'standortpartner@wachtelhafen.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableNewLocation: true,
  lppEnableStartStopTransaction: true,
});
