/** The signed-in user's contract or, for an employee, their record. The fields keep the server's names. */
export interface Contract {
  /** Empty where the server names none. */
  readonly id: string;
  readonly type?: string;
  readonly status?: string;
  readonly emaid?: string;
  readonly isEmployer?: unknown;
  readonly settings?: Readonly<Record<string, unknown>>;
  readonly firstname?: string;
  readonly surname?: string;
  readonly salutation?: string | number | null;
  readonly company?: string | null;
  readonly street?: string | null;
  readonly houseNumber?: string | null;
  readonly zip?: string | null;
  readonly city?: string | null;
  readonly countryId?: string | number | null;
  readonly authUsername?: string;
  readonly email?: string;
  readonly customerId?: string | number;
  readonly customer?: { readonly id?: string | number; readonly externalId?: string | null } | null;
  readonly extContractId?: string;
  readonly vatIdentificationNumber?: string;
  readonly referenceField1?: string | null;
  readonly referenceField2?: string | null;
  readonly billing_email?: string;
  readonly billing_street?: string;
  readonly billing_houseNumber?: string;
  readonly billing_zip?: string;
  readonly billing_city?: string;
}

export const toContract = (row: Omit<Contract, 'id'>, id?: string | number | null): Contract => ({
  ...row,
  id: String(id ?? ''),
});

/** The server writes a flag as a truth value, a number or a text. */
const isSet = (flag: unknown) => ['true', '1'].includes(String(flag));

/** The employer's role comes from this setting alone. */
export const isEmployerContract = ({ settings }: Contract) => isSet(settings?.['emobility.isEmployer']);

/** Editions for employers alone also admit a contract that says so in a field of its own. */
export const hasEmployerMark = (contract: Contract) =>
  isEmployerContract(contract) || isSet(contract.isEmployer);
