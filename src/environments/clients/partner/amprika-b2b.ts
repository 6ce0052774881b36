import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import {
  creditor,
  type EditionFields,
  headerLogoPath,
  locationHeaderPath,
  logoPath,
  welcomeImagePath,
} from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...creditor('Amprika Mobility GmbH', 'Industriestraße 11, 50995 Ginstenwinkel', 'DE76ZZZ09999990404'),
  ...businessConsents,
  ...closedOperations,
  title: 'Amprika Standortpartner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Amprika Mobility Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath('amprika'),
  logo: logoPath(id),
  welcomeImage: welcomeImagePath(id, 'jpg'),
  welcomeText: 'Willkommen im Partnerportal von Amprika Mobility',
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 50.8256, lng: 6.9105 },
  mapZoomLevel: 7,
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerCountryDefaultId: 48,
  registerTelephoneIsEnabled: true,
  emailConfirmIsEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'service@amprika.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
