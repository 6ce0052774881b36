import type { ConnectorStatus } from '../src/models/connector-enums.ts';
import type { LocationRow } from '../src/models/station-rows.ts';
import { distanceBetween } from '../src/core/map/distance.ts';
import type { Account } from './accounts.ts';
import { type Call, type Envelope, operation, refuse } from './rest.ts';
import { crowd, type Location, locations, type Point } from './stations.ts';
import { tariffs, tariffZones } from './tariffs.ts';

const known = [...locations, ...crowd];
const byEvse = new Map(
  known.flatMap((location) => location.evses.map((point) => [point.id, { location, point }] as const)),
);
const byId = new Map(known.map((location) => [String(location.id), location]));

/** People come and go: each point has a rhythm of its own, and its state hangs on nothing but the time. */
function usualStatus({ uid, status }: Point): ConnectorStatus {
  if (status) return status;
  const number = Number(uid);
  const minutes = 25 + (number % 50);
  const turn = (Date.now() / 60_000 / minutes + number * 0.618) % 1;
  if (turn < 0.3 + (number % 4) * 0.08) return 'CHARGING';
  return turn > 0.97 ? 'FINISHING' : 'AVAILABLE';
}

/** What has happened at the charging points of a world. */
export const stations = () => {
  const statuses = new Map<string, ConnectorStatus | (() => ConnectorStatus)>();
  const zones = new Map<number, readonly number[]>();

  return {
    /** What drivers find on map and list. */
    listed: locations,
    crowd() {
      this.listed = known;
    },
    /** A charging point and its location, by the id printed on it, in any case. */
    find: (evseId: string) => byEvse.get(evseId.toUpperCase()),
    statusOf(point: Point): ConnectorStatus {
      const status = statuses.get(point.id) ?? usualStatus(point);
      return typeof status === 'function' ? status() : status;
    },
    /** Holds a charging point in a state until it is freed; a function lets the state change with the time. */
    occupy: (evseId: string, status: ConnectorStatus | (() => ConnectorStatus) = 'CHARGING') =>
      void statuses.set(evseId.toUpperCase(), status),
    free: (evseId: string) => void statuses.set(evseId.toUpperCase(), 'AVAILABLE'),
    setZones: (id: number, tariffZones: readonly number[]) => void zones.set(id, tariffZones),

    /** The location as the server lists it at this moment. */
    toRow(location: Location): LocationRow {
      return {
        ...location,
        tariffZones: zones.get(location.id) ?? location.tariffZones,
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

/** What the site partner of the demo accounts runs. */
export const partnerLocations = locations.filter(({ operatorId }) => operatorId === 'VEL').slice(0, 12);

/** Drivers see every location, site partners their own. */
export function locationsFor({ edition, user, world }: Call): readonly Location[] {
  if (edition.clientType !== 'standortpartner') return world.use(stations).listed;
  const partner: Account | undefined = user;
  return partner?.contract['type'] === 'non_commodity' ? partnerLocations : [];
}

const answerWith = ({ world }: Call, found: readonly Location[]): Envelope => ({
  success: true,
  data: found.map((location) => world.use(stations).toRow(location)),
});

function byEvseId(call: Call, evseId: string): Envelope {
  const found = call.world.use(stations).find(evseId);
  return answerWith(call, found ? [found.location] : []);
}

const numberIn = (query: URLSearchParams, name: string) => Number(query.get(name) ?? NaN);

operation(
  'getEmobilityLocationsDataDetails',
  (call) => {
    const { query } = call;
    const [evseId, locationId] = [query.get('evseId'), query.get('locationId')];
    if (evseId !== null) return byEvseId(call, evseId);
    if (locationId !== null) {
      const found = byId.get(locationId);
      return answerWith(call, found ? [found] : []);
    }

    let found = locationsFor(call);
    if (query.has('latitude')) {
      const here = { lat: numberIn(query, 'latitude'), lng: numberIn(query, 'longitude') };
      found = found
        .map((location) => {
          const { latitude, longitude } = location.coordinates;
          return { location, distance: distanceBetween(here, { lat: latitude, lng: longitude }) };
        })
        .filter(({ distance }) => distance <= numberIn(query, 'radius'))
        .toSorted((a, b) => a.distance - b.distance)
        .map(({ location }) => location);
    }
    const offset = Number(query.get('offset') ?? 0);
    return answerWith(call, found.slice(offset, offset + Number(query.get('limit') ?? 100)));
  },
  forEverybody,
);

// The address of the API alone, with an EVSE in its query.
operation('', (call) => byEvseId(call, call.query.get('evse') ?? ''), forEverybody);

operation(
  'getEmobilityLocationsData',
  (call) => {
    const [south, west, north, east] = ['swlat', 'swlng', 'nelat', 'nelng'].map((name) =>
      numberIn(call.query, name),
    );
    const found = locationsFor(call).filter(
      ({ coordinates: { latitude, longitude } }) =>
        south <= latitude && latitude <= north && west <= longitude && longitude <= east,
    );
    return answerWith(call, found);
  },
  forEverybody,
);

const byUid = new Map(known.flatMap(({ evses }) => evses.map((point) => [point.uid, point])));

operation('getEmobilityTariffByChargePointId', ({ query }) => {
  const tariffId = byUid.get(query.get('chargePointId') ?? '')?.connectors[0].tariff_id;
  return { success: true, data: tariffs.filter(({ id }) => id === tariffId) };
});

const zoneAnswer = () => ({ success: true, data: tariffZones });
operation('getEmobilityTariffZones', zoneAnswer, { contexts: ['contract'] });
operation('getEmobilityTariffZonesNoAuth', zoneAnswer, { contexts: ['contract'], ...forEverybody });

operation(
  'changeEmobilityTariffzoneByLocationId',
  (call) => {
    const { form, world } = call;
    const idsOf = (name: string) =>
      [...form].filter(([key]) => key.startsWith(`${name}[`)).map(([, value]) => Number(value));
    const chosen = idsOf('locations');
    if (!chosen.every((id) => locationsFor(call).some((location) => location.id === id)))
      return refuse('Dieser Standort gehört Ihnen nicht.');
    for (const id of chosen) world.use(stations).setZones(id, idsOf('tariffZones'));
    return { success: true, messageLocalized: 'Der Tarif wurde geändert.' };
  },
  { method: 'POST', contexts: ['contract'] },
);

const forMessages = { method: 'POST', contexts: ['contract'], ...forEverybody } as const;
const maxLength = 2000; // letters

function receive(query: URLSearchParams): Envelope {
  return (query.get('comment') ?? '').length > maxLength
    ? refuse(`Bitte fassen Sie sich kürzer: höchstens ${maxLength} Zeichen.`)
    : { success: true };
}

operation('submitEmobilityFeedback', ({ query }) => receive(query), forMessages);

operation(
  'submitEmobilityError',
  ({ query }) => (byId.has(query.get('locationId') ?? '') ? receive(query) : refuse('Unbekannter Standort.')),
  forMessages,
);
