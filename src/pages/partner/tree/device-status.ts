import { ConnectorStatus } from '@models/connector-enums';

/** Devices spell their states in many ways. Nothing for one that is none of a connector's. */
export const toConnectorStatus = (status?: string | null) =>
  Object.values(ConnectorStatus).find((known) => known === status?.toUpperCase());

/** Which states share a colour; "passing" ones lie between free and busy. */
const tones = {
  free: ['AVAILABLE', 'ONLINE', 'ACTIVE', 'DEMO'],
  busy: ['CHARGING', 'OCCUPIED', 'BESETZT', 'BLOCKED', 'RESERVED', 'SUSPENDEDEV', 'SUSPENDEDEVSE'],
  fault: ['FAULTED', 'UNAVAILABLE'],
  passing: ['PREPARING', 'FINISHING'],
};

/** A style class of tones.css. */
export const toneOf = (status?: string | null) =>
  Object.entries(tones).find(([, states]) => states.includes(status?.toUpperCase() ?? ''))?.[0] ?? 'other';

/** How many charging points are in each state that occurs, in the order of the states' priority. */
export function sumStatuses(evses: readonly { readonly status?: string | null }[]) {
  const statuses = evses.map(({ status }) => toConnectorStatus(status) ?? ConnectorStatus.Unknown);
  return Object.values(ConnectorStatus)
    .map((statusName) => ({ statusName, counter: statuses.filter((status) => status === statusName).length }))
    .filter(({ counter }) => counter);
}
