import { ClientType, FeedbackMode } from '../../../models/edition-enums';
import { type EditionFields, look } from '../../edition-record';
import { closedOperations } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...look(id),
  ...closedOperations,
  title: 'Merowatt Partnerportal',
  clientType: ClientType.STANDORTPARTNER,
  brandName: 'Externe Kundennummer',
  welcomeText: 'Herzlich Willkommen!',
  registerIsEnabled: false,
  passwordForgottenIsEnabled: false,
  emailConfirmIsEnabled: false,
  feedbackIsEnabled: FeedbackMode.DISABLED,
  lppDisableTicketMenu: true,
  lppDisableEditChargingPointOperation: true,
});
