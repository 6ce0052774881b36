import { Injectable } from '@angular/core';
import { from, map, type Observable, of, Subject, switchMap } from 'rxjs';
import { type PaymentMethod, PaymentMethodType } from '../../models/payment-method';
import type { Envelope } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';

export interface BankData {
  readonly accountHolder: string;
  readonly iban: string;
  readonly bic: string;
  readonly bankname: string;
  /** "yyyy-MM-dd" */
  readonly activeFrom: string | null;
}

/** How a user pays, and the account to which an employee is reimbursed. */
@Injectable({ providedIn: 'root' })
export class PaymentResource extends RestResource {
  /** Fires when another method has become the default. */
  readonly defaultPaymentMethodSet = new Subject<true>();

  queryPaymentMethods(): Observable<readonly PaymentMethod[]> {
    if (!this.isEmployee()) {
      return this.request<PaymentMethod[]>('getPaymentMethods').pipe(map(({ data }) => [...data!]));
    }
    // An employee without an account yet is told so by an error code.
    return this.request<PaymentMethod>('getEmployeeBankingData').pipe(
      map(({ data, errorCode }) => [
        { ...(errorCode ? { id: '' } : data!), method: PaymentMethodType.Sepa, isDefault: true },
      ]),
    );
  }

  setDefaultPaymentMethod(paymentMethodId: string): Observable<Envelope> {
    return this.request('setDefaultPaymentMethod', { query: { paymentMethodId }, form: {} });
  }

  /** Employees pay nothing themselves. */
  hasValidDefaultPayment(): Observable<Envelope> {
    return this.isEmployee() ? of({ success: true }) : this.request('hasValidDefaultPayment');
  }

  validateIBAN(iban: string): Observable<Envelope> {
    return this.request('validateIBAN', { context: 'contract', query: { iban } });
  }

  getBICFromIBAN(iban: string) {
    return this.request<{ bic: string }>('getBICFromIBAN', { context: 'contract', query: { iban } });
  }

  getBankNameFromIBAN(iban: string) {
    return this.request<{ bankName: string }>('getBankNameFromIBAN', {
      context: 'contract',
      query: { iban },
    });
  }

  changeBankData({ accountHolder, iban, bic, bankname, activeFrom }: BankData): Observable<Envelope> {
    const account = { iban, bic, bank: bankname, activeFrom };
    return this.isEmployee()
      ? this.request('addBankData', { form: { ...account, accountHolder } })
      : this.request('changeBankData', { form: { ...account, alternativeAccountHolder: accountHolder } });
  }

  /** Asks for the provider's page at an address that the server gave; it must know who asks. */
  getDatatransRedirectUrl(webUrl: string): Observable<{ readonly url: string }> {
    return from(this.$getHeaders()).pipe(
      switchMap((headers) => this.http.get<{ readonly url: string }>(webUrl, { headers })),
    );
  }
}
