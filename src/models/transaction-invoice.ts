import { toDate, toNumber } from './server-values';
import type { BillingRow, Price } from './transaction';

/** A line of a bill. What the server leaves out is null. */
export interface Position {
  readonly netto: number | null;
  readonly taxes: number | null;
  readonly brutto: number | null;
  /** Where something is billed by the kWh or by the minute; the price of one in cents, or the like. */
  readonly quantity?: number | null;
  readonly unitPrice?: number | null;
}

/** How the price of a session is made up. */
export interface TransactionInvoice {
  /** For the time at the charging point: the sum of the `data`. */
  readonly componentPrice: Position;
  readonly startPrice: Position;
  readonly usagePrice: Position;
  readonly price: Position;
  /** The spans of time in which a minute had the same price. */
  readonly data: readonly (Position & { readonly FromTime: Date | null; readonly ToTime: Date | null })[];
}

const toPosition = (price?: Price): Position => ({
  netto: toNumber(price?.netto),
  taxes: toNumber(price?.taxes),
  brutto: toNumber(price?.brutto),
});

export function toInvoice(bill?: BillingRow): TransactionInvoice {
  if (!bill?.invoice?.data) throw new Error('No invoice available');
  const { componentPrice, startPrice, usagePrice, price, data } = bill.invoice;
  return {
    componentPrice: toPosition(componentPrice),
    startPrice: toPosition(startPrice),
    usagePrice: {
      ...toPosition(usagePrice),
      quantity: toNumber(usagePrice?.usage),
      unitPrice: toNumber(usagePrice?.transaction),
    },
    price: toPosition(price),
    data: data.map((span) => ({
      ...toPosition({ netto: span.PriceNetto, taxes: span.PriceTaxes, brutto: span.PriceBrutto }),
      quantity: toNumber(span.Minutes),
      unitPrice: toNumber(span.MinutePrice),
      FromTime: toDate(span.FromTime),
      ToTime: toDate(span.ToTime),
    })),
  };
}
