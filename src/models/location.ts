import {
  ConnectorBundle,
  isAvailableNow,
  type LocationColor,
  locationColorOf,
  overallStatusOf,
} from './connector';
import type { ConnectorStatus } from './connector-enums';
import { EvseModel } from './evse';
import { VehicleType } from './location-enums';
import { ServerRecord } from './server-record';
import { toNumber } from './server-values';
import type { Coordinates, StationContext, StationFilter } from './station-context';
import type { EvseRow, LocationRow } from './station-rows';

interface FilteredState {
  readonly filter: StationFilter['connectorFilter'];
  readonly status: ConnectorStatus;
  readonly isShown: boolean;
}

const everyConnector: StationFilter['connectorFilter'] = { shows: () => true };

function toCoordinates({ coordinates }: LocationRow): Coordinates {
  const [latitude, longitude] = [toNumber(coordinates?.latitude), toNumber(coordinates?.longitude)];
  if (latitude === null || longitude === null) throw new Error('A location needs its coordinates.');
  return { latitude, longitude };
}

/**
 * One charging location. The map makes thousands at a time: charging points and bundles come to be when somebody
 * reads them, and what depends on filter, position or favourites follows them by itself, in templates too.
 */
export class LocationModel extends ServerRecord<LocationRow, number> {
  readonly name = this.row.name;
  readonly address = this.row.address;
  readonly postal_code = this.row.postal_code;
  readonly city = this.row.city;
  readonly country = this.row.country;
  readonly operator = this.row.operator;
  readonly owner = this.row.owner;
  readonly opening_times = this.row.opening_times;
  readonly directions = this.row.directions;
  readonly roaming = !!this.row.roaming;
  readonly tariffZones = this.row.tariffZones ?? [];
  readonly coordinates = toCoordinates(this.row);
  /** Who runs the location; `operatorId` is the code in the ids of its charging points. */
  readonly operatorIdReal = (this.row.operator ?? this.row).operatorId ?? '';
  /** When the server said all this, in ms since 1970: a cached location can be older than the one on screen. */
  loadedAt: number;

  private readonly stations: StationContext;
  private readonly filter: StationFilter;
  private evseModels: readonly EvseModel[] | undefined;
  private bundles: readonly ConnectorBundle[] | undefined;
  private filtered: FilteredState | undefined;

  constructor(
    row: LocationRow,
    loadedAt: number,
    stations: StationContext,
    filter: StationFilter = stations.filterService,
  ) {
    super(row.id, row);
    this.loadedAt = loadedAt;
    this.stations = stations;
    this.filter = filter;
  }

  /** The same location as it looks to somebody without a filter. */
  get unfiltered(): LocationModel {
    return new LocationModel(this.row, this.loadedAt, this.stations, { connectorFilter: everyConnector });
  }

  get evses(): readonly EvseModel[] {
    const { id: locationId, roaming } = this;
    return (this.evseModels ??= this.evseRows.map(
      (evse) => new EvseModel({ roaming, ...evse, locationId }, this.filter, this.stations.evseResource),
    ));
  }

  get operatorId(): string | undefined {
    return this.evses[0]?.operatorId ?? this.row.operatorId;
  }

  get connectorBundles(): readonly ConnectorBundle[] {
    if (!this.bundles) {
      const groups = Map.groupBy(
        this.evses.flatMap(({ connectors }) => connectors),
        ({ standard, max_power }) => `${standard} ${max_power}`,
      );
      this.bundles = [...groups.values()].map(
        (connectors) => new ConnectorBundle(connectors, this.filter, this.roaming),
      );
    }
    return this.bundles;
  }

  /** The kind of vehicle that it serves; several are a hub. */
  get overallType(): VehicleType | undefined {
    const types = new Set(this.evseRows.map((evse) => evse.vehicle_type));
    return types.size > 1 ? VehicleType.Hub : [...types][0];
  }

  /** Status of the connectors that the filter lets through. */
  get overallStatus(): ConnectorStatus {
    return this.underFilter.status;
  }

  get availableNow(): boolean {
    return isAvailableNow(this.overallStatus);
  }

  get color(): LocationColor {
    return locationColorOf(this.overallStatus);
  }

  /** Whether the filter lets one of its connectors through. A location that lists none stays in sight. */
  get hasShownConnector(): boolean {
    return this.underFilter.isShown;
  }

  /** Its image as a disc. */
  get icon(): string {
    return this.stations.markerIcons.getLocationIcon(this, false);
  }

  /** Its image as a pin. */
  get markerIcon(): string {
    return this.stations.markerIcons.getLocationIcon(this, true);
  }

  /** Metres from the device; null while nobody knows where it is. */
  get distance(): number | null {
    return this.stations.getDistance(this.coordinates.latitude, this.coordinates.longitude);
  }

  get distanceString(): string | null {
    return this.stations.getDistanceAsString(this.distance);
  }

  /** Metres from the place that the user has searched for. */
  get distanceToSearched(): number | null {
    return this.stations.getDistanceToSearched(this.coordinates);
  }

  startNavigation(): Promise<void> {
    return this.stations.startNavigation(this.coordinates);
  }

  private get evseRows(): readonly EvseRow[] {
    return this.row.evses ?? [];
  }

  /** Counted once for each filter. */
  private get underFilter(): FilteredState {
    const { connectorFilter } = this.filter;
    if (this.filtered?.filter !== connectorFilter) {
      const connectors = this.evseRows.flatMap((evse) => evse.connectors ?? []);
      const shown = connectors.filter((connector) => connectorFilter.shows(connector));
      this.filtered = {
        filter: connectorFilter,
        status: overallStatusOf(shown),
        isShown: shown.length > 0 || !connectors.length,
      };
    }
    return this.filtered;
  }
}
