import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { privacySection } from '../../templates/consents';

export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Überlandwerk Fennenstedt GmbH', 'Marktplatz 58, 97997 Fennenstedt', 'DE43ZZZ09999990416'),
  title: 'Standortpartner Fennenstedt',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Fennenstedt Kundennummer (optional)',
  welcomeImage: welcomeImagePath(id),
  mapCenter: { lat: 50.0445, lng: 10.2242 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: true,
  agreementSections: [privacySection()],
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'partner@fennenstedt.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: true,
  lppEnableStartStopTransaction: false,
});
