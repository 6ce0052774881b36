import type { ConnectorStandard, ConnectorStatus } from '../src/models/connector-enums.ts';
import type { VehicleType } from '../src/models/location-enums.ts';
import type { Period } from '../src/models/periods.ts';
import type { ConnectorRow, EvseRow, LocationRow } from '../src/models/station-rows.ts';
import { distance, spotOf } from './map/land/ground.ts';
import { addressAt, towns } from './places.ts';
import { type Region, regions, streets, type Town } from './regions.ts';

type Plug = readonly [standard: ConnectorStandard, power: number | null];

/** A charging point without its state, which belongs to a world. */
export interface Point extends Omit<EvseRow, 'status' | 'connectors'> {
  readonly connectors: readonly Omit<ConnectorRow, 'status'>[];
  /** Its state until somebody charges there; without one, people come and go. */
  readonly status?: ConnectorStatus;
}

export interface Location extends Omit<LocationRow, 'evses'> {
  readonly coordinates: { readonly latitude: number; readonly longitude: number };
  readonly evses: readonly Point[];
}

interface Site {
  readonly name?: string;
  readonly points: number;
  readonly plugs: readonly Plug[];
  readonly hours?: readonly Period[];
  readonly directions?: string;
  readonly vehicle?: VehicleType;
  /** How many of a hundred sites are of this kind. */
  readonly share: number;
}

const daily = (period_begin: string, period_end: string, days = 7): Period[] =>
  Array.from({ length: days }, (_, day) => ({ weekday: day + 1, period_begin, period_end }));

const type2 = (power: number): Plug => ['IEC_62196_T2', power];
const ccs = (power: number): Plug => ['IEC_62196_T2_COMBO', power];

const sites: readonly Site[] = [
  { share: 46, points: 2, plugs: [type2(22)] },
  {
    share: 8,
    name: 'P+R Bahnhof',
    points: 4,
    plugs: [type2(22)],
    directions: 'Am Ende der Buswendeschleife',
  },
  {
    share: 9,
    name: 'Parkhaus Zentrum',
    points: 6,
    plugs: [type2(11)],
    hours: daily('06:00:00', '23:00:00'),
    directions: 'Ebene 1, gleich nach der Schranke rechts',
  },
  {
    share: 12,
    name: 'Einkaufszentrum',
    points: 1,
    plugs: [ccs(50), ['CHADEMO', 50], type2(43)],
    hours: daily('07:00:00', '21:00:00', 6),
  },
  { share: 7, name: 'Ladepark', points: 6, plugs: [ccs(300)], directions: 'Hinter der Waschstraße' },
  { share: 4, name: 'Autohof', points: 4, plugs: [ccs(150), ['CHADEMO', 50]] },
  { share: 5, name: 'Hotel am Park', points: 2, plugs: [type2(11), ['DOMESTIC_F', 3.7]] },
  { share: 3, name: 'Stellplatz am See', points: 4, plugs: [['IEC_60309_2_single_16', 3.7]] },
  {
    share: 2,
    name: 'Festplatz',
    points: 2,
    plugs: [
      ['IEC_60309_2_three_32', 22],
      ['IEC_60309_2_three_16', 11],
    ],
  },
  { share: 2, name: 'Fahrradstation', points: 3, plugs: [['DOMESTIC_F', 2.3]], vehicle: 'two_wheeled' },
  { share: 1, name: 'Busdepot', points: 3, plugs: [ccs(350)], vehicle: 'omnibus' },
  {
    share: 1,
    name: 'Anleger',
    points: 2,
    plugs: [
      ['IEC_80005_3', 250],
      ['IEC_60309_2_three_128', 87],
    ],
    vehicle: 'shorepower',
  },
];

export const operators: Readonly<Record<string, { readonly name: string; readonly hotline: string }>> = {
  ORV: { name: 'Orvanta Ladeverbund', hotline: '+49 800 5550101' },
  VEL: { name: 'Velmara Mobilität GmbH', hotline: '+49 800 5550102' },
  QUI: { name: 'Quillon Energie GmbH', hotline: '+49 800 5550103' },
  FLA: { name: 'Fernlader', hotline: '+49 800 5550104' },
  SNO: { name: 'Stromnomaden', hotline: '+49 800 5550105' },
};

