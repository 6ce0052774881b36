import { inject, Injectable } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { defer, exhaustMap, filter, merge, retry, switchMap, tap, timer } from 'rxjs';
import { ConnectivityService } from '@core/platform/connectivity-service';
import { pauseAfter } from '@core/rest/pause-after';
import { UserResource } from '@core/session/user-resource';

const firstLookAfter = 5000; // ms
/** What fails again sooner was not really back: the pauses go on growing. */
const trustedAfter = 120_000; // ms

/** Finds out whether the server is lost, and when it can be reached again: a browser only knows of a lost network. */
@Injectable({ providedIn: 'root' })
export class ServerWatch {
  private readonly connectivity = inject(ConnectivityService);
  private readonly userResource = inject(UserResource);
  private readonly isUnreachable = toObservable(this.connectivity.isUnreachable);
  private readonly failures = toObservable(this.connectivity.failedRequests).pipe(filter(Boolean));
  private tries = 0;

  start(): void {
    // A network does not mean that the server can be reached.
    setTimeout(() => void this.ping(), firstLookAfter);
    merge(this.isUnreachable, this.failures)
      .pipe(switchMap(() => (this.connectivity.isUnreachable() ? this.keepTrying() : this.regainTrust())))
      .subscribe();
    this.failures.pipe(exhaustMap(() => this.tryAgain())).subscribe();
  }

  private ping(): Promise<unknown> {
    return this.userResource.ping().catch(() => undefined);
  }

  /** If the server responds to a ping, the operation has failed alone, and its page loads again ever less often. */
  private tryAgain() {
    return defer(() => this.ping()).pipe(
      filter(() => !this.connectivity.isUnreachable()),
      switchMap(() => timer(pauseAfter(++this.tries))),
      tap(() => this.connectivity.retry()),
    );
  }

  /** Until a response, also to another request, says that the server is there. */
  private keepTrying() {
    return defer(() => timer(pauseAfter(++this.tries))).pipe(
      switchMap(() => this.userResource.ping()),
      retry(),
    );
  }

  private regainTrust() {
    return timer(trustedAfter).pipe(tap(() => (this.tries = 0)));
  }
}
