import { HttpClient, type HttpErrorResponse, HttpHeaders } from '@angular/common/http';
import { inject } from '@angular/core';
import { RestContext } from '@models/session-enums';
import {
  catchError,
  concatMap,
  finalize,
  firstValueFrom,
  from,
  map,
  type Observable,
  retry,
  switchMap,
  tap,
  throwError,
  timer,
} from 'rxjs';
import { ClientResource } from '../editions/client-resource';
import { EventBus } from '../events';
import { Absences } from '../platform/absences';
import { ConnectivityService } from '../platform/connectivity-service';
import { loginMark } from '../session/login-mark';
import { SameUser } from '../session/same-user';
import { authTokenKey, UserStorage } from '../storage/user-storage';
import { type Envelope, isRecord, type Reader } from './envelope';
import { formBody } from './form-body';
import { inTurn } from './in-turn';
import { isServerLost, RequestError } from './request-error';
import { ResponseCache } from './response-cache';
import { ServerChanges } from './server-changes';
import { WebserviceContext } from './webservice-context';

export interface Credentials {
  readonly email: string;
  readonly password: string;
  readonly context: RestContext;
}

export interface Operation<T = Envelope> {
  /** Where it differs from the context in which the user is signed in. */
  readonly context?: 'contract' | 'employee' | 'client' | 'customer';
  readonly query?: Readonly<Record<string, string | number | boolean>>;
  /** Sends the fields as a form; an operation without a form is a GET. */
  readonly form?: object;
  /** A form that only reads, or that may be sent twice: without a response it has failed, and nothing more. */
  readonly isChange?: false;
  /** Sends the whole of what it is about, in place of what was sent before: the last one counts. */
  readonly overwrites?: true;
  /** Fails by an error code alone: a response without `success` says that it is done. */
  readonly failsByCode?: true;
  /** Version of the response's format. Most requests of an employee name none. */
  readonly version?: 2 | 3 | '2 unless employee';
  /** Leaves out who the user is. */
  readonly anonymous?: boolean;
  /** Says who the user is in place of the stored login, as a sign-in does, and the requests that follow it. */
  readonly credentials?: Credentials;
  /** Refusals that are no failure and go to `read` like any response: all, or those with these error codes. */
  readonly ordinaryRefusals?: 'all' | readonly string[];
  /** Without it the result is the envelope, which then says no more than "done". */
  readonly read?: Reader<T>;
}

/**
 * `request` sends nothing until somebody subscribes, which is easily forgotten: a change has to be a `call`. So has
 * what carries a password, and is never kept.
 */
type Reading<T> = Operation<T> & { readonly credentials?: undefined } & (
    { readonly form?: undefined } | { readonly isChange: false }
  );

export const responseWithin = 30_000; // ms
const downloadWithin = 120_000; // ms
/** So long a phone that has been unlocked may take to find its network. */
const connectedWithin = 4000; // ms
const connectPause = 1000; // ms

/**
 * What all operations of the server have in common. A subclass declares one line per operation, with `request`,
 * `call`, `kept`, `cached` or `download`. All take edition, context and login as they are at the call, and fail with a
 * `RequestError` and nothing else.
 */
export abstract class RestResource {
  protected readonly http = inject(HttpClient);
  protected readonly userStorage = inject(UserStorage);
  protected readonly events = inject(EventBus);
  protected readonly clientResource = inject(ClientResource);
  protected readonly cache = inject(ResponseCache);
  private readonly absences = inject(Absences);
  private readonly connectivity = inject(ConnectivityService);
  private readonly changes = inject(ServerChanges);
  protected readonly sameUser = inject(SameUser);

  /** Several requests can be refused at once: they are looked at in turn, so that only the first ends the login. */
  private static loginChecked = Promise.resolve();
  /** The user ends the login: that it has ended is no news for other requests. */
  protected static isSigningOut = false;

  getApiRoot(): string {
    return this.apiClient?.apiRoot ?? '';
  }

  getApiKey(): string {
    return this.apiClient?.apiKey ?? '';
  }

  buildUrl(operation: string, { context, query = {} }: Pick<Operation, 'context' | 'query'> = {}): string {
    const search = formBody(query);
    const root = `${this.getApiRoot()}/rest:${context ?? WebserviceContext.getRestContext()}`;
    return `${root}/${this.getApiKey()}/${operation}${search && `?${search}`}`;
  }

  isEmployee(): boolean {
    return WebserviceContext.getRestContext() === RestContext.EMPLOYEE;
  }

