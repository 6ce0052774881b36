/*
 * Turns a server row into an invite code with real numbers and dates for its counters and
 * timestamps.
 */
import { toDate, toNumber } from './server-values';

/** What somebody needs to register as an employee. */
export interface EmployeeInviteCode {
  readonly id: string;
  readonly code: string;
  /** The employer's own name for it. */
  readonly keyword?: string | null;
  readonly numberOfUsing: number | null;
  readonly maxNumberOfUsing: number | null;
  readonly createdAt: Date | null;
  readonly deletedAt: Date | null;
}

type Row = Pick<EmployeeInviteCode, 'code' | 'keyword'> & Readonly<Record<string, unknown>>;

/**
 * The spread must stay first: the id passed in and the converted values then replace whatever the
 * row holds under those names.
 */
export const toEmployeeInviteCode = (row: Row, id: string): EmployeeInviteCode => ({
  ...row,
  id,
  numberOfUsing: toNumber(row['numberOfUsing']),
  maxNumberOfUsing: toNumber(row['maxNumberOfUsing']),
  createdAt: toDate(row['createdAt']),
  deletedAt: toDate(row['deletedAt']),
});
