import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor('Elektrizitätswerk Möhlikon AG', 'Lindenallee 51, 8099 Möhlikon', 'CH87ZZZ09999990400'),
  ...businessConsents,
  ...closedOperations,
  title: 'Standortpartner Möhlikon',
  brandName: '',
  sentry: crashReports('1.2.39'),
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen in der Standortpartner-App des Elektrizitätswerks Möhlikon',
  mapCenter: { lat: 47.37, lng: 8.5427 },
  relativeMarkerSize: 1,
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  registerDayOfBirthIsEnabled: false,
  faqUrl: 'https://www.moehlikon.example/hilfe',
  feedbackMailToEmail: 'partner@moehlikon.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
