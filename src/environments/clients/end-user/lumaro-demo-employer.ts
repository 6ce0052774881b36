/*
 * Extends the shared fleet settings to an employer-only demo with signed invitations and
 * reimbursements.
 */
import { FeedbackMode, KestoType, OrderRfidMode } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { lumaroFleet } from '../../families/lumaro-fleet';
import { reimbursements, signedInvitations } from '../../templates/employer';

/**
 * The address given to signedInvitations is that of the employee demo, the counterpart to this
 * edition, and has to follow it when it moves.
 */
export default (): EditionFields => ({
  ...lumaroFleet,
  ...signedInvitations('https://lumaro-demo-employee.laden.example'),
  ...reimbursements,
  mapZoomLevel: 10,
  emailConfirmIsEnabled: false,
  faqUrl: 'https://support.lumaro.example/faq',
  feedbackIsEnabled: FeedbackMode.DISABLED,
  enableUserGroups: false,
  orderRfidIsEnabled: OrderRfidMode.NOT_ON_REGISTRATION,
  kestoType: KestoType.EMPLOYER_ONLY,
});
