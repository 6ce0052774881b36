import { costs, sumOfPrices } from './billing.ts';
import { day, fromWallTime, hour, minute, second } from './calendar.ts';
import { partnerLocations, stations } from './locations.ts';
import { guest, monthsBefore, pastSessions } from './past.ts';
import { examples, type Location, type Point } from './stations.ts';
import type { World } from './world.ts';

/** What a car takes before it is full, in kWh. */
const battery = 45;

/** The card or the app that has started a session. */
interface Key {
  readonly id: string;
  readonly name: string;
}

interface Start {
  /** E-mail address of the account that charges. */
  readonly owner: string;
  readonly key: Key;
  readonly evseId: string;
}

/** Where a car charges. */
export interface Place {
  readonly location: Pick<Location, 'id' | 'address' | 'city' | 'roaming'>;
  readonly point: Point;
  /** An employee's charger at home. */
  readonly isHome?: boolean;
}

/** A charging session. What it has come to is worked out from the time at each request. */
export interface Session extends Start, Place {
  readonly id: string;
  /** When the server has accepted the start. */
  readonly orderedAt: number;
  /** When the charging point begins; infinite when it never does. */
  readonly startedAt: number;
  completedAt: number;
  /** Meter value in Wh. */
  readonly meterStart: number;
  /** Milliseconds between two readings of the meter. */
  readonly readEvery: number;
}

/** How long charging points take, where they differ from the others. */
const beginsAfter: Readonly<Record<string, number>> = {
  [examples.neverBegins]: Infinity,
  [examples.beginsLate]: 150 * second,
};

/** Then the car is full, and its driver pulls the plug. */
const longest = 6 * hour;

/** How long a charging point takes to end a session. */
export const stopsAfter = 20 * second;

/** A charging point waits so long for a car, then it is free again. */
const patience = 180 * second;

const reservedFor = 10 * minute;

function energyAfter(time: number, { connectors }: Point): number {
  const power = Math.min(connectors[0].max_power ?? 3.7, connectors[0].standard.endsWith('COMBO') ? 140 : 11);
  return 1000 * battery * (1 - Math.exp((-power * time) / hour / battery));
}

/** The readings of the meter until a moment; a session that has ended has a last one at its end. */
export function readingsOf(session: Session, now: number) {
  const { startedAt, completedAt, readEvery, meterStart, point } = session;
  const end = Math.min(now, completedAt);
  const times = Array.from(
    { length: Math.floor((end - startedAt) / readEvery) + 1 },
    (_, at) => startedAt + at * readEvery,
  );
  if (end === completedAt && times.at(-1) !== end) times.push(end);
  return times.map((time) => ({
    time,
    value: Math.round(meterStart + energyAfter(time - startedAt, point)),
  }));
}

/** What the session costs in the end, or until a moment as far as the meter has told. */
export function billOf(session: Session, now = Infinity) {
  const energy = readingsOf(session, now).at(-1)!.value - session.meterStart;
  return costs(session.point, session.startedAt, Math.min(now, session.completedAt), energy / 1000);
}

/** What finished sessions come to together: net, taxes and gross in euros, and the energy in kWh. */
export function totalOf(all: readonly Session[]) {
  const bills = all.map((session) => billOf(session).invoice);
  const energy = bills.reduce((sum, { usagePrice }) => sum + usagePrice.usage, 0);
  return { ...sumOfPrices(bills.map(({ price }) => price)), energy: Math.round(energy * 1000) / 1000 };
}

const toDay = (wallTime: number) => new Date(wallTime).toISOString().slice(0, 10);

/**
 * An account's months that have been billed, the newest first, with their days as "YYYY-MM-DD". An invoice lists the
 * `public` sessions of a month, an employer pays back those at `home`. A month without any is left out.
 */
export function billedMonthsOf(world: World, owner: string, where: 'public' | 'home' = 'public') {
  const own = world
    .use(sessions)
    .of(owner)
    .filter(({ isHome = false }) => isHome === (where === 'home'));
  return monthsBefore(world.now())
    .map(({ start, end, billedOn }) => ({
      firstDay: toDay(start),
      lastDay: toDay(end - day),
      billedOn: toDay(billedOn),
      sessions: own.filter(
        ({ startedAt }) => fromWallTime(start) <= startedAt && startedAt < fromWallTime(end),
      ),
    }))
    .filter((month) => month.sessions.length);
}

/** The charging sessions of a world. */
export const sessions = (world: World) => {
  const all = pastSessions(world.now());
  let count = 0;
  /** The key that each charging point was last reserved for. */
  const reservations = new Map<string, string>();
  const add = (start: Start, startedAt: number, orderedAt = startedAt) => {
    const { location, point } = world.use(stations).find(start.evseId)!;
    const session: Session = {
      ...start,
      id: String(4711 + count),
      evseId: point.id,
      location,
      point,
      orderedAt,
      startedAt,
      completedAt: startedAt + longest,
      readEvery: minute,
      meterStart: 1_189_065 + 7919 * count++,
    };
    all.push(session);
    world.use(stations).occupy(session.evseId, () => {
      const now = world.now();
      if (now < session.startedAt) return now < session.orderedAt + patience ? 'PREPARING' : 'AVAILABLE';
      if (now < session.completedAt) return 'CHARGING';
      return now < session.completedAt + 30 * second ? 'FINISHING' : 'AVAILABLE';
    });
    return session;
  };

  // Who is charging when the world begins.
  for (const [owner, evseId] of [
    ['unterwegs@demo.example', examples.inUse],
    [guest, partnerLocations.at(-1)!.evses.at(-1)!.id],
  ]) {
    add({ owner, key: { id: `app-${owner}`, name: 'Lade-App' }, evseId }, world.now() - 25 * minute);
  }

  /** Those that the server knows of, the newest first. */
  const where = (matches: (session: Session) => boolean) =>
    all
      .filter((session) => matches(session) && session.startedAt <= world.now())
      .toSorted((a, b) => b.startedAt - a.startedAt);

  return {
    where,
    of: (owner: string) => where((session) => session.owner === owner),
    start: (start: Start) => add(start, world.now() + (beginsAfter[start.evseId] ?? 6 * second), world.now()),
    reserve(evseId: string, keyId: string): void {
      const end = world.now() + reservedFor;
      reservations.set(evseId.toUpperCase(), keyId);
      world.use(stations).occupy(evseId, () => (world.now() < end ? 'RESERVED' : 'AVAILABLE'));
    },
    isReservedFor: (evseId: string, keyId: string) => reservations.get(evseId.toUpperCase()) === keyId,
    stop: (session: Session) => void (session.completedAt = world.now() + stopsAfter),
  };
};
