/*
 * Layers signed invitations and reimbursements over the shared employer settings for a playground.
 */
import type { EditionFields } from '../../edition-record';
import { korvelinEmployer } from '../../families/korvelin';
import { reimbursements, signedInvitations } from '../../templates/employer';

/**
 * The link leads to the employee playground, so its address has to follow that edition.
 */
export default (): EditionFields => ({
  ...korvelinEmployer,
  ...signedInvitations('https://korvelin-playground-employee.laden.example'),
  ...reimbursements,
  title: 'Korvelin Arbeitgeber',
  passwordForgottenIsEnabled: false,
});
