import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import { businessConfirmation, businessSection, privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Montarelle Énergie SAS', '8 rue des Tilleuls, 20099 Montarelle', 'FR96ZZZ09999990376'),
  ...closedOperations,
  title: 'Montarelle Partnerportal',
  brandName: 'Montarelle Énergie Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  welcomeImage: welcomeImagePath(id, 'jpg'),
  welcomeText: 'Welcome to the Montarelle Énergie App',
  mapCenter: { lat: 41.9401, lng: 8.7252 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: false,
  registerCountryDefaultId: 61,
  registerDayOfBirthIsEnabled: false,
  emailConfirmIsEnabled: true,
  agreements: [businessConfirmation],
  agreementSections: [privacySection('Privacy Policy'), businessSection()],
  faqUrl: 'https://www.montarelle.example/laden/faq',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: false,
});
