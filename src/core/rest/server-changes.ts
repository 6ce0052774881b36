import { Injectable, signal } from '@angular/core';

/**
 * Counts each change when it is sent and when it has ended: data that were requested before the last count may no longer
 * hold.
 */
@Injectable({ providedIn: 'root' })
export class ServerChanges {
  private readonly sent = signal(0);
  readonly count = this.sent.asReadonly();

  add(): void {
    this.sent.update((count) => count + 1);
  }
}
