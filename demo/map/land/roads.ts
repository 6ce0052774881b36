/** The roads from town to town. */
import {
  between,
  type Box,
  boxOf,
  chance,
  distance,
  hills,
  type Spot,
  type Town,
  townRadius,
} from './ground.ts';

export interface Road {
  readonly spots: readonly Spot[];
  readonly box: Box;
}

/** How large the towns are that a kind of road joins, and how far it leads at most. */
const kinds = {
  road: { population: 0, reach: 15_000 },
  highway: { population: 15_000, reach: 50_000 },
  motorway: { population: 100_000, reach: 220_000 },
};

export type RoadKind = keyof typeof kinds;

/** Joins neighbours: two towns within reach of each other and none between them. */
export function connect(all: readonly Town[], kind: RoadKind): Road[] {
  const { population, reach } = kinds[kind];
  const towns = all.filter((town) => town.population >= population).toSorted((a, b) => a.spot[0] - b.spot[0]);
  let first = 0;
  return towns.flatMap((from) => {
    while (towns[first].spot[0] < from.spot[0] - reach) first++;
    const around: { town: Town; away: number }[] = [];
    for (let at = first; at < towns.length && towns[at].spot[0] < from.spot[0] + reach; at++) {
      if (Math.abs(towns[at].spot[1] - from.spot[1]) > reach) continue;
      const away = distance(towns[at].spot, from.spot);
      if (away > 0 && away < reach) around.push({ town: towns[at], away });
    }
    around.sort((a, b) => a.away - b.away);
    return around
      .slice(0, 12)
      .filter(({ town, away }, at) => {
        const middle = between(from.spot, town.spot);
        const isFree = around.slice(0, at).every((other) => distance(other.town.spot, middle) > away / 2);
        return isFree && town.spot[0] > from.spot[0];
      })
      .map(({ town }) => {
        const spots = wind(gate(from, kind), gate(town, kind));
        return { spots, box: boxOf(spots) };
      });
  });
}

/** Motorways pass by their towns. */
function gate(town: Town, kind: RoadKind): Spot {
  if (kind !== 'motorway') return town.spot;
  const direction = 2 * Math.PI * chance(town.population, 0, 41);
  const away = townRadius(town) * 0.9;
  return [town.spot[0] + away * Math.cos(direction), town.spot[1] + away * Math.sin(direction)];
}

/** The way between two spots, with the bends that a road has. */
function wind(from: Spot, to: Spot): Spot[] {
  const length = distance(from, to);
  const parts = Math.max(2, Math.round(length / 1_200));
  return Array.from({ length: parts + 1 }, (_, at) => {
    const [x, y] = between(from, to, at / parts);
    const swing = Math.sin((Math.PI * at) / parts) * Math.min(length / 4, 3_000);
    return [x + swing * hills(x / 6_000, y / 6_000, 42), y + swing * hills(x / 6_000, y / 6_000, 43)];
  });
}
