/** What the editions for employers and their employees share. */

/** Invitation codes, with a mail whose words the firm has yet to choose. */
export const invitations = {
  employerInvitationCodesEnabled: true,
  employerInvitationEmailSubjectText: 'Unsere E-Mobility App: Mitarbeiter Einladung',
  employerInvitationEmailBodyText: 'Hier könnte ein Einleitungssatz für die Mitarbeitereinladung stehen.',
};

/** The same with the code in the subject, a signature and a link to the employees' web app. */
export const signedInvitations = (employerInvitationUrl: string) => ({
  ...invitations,
  employerInvitationEmailSubjectText: 'Unsere E-Mobility App: Mitarbeiter Einladung - Code: ',
  employerInvitationEmailSubjectInvitationCode: true,
  employerInvitationEmailSignatureText: 'Dies ist eine Beispielsignatur.',
  employerInvitationUrl,
});

/** Home chargers and the reimbursement of what is charged there, for both sides. */
export const reimbursements = {
  enableEmployeeReimbursementOverview: true,
  enableEmployerReimbursementOverview: true,
  enableIndividualReimbursement: true,
  enableHomechargerOverview: true,
};

/**
 * The invitation as most firms word it for their own app. It names no link, because only a browser adds one, and only
 * in editions that have it.
 */
export const invitationLetter = (appName: string) =>
  [
    'Sehr geehrte Mitarbeiterin, sehr geehrter Mitarbeiter,',
    `mit der App ${appName} laden Sie Ihren Dienstwagen an öffentlichen Ladestationen und rechnen den Strom, den Sie zu Hause laden, einfach mit uns ab.`,
    'Bitte installieren Sie zuerst die App. Wählen Sie dort „Registrieren“, und geben Sie Ihren persönlichen Einladungscode ein.',
  ].join('\n\n');

/** The same among colleagues. */
export const familiarLetter = (appName: string) =>
  [
    'Liebe Kollegin, lieber Kollege,',
    `mit der App ${appName} lädst du unsere Firmenwagen an öffentlichen Ladestationen, ohne etwas auszulegen. Auch den Strom für deinen Dienstwagen, den du zu Hause lädst, rechnest du darüber ab.`,
    'Wähle in der App bitte „Registrieren“, und gib deinen Einladungscode ein.',
    'Vielen Dank und gute Fahrt!',
  ].join('\n\n');
