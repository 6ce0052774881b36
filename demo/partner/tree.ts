/*
 * Shows a location as a tree of controllers, stations and charging points, and changes what stands
 * in it. Each operation starts from the user's e-mail address, so devices of others are refused
 * just like ones that do not exist. Changes are written straight to the objects that `business`
 * holds, and the next tree is built from those. A sticker takes two calls in order:
 * `registerEmobilitySticker` marks the point as waiting, then `confirmEmobilitySticker` gives it
 * the short id.
 */
import type { ConnectorStatus } from '../../src/models/connector-enums.ts';
import { stations } from '../locations.ts';
import { type Call, contractGet, contractPost, type Envelope, operation, refuse } from '../rest.ts';
import { adHocZones, tariffZones } from '../tariffs.ts';
import type { World } from '../world.ts';
import { business, type ChargePoint, type Station } from './business.ts';
import { pageWithIds, unknownSite } from './common.ts';

/**
 * Less than the minute that the reply to the user speaks of.
 */
const rebootTakes = 45_000; // ms

/** The tree names a state as the devices do: "Available". */
const spelled = (status: ConnectorStatus) => status[0] + status.slice(1).toLowerCase();

function toStationRow(world: World, station: Station) {
  return {
    id: station.id,
    evseId: station.evseId,
    status: world.use(business).isReachable(station) ? 'Online' : 'Offline',
    evses: station.points.map((point) => {
      // Read once, so a point and its connectors agree. The point shows it as "Available", its
      // connectors as "AVAILABLE".
      const status = world.use(stations).statusOf(point);
      return {
        id: point.id,
        uid: point.uid,
        status: spelled(status),
        connectors: point.connectors.map((connector) => ({ ...connector, status })),
        adhoc_sticker: point.shortId ? '1' : '0',
        in_roaming: point.inRoaming ? '1' : '0',
        adhoc_type: point.adHocType,
        parking_space_number: point.parkingSpaceNumbers,
        position: point.position,
      };
    }),
  };
}

operation(
  'getEmobilityLocationTree',
  ({ world, user, form }) => {
    const { siteOf, isOnline } = world.use(business);
    const site = siteOf(user.email, form.get('locationId'));
    if (!site) return unknownSite;
    // Compares the objects themselves, not their ids. Called with undefined, it finds the stations
    // that have no controller, so each station appears in one place in the tree.
    const behind = (controller: Station['controller']) =>
      site.stations
        .filter((station) => station.controller === controller)
        .map((station) => toStationRow(world, station));
    const data = {
      id: site.id,
      controllers: site.controllers.map((controller) => ({
        id: controller.id,
        name: controller.name,
        status: isOnline(controller) ? 'Online' : 'Offline',
        stations: behind(controller),
      })),
      stations_without_controller: behind(undefined),
      tariffZones: [...tariffZones, ...adHocZones].filter(({ id }) => site.tariffZones.includes(id)),
    };
    return { success: true, data: { id: site.id, data } };
  },
  contractPost,
);

operation(
  'getEmobilityControllers',
  ({ world, user, query }) => {
    const site = world.use(business).siteOf(user.email, query.get('locationId'));
    if (!site) return unknownSite;
    return pageWithIds(
      site.controllers.map(({ id, name }) => ({ id, name })),
      query,
    );
  },
  contractGet,
);

operation(
  'changeEmobilityControllerByStationId',
  ({ world, user, form }) => {
    // Finds the station's location first and then looks for the controller only there. A
    // controller from another location, even one of the same user's, would make the station vanish
    // from the tree: `behind` would find it neither under a controller nor among those without.
    for (const site of world.use(business).sitesOf(user.email)) {
      const station = site.stations.find(({ id }) => id === form.get('stationId'));
      if (!station) continue;
      const controller = site.controllers.find(({ id }) => id === form.get('controllerId'));
      if (!controller) return refuse('Das Steuergerät gehört nicht zu diesem Standort.');
      // Replaces an earlier controller. From now on `isReachable` goes by this one, even for a
      // station that connects by itself.
      station.controller = controller;
      return { success: true };
    }
    return refuse('Diese Ladestation gibt es nicht.');
  },
  contractPost,
);

