import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Pietralva Énergie SAS', '19 rue des Tilleuls, 67099 Pietralva', 'FR62ZZZ09999990406'),
  ...closedOperations,
  title: 'Standortpartner Pietralva',
  brandName: 'Pietralva Énergie Kundennummer (optional)',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: [
    'Willkommen in der App von Pietralva Énergie',
    'Mit Pietralva haben Sie Ihre Ladeinfrastruktur im Griff.',
    'Auf der nächsten Seite haben Sie die Möglichkeit sich mit einem bestehenden Account einzuloggen oder zu registrieren.',
  ],
  mapCenter: { lat: 48.5889, lng: 7.751 },
  relativeMarkerSize: 1,
  registerIsEnabled: false,
  registerCountryDefaultId: 61,
  emailConfirmIsEnabled: true,
  agreementSections: [privacySection()],
  feedbackMailToEmail: 'standortpartner@pietralva.example',
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: true,
});
