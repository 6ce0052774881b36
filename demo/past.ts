/**
 * What the demo accounts have charged in the last two years. The past moves with the calendar in such a way that each
 * session keeps its id and its price, and each billed month its sessions, whatever the day and the hour.
 */
import { day, fromWallTime, hour, minute, toWallTime } from './calendar.ts';
import { partnerLocations } from './locations.ts';
import type { Place, Session } from './sessions.ts';
import { examples, type Location, locations } from './stations.ts';

const billedMonths = 24;

/** A month is billed so many days after its end. Everybody has charged on each of the last days. */
const recentDays = 3;

/** Owns the sessions of drivers who have no demo account. */
export const guest = 'gast@demo.example';

/** Where and how often somebody charges. */
interface Habit {
  readonly owner: string;
  /** Id of the newest session; the older ones count down from it. */
  readonly newest: number;
  readonly perMonth: number;
  /** Visited in turn, from the newest session backwards. */
  readonly places: readonly Place[];
}

const placesAt = (all: readonly Location[]) =>
  all.map((location) => ({ location, point: location.evses[0] }));

const tariffOf = ({ point }: Place) => point.connectors[0].tariff_id;

const favourites = [examples.fast, examples.roaming, examples.free].flatMap((id) =>
  placesAt(locations).filter(({ point }) => point.id === id),
);

const onTheRoad = placesAt(locations)
  .filter(({ location, point }) => location.operatorId !== 'VEL' && point.vehicle_type === 'four_wheeled')
  .filter((_, at) => at > 15 && at % 3 === 0);

/** Mostly the same few charging points, and now and then another. */
const rounds = onTheRoad.slice(0, 20).flatMap((place) => [...favourites, place]);

/** The employee's charger at home. Its price is what the employer pays back. */
export const homeCharger: Place = {
  isHome: true,
  location: { id: 0, address: 'Lindenweg 7', city: 'Lindfurt', roaming: false },
  point: {
    id: 'DE*ORV*E900*1',
    uid: '9001',
    connectors: [{ standard: 'IEC_62196_T2', max_power: 11, tariff_id: 'home' }],
  },
};

const habits: readonly Habit[] = [
  { owner: 'fahrer@demo.example', newest: 1500, perMonth: 12, places: rounds },
  { owner: 'unterwegs@demo.example', newest: 1900, perMonth: 4, places: rounds },
  { owner: 'arbeitgeber@demo.example', newest: 2200, perMonth: 3, places: rounds },
  {
    owner: 'arbeitnehmer@demo.example',
    newest: 2700,
    perMonth: 9,
    places: rounds.flatMap((place) => [homeCharger, place, homeCharger]),
  },
  { owner: guest, newest: 3500, perMonth: 21, places: placesAt(partnerLocations) },
];

/** The billed months as wall times, the newest first; `end` is the beginning of the next month. */
export function monthsBefore(now: number) {
  const due = toWallTime(now);
  due.setUTCDate(due.getUTCDate() - recentDays);
  const first = (back: number) => Date.UTC(due.getUTCFullYear(), due.getUTCMonth() - back);
  return Array.from({ length: billedMonths }, (_, back) => ({
    start: first(back + 1),
    end: first(back),
    billedOn: first(back) + recentDays * day,
  }));
}

/** The days on which somebody has charged, the newest first. They count from a month's first Monday. */
function daysOf({ perMonth }: Habit, now: number): number[] {
  const today = toWallTime(now).setUTCHours(0, 0, 0, 0);
  const billed = monthsBefore(now).flatMap(({ start }) => {
    const monday = start + ((8 - new Date(start).getUTCDay()) % 7) * day;
    return Array.from(
      { length: perMonth },
      (_, at) => monday + (21 - Math.floor((at * 22) / perMonth)) * day,
    );
  });
  return [...Array.from({ length: recentDays }, (_, at) => today - (at + 1) * day), ...billed];
}

/** Some stay for longer than the tariff lets them for free; all have left by midnight. */
function stayAt(place: Place, number: number) {
  const spread = (range: number) => ((number * 53 + 47) % range) * minute;
  if (place.isHome) return { from: 17 * hour + spread(97), lasts: 2 * hour + spread(181) };
  return {
    from: 7 * hour + ((number * 197 + 140) % 631) * minute,
    lasts: tariffOf(place) === 'fast' ? 25 * minute + spread(59) : 40 * minute + spread(251),
  };
}

export const pastSessions = (now: number): Session[] =>
  habits.flatMap((habit) =>
    daysOf(habit, now).map((midnight, number) => {
      const { owner, newest, places } = habit;
      const place = places[number % places.length];
      const { from, lasts } = stayAt(place, number);
      const time = fromWallTime(midnight + from);
      // At the full minute the next one would begin.
      const startedAt = time + 1;
      const usesApp = number % 3 === 0 && !place.isHome;
      return {
        ...place,
        id: String(newest - number),
        owner,
        key: usesApp ? { id: `app-${owner}`, name: 'Lade-App' } : { id: `card-${owner}`, name: 'Ladekarte' },
        evseId: place.point.id,
        orderedAt: startedAt,
        startedAt,
        completedAt: time + lasts,
        meterStart: (newest - number) * 46_507,
        readEvery: 15 * minute,
      };
    }),
  );
