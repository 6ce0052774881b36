import { inject, Injectable } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { defer, retry, switchMap, tap, timer } from 'rxjs';
import { ConnectivityService } from '@core/platform/connectivity-service';
import { pauseAfter } from '@core/rest/pause-after';
import { UserResource } from '@core/session/user-resource';

const firstLookAfter = 5000; // ms
/** A server that is lost again sooner was not really back: the pauses go on growing. */
const trustedAfter = 120_000; // ms

/** Finds out when the server can be reached again: a browser only knows of a lost network. */
@Injectable({ providedIn: 'root' })
export class ServerWatch {
  private readonly userResource = inject(UserResource);
  private readonly isUnreachable = toObservable(inject(ConnectivityService).isUnreachable);
  private tries = 0;

  start(): void {
    // A network does not mean that the server can be reached.
    setTimeout(() => void this.userResource.ping().catch(() => undefined), firstLookAfter);
    this.isUnreachable
      .pipe(switchMap((isUnreachable) => (isUnreachable ? this.keepTrying() : this.regainTrust())))
      .subscribe();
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
