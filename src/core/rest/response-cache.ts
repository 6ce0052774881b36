import { inject, Injectable } from '@angular/core';
import { concat, concatMap, defer, from, mergeAll, type Observable } from 'rxjs';
import { ConnectivityService } from '../platform/connectivity-service';
import { SameUser } from '../session/same-user';
import { DeviceStore } from '../storage/device-store';

/** All other groups belong to the user. */
const publicGroups = ['privacy', 'terms', 'qr-code-promo'];

interface Entry<T> {
  readonly value: T;
  /** Milliseconds since 1970. */
  readonly expires: number;
}

const timeToLive = 86_400_000; // a day, in ms

const isCurrent = (entry?: Entry<unknown>) => (entry?.expires ?? 0) > Date.now();

/** Keeps responses of the server, so that the last known ones show at once and without a network. */
@Injectable({ providedIn: 'root' })
export class ResponseCache {
  private readonly store = new DeviceStore('responses');
  private readonly connectivity = inject(ConnectivityService);
  private readonly sameUser = inject(SameUser);
  /** Milliseconds since 1970. */
  private nextSweep = 0;

  /**
   * Delivers the cached response, if there is one, then always the fresh one, which takes its place. Both pass through
   * `read`: a fresh one that it throws for is not cached, a cached one is dropped.
   */
  query<Body, T>(
    key: string,
    group: string,
    request: Observable<Body>,
    read: (body: Body) => T | Promise<T>,
  ): Observable<T> {
    return defer(() => {
      const isSameUser = this.sameUser.watch();
      return concat(
        from(this.readCached(key, group, read)).pipe(mergeAll()),
        request.pipe(
          concatMap(async (body) => {
            const result = await read(body);
            // The response to a request from before a sign-out belongs to somebody else.
            if (isSameUser()) void this.put(key, group, body);
            return result;
          }),
        ),
      );
    });
  }

  /** A value that has not expired. */
  async get<T>(key: string, group: string, { evenExpired = false } = {}): Promise<T | undefined> {
    const entry = await this.store.get<Entry<T>>(`${group}:${key}`);
    return isCurrent(entry) || evenExpired ? entry?.value : undefined;
  }

  async put(key: string, group: string, value: unknown): Promise<void> {
    await this.store.set(`${group}:${key}`, { value, expires: Date.now() + timeToLive });
    if (Date.now() < this.nextSweep || this.connectivity.isUnreachable()) return;
    this.nextSweep = Date.now() + timeToLive;
    for (const stored of await this.store.keys()) {
      if (!isCurrent(await this.store.get(stored))) await this.store.remove(stored);
    }
  }

  async clearUserGroups(): Promise<void> {
    const keys = (await this.store.keys()).filter((key) => !publicGroups.includes(key.split(':')[0]));
    await Promise.all(keys.map((key) => this.store.remove(key)));
  }

  private async readCached<Body, T>(key: string, group: string, read: (body: Body) => T | Promise<T>) {
    try {
      // While the server is out of reach, an old response is better than none.
      const body = await this.get<Body>(key, group, { evenExpired: this.connectivity.isUnreachable() });
      return body === undefined ? [] : [await read(body)];
    } catch {
      await this.store.remove(`${group}:${key}`);
      return [];
    }
  }
}
