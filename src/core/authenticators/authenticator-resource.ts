import { inject, Injectable } from '@angular/core';
import { toAuthenticator } from '@models/authenticator';
import { readRecords } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';
import { UserResource } from '../session/user-resource';
import { text } from '../texts/translator';

/** For an order that the server has neither accepted nor refused: a card may cost money. */
export const orderUnconfirmed = text(
  'Die Bestellung wurde nicht bestätigt. Falls sie dennoch eingegangen ist, erhalten Sie bei einer weiteren Bestellung eine zweite Karte.',
);

/** The user's RFID cards and app keys. */
@Injectable({ providedIn: 'root' })
export class AuthenticatorResource extends RestResource {
  private readonly userResource = inject(UserResource);

  queryCachedAuthenticators() {
    return this.kept('getAuthenticators', {
      query: { limit: 100, offset: 0 },
      version: '2 unless employee',
      read: readRecords(toAuthenticator),
    });
  }

  /** Orders a card. */
  requestEmobilityAuthenticator() {
    return this.call('requestEmobilityAuthenticator', { form: {}, failsByCode: true });
  }

  /** Activates a card by what is printed on it. */
  addEmobilityAuthenticator(card: { overPrint: string; password?: string }) {
    return this.call('addEmobilityAuthenticator', { query: card, form: {} });
  }

  async disableEmobilityAuthenticator(authenticatorId: string): Promise<void> {
    await (this.isEmployee()
      ? this.updateEmobilityAuthenticator(authenticatorId, { disabled: 1 })
      : this.call('disableEmobilityAuthenticator', {
          query: { authenticatorId },
          form: {},
          failsByCode: true,
        }));
    await this.userResource.forgetKey(authenticatorId);
  }

  changeEmobilityAuthenticatorName(id: string, name: string) {
    return this.isEmployee()
      ? this.updateEmobilityAuthenticator(id, { name })
      : this.call('changeEmobilityAuthenticatorName', {
          query: { id, name },
          form: {},
          overwrites: true,
          failsByCode: true,
        });
  }

  private updateEmobilityAuthenticator(authenticatorId: string, data: object) {
    const query = { authenticatorId, data: JSON.stringify(data) };
    return this.call('updateEmobilityAuthenticator', {
      query,
      form: {},
      overwrites: true,
      failsByCode: true,
    });
  }
}
