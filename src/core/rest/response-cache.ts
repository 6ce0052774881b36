import { inject, Injectable } from '@angular/core';
import {
  catchError,
  concat,
  concatMap,
  defer,
  EMPTY,
  from,
  mergeAll,
  type Observable,
  tap,
  throwError,
} from 'rxjs';
import { ConnectivityService } from '../platform/connectivity-service';
import { SameUser } from '../session/same-user';
import { DeviceStore } from '../storage/device-store';
import { isServerLost, type RequestError } from './request-error';

/** All other groups belong to the user. */
const publicGroups = ['privacy', 'terms', 'qr-code-promo'];

interface Entry<T> {
  readonly value: T;
  /** Milliseconds since 1970. */
  readonly expires: number;
}

const timeToLive = 86_400_000; // a day, in ms

/** So many stay after their time, as nobody knows when the network will be gone. */
const mostResponses = 50;

const isCurrent = (entry?: Entry<unknown>) => (entry?.expires ?? 0) > Date.now();

/** Whether a response names a bank account. It is shown and forgotten. */
const namesAccount = (body: unknown) => /iban":"[^"]/i.test(JSON.stringify(body));

/** Keeps responses of the server, so that the last known ones show at once and without a network. */
@Injectable({ providedIn: 'root' })
export class ResponseCache {
  private readonly store = new DeviceStore('responses');
  private readonly connectivity = inject(ConnectivityService);
  private readonly sameUser = inject(SameUser);
  /** Milliseconds since 1970. */
  private nextSweep = 0;

  /**
   * Delivers the fresh response, which takes the place of the cached one. Where that is to show `atOnce` it comes first,
   * and else only without a server, before the failure. Both pass through `read`: a fresh one that it throws for is not
   * cached, a cached one is dropped.
   */
  query<Body, T>(
    key: string,
    group: string,
    request: Observable<Body>,
    read: (body: Body) => T | Promise<T>,
    { atOnce = true } = {},
  ): Observable<T> {
    return defer(() => {
      const isSameUser = this.sameUser.watch();
      let hasCached = false;
      const recall = (evenExpired: boolean) =>
        from(this.readCached(key, group, read, evenExpired)).pipe(
          mergeAll(),
          tap(() => (hasCached = true)),
        );
      const renewed = request.pipe(
        concatMap(async (body) => {
          const result = await read(body);
          // The response to a request from before a sign-out belongs to somebody else.
          if (isSameUser() && !namesAccount(body)) void this.put(key, group, body);
          return result;
        }),
        catchError((error: RequestError) => {
          const isWanted = isServerLost(error) && isSameUser() && !hasCached;
          return concat(
            isWanted ? recall(true) : EMPTY,
            throwError(() => error),
          );
        }),
      );
      return atOnce ? concat(recall(this.connectivity.isUnreachable()), renewed) : renewed;
    });
  }

  /** A value that has not expired. */
  async get<T>(key: string, group: string, { evenExpired = false } = {}): Promise<T | undefined> {
    const entry = await this.store.get<Entry<T>>(`${group}:${key}`);
    return isCurrent(entry) || evenExpired ? entry?.value : undefined;
  }

  async put(key: string, group: string, value: unknown): Promise<void> {
    await this.store.set(`${group}:${key}`, { value, expires: Date.now() + timeToLive });
    if (Date.now() >= this.nextSweep) await this.sweep();
  }

  async clearUserGroups(): Promise<void> {
    const keys = (await this.store.keys()).filter((key) => !publicGroups.includes(key.split(':')[0]));
    await Promise.all(keys.map((key) => this.store.remove(key)));
  }

  private async sweep(): Promise<void> {
    this.nextSweep = Date.now() + timeToLive;
    const expired: { readonly key: string; readonly expires: number }[] = [];
    for (const key of await this.store.keys()) {
      const entry = await this.store.get<Entry<unknown>>(key);
      if (entry && !isCurrent(entry)) expired.push({ key, expires: entry.expires });
    }
    expired.sort((a, b) => b.expires - a.expires);
    for (const { key } of expired.slice(mostResponses)) await this.store.remove(key);
  }

  private async readCached<Body, T>(
    key: string,
    group: string,
    read: (body: Body) => T | Promise<T>,
    evenExpired: boolean,
  ) {
    try {
      const body = await this.get<Body>(key, group, { evenExpired });
      return body === undefined ? [] : [await read(body)];
    } catch {
      await this.store.remove(`${group}:${key}`);
      return [];
    }
  }
}
