import { computed, effect, inject, Injectable, signal } from '@angular/core';
import type { SessionOrder, Transaction } from '@models/transaction';
import { defer, firstValueFrom, map, type Observable, Subject, tap } from 'rxjs';
import { ClientResource } from '../editions/client-resource';
import { EventBus } from '../events';
import { repeatEvery } from '../loading/repeat-while';
import { afterAbsence } from '../navigation/page-visits';
import { Utilities } from '../overlays/utilities';
import { isRecord } from '../rest/envelope';
import { isRefusal, isUnconfirmed } from '../rest/request-error';
import { UserResource } from '../session/user-resource';
import { UserStorage } from '../storage/user-storage';
import { text } from '../texts/translator';
import {
  begunSince,
  type ChargingEvent,
  type ChargingState,
  clockPauseOf,
  leadingSession,
  next,
  nothingKnown,
  outcomeOf,
  pauseOf,
  type SentStart,
  stopOf,
} from './charging-state';
import { type StartFigures, TransactionResource } from './transaction-resource';

/** For a stop that failed without the server's verdict: it may have arrived all the same. */
export const unconfirmedStop = text(
  'Das Beenden wurde nicht bestätigt. Bitte prüfen Sie, ob der Ladevorgang noch läuft.',
);

const startedNotice = text(
  'Der Ladevorgang wurde erfolgreich gestartet. Der erste Verbrauchswert wird in wenigen Minuten angezeigt.',
);

/** Under its former name, sessions that nobody has closed were kept as running ones, too. */
const storageKey = 'known_charging';
const leastPause = 1000; // ms

const toState = (stored: unknown): ChargingState => ({ ...nothingKnown, ...(isRecord(stored) && stored) });

/**
 * Knows every charging session of the user, each start and each stop, also after a restart. It asks the server as often
 * as that needs it; everybody else asks here. What follows from what is decided in `charging-state.ts`.
 */
@Injectable({ providedIn: 'root' })
export class ChargingSessions {
  private readonly clientResource = inject(ClientResource);
  private readonly storage = inject(UserStorage);
  private readonly transactionResource = inject(TransactionResource);
  private readonly userResource = inject(UserResource);
  private readonly utilities = inject(Utilities);

  private readonly state = signal(nothingKnown);
  /** Sessions that have come of a start, of which the user has not been told yet. */
  private readonly news = signal<readonly Transaction[]>([]);

  /** Milliseconds since 1970. */
  private lookedAt = 0;

  /** The session to which the menu leads. */
  readonly activeTransactionId = computed(() => leadingSession(this.state()) ?? null);
  /** Carries a session that has come of a start. */
  readonly transactionStarted = new Subject<Transaction>();
  /** A page leads on to the session of a start by itself: the news of it shows there. */
  readonly isAwaited = signal(false);

  constructor() {
    void Promise.all([this.storage.get(storageKey), this.userResource.ready]).then(([stored]) => {
      if (this.userResource.isAuthenticated) this.advance({ type: 'timePassed' }, toState(stored));
    });
    inject(EventBus).subscribe('user:cleared', () => {
      this.advance({ type: 'signedOut' });
      this.news.set([]);
    });
    this.userResource.userLogin.subscribe(() => void this.findRunning());
    afterAbsence(
      () => this.userResource.isAuthenticated && this.findRunning(),
      () => true,
    );
    repeatEvery(
      () => pauseOf(this.state()),
      () => this.lookAgain(),
    );
    repeatEvery(
      () => clockPauseOf(this.state()),
      () => this.advance({ type: 'timePassed' }),
    );
    effect(() => {
      const news = this.news();
      if (this.isAwaited() || !news.length) return;
      this.news.set([]);
      if (news.some((session) => session.isRunning()))
        this.utilities.displayToast(startedNotice, { showCloseButton: true, duration: 30_000 });
    });
  }

  /** Looks for a session that has begun elsewhere, or while the app was closed. */
  async findRunning(): Promise<void> {
    // Right after a sign-in nobody knows yet whose sessions the contract lists.
    await this.userResource.learnRole();
    if (this.userResource.isAuthenticated && !this.userResource.isEmployer) await this.lookAgain();
  }

  /** Orders a session. It may come late, and even where the order had no response. */
  async start(order: SessionOrder): Promise<{ start: SentStart; data: StartFigures }> {
    // It has to be known which sessions were there before, but a start waits for nothing.
    void this.look();
    const start = { ...order, sentAt: Date.now() };
    this.apply({ type: 'startSent', start });
    try {
      const data = await this.transactionResource.startEmobilityTransaction({
        authenticatorId: order.authenticatorId,
        chargePointEvse: order.evseId,
      });
      return { start, data };
    } catch (error) {
      if (!isUnconfirmed(error)) this.apply({ type: 'startFailed', start });
      throw error;
    }
  }

