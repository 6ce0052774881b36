import { inject, Injectable } from '@angular/core';
import { EventBus } from '../events';

/** What was requested for one user concerns nobody else. */
@Injectable({ providedIn: 'root' })
export class SameUser {
  private user = {};

  constructor() {
    inject(EventBus).subscribe('user:cleared', () => (this.user = {}));
  }

  /** Begun with a piece of work, it tells at its end whether nobody has signed in or out meanwhile. */
  watch(): () => boolean {
    const { user } = this;
    return () => user === this.user;
  }
}
