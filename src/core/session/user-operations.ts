/*
 * Gathers the server requests around a user: contract, access keys, terms, registration, password
 * and sign-out. The methods hand an operation's name and its parameters, as query or form, to the
 * inherited `call` and return its promise without reading the answer, so a caller has to look into
 * the envelope itself. The class declares no state of its own. Just `editUser` picks its operation
 * by role; elsewhere the caller must choose the method that fits an employee or a contract.
 */
import type { Authenticator } from '../../models/authenticator';
import type { Envelope, Page } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';

export interface Contract {
  readonly id: string;
  readonly data: ContractData;
}

/** What the server knows of a contract or an employee; the fields keep the server's names. */
export interface ContractData {
  /**
   * Contracts and employees share this type, so a field can be missing and has to be checked
   * before use.
   */
  readonly type?: string;
  readonly status?: string;
  readonly emaid?: string;
  /**
   * Left `unknown` because no form is promised: narrow it before relying on it.
   */
  readonly isEmployer?: unknown;
  readonly settings?: Readonly<Record<string, unknown>>;
  readonly firstname?: string;
  readonly surname?: string;
  readonly billing_street?: string;
  readonly billing_houseNumber?: string;
  readonly billing_zip?: string;
  readonly billing_city?: string;
}

/**
 * Keys and values pass unchecked: the compiler won't notice a misspelt field.
 */
type Fields = Readonly<Record<string, unknown>>;

/** The operations of the server around a user: a line each. */
export abstract class UserOperations extends RestResource {
  getMyContract() {
    return this.call<Contract>('getMyContract', { query: { includeContractSettings: true } });
  }

  /** An employee's list holds the employee alone. */
  getEmployees() {
    return this.call<Page<ContractData>>('getEmployees', { query: { limit: 100, offset: 0 } });
  }

  getAuthenticators() {
    // Asks for one page, entries 0 to 99, and doesn't follow up with another.
    return this.call<Page<Authenticator>>('getAuthenticators', {
      query: { limit: 100, offset: 0 },
      version: 2,
    });
  }

  /** Access keys that are valid on a day, "YYYY-MM-DD". */
  getAuthenticatorsValidAt(validAt: string) {
    return this.call<Page<Authenticator>>('getAuthenticators', { query: { limit: 100, offset: 0, validAt } });
  }

  /** Orders a card. */
  requestEmobilityAuthenticator() {
    return this.call('requestEmobilityAuthenticator', { context: 'contract', form: {} });
  }

  /** Activates a card by what is printed on it. */
  addEmobilityAuthenticator(card: { overPrint: string; password?: string }) {
    return this.call('addEmobilityAuthenticator', { query: card, form: {} });
  }

  disableEmobilityAuthenticator(authenticatorId: string) {
    return this.call('disableEmobilityAuthenticator', { query: { authenticatorId }, form: {} });
  }

  changeEmobilityAuthenticatorName(id: string, name: string) {
    return this.call('changeEmobilityAuthenticatorName', { query: { id, name }, form: {} });
  }

  /** An employee's way to rename or disable a key. */
  updateEmobilityAuthenticator(authenticatorId: string, data: Fields) {
    // The fields travel as one JSON string. `JSON.stringify` drops what is undefined but keeps
    // null: { name: 'A', disabled: undefined } becomes {"name":"A"}.
    const query = { authenticatorId, data: JSON.stringify(data) };
    return this.call('updateEmobilityAuthenticator', { query, form: {} });
  }

  editUser(id: string, data: Fields) {
    // The role is looked up at the time of the call and also decides the id's name in the form, so
    // `id` must be the employee's for an employee and the contract's otherwise.
    return this.isEmployee()
      ? this.call('changeEmployeeData', { form: { employeeId: id, data: JSON.stringify(data) } })
      : this.call('updateEmobilityContractById', { form: { id, data: JSON.stringify(data) } });
  }

  editContractExternalId(id: string, data: Fields) {
    return this.call('updateCustomerById', { context: 'contract', form: { id, data: JSON.stringify(data) } });
  }

  /** Ends the contract on a day, "YYYY-MM-DD". */
  cancelContractById(filingCancelDate: string) {
    // No contract id is sent; the caller can choose the day but not the contract.
    return this.call('cancelContractById', { context: 'contract', form: { filingCancelDate } });
  }

  changeCustomerGroup(group: { keyword: string; code: string }) {
    return this.call('changeCustomerGroup', { query: group, form: {} });
  }

  getCustomerId() {
    return this.call<string>('getCustomerId');
  }

  getAndChargeStatus() {
    return this.call<{ kmAvailable: number }>('getEmobilityContractAndChargeStatus');
  }

  connectEmobilityChargeAndUser() {
    return this.call<{ url: string }>('connectEmobilityChargeAndUser');
  }

  /** Whether the terms in force have been accepted. */
  currentAgbAccepted() {
    return this.call('currentAgbAccepted', { form: {} });
  }

  acceptCurrentAgb() {
    // Sends no version: what counts as current is settled by the server, not by the text last
    // shown.
    return this.call('acceptCurrentAgb', { form: {} });
  }

  acceptCurrentPolicy() {
    return this.call('acceptCurrentPrivacyPolicy', { form: {} });
  }

  /** Registers a driver or an employer. */
  register(
    apiUser: Fields,
  ): Promise<Envelope<{ contractConfirmationNeeded?: boolean; mailVerificationNeeded?: boolean }>> {
    // The data type of the answer is inferred from the declared return type. Both flags are
    // optional, so either may be absent.
    return this.call('createEmobilityContract', { context: 'contract', form: apiUser, version: 3 });
  }

  registerEmployee(data: Fields) {
    // The fields form the form itself here, not a JSON string under `data` as in `editUser`.
    return this.call('registerEmployee', { context: 'employee', form: data });
  }

  /** Registers a site partner. */
  registerLPP(data: Fields) {
    return this.call('createEmobilityNonCommodityContract', { context: 'customer', form: data });
  }

  confirmRegisteredEmail(code: string) {
    return this.call('confirmContractMailAddress', { context: 'customer', form: { code } });
  }

  /** Has a link sent that resets the password. */
  requestResetPassword(username: string) {
    return this.call('createPasswordResetHash', { context: 'contract', form: { username } });
  }

  /**
   * Four strings in a row: swapped arguments still compile, so keep to this order.
   */
  changePassword(customerId: string, username: string, oldPassword: string, newPassword: string) {
    const form = { customerId, username, oldPassword, newPassword };
    return this.call('changePassword', { context: 'contract', form });
  }

  resetPassword(hash: string, username: string, password: string) {
    // The hash takes the place of the old password, which isn't asked for.
    return this.call('resetPassword', { context: 'contract', form: { hash, username, password } });
  }

  logoutAndInvalidateToken() {
    // Clears nothing on the device; forgetting the stored login is left to the caller.
    return this.call('logout', { form: {} });
  }

  ping() {
    return this.call('ping');
  }
}
