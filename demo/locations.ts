/*
 * Answers the operations on charging locations: searching them, reading tariffs, assigning tariff
 * zones and taking in messages. Fixed locations are joined with those of site partners, which are
 * asked for again at each call because they belong to the world. The store made by stations()
 * knows the state of the points, and respondWith passes results through its toRow, so a status is
 * worked out when it is sent. Drivers and site partners see different lists, chosen in
 * locationsFor.
 */
import type { ConnectorStatus } from '../src/models/connector-enums.ts';
import type { LocationRow } from '../src/models/station-rows.ts';
import { distanceBetween } from '../src/core/map/distance.ts';
import type { Account } from './accounts.ts';
import { business, toLocation } from './partner/business.ts';
import { tickets } from './partner/tickets.ts';
import { type Call, contractGet, contractPost, type Envelope, operation, refuse } from './rest.ts';
import { crowd, type Location, locations, type Point } from './stations.ts';
import { adHocZones, tariffs, tariffZones } from './tariffs.ts';
import { World } from './world.ts';

const known = [...locations, ...crowd];
const byEvse = new Map(
  known.flatMap((location) => location.evses.map((point) => [point.id, { location, point }] as const)),
);

/** People come and go: each point has a rhythm of its own, and its state depends on nothing but the time. */
function usualStatus({ uid, status }: Point, now: number): ConnectorStatus {
  // A point with a status of its own does not take part in the rhythm.
  if (status) return status;
  const number = Number(uid);
  const minutes = 25 + (number % 50);
  // The position within the point's cycle, from 0 up to 1. Number 10 has a cycle of 35 minutes and
  // starts at 0.18; it charges below 0.46, so it is busy at time 0 and available 14 minutes later,
  // at 0.58. The last 0.03 of the cycle, here about a minute, is "FINISHING".
  const turn = (now / 60_000 / minutes + number * 0.618) % 1;
  if (turn < 0.3 + (number % 4) * 0.08) return 'CHARGING';
  return turn > 0.97 ? 'FINISHING' : 'AVAILABLE';
}

/** What has happened at the charging points of a world. */
export const stations = (world: World) => {
  const partners = world.use(business);
  // Overrides by id in upper case. statusOf looks them up by point.id as it stands, so the ids of
  // points must be in upper case as well.
  const statuses = new Map<string, ConnectorStatus | (() => ConnectorStatus)>();

  return {
    /** What drivers find on map and list. */
    listed: locations,
    // Adds the crowd to the list for this world only. Like toRow it uses "this", so it must be
    // called on the store and not be destructured.
    crowd() {
      this.listed = known;
    },
    /** A charging point and its location, by the id printed on it, in any case. */
    find(evseId: string): { location: Location; point: Point } | undefined {
      const id = evseId.toUpperCase();
      // Partners' points are looked up first, since they can change with the world; the rest come
      // from the fixed index.
      const site = partners.findPoint(id)?.site;
      if (!site) return byEvse.get(id);
      const location = toLocation(site);
      // The "!" relies on toLocation keeping each point that findPoint knows, under the same id.
      return { location, point: location.evses.find((point) => point.id === id)! };
    },
    statusOf(point: Point): ConnectorStatus {
      const station = partners.findPoint(point.id)?.station;
      // Comes before the overrides: a station that cannot be reached is unavailable even while its
      // point is held.
      if (station && !partners.isReachable(station)) return 'UNAVAILABLE';
      const status = statuses.get(point.id) ?? usualStatus(point, world.now());
      return typeof status === 'function' ? status() : status;
    },
    /** Holds a charging point in a state until it is freed; a function lets the state change with the time. */
    occupy: (evseId: string, status: ConnectorStatus | (() => ConnectorStatus) = 'CHARGING') =>
      void statuses.set(evseId.toUpperCase(), status),
    // Sets a state instead of deleting the entry, so a freed point stays available and does not
    // fall back into its usual rhythm.
    free: (evseId: string) => void statuses.set(evseId.toUpperCase(), 'AVAILABLE'),

    /** The location as the server lists it at this moment. */
    toRow(location: Location): LocationRow {
      // Copies at each level, because the fixed locations are shared by all worlds and must not
      // take on the status of one. The connectors repeat the status of their point.
      return {
        ...location,
        evses: location.evses.map((point) => {
          const status = this.statusOf(point);
          return {
            ...point,
            status,
            connectors: point.connectors.map((connector) => ({ ...connector, status })),
          };
        }),
      };
    },
  };
};

const forEverybody = { needsLogin: false };

/** What the site partner of the demo accounts runs when a world begins. */
export const partnerLocations = new World().use(business).publicLocations();

const withPartners = (world: World, others: readonly Location[]) => [
  ...others,
  ...world.use(business).publicLocations(),
];

function ownLocations({ world, user }: Call): readonly Location[] {
  // The annotation admits undefined because operations without a login come through here too.
  const partner: Account | undefined = user;
  return world
    .use(business)
    .sitesOf(partner?.email ?? '')
    .map((site) => toLocation(site));
}

/** Drivers see every public location, site partners their own. */
export const locationsFor = (call: Call) =>
  call.edition.clientType === 'standortpartner'
    ? ownLocations(call)
    : withPartners(call.world, call.world.use(stations).listed);

/**
 * Own locations come first, so partners also find those that are not public. The crowd is searched
 * even where the list leaves it out. The ids are compared as text, and a missing parameter matches
 * none.
 */
const findLocation = (call: Call) =>
  [...ownLocations(call), ...withPartners(call.world, known)].find(
    ({ id }) => String(id) === call.query.get('locationId'),
  );

const respondWith = ({ world }: Call, found: readonly Location[]): Envelope => ({
  success: true,
  data: found.map((location) => world.use(stations).toRow(location)),
});

