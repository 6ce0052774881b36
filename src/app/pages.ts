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
  'account-container': later('account'),
  'account-profile': later('Profil'),
  'account-options': later('Optionen'),
  'user-change-password': later('account/change-password', 'account-container'),
  'user-payment-overview': later('account/payment', 'account-container'),
  'user-request-reset-password': later('account/reset-password', 'account-container'),
  'user-reset-password': later('resetPassword/:appHash/:email/:resetToken', 'account-container'),
  'user-edit': later('account/edit', 'account-container'),
  'user-register': later('account/register', 'account-container'),
  'user-terms': later('account/terms', 'account-container'),
  'user-authenticators': later('account/authenticators', 'account-container'),
  'user-invoices': later('account/invoices', 'account-container'),
  'user-invoice-pdf': later('account/invoices/:invoiceNumber', 'account-container', 'user-invoices'),
  'and-charge': later('account/and-charge', 'account-container'),
  'user-payment-sepa': later('payment/sepa'),
  'user-payment-creditcard': later('payment/creditcard'),
  'user-payment-datatrans': later('payment/datatrans'),
  'user-login': later(),

  // Locations
  'charging-list-overview': later('location'),
  'charging-map': later('Karte'),
  'charging-list-location': later('Liste'),
  'location-add': later('location/manage/:locationString', 'charging-list-overview'),
  'location-add-assets': later(
    'location/add-assets/:countryId/:operatorId/:locationId',
    'charging-list-overview',
  ),
  'location-details-overview': later(
    'location/details/:countryId/:operatorId/:locationId',
    'charging-list-overview',
  ),
  'location-favorites': later('favorites'),
  'feedback-component': later('feedback'),

  // Charging
  'evse-transaction-overview': later('evse/:evseId', 'charging-list-overview'),
  'evse-transaction-details': later('transaction/:transactionId', 'transaction-history-component'),
  'adhoc-component': later('transaction/start'),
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
  'welcome-page': later('welcome'),
  'introduction-wizard': later('introduction-wizard'),
  'user-settings': later(),
  'user-imprint': later(),
  'user-content': { load: () => import('../pages/shell/user-content').then((m) => m.UserContentComponent) },
  'browse-external-url-consent': later(),
  'success-fail': { load: () => import('../pages/shell/success-fail').then((m) => m.SuccessFailComponent) },
} as const;
