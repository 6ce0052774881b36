import type { ValueOf } from './enumeration';

/** Who an edition is made for: drivers, or those who run charging locations. */
export const ClientType = { ENDNUTZER: 'endnutzer', STANDORTPARTNER: 'standortpartner' } as const;
export type ClientType = ValueOf<typeof ClientType>;

/** Ids of the editions that switch behaviour of their own. */
export const ClientId = {
  STANDORTPARTNER_TAVEK: 'standortpartner-tavek',
  STANDORTPARTNER_TAVEKDEMO: 'standortpartner-tavekdemo',
  STANDORTPARTNER_KORVELIN_BRIVO: 'standortpartner-korvelin-brivo',
  STANDORTPARTNER_KORVELIN_BRIVO_PLAYGROUND: 'standortpartner-korvelin-brivo-playground',
  KORVELIN_EMPLOYEE: 'korvelin-playground-employee',
  KORVELIN_EMPLOYER: 'korvelin-playground-employer',
  KORVELIN_VANTOS: 'korvelin-brivo-vantos',
  KORVELIN_MARVIK: 'korvelin-brivo-marvik',
  HALDENWERK: 'haldenwerk',
  KELMBROOK: 'kelmbrook',
} as const;
export type ClientId = ValueOf<typeof ClientId>;

/** Which roles an end-user edition serves; without one it registers customers. */
export const KestoType = { B2C_ONLY: 1, B2C_AND_EMPLOYEE: 2, EMPLOYEE_ONLY: 3, EMPLOYER_ONLY: 4 } as const;
export type KestoType = ValueOf<typeof KestoType>;

export const OrderRfidMode = {
  DISABLED: 'none',
  ALWAYS: 'always',
  ON_REGISTRATION: 'onRegistration',
  NOT_ON_REGISTRATION: 'notOnRegistration',
} as const;
export type OrderRfidMode = ValueOf<typeof OrderRfidMode>;

export const ActivateRfidMode = {
  DISABLED: 'disabled',
  WITH_PASSWORD: 'withPassword',
  WITHOUT_PASSWORD: 'withoutPassword',
} as const;
export type ActivateRfidMode = ValueOf<typeof ActivateRfidMode>;

export const FeedbackMode = {
  ENABLED: 'enabled',
  DISABLED: 'disabled',
  IF_AUTHENTICATED: 'ifAuthenticated',
} as const;
export type FeedbackMode = ValueOf<typeof FeedbackMode>;

export const ClientListSorting = {
  DEFAULT: 'default',
  CLIENT_LIST_DEFINITION: 'clientlistDefinition',
} as const;
export type ClientListSorting = ValueOf<typeof ClientListSorting>;

/** Tariff zones whose name contains the prefix are ad hoc tariffs. */
export const AdHocTariffPrefix = { DEFAULT_PREFIX: 'Ad-Hoc' } as const;
export type AdHocTariffPrefix = ValueOf<typeof AdHocTariffPrefix>;

/** Where the marker of a roaming location shows the roaming decorator. */
export const RoamingIconPosition = {
  HIDDEN: 'hidden',
  BELOW_CAR_ICON: 'below_car',
  OVER_CAR_ICON: 'over_car',
  INSTEAD_OF_CAR_ICON: 'instead_car',
} as const;
export type RoamingIconPosition = ValueOf<typeof RoamingIconPosition>;

export const VehicleIcon = { CAR: 'car', BUS: 'bus', SHIP: 'ship', PEDELEC: 'pedelec' } as const;
export type VehicleIcon = ValueOf<typeof VehicleIcon>;

export const MarkerStatusColor = {
  AVAILABLE: 'available',
  OCCUPIED: 'occupied',
  OTHER: 'other',
  FAULTED: 'faulted',
} as const;
export type MarkerStatusColor = ValueOf<typeof MarkerStatusColor>;

/** The kind of one registration agreement; also the key of its form control. */
export const AgreementType = {
  AGB: 'agb',
  PRIVACYPOLICY: 'privacyPolicy',
  TELEPHONE: 'tel',
  EMAIL: 'email',
  MAIL: 'mail',
  ORDERRFID: 'orderRfid',
  UNDEFINED: 'undefined',
  BUSINESS_ACCOUNT: 'businessAccount',
} as const;
export type AgreementType = ValueOf<typeof AgreementType>;

export const AgreementSectionType = {
  AGBPRIVACYPOLICY: 'agb&privacypolicy',
  AGB: 'agb',
  PRIVACYPOLICY: 'privacyPolicy',
  EMAILTELEPHONE: 'email&tel',
  EMAIL: 'email',
  TELEPHONE: 'tel',
  ADVERTISEMENT: 'advert',
  UNDEFINED: 'undefined',
  BUSINESS_ACCOUNT: 'businessAccount',
} as const;
export type AgreementSectionType = ValueOf<typeof AgreementSectionType>;
