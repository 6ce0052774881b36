import { inject, Injectable, signal } from '@angular/core';
import { Subject } from 'rxjs';
import { MapStyles } from '../../models/map-style';
import {
  AppEntryScreen,
  EmployeeEntryScreen,
  EmployerEntryScreen,
  RestContext,
} from '../../models/session-enums';
import { PlatformService } from '../platform/platform-service';
import type { Envelope } from '../rest/envelope';
import { forgetAnswers } from '../platform/offline-copy';
import { ResponseCache } from '../rest/response-cache';
import { authTokenKey } from '../rest/rest-resource';
import { WebserviceContext } from '../rest/webservice-context';
import { type AppSettings, defaultSettings } from './app-settings';
import { newTermsFlag } from './new-terms-flag';
import { PasswordResetCheckService } from './password-reset-check-service';
import { activeTransactionKey, TransactionResource } from './transaction-resource';
import { type Contract, type ContractData, UserOperations } from './user-operations';

const settingsKey = 'settings';
const isEmployerKey = 'isEmployer';
const authEmailKey = 'auth_email';
const authenticatorKey = 'authenticator_id';
const contractCheckKey = 'contract_check_owed';

/** What a sign-out leaves nothing of. */
const userKeys = [
  authTokenKey,
  authEmailKey,
  authenticatorKey,
  contractCheckKey,
  isEmployerKey,
  activeTransactionKey,
  'transaction_awaited_until',
  'userLocation',
  'hasValidDefaultPaymentMethod',
  'contractStatus',
];

const roleEntryScreens: readonly string[] = [
  ...Object.values(EmployerEntryScreen),
  ...Object.values(EmployeeEntryScreen),
];

/** Knows whether somebody is signed in and as what, and holds the user's settings. */
@Injectable({ providedIn: 'root' })
export class UserResource extends UserOperations {
  private readonly cache = inject(ResponseCache);
  private readonly platform = inject(PlatformService);
  private readonly transactionResource = inject(TransactionResource);
  private readonly passwordResetCheck = inject(PasswordResetCheckService);

  /** Carries the new login's e-mail address. */
  readonly userLogin = new Subject<string>();
  readonly userLogout = new Subject<void>();
  /** Fires when a registration has signed its user in. */
  readonly userRegistered = new Subject<void>();
  readonly settingsSubscription = new Subject<AppSettings>();

  loginModalIsOpen = false;
  settings = defaultSettings(this.clientResource.config.mapStyles?.[0] ?? MapStyles.SILVER);

  private readonly authenticated = signal<boolean | null>(null);
  private readonly employer = signal<boolean | null>(null);
  private appAuthenticatorId: Promise<string> | undefined;
  /** Changes with every sign-out: what was asked before it concerns nobody any more. */
  private session = {};
  private cleared: Promise<unknown> = Promise.resolve();

  /** Resolves once the stored login and settings are known. */
  readonly ready = this.restore();

  constructor() {
    super();
    this.events.subscribe('user:unauthorized', () => this.logout());
    this.clientResource.clientChanged.subscribe(() => this.logout());
  }

  /** Null until the stored login has been read. */
  get isAuthenticated(): boolean | null {
    return this.authenticated();
  }

  get isEmployer(): boolean | null {
    return this.employer();
  }

  async getAuthorizationStatus(): Promise<boolean> {
    if (this.authenticated() === null) {
      const token = await this.storage.get(authTokenKey);
      if (this.authenticated() === null) this.authenticated.set(!!token);
    }
    return this.authenticated()!;
  }

  getAuthEmail(): Promise<string | undefined> {
    return this.storage.get<string>(authEmailKey);
  }

  /**
   * Signs in; resolves once the login is stored, and fails with the server's refusal. Roles and keys follow by
   * themselves.
   */
  async login(email: string, password: string, employee = false): Promise<void> {
    this.clearUserData();
    const { session } = this;
    this.credentials = { email, password };
    if (employee) WebserviceContext.setRestContext(RestContext.EMPLOYEE);
    try {
      const answer = employee
        ? await this.call<string>('getEmployeeAuthorizationToken', { context: 'employee' })
        : await this.call<string>('getContractAuthorizationToken', { context: 'contract' });
      if (!answer.data || session !== this.session) throw answer;
      this.passwordResetCheck.newPasswordCheckHandler(answer);
      await this.cleared;
      await this.storage.set(contractCheckKey, true);
      await Promise.all([this.storage.set(authTokenKey, answer.data), this.storage.set(authEmailKey, email)]);
      if (employee) void this.chooseEmployeeKey().catch(() => undefined);
      else void this.learnRole(session);
      this.authenticated.set(true);
    } catch (error) {
      if (session === this.session) {
        WebserviceContext.clear();
        await this.storage.remove(authTokenKey);
      }
      throw error;
    } finally {
      if (session === this.session) this.credentials = undefined;
    }
    this.userLogin.next(email);
  }

