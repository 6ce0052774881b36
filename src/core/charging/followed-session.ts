import { computed, inject, Injectable, signal } from '@angular/core';
import { firstValueFrom, Subject } from 'rxjs';
import type { SessionOrder, Transaction } from '@models/transaction';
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
const startsKey = 'awaited_starts';

/** A start that was sent. Whatever its response, a session may come of it. */
export interface SentStart extends SessionOrder {
  /** Ids of the sessions that ran before. They can go on showing as running for a while. */
  readonly runningBefore: readonly string[];
  /** Milliseconds since 1970. */
  readonly sentAt: number;
}

/** Whether the session has come of the start. Its time can't tell, as the server's clock can differ from this one. */
export const hasComeOf = (session: Transaction, start: SentStart) =>
  session.runsAs(start) && !start.runningBefore.includes(session.id);

/**
 * The running charging session that the app follows wherever the user is, until the server says that it has ended; then
 * another that still runs takes its place. After a start it looks out for the session, even if the start had no
 * response, the page that waited has given up or the app was restarted.
 */
@Injectable({ providedIn: 'root' })
export class FollowedSession {
  private readonly transactionResource = inject(TransactionResource);
  private readonly sameUser = inject(SameUser);
  private readonly userResource = inject(UserResource);
  private readonly storage = inject(UserStorage);
  private readonly nav = inject(NavService);
  private readonly utilities = inject(Utilities);

  /** Ids of the sessions that run as far as the app knows. It follows the first. */
  private readonly running = signal<readonly string[]>([]);
  readonly activeTransactionId = computed(() => this.running().at(0) ?? null);
  /** Carries a session that has come of a start. */
  readonly transactionStarted = new Subject<Transaction>();

  private timer: ReturnType<typeof setTimeout> | undefined;
  /** Those of which no session has come yet. */
  private starts: readonly SentStart[] = [];

  constructor() {
    inject(EventBus).subscribe('user:cleared', () => {
      this.running.set([]);
      this.starts = [];
      this.stopWatching();
    });
    this.userResource.userLogin.subscribe(() => void this.resume());
  }

  /** Takes up the session of the last run, and looks whether one has begun since or elsewhere. */
  async resume(): Promise<void> {
    const isSameUser = this.sameUser.watch();
    const [starts = [], followed] = await Promise.all([
      this.storage.get<SentStart[]>(startsKey),
      this.storage.get<string>(activeTransactionKey),
    ]);
    if (!isSameUser()) return;
    this.starts = starts;
    this.running.set(followed ? [followed] : []);
    this.watch();
    // Right after a sign-in nobody knows yet whose sessions the contract lists.
    await this.userResource.learnRole();
    if (isSameUser()) await this.check();
  }

  /** A start is about to be sent. */
  expect(order: SessionOrder): SentStart {
    const start = { ...order, runningBefore: this.running(), sentAt: Date.now() };
    const others = this.startsWithin(awaitFor).filter(({ evseId }) => evseId !== order.evseId);
    this.setStarts([...others, start]);
    this.watch();
    return start;
  }

  /** Takes note of a session that runs, and tells the user when it has come of a start. */
  follow(session: Transaction): void {
    if (this.running().includes(session.id)) return;
    this.setRunning([...this.running(), session.id]);
    this.watch();
    const start = this.startsWithin(awaitFor).find((start) => hasComeOf(session, start));
    if (!start) return;
    this.setStarts(this.starts.filter((other) => other !== start));
    this.transactionStarted.next(session);
    this.utilities.displayToast(
      text(
        'Der Ladevorgang wurde erfolgreich gestartet. Der erste Verbrauchswert wird in wenigen Minuten angezeigt.',
      ),
      { showCloseButton: true, duration: 30_000 },
    );
  }

  /** The server says that a session has ended. */
  forget(id: string): void {
    if (this.running().includes(id)) this.setRunning(this.running().filter((other) => other !== id));
  }

  private setRunning(ids: readonly string[]): void {
    this.running.set(ids);
    void (ids.length
      ? this.storage.set(activeTransactionKey, ids[0])
      : this.storage.remove(activeTransactionKey));
  }

  private setStarts(starts: readonly SentStart[]): void {
    this.starts = starts;
    void this.storage.set(startsKey, starts);
  }

  /** Nothing runs, and nothing can come of a start any more. */
  private isIdle(): boolean {
    return !this.running().length && !this.startsWithin(awaitFor).length;
  }

  private startsWithin(time: number): readonly SentStart[] {
    return this.starts.filter(({ sentAt }) => Date.now() < sentAt + time);
  }

  private watch(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(
      () => void this.check().then(() => this.timer && this.watch()),
      this.startsWithin(lookFor).length ? lookEvery : checkEvery,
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
    const known = this.running();
    const newest = await this.findNewest().catch(() => undefined);
    if (!newest) return;
    const others = known.filter((id) => !newest.some((session) => session.id === id));
    const haveEnded = await Promise.all(others.map((id) => this.hasEnded(id)));
    // The responses know nothing of what has begun or ended since the requests.
    if (known !== this.running()) return;
    newest.forEach((session) => this.follow(session));
    others.filter((_, at) => haveEnded[at]).forEach((id) => this.forget(id));
    if (this.isIdle()) this.stopWatching();
  }

  private async hasEnded(id: string): Promise<boolean> {
    const session = firstValueFrom(this.transactionResource.getEmobilityTransactionById(id));
    return session.then((found) => !found.isRunning(), isRefusal);
  }

  /** Those that run. Of an employer's contract only those that were started here: others may be the employees'. */
  private async findNewest(): Promise<Transaction[]> {
    const { isEmployer } = this.userResource;
    if (isEmployer && this.isIdle()) return [];
    const newest = await firstValueFrom(this.transactionResource.getRunningTransactions());
    if (!isEmployer) return newest;
    const key = await this.userResource.getAppAuthenticatorId();
    return newest.filter(({ authenticator }) => String(authenticator?.id) === key);
  }
}
