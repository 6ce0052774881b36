import type { AdHocType } from '../../src/models/station-rows.ts';
import { type Location, operators, type Point } from '../stations.ts';
import type { World } from '../world.ts';
import { demoPartner, demoSites, type Plugs } from './demo-sites.ts';

/** What the partner says about a location. */
export interface SiteData extends Pick<
  Location,
  'name' | 'address' | 'postal_code' | 'city' | 'country' | 'coordinates' | 'directions'
> {
  /** The firm that runs it. */
  readonly operatorName: string;
}

/** A location of a partner's, with all that stands there. Operations change it in place. */
export interface Site {
  readonly id: number;
  /** E-mail address of the account that runs it. */
  readonly owner: string;
  readonly operatorId: string;
  data: SiteData;
  tariffZones: readonly number[];
  servicePartnerId?: string;
  /** An employee's home: no driver finds it. */
  isPrivate?: boolean;
  readonly controllers: Controller[];
  readonly stations: Station[];
}

export interface Controller {
  readonly id: string;
  readonly name: string;
  /** By the world's clock. */
  offlineUntil: number;
}

export interface Station {
  readonly id: string;
  readonly evseId: string;
  /** Talks to the server by itself, as the models of the catalogue do. */
  readonly isSelfConnected: boolean;
  /** Setting it pairs the two. */
  controller?: Controller;
  readonly points: readonly ChargePoint[];
}

export interface ChargePoint extends Point {
  /** The end of the link on its sticker. */
  shortId?: string;
  inRoaming: boolean;
  adHocType: AdHocType;
  parkingSpaceNumbers: string;
  position: string;
}

interface NewStation {
  readonly controller?: Controller;
  readonly isSelfConnected?: boolean;
  readonly points?: number;
  readonly plugs?: Plugs;
}

/** Partners' stations are part of this operator's network. */
const operatorId = 'VEL';

/** What drivers pay in a tariff zone. */
const tariffsByZone: Readonly<Record<number, string>> = { 1: 'normal', 2: 'fast', 3: 'roaming' };

/** The locations and devices of a world's site partners. Only the demo account has some from the start. */
export const business = (world: World) => {
  const sites: Site[] = [];
  const points = new Map<string, { site: Site; station: Station; point: ChargePoint }>();
  const lastIds = { site: 60_000, controller: 300, station: 70_000 };

  function addSite(owner: string, data: SiteData): Site {
    const site = {
      id: ++lastIds.site,
      owner,
      operatorId,
      data,
      tariffZones: [],
      controllers: [],
      stations: [],
    };
    sites.push(site);
    return site;
  }

  function addController(site: Site, name: string): Controller {
    const controller = { id: String(++lastIds.controller), name, offlineUntil: 0 };
    site.controllers.push(controller);
    return controller;
  }

  /** Its charging points are free and have no stickers yet. */
  function addStation(site: Site, plan: NewStation = {}): Station {
    const { controller, isSelfConnected = false, plugs = [['IEC_62196_T2', 22]] } = plan;
    const id = String(++lastIds.station);
    const evseId = `DE*${operatorId}*E${id}`;
    const toPoint = (_: unknown, at: number): ChargePoint => ({
      id: `${evseId}*${at + 1}`,
      uid: `${id}${at + 1}`,
      status: 'AVAILABLE',
      capabilities: ['REMOTE_START_STOP_CAPABLE', 'RFID_READER'],
      vehicle_type: 'four_wheeled',
      roaming: false,
      connectors: plugs.map(([standard, max_power]) => ({ standard, max_power })),
      inRoaming: true,
      adHocType: 'standard',
      parkingSpaceNumbers: '',
      position: '',
    });
    const station = {
      id,
      evseId,
      isSelfConnected,
      controller,
      points: Array.from({ length: plan.points ?? 2 }, toPoint),
    };
    site.stations.push(station);
    for (const point of station.points) points.set(point.id, { site, station, point });
    return station;
  }

  const isOnline = ({ offlineUntil }: Controller) => offlineUntil <= world.now();

  for (const { data, tariffZones, servicePartnerId, groups } of demoSites) {
    const site = Object.assign(addSite(demoPartner, data), { tariffZones, servicePartnerId });
    let space = 0;
    for (const { controller: name, isOffline, stations, states = [], bare = 0, ...plan } of groups) {
      const controller = name ? addController(site, name) : undefined;
      if (controller && isOffline) controller.offlineUntil = Infinity;
      Array.from({ length: stations }, () => addStation(site, { ...plan, controller }))
        .flatMap((station) => station.points)
        .forEach((point, at) =>
          Object.assign(point, {
            status: states[at],
            shortId: at < bare ? undefined : Number(point.uid).toString(36),
            parkingSpaceNumbers: String(++space),
          }),
        );
    }
  }

  return {
    addSite,
    addController,
    addStation,
    sitesOf: (owner: string) => sites.filter((site) => site.owner === owner),
    /** Nothing for a location of somebody else's. */
    siteOf: (owner: string, id: string | number | null) =>
      sites.find((site) => site.owner === owner && site.id === Number(id)),
    findSite: (id: number) => sites.find((site) => site.id === id),
    /** A charging point with its station and location, by the id printed on it. */
    findPoint: (evseId: string) => points.get(evseId),
    allPoints: () => [...points.values()],
    findSticker: (shortId: string) =>
      [...points.values()].find(({ point }) => point.shortId === shortId)?.point,
    isOnline,
    isReachable: ({ controller, isSelfConnected }: Station) =>
      controller ? isOnline(controller) : isSelfConnected,
    /** What drivers find: the stations that have a way to the server. */
    publicLocations: () =>
      sites
        .filter(({ isPrivate }) => !isPrivate)
        .map((site) =>
          toLocation(
            site,
            site.stations.filter(({ controller, isSelfConnected }) => controller ?? isSelfConnected),
          ),
        )
        .filter(({ evses }) => evses.length),
  };
};

/** A partner's location in the form of all others. */
export function toLocation(site: Site, stations: readonly Station[] = site.stations): Location {
  const {
    id,
    operatorId,
    tariffZones,
    data: { operatorName, ...place },
  } = site;
  const tariff_id = tariffZones.map((zone) => tariffsByZone[zone]).find(Boolean) ?? 'normal';
  return {
    ...place,
    id,
    locationId: id,
    operator: { ...operators[operatorId], id: operatorId, operatorId, name: operatorName },
    operatorId,
    owner: operatorName,
    opening_times: { twentyfourseven: true, regular_hours: [] },
    roaming: false,
    tariffZones,
    evses: stations
      .flatMap(({ points }) => points)
      .map(({ id, uid, status, capabilities, vehicle_type, roaming, connectors }) => ({
        id,
        uid,
        status,
        capabilities,
        vehicle_type,
        roaming,
        connectors: connectors.map((connector) => ({ ...connector, tariff_id })),
      })),
  };
}
