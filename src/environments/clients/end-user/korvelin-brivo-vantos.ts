/*
 * Turns the shared employee settings into one branded edition.
 */
import type { EditionFields } from '../../edition-record';
import { korvelinEmployee } from '../../families/korvelin';

/**
 * cssTheme is the bare id, so 'abc' stays 'abc' and does not become 'theme-abc'.
 */
export default (id: string): EditionFields => ({
  ...korvelinEmployee,
  title: 'Korvelin Vantos',
  cssTheme: id,
  passwordForgottenIsEnabled: false,
  agbUrl: 'https://www.korvelin.example/nutzungsbedingungen.pdf',
  employerInvitationEmailSubjectText: 'Korvelin Vantos Feedback',
  enableHomechargerOverview: true,
});
