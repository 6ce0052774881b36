import { ActivateRfidMode, FeedbackMode, KestoType, OrderRfidMode } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { flottara } from '../../families/flottara';
import { advertisingSection, offerConsents } from '../../templates/consents';
import { reimbursements } from '../../templates/employer';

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
  employerInvitationEmailBodyText:
    'Liebe Kollegin, lieber Kollege,\n\nmit der App Flottara lädst du unsere Firmenwagen an öffentlichen Ladestationen, ohne etwas auszulegen. Auch den Strom für deinen Dienstwagen, den du zu Hause lädst, rechnest du darüber ab.\n\nRegistriere dich bitte mit deinem Einladungscode: Folge dem Link unten und melde dich dort mit dem Code an.\n\nVielen Dank und gute Fahrt!',
  employerInvitationEmailSignatureText:
    '\nDies ist eine automatische Service-Mail der App Flottara.\nIhr Absender hat sie von Hand verschickt.',
  employerInvitationUrl: 'https://flottara-employee.laden.example',
});
