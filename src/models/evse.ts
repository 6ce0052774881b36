/*
 * Wraps the server's row of a charging point together with its connectors. The constructor builds
 * the connectors and derives one status from them, which the colour and availability getters then
 * read. Filter results and the favourite mark are asked for anew on each read, and a toggle goes
 * through the shared Favorites object.
 */
import { Connector, isAvailableNow, overallStatusOf } from './connector';
import { ConnectorStatus } from './connector-enums';
import { EvseIdPattern } from './patterns';
import { ServerRecord } from './server-record';
import type { Favorites, StationFilter } from './station-context';
import type { EvseRow } from './station-rows';

/** What an EVSE knows of the location at which it stands. */
export interface EvsePlace {
  readonly locationId?: number;
  readonly locationAddress?: string;
}

const busy: readonly ConnectorStatus[] = [
  ConnectorStatus.Charging,
  ConnectorStatus.Occupied,
  ConnectorStatus.Blocked,
];

/** One charging point. What depends on filter and favourites follows them by itself. */
export class EvseModel extends ServerRecord<EvseRow & EvsePlace> {
  readonly uid = this.row.uid;
  /** The charging point's own state; `overallStatus` is that of its connectors. */
  readonly status = this.row.status;
  readonly capabilities = this.row.capabilities ?? [];
  /**
   * LocationModel spreads the row over its own roaming value, so one in the row wins; its
   * locationId comes last and replaces the row's.
   */
  readonly roaming = this.row.roaming;
  readonly adhoc_sticker = this.row.adhoc_sticker;
  readonly locationId = this.row.locationId;
  readonly locationAddress = this.row.locationAddress;
  readonly in_roaming = this.row.in_roaming;
  readonly adhoc_type = this.row.adhoc_type;
  readonly parking_space_number = this.row.parking_space_number;
  readonly position = this.row.position;
  readonly countryId: string | undefined;
  readonly operatorId: string | undefined;
  readonly connectors: readonly Connector[];
  /**
   * Counts all connectors, whatever the filter says, whereas the location's status counts only
   * those the filter lets through.
   */
  readonly overallStatus: ConnectorStatus;
  private readonly evseResource: Favorites;

  constructor(row: EvseRow & EvsePlace, filterService: StationFilter, evseResource: Favorites) {
    super(row.id, row);
    // The skipped first entry is the whole match. An id that doesn't fit the pattern makes exec
    // return null, and both codes stay undefined.
    [, this.countryId, this.operatorId] = EvseIdPattern.exec(row.id) ?? [];
    this.connectors = (row.connectors ?? []).map(
      (connector) => new Connector(connector, filterService, row.roaming),
    );
    this.overallStatus = overallStatusOf(this.connectors);
    this.evseResource = evseResource;
  }

  get availableNow(): boolean {
    return isAvailableNow(this.overallStatus);
  }

  get color(): 'green' | 'blue' | 'orange' {
    if (this.overallStatus === ConnectorStatus.Available) return 'green';
    // Statuses outside the list end up orange, so a new one does too until it is added to `busy`.
    return busy.includes(this.overallStatus) ? 'blue' : 'orange';
  }

  get filteredConnectors(): readonly Connector[] {
    return this.connectors.filter(({ showForFilter }) => showForFilter);
  }

  /** Without a tariff, charging is free. */
  get hasTariff(): boolean {
    // One connector with a tariff is enough; without connectors the result is false.
    return this.connectors.some(({ tariff_id }) => tariff_id);
  }

  get favorite(): boolean {
    return this.evseResource.isFavorite(this.id);
  }

  toggleFavorite(): Promise<void> {
    return this.favorite
      ? this.evseResource.removeFromFavorites(this)
      : this.evseResource.addToFavorites(this);
  }
}