  /** Who sends a request: whom the credentials name, else the stored login, else nobody. */
  async $getHeaders(credentials?: Credentials): Promise<HttpHeaders> {
    if (credentials) {
      const { email, password, context } = credentials;
      return new HttpHeaders({ Authorization: `Basic ${base64(`${context}#${email}:${password}`)}` });
    }
    const context = WebserviceContext.getRestContext();
    const token = await this.getToken();
    if (!token) return new HttpHeaders();
    return new HttpHeaders({
      Authorization: `Token ${base64(`${context}#${token}`)}`,
      'Content-Type': 'application/x-www-form-urlencoded',
    });
  }

  /** A token goes only to the edition that gave it, and only for the user whom this tab shows. */
  protected async getToken(): Promise<string | undefined> {
    const token = await this.userStorage.get<string>(authTokenKey);
    return loginMark.allowsToken(this.clientResource.activeClient?.id) ? token : undefined;
  }

  /** Sends the request when somebody subscribes. */
  protected request<T = Envelope>(name: string, operation: Reading<T> = {}): Observable<T> {
    return this.send(this.buildUrl(name, operation), operation).pipe(
      map((body) => toResult(body, operation)),
    );
  }

  /** A promise, whose request is on its way. Every change is one. */
  protected async call<T = Envelope>(name: string, operation: Operation<T> = {}): Promise<T> {
    const response = this.send(this.buildUrl(name, operation), operation);
    const send = async () => {
      if (isChange(operation) && this.connectivity.isOffline()) await this.findServer();
      return firstValueFrom(response);
    };
    return toResult(await (operation.overwrites ? inTurn(name, send) : send()), operation);
  }

  /** Delivers the last result for the same URL at once, if there is one, and then the fresh one. */
  protected cached<T>(group: string, name: string, operation: Reading<T>): Observable<T> {
    const url = this.buildUrl(name, operation);
    return this.cache.query(url, group, this.send(url, operation), (body) => toResult(body, operation));
  }

  /**
   * Delivers the fresh result. Without a server it is the last one for the same URL, if there is one, and the failure
   * follows. For data that a page shows: a form or a decision takes the stream's end, which is fresh or a failure.
   */
  protected kept<T>(name: string, operation: Reading<T>): Observable<T> {
    const url = this.buildUrl(name, operation);
    const read = (body: unknown) => toResult(body, operation);
    return this.cache.query(url, name, this.send(url, operation), read, { atOnce: false });
  }

  /** A file, such as an invoice. An envelope or a hotspot's page in its place is a failure. */
  protected download(name: string, operation: Operation = {}): Observable<Blob> {
    return this.requestBytes(name, operation).pipe(
      concatMap(async (file) => {
        const isEnvelope = file.type.includes('json') || (await file.slice(0, 1).text()) === '{';
        if (isEnvelope) toResult(await readJson(file), {});
        if (isEnvelope || !file.size || file.type.includes('html')) throw new RequestError('unreadable', 200);
        return file;
      }),
    );
  }

  /** The body as it came, unchecked: for responses that are so big that a web worker has to read them. */
  protected requestBytes(name: string, operation: Operation): Observable<Blob> {
    const url = this.buildUrl(name, operation);
    return this.send(url, { version: '2 unless employee', ...operation }, 'blob') as Observable<Blob>;
  }

  /** Its use is that `ConnectivityService` hears how it went. */
  ping(): Promise<Envelope> {
    return this.call('ping');
  }

  /**
   * Fails where no response comes: then a change is not even sent, and whoever has no network knows that nothing has
   * happened. The device's word alone is not enough for that, as it can overlook a network.
   */
  private async findServer(): Promise<void> {
    await this.ping().catch((error: RequestError) => {
      if (!error.status) throw error;
    });
  }

  /** The body of the response from a URL of the API, unchecked. */
  protected send(
    url: string,
    operation: Operation<unknown> = {},
    responseType: 'json' | 'blob' = 'json',
  ): Observable<unknown> {
    const { form, version, anonymous, credentials } = operation;
    const isSameUser = this.sameUser.watch();
    const sender = anonymous ? Promise.resolve(new HttpHeaders()) : this.$getHeaders(credentials);
    const accepted = version === '2 unless employee' ? !this.isEmployee() && 2 : version;
    return from(sender).pipe(
      switchMap((headers) => {
        if (accepted) headers = headers.set('Accept', `application/vnd.helvane.v${accepted}+json`);
        if (form) headers = headers.set('Content-Type', 'application/x-www-form-urlencoded');
        const timeout = responseType === 'blob' ? downloadWithin : responseWithin;
        const options = { headers, body: form && formBody(form), responseType, timeout };
        const hadNetwork = this.connectivity.isOnline();
        const report = (isReachable: boolean) =>
          this.connectivity.reportServer(isReachable, hadNetwork, url.endsWith('/ping'));
        const login = headers.get('Authorization');
        // A response to the request of a former user must not reach anybody else.
        const countChange = () => isChange(operation) && this.changes.add();
        countChange();
        const checkUser = () => {
          if (login && !isSameUser()) throw new RequestError('signedOut', 0);
        };
        // What only reads is sent again: a word about its failure would move the page to which somebody has just come back.
        const mayBeConnecting = () =>
          hadNetwork && !isChange(operation) && Date.now() - this.absences.returnedAt() < connectedWithin;
        return this.http.request(form ? 'POST' : 'GET', url, options).pipe(
          retry({
            count: connectedWithin / connectPause,
            delay: (failure: HttpErrorResponse) =>
              isServerLost(failure) && mayBeConnecting() ? timer(connectPause) : throwError(() => failure),
          }),
          tap(() => report(true)),
          catchError(async (failure: HttpErrorResponse) => {
            report(!isServerLost(failure));
            checkUser();
            throw await this.toError(failure, login, operation);
          }),
          tap(checkUser),
          finalize(countChange),
        );
      }),
    );
  }

  private async toError(
    { status, error }: HttpErrorResponse,
    login: string | null,
    operation: Operation<unknown>,
  ): Promise<RequestError> {
    const isOpen = isChange(operation);
    if (!status) return new RequestError(isOpen ? 'unconfirmed' : 'lost', 0);
    if (status < 300) return new RequestError(isOpen ? 'unconfirmed' : 'unreadable', status);
    const body: unknown = error instanceof Blob ? await readJson(error) : error;
    const envelope = isRecord(body) ? body : {};
    const isDenied = [401, 403].includes(status);
    // Refused credentials are a failed sign-in, not the end of a login.
    if (isDenied && login?.startsWith('Token')) {
      await (RestResource.loginChecked = RestResource.loginChecked.then(() => this.endLogin(login)));
      return new RequestError('signedOut', status, envelope);
    }
    // That nobody is signed in says nothing about the data: it may well exist.
    if (isDenied && !login && !operation.form) return new RequestError('http', status, envelope);
    // A proxy's page is no verdict of the server, and neither is "too slow" or "too many requests".
    const isVerdict = isDenied || (isRecord(body) && status < 500 && ![408, 429].includes(status));
    return new RequestError(isVerdict ? 'refused' : isOpen ? 'unconfirmed' : 'http', status, envelope);
  }

  /** Forgets the login and tells the app, unless it has ended or another has begun since. */
  private async endLogin(login: string): Promise<void> {
    if (RestResource.isSigningOut || (await this.$getHeaders()).get('Authorization') !== login) return;
    await this.userStorage.remove(authTokenKey);
    this.events.publish('user:unauthorized');
  }

  private get apiClient() {
    return this.clientResource.getActiveClient() ?? this.clientResource.networkClient;
  }
}

/** The one place where a response is checked, before anybody believes or stores it. */
export function toResult<T = Envelope>(body: unknown, operation: Operation<T>): T {
  const { failsByCode, ordinaryRefusals = [], read } = operation;
  const isOpen = isChange(operation);
  const unreadable = isOpen ? 'unconfirmed' : 'unreadable';
  const envelope: Envelope = isRecord(body) ? body : {};
  const isDone = envelope.success || (failsByCode && isRecord(body));
  if (envelope.success === false || envelope.errorCode || (!envelope.success && envelope.errors?.length)) {
    const refusal = new RequestError('refused', 200, envelope);
    if (ordinaryRefusals !== 'all' && !ordinaryRefusals.includes(refusal.errorCode ?? '')) throw refusal;
  } else if (!isDone && (isOpen || envelope.data === undefined || envelope.data === null)) {
    // Data alone will do for what only reads. That something was changed, only `success` can tell.
    throw new RequestError(unreadable, 200, envelope);
  }
  try {
    return read ? read(envelope) : (envelope as T);
  } catch (error) {
    if (error instanceof RequestError) throw error;
    console.warn('A response cannot be read.', error);
    throw new RequestError(unreadable, 200);
  }
}

const isChange = ({ form, isChange }: Operation<unknown>) => !!form && isChange !== false;

const readJson = (body: Blob) =>
  body
    .text()
    .then<unknown>(JSON.parse)
    .catch(() => undefined);

/** Base64 of the text's UTF-8 form: passwords hold more than ASCII. */
const base64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));
