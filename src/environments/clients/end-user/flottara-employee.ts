import { FeedbackMode, KestoType, OrderRfidMode } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { flottara } from '../../families/flottara';
import { invitations, reimbursements } from '../../templates/employer';

export default (): EditionFields => ({
  ...flottara,
  ...invitations,
  ...reimbursements,
  title: 'Flottara Arbeitnehmer',
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'service@flottara.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  adhocForward: true,
  kestoType: KestoType.EMPLOYEE_ONLY,
});
