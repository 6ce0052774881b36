import type { ConnectorStandard, ConnectorStatus } from '../../src/models/connector-enums.ts';
import { addressAt } from '../places.ts';
import type { Site, SiteData } from './business.ts';

export type Plugs = readonly (readonly [standard: ConnectorStandard, power: number])[];

/** Stations of one kind behind one controller, or without any. */
interface Group {
  readonly controller?: string;
  readonly isOffline?: boolean;
  readonly stations: number;
  readonly points?: number;
  readonly plugs?: Plugs;
  /** Its first charging points stay in these states; at the others people come and go. */
  readonly states?: readonly ConnectorStatus[];
  /** So many of the first have no sticker. */
  readonly bare?: number;
}

interface Plan extends Pick<Site, 'data' | 'tariffZones' | 'servicePartnerId'> {
  readonly groups: readonly Group[];
}

export const demoPartner = 'standort@demo.example';

/** At the house that the demo map has there. */
function at(name: string, lat: number, lng: number, directions = ''): SiteData {
  const { street, houseNumber, town, latitude, longitude } = addressAt(lat, lng)!;
  return {
    name,
    operatorName: 'Hoogland Parken & Laden GmbH',
    address: `${street} ${houseNumber}`,
    postal_code: town.postalCode,
    city: town.name,
    country: town.country,
    coordinates: { latitude, longitude },
    directions,
  };
}

const slow: Plugs = [['IEC_62196_T2', 11]];
const fast: Plugs = [
  ['IEC_62196_T2_COMBO', 150],
  ['CHADEMO', 50],
];

/** What the site partner of the demo accounts runs. The first location has a little of everything. */
export const demoSites: readonly Plan[] = [
  {
    data: at('Hotel Rheinblick', 50.9412, 6.9605, 'Im Hof, links von der Einfahrt'),
    tariffZones: [1, 3, 11],
    servicePartnerId: '1',
    groups: [
      {
        controller: 'Innenhof',
        stations: 2,
        states: ['AVAILABLE', 'AVAILABLE', 'CHARGING', 'FAULTED'],
        bare: 1,
      },
      { stations: 1, states: ['AVAILABLE', 'AVAILABLE'], bare: 2 },
    ],
  },
  {
    data: at('Parkhaus Messe', 50.9455, 6.981, 'Ebenen 1 bis 5, jeweils am Aufzug'),
    tariffZones: [1, 11],
    servicePartnerId: '1',
    groups: [1, 2, 3, 4, 5].map((level) => ({
      controller: `Ebene ${level}`,
      stations: 10,
      plugs: slow,
      states: level === 2 ? ['AVAILABLE', 'FAULTED'] : [],
      bare: level === 5 ? 4 : 0,
    })),
  },
  {
    data: at('Ladepark Südstadt', 50.9195, 6.9602, 'Hinter der Waschstraße'),
    tariffZones: [2, 12],
    servicePartnerId: '2',
    groups: [{ controller: 'Trafostation', stations: 3, plugs: fast }],
  },
  {
    data: at('Baumarkt Ehrenfeld', 50.9518, 6.9165, 'Neben dem Gartencenter'),
    tariffZones: [1, 11],
    groups: [
      { controller: 'Kundenparkplatz', stations: 3 },
      { controller: 'Warenannahme', stations: 1, points: 1, isOffline: true },
    ],
  },
  {
    data: at('Ärztehaus Lindenthal', 50.9283, 6.9195),
    tariffZones: [1],
    servicePartnerId: '2',
    groups: [{ controller: 'Tiefgarage', stations: 4, points: 1, plugs: slow, states: ['RESERVED'] }],
  },
  // The map goes to the device, which tests and demonstrations place in Leipzig.
  {
    data: at('Sportforum Leipzig', 51.3442, 12.3637, 'Am Vereinsheim'),
    tariffZones: [1, 11],
    groups: [{ controller: 'Vereinsheim', stations: 2 }],
  },
  { data: at('Bürohaus am Hafen', 50.9265, 6.9655), tariffZones: [1], groups: [] },
];
