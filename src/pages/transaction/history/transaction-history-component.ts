/*
 * Loads sessions page by page through one PagedList and derives everything else from it with
 * computed signals: transactions puts the running session first or leaves some out, months groups
 * the result for the list, and stopped picks those with a remembered stop. The input
 * loadHomeChargerTransactions decides which source query asks and which price label applies. An
 * effect loads further pages when what remains visible is at its end, and a repeated lookup
 * reloads the list once a stopped session no longer runs.
 */
import { Component, computed, effect, inject, input, signal, untracked, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { type Observable, Subject, switchMap, tap } from 'rxjs';
import { FloatingButton } from '@components/floating-button';
import { InGroupsPipe } from '@components/loading/in-groups-pipe';
import { InTurn } from '@components/loading/in-turn';
import { ListOrTable, type ListView } from '@components/loading/list-or-table';
import { LoadMore } from '@components/loading/load-more';
import { LoadState } from '@components/loading/load-state';
import { PullToRefresh } from '@components/loading/pull-to-refresh';
import { PageHeader } from '@components/page-header';
import { ChargingSessions } from '@core/charging/charging-sessions';
import { TransactionResource } from '@core/charging/transaction-resource';
import { ClientResource } from '@core/editions/client-resource';
import { PagedList } from '@core/loading/paged-list';
import { repeatWhile } from '@core/loading/repeat-while';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { PlatformService } from '@core/platform/platform-service';
import { saveFile } from '@core/platform/save-file';
import { UserResource } from '@core/session/user-resource';
import { text, TranslatePipe } from '@core/texts/translator';
import type { Transaction } from '@models/transaction';
import { byMonth } from './by-month';
import { TransactionCardComponent } from './transaction-card';
import { TransactionTableComponent } from './transaction-table';

/** The user's sessions, those at a site partner's locations, or those at the employees' homes. */
@Component({
  selector: 'transaction-history-component',
  imports: [
    InGroupsPipe,
    InTurn,
    IonContent,
    FloatingButton,
    ListOrTable,
    LoadMore,
    LoadState,
    PageHeader,
    PullToRefresh,
    TransactionCardComponent,
    TransactionTableComponent,
    TranslatePipe,
  ],
  templateUrl: './transaction-history-component.html',
})
export default class TransactionHistoryComponent {
  readonly title = input<string | undefined>(text('Meine Ladevorgänge'));
  readonly loadHomeChargerTransactions = input(false);

  private readonly clientResource = inject(ClientResource);
  private readonly nav = inject(NavService);
  private readonly sessions = inject(ChargingSessions);
  private readonly transactionResource = inject(TransactionResource);
  protected readonly userResource = inject(UserResource);

  protected readonly isDevice = inject(PlatformService).isDevice;
  protected readonly segment = signal<ListView>('list');
  private readonly table = viewChild(TransactionTableComponent);

  /**
   * The arrow reads the inputs through query on each load rather than while the fields are being
   * set up.
   */
  protected readonly list = new PagedList((offset, limit) => this.query(offset, limit), {
    limit: 20,
    nextLimit: 10,
    failure: text('Leider ist ein Fehler beim Laden der Ladevorgänge aufgetreten.'),
    onEveryVisit: true,
    afterAbsence: true,
  });

  /**
   * Fires from query when a first page of home sessions has arrived. Each signal starts a new
   * lookup of the running session and drops one still under way. The catch sits on the lookup
   * itself, because an error that reached the outer stream would end it and make the signal throw
   * when read.
   */
  private readonly homePageArrived = new Subject<void>();
  /** The list of the sessions at home need not have the one that still runs. */
  private readonly runningAtHome = toSignal(
    this.homePageArrived.pipe(switchMap(() => this.sessions.findAtHome().catch(() => undefined))),
  );

  /**
   * The running session waits until the list has a value, then goes on top, and its copy in the
   * list is removed by id: with 7 running, the items 9, 7, 5 become 7, 9, 5. Without one, sessions
   * with homecharger access are left out, but only outside the home view and in editions with a
   * Kesto type.
   */
  protected readonly transactions = computed(() => {
    const all = this.list.items();
    const running = this.list.value() && this.runningAtHome();
    if (running) return [running, ...all.filter(({ id }) => id !== running.id)];
    const hidesHome = !this.loadHomeChargerTransactions() && !!this.clientResource.getKestoEnumType();
    return hidesHome ? all.filter(({ access }) => access !== 'homecharger') : all;
  });
  /**
   * Only neighbours are grouped, so a running session from March placed before sessions from April
   * makes a March group of its own, even if more of March follows further down.
   */
  protected readonly months = computed(() => byMonth(this.transactions()));
  /**
   * Any remembered state counts here, also an overdue or unconfirmed stop, since such a session
   * may still end.
   */
  private readonly stopped = computed(() => this.transactions().filter((each) => this.sessions.stopOf(each)));

  /** What the price is to this user. Employees don't see what their employer pays for them on the road. */
  protected readonly priceLabel = computed(() => {
    // The order matters: an employee in the driver app still sees the refund for sessions at home,
    // because that case is settled before employees are turned away.
    const isDriver = this.clientResource.isDriverApp();
    if (isDriver && this.loadHomeChargerTransactions()) return text('Rückerstattung');
    if (this.userResource.isEmployee()) return undefined;
    return isDriver ? text('Preis') : text('Rückvergütung');
  });

  constructor() {
    // A whole batch can consist of sessions that are left out here: neither list nor table may end there.
    effect(() => {
      // If all 20 sessions of a batch are left out, transactions is empty and the next batch is
      // requested, until something shows or hasMore is false. A failed batch also ends this, or
      // the effect would ask again without pause. The call is untracked so that signals read
      // inside loadMore don't trigger the effect.
      const { list } = this;
      const isAtEnd = !this.transactions().length || this.table()?.showsLast();
      if (isAtEnd && list.hasMore() && !list.isLoading() && !list.isLoadingMore() && !list.hasFailedMore())
        void untracked(() => list.loadMore({ isScreenFull: false }));
    });
    repeatWhile(
      () => this.stopped().length > 0,
      10_000,
      () => this.lookForEnds(),
    );
  }

  protected readonly download = action({
    mayRepeat: true,
    send: () => this.transactionResource.downloadTransactionsCsv(),
    done: (file) => saveFile(`${this.clientResource.getFileStem()}-transactions.csv`, file, 'text/csv'),
  });

  protected openDetails({ transactionId }: Transaction): void {
    void this.nav.push('evse-transaction-details', { transactionId });
  }

  private query(offset: number, limit: number): Observable<Transaction[]> {
    if (!this.loadHomeChargerTransactions()) return this.sessions.list(offset, limit);
    return this.transactionResource.queryCachedHomechargerTransactions(offset, limit).pipe(
      tap(() => {
        // Only offset 0 can ask for the running session, so later pages don't repeat the lookup.
        if (!offset && !this.userResource.isEmployer) this.homePageArrived.next();
      }),
    );
  }

  /** Loads the list anew once a session has ended that was told to stop. */
  private async lookForEnds(): Promise<void> {
    // A session that isn't found counts as ended. With two stopped sessions of which one still
    // runs, the other is enough for a reload. If one of the requests fails, Promise.all rejects
    // and the list stays as it is.
    const found = await Promise.all(this.stopped().map(({ id }) => this.sessions.get(id)));
    if (!found.every((session) => session?.isRunning())) await this.list.reload();
  }
}
