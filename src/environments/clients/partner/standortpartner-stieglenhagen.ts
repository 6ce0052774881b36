import { ActivateRfidMode, FeedbackMode, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, look, welcomeImagePath } from '../../edition-record';
import { businessConsents } from '../../templates/consents';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...creditor(
    'Stadtwerke Stieglenhagen GmbH',
    'Alte Poststraße 35, 97999 Stieglenhagen',
    'DE84ZZZ09999990357',
  ),
  ...businessConsents,
  ...closedOperations,
  title: 'Stieglenhagen Partnerportal',
  brandName: 'Stieglenhagen Kundennummer',
  welcomeImage: welcomeImagePath(id),
  welcomeText: 'Willkommen in der Standortpartner-App der Stadtwerke Stieglenhagen',
  mapCenter: { lat: 49.9725, lng: 9.9765 },
  registerIsEnabled: false,
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  lppDisableTicketMenu: true,
});
