/**
 * Wording overrides, kept separately for App and WebApp, so one key can differ: Einladungscode
 * reads "Ihr Code" in the first only.
 */
export default {
  App: { Einladungscode: 'Ihr Code', 'Link:': 'Zur Web-App:' },
  WebApp: {
    Einladungscode: 'Ihr Einladungscode',
    'Link:': 'Link zur Anmeldung:',
    EMPLOYEE: 'Fahrerin oder Fahrer',
    EMPLOYER: 'Fuhrpark',
    'register-modal.employee-description':
      'Sie fahren einen Dienstwagen und haben einen Einladungscode erhalten.',
    'register-modal.employer-description': 'Sie verwalten die Dienstwagen Ihres Unternehmens.',
  },
};
