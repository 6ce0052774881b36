import { toDate } from './server-values';

type TextField =
  | 'uuid'
  | 'firstname'
  | 'surname'
  | 'company'
  | 'street'
  | 'houseNumber'
  | 'zip'
  | 'city'
  | `email${'Business' | 'Private'}`
  | `phone${'Business' | 'Home' | 'Mobile'}${'AreaCode' | ''}`
  | 'additionalInfo'
  | `referenceField${1 | 2}`;
type DateField = 'activeFrom' | 'activeUntil' | 'modificationDate';

type Fields = Readonly<
  Partial<Record<TextField, string | null> & Record<'salutation' | 'countryId', string | number | null>>
>;
type Row = Fields & Readonly<Partial<Record<DateField, unknown>>>;

/** One of an employer's people, or the signed-in employee. The fields keep the server's names. */
export interface Employee extends Fields, Readonly<Record<DateField, Date | null>> {
  /** Names the employee where something is changed; queries take `uuid`. */
  readonly id: string;
  readonly uuid: string;
}

export const toEmployee = (row: Row, id: string): Employee => ({
  ...row,
  id,
  uuid: row.uuid ?? '',
  activeFrom: toDate(row.activeFrom),
  activeUntil: toDate(row.activeUntil),
  modificationDate: toDate(row.modificationDate),
});

/** Area code and number; a missing part is left out. */
export const getPhone = (employee: Employee, kind: 'Business' | 'Home' | 'Mobile', separator = '') =>
  [employee[`phone${kind}AreaCode`], employee[`phone${kind}`]].filter(Boolean).join(separator);
