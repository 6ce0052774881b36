import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, welcomeImagePath } from '../../edition-record';
import { privacySection } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...creditor('Brelvetto Elektro AG', 'Am Stadtgraben 37, 04992 Quendenkirch', 'DE44ZZZ09999990398'),
  ...closedOperations,
  title: 'Brelvetto Elektro Partner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Externe Kundennummer (K11*****)',
  cssTheme: `theme-${id}`,
  headerLogo: `assets/img/${id}.png`,
  welcomeImage: welcomeImagePath(id),
  mapCenter: { lat: 51.3928, lng: 12.2225 },
  mapZoomLevel: 10,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerDayOfBirthIsEnabled: false,
  registerTelephoneIsEnabled: true,
  emailConfirmIsEnabled: false,
  agreementSections: [privacySection()],
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'standortpartner@brelvetto.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
