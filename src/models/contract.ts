/** The signed-in user's contract or, for an employee, their record. The fields keep the server's names. */
export interface Contract {
  readonly id: string;
  readonly type?: string;
  readonly status?: string;
  readonly emaid?: string;
  readonly isEmployer?: unknown;
  readonly settings?: Readonly<Record<string, unknown>>;
  readonly firstname?: string;
  readonly surname?: string;
  readonly billing_street?: string;
  readonly billing_houseNumber?: string;
  readonly billing_zip?: string;
  readonly billing_city?: string;
}

export const toContract = (row: Omit<Contract, 'id'>, id: string | number): Contract => ({
  ...row,
  id: String(id),
});

/** The server says it in the contract's settings, and for some contracts in a field of its own. */
export const isEmployerContract = ({ settings, isEmployer }: Contract) =>
  !!(settings?.['emobility.isEmployer'] ?? isEmployer);
