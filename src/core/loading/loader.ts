import { computed, DestroyRef, effect, inject, signal, untracked } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { defer, finalize, merge, type Observable, Subscription, takeLast } from 'rxjs';
import { afterAbsence, onEveryVisit } from '../navigation/page-visits';
import { ConnectivityService } from '../platform/connectivity-service';
import { RequestError } from '../rest/request-error';
import { ServerChanges } from '../rest/server-changes';
import { UserResource } from '../session/user-resource';

export interface LoadOptions {
  /** What `load-state` says after a failure when there is nothing to show; otherwise it speaks of the data. */
  readonly failure?: string | (() => string);
  /** Loads again each time the user comes back to the page; otherwise once, when the component is made. */
  readonly onEveryVisit?: boolean;
  /** The data go out of date by themselves: they load again when the user comes back from a long absence, too. */
  readonly afterAbsence?: boolean;
  /** What the data is of, read from signals. When it changes, what is shown goes and the loading starts anew. */
  readonly dependsOn?: () => unknown;
}

/** What `load-state` and `pull-to-refresh` need to know. */
export type Loading = Pick<Loader<unknown>, 'isLoading' | 'hasFailed' | 'reload'> &
  Partial<Pick<Loader<unknown>, 'isOutdated' | 'failure'>> & { value(): unknown };

/**
 * A page's data: the cached value, then the fresh one. Unlike Angular's resources it keeps what is shown until a
 * refresh brings the fresh value: a cached one can be older than the screen. Declared as a field of a component; it
 * first loads once the inputs are set.
 */
export class Loader<T> {
  private readonly request: () => Observable<T> | Promise<T>;
  private readonly options: LoadOptions;

  /** Undefined until something has come. A page may write to it what it knows better. */
  readonly value = signal<T | undefined>(undefined);
  private readonly state = signal<'loading' | 'loaded' | 'failed'>('loading');
  readonly isLoading = computed(() => this.state() === 'loading');
  readonly hasFailed = computed(() => this.state() === 'failed');
  private readonly changes = inject(ServerChanges).count;
  private readonly changesSeen = signal(0);
  /** The value is from before a change that the user has made since. */
  readonly precedesChange = computed(() => this.changesSeen() < this.changes());
  /** So it is, and newer has yet to come. */
  readonly isOutdated = computed(() => this.state() !== 'loaded' && this.precedesChange());

  private running = Subscription.EMPTY;

  constructor(request: () => Observable<T> | Promise<T>, options: LoadOptions = {}) {
    this.request = request;
    this.options = options;
    const subject = computed(() => options.dependsOn?.());
    let isFirst = true;
    effect(() => {
      subject();
      if (!isFirst) this.value.set(undefined);
      if (!isFirst || !options.onEveryVisit) void untracked(() => this.reload());
      isFirst = false;
    });
    if (options.onEveryVisit) onEveryVisit(() => this.reload());
    if (options.afterAbsence) afterAbsence(() => this.reload());
    // What has failed for want of a login or of the network can be loaded now.
    merge(inject(UserResource).userLogin, inject(ConnectivityService).cameOnline)
      .pipe(takeUntilDestroyed())
      .subscribe(() => {
        if (this.hasFailed()) void this.reload();
      });
    inject(DestroyRef).onDestroy(() => this.running.unsubscribe());
  }

  /** Drops what an earlier load still has to bring. Resolves when this one has ended, well or not. */
  reload(load: () => Observable<T> | Promise<T> = this.request): Promise<void> {
    this.running.unsubscribe();
    this.state.set('loading');
    const changes = this.changes();
    return new Promise((resolve) => {
      const request = defer(load).pipe(finalize(resolve));
      this.running = (this.value() === undefined ? request : request.pipe(takeLast(1))).subscribe({
        next: (value) => this.value.set(value),
        complete: () => {
          this.state.set('loaded');
          this.changesSeen.set(changes);
        },
        error: (error: unknown) => this.fail(error),
      });
    });
  }

  get failure(): string | undefined {
    const { failure } = this.options;
    return typeof failure === 'function' ? failure() : failure;
  }

  /** What is shown could not be renewed. */
  fail(error: unknown): void {
    this.state.set('failed');
    if (!(error instanceof RequestError)) console.error(error);
  }
}
