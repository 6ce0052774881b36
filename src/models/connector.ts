import { type ConnectorStandard, ConnectorStatus } from './connector-enums';
import type { StationFilter } from './station-context';
import type { ConnectorRow } from './station-rows';

const byPriority = Object.values(ConnectorStatus);

/** The status of several connectors together: one that is free makes all of them free. */
export const overallStatusOf = (connectors: readonly Pick<ConnectorRow, 'status'>[]): ConnectorStatus =>
  byPriority.find((status) => connectors.some((connector) => connector.status === status)) ??
  ConnectorStatus.Unknown;

/** Whether a driver may expect to charge there now. */
export const isAvailableNow = (status: ConnectorStatus) =>
  status === ConnectorStatus.Available || status === ConnectorStatus.Reserved;

const colorKeys = {
  [ConnectorStatus.Available]: 'available',
  [ConnectorStatus.Charging]: 'occupied',
  [ConnectorStatus.Occupied]: 'occupied',
  [ConnectorStatus.Blocked]: 'blocked',
  [ConnectorStatus.Faulted]: 'faulted',
  [ConnectorStatus.OutOfOrder]: 'faulted',
} as const;

/** Colours of a whole location: its marker tells more states apart than a connector does. */
const locationColorKeys = {
  ...colorKeys,
  [ConnectorStatus.Preparing]: 'preparing',
  [ConnectorStatus.SuspendedEVSE]: 'suspendedEvse',
  [ConnectorStatus.SuspendedEV]: 'suspendedEv',
  [ConnectorStatus.Finishing]: 'finishing',
  [ConnectorStatus.Reserved]: 'reserved',
  [ConnectorStatus.Unavailable]: 'unavailable',
} as const;

type Keys<Table> = Table[keyof Table] | 'other';
type ConnectorColor = Keys<typeof colorKeys>;
export type LocationColor = Keys<typeof locationColorKeys>;

const find = <Color>(table: Partial<Record<ConnectorStatus, Color>>, status: ConnectorStatus) =>
  table[status] ?? 'other';

export const locationColorOf = (status: ConnectorStatus): LocationColor => find(locationColorKeys, status);

export class Connector {
  readonly standard: ConnectorStandard;
  readonly status: ConnectorStatus;
  /** kW */
  readonly max_power: number | null | undefined;
  readonly tariff_id: string | null | undefined;
  readonly roaming: boolean;
  private readonly filterService: StationFilter;

  constructor(row: ConnectorRow, filterService: StationFilter, roaming = false) {
    this.standard = row.standard;
    this.status = row.status;
    this.max_power = row.max_power;
    this.tariff_id = row.tariff_id;
    this.roaming = roaming;
    this.filterService = filterService;
  }

  get available(): boolean {
    return this.status === ConnectorStatus.Available;
  }

  get color(): ConnectorColor {
    return find(colorKeys, this.status);
  }

  get icon(): string {
    return `assets/icon/connector/grau/${this.standard}.png`;
  }

  /** Whether the user's filter lets it through; it follows the filter. */
  get showForFilter(): boolean {
    return this.filterService.connectorFilter.shows(this);
  }
}

/** The connectors of one location that share standard and power, shown as one. */
export class ConnectorBundle extends Connector {
  readonly connectors: readonly Connector[];
  readonly availableConnectors: readonly Connector[];

  constructor(connectors: readonly Connector[], filterService: StationFilter, roaming?: boolean) {
    super({ ...connectors[0], status: overallStatusOf(connectors) }, filterService, roaming);
    this.connectors = connectors;
    this.availableConnectors = connectors.filter(({ available }) => available);
  }
}