operation(
  'rebootEmobilityController',
  ({ world, user, query }) => {
    const { sitesOf, isOnline } = world.use(business);
    const controller = sitesOf(user.email)
      .flatMap(({ controllers }) => controllers)
      .find(({ id }) => id === query.get('controllerId'));
    if (!controller) return refuse('Dieses Steuergerät gibt es nicht.');
    // Also refuses a second reboot while the first is running. Without this check, a controller
    // that is offline for good, with `offlineUntil` at Infinity, would come online 45 seconds
    // after the call.
    if (!isOnline(controller)) return refuse('Das Steuergerät ist nicht erreichbar.');
    // No timer is needed: `isOnline` compares this time with the world's clock, so the controller
    // is back once 45 seconds have passed.
    controller.offlineUntil = world.now() + rebootTakes;
    return {
      success: true,
      messageLocalized: 'Das Steuergerät wird neu gestartet. Das dauert etwa eine Minute.',
    };
  },
  contractPost,
);

/** Finds a charging point of the user's by the field that holds its key. */
const withPoint =
  (field: string, respond: (point: ChargePoint, call: Call, station: Station) => Envelope) =>
  (call: Call) => {
    // The query wins over the form. Parameter names are case-sensitive, so the "uid" and "uId" of
    // the sticker operations are two different fields. If neither place has the field, null
    // matches no point and the call is refused.
    const uid = call.query.get(field) ?? call.form.get(field);
    const found = call.world
      .use(business)
      .allPoints()
      .find(({ site, point }) => site.owner === call.user.email && point.uid === uid);
    return found ? respond(found.point, call, found.station) : refuse('Diesen Ladepunkt gibt es nicht.');
  };

operation(
  'changeChargePoint',
  withPoint('chargePointId', (point, { form }) => {
    // An unknown or absent type becomes undefined and the point keeps its old one. The other
    // fields have no such fallback: left out, they switch roaming off and empty the parking space
    // and position, so a caller must send them all.
    const adHocType = (['free', 'standard', 'none'] as const).find((type) => type === form.get('adHocType'));
    const parkingSpaceNumbers = form.get('parkingSpaceNumbers') ?? '';
    // Stands before the first assignment, so a refused form changes nothing on the point.
    if (parkingSpaceNumbers.length > 20)
      return refuse('Die Parkplatznummer darf höchstens 20 Zeichen haben.');
    point.inRoaming = form.get('inRoaming') === '1';
    point.adHocType = adHocType ?? point.adHocType;
    point.parkingSpaceNumbers = parkingSpaceNumbers;
    point.position = form.get('position') ?? '';
    return { success: true };
  }),
  contractPost,
);

/** The charging points that wait for their sticker. */
const blinking = () => new Set<ChargePoint>();

operation(
  'registerEmobilitySticker',
  withPoint('uid', (point, { world }, station) => {
    if (!world.use(business).isReachable(station)) return refuse('Der Ladepunkt ist nicht erreichbar.');
    // The set holds the point object itself, which the confirming call gets again from `business`.
    // Registering twice makes no difference.
    world.use(blinking).add(point);
    return { success: true };
  }),
  contractPost,
);

operation(
  'confirmEmobilitySticker',
  withPoint('uId', (point, { world, query }) => {
    const shortId = query.get('shortId') ?? '';
    if (!world.use(blinking).has(point)) return refuse('Bitte beginnen Sie die Registrierung von vorn.');
    if (!/^[a-z\d]{4,12}$/i.test(shortId)) return refuse('Diesen Aufkleber kennen wir nicht.');
    const holder = world.use(business).findSticker(shortId);
    // A point may confirm the sticker it already has. Two points with one short id must not exist,
    // since `findSticker` returns just the first it meets.
    if (holder && holder !== point)
      return refuse('Dieser Aufkleber gehört schon zu einem anderen Ladepunkt.');
    point.shortId = shortId;
    return { success: true, messageLocalized: 'Der Aufkleber wurde registriert.' };
  }),
  contractPost,
);
