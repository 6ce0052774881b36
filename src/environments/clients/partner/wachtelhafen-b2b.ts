import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath } from '../../edition-record';
import { privacySection } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...creditor('Energie Wachtelhafen GmbH', 'Talstraße 11, 04990 Wachtelhafen', 'DE54ZZZ09999990412'),
  title: 'Standortpartner Wachtelhafen',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('wachtelhafen'),
  welcomeText: 'Herzlich Willkommen bei Energie Wachtelhafen',
  mapCenter: { lat: 51.2745, lng: 12.3672 },
  mapZoomLevel: 10,
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  passwordForgottenIsEnabled: false,
  agreementSections: [privacySection('Privacy Policy')],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'standortpartner@wachtelhafen.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableNewLocation: true,
  lppEnableStartStopTransaction: true,
});
