import { inject, Injectable, signal } from '@angular/core';
import { firstValueFrom, Subject } from 'rxjs';
import type { Transaction } from '@models/transaction';
import { EventBus } from '../events';
import { NavService } from '../navigation/nav-service';
import { Utilities } from '../overlays/utilities';
import { isRefusal } from '../rest/request-error';
import { SameUser } from '../session/same-user';
import { UserResource } from '../session/user-resource';
import { UserStorage } from '../storage/user-storage';
import { text } from '../texts/translator';
import { TransactionResource } from './transaction-resource';

const checkEvery = 60_000; // ms
/** Right after a start, when somebody waits for it. */
const lookEvery = 5000; // ms
const lookFor = 2 * 60_000; // ms
/** How long a session may still come of a start. */
const awaitFor = 12 * 60_000; // ms

const activeTransactionKey = 'active_transaction_id';
const awaitedUntilKey = 'transaction_awaited_until';

/**
 * The running charging session that the app follows wherever the user is, until the server says that it has ended.
 * After a start it looks out for the session, even if the start had no response, the page that waited has given up or
 * the app was restarted.
 */
@Injectable({ providedIn: 'root' })
export class FollowedSession {
  private readonly transactionResource = inject(TransactionResource);
  private readonly sameUser = inject(SameUser);
  private readonly userResource = inject(UserResource);
  private readonly storage = inject(UserStorage);
  private readonly nav = inject(NavService);
  private readonly utilities = inject(Utilities);

  private readonly followed = signal<string | null>(null);
  readonly activeTransactionId = this.followed.asReadonly();
  /** Carries a session that has come of a start. */
  readonly transactionStarted = new Subject<Transaction>();

  private timer: ReturnType<typeof setTimeout> | undefined;
  /** Milliseconds since 1970. */
  private awaitedUntil = 0;
  /** The session that was followed when the last start was sent. It can go on showing as running for a while. */
  private followedBefore: string | null = null;

  constructor() {
    inject(EventBus).subscribe('user:cleared', () => {
      this.followed.set(null);
      this.awaitedUntil = 0;
      this.stopWatching();
    });
    this.userResource.userLogin.subscribe(() => void this.resume());
  }

  /** Takes up the session of the last run, and looks whether one has begun since or elsewhere. */
  async resume(): Promise<void> {
    const isSameUser = this.sameUser.watch();
    const [awaitedUntil = 0, followed = null] = await Promise.all([
      this.storage.get<number>(awaitedUntilKey),
      this.storage.get<string>(activeTransactionKey),
    ]);
    if (!isSameUser()) return;
    this.awaitedUntil = awaitedUntil;
    this.followed.set(followed);
    this.watch();
    await this.check();
  }

  /** A start is about to be sent. Whatever its response, a session may come of it. */
  expect(): void {
    this.followedBefore = this.followed();
    this.awaitedUntil = Date.now() + awaitFor;
    void this.storage.set(awaitedUntilKey, this.awaitedUntil);
    this.watch();
  }

  /**
   * Whether a session with the right key, at the right charging point, has come of the last start. Its time can't tell,
   * as the server's clock can differ from this one.
   */
  isExpected({ id }: Transaction): boolean {
    return id !== this.followedBefore;
  }

  /** Takes over a session that runs, and tells the user when it has come of a start. */
  async follow(session: Transaction): Promise<void> {
    if (session.id === this.followed()) return;
    this.followed.set(session.id);
    this.watch();
    await this.storage.set(activeTransactionKey, session.id);
    if (!this.isAwaited) return;
    this.awaitedUntil = 0;
    void this.storage.remove(awaitedUntilKey);
    this.transactionStarted.next(session);
    this.utilities.displayToast(
      text(
        'Der Ladevorgang wurde erfolgreich gestartet. Der erste Verbrauchswert wird in wenigen Minuten angezeigt.',
      ),
      { showCloseButton: true, duration: 30_000 },
    );
  }

  /** The server says that a session has ended. */
  forget(id: string | null): void {
    if (id !== this.followed()) return;
    this.followed.set(null);
    void this.storage.remove(activeTransactionKey);
  }

  private get isAwaited(): boolean {
    return Date.now() < this.awaitedUntil;
  }

  private watch(): void {
    clearTimeout(this.timer);
    const isNewStart = Date.now() < this.awaitedUntil - awaitFor + lookFor;
    this.timer = setTimeout(
      () => void this.check().then(() => this.timer && this.watch()),
      isNewStart ? lookEvery : checkEvery,
    );
  }

  private stopWatching(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
  }

  /** Without a response nothing is known: the car may charge on, and the next check tries again. */
  private async check(): Promise<void> {
    // The page that waits for a session looks more often, and tells by itself.
    if (this.nav.current()?.page === 'evse-transaction') return;
    const followedId = this.followed();
    const running = await this.findRunning(followedId).catch(() => undefined);
    // The response knows nothing of a session that has begun since the request.
    if (running === undefined || followedId !== this.followed()) return;
    if (running) return this.follow(running);
    this.forget(followedId);
    if (!this.isAwaited) this.stopWatching();
  }

  /** The newest session if it runs, else the one that was followed so far. */
  private async findRunning(followedId: string | null): Promise<Transaction | null> {
    const newest = this.userResource.isEmployer
      ? await this.findEmployersOwn()
      : await firstValueFrom(this.transactionResource.getMostRecentTransaction());
    if (newest || !followedId) return newest;
    try {
      const followed = await firstValueFrom(this.transactionResource.getEmobilityTransactionById(followedId));
      return followed.isRunning() ? followed : null;
    } catch (error) {
      if (isRefusal(error)) return null;
      throw error;
    }
  }

  /** The newest session of an employer's contract may be an employee's: only one that was started here counts. */
  private async findEmployersOwn(): Promise<Transaction | null> {
    if (!this.isAwaited) return null;
    const key = await this.userResource.getAppAuthenticatorId();
    const newest = await firstValueFrom(this.transactionResource.queryCachedEmobilityTransactions(0, 5));
    return newest.find((session) => session.isRunning() && String(session.authenticator?.id) === key) ?? null;
  }
}
