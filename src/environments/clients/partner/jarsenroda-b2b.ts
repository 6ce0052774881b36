import { ActivateRfidMode, OrderRfidMode } from '../../../models/edition-enums';
import { type EditionFields, locationHeaderPath, look, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...businessConsents,
  ...closedOperations,
  title: 'Jarsenroda Standortpartner',
  brandName: 'Stadtwerke Jarsenroda Kundennummer',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Herzlich Willkommen bei den Stadtwerken Jarsenroda!',
  locationHeader: locationHeaderPath(id, 'png'),
  locationHeaderRoaming: locationHeaderPath(`${id}-roaming`),
  mapCenter: { lat: 48.7358, lng: 13.5956 },
  relativeMarkerSize: 0.7,
  registerIsEnabled: true,
  registerDayOfBirthIsEnabled: false,
  emailConfirmIsEnabled: true,
  feedbackMailToEmail: 'partner@jarsenroda.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.WITH_PASSWORD,
  lppDisableTicketMenu: false,
  lppEnableStartStopTransaction: true,
});
