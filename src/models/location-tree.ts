import type { EvseModel } from './evse';
import type { EvseRow } from './station-rows';

/** The devices of a site partner's location, in the server's order. */
export interface LocationTree<Evse = EvseModel> {
  readonly id: number;
  readonly controllers: readonly TreeController<Evse>[];
  readonly stations_without_controller: readonly TreeStation<Evse>[];
  readonly tariffZones: readonly TreeZone[];
}

export interface Controller {
  readonly id: string;
  readonly name: string;
}

export interface TreeController<Evse = EvseModel> extends Controller {
  /** Spelled as the device does: "Online", "Available", "AVAILABLE". So are those of stations and charging points. */
  readonly status?: string;
  readonly stations: readonly TreeStation<Evse>[];
}

export interface TreeStation<Evse = EvseModel> {
  readonly id: string;
  /** What is printed on it. */
  readonly evseId: string;
  readonly status?: string;
  readonly evses: readonly Evse[];
}

export interface TreeZone {
  readonly id: number;
  readonly name: string;
  readonly description?: string | null;
}

/** All charging points of the location. */
export const evsesOf = ({ controllers, stations_without_controller: unpaired }: LocationTree) =>
  [...controllers.flatMap(({ stations }) => stations), ...unpaired].flatMap(({ evses }) => evses);

export function toLocationTree(
  row: LocationTree<EvseRow>,
  toEvse: (row: EvseRow) => EvseModel,
): LocationTree {
  const toStation = (station: TreeStation<EvseRow>) => ({ ...station, evses: station.evses.map(toEvse) });
  return {
    id: row.id,
    controllers: row.controllers.map((controller) => ({
      ...controller,
      stations: controller.stations.map(toStation),
    })),
    stations_without_controller: row.stations_without_controller.map(toStation),
    tariffZones: [...row.tariffZones],
  };
}
