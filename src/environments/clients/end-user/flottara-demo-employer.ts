import { KestoType } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { flottara } from '../../families/flottara';
import { familiarLetter, reimbursements } from '../../templates/employer';
import { markerColors } from '../../templates/marker-colors';

export default (): EditionFields => ({
  ...flottara,
  ...reimbursements,
  title: 'Flottara Arbeitgeber Demo',
  markerColors: markerColors({
    available: '#76b82a',
    occupied: '#0084c2',
    other: '#b22234',
    faulted: '#b22234',
  }),
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: false,
  feedbackMailToEmail: 'service@flottara.example',
  enableUserGroups: false,
  kestoType: KestoType.EMPLOYER_ONLY,
  employerInvitationCodesEnabled: true,
  employerInvitationEmailSubjectText: 'Einladungscode:',
  employerInvitationEmailSubjectInvitationCode: true,
  employerInvitationEmailBodyText: familiarLetter('Flottara'),
  employerInvitationEmailSignatureText:
    '\nDies ist eine automatische Service-Mail der App Flottara.\nIhr Absender hat sie von Hand verschickt.',
  employerInvitationUrl: 'https://flottara-employee-demo.laden.example',
});
