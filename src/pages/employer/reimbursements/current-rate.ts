/** What the overview shows and its form begins with, in ct/kWh. */
export interface CurrentRate {
  /** An employee's rate of today, or an employer's limit. */
  readonly reimbursementValue: number | null;
  /** For an employee: the employer's limit, if there is one. */
  readonly maxReimbursementValue?: number | null;
  /** For an employee: what is paid without an own rate. */
  readonly defaultReimbursementValue?: number | null;
  /** For an employer: what the server says about the limit. */
  readonly description?: string | null;
}
