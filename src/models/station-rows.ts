import type { ConnectorStandard, ConnectorStatus } from './connector-enums';
import type { VehicleType } from './location-enums';
import type { Period } from './periods';

/** A charging location as the server lists it. */
export interface LocationRow {
  readonly id: number;
  readonly locationId?: number;
  readonly name: string;
  readonly address: string;
  readonly postal_code: string;
  readonly city: string;
  readonly country: string;
  readonly coordinates: { readonly latitude: number | string; readonly longitude: number | string };
  readonly operator?: {
    readonly id?: string;
    readonly name: string;
    readonly hotline?: string;
    readonly operatorId?: string;
  };
  readonly operatorId?: string;
  readonly owner?: string;
  readonly opening_times?: {
    readonly twentyfourseven: boolean;
    readonly regular_hours?: readonly Period[];
  };
  readonly directions?: string;
  /** Belongs to another network. */
  readonly roaming?: boolean;
  /** Ids of tariff zones. */
  readonly tariffZones?: readonly number[];
  readonly evses?: readonly EvseRow[];
}

/** What charging without a contract costs at a charging point: nothing, the location's tariff, or it is not offered. */
export type AdHocType = 'free' | 'standard' | 'none';

/** A charging point as the server lists it. */
export interface EvseRow {
  /** What is printed on the charging point, such as "DE*ORV*E1001*1". */
  readonly id: string;
  /** The server's own key of the charging point. */
  readonly uid: string;
  readonly status: ConnectorStatus;
  readonly connectors?: readonly ConnectorRow[];
  readonly capabilities?: readonly string[];
  readonly vehicle_type?: VehicleType;
  readonly roaming?: boolean;
  /** Only its site partner is told these five. "0" while it has no QR sticker. */
  readonly adhoc_sticker?: string;
  /** "1" when other networks' customers may charge there. */
  readonly in_roaming?: string;
  readonly adhoc_type?: AdHocType | null;
  readonly parking_space_number?: string | null;
  readonly position?: string | null;
}

/** A connector as the server lists it. */
export interface ConnectorRow {
  readonly standard: ConnectorStandard;
  readonly status: ConnectorStatus;
  /** kW */
  readonly max_power?: number | null;
  readonly tariff_id?: string | null;
}
