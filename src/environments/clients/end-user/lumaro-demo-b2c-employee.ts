/*
 * Layers invitations, reimbursements and literal settings over the shared fleet settings for a
 * demo serving both private customers and employees.
 */
import { ActivateRfidMode, FeedbackMode, KestoType, OrderRfidMode } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { lumaroFleet } from '../../families/lumaro-fleet';
import { invitations, reimbursements } from '../../templates/employer';

/**
 * Order decides on equal keys: reimbursements beats invitations, invitations beats lumaroFleet,
 * and the literals beat all three. That is why employerInvitationUrl stays at the bottom, where no
 * invitation template can replace it.
 */
export default (): EditionFields => ({
  ...lumaroFleet,
  ...invitations,
  ...reimbursements,
  primaryColor: '#f39200',
  relativeMarkerSize: 1,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: false,
  emailConfirmIsEnabled: false,
  feedbackIsEnabled: FeedbackMode.ENABLED,
  feedbackMailToEmail: 'demo@lumaro.example',
  enableEmployeeRefundSepaAccount: true,
  orderRfidIsEnabled: OrderRfidMode.ALWAYS,
  activateRfidIsEnabled: ActivateRfidMode.WITHOUT_PASSWORD,
  andCharge: true,
  andChargeCallbackUrl: 'https://www.lumaro.example/',
  kestoType: KestoType.B2C_AND_EMPLOYEE,
  employerInvitationUrl: 'https://lumaro-demo-b2c-employee.laden.example',
});