const bothWays = ['REMOTE_START_STOP_CAPABLE', 'RFID_READER'];

/** The same numbers between 0 and 1 at every start. */
function dice(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** One of several, each as often as its weight says. */
function draw<T>(roll: () => number, all: readonly T[], weightOf: (one: T) => number): T {
  let rest = roll() * all.reduce((sum, one) => sum + weightOf(one), 0);
  return all.find((one) => (rest -= weightOf(one)) < 0) ?? all[0];
}

interface Plan {
  readonly number: number;
  readonly operator: string;
  readonly roaming: boolean;
  readonly town: Town;
  readonly at: { readonly latitude: number; readonly longitude: number };
  readonly address: string;
  readonly site: Site;
  readonly point?: Partial<Point> & { readonly tariff?: string | null };
}

function build({ number, operator, roaming, town, at, address, site, point = {} }: Plan): Location {
  const isFast = site.plugs.some(([standard]) => standard === 'IEC_62196_T2_COMBO');
  const { tariff = roaming ? 'roaming' : isFast ? 'fast' : number % 3 ? 'normal' : 'city', ...fields } =
    point;
  return {
    id: number,
    locationId: number,
    name: site.name ? `${site.name} ${town.name}` : address,
    address,
    postal_code: town.postalCode,
    city: town.name,
    country: town.country,
    coordinates: at,
    operator: { id: operator, operatorId: operator, ...operators[operator] },
    operatorId: operator,
    owner: number % 4 ? `Stadt ${town.name}` : operators[operator].name,
    opening_times: { twentyfourseven: !site.hours, regular_hours: site.hours ?? [] },
    directions: site.directions ?? '',
    roaming,
    tariffZones: [roaming ? 3 : isFast ? 2 : 1],
    evses: Array.from({ length: site.points }, (_, at) => ({
      id: `DE*${operator}*E${number}*${at + 1}`,
      uid: `${number}${at + 1}`,
      capabilities: bothWays,
      vehicle_type: site.vehicle ?? 'four_wheeled',
      roaming,
      connectors: site.plugs.map(([standard, max_power]) => ({ standard, max_power, tariff_id: tariff })),
      ...fields,
    })),
  };
}

/** Lays a region's locations out like the seeds of a sunflower, so that they keep their distance from each other. */
function settle(
  { operator, firstNumber, towns }: Region,
  countOf: (town: Town) => number,
  findAddress: typeof addressOn = addressOn,
): Location[] {
  const roll = dice(firstNumber);
  let number = firstNumber;
  return towns.flatMap((town) =>
    Array.from({ length: countOf(town) }, (_, index) => {
      const roaming = roll() < 0.2;
      // Closer in the middle, further apart towards the edge; a degree of latitude is 111 km.
      const distance = (((index + roll()) / countOf(town)) ** 0.8 * Math.sqrt(town.size) * 0.4) / 111;
      const direction = index * 2.4 + roll();
      const at = {
        latitude: round(town.lat + distance * Math.cos(direction)),
        longitude: round(town.lng + (distance * Math.sin(direction)) / Math.cos((town.lat * Math.PI) / 180)),
      };
      return build({
        number: number++,
        operator: roaming ? (roll() < 0.5 ? 'FLA' : 'SNO') : operator,
        roaming,
        town,
        at,
        address: findAddress(
          at,
          `${streets[Math.floor(roll() * streets.length)]} ${1 + Math.floor(roll() * 120)}`,
        ),
        site: draw(roll, sites, ({ share }) => share),
        point: oddity(roll()),
      });
    }),
  );
}

/** The house that the demo map has there, or another address where it has none. */
function addressOn({ latitude, longitude }: Plan['at'], other: string): string {
  const house = addressAt(latitude, longitude);
  return house ? `${house.street} ${house.houseNumber}` : other;
}

const round = (degrees: number) => Math.round(degrees * 1e5) / 1e5;

/** Few points in a hundred differ from the others in one way. */
function oddity(chance: number): Plan['point'] {
  if (chance < 0.03) return { status: 'FAULTED' };
  if (chance < 0.04) return { status: 'INOPERATIVE' };
  if (chance < 0.05) return { status: 'UNKNOWN' };
  if (chance < 0.06) return { status: 'PLANNED' };
  if (chance < 0.09) return { capabilities: ['RFID_READER'] };
  if (chance < 0.1) return { capabilities: undefined };
  if (chance < 0.12) return { tariff: null };
  return {};
}

/** Charging points that always behave the same, for tests and for those who want to see one certain thing. */
export const examples = {
  free: 'DE*QUI*E1*1',
  cardOnly: 'DE*QUI*E2*1',
  noCapabilities: 'DE*QUI*E3*1',
  noTariff: 'DE*QUI*E4*1',
  freeOfCharge: 'DE*QUI*E5*1',
  roaming: 'DE*FLA*E6*1',
  closedAtNight: 'DE*QUI*E7*1',
  faulted: 'DE*QUI*E8*1',
  /** Its tariff can't be found. */
  lostTariff: 'DE*QUI*E9*1',
  fast: 'DE*QUI*E10*1',
  /** The driver who is already charging at the start does so here. */
  inUse: 'DE*QUI*E11*1',
  refusesStart: 'DE*QUI*E12*1',
  /** Accepts a start, and that is all. */
  neverBegins: 'DE*QUI*E13*1',
  /** Begins after the app has given up waiting. */
  beginsLate: 'DE*QUI*E14*1',
  refusesStop: 'DE*QUI*E15*1',
} as const;

const exampleSites: Readonly<Record<keyof typeof examples, Pick<Plan, 'point'> & Partial<Site>>> = {
  free: {},
  cardOnly: { point: { capabilities: ['RFID_READER'] } },
  noCapabilities: { point: { capabilities: undefined } },
  noTariff: { point: { tariff: null } },
  freeOfCharge: { point: { tariff: 'free' } },
  roaming: {},
  closedAtNight: { name: 'Parkhaus Rathaus', hours: daily('06:00:00', '23:00:00') },
  faulted: { point: { status: 'FAULTED' } },
  lostTariff: { point: { tariff: 'lost' } },
  fast: { name: 'Ladepark Mitte', plugs: [ccs(150), ['CHADEMO', 50], type2(43)] },
  inUse: { point: { status: 'CHARGING' } },
  refusesStart: {},
  neverBegins: {},
  beginsLate: {},
  refusesStop: {},
};

/** They stand around the market of the first edition's town. */
const exampleLocations = Object.entries(examples).map(([kind, id], at) => {
  const { point, ...site } = exampleSites[kind as keyof typeof examples];
  const [, operator] = id.split('*');
  return build({
    number: at + 1,
    operator,
    roaming: operator !== 'QUI',
    town: regions.at(-1)!.towns[0],
    // On a spiral, each about 110 m further out: in a row their markers would overlap.
    at: {
      latitude: round(51.3385 + at * 0.001 * Math.sin(at * 2.4)),
      longitude: round(12.366 - at * 0.0016 * Math.cos(at * 2.4)),
    },
    address: `Ladestraße ${at + 1}`,
    site: { share: 0, points: 2, plugs: [type2(22)], ...site },
    point: { status: 'AVAILABLE', ...point },
  });
});

const regional = [
  ...exampleLocations,
  ...regions.flatMap((region) =>
    settle(region, ({ size }) => Math.max(1, Math.floor(Math.sqrt(size) * 0.4))),
  ),
];

const regionalTowns = new Set(regions.flatMap(({ towns }) => towns).map(({ name }) => name));

/** Where a search for the town would lead to an empty map. */
const emptyTowns = towns
  .filter(
    ({ name, country, population }) => regionalTowns.has(name) || (country === 'DE' && population >= 20_000),
  )
  .filter(({ spot }) =>
    regional.every(
      ({ coordinates: { latitude, longitude } }) => distance(spot, spotOf(latitude, longitude)) > 500,
    ),
  );

export const locations: readonly Location[] = [
  ...regional,
  ...settle(
    {
      operator: 'ORV',
      firstNumber: 40_001,
      // So small that both stand in the middle.
      towns: emptyTowns.map((town) => ({ ...town, lat: town.latitude, lng: town.longitude, size: 1 })),
    },
    () => 2,
  ),
];

/** Thousands more around the examples, for benchmarks and long lists. Only a crowded world lists them. */
export const crowd: readonly Location[] = settle(
  { ...regions.at(-1)!, firstNumber: 20_001 },
  ({ size }) => Math.round(size * 3.6),
  (_, anyAddress) => anyAddress,
);
