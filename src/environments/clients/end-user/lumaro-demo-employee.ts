/*
 * Extends the shared fleet settings to an employee-only demo with invitations, consents and
 * reimbursement views.
 */
import { FeedbackMode, KestoType, OrderRfidMode } from '../../../models/edition-enums';
import { crashReports, type EditionFields } from '../../edition-record';
import { lumaroFleet } from '../../families/lumaro-fleet';
import { advertisingSection, companyConsents } from '../../templates/consents';
import { invitations } from '../../templates/employer';

/**
 * The reimbursement and home charger flags are set one by one, so changes to a shared
 * reimbursement template do not reach this edition. They follow the spreads and win over equal
 * keys there.
 */
export default (): EditionFields => ({
  ...lumaroFleet,
  ...invitations,
  sentry: crashReports('1.2.44'),
  agreements: companyConsents('Lumaro GmbH', 'E-Mail'),
  agreementSections: [advertisingSection()],
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  feedbackMailToEmail: 'demo@lumaro.example',
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  kestoType: KestoType.EMPLOYEE_ONLY,
  enableEmployeeReimbursementOverview: true,
  enableIndividualReimbursement: true,
  enableHomechargerOverview: true,
});
