/*
 * Layers invitation and reimbursement settings over the shared employee settings for a playground.
 */
import type { EditionFields } from '../../edition-record';
import { korvelinEmployee } from '../../families/korvelin';
import { invitations, reimbursements } from '../../templates/employer';

/**
 * On equal keys reimbursements beats invitations, and both beat korvelinEmployee.
 */
export default (): EditionFields => ({
  ...korvelinEmployee,
  ...invitations,
  ...reimbursements,
  title: 'Korvelin Arbeitnehmer',
  passwordForgottenIsEnabled: false,
  enableEmployeeRefundSepaAccount: true,
});
