import { Injectable, signal } from '@angular/core';
import { localStore } from '../storage/local-store';

const key = 'contract_need_new_password';

/** While the lock is set, a signed-in user gets no further than the page that changes the password. */
@Injectable({ providedIn: 'root' })
export class PasswordResetCheckService {
  private readonly lock = signal(localStore.getItem(key));

  isPasswordResetLockTokenSet(): string | null {
    return this.lock();
  }

  removePasswordResetLock(): void {
    localStore.removeItem(key);
    this.lock.set(null);
  }
}
