import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import {
  advertisingSection,
  businessConfirmation,
  businessSection,
  privacySection,
} from '../../templates/consents';
import { markerColorsWithRoaming } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  title: 'Varnantis Standortpartner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Varnantis Elektro Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('varnantis'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei Varnantis Elektro!',
  mapCenter: { lat: 48.0354, lng: 10.7181 },
  mapZoomLevel: 10,
  markerColors: markerColorsWithRoaming({
    available: '#26996b',
    occupied: '#0084c2',
    other: '#f09100',
    faulted: '#b22234',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: false,
  passwordForgottenIsEnabled: false,
  agreements: [businessConfirmation],
  agreementSections: [privacySection(), businessSection(), advertisingSection()],
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'standortpartner@varnantis.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
