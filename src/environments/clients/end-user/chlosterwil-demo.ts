/*
 * Builds the record of a demo edition of the type B2C_AND_EMPLOYEE, with the employer invitation
 * written out here and its letter taken from a template.
 */
import { ClientType, FeedbackMode, KestoType, OrderRfidMode } from '../../../models/edition-enums';
import { creditor, type EditionFields, logoPath, look } from '../../edition-record';
import { familiarLetter } from '../../templates/employer';

/**
 * externalIdRegEx accepts an empty entry or exactly six characters: 'AB123C' passes, 'AB12C'
 * fails, and '123456' passes because \w also takes digits. Keep it without the g and y flags:
 * deepFreeze freezes the expression, and a match under either flag writes lastIndex, which would
 * then throw. familiarLetter gets the name without 'Demo', so it does not follow the title.
 */
export default (id: string): EditionFields => ({
  ...look(id),
  ...creditor('Elektrizitätswerk Chlosterwil AG', 'Marktplatz 5, 8099 Chlosterwil', 'CH41ZZZ09999990258'),
  title: 'Elektrizitätswerk Chlosterwil Demo',
  clientType: ClientType.ENDNUTZER,
  brandName: 'Kundennummer (optional)',
  logo: logoPath(id),
  registerIsEnabled: true,
  registerCountryDefaultId: 190,
  registerDayOfBirthIsEnabled: true,
  registerTelephoneIsEnabled: true,
  emailConfirmIsEnabled: true,
  passwordForgottenIsEnabled: true,
  externalIdRegEx: /^$|^\w{2}\d{3}\w{1}$/,
  faqUrl: 'https://www.chlosterwil.example/laden/faq',
  feedbackIsEnabled: FeedbackMode.IF_AUTHENTICATED,
  orderRfidIsEnabled: OrderRfidMode.DISABLED,
  descriptionActivateRfid:
    'Hinweis: Bitte bestellen oder registrieren Sie zuvor Ihre RFID-Karten über den Button „RFID-Karten bestellen“. Kommen Sie nicht weiter, wenden Sie sich bitte an support@chlosterwil.example.',
  kestoType: KestoType.B2C_AND_EMPLOYEE,
  employerInvitationCodesEnabled: true,
  employerInvitationEmailSubjectText: 'Unsere E-Mobility App: Mitarbeiter-Einladung',
  employerInvitationEmailBodyText: familiarLetter('Elektrizitätswerk Chlosterwil'),
});