  /** What has become of a start, with its session where that is at hand. Nothing while it is worth waiting. */
  outcomeOf(start: SentStart) {
    const outcome = outcomeOf(this.state(), start);
    if (typeof outcome !== 'object') return outcome;
    return { ...outcome, transaction: this.news().find(({ id }) => id === outcome.transactionId) };
  }

  /**
   * The user's own session that runs as ordered, and can be older than the order: that of a start whose response was
   * lost, for instance. One that is being stopped must not pass for it.
   */
  async findOrdered(order: SessionOrder): Promise<Transaction | undefined> {
    const askedAt = Date.now();
    const newest = await this.askNewest().catch(() => []);
    const found = newest.filter((each) => each.isOf(order) && each.isRunning() && !this.stopOf(each));
    // So it is even where the list holds others' sessions, too.
    this.apply({ type: 'listed', sessions: found, areOwn: true, askedAt });
    return found[0];
  }

  async stop(id: string): Promise<void> {
    this.apply({ type: 'stopSent', id });
    try {
      await this.transactionResource.stopEmobilityTransaction(id);
    } catch (error) {
      this.apply({ type: isUnconfirmed(error) ? 'stopUnconfirmed' : 'stopFailed', id });
      throw error;
    }
  }

  /** What has become of its stop, while it runs. */
  stopOf(session: Transaction) {
    return session.isRunning() ? stopOf(this.state(), session.id) : undefined;
  }

  /** Sessions, newest first: the user's own, or those at a site partner's locations. */
  list(offset: number, limit: number): Observable<Transaction[]> {
    return this.hear(this.transactionResource.queryCachedEmobilityTransactions(offset, limit));
  }

  /** A session as it is now, by its id or its number. Undefined when the server knows none. */
  async get(id: string): Promise<Transaction | undefined> {
    const askedAt = Date.now();
    const session = this.transactionResource.getEmobilityTransactionById(id).pipe(map((found) => [found]));
    try {
      return (await firstValueFrom(this.hear(session, 'single')))[0];
    } catch (error) {
      if (!isRefusal(error)) throw error;
      this.apply({ type: 'gone', id, askedAt });
      return undefined;
    }
  }

  /** The session that runs at the user's home. */
  async findAtHome(): Promise<Transaction | undefined> {
    const atHome = this.transactionResource.getNewestTransactions('["homecharger"]');
    const sessions = await firstValueFrom(this.hear(atHome));
    return sessions.find((session) => session.isRunning());
  }

  /** Once, where two reasons come together: a pause is over by the time of a return to the app. */
  private async lookAgain(): Promise<void> {
    if (Date.now() - this.lookedAt >= leastPause) await this.look();
  }

  /** Without a response nothing is known: the car may charge on, and the next look tries again. */
  private async look(): Promise<void> {
    this.lookedAt = Date.now();
    try {
      const sessions = await this.askNewest();
      const others = this.state().sessions.filter(
        ({ id, hasEnded }) => !hasEnded && !sessions.some((session) => session.id === id),
      );
      await Promise.allSettled(others.map(({ id }) => this.get(id)));
    } catch {
      this.apply({ type: 'unanswered' });
    }
  }

  private askNewest(): Promise<Transaction[]> {
    return firstValueFrom(this.hear(this.transactionResource.getNewestTransactions(), 'newest'));
  }

  /** Learns from what the server says of sessions, whoever has asked. */
  private hear(
    request: Observable<Transaction[]>,
    kind: 'newest' | 'listed' | 'single' = 'listed',
  ): Observable<Transaction[]> {
    return defer(() => {
      const askedAt = Date.now();
      return request.pipe(
        tap((sessions) => {
          const areNewest = kind === 'newest';
          // Employers see their employees' sessions, and site partners those of their guests. A link leads to any.
          const areOwn =
            kind !== 'single' &&
            this.userResource.isEmployer === false &&
            (areNewest || this.clientResource.isDriverApp());
          this.apply({ type: 'listed', sessions, askedAt, areOwn, areNewest });
        }),
      );
    });
  }

  private apply(event: ChargingEvent): void {
    if (!this.userResource.isAuthenticated) return;
    const [before, after] = [this.state(), this.advance(event)];
    void this.storage.update(storageKey, (stored) => next(toState(stored), event, after.time));
    if (event.type !== 'listed') return;
    const ids = begunSince(before, after);
    const begun = event.sessions.filter(({ id }) => ids.includes(id));
    begun.forEach((session) => this.transactionStarted.next(session));
    this.news.update((news) => [...news, ...begun]);
  }

  private advance(event: ChargingEvent, before = this.state()): ChargingState {
    const after = next(before, event, Date.now());
    this.state.set(after);
    return after;
  }
}
