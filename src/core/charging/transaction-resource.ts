import { Injectable } from '@angular/core';
import { catchError, type Observable, of, throwError } from 'rxjs';
import { toNumber } from '@models/server-values';
import {
  type BillingRow,
  toMeterValue,
  toReadings,
  Transaction,
  type TransactionReading,
  type TransactionRow,
} from '@models/transaction';
import { toInvoice, type TransactionInvoice } from '@models/transaction-invoice';
import { type Entry, type Envelope, isRecord, readRecord, readRecords, required } from '../rest/envelope';
import { isRefusal } from '../rest/request-error';
import { RestResource } from '../rest/rest-resource';
import { newestSessions } from './charging-state';

/** What the charging point tells when a start is accepted. */
export interface StartFigures {
  /** Wh */
  readonly lastMeterValue?: number;
  /** Seconds since 1970 by the server's clock. */
  readonly currentTimeStamp?: number;
}

const version = '2 unless employee';

const toTransaction = (row: TransactionRow, id: string | number) => new Transaction(String(id), row);
const readTransactions = readRecords(toTransaction);

/** A start is accepted without them, too. For employees they lie in a record of their own. */
function readStartFigures({ data }: Envelope): StartFigures {
  const { lastMeterValue, currentTimeStamp } = [isRecord(data) && data['data'], data].find(isRecord) ?? {};
  return {
    lastMeterValue: toNumber(lastMeterValue) ?? undefined,
    currentTimeStamp: toNumber(currentTimeStamp) ?? undefined,
  };
}

/** Charging sessions. `ChargingSessions` knows which of them run. */
@Injectable({ providedIn: 'root' })
export class TransactionResource extends RestResource {
  /** Sessions, newest first: the user's own, or those at a site partner's locations. */
  queryCachedEmobilityTransactions(offset: number, limit: number): Observable<Transaction[]> {
    const isDriver = this.clientResource.isDriverApp();
    const operation = isDriver ? 'getEmobilityTransactions' : 'getEmobilityTransactionsByLocationPartner';
    return this.request(operation, { query: { offset, limit }, version, read: readTransactions });
  }

  queryCachedHomechargerTransactions(offset: number, limit: number): Observable<Transaction[]> {
    return this.cached('homecharger-transactions', 'getEmployeeHomeChargerTransactions', {
      query: { offset, limit, sort: 'desc' },
      read: readTransactions,
    });
  }

  getEmobilityTransactionById(id: string): Observable<Transaction> {
    const read = readRecord((entry: Entry<TransactionRow>) =>
      toTransaction(entry.data, required(entry.id, 'its id')),
    );
    return this.request('getEmobilityTransactionById', { query: { id }, version, read });
  }

  /** The user's newest few sessions; `access` looks only at sessions of that kind. */
  getNewestTransactions(access?: string): Observable<Transaction[]> {
    const query = { offset: 0, limit: newestSessions, ...(access && { access }) };
    return this.request('getEmobilityTransactions', { query, version, read: readTransactions });
  }

  getTransactionReadings(transaction: Transaction): Observable<TransactionReading[]> {
    return this.cached('transactions', 'getEmobilityTransactionReadings', {
      query: { parentId: transaction.id, offset: 0, limit: 1000 },
      version,
      read: (envelope) => toReadings(transaction, readRecords(toMeterValue)(envelope)),
    });
  }

  /** What the session costs, or will cost as far as one can tell. Nothing where the server has no bill for it. */
  getBillingdetails(transaction: Transaction): Observable<BillingRow | undefined> {
    return this.queryBill(transaction, (bill) => bill).pipe(
      catchError((error: unknown) => (isRefusal(error) ? of(undefined) : throwError(() => error))),
    );
  }

  /** How that price is made up. A response without the positions is a failure. */
  getInvoice(transaction: Transaction): Observable<TransactionInvoice> {
    return this.queryBill(transaction, toInvoice);
  }

  startEmobilityTransaction(start: { authenticatorId: string; chargePointEvse: string }) {
    return this.call('startEmobilityTransaction', { form: start, read: readStartFigures });
  }

  stopEmobilityTransaction(transactionId: string) {
    return this.call('stopEmobilityTransaction', { query: { transactionId }, form: {} });
  }

  /** The readings as the meter has signed them. */
  getEmobilityTransactionSignedCalibrationData(transactionId: string): Observable<Blob> {
    return this.download('getEmobilityTransactionSignedCalibrationData', {
      context: 'contract',
      query: { transactionId },
    });
  }

  downloadTransactionsCsv(): Observable<Blob> {
    return this.download('downloadEmobilityTransactions');
  }

  private queryBill<T>(transaction: Transaction, toModel: (bill?: BillingRow) => T): Observable<T> {
    const operation = transaction.isRunning()
      ? 'getTransactionBillingPreview'
      : 'getTransactionBillingDetails';
    return this.cached('transactions', operation, {
      query: { transactionId: transaction.id },
      version,
      read: ({ data }) => toModel(isRecord(data) ? data : undefined),
    });
  }
}
