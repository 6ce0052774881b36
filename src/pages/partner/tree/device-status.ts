import { ConnectorStatus } from '@models/connector-enums';

/** Devices spell their states in many ways. Nothing for one that is none of a connector's. */
export const toConnectorStatus = (status?: string | null) =>
  Object.values(ConnectorStatus).find((known) => known === status?.toUpperCase());

/** The colour of each spelling; "passing" is a state between free and busy. */
type Tones = Readonly<Record<'free' | 'busy' | 'fault' | 'passing', readonly string[]>>;

const passing = ['Preparing', 'Finishing', 'preparing', 'finishing'];

const pillTones: Tones = {
  free: ['AVAILABLE', 'Available', 'available', 'Online', 'active', 'demo'],
  busy: [
    ...['Charging', 'charging', 'OCCUPIED', 'Occupied', 'occupied', 'Besetzt', 'Blocked', 'blocked'],
    ...['SuspendedEV', 'SuspendedEv', 'suspendedev'],
    ...['SuspendedEVSE', 'SuspendedEvse', 'Suspendedevse', 'suspendedevse'],
  ],
  fault: ['FAULTED', 'Faulted', 'faulted', 'Unavailable', 'unavailable'],
  passing,
};

const dotTones: Tones = {
  free: ['AVAILABLE', 'Available'],
  busy: ['CHARGING', 'Charging', 'OCCUPIED', 'Occupied', 'RESERVED', 'Reserved'],
  fault: ['Faulted'],
  passing,
};

const toneBy = (tones: Tones) => (status?: string | null) =>
  Object.entries(tones).find(([, spellings]) => spellings.includes(status ?? ''))?.[0] ?? 'other';

/** Style classes of tones.css. */
export const pillToneOf = toneBy(pillTones);
export const dotToneOf = toneBy(dotTones);

/** How many charging points are in each state that occurs, in the order of the states' priority. */
export function sumStatuses(evses: readonly { readonly status?: string | null }[]) {
  const statuses = evses.map(({ status }) => toConnectorStatus(status) ?? ConnectorStatus.Unknown);
  return Object.values(ConnectorStatus)
    .map((statusName) => ({ statusName, counter: statuses.filter((status) => status === statusName).length }))
    .filter(({ counter }) => counter);
}
