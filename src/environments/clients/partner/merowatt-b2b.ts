import { FeedbackMode } from '../../../models/edition-enums';
import { type EditionFields, look } from '../../edition-record';
import { closedOperations, sitePartner } from '../../templates/partner';

export default (id: string): EditionFields => ({
  ...sitePartner,
  ...look(id),
  ...closedOperations,
  title: 'Merowatt Partnerportal',
  brandName: 'Externe Kundennummer',
  welcomeText: 'Herzlich Willkommen!',
  registerIsEnabled: false,
  passwordForgottenIsEnabled: false,
  emailConfirmIsEnabled: false,
  feedbackIsEnabled: FeedbackMode.DISABLED,
  lppDisableTicketMenu: true,
  lppDisableEditChargingPointOperation: true,
});
