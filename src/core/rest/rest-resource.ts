import { HttpClient, type HttpErrorResponse, HttpHeaders } from '@angular/common/http';
import { inject } from '@angular/core';
import { catchError, firstValueFrom, from, type Observable, switchMap, tap, throwError } from 'rxjs';
import { RestContext } from '../../models/session-enums';
import { ClientResource } from '../editions/client-resource';
import { EventBus } from '../events';
import { ConnectivityService } from '../platform/connectivity-service';
import { AppStorage } from '../storage/app-storage';
import type { Envelope } from './envelope';
import { formBody } from './form-body';
import { WebserviceContext } from './webservice-context';

export interface Operation {
  /** Where it differs from the context in which the user is signed in. */
  readonly context?: 'contract' | 'employee' | 'client' | 'customer';
  readonly query?: Readonly<Record<string, string | number | boolean>>;
  /** Sends the fields as a form; an operation without a form is a GET. */
  readonly form?: Readonly<Record<string, unknown>>;
  /** Version of the answer's format. */
  readonly version?: 2 | 3;
  /** Leaves out who the user is. */
  readonly anonymous?: boolean;
}

export const authTokenKey = 'auth_token';

/** Their refusal is a failed sign-in, not the end of a login. */
const tokenOperations = ['getContractAuthorizationToken', 'getEmployeeAuthorizationToken'];

/**
 * What all operations of the server have in common. A subclass declares one line per operation: `request` for a
 * stream that asks when somebody listens, `call` for a promise of a question that is already on its way. Both take
 * edition, context and login as they are at the call.
 */
export abstract class RestResource {
  protected readonly http = inject(HttpClient);
  protected readonly storage = inject(AppStorage);
  protected readonly events = inject(EventBus);
  protected readonly clientResource = inject(ClientResource);
  private readonly connectivity = inject(ConnectivityService);

  /** Several requests can be refused at once; one word about it is enough. */
  private static endedLogin: string | undefined;

  /** Held while a sign-in waits for its token. */
  protected credentials: { readonly email: string; readonly password: string } | undefined;

  getApiRoot(): string {
    return this.apiClient?.apiRoot ?? '';
  }

  getApiKey(): string {
    return this.apiClient?.apiKey ?? '';
  }

  /** The address of an operation, without its query. */
  buildUrl(operation: string, context: string = WebserviceContext.getRestContext()): string {
    return `${this.getApiRoot()}/rest:${context}/${this.getApiKey()}/${operation}`;
  }

  isEmployee(): boolean {
    return WebserviceContext.getRestContext() === RestContext.EMPLOYEE;
  }

  /** Who asks: the credentials of a sign-in on its way, else the stored login, else nobody. */
  async $getHeaders(): Promise<HttpHeaders> {
    const context = WebserviceContext.getRestContext();
    if (this.credentials) {
      const { email, password } = this.credentials;
      return new HttpHeaders({ Authorization: `Basic ${base64(`${context}#${email}:${password}`)}` });
    }
    const token = await this.storage.get<string>(authTokenKey);
    if (!token) return new HttpHeaders();
    return new HttpHeaders({
      Authorization: `Token ${base64(`${context}#${token}`)}`,
      'Content-Type': 'application/x-www-form-urlencoded',
    });
  }

  /** A file, such as an invoice. */
  downloadAsBlob(
    operation: string,
    { context, query }: Pick<Operation, 'context' | 'query'> = {},
  ): Observable<Blob> {
    const url = this.buildUrl(operation, context) + queryText(query);
    return this.send((headers) => this.http.get(url, { headers, responseType: 'blob' }), operation, {
      version: 2,
    });
  }

  protected request<T>(operation: string, options: Operation = {}): Observable<Envelope<T>> {
    const { context, form } = options;
    const url = this.buildUrl(operation, context) + queryText(options.query);
    return this.send(
      (headers) =>
        form
          ? this.http.post<Envelope<T>>(url, formBody(form), {
              headers: headers.set('Content-Type', 'application/x-www-form-urlencoded'),
            })
          : this.http.get<Envelope<T>>(url, { headers }),
      operation,
      options,
    );
  }

  protected call<T>(operation: string, options?: Operation): Promise<Envelope<T>> {
    return firstValueFrom(this.request<T>(operation, options));
  }

  private send<T>(
    sendWith: (headers: HttpHeaders) => Observable<T>,
    operation: string,
    { version, anonymous }: Operation,
  ): Observable<T> {
    const login = anonymous ? Promise.resolve(new HttpHeaders()) : this.$getHeaders();
    const accept = version && (version !== 2 || !this.isEmployee());
    return from(login).pipe(
      switchMap((headers) =>
        sendWith(accept ? headers.set('Accept', `application/vnd.helvane.v${version}+json`) : headers).pipe(
          tap(() => this.connectivity.reportServer(true)),
          catchError((error: HttpErrorResponse) => {
            void this.handleAuthError(error, operation, headers);
            return throwError(() => error);
          }),
        ),
      ),
    );
  }

  /** The server no longer knows the login: forget it and tell the app, unless another login has begun since. */
  private async handleAuthError(
    error: HttpErrorResponse,
    operation: string,
    sent: HttpHeaders,
  ): Promise<void> {
    const login = sent.get('Authorization');
    if (![401, 403].includes(error.status) || !login || tokenOperations.includes(operation)) return;
    if ((await this.$getHeaders()).get('Authorization') !== login || login === RestResource.endedLogin)
      return;
    RestResource.endedLogin = login;
    await this.storage.remove(authTokenKey);
    this.events.publish('user:unauthorized', error.url ?? undefined);
  }

  private get apiClient() {
    return this.clientResource.getActiveClient() ?? this.clientResource.networkClient;
  }
}

const queryText = (query: Operation['query'] = {}) => {
  const text = formBody(query);
  return text && `?${text}`;
};

/** Base64 of the text's UTF-8 form: passwords hold more than ASCII. */
const base64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));
