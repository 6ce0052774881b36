import { inject, Injectable, signal } from '@angular/core';
import { Subject } from 'rxjs';
import { MapStyles } from '../../models/map-style';
import { AppEntryScreen, EmployeeEntryScreen, EmployerEntryScreen } from '../../models/session-enums';
import type { Envelope } from '../rest/envelope';
import { ResponseCache } from '../rest/response-cache';
import { authTokenKey, RestResource } from '../rest/rest-resource';
import { WebserviceContext } from '../rest/webservice-context';
import { localStore } from '../storage/local-store';
import { type AppSettings, defaultSettings } from './app-settings';
import { PasswordResetCheckService } from './password-reset-check-service';
import { TransactionResource } from './transaction-resource';

const settingsKey = 'settings';
const isEmployerKey = 'isEmployer';

/** What a sign-out leaves nothing of. */
const userKeys = [
  authTokenKey,
  'auth_email',
  'authenticator_id',
  'active_transaction_id',
  'userLocation',
  'hasValidDefaultPaymentMethod',
  isEmployerKey,
  'contractStatus',
];

const roleEntryScreens: readonly string[] = [
  ...Object.values(EmployerEntryScreen),
  ...Object.values(EmployeeEntryScreen),
];

interface Contract {
  readonly data?: { readonly emaid?: string };
}

/** Knows whether somebody is signed in and as what, and holds the user's settings. */
@Injectable({ providedIn: 'root' })
export class UserResource extends RestResource {
  private readonly cache = inject(ResponseCache);
  private readonly transactionResource = inject(TransactionResource);
  private readonly passwordResetCheck = inject(PasswordResetCheckService);

  /** Carries the new login's e-mail address. */
  readonly userLogin = new Subject<string>();
  readonly userLogout = new Subject<void>();
  readonly settingsSubscription = new Subject<AppSettings>();

  loginModalIsOpen = false;
  settings = defaultSettings(this.clientResource.config.mapStyles?.[0] ?? MapStyles.SILVER);

  private readonly authenticated = signal<boolean | null>(null);
  private readonly employer = signal<boolean | null>(null);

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
    if (this.authenticated() === null) this.authenticated.set(!!(await this.storage.get(authTokenKey)));
    return this.authenticated()!;
  }

  /** The signed-in user's contract or, for an employee, their record. */
  getEmobilityContract(): Promise<Envelope<Contract>> {
    return this.isEmployee()
      ? this.call('getEmployees', { query: { limit: 100, offset: 0 } })
      : this.call('getMyContract', { query: { includeContractSettings: true } });
  }

  /** Keeps the record, stores it and tells everybody who follows a setting. */
  saveSettings(settings: AppSettings): void {
    this.settings = settings;
    void this.storage.set(settingsKey, settings);
    this.settingsSubscription.next(settings);
  }

  logout(): void {
    this.clearUserData();
    this.userLogout.next();
  }

  clearUserData(): void {
    for (const key of userKeys) void this.storage.remove(key);
    this.transactionResource.activeTransactionId = null;
    this.authenticated.set(false);
    this.employer.set(false);
    void this.cache.clear([
      'transactions',
      'homecharger-transactions',
      'locations',
      'tariff',
      'employee',
      'tickets',
      'employeeInviteCodeRecords',
      'homechargers',
    ]);
    this.passwordResetCheck.removePasswordResetLock();
    localStore.removeItem('hasNewTerms');
    WebserviceContext.clear();
    this.resetEntryScreenSetting();
  }

  /** A start screen that only the former user's role has gives way to the map. */
  private resetEntryScreenSetting(): void {
    if (!roleEntryScreens.includes(this.settings.appEntryScreen)) return;
    this.settings.appEntryScreen = AppEntryScreen.MAP;
    this.saveSettings(this.settings);
  }

  private async restore(): Promise<void> {
    const [settings, isEmployer] = await Promise.all([
      this.storage.get<AppSettings>(settingsKey),
      this.storage.get<boolean>(isEmployerKey),
      this.getAuthorizationStatus(),
    ]);
    if (settings) this.settings = settings;
    if (this.employer() === null) this.employer.set(isEmployer ?? null);
    this.settingsSubscription.next(this.settings);
  }
}
