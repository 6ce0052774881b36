import { toDate, toDay, toNumber } from './server-values';

/** What an employee gets for a kWh that is charged at home, in the currency's subunit, and from when. */
export interface ReimbursementValue {
  readonly reimbursementValue: number | null;
  /** In an employer's list the text "0" stands for no own rate; "0.00" is a rate. */
  readonly isNone: boolean;
  readonly activeFrom: Date | null;
  readonly activeUntil: Date | null;
  /** False once it is over, null while it is still to come. */
  readonly isValid: boolean | null;
  readonly uuidEmployee?: string;
}

interface Row extends Partial<Record<'reimbursementValue' | 'activeFrom' | 'activeUntil', unknown>> {
  readonly isValid?: boolean | null;
  readonly employee?: { readonly uuidEmployee?: string } | null;
}

export function toReimbursementValue(row: Row): ReimbursementValue {
  const [activeFrom, activeUntil] = [toDate(row.activeFrom), toDate(row.activeUntil)];
  return {
    reimbursementValue: toNumber(row.reimbursementValue),
    isNone: row.reimbursementValue === '0',
    activeFrom,
    activeUntil,
    isValid: row.isValid === undefined ? holdsToday(activeFrom, activeUntil) : row.isValid,
    uuidEmployee: row.employee?.uuidEmployee,
  };
}

/** Both days count. */
function holdsToday(from: Date | null, until: Date | null): boolean | null {
  if (from && toDay(from) > toDay()) return null;
  return !until || toDay(until) >= toDay();
}

/** Employees' own rates, with what their employer has laid down for all. */
export interface ReimbursementValues {
  readonly records: readonly ReimbursementValue[];
  /** Holds for an employee without an own rate. */
  readonly defaultReimbursementValue: number | null;
  /** Null where the employer has set no limit. */
  readonly maxReimbursementValue: number | null;
  readonly currency: string;
}
