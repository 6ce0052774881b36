import { ActivateRfidMode, FeedbackMode, KestoType, OrderRfidMode } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { flottara } from '../../families/flottara';
import { advertisingSection, offerConsents } from '../../templates/consents';
import { familiarLetter, reimbursements } from '../../templates/employer';

export default (): EditionFields => ({
  ...flottara,
  ...reimbursements,
  title: 'Flottara Arbeitgeber',
  mapZoomLevel: 12,
  emailConfirmIsEnabled: false,
  passwordForgottenIsEnabled: true,
  agreements: offerConsents('Telefon', 'E-Mail', 'Post'),
  agreementSections: [advertisingSection()],
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  enableUserGroups: false,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  kestoType: KestoType.EMPLOYER_ONLY,
  employerInvitationCodesEnabled: true,
  employerInvitationEmailSubjectText: 'Einladungscode:',
  employerInvitationEmailSubjectInvitationCode: true,
  employerInvitationEmailBodyText: familiarLetter('Flottara'),
  employerInvitationEmailSignatureText:
    '\nDies ist eine automatische Service-Mail der App Flottara.\nIhr Absender hat sie von Hand verschickt.',
  employerInvitationUrl: 'https://flottara-employee.laden.example',
});
