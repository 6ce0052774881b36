import type { ValueOf } from './enumeration';
import { ServerRecord } from './server-record';
import { toDate, toNumber } from './server-values';

export const TransactionStatus = { Finished: 'beendet', Running: 'laufend' } as const;
export type TransactionStatus = ValueOf<typeof TransactionStatus>;

/** A charging session as the server lists it. */
export interface TransactionRow {
  readonly transactionId: string | null;
  readonly evseId: string;
  readonly evse?: string;
  readonly authenticator?: { readonly id: string; readonly name: string };
  readonly startedAt?: string;
  readonly completedAt?: string | null;
  /** Wh */
  readonly meterValueStart?: number | string | null;
  readonly meterValueStop?: number | string | null;
  /** kWh */
  readonly consumption?: number | string | null;
  /** Minutes */
  readonly duration?: number;
  readonly price?: number;
  readonly currency?: string;
  readonly remoteStopEnabled?: unknown;
  readonly signedData?: unknown;
  readonly locationAddress?: { readonly street: string; readonly houseNumber: string; readonly city: string };
  readonly access?: string;
}

/** A meter reading as the server lists it; `value` in Wh. */
export interface ReadingRow {
  readonly createdAt: string;
  readonly value: number | string;
}

export interface Price {
  readonly netto: number;
  readonly taxes: number;
  readonly brutto: number;
}

export interface BillingRow {
  readonly invoice?: {
    readonly componentPrice?: Price;
    readonly startPrice?: Price;
    readonly usagePrice?: Price & { readonly usage: number; readonly transaction: number };
    readonly price?: Price;
    readonly data: readonly BillingWindowRow[];
  };
  readonly transaction?: { readonly price: number; readonly currency: string };
}

export interface BillingWindowRow {
  /** "DD.MM.YYYY HH:mm:ss" */
  readonly FromTime: string;
  readonly ToTime: string;
  readonly Minutes: number;
  readonly MinutePrice: number;
  readonly PriceNetto: number;
  readonly PriceTaxes: number;
  readonly PriceBrutto: number;
}

/** At which charging point, and with which access key. */
export interface SessionOrder {
  readonly evseId: string;
  readonly authenticatorId: string;
}

const minute = 60_000; // ms
const hour = 60 * minute;

const months = [
  'januar',
  'februar',
  'märz',
  'april',
  'mai',
  'juni',
  'juli',
  'august',
  'september',
  'oktober',
  'november',
  'dezember',
];

/** 125 minutes read "2h 5min". */
export const formatMinutes = (minutes: number) => `${Math.floor(minutes / 60)}h ${minutes % 60}min`;

/** One charging session. */
export class Transaction extends ServerRecord<TransactionRow> {
  readonly transactionId = this.row.transactionId ?? this.id;
  readonly evseId = this.row.evseId;
  readonly evse = this.row.evse || this.row.evseId;
  readonly authenticator = this.row.authenticator;
  readonly duration = toNumber(this.row.duration);
  readonly price = toNumber(this.row.price);
  readonly currency = this.row.currency;
  readonly signedData = !!this.row.signedData;
  readonly locationAddress = this.row.locationAddress;
  readonly access = this.row.access;
  readonly startedAt = toDate(this.row.startedAt);
  readonly completedAt = toDate(this.row.completedAt);
  readonly remoteStopEnabled = this.row.remoteStopEnabled === '1';
  /** Wh */
  readonly meterValueStart = toNumber(this.row.meterValueStart);
  readonly meterValueStop = toNumber(this.row.meterValueStop);
  /** The server also says -1 when it doesn't know. */
  private readonly kilowattHours =
    Number(this.row.consumption) === -1 ? null : toNumber(this.row.consumption);
  /** Energy so far in Wh. */
  readonly consumption =
    this.meterValueStop && this.meterValueStart !== null
      ? this.meterValueStop - this.meterValueStart
      : this.kilowattHours && 1000 * this.kilowattHours;
  /** Follows the meter; whether a session runs is what `isRunning` says. */
  readonly status = this.meterValueStop ? TransactionStatus.Finished : TransactionStatus.Running;
  /** German name in lower case: a key of the language files. */
  readonly month = this.startedAt ? months[this.startedAt.getMonth()] : '';
  readonly year = String(this.startedAt?.getFullYear() ?? '');

  isRunning(): boolean {
    return !this.row.completedAt;
  }

  /** Whether it is what was ordered, though it can be older than the order. */
  isOf({ evseId, authenticatorId }: SessionOrder): boolean {
    return this.evseId === evseId && String(this.authenticator?.id) === authenticatorId;
  }

  /** Time at the charging point, the begun minute included. */
  getStandingTime(time: Date = this.completedAt ?? new Date()): string {
    if (!this.startedAt) return '-';
    // The device's clock can be behind the server's.
    return formatMinutes(Math.floor(Math.max(0, time.getTime() - this.startedAt.getTime()) / minute) + 1);
  }
}

/** A meter reading, and how the session stood at it. */
export interface TransactionReading {
  readonly createdAt: Date;
  /** Meter value in kWh. */
  readonly value: number;
  /** Average power in kW since the reading before. */
  readonly leistung: number;
  /** Energy since the start in kWh. */
  readonly energiemenge: number;
  readonly standzeit: string;
}

/** What the meter showed at a moment, in kWh. */
type MeterValue = Pick<TransactionReading, 'createdAt' | 'value'>;

export function toMeterValue(row: ReadingRow): MeterValue {
  const [createdAt, value] = [toDate(row.createdAt), toNumber(row.value)];
  if (!createdAt || value === null) throw new Error('A reading needs its time and its value.');
  return { createdAt, value: value / 1000 };
}

/** Readings come in ascending time. Without the meter's value at the start they count from the first. */
export function toReadings(transaction: Transaction, rows: readonly MeterValue[]): TransactionReading[] {
  const start = transaction.meterValueStart === null ? rows[0]?.value : transaction.meterValueStart / 1000;
  return rows.map((row, at) => {
    const before = rows[at - 1] ?? row;
    const hours = (row.createdAt.getTime() - before.createdAt.getTime()) / hour;
    return {
      ...row,
      leistung: hours > 0 ? (row.value - before.value) / hours : 0,
      energiemenge: row.value - start,
      standzeit: transaction.getStandingTime(row.createdAt),
    };
  });
}
