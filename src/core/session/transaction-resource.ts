import { inject, Injectable, signal } from '@angular/core';
import { defer, map, type Observable, Subject } from 'rxjs';
import { ClientType } from '../../models/edition-enums';
import {
  type BillingRow,
  type ReadingRow,
  toReadings,
  Transaction,
  type TransactionReading,
  type TransactionRow,
} from '../../models/transaction';
import type { Envelope, Page } from '../rest/envelope';
import { type CacheGroup, ResponseCache } from '../rest/response-cache';
import { RestResource } from '../rest/rest-resource';
import { text } from '../texts/translator';

/** Where the id of the followed session outlives the app. */
export const activeTransactionKey = 'active_transaction_id';

export const startedNotice = text(
  'Der Ladevorgang wurde erfolgreich gestartet. Der erste Verbrauchswert wird in wenigen Minuten angezeigt.',
);

/** What the charging point tells when a start is accepted. */
export interface StartFigures {
  /** Wh */
  readonly lastMeterValue?: number;
  /** Seconds since 1970 by the server's clock. */
  readonly currentTimeStamp?: number;
}

/** Charging sessions, and the one that the app follows. */
@Injectable({ providedIn: 'root' })
export class TransactionResource extends RestResource {
  private readonly cache = inject(ResponseCache);
  private readonly followed = signal<string | null>(null);

  /** Fires when a start is sent. Whatever its answer, a session may come of it. */
  readonly startRequested = new Subject<void>();
  /** Carries a session that has just been found to run. */
  readonly transactionStarted = new Subject<Transaction>();

  /** Id of the followed session. */
  get activeTransactionId(): string | null {
    return this.followed();
  }

  set activeTransactionId(id: string | null) {
    this.followed.set(id);
  }

  /** Sessions, newest first: the user's own, or those at a site partner's locations. */
  queryCachedEmobilityTransactions(offset: number, limit: number): Observable<Transaction[]> {
    const isDriver = this.clientResource.getClientType() === ClientType.ENDNUTZER;
    const operation = isDriver ? 'getEmobilityTransactions' : 'getEmobilityTransactionsByLocationPartner';
    return this.request<Page<TransactionRow>>(operation, { query: { offset, limit }, version: 2 }).pipe(
      map(toList),
    );
  }

  queryCachedHomechargerTransactions(offset: number, limit: number): Observable<Transaction[]> {
    const query = { offset, limit, sort: 'desc' };
    return this.cached<Page<TransactionRow>>(
      `transactions/${offset}/${limit}`,
      this.request('getEmployeeHomeChargerTransactions', { query }),
      'homecharger-transactions',
    ).pipe(map(toList));
  }

  getEmobilityTransactionById(id: string): Observable<Transaction> {
    return this.request<{ id: string | number; data: TransactionRow }>('getEmobilityTransactionById', {
      query: { id },
      version: 2,
    }).pipe(map(({ data }) => new Transaction(String(data!.id), data!.data)));
  }

  /** The newest session if it runs; `access` looks only at sessions of that kind. */
  getMostRecentTransaction(access?: string): Observable<Transaction | null> {
    const query = { offset: 0, limit: 1, ...(access && { access }) };
    return this.request<Page<TransactionRow>>('getEmobilityTransactions', { query, version: 2 }).pipe(
      map(toList),
      map(([newest]) => (newest?.isRunning() ? newest : null)),
    );
  }

  getTransactionReadings(transaction: Transaction): Observable<TransactionReading[]> {
    const query = { parentId: transaction.id, offset: 0, limit: 1000 };
    return this.cached<Page<ReadingRow>>(
      `transaction/${transaction.id}/readings`,
      this.request('getEmobilityTransactionReadings', { query, version: 2 }),
    ).pipe(
      map(({ data }) =>
        toReadings(
          transaction,
          data!.records.map((record) => record.data),
        ),
      ),
    );
  }

  /** What the session costs, or will cost as far as one can tell. */
  getBillingdetails(transaction: Transaction): Observable<BillingRow | undefined> {
    const [operation, key] = transaction.isRunning()
      ? ['getTransactionBillingPreview', 'billingpreview']
      : ['getTransactionBillingDetails', 'billingdetails'];
    return this.cached<BillingRow>(
      `transaction/${transaction.id}/${key}`,
      this.request(operation, { query: { transactionId: transaction.id }, version: 2 }),
    ).pipe(map(({ data }) => data));
  }

  /** For employees the figures lie in a record of their own. */
  startEmobilityTransaction(start: { authenticatorId: string; chargePointEvse: string }) {
    return defer(() => {
      this.startRequested.next();
      return this.request<StartFigures & { readonly data?: StartFigures }>('startEmobilityTransaction', {
        form: start,
      });
    });
  }

  stopEmobilityTransaction(transactionId: string) {
    return this.request('stopEmobilityTransaction', { query: { transactionId }, form: {} });
  }

  /** The readings as the meter has signed them. */
  getEmobilityTransactionSignedCalibrationData(transactionId: string): Observable<Blob> {
    return this.downloadAsBlob('getEmobilityTransactionSignedCalibrationData', {
      context: 'contract',
      query: { transactionId },
    });
  }

  downloadTransactionsCsv(): Observable<Blob> {
    return this.downloadAsBlob('downloadEmobilityTransactions');
  }

  private cached<T>(
    key: string,
    request: Observable<Envelope<T>>,
    group: CacheGroup = 'transactions',
  ): Observable<Envelope<T>> {
    return this.cache.query(`${this.getApiKey()}/${key}`, group, request);
  }
}

const toList = ({ data }: Envelope<Page<TransactionRow>>) =>
  data!.records.map((record) => new Transaction(String(record.id), record.data));
