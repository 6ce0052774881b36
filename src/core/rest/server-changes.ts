import { Injectable, signal } from '@angular/core';

/** Counts what was sent to change something: data that came before the last change may no longer hold. */
@Injectable({ providedIn: 'root' })
export class ServerChanges {
  private readonly sent = signal(0);
  readonly count = this.sent.asReadonly();

  add(): void {
    this.sent.update((count) => count + 1);
  }
}
