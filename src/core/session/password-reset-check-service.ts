import { Injectable, signal } from '@angular/core';
import type { Envelope } from '../rest/envelope';
import { localStore } from '../storage/local-store';

/** The error code by which the server demands a new password, and the key of the lock. */
export const needsNewPassword = 'contract_need_new_password';

/** While the lock is set, a signed-in user gets no further than the page that changes the password. */
@Injectable({ providedIn: 'root' })
export class PasswordResetCheckService {
  private readonly lock = signal(localStore.getItem(needsNewPassword));

  /** Sets the lock when the response to a sign-in demands a new password. */
  newPasswordCheckHandler({ errorCode }: Envelope): void {
    if (errorCode !== needsNewPassword) return;
    localStore.setItem(needsNewPassword, 'true');
    this.lock.set('true');
  }

  isPasswordResetLockTokenSet(): string | null {
    return this.lock();
  }

  removePasswordResetLock(): void {
    localStore.removeItem(needsNewPassword);
    this.lock.set(null);
  }
}
