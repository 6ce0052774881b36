const placeholder = () => import('../pages/shell/placeholder-page').then((m) => m.PlaceholderPage);

/** A page that is still to be built. */
const later = (segment?: string, ...below: string[]) =>
  ({ load: placeholder, segment, below, isPlaceholder: true }) as const;

/**
 * Every page that can be opened, by the name of its element. A segment is the page's link; the names after it are
 * the pages that the way back leads to when it is opened from its link, the lowest first.
 */
export const pages = {
  // Account
  'account-container': {
    load: () => import('../pages/account/account-container').then((m) => m.AccountContainerComponent),
    segment: 'account',
  },
  'account-profile': later('Profil'),
  'account-options': later('Optionen'),
  'user-change-password': {
    load: () => import('../pages/user/user-change-password').then((m) => m.ChangePasswordComponent),
    segment: 'account/change-password',
    below: ['account-container'],
  },
  'user-payment-overview': later('account/payment', 'account-container'),
  'user-request-reset-password': {
    load: () =>
      import('../pages/user/user-request-reset-password').then((m) => m.UserRequestResetPasswordComponent),
    segment: 'account/reset-password',
    below: ['account-container'],
  },
  'user-reset-password': {
    load: () => import('../pages/user/user-reset-password').then((m) => m.UserResetPasswordComponent),
    segment: 'resetPassword/:appHash/:email/:resetToken',
    below: ['account-container'],
  },
  'user-edit': later('account/edit', 'account-container'),
  'user-register': later('account/register', 'account-container'),
  'user-terms': {
    load: () => import('../pages/shell/user-terms').then((m) => m.UserTermsComponent),
    segment: 'account/terms',
    below: ['account-container'],
  },
  'user-authenticators': later('account/authenticators', 'account-container'),
  'user-invoices': later('account/invoices', 'account-container'),
  'user-invoice-pdf': later('account/invoices/:invoiceNumber', 'account-container', 'user-invoices'),
  'and-charge': later('account/and-charge', 'account-container'),
  'user-payment-sepa': later('payment/sepa'),
  'user-payment-creditcard': later('payment/creditcard'),
  'user-payment-datatrans': later('payment/datatrans'),
  'user-login': { load: () => import('../pages/user/user-login').then((m) => m.UserLoginComponent) },
  'end-user-email-confirmation-form': {
    load: () =>
      import('../pages/user/end-user-email-confirmation-form').then(
        (m) => m.EndUserEmailConfirmationFormComponent,
      ),
  },
  'location-partner-register': later(),

  // Locations
  'charging-list-overview': {
    load: () =>
      import('../pages/location/overview/charging-list-overview').then(
        (m) => m.LocationOverviewContainerComponent,
      ),
    segment: 'location',
  },
  'charging-map': {
    load: () => import('../pages/location/map/charging-map').then((m) => m.ChargingMapComponent),
    segment: 'Karte',
  },
  'charging-list-location': {
    load: () =>
      import('../pages/location/list/charging-list-location').then((m) => m.ChargingListLocationComponent),
    segment: 'Liste',
  },
  'location-add': later('location/manage/:locationString', 'charging-list-overview'),
  'homecharger-location-add': later(),
  'location-add-assets': later(
    'location/add-assets/:countryId/:operatorId/:locationId',
    'charging-list-overview',
  ),
  'location-details-overview': {
    load: () =>
      import('../pages/location/details/location-details-overview').then(
        (m) => m.LocationDetailsOverviewComponent,
      ),
    segment: 'location/details/:countryId/:operatorId/:locationId',
    below: ['charging-list-overview'],
  },
  'tariff-overview': later(),
  'location-favorites': {
    load: () =>
      import('../pages/location/favourites/location-favorites').then((m) => m.LocationFavoritesComponent),
    segment: 'favorites',
  },
  'feedback-component': {
    load: () => import('../pages/location/feedback/feedback-component').then((m) => m.FeedbackComponent),
    segment: 'feedback',
  },
  'disturbance-report': {
    load: () =>
      import('../pages/location/feedback/disturbance-report').then((m) => m.DisturbanceReportComponent),
  },

  // Charging
  'evse-transaction-overview': {
    load: () =>
      import('../pages/transaction/start/evse-transaction-overview').then(
        (m) => m.EvseTransactionOverviewComponent,
      ),
    segment: 'evse/:evseId',
    below: ['charging-list-overview'],
  },
  'employee-evse-transaction-overview': {
    load: () =>
      import('../pages/transaction/start/employee-evse-transaction-overview').then(
        (m) => m.EmployeeEvseTransactionOverviewComponent,
      ),
  },
  'evse-transaction': {
    load: () => import('../pages/transaction/start/evse-transaction').then((m) => m.EvseTransactionComponent),
  },
  'evse-transaction-details': {
    load: () =>
      import('../pages/transaction/session/evse-transaction-details').then(
        (m) => m.EvseTransactionDetailsComponent,
      ),
    segment: 'transaction/:transactionId',
    below: ['transaction-history-component'],
  },
  'reservation-overview': later(),
  billingdetails: later(),
  'qr-coupon': later(),
  'adhoc-component': {
    load: () => import('../pages/transaction/start/adhoc').then((m) => m.AdhocComponent),
    segment: 'transaction/start',
  },
  'transaction-history-component': later('transaction/history'),
  'transaction-homecharger-history-component': later('transaction/homecharger/history'),

  // Employers and employees
  'employee-list': later('employees'),
  'employee-invite': later('employee/invite-codes'),
  'homecharger-overview-component': later('homecharger/overview'),
  'user-reimbursements': later('reimbursement/overview'),

  // Site partners
  'location-tickets': later('tickets'),
  dashboard: later('dashboard'),

  // Shell
  'client-list': {
    load: () => import('../pages/shell/client-list').then((m) => m.ClientListComponent),
    segment: 'settings',
  },
  'welcome-page': {
    load: () => import('../pages/shell/welcome-page').then((m) => m.WelcomePageComponent),
    segment: 'welcome',
  },
  'welcome-page-email-confirmation': {
    load: () =>
      import('../pages/user/welcome-page-email-confirmation').then(
        (m) => m.WelcomePageEmailConfirmationComponent,
      ),
  },
  'introduction-wizard': {
    load: () => import('../pages/shell/introduction-wizard').then((m) => m.IntroductionWizardComponent),
    segment: 'introduction-wizard',
  },
  'user-settings': {
    load: () => import('../pages/shell/user-settings').then((m) => m.UserSettingsComponent),
  },
  'setting-detail': {
    load: () => import('../pages/shell/setting-detail').then((m) => m.SettingDetailComponent),
  },
  'user-imprint': {
    load: () => import('../pages/shell/user-imprint').then((m) => m.UserImprintComponent),
  },
  'user-content': { load: () => import('../pages/shell/user-content').then((m) => m.UserContentComponent) },
  'privacy-consent': {
    load: () => import('../pages/shell/privacy-consent').then((m) => m.PrivacyConsentComponent),
  },
  'browse-external-url-consent': {
    load: () =>
      import('../pages/shell/browse-external-url-consent').then((m) => m.BrowseExternalUrlConsentComponent),
  },
  'deactivated-app': {
    load: () => import('../pages/shell/deactivated-app').then((m) => m.DeactivatedAppComponent),
  },
  'success-fail': { load: () => import('../pages/shell/success-fail').then((m) => m.SuccessFailComponent) },
} as const;
