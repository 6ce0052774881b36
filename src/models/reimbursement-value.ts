import { toDate, toNumber } from './server-values';

/** What an employee gets for a kWh that is charged at home, in the currency's subunit, and from when. */
export interface ReimbursementValue {
  readonly reimbursementValue: number | null;
  /** In an employer's list the text "0" stands for no own rate; "0.00" is a rate. */
  readonly isNone: boolean;
  readonly activeFrom: Date | null;
  readonly activeUntil: Date | null;
  readonly uuidEmployee?: string;
}

interface Row extends Partial<Record<'reimbursementValue' | 'activeFrom' | 'activeUntil', unknown>> {
  readonly employee?: { readonly uuidEmployee?: string } | null;
}

export const toReimbursementValue = (row: Row): ReimbursementValue => ({
  reimbursementValue: toNumber(row.reimbursementValue),
  isNone: row.reimbursementValue === '0',
  activeFrom: toDate(row.activeFrom),
  activeUntil: toDate(row.activeUntil),
  uuidEmployee: row.employee?.uuidEmployee,
});

/** Employees' own rates, with what their employer has laid down for all. */
export interface ReimbursementValues {
  readonly records: readonly ReimbursementValue[];
  /** Holds for an employee without an own rate. */
  readonly defaultReimbursementValue: number | null;
  /** Null where the employer has set no limit. */
  readonly maxReimbursementValue: number | null;
  readonly currency: string;
}
