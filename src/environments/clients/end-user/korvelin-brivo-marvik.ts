/*
 * Turns the shared employer settings into one branded edition that invites employees by code.
 */
import type { EditionFields } from '../../edition-record';
import { korvelinEmployer } from '../../families/korvelin';
import { invitationLetter } from '../../templates/employer';

/**
 * Subject, letter and link of the invitation point to the separate employee edition, not to this
 * one, so they have to change with it. cssTheme takes the bare id, without a 'theme-' prefix.
 */
export default (id: string): EditionFields => ({
  ...korvelinEmployer,
  title: 'Korvelin Marvik',
  cssTheme: id,
  passwordForgottenIsEnabled: false,
  cancelContractEnabled: false,
  agbUrl: 'https://www.korvelin.example/nutzungsbedingungen.pdf',
  employerInvitationCodesEnabled: true,
  employerInvitationEmailSubjectText: 'Mitarbeiter-Einladung – Korvelin Vantos',
  employerInvitationEmailBodyText: invitationLetter('Korvelin Vantos'),
  employerInvitationUrl: 'https://korvelin-brivo-vantos.laden.example/',
  enableHomechargerOverview: true,
});
