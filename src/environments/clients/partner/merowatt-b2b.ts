import { FeedbackMode } from '../../../models/edition-enums';
import { closedPartner } from '../../templates/partner';

export default closedPartner({
  title: 'Merowatt Partnerportal',
  welcomeText: 'Herzlich Willkommen!',
  lppDisableTicketMenu: true,
  lppDisableEditChargingPointOperation: true,
  passwordForgottenIsEnabled: false,
  emailConfirmIsEnabled: false,
  feedbackIsEnabled: FeedbackMode.DISABLED,
});
