/*
 * Reads one response into a flat result: the rates as records, and beside them the default, the
 * maximum and the currency from `additionalData`.
 */
import { type ReimbursementValues, toReimbursementValue } from '@models/reimbursement-value';
import { toNumber } from '@models/server-values';
import { type Envelope, type Reader, readRecords } from '../rest/envelope';

interface Terms {
  readonly defaultReimbursementValue?: unknown;
  readonly maximalEmployerReimbursementValue?: unknown;
  readonly currency?: string | null;
}

/** Reads the response of `getEmployeeReimbursementValues`. */
export const readReimbursementValues: Reader<ReimbursementValues> = (envelope) => {
  // Without `data` or `additionalData` this is undefined, and the currency below becomes "EUR", as
  // it does for an empty one.
  const terms = (envelope as Envelope<{ additionalData?: Terms | null }>).data?.additionalData;
  return {
    records: readRecords(toReimbursementValue)(envelope),
    defaultReimbursementValue: toNumber(terms?.defaultReimbursementValue),
    maxReimbursementValue: toNumber(terms?.maximalEmployerReimbursementValue),
    currency: terms?.currency || 'EUR',
  };
};
