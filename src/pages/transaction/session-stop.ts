import { inject, Injectable, signal } from '@angular/core';
import { TransactionResource } from '@core/charging/transaction-resource';
import { EventBus } from '@core/events';
import { isUnconfirmed } from '@core/rest/request-error';
import { UserStorage } from '@core/storage/user-storage';
import { text } from '@core/texts/translator';
import type { Transaction } from '@models/transaction';

/** For a stop that failed without the server's verdict: it may have arrived all the same. */
export const unconfirmedStop = text(
  'Das Beenden wurde nicht bestätigt. Bitte prüfen Sie, ob der Ladevorgang noch läuft.',
);

/**
 * - `sent`: the charging point has time to carry it out
 * - `overdue`: that time is over, so the user may try again
 * - `unconfirmed`: nobody knows whether the server has got it
 */
type Stop = 'sent' | 'overdue' | 'unconfirmed';
/** By the ids of the sessions. */
type Stops = ReadonlyMap<string, Stop | undefined>;

/** Long enough for every charging point. */
const stopsWithin = 60_000; // ms
const storageKey = 'stopped_transactions';
/** The oldest have ended long ago. */
const keptStops = 50;

const toStops = (stored: unknown): Stops => (stored instanceof Map ? (stored as Stops) : new Map());
const withStop = (stops: Stops, id: string, stop: Stop | undefined): Stops =>
  new Map([...stops, [id, stop] as const].slice(-keptStops));

/** Stops charging sessions, and remembers it until the server says that they have ended, also over a restart. */
@Injectable({ providedIn: 'root' })
export class SessionStop {
  private readonly storage = inject(UserStorage);
  private readonly transactionResource = inject(TransactionResource);

  private readonly stops = signal<Stops>(new Map());
  /** Resolves once the stops of earlier runs are known. */
  readonly ready = this.storage
    .get(storageKey)
    .then((stored) => toStops(stored).forEach((stop, id) => this.show(id, stop)));

  constructor() {
    inject(EventBus).subscribe('user:cleared', () => this.stops.set(new Map()));
  }

  async stop(id: string): Promise<void> {
    const before = this.stops().get(id);
    this.remember(id, 'sent');
    try {
      await this.transactionResource.stopEmobilityTransaction(id);
    } catch (error) {
      this.remember(id, isUnconfirmed(error) ? 'unconfirmed' : before);
      throw error;
    }
  }

  /** What has become of the stop of a session that still runs as far as the server knows. */
  of(session: Transaction): Stop | undefined {
    return session.isRunning() ? this.stops().get(session.id) : undefined;
  }

  private remember(id: string, stop: Stop | undefined): void {
    this.show(id, stop);
    void this.storage.update(storageKey, (stored) => withStop(toStops(stored), id, stop));
  }

  private show(id: string, stop: Stop | undefined): void {
    this.stops.update((stops) => withStop(stops, id, stop));
    if (stop !== 'sent') return;
    setTimeout(() => this.stops().get(id) === 'sent' && this.show(id, 'overdue'), stopsWithin);
  }
}
