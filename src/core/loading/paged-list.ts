import { computed, DestroyRef, inject, signal } from '@angular/core';
import { finalize, identity, type Observable, Subscription, takeLast, tap } from 'rxjs';
import { countRows } from '../rest/envelope';
import { Loader, type Loading, type LoadOptions } from './loader';

interface PagingOptions extends LoadOptions {
  /** How many items the first request is for, and how many each further one if that differs. */
  readonly limit: number;
  readonly nextLimit?: number;
  /** A batch that is not full is the last; otherwise a request is sent whenever the user reaches the end. */
  readonly endsWithShortBatch?: boolean;
}

/** What `load-more` needs to know. */
export type Paging = Pick<PagedList<never>, 'isLoading' | 'isLoadingMore' | 'hasFailedMore' | 'loadMore'> & {
  items(): readonly unknown[];
};

/** More rows than these would hardly come in time over a weak network. */
const largestBatch = 500;

/**
 * A list that the server delivers in batches. A batch stands at the offset it was requested for, so the fresh one takes
 * the place of the cached one, and no id shows twice. A reload brings as much as there is in one batch, so that nobody
 * loses their place. The request should deliver the reader's own array: a copy doesn't know how many unreadable rows
 * were left out, so the next batch would begin that much too early.
 */
export class PagedList<T extends { readonly id: unknown }> implements Loading {
  private readonly request: (offset: number, limit: number) => Observable<readonly T[]>;
  private readonly options: PagingOptions;
  private readonly first: Loader<readonly T[]>;
  /** By their offsets. */
  private readonly further = signal<ReadonlyMap<number, readonly T[]>>(new Map());
  private readonly more = signal<'idle' | 'loading' | 'failed'>('idle');
  private running = Subscription.EMPTY;
  /** How many rows there are if every batch was full. */
  private asked = 0;

  /** Undefined until the first batch has come. */
  readonly value = computed(() => {
    const first = this.first.value();
    const all = first && [first, ...this.further().values()].flat();
    return all && [...new Map(all.map((item) => [item.id, item])).values()];
  });
  readonly items = computed(() => this.value() ?? []);
  /** The last batch has brought something new, so the server may have more. */
  readonly hasMore = computed(() => {
    const earlier = [this.first.value() ?? [], ...this.further().values()].slice(0, -1).flat();
    return this.items().length > new Set(earlier.map(({ id }) => id)).size;
  });
  readonly isLoading = computed(() => this.first.isLoading());
  readonly hasFailed = computed(() => this.first.hasFailed());
  readonly isOutdated = computed(() => this.first.isOutdated());
  readonly isLoadingMore = computed(() => this.more() === 'loading');
  readonly isBusy = computed(() => this.isLoading() || this.isLoadingMore());
  readonly hasFailedMore = computed(() => this.more() === 'failed');

  constructor(request: (offset: number, limit: number) => Observable<readonly T[]>, options: PagingOptions) {
    this.request = request;
    this.options = options;
    this.first = new Loader(() => {
      this.running.unsubscribe();
      this.more.set('idle');
      const isReload = !!this.first.value();
      if (!isReload) this.asked = options.limit;
      return request(0, this.asked).pipe(
        // What is cached can be older than what is shown.
        isReload ? takeLast(1) : identity,
        tap(() => this.further.set(new Map())),
      );
    }, options);
    inject(DestroyRef).onDestroy(() => this.running.unsubscribe());
  }

  get failure(): string | undefined {
    return this.first.failure;
  }

  reload(): Promise<void> {
    return this.first.reload();
  }

  /**
   * Loads the next batch, unless a request is under way. Resolves when it has ended, well or not. As long as the screen
   * isn't full, because the page leaves out much of what has come, a batch is as big as all before it, up to a limit.
   */
  loadMore({ isScreenFull = true } = {}): Promise<void> {
    const first = this.first.value();
    if (!first || this.isBusy()) return Promise.resolve();
    const { limit, nextLimit = limit, endsWithShortBatch } = this.options;
    const offset = [first, ...this.further().values()].reduce((sum, batch) => sum + countRows(batch), 0);
    if (endsWithShortBatch && offset < this.asked) return Promise.resolve();
    const size = isScreenFull ? nextLimit : Math.max(nextLimit, Math.min(offset, largestBatch));
    this.more.set('loading');
    return new Promise((resolve) => {
      this.running = this.request(offset, size)
        .pipe(finalize(resolve))
        .subscribe({
          next: (batch) => this.further.update((batches) => new Map(batches).set(offset, batch)),
          complete: () => {
            this.asked = offset + size;
            this.more.set('idle');
          },
          error: () => this.more.set('failed'),
        });
    });
  }
}
