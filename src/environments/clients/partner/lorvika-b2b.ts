import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, headerLogoPath, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...creditor('Lorvika Solar GmbH', 'Uferweg 17, 94997 Flachsenbrück', 'DE88ZZZ09999990382'),
  ...businessConsents,
  ...closedOperations,
  title: 'Lorvika Solar Partner',
  brandName: 'Lorvika Solar Kundennummer',
  cssTheme: 'theme-sp-lorvika',
  headerLogo: headerLogoPath(id),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen in der Standortpartner-App von Lorvika Solar',
  mapCenter: { lat: 48.6695, lng: 13.4779 },
  mapZoomLevel: 8,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  emailConfirmIsEnabled: false,
  feedbackMailToEmail: 'emobil@lorvika.example',
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