function byEvseId(call: Call, evseId: string): Envelope {
  // An unknown id is no error: the answer is a success with an empty list.
  const found = call.world.use(stations).find(evseId);
  return respondWith(call, found ? [found.location] : []);
}

/**
 * Number(null) would be 0, a real coordinate. NaN makes every comparison false, so a missing
 * radius or corner finds nothing.
 */
const numberIn = (query: URLSearchParams, name: string) => Number(query.get(name) ?? NaN);

operation(
  'getEmobilityLocationsDataDetails',
  (call) => {
    const { query } = call;
    const evseId = query.get('evseId');
    // An EVSE id takes precedence over a location id, and both over the search by distance and the
    // paging below.
    if (evseId !== null) return byEvseId(call, evseId);
    if (query.has('locationId')) {
      const found = findLocation(call);
      return respondWith(call, found ? [found] : []);
    }

    let found = locationsFor(call);
    if (query.has('latitude')) {
      const here = { lat: numberIn(query, 'latitude'), lng: numberIn(query, 'longitude') };
      // The distance is worked out once per location, used for filter and order, and then dropped.
      found = found
        .map((location) => {
          const { latitude, longitude } = location.coordinates;
          return { location, distance: distanceBetween(here, { lat: latitude, lng: longitude }) };
        })
        .filter(({ distance }) => distance <= numberIn(query, 'radius'))
        .toSorted((a, b) => a.distance - b.distance)
        .map(({ location }) => location);
    }
    // Cut only after sorting, so that pages continue from near to far: offset 20 and limit 10 give
    // the 21st to the 30th. Without a limit there are at most 100.
    const offset = Number(query.get('offset') ?? 0);
    return respondWith(call, found.slice(offset, offset + Number(query.get('limit') ?? 100)));
  },
  forEverybody,
);

// An operation without a name: its URL ends after the API key, and the query names an EVSE.
operation('', (call) => byEvseId(call, call.query.get('evse') ?? ''), forEverybody);

operation(
  'getEmobilityLocationsData',
  (call) => {
    // The order of the names must match the variables: south-west latitude and longitude, then
    // north-east.
    const [south, west, north, east] = ['swlat', 'swlng', 'nelat', 'nelng'].map((name) =>
      numberIn(call.query, name),
    );
    const found = locationsFor(call).filter(
      ({ coordinates: { latitude, longitude } }) =>
        south <= latitude && latitude <= north && west <= longitude && longitude <= east,
    );
    return respondWith(call, found);
  },
  forEverybody,
);

operation('getEmobilityTariffByChargePointId', ({ world, query }) => {
  // The first connector decides the tariff for the whole point.
  const tariffId = withPartners(world, known)
    .flatMap(({ evses }) => evses)
    .find(({ uid }) => uid === query.get('chargePointId'))?.connectors[0].tariff_id;
  return { success: true, data: tariffs.filter(({ id }) => id === tariffId) };
});

const partnerZones = [...tariffZones, ...adHocZones];
operation('getEmobilityTariffZones', () => ({ success: true, data: partnerZones }), contractGet);
// Without a login the ad hoc zones are left out.
operation('getEmobilityTariffZonesNoAuth', () => ({ success: true, data: tariffZones }), {
  contexts: ['contract'],
  ...forEverybody,
});

operation(
  'changeEmobilityTariffzoneByLocationId',
  ({ form, world, user }) => {
    // Lists arrive as numbered fields: "locations[0]=12" and "locations[1]=15" give 12 and 15. The
    // bracket in the prefix keeps out names that merely begin alike.
    const idsOf = (name: string) =>
      [...form].filter(([key]) => key.startsWith(`${name}[`)).map(([, value]) => Number(value));
    const sites = idsOf('locations').map((id) => world.use(business).siteOf(user.email, id));
    const zones = idsOf('tariffZones');
    // Sites and zones are all checked before the first is changed, so a refusal leaves every site
    // as it was.
    if (!sites.every((site) => !!site)) return refuse('Dieser Standort gehört Ihnen nicht.');
    if (!zones.every((zone) => partnerZones.some(({ id }) => id === zone)))
      return refuse('Diesen Tarif gibt es nicht.');
    // The sites then share one array; changing it in place would change them all.
    for (const site of sites) site.tariffZones = zones;
    return { success: true, messageLocalized: 'Der Tarif wurde geändert.' };
  },
  contractPost,
);

/**
 * The later spread wins, so these messages need no login whatever contractPost says.
 */
const forMessages = { ...contractPost, ...forEverybody };
const maxLength = 2000; // letters

function receive(query: URLSearchParams): Envelope {
  // Exactly 2000 still passes; a missing comment counts as empty.
  return (query.get('comment') ?? '').length > maxLength
    ? refuse(`Bitte fassen Sie sich kürzer: höchstens ${maxLength} Zeichen.`)
    : { success: true };
}

operation('submitEmobilityFeedback', ({ query }) => receive(query), forMessages);

operation(
  'submitEmobilityError',
  (call) => {
    const { world, query } = call;
    const response = findLocation(call) ? receive(query) : refuse('Unbekannter Standort.');
    // At a partner's location the report becomes a ticket.
    const site = world.use(business).findSite(Number(query.get('locationId')));
    // Only an accepted report at a partner's site opens a ticket. The response is the same either
    // way.
    if (response.success && site) {
      // If no point matches, the ticket is still made, without a subject.
      const point = site.stations
        .flatMap(({ points }) => points)
        .find(({ uid }) => uid === query.get('chargePointId'));
      world.use(tickets).add(site, {
        type: query.get('type') ?? 'other',
        subject: point?.id,
        comment: query.get('comment') ?? '',
      });
    }
    return response;
  },
  forMessages,
);