  logout(): void {
    this.clearUserData();
    this.userLogout.next();
  }

  /** Forgets everything that belongs to the user, on this device and at once. */
  clearUserData(): void {
    this.session = {};
    this.credentials = undefined;
    this.appAuthenticatorId = undefined;
    this.transactionResource.activeTransactionId = null;
    this.authenticated.set(false);
    this.employer.set(false);
    this.passwordResetCheck.removePasswordResetLock();
    newTermsFlag.remove();
    WebserviceContext.clear();
    this.cleared = Promise.all([
      forgetAnswers(),
      ...userKeys.map((key) => this.storage.remove(key)),
      this.cache.clear([
        'transactions',
        'homecharger-transactions',
        'locations',
        'tariff',
        'employee',
        'tickets',
        'employeeInviteCodeRecords',
        'homechargers',
      ]),
    ]);
    this.resetEntryScreenSetting();
  }

  /** The key by which the server knows this installation when it starts a charging session. */
  getAppAuthenticatorId(): Promise<string> {
    const { session } = this;
    return (this.appAuthenticatorId ??= this.storage
      .get<string>(authenticatorKey)
      .then((stored) => stored ?? this.createAppAuthenticator(session))
      .catch((error: unknown) => {
        if (session === this.session) this.appAuthenticatorId = undefined;
        throw error;
      }));
  }

  /** An employee starts sessions with the first access key that is valid today; nothing without one. */
  async chooseEmployeeKey(): Promise<string | undefined> {
    const { session } = this;
    const today = new Date().toISOString().slice(0, 10);
    const { data } = await this.getAuthenticatorsValidAt(today);
    const [key] = data!.records;
    if (!key || session !== this.session) return undefined;
    const id = String(key.id);
    this.appAuthenticatorId = Promise.resolve(id);
    await this.storage.set(authenticatorKey, id);
    return id;
  }

  /** The signed-in user's contract or, for an employee, their record. */
  async getEmobilityContract(): Promise<ContractData | undefined> {
    if (!this.isEmployee()) return (await this.getMyContract()).data?.data;
    return (await this.getEmployees()).data?.records[0]?.data;
  }

  /** Whether the contract's kind must still be checked: a sign-in owes it until it has passed. */
  isContractCheckOwed(): Promise<boolean> {
    return this.storage.get(contractCheckKey).then(Boolean);
  }

  contractCheckPassed(): void {
    void this.storage.remove(contractCheckKey);
  }

  /** Changes some settings, stores all of them and tells everybody who follows one. */
  saveSettings(changes: Partial<AppSettings>): void {
    Object.assign(this.settings, changes);
    void this.storage.set(settingsKey, this.settings);
    this.settingsSubscription.next(this.settings);
  }

  /** A start screen that only the former user's role has gives way to the map. */
  private resetEntryScreenSetting(): void {
    if (!roleEntryScreens.includes(this.settings.appEntryScreen)) return;
    this.saveSettings({ appEntryScreen: AppEntryScreen.MAP });
  }

  private async restore(): Promise<void> {
    const [settings, isEmployer, email] = await Promise.all([
      this.storage.get<AppSettings>(settingsKey),
      this.storage.get<boolean>(isEmployerKey),
      this.getAuthEmail(),
      this.getAuthorizationStatus(),
    ]);
    if (settings) this.settings = settings;
    // A restored backup brings everything of a login but its token.
    if (email && !this.isAuthenticated) this.clearUserData();
    if (this.employer() === null) this.employer.set(isEmployer ?? null);
    this.settingsSubscription.next(this.settings);
  }

  /** Creates the installation's key and learns whether the contract is an employer's. */
  private async learnRole(session: object): Promise<void> {
    this.appAuthenticatorId = this.createAppAuthenticator(session);
    this.appAuthenticatorId.catch(() => {
      if (session === this.session) this.appAuthenticatorId = undefined;
    });
    const contract: Envelope<Contract> = await this.getMyContract().catch(() => ({}));
    if (session !== this.session || !contract.data) return;
    const isEmployer = isEmployerContract(contract.data.data);
    this.employer.set(isEmployer);
    await this.storage.set(isEmployerKey, isEmployer);
  }

  private async createAppAuthenticator(session: object): Promise<string> {
    const suffix = this.platform.isAndroid ? '-Android' : this.platform.isIos ? '-IOS' : '-Web';
    const { applicationName } = this.clientResource.config;
    const { data } = await this.call<string>('createEmobilityAppAuthenticator', {
      query: { applicationName: applicationName + suffix },
      form: {},
    });
    if (!data) throw new Error('The server gave no authenticator.');
    if (session === this.session) await this.storage.set(authenticatorKey, data);
    return data;
  }
}

/** The server says it in the contract's settings, and for some contracts in a field of its own. */
export const isEmployerContract = ({ settings, isEmployer }: ContractData) =>
  !!(settings?.['emobility.isEmployer'] ?? isEmployer);
