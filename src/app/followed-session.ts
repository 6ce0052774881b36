import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { TransactionResource } from '../core/session/transaction-resource';
import { UserResource } from '../core/session/user-resource';
import { AppStorage } from '../core/storage/app-storage';

const checkEvery = 60_000; // ms
const storedIdKey = 'active_transaction_id';

/** Knows about a running charging session wherever the user is, until the server says that it has ended. */
@Injectable({ providedIn: 'root' })
export class FollowedSession {
  private readonly transactionResource = inject(TransactionResource);
  private readonly userResource = inject(UserResource);
  private readonly storage = inject(AppStorage);

  private timer: ReturnType<typeof setInterval> | undefined;

  constructor() {
    this.transactionResource.transactionStarted.subscribe(({ id }) => this.follow(id));
    this.userResource.userLogin.subscribe(() => void this.resume());
    this.userResource.userLogout.subscribe(() => this.stop());
  }

  /** Takes up the session of the last run, or looks once whether one has begun elsewhere. */
  async resume(): Promise<void> {
    const storedId = await this.storage.get<string>(storedIdKey);
    if (storedId) this.follow(storedId);
    else await this.check();
    if (this.transactionResource.activeTransactionId)
      this.follow(this.transactionResource.activeTransactionId);
  }

  private follow(id: string): void {
    this.transactionResource.activeTransactionId = id;
    this.timer ??= setInterval(() => void this.check(), checkEvery);
  }

  private stop(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }

  /** Without an answer nothing is known: the car may charge on, and the next check asks again. */
  private async check(): Promise<void> {
    try {
      const running = this.userResource.isEmployer
        ? null
        : await firstValueFrom(this.transactionResource.getMostRecentTransaction());
      if (!this.userResource.isAuthenticated) return;
      this.transactionResource.activeTransactionId = running?.id ?? null;
      if (running) return;
      await this.storage.remove(storedIdKey);
      this.stop();
    } catch {
      return;
    }
  }
}
