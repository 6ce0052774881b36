import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Überlandwerk Reiherbrück GmbH', 'Gewerbering 22, 97991 Reiherbrück', 'DE39ZZZ09999990391'),
  ...businessConsents,
  ...closedOperations,
  title: 'Reiherbrück Standortpartner',
  brandName: 'Reiherbrück Kundennummer',
  sentry: crashReports('1.3.0'),
  cssTheme: `theme-${id}`,
  headerLogo: 'assets/img/location_partner/reiherbrueck_logo.png',
  welcomeImage: welcomeImagePath(id),
  welcomeText: [
    'Herzlich Willkommen beim Überlandwerk Reiherbrück',
    'Auf der nächsten Seite haben Sie die Möglichkeit, sich mit einem bestehenden Account einzuloggen.',
  ],
  mapCenter: { lat: 49.8491, lng: 9.6124 },
  relativeMarkerSize: 0.8,
  registerIsEnabled: true,
  registerTelephoneIsEnabled: true,
  passwordForgottenIsEnabled: true,
  faqUrl: 'https://www.reiherbrueck.example/elektromobilitaet',
  feedbackMailToEmail: 'service@reiherbrueck.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: true,
});
