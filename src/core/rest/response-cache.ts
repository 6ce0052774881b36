import { inject, Injectable } from '@angular/core';
import { concat, defer, from, mergeMap, type Observable, of, tap } from 'rxjs';
import { ConnectivityService } from '../platform/connectivity-service';
import { DeviceStore } from '../storage/device-store';

/** Answers that belong together and are dropped together. */
export type CacheGroup =
  | 'privacy'
  | 'terms'
  | 'transactions'
  | 'homecharger-transactions'
  | 'locations'
  | 'tariff'
  | 'employee'
  | 'tickets'
  | 'employeeInviteCodeRecords'
  | 'homechargers'
  | 'qr-code-promo';

interface Entry<T> {
  readonly value: T;
  /** Milliseconds since 1970. */
  readonly expires: number;
}

const timeToLive = 86_400_000; // a day, in ms

/** Keeps answers of the server, so that the last known ones show at once and without a network. */
@Injectable({ providedIn: 'root' })
export class ResponseCache {
  private readonly store = new DeviceStore('responses');
  private readonly connectivity = inject(ConnectivityService);
  private readonly cleared = new Map<CacheGroup, number>();

  /** Delivers the stored answer, if there is one, then always the fresh one, which takes its place. */
  query<T>(key: string, group: CacheGroup, request: Observable<T>): Observable<T> {
    return defer(() => {
      const asked = this.cleared.get(group);
      return concat(
        from(this.get<T>(key, group)).pipe(mergeMap((value) => (value === undefined ? [] : of(value)))),
        request.pipe(
          tap((value) => {
            // An answer to a question from before the group was cleared belongs to somebody else.
            if (this.cleared.get(group) === asked) void this.put(key, group, value);
          }),
        ),
      );
    });
  }

  /** A stored value; expired ones count only while there is no network. */
  async get<T>(key: string, group: CacheGroup): Promise<T | undefined> {
    const entry = await this.store.get<Entry<T>>(`${group}:${key}`);
    return entry && (entry.expires > Date.now() || this.connectivity.isOffline()) ? entry.value : undefined;
  }

  put(key: string, group: CacheGroup, value: unknown): Promise<void> {
    return this.store.set(`${group}:${key}`, { value, expires: Date.now() + timeToLive });
  }

  clear(groups: readonly CacheGroup[]): Promise<void> {
    for (const group of groups) this.cleared.set(group, (this.cleared.get(group) ?? 0) + 1);
    return this.store.removeAll(groups.map((group) => `${group}:`));
  }
}
