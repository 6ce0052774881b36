/*
 * Turns the user's devices into data for two pie charts, one of charging points and one of
 * controllers. Both operations take the devices at locations run under the user's e-mail address,
 * map each to a state name and leave counting, colouring and sorting to `report`. A charging
 * point's state is asked of `stations`, while a controller's follows from the world's clock at the
 * moment of the call.
 */
import { stations } from '../locations.ts';
import { contractGet, type Envelope, operation } from '../rest.ts';
import { business } from './business.ts';

const colors: Readonly<Record<string, string>> = {
  AVAILABLE: '#147a3d',
  Online: '#147a3d',
  CHARGING: '#1f5fae',
  OCCUPIED: '#6a9bd8',
  FINISHING: '#6f4bb3',
  RESERVED: '#d98a00',
  FAULTED: '#b3261e',
  Offline: '#b3261e',
};

/** Counts the states, the most frequent first. */
function report(name: string, states: readonly string[]): Envelope {
  if (!states.length)
    return {
      success: true,
      data: [],
      messageLocalized: 'Keine Werte für die angegebenen Parameter gefunden.',
    };
  // `length` is taken from each group's array, so it is the count: A, B, A gives A with 2, then B
  // with 1. Equal counts stay in order of first appearance, because the sort is stable.
  const data = [...Map.groupBy(states, (state) => state)]
    .map(([name, { length }]) => ({ name, y: length, color: colors[name] ?? '#8a9691' }))
    .sort((a, b) => b.y - a.y);
  return { success: true, data: [{ type: 'pie', name, data }] };
}

operation(
  'getChargePointStatusesForContract',
  ({ world, user }) => {
    const points = world
      .use(business)
      .allPoints()
      .filter(({ site }) => site.owner === user.email);
    return report(
      'Ladepunkte',
      points.map(({ point }) => world.use(stations).statusOf(point)),
    );
  },
  contractGet,
);

operation(
  'getControllerStatusesForContract',
  ({ world, user }) => {
    const { sitesOf, isOnline } = world.use(business);
    const controllers = sitesOf(user.email).flatMap((site) => site.controllers);
    return report(
      'Steuergeräte',
      controllers.map((controller) => (isOnline(controller) ? 'Online' : 'Offline')),
    );
  },
  contractGet,
);
