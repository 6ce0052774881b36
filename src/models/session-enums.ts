import type { ValueOf } from './enumeration';

/** The server's view of the caller; it stands in every address of the REST API. */
export const RestContext = { DEFAULT: 'contract', CONTRACT: 'contract', EMPLOYEE: 'employee' } as const;
export type RestContext = ValueOf<typeof RestContext>;

export const ContractStatus = { TERMINATED: 'terminated', ACTIVE: 'active', EXPIRED: 'expired' } as const;
export type ContractStatus = ValueOf<typeof ContractStatus>;

/** Start screens that everybody can choose; the values are also translation keys. */
export const AppEntryScreen = { MAP: 'map', LIST: 'list', FAVOURITES: 'favourites', ADHOC: 'adhoc' } as const;
export type AppEntryScreen = ValueOf<typeof AppEntryScreen>;

export const EmployerEntryScreen = {
  HOMECHARGER_OVERVIEW: 'homechargerOverview',
  EMPLOYEE_CODES: 'employeeCodes',
  EMPLOYEE_OVERVIEW: 'employeeOverview',
} as const;
export type EmployerEntryScreen = ValueOf<typeof EmployerEntryScreen>;

export const EmployeeEntryScreen = { HOMECHARGER_OVERVIEW: 'homecharger' } as const;
export type EmployeeEntryScreen = ValueOf<typeof EmployeeEntryScreen>;

export const MapType = { ROADMAP: 'ROADMAP', HYBRID: 'HYBRID' } as const;
export type MapType = ValueOf<typeof MapType>;

export const Salutation = { Herr: 1, Frau: 2, Familie: 3, Ohne: 9 } as const;
export type Salutation = ValueOf<typeof Salutation>;

export const Usage = { Private: 1, Business: 2 } as const;
export type Usage = ValueOf<typeof Usage>;

/** Which form the registration page shows. */
export const RegisterFormType = { EMPLOYEE: 0, EMPLOYER: 1, CUSTOMER: 2 } as const;
export type RegisterFormType = ValueOf<typeof RegisterFormType>;
