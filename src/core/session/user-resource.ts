import { inject, Injectable, signal } from '@angular/core';
import { toAuthenticator } from '@models/authenticator';
import { type Contract, isEmployerContract, toContract } from '@models/contract';
import { RestContext } from '@models/session-enums';
import { type Observable, Subject, tap } from 'rxjs';
import { PlatformService } from '../platform/platform-service';
import { type Entry, type Envelope, readId, readRecord, readRecords, required } from '../rest/envelope';
import { pauseAfter } from '../rest/pause-after';
import { isRefusal, isSignedOut, RequestError } from '../rest/request-error';
import { type Credentials, RestResource } from '../rest/rest-resource';
import { WebserviceContext } from '../rest/webservice-context';
import { authTokenKey } from '../storage/user-storage';
import { loginMark } from './login-mark';
import { newTermsFlag } from './new-terms-flag';
import { needsNewPassword, PasswordResetCheckService } from './password-reset-check-service';

const isEmployerKey = 'isEmployer';
const authEmailKey = 'auth_email';
const authenticatorKey = 'authenticator_id';

const ownContract = {
  query: { includeContractSettings: true },
  read: readRecord(({ id, data }: Entry<Contract>) => toContract(required(data, 'the contract'), id)),
};

/** An employee's list holds the employee alone. */
const ownRecord = {
  query: { limit: 100, offset: 0 },
  read: (envelope: Envelope) => required(readRecords(toContract)(envelope).at(0), 'the employee'),
};

/** Knows whether somebody is signed in and as what. */
@Injectable({ providedIn: 'root' })
export class UserResource extends RestResource {
  private readonly platform = inject(PlatformService);
  private readonly passwordResetCheck = inject(PasswordResetCheckService);

  /** Carries the new login's e-mail address. */
  readonly userLogin = new Subject<string>();
  /** Carries whether the server has ended the login, and not the user. */
  readonly userLogout = new Subject<boolean>();

  private readonly authenticated = signal<boolean | null>(null);
  private readonly employer = signal<boolean | null>(null);
  private appAuthenticatorId: Promise<string> | undefined;
  private contract: Promise<Contract> | undefined;
  private cleared: Promise<unknown> = Promise.resolve();
  /** Stands for the sign-in whose token the user waits for. */
  private signIn = {};

  /** Resolves once the stored login is known. */
  readonly ready = this.restore();

