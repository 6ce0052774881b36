import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Stadtwerke Kranichfurt GmbH', 'Mühlweg 30, 04999 Kranichfurt', 'DE40ZZZ09999990373'),
  ...closedOperations,
  title: 'Standortpartner Kranichfurt',
  brandName: '',
  cssTheme: 'theme-spp-kranichfurt',
  headerLogo: headerLogoPath(id),
  welcomeImage: welcomeImagePath(id, 'jpg'),
  welcomeText: ['Willkommen bei der Kranichfurt-Standortpartnerapp!'],
  mapCenter: { lat: 51.3662, lng: 12.7321 },
  mapZoomLevel: 15,
  relativeMarkerSize: 0.8,
  registerIsEnabled: false,
  emailConfirmIsEnabled: true,
  agreementSections: [privacySection()],
  faqUrl: 'https://www.kranichfurt.example/hilfe',
  feedbackMailToEmail: 'emobil@kranichfurt.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
