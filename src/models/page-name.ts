/*
 * Keeps the link names in one constant object and derives a type of the same name from its values,
 * so that one import serves as both. Menus hold the values, not the keys: a changed value no
 * longer matches the menus that use it.
 */
import type { ValueOf } from './enumeration';

/** Names of links that an entry of an edition's menu may give as `internalRoute`. */
export const PageName = {
  ACCOUNT_CHANGE_PASSWORD: 'account_change_password',
  ACCOUNT_PAYMENT_OVERVIEW: 'account_payment_overview',
  ACCOUNT_RESET_PASSWORD: 'account_reset_password',
  ACCOUNT_EDIT: 'account_edit',
  ACCOUNT_REGISTER: 'account_register',
  ACCOUNT_AGB: 'account_agb',
  ACCOUNT_AUTHENTICATORS: 'account_authenticators',
  ACCOUNT_INVOICES: 'account_invoices',
  ACCOUNT_AND_CHARGE: 'account_and_charge',
  LOCATION_OVERVIEW: 'location_overview',
  LOCATION_MAP: 'location_map',
  LOCATION_LIST: 'location_list',
  MANAGE_LOCATION: 'manage_location',
  LOCATION_ADD_ASSETS: 'location_add_assets',
  LOCATION_DETAILS_OVERVIEW: 'location_details_overview',
  EVSE_TRANSACTION_OVERVIEW: 'evse_transaction_overview',
  TICKETS: 'tickets',
  TRANSACTION_START: 'transaction_start',
  TRANSACTION_HISTORY: 'transaction_history',
  FAVORITES: 'favorites',
  PAYMENT_SEPA: 'payment_sepa',
  PAYMENT_CREDITCARD: 'payment_creditcard',
  FEEDBACK: 'feedback',
  PROVIDER_LIST: 'provider_list',
  WELCOME_PAGE: 'welcome_page',
  DASHBOARD: 'dashboard',
} as const;
/**
 * Stays a union of the exact texts only through the const assertion; without that, a mistyped name
 * would compile.
 */
export type PageName = ValueOf<typeof PageName>;
