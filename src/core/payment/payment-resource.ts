import { Injectable } from '@angular/core';
import { type PaymentMethod, PaymentMethodType } from '@models/payment-method';
import { firstValueFrom, map, type Observable } from 'rxjs';
import { isWebUrl } from '../platform/outside-browser';
import { isRecord, readList, readRecord, readYesOrNo, required } from '../rest/envelope';
import { RequestError } from '../rest/request-error';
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
  queryPaymentMethods(): Observable<readonly PaymentMethod[]> {
    if (!this.isEmployee()) {
      const read = readList((row: PaymentMethod) => ({ ...row, method: required(row.method, 'the method') }));
      return this.request('getPaymentMethods', { read });
    }
    // An employee without an account yet gets an error code, or no data.
    return this.request('getEmployeeBankingData', {
      ordinaryRefusals: 'all',
      read: (envelope) => {
        const hasNone = envelope.errorCode || !envelope.data;
        const account = hasNone ? { id: '' } : readRecord((row: PaymentMethod) => row)(envelope);
        return [{ ...account, method: PaymentMethodType.Sepa, isDefault: true }];
      },
    });
  }

  /** What is stored of the account for direct debits or, for an employee, of the one for reimbursements. */
  getBankData(): Observable<PaymentMethod['data']> {
    return this.queryPaymentMethods().pipe(
      map((methods) => methods.find(({ method }) => method === PaymentMethodType.Sepa)?.data ?? null),
    );
  }

  setDefaultPaymentMethod(paymentMethodId: string) {
    return this.call('setDefaultPaymentMethod', { query: { paymentMethodId }, form: {}, overwrites: true });
  }

  /** Employees pay nothing themselves. */
  async hasValidDefaultPayment(): Promise<boolean> {
    return (
      this.isEmployee() || this.call('hasValidDefaultPayment', { ordinaryRefusals: 'all', read: readYesOrNo })
    );
  }

  validateIBAN(iban: string): Observable<boolean> {
    return this.request('validateIBAN', {
      context: 'contract',
      query: { iban },
      ordinaryRefusals: 'all',
      read: readYesOrNo,
    });
  }

  getBICFromIBAN(iban: string): Observable<string> {
    const read = readRecord(({ bic }: { bic?: string }) => required(bic, 'the BIC'));
    return this.request('getBICFromIBAN', { context: 'contract', query: { iban }, read });
  }

  getBankNameFromIBAN(iban: string): Observable<string> {
    const read = readRecord(({ bankName }: { bankName?: string }) => required(bankName, 'the bank'));
    return this.request('getBankNameFromIBAN', { context: 'contract', query: { iban }, read });
  }

  changeBankData({ accountHolder, iban, bic, bankname, activeFrom }: BankData) {
    const account = { iban, bic, bank: bankname, activeFrom };
    return this.isEmployee()
      ? this.call('addBankData', { form: { ...account, accountHolder }, overwrites: true })
      : this.call('changeBankData', {
          form: { ...account, alternativeAccountHolder: accountHolder },
          overwrites: true,
        });
  }

  /**
   * The URL of the page on which a card is entered; empty without one. It holds the login, as that page demands: never
   * log or store it, nor give it to a page as a parameter, which the browser's history keeps.
   */
  async getCardPageUrl(webUrl: string | undefined): Promise<string> {
    const token = await this.getToken();
    return isWebUrl(webUrl) && token ? `${webUrl}?token=${token}` : '';
  }

  /** Requests the URL of the provider's page from a URL that the server gave. The response is no envelope. */
  async getDatatransRedirectUrl(webUrl: string): Promise<string> {
    const body = isWebUrl(webUrl) && (await firstValueFrom(this.send(webUrl)));
    const url = isRecord(body) && typeof body.url === 'string' ? body.url : undefined;
    if (!isWebUrl(url)) throw new RequestError('unreadable', 200);
    return url;
  }
}
