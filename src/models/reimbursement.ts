import { toDate, toNumber } from './server-values';

/** What an employer pays back for one session at a home charger. */
export interface Reimbursement {
  readonly id: string;
  readonly createdAt: Date | null;
  /** In the server's words; it heads the sessions that share it. */
  readonly month?: string | null;
  readonly consumption: number | null;
  readonly consumptionUnit?: string | null;
  readonly price: number | null;
  readonly currency: string;
  readonly pricePerUnit: number | null;
  readonly pricePerUnitUnit?: string | null;
}

type Row = Partial<Pick<Reimbursement, 'month' | 'consumptionUnit' | 'currency' | 'pricePerUnitUnit'>> &
  Readonly<Record<string, unknown>>;

/** The server need not number them. */
export const toReimbursement = (row: Row, id: string): Reimbursement => ({
  ...row,
  id: id || JSON.stringify(row),
  createdAt: toDate(row['createdAt']),
  consumption: toNumber(row['consumption']),
  price: toNumber(row['price']),
  currency: row.currency || 'EUR',
  pricePerUnit: toNumber(row['pricePerUnit']),
});
