import { costs } from './billing.ts';
import { stations } from './locations.ts';
import { examples, type Location, locations, type Point } from './stations.ts';
import type { World } from './world.ts';

const second = 1000; // ms
const minute = 60 * second;
const hour = 60 * minute;
const day = 24 * hour;

/** What a car takes before it is full, in kWh. */
const battery = 45;

/** The card or the app that has started a session. */
export interface Key {
  readonly id: string;
  readonly name: string;
}

interface Start {
  /** E-mail address of the account that charges. */
  readonly owner: string;
  readonly key: Key;
  readonly evseId: string;
}

/** A charging session. What it has come to is worked out from the time whenever somebody asks. */
export interface Session extends Start {
  readonly id: string;
  readonly location: Location;
  readonly point: Point;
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

/** What the session costs until a moment, as far as the meter has told. */
export function billOf(session: Session, now: number) {
  const energy = readingsOf(session, now).at(-1)!.value - session.meterStart;
  return costs(session.point, session.startedAt, Math.min(now, session.completedAt), energy / 1000);
}

/** The charging sessions of a world. */
export const sessions = (world: World) => {
  const all: Session[] = [];
  const add = (
    start: Start,
    {
      startedAt,
      orderedAt = startedAt,
      completedAt = startedAt + longest,
      readEvery = minute,
    }: Pick<Session, 'startedAt'> & Partial<Session>,
  ) => {
    const { location, point } = world.use(stations).find(start.evseId)!;
    const session: Session = {
      ...start,
      id: String(4711 + all.length),
      evseId: point.id,
      location,
      point,
      orderedAt,
      startedAt,
      completedAt,
      readEvery,
      meterStart: 120_000 + 7919 * all.length,
    };
    all.push(session);
    return session;
  };
  const occupy = (session: Session) =>
    world.use(stations).occupy(session.evseId, () => {
      const now = world.now();
      if (now < session.startedAt) return now < session.orderedAt + patience ? 'PREPARING' : 'AVAILABLE';
      if (now < session.completedAt) return 'CHARGING';
      return now < session.completedAt + 30 * second ? 'FINISHING' : 'AVAILABLE';
    });

  const running = add(
    {
      owner: 'unterwegs@demo.example',
      key: { id: 'app-unterwegs@demo.example', name: 'Lade-App' },
      evseId: examples.inUse,
    },
    { startedAt: world.now() - 25 * minute },
  );
  occupy(running);

  // What the accounts have charged in the last months.
  for (const owner of ['fahrer', 'unterwegs', 'arbeitnehmer', 'standort'].map(
    (name) => `${name}@demo.example`,
  )) {
    const places = locations.filter(
      ({ operatorId }) => owner.startsWith('standort') === (operatorId === 'VEL'),
    );
    for (let at = 1; at <= 34; at++) {
      const startedAt = world.now() - at * 5.3 * day;
      const { evses } = places[(at * 37) % places.length];
      add(
        { owner, key: { id: `card-${owner}`, name: 'Ladekarte' }, evseId: evses[at % evses.length].id },
        {
          startedAt,
          completedAt: startedAt + (20 + ((at * 53) % 290)) * minute,
          readEvery: 15 * minute,
        },
      );
    }
  }

  return {
    /** Those that the server knows of, the newest first. */
    of: (owner: string) =>
      all
        .filter((session) => session.owner === owner && session.startedAt <= world.now())
        .toSorted((a, b) => b.startedAt - a.startedAt),
    start(start: Start): Session {
      const orderedAt = world.now();
      const startedAt = orderedAt + (beginsAfter[start.evseId] ?? 6 * second);
      const session = add(start, { orderedAt, startedAt });
      occupy(session);
      return session;
    },
    stop: (session: Session) => void (session.completedAt = world.now() + stopsAfter),
  };
};
