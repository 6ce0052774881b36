import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { NavService } from '@core/navigation/nav-service';
import { Utilities } from '@core/overlays/utilities';
import {
  activeTransactionKey,
  startedNotice,
  TransactionResource,
} from '@core/charging/transaction-resource';
import { UserResource } from '@core/session/user-resource';
import { UserStorage } from '@core/storage/user-storage';
import type { Transaction } from '@models/transaction';

const checkEvery = 60_000; // ms
/** How long a session may still come of a start: two minutes on the waiting page, then ten more. */
const awaitFor = 12 * 60_000; // ms

const awaitedUntilKey = 'transaction_awaited_until';

/**
 * Knows about a running charging session wherever the user is, until the server says that it has ended. After a start
 * it looks out for the session, even if the start had no response, the page that waited has given up or the app was
 * restarted.
 */
@Injectable({ providedIn: 'root' })
export class FollowedSession {
  private readonly transactionResource = inject(TransactionResource);
  private readonly userResource = inject(UserResource);
  private readonly storage = inject(UserStorage);
  private readonly nav = inject(NavService);
  private readonly utilities = inject(Utilities);

  private timer: ReturnType<typeof setInterval> | undefined;
  /** Milliseconds since 1970. */
  private awaitedUntil = 0;

  constructor() {
    this.transactionResource.startRequested.subscribe(() => void this.awaitSession());
    this.transactionResource.transactionStarted.subscribe(({ id }) => {
      this.follow(id);
      this.awaitedUntil = 0;
      void this.storage.remove(awaitedUntilKey);
    });
    this.userResource.userLogin.subscribe(() => void this.resume());
    this.userResource.userLogout.subscribe(() => {
      this.awaitedUntil = 0;
      this.stop();
    });
  }

  /** Takes up the session of the last run, or looks whether one has begun since or elsewhere. */
  async resume(): Promise<void> {
    this.awaitedUntil = (await this.storage.get<number>(awaitedUntilKey)) ?? 0;
    const storedId = await this.storage.get<string>(activeTransactionKey);
    if (this.isAwaited) this.watch();
    if (storedId) this.follow(storedId);
    else await this.check();
  }

  private get isAwaited(): boolean {
    return Date.now() < this.awaitedUntil;
  }

  private awaitSession(): Promise<void> {
    this.awaitedUntil = Date.now() + awaitFor;
    this.watch();
    return this.storage.set(awaitedUntilKey, this.awaitedUntil);
  }

  private follow(id: string): void {
    this.transactionResource.activeTransactionId = id;
    this.watch();
  }

  private watch(): void {
    this.timer ??= setInterval(() => void this.check(), checkEvery);
  }

  private stop(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }

  /** Without a response nothing is known: the car may charge on, and the next check tries again. */
  private async check(): Promise<void> {
    const followedId = this.transactionResource.activeTransactionId;
    try {
      const running = this.userResource.isEmployer
        ? await this.findEmployersOwn(followedId)
        : await firstValueFrom(this.transactionResource.getMostRecentTransaction());
      // The response knows nothing of a session that has begun since the request.
      if (followedId !== this.transactionResource.activeTransactionId) return;
      if (!this.userResource.isAuthenticated) return;
      if (running) return this.found(running);
      this.transactionResource.activeTransactionId = null;
      await this.storage.remove(activeTransactionKey);
      if (!this.isAwaited) this.stop();
    } catch {
      return;
    }
  }

  /** The newest session of an employer's contract may be an employee's: only one that was started here counts. */
  private async findEmployersOwn(followedId: string | null): Promise<Transaction | undefined> {
    if (followedId) {
      const followed = await firstValueFrom(this.transactionResource.getEmobilityTransactionById(followedId));
      if (followed.isRunning()) return followed;
    }
    if (!this.isAwaited) return undefined;
    const key = await this.userResource.getAppAuthenticatorId();
    const newest = await firstValueFrom(this.transactionResource.queryCachedEmobilityTransactions(0, 5));
    return newest.find((session) => session.isRunning() && String(session.authenticator?.id) === key);
  }

  /** Tells of a session that nobody expects any more; the page that waits for one tells by itself. */
  private found(running: Transaction): void {
    const isNew = running.id !== this.transactionResource.activeTransactionId;
    this.follow(running.id);
    if (!isNew || !this.isAwaited || this.nav.current()?.page === 'evse-transaction') return;
    void this.storage.set(activeTransactionKey, running.id);
    this.transactionResource.transactionStarted.next(running);
    this.utilities.displayToast(startedNotice, { showCloseButton: true, duration: 30_000 });
  }
}
