import type { ValueOf } from './enumeration';

/** The states of a connector, in the order in which they decide the overall status of several. */
export const ConnectorStatus = {
  Available: 'AVAILABLE',
  Preparing: 'PREPARING',
  Charging: 'CHARGING',
  SuspendedEVSE: 'SUSPENDEDEVSE',
  SuspendedEV: 'SUSPENDEDEV',
  Finishing: 'FINISHING',
  Occupied: 'OCCUPIED',
  Reserved: 'RESERVED',
  Blocked: 'BLOCKED',
  Planned: 'PLANNED',
  Removed: 'REMOVED',
  Inoperative: 'INOPERATIVE',
  OutOfOrder: 'OUTOFORDER',
  Unavailable: 'UNAVAILABLE',
  Faulted: 'FAULTED',
  Unknown: 'UNKNOWN',
} as const;
export type ConnectorStatus = ValueOf<typeof ConnectorStatus>;

/** Plug standards; a value is also the translation key of its label and names its image. */
export const ConnectorStandard = {
  CHADEMO: 'CHADEMO',
  DOMESTIC_F: 'DOMESTIC_F',
  IEC_62196_T2: 'IEC_62196_T2',
  IEC_62196_T2_COMBO: 'IEC_62196_T2_COMBO',
  IEC_80005_3: 'IEC_80005_3',
  IEC_60309_2_single_16: 'IEC_60309_2_single_16',
  IEC_60309_2_three_16: 'IEC_60309_2_three_16',
  IEC_60309_2_three_32: 'IEC_60309_2_three_32',
  IEC_60309_2_three_64: 'IEC_60309_2_three_64',
  IEC_60309_2_three_128: 'IEC_60309_2_three_128',
} as const;
export type ConnectorStandard = ValueOf<typeof ConnectorStandard>;

export const ConnectorType = { Socket: 1, Cable: 2, Unknown: 3, Combo: 4 } as const;
export type ConnectorType = ValueOf<typeof ConnectorType>;

export const CurrentType = { AC: 1, DC: 2, Unknown: 3 } as const;
export type CurrentType = ValueOf<typeof CurrentType>;
