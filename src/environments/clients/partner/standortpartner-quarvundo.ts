import { creditor, type EditionFields, locationHeaderPath, welcomeImagePath } from '../../edition-record';
import { businessConfirmation, privacyAcceptance, termsSection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Quarvundo Mobility GmbH', 'Industriestraße 3, 04996 Kiebitzried'),
  ...closedOperations,
  title: 'Quarvundo Partnerportal',
  brandName: 'Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: 'assets/img/location_partner/quarvundo_logo.png',
  welcomeImage: welcomeImagePath(id),
  welcomeText: ['Herzlich Willkommen bei Quarvundo Mobility!'],
  locationHeader: locationHeaderPath(id),
  mapCenter: { lat: 51.2171, lng: 12.3416 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  agreements: [privacyAcceptance, businessConfirmation],
  agreementSections: [termsSection()],
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
