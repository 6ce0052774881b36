import { Injectable } from '@angular/core';
import { RestResource } from '@core/rest/rest-resource';
import { text } from '@core/texts/translator';

type Fields = Readonly<Record<string, unknown>>;

/** What a new contract still waits for. */
interface Registered {
  readonly contractConfirmationNeeded?: boolean;
  readonly mailVerificationNeeded?: boolean;
}

/** Without the server's verdict, the account may have been made all the same. */
export const registrationUnconfirmed = text(
  'Die Registrierung wurde nicht bestätigt. Bitte sehen Sie in Ihren E-Mails nach und versuchen Sie, sich anzumelden.',
);

/** Makes new accounts. */
@Injectable({ providedIn: 'root' })
export class RegistrationResource extends RestResource {
  /** Registers a driver or an employer. */
  register(apiUser: Fields): Promise<Registered> {
    return this.call('createEmobilityContract', {
      context: 'contract',
      form: apiUser,
      version: 3,
      read: ({ data }) => data ?? {},
    });
  }

  registerEmployee(data: Fields) {
    return this.call('registerEmployee', { context: 'employee', form: data });
  }

  /** Registers a site partner. */
  registerLPP(data: Fields) {
    return this.call('createEmobilityNonCommodityContract', { context: 'customer', form: data });
  }

  confirmRegisteredEmail(code: string) {
    return this.call('confirmContractMailAddress', { context: 'customer', form: { code } });
  }
}
