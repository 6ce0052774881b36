import type { ValueOf } from './enumeration';

/** An EVSE's `vehicle_type`; a location whose EVSEs differ is a `Hub`. */
export const VehicleType = {
  Pedelec: 'two_wheeled',
  Car: 'four_wheeled',
  Ship: 'shorepower',
  Omnibus: 'omnibus',
  Hub: 'hub',
} as const;
export type VehicleType = ValueOf<typeof VehicleType>;

/** Weekday number n (1: Monday, 8: public holiday) is entry n - 1; the entries are translation keys. */
export const Weekdays = [
  'MONDAY',
  'TUESDAY',
  'WEDNESDAY',
  'THURSDAY',
  'FRIDAY',
  'SATURDAY',
  'SUNDAY',
  'HOLIDAY',
] as const;

export const PriceComponentType = { Flat: 'FLAT', Energy: 'ENERGY', Time: 'TIME' } as const;
export type PriceComponentType = ValueOf<typeof PriceComponentType>;

export const TariffCategory = { EMOBILITY_PER_CHARGING_SESSION: 'emobility-per-charging-session' } as const;
export type TariffCategory = ValueOf<typeof TariffCategory>;

export const DisturbanceType = { Vandalism: 'vandalism', Other: 'other' } as const;
export type DisturbanceType = ValueOf<typeof DisturbanceType>;

/** Whether a site partner adds a new charging station or registers an existing one. */
export const AssetType = { DEFAULT: '', NEW: 'new', EXISTING: 'existing' } as const;
export type AssetType = ValueOf<typeof AssetType>;

export const TicketType = {
  HEARTBEAT_FAILURE: 'heartbeat',
  VANDALISM: 'vandalism',
  OTHER: 'other',
  STATUS: 'status',
  FEEDBACK: 'feedback',
  BLOCKED: 'blocked',
  UNKNOWN: 'unknown',
} as const;
export type TicketType = ValueOf<typeof TicketType>;

export const TicketStatus = { RESOLVED: 'resolved', NEW: 'new', UNDEFINED: 'undefined' } as const;
export type TicketStatus = ValueOf<typeof TicketStatus>;
