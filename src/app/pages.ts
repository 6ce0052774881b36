/** A page's entry: its module, its link, and the pages that the way back leads to from the link, the lowest first. */
const page = <Module, const Below extends readonly string[] = []>(
  load: () => Promise<Module>,
  segment?: string,
  ...below: Below
) => ({ load, segment, below });

/** The same for a page that needs a login: `sign-in-required` takes its place until there is one. */
const userPage = <Module, const Below extends readonly string[] = []>(
  load: () => Promise<Module>,
  segment: string,
  ...below: Below
) => ({ load, segment, below, needsLogin: true });

/** The same for a page that leads visitors elsewhere by itself. */
const accountPage = <Module, const Below extends readonly string[] = []>(
  load: () => Promise<Module>,
  segment: string,
  ...below: Below
) => ({ ...userPage(load, segment, ...below), leadsVisitors: true });

/** Every page that can be opened, by the name of its element. */
export const pages = {
  // Account
  'account-container': accountPage(() => import('@pages/account/account-container'), 'account'),
  'account-profile': userPage(() => import('@pages/account/profile/account-profile'), 'Profil'),
  'account-options': userPage(() => import('@pages/account/options/account-options'), 'Optionen'),
  'customer-group': page(() => import('@pages/account/options/customer-group')),
  'terminate-contract-modal': page(() => import('@pages/account/options/terminate-contract-modal')),
  'user-change-password': userPage(
    () => import('@pages/user/user-change-password'),
    'account/change-password',
    'account-container',
  ),
  'user-payment-overview': userPage(
    () => import('@pages/account/payment/user-payment-overview'),
    'account/payment',
    'account-container',
  ),
  'user-request-reset-password': page(
    () => import('@pages/user/user-request-reset-password'),
    'account/reset-password',
    'account-container',
  ),
  'user-reset-password': page(
    () => import('@pages/user/user-reset-password'),
    'resetPassword/:appHash/:email/:resetToken',
    'account-container',
  ),
  'user-edit': accountPage(
    () => import('@pages/account/options/user-edit'),
    'account/edit',
    'account-container',
  ),
  'user-register': page(
    () => import('@pages/user/register/user-register'),
    'account/register',
    'account-container',
  ),
  'user-terms': page(() => import('@pages/shell/user-terms'), 'account/terms', 'account-container'),
  'user-authenticators': userPage(
    () => import('@pages/account/keys/user-authenticators'),
    'account/authenticators',
    'account-container',
  ),
  'user-invoices': userPage(
    () => import('@pages/account/invoices/user-invoices'),
    'account/invoices',
    'account-container',
  ),
  'user-invoice-pdf': userPage(
    () => import('@pages/account/invoices/user-invoice-pdf'),
    'account/invoices/:invoiceNumber',
    'account-container',
    'user-invoices',
  ),
  'and-charge': userPage(
    () => import('@pages/account/bonus/and-charge'),
    'account/and-charge',
    'account-container',
  ),
  'user-payment-sepa': userPage(() => import('@pages/user/bank/user-payment-sepa'), 'payment/sepa'),
  'user-payment-creditcard': userPage(
    () => import('@pages/account/payment/user-payment-creditcard'),
    'payment/creditcard',
  ),
  'user-payment-datatrans': userPage(
    () => import('@pages/account/payment/user-payment-datatrans'),
    'payment/datatrans',
  ),
  'user-login': page(() => import('@pages/user/user-login')),
  'end-user-email-confirmation-form': page(() => import('@pages/user/end-user-email-confirmation-form')),
  'form-step': page(() => import('@pages/user/register/form-step')),
  'form-step-07': page(() => import('@pages/user/register/form-step-07')),
  'review-register-data': page(() => import('@pages/user/register/review-register-data')),

  // Locations
  'charging-list-overview': page(() => import('@pages/location/overview/charging-list-overview'), 'location'),
  'charging-map': page(() => import('@pages/location/map/charging-map'), 'Karte'),
  'charging-list-location': page(() => import('@pages/location/list/charging-list-location'), 'Liste'),
  'location-details-overview': page(
    () => import('@pages/location/details/location-details-overview'),
    'location/details/:countryId/:operatorId/:locationId',
    'charging-list-overview',
  ),
  'location-favorites': page(() => import('@pages/location/favourites/location-favorites'), 'favorites'),
  'feedback-component': page(() => import('@pages/location/feedback/feedback-component'), 'feedback'),
  'disturbance-report': page(() => import('@pages/location/feedback/disturbance-report')),

  // Charging
  'evse-transaction-overview': page(
    () => import('@pages/transaction/start/evse-transaction-overview'),
    'evse/:evseId',
    'charging-list-overview',
  ),
  'evse-transaction': page(() => import('@pages/transaction/start/evse-transaction')),
  'evse-transaction-details': userPage(
    () => import('@pages/transaction/session/evse-transaction-details'),
    'transaction/:transactionId',
    'transaction-history-component',
  ),
  'reservation-overview': page(() => import('@pages/transaction/reservation/reservation-overview')),
  billingdetails: page(() => import('@pages/transaction/session/billingdetails')),
  'qr-coupon': page(() => import('@pages/transaction/session/qr-coupon')),
  'adhoc-component': page(() => import('@pages/transaction/start/adhoc'), 'transaction/start'),
  'transaction-history-component': userPage(
    () => import('@pages/transaction/history/transaction-history-component'),
    'transaction/history',
  ),
  'transaction-homecharger-history-component': userPage(
    () => import('@pages/transaction/history/transaction-homecharger-history-component'),
    'transaction/homecharger/history',
  ),

  // Employers and employees
  'employee-list': userPage(() => import('@pages/employer/employees/employee-list'), 'employees'),
  'employee-details': page(() => import('@pages/employer/employees/employee-details')),
  'employee-invite': userPage(
    () => import('@pages/employer/invitations/employee-invite'),
    'employee/invite-codes',
  ),
  'employee-create-invite-code': page(
    () => import('@pages/employer/invitations/employee-create-invite-code'),
  ),
  'homecharger-overview-component': userPage(
    () => import('@pages/employer/homechargers/homecharger-overview-component'),
    'homecharger/overview',
  ),
  'homecharger-details': page(() => import('@pages/employer/homechargers/homecharger-details')),
  'user-reimbursements': userPage(
    () => import('@pages/employer/reimbursements/user-reimbursements'),
    'reimbursement/overview',
  ),
  'create-reimbursement-controller': page(
    () => import('@pages/employer/reimbursements/create-reimbursement-controller'),
  ),
  'reimbursement-history': page(() => import('@pages/employer/reimbursements/reimbursement-history')),

  // Site partners
  'location-details-locationpartner': page(
    () => import('@pages/partner/tree/location-details-locationpartner'),
  ),
  'chargepoint-edit': page(() => import('@pages/partner/tree/chargepoint-edit')),
  'multi-step': page(() => import('@pages/partner/sticker/multi-step')),
  'location-add': userPage(
    () => import('@pages/partner/location-form/location-add'),
    'location/manage/:locationString',
    'charging-list-overview',
  ),
  'location-add-confirm': page(() => import('@pages/partner/location-form/location-add-confirm')),
  'location-add-assets': userPage(
    () => import('@pages/partner/devices/location-add-assets'),
    'location/add-assets/:countryId/:operatorId/:locationId',
    'charging-list-overview',
  ),
  'product-terms': page(() => import('@pages/partner/products/product-terms')),
  'homecharger-location-add': page(() => import('@pages/partner/homecharger/homecharger-location-add')),
  'homecharger-location-add-confirm': page(
    () => import('@pages/partner/homecharger/homecharger-location-add-confirm'),
  ),
  'employee-selection-modal': page(() => import('@pages/partner/homecharger/employee-selection-modal')),
  'location-add-homecharger-assets': page(
    () => import('@pages/partner/homecharger/location-add-homecharger-assets'),
  ),
  'tariff-overview': page(() => import('@pages/partner/pickers/tariff-overview')),
  'ad-hoc-tariff-overview': page(() => import('@pages/partner/pickers/ad-hoc-tariff-overview')),
  'service-partner-overview': page(() => import('@pages/partner/pickers/service-partner-overview')),
  'information-popover-selector': page(() => import('@pages/partner/pickers/information-popover-selector')),
  'asset-type-selection': page(() => import('@pages/partner/products/asset-type-selection')),
  'location-tickets': userPage(() => import('@pages/partner/tickets/location-tickets'), 'tickets'),
  dashboard: userPage(() => import('@pages/partner/dashboard/dashboard'), 'dashboard'),

  // Shell
  'client-list': page(() => import('@pages/shell/client-list'), 'settings'),
  'welcome-page': page(() => import('@pages/shell/welcome-page'), 'welcome'),
  'welcome-page-email-confirmation': page(() => import('@pages/user/welcome-page-email-confirmation')),
  'introduction-wizard': page(() => import('@pages/shell/introduction-wizard'), 'introduction-wizard'),
  'user-settings': page(() => import('@pages/shell/user-settings')),
  'setting-detail': page(() => import('@pages/shell/setting-detail')),
  'user-imprint': page(() => import('@pages/shell/user-imprint')),
  'user-content': page(() => import('@pages/shell/user-content')),
  'privacy-consent': page(() => import('@pages/shell/privacy-consent')),
  'browse-external-url-consent': page(() => import('@pages/shell/browse-external-url-consent')),
  'deactivated-app': page(() => import('@pages/shell/deactivated-app')),
  'sign-in-required': page(() => import('@pages/shell/sign-in-required')),
  'success-fail': page(() => import('@pages/shell/success-fail')),
} as const;

/** By this, whoever opens a page is held to its name and parameters. */
declare module '@core/navigation/page-table' {
  // Merges with the interface of the same name in `page-table`, so the core learns the type of the
  // table without importing this module; the dependency runs from the app to the core alone. Both
  // the module path and the interface name must stay equal to those over there, or the two no
  // longer merge. It works as an augmentation because this file is itself a module, through its
  // export of `pages`; without a top-level import or export the block would declare a module
  // instead. It exists for the type checker alone and leaves nothing in the running program.
  interface AppTypes {
    /**
     * Taken from the table itself, so an entry that is added, renamed or removed there changes the
     * type without a second list to maintain. `typeof` calls no `load`, so no page's script is
     * fetched for it. Through the return type of `load` an entry carries the type of its page's
     * module. `below` keeps its exact names, thanks to the `const` type parameter: for
     * `user-invoice-pdf` they are `account-container` and `user-invoices`. `segment` is a plain
     * `string` here, so names such as `:evseId` cannot be read from the type. Entries made by
     * `page` have no `needsLogin` at all.
     */
    readonly pages: typeof pages;
  }
}
