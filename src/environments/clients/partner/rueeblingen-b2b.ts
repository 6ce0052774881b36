import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, welcomeImagePath } from '../../edition-record';
import { advertisingSection, contactConsents, privacySection } from '../../templates/consents';
import { markerColors } from '../../templates/marker-colors';
import { sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  title: 'Rüeblingen Partnerportal',
  brandName: 'Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  primaryColor: '#A0D4F4',
  headerLogo: `assets/img/${id}.png`,
  welcomeImage: welcomeImagePath(id),
  welcomeText: [],
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 47.052, lng: 8.3026 },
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
  feedbackMailToEmail: 'emobil@rueeblingen.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
