import { ActivateRfidMode, ClientType, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, look, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...businessConsents,
  ...closedOperations,
  title: 'Jarsenroda Standortpartner',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Stadtwerke Jarsenroda Kundennummer',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei den Stadtwerken Jarsenroda!',
  locationHeader: locationHeaderPath(id, 'png'),
  locationHeaderRoaming: locationHeaderPath(`${id}-roaming`),
  mapCenter: { lat: 48.7358, lng: 13.5956 },
  mapZoomLevel: 10,
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerCountryDefaultId: 48,
  registerDayOfBirthIsEnabled: false,
  emailConfirmIsEnabled: true,
  dataPrivacyDialogEnabled: true,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'partner@jarsenroda.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
