import { Injectable } from '@angular/core';
import { readId, readRecord, readYesOrNo } from '@core/rest/envelope';
import { RestResource } from '@core/rest/rest-resource';
import { toNumber } from '@models/server-values';

type Row = Readonly<Record<'shouldBeComplex' | 'minLength' | 'historyActive' | 'historyLimit', unknown>>;

const toRequirements = (row: Row) => ({
  /** Replaces the app's own minimum. */
  minLength: row.shouldBeComplex ? toNumber(row.minLength) : null,
  /** How many former passwords may not be used again. */
  historyLimit: row.historyActive ? toNumber(row.historyLimit) : null,
});

/** What the server demands of a password, and the ways to a new one. */
@Injectable({ providedIn: 'root' })
export class PasswordResource extends RestResource {
  getPasswordRequirements() {
    return this.call('getPasswordRequirements', { context: 'contract', read: readRecord(toRequirements) });
  }

  /** Whether the server would take it. */
  validatePassword(password: string) {
    return this.request('validatePassword', {
      context: 'contract',
      form: { password },
      isChange: false,
      ordinaryRefusals: 'all',
      read: readYesOrNo,
    });
  }

  /** Has a link sent that resets the password. A refusal would give away who has no account, so it counts as done. */
  requestResetPassword(username: string) {
    return this.call('createPasswordResetHash', {
      context: 'contract',
      form: { username },
      isChange: false,
      ordinaryRefusals: 'all',
    });
  }

  getCustomerId() {
    return this.call('getCustomerId', { read: readId });
  }

  changePassword(customerId: string, username: string, oldPassword: string, newPassword: string) {
    const form = { customerId, username, oldPassword, newPassword };
    return this.call('changePassword', { context: 'contract', form });
  }

  resetPassword(hash: string, username: string, password: string) {
    return this.call('resetPassword', { context: 'contract', form: { hash, username, password } });
  }
}
