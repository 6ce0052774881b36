/*
 * Narrows the shared fleet settings to an employer-only demo that invites employees by code.
 */
import { ActivateRfidMode, FeedbackMode, KestoType, OrderRfidMode } from '../../../models/edition-enums';
import type { EditionFields } from '../../edition-record';
import { lumaroFleet } from '../../families/lumaro-fleet';
import { companyConsents } from '../../templates/consents';
import { invitationLetter } from '../../templates/employer';

/**
 * No invitation template is spread in: the switch, subject and letter are set one by one. Subject
 * and letter each carry the product name, so renaming it means editing both. Being listed after
 * lumaroFleet, these values replace equal keys from it.
 */
export default (): EditionFields => ({
  ...lumaroFleet,
  passwordForgottenIsEnabled: false,
  externalIdRequired: true,
  agreements: companyConsents('Lumaro GmbH', 'E-Mail'),
  faqUrl: '',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.ON_REGISTRATION,
  activateRfidIsEnabled: ActivateRfidMode.DISABLED,
  andCharge: true,
  adhocForward: true,
  kestoType: KestoType.EMPLOYER_ONLY,
  employerInvitationCodesEnabled: true,
  employerInvitationEmailSubjectText: 'Mitarbeiter-Einladung – Lumaro Flotte',
  employerInvitationEmailBodyText: invitationLetter('Lumaro Flotte'),
});
