import { computed, DestroyRef, inject, signal } from '@angular/core';
import { EMPTY, expand, finalize, map, type Observable, Subscription, takeLast } from 'rxjs';
import { countRows } from '../rest/envelope';
import { Loader, type Loading, type LoadOptions } from './loader';

interface PagingOptions extends LoadOptions {
  /** How many items the first request is for, and how many each further one if that differs. */
  readonly limit: number;
  readonly nextLimit?: number;
  /** A batch that is not full is the last; otherwise a request is sent whenever the user reaches the end. */
  readonly endsWithShortBatch?: boolean;
  /** A reload that somebody asks for brings the first batch alone. */
  readonly beginsAnew?: boolean;
}

/** What `load-more` needs to know. */
export type Paging = Pick<PagedList<never>, 'isLoading' | 'isLoadingMore' | 'hasFailedMore' | 'loadMore'> & {
  items(): readonly unknown[];
};

/** By their offsets. */
type Batches<T> = ReadonlyMap<number, readonly T[]>;

/** More rows than these would hardly come in time over a weak network. */
const largestBatch = 500;

/** How many rows the server has delivered: the next offset. */
const countAll = (batches: Batches<unknown>) =>
  [...batches.values()].reduce((sum, batch) => sum + countRows(batch), 0);

/**
 * A list that the server delivers in batches. A batch stands at the offset it was requested for, so the fresh one takes
 * the place of the cached one, and no id shows twice. A reload brings as many rows as there are, so that nobody loses
 * their place. The request should deliver the reader's own array: a copy doesn't know how many unreadable rows were
 * left out, so the next batch would begin that much too early.
 */
export class PagedList<T extends { readonly id: unknown }> implements Loading {
  private readonly request: (offset: number, limit: number) => Observable<readonly T[]>;
  private readonly options: PagingOptions;
  private readonly batches: Loader<Batches<T>>;
  private readonly more = signal<'idle' | 'loading' | 'failed'>('idle');
  private running = Subscription.EMPTY;

  /** Undefined until the first batch has come. */
  readonly value = computed(() => {
    const batches = this.batches.value();
    return batches && [...new Map([...batches.values()].flat().map((item) => [item.id, item])).values()];
  });
  readonly items = computed(() => this.value() ?? []);
  /** The last batch has brought something new, so the server may have more. */
  readonly hasMore = computed(() => {
    const earlier = [...(this.batches.value()?.values() ?? [])].slice(0, -1).flat();
    return this.items().length > new Set(earlier.map(({ id }) => id)).size;
  });
  readonly isLoading = computed(() => this.batches.isLoading());
  readonly hasFailed = computed(() => this.batches.hasFailed());
  readonly isOutdated = computed(() => this.batches.isOutdated());
  readonly isLoadingMore = computed(() => this.more() === 'loading');
  readonly isBusy = computed(() => this.isLoading() || this.isLoadingMore());
  readonly hasFailedMore = computed(() => this.more() === 'failed');

  constructor(request: (offset: number, limit: number) => Observable<readonly T[]>, options: PagingOptions) {
    this.request = request;
    this.options = options;
    this.batches = new Loader(() => this.load(this.batches.value()), options);
    inject(DestroyRef).onDestroy(() => this.running.unsubscribe());
  }

  get failure(): string | undefined {
    return this.batches.failure;
  }

  reload(): Promise<void> {
    return this.options.beginsAnew ? this.batches.reload(() => this.load(new Map())) : this.renew();
  }

  /** Brings as many rows as there are: nobody has asked for it, and the user may be far down. */
  renew(): Promise<void> {
    return this.batches.reload();
  }

  /**
   * Loads the next batch, unless a request is under way. Resolves when it has ended, well or not. As long as the screen
   * isn't full, because the page leaves out much of what has come, a batch is as big as all before it, up to a limit.
   */
  loadMore({ isScreenFull = true } = {}): Promise<void> {
    const batches = this.batches.value();
    if (!batches || this.isBusy() || this.hasEnded(batches)) return Promise.resolve();
    const size = isScreenFull ? 0 : Math.min(countAll(batches), largestBatch);
    this.more.set('loading');
    return new Promise((resolve) => {
      this.running = this.loadBatch(batches, size)
        .pipe(finalize(resolve))
        .subscribe({
          next: (grown) => this.batches.value.set(grown),
          complete: () => this.more.set('idle'),
          error: (error: unknown) => {
            const hasGrown = this.batches.value() !== batches;
            this.more.set(hasGrown ? 'idle' : 'failed');
            // What has come nevertheless is old: once there is a server again, all is loaded anew.
            if (hasGrown) this.batches.fail(error);
          },
        });
    });
  }

  private load(reach: Batches<T> = new Map()): Observable<Batches<T>> {
    this.running.unsubscribe();
    this.more.set('idle');
    return this.batches.value() ? this.loadAgain(reach) : this.loadBatch(new Map());
  }

  private limitAt(offset: number): number {
    const { limit, nextLimit = limit } = this.options;
    return offset ? nextLimit : limit;
  }

  /** Adds the batch behind the others. */
  private loadBatch(batches: Batches<T>, size = 0): Observable<Batches<T>> {
    const offset = countAll(batches);
    return this.request(offset, Math.max(size, this.limitAt(offset))).pipe(
      map((batch) => new Map(batches).set(offset, batch)),
    );
  }

  /** In batches as large as those before: no server need deliver more at once. What is cached can be older than the screen. */
  private loadAgain(shown: Batches<T>): Observable<Batches<T>> {
    const load = (batches: Batches<T>) =>
      this.loadBatch(batches, countRows(shown.get(countAll(batches)) ?? [])).pipe(takeLast(1));
    return load(new Map()).pipe(
      expand((batches) => {
        const isEmpty = !countRows([...batches.values()].at(-1)!);
        return isEmpty || countAll(batches) >= countAll(shown) ? EMPTY : load(batches);
      }),
    );
  }

  private hasEnded(batches: Batches<T>): boolean {
    const [offset, last] = [...batches].at(-1)!;
    return !!this.options.endsWithShortBatch && countRows(last) < this.limitAt(offset);
  }
}
