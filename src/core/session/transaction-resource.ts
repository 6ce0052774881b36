import { Injectable, signal } from '@angular/core';

/** The charging session that the app follows. */
@Injectable({ providedIn: 'root' })
export class TransactionResource {
  private readonly followed = signal<string | null>(null);

  get activeTransactionId(): string | null {
    return this.followed();
  }

  set activeTransactionId(id: string | null) {
    this.followed.set(id);
  }
}