  constructor() {
    super();
    this.events.subscribe('user:unauthorized', () => this.logout(true));
    // The restart that follows opens the first page.
    this.clientResource.clientChanged.subscribe(() => this.clearUserData());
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
      const token = await this.getToken();
      if (this.authenticated() === null) this.authenticated.set(!!token);
    }
    return this.authenticated()!;
  }

  getAuthEmail(): Promise<string | undefined> {
    return this.userStorage.get<string>(authEmailKey);
  }

  /**
   * Signs in; resolves once the login is stored, and fails with the server's refusal. Roles and keys follow by
   * themselves.
   */
  async login(email: string, password: string, employee = false): Promise<void> {
    const context = employee ? RestContext.EMPLOYEE : RestContext.CONTRACT;
    const credentials = { email, password, context };
    const response = await this.requestToken(credentials);
    // Only now, as this also drops the stored stations: somebody who can't reach the server still needs them.
    this.clearUserData();
    WebserviceContext.setRestContext(context);
    this.passwordResetCheck.newPasswordCheckHandler(response);
    await this.cleared;
    await Promise.all([
      this.userStorage.set(authTokenKey, response.token),
      this.userStorage.set(authEmailKey, email),
    ]);
    loginMark.begin(this.clientResource.activeClient?.id);
    this.authenticated.set(true);
    this.employer.set(null);
    // The server expects the first requests of a login with the password, too.
    void this.learnRole(credentials);
    void (
      employee ? this.chooseEmployeeKey(credentials) : this.holdKey(this.createAppAuthenticator(credentials))
    ).catch(() => undefined);
    this.userLogin.next(email);
  }

  logout(isEndedByServer = false): void {
    this.clearUserData();
    this.userLogout.next(isEndedByServer);
  }

  /** Forgets everything that belongs to the user, on this device and at once. */
  clearUserData(): void {
    if (this.authenticated()) loginMark.end();
    RestResource.isSigningOut = false;
    this.appAuthenticatorId = undefined;
    this.contract = undefined;
    this.authenticated.set(false);
    this.employer.set(false);
    this.passwordResetCheck.removePasswordResetLock();
    newTermsFlag.remove();
    WebserviceContext.clear();
    this.cleared = Promise.all([this.userStorage.clear(), this.cache.clearUserGroups()]);
    this.events.publish('user:cleared');
  }

  async logoutAndInvalidateToken(): Promise<void> {
    RestResource.isSigningOut = true;
    try {
      await this.call('logout', { form: {}, isChange: false });
    } catch (error) {
      // The server can have ended it before.
      if (isSignedOut(error)) return;
      RestResource.isSigningOut = false;
      throw error;
    }
  }

  /**
   * The key with which the user starts charging sessions, and by which the server knows this installation. An employee
   * gets none but the employer's, and nothing without one.
   */
  getAppAuthenticatorId(): Promise<string | undefined> {
    if (this.isEmployee()) return this.chooseEmployeeKey();
    return (
      this.appAuthenticatorId ??
      this.holdKey(
        this.userStorage
          .get<string>(authenticatorKey)
          .then((stored) => stored ?? this.createAppAuthenticator()),
      )
    );
  }

  /** A key that was locked starts nothing any more: the next start gets a new one. */
  async forgetKey(id: string): Promise<void> {
    const own = this.appAuthenticatorId ?? this.userStorage.get<string>(authenticatorKey);
    if ((await own.catch(() => undefined)) !== id) return;
    this.appAuthenticatorId = undefined;
    await this.userStorage.remove(authenticatorKey);
  }

  private holdKey(id: Promise<string>): Promise<string> {
    const isSameUser = this.sameUser.watch();
    return (this.appAuthenticatorId = id.catch((error: unknown) => {
      if (isSameUser()) this.appAuthenticatorId = undefined;
      throw error;
    }));
  }

  /** An employee starts sessions with the first access key that is valid today and not locked; nothing without one. */
  async chooseEmployeeKey(credentials?: Credentials): Promise<string | undefined> {
    const validAt = new Date().toISOString().slice(0, 10);
    const keys = await this.call('getAuthenticators', {
      credentials,
      query: { limit: 100, offset: 0, validAt },
      read: readRecords(toAuthenticator),
    });
    const id = keys.find(({ disabled }) => !disabled)?.id;
    if (!id) return undefined;
    this.appAuthenticatorId = Promise.resolve(id);
    await this.userStorage.set(authenticatorKey, id);
    return id;
  }

  /** The signed-in user's contract or, for an employee, their record, as it is now. */
  async getEmobilityContract(credentials?: Credentials): Promise<Contract> {
    const contract = await (this.isEmployee()
      ? this.call('getEmployees', { ...ownRecord, credentials })
      : this.call('getMyContract', { ...ownContract, credentials }));
    this.know(contract);
    return contract;
  }

  /** The same to be shown: without a server as it was last. */
  queryContract(): Observable<Contract> {
    return (
      this.isEmployee() ? this.kept('getEmployees', ownRecord) : this.kept('getMyContract', ownContract)
    ).pipe(tap((contract) => this.know(contract)));
  }

  /** The same as it came last: enough for what stays while the user is signed in. Only a request that failed is sent again. */
  getKnownContract(credentials?: Credentials): Promise<Contract> {
    return (this.contract ??= this.getEmobilityContract(credentials).catch((error: unknown) => {
      this.contract = undefined;
      throw error;
    }));
  }

  /**
   * Resolves once it is known whether the contract is an employer's, however many requests that takes, or once the
   * server refuses to tell.
   */
  async learnRole(credentials?: Credentials): Promise<void> {
    for (let tries = 1; this.employer() === null; tries++) {
      try {
        await this.getKnownContract(credentials);
      } catch (error) {
        if (isRefusal(error)) return;
        // By the next try another can have signed in.
        credentials = undefined;
        await new Promise((resolve) => setTimeout(resolve, pauseAfter(tries)));
      }
    }
  }

  private know(contract: Contract): void {
    this.contract = Promise.resolve(contract);
    this.employer.set(isEmployerContract(contract));
    void this.userStorage.set(isEmployerKey, this.employer());
  }

  private async restore(): Promise<void> {
    const [isEmployer, email, token] = await Promise.all([
      this.userStorage.get<boolean>(isEmployerKey),
      this.getAuthEmail(),
      this.userStorage.get(authTokenKey),
      this.getAuthorizationStatus(),
    ]);
    // A restored backup brings everything of a login but its token. A sign-out may have been cut short.
    if ((email && token === undefined) || (token && loginMark.hasEnded())) this.clearUserData();
    else if (email && !this.isAuthenticated) WebserviceContext.ignoreStored();
    else if (this.employer() === null) this.employer.set(isEmployer ?? null);
    if (this.isAuthenticated) loginMark.ensure(this.clientResource.activeClient?.id);
  }

  private async requestToken(credentials: Credentials) {
    const { context } = credentials;
    const isEmployee = context === RestContext.EMPLOYEE;
    const own = (this.signIn = {});
    const response = this.call(
      isEmployee ? 'getEmployeeAuthorizationToken' : 'getContractAuthorizationToken',
      {
        context,
        credentials,
        ordinaryRefusals: [needsNewPassword],
        read: (envelope) => ({ ...envelope, token: readId(envelope) }),
      },
    );
    await response.catch(() => undefined);
    // Nobody waits for it any more: the user signs in anew.
    if (this.signIn !== own) throw new RequestError('signedOut', 0);
    return response;
  }

  private async createAppAuthenticator(credentials?: Credentials): Promise<string> {
    const suffix = this.platform.isAndroid ? '-Android' : this.platform.isIos ? '-IOS' : '-Web';
    const { applicationName } = this.clientResource.config;
    const id = await this.call('createEmobilityAppAuthenticator', {
      credentials,
      query: { applicationName: applicationName + suffix },
      form: {},
      isChange: false,
      read: readId,
    });
    await this.userStorage.set(authenticatorKey, id);
    return id;
  }
}
