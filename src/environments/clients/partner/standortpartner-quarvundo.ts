import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, locationHeaderPath, welcomeImagePath } from '../../edition-record';
import { businessConfirmation, privacyAcceptance, termsSection } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...creditor('Quarvundo Mobility GmbH', 'Industriestraße 3, 04996 Kiebitzried'),
  ...closedOperations,
  title: 'Quarvundo Partnerportal',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: 'assets/img/location_partner/quarvundo_logo.png',
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Herzlich Willkommen bei Quarvundo Mobility!'],
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.2171, lng: 12.3416 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  agreements: [privacyAcceptance, businessConfirmation],
  agreementSections: [termsSection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
