import type { ValueOf } from './enumeration';

/** Kinds of payment method as the server names them. */
export const PaymentMethodType = {
  Datatrans: 'token',
  CreditCard: 'heidelpay_creditcard',
  PayoneCreditCard: 'payone_creditcard',
  Sepa: 'internal_sepa',
  Invoice: 'internal_invoice',
} as const;
export type PaymentMethodType = ValueOf<typeof PaymentMethodType>;

export interface PaymentMethod {
  readonly id: string;
  readonly method: PaymentMethodType;
  /** What is stored for the method; for direct debits `iban` and `accountHolder`. */
  readonly data?: Readonly<Record<string, string>> | null;
  readonly isDefault?: boolean;
  /** URL of the page on which the method is entered. */
  readonly webUrl?: string;
}

/** A record that only names itself is not yet set up. */
export const isConfigured = ({ method, data }: PaymentMethod) =>
  Object.keys(data ?? {}).length > (method === PaymentMethodType.Datatrans ? 1 : 0);

export const canSetAsDefault = (method: PaymentMethod) =>
  method.method === PaymentMethodType.Invoice || isConfigured(method);
