import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Sorvantis Energie GmbH & Co. KG', 'Lindenallee 60, 86996 Eibenwörth', 'DE61ZZZ09999990383'),
  ...businessConsents,
  ...closedOperations,
  title: 'Standortpartner Sorvantis',
  brandName: 'Sorvantis Energie Kundennummer',
  cssTheme: `theme-${id}`,
  headerLogo: headerLogoPath(id, 'jpg'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei Sorvantis Energie!',
  mapCenter: { lat: 48.1826, lng: 10.7521 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  emailConfirmIsEnabled: true,
  faqUrl: 'https://www.sorvantis.example/faq',
  feedbackMailToEmail: 'emobil@sorvantis.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
