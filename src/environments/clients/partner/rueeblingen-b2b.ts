import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, welcomeImagePath } from '../../edition-record';
import { advertisingSection, contactConsents, privacySection } from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';

export default (id: string): EditionFields => ({
  title: 'Rüeblingen Partnerportal',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  primaryColor: '#A0D4F4',
  headerLogo: `assets/img/${id}.png`,
  welcomeImage: welcomeImagePath(id),
  welcomeText: [],
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 47.052, lng: 8.3026 },
  mapZoomLevel: 10,
  markerColors: markerColors({
    available: '#52ae32',
    occupied: '#0069b4',
    other: '#878787',
    faulted: '#cc202d',
  }),
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: true,
  agreements: contactConsents('E-Mail'),
  agreementSections: [privacySection(), advertisingSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'emobil@rueeblingen.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
