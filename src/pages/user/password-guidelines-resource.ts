import { Injectable } from '@angular/core';
import { RestResource } from '../../core/rest/rest-resource';

export interface PasswordRequirements {
  /** Whether `minLength` replaces the app's own minimum. */
  readonly shouldBeComplex: boolean;
  readonly minLength: number;
  /** How many former passwords may not be used again. */
  readonly historyLimit: number;
  readonly historyActive: boolean;
}

/** What the server demands of a password; both answers come without a sign-in. */
@Injectable({ providedIn: 'root' })
export class PasswordGuidelinesResource extends RestResource {
  getPasswordRequirements() {
    return this.call<PasswordRequirements>('getPasswordRequirements', { context: 'contract' });
  }

  validatePassword(password: string) {
    return this.request('validatePassword', { context: 'contract', form: { password } });
  }
}
