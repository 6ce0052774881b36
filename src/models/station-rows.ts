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
}

/** A connector as the server lists it. */
export interface ConnectorRow {
  readonly standard: ConnectorStandard;
  readonly status: ConnectorStatus;
  /** kW */
  readonly max_power?: number | null;
  readonly tariff_id?: string | null;
}
