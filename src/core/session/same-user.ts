import { inject, Injectable } from '@angular/core';
import { EventBus } from '../events';
import { loginMark } from './login-mark';

/** What was requested for one user concerns nobody else. */
@Injectable({ providedIn: 'root' })
export class SameUser {
  private user = {};

  constructor() {
    inject(EventBus).subscribe('user:cleared', () => (this.user = {}));
  }

  /** Begun with a piece of work, it tells at its end whether nobody has signed in or out meanwhile, in any tab. */
  watch(): () => boolean {
    const { user } = this;
    return () => user === this.user && loginMark.isKnown();
  }
}
