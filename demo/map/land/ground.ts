/**
 * The ground under the demo map: where things lie, and woods, blocks and streets made from the coordinates alone, so
 * that they are the same at each visit, in the browser that draws them and in the back end that knows their names.
 */

/** Metres east and south of the map's upper left corner, true to scale at 50° north. */
export type Spot = readonly [x: number, y: number];

/** Two opposite corners. */
export type Box = readonly [left: number, top: number, right: number, bottom: number];

const radians = Math.PI / 180;
const earthRadius = 6_371_009; // m

/** How long and high the whole map is. */
export const worldSize = 2 * Math.PI * earthRadius * Math.cos(50 * radians); // m

/** How long a metre of that latitude is on the map. */
export const widthAt = (latitude: number) => Math.cos(50 * radians) / Math.cos(latitude * radians);

export function spotOf(latitude: number, longitude: number): Spot {
  const north = Math.asinh(Math.tan(latitude * radians)) / Math.PI;
  return [(worldSize * (longitude + 180)) / 360, (worldSize * (1 - north)) / 2];
}

export function degreesOf([x, y]: Spot): { latitude: number; longitude: number } {
  const north = (1 - (2 * y) / worldSize) * Math.PI;
  return { latitude: Math.atan(Math.sinh(north)) / radians, longitude: (360 * x) / worldSize - 180 };
}

export const between = ([ax, ay]: Spot, [bx, by]: Spot, share = 0.5): Spot => [
  ax + (bx - ax) * share,
  ay + (by - ay) * share,
];

export function distance([ax, ay]: Spot, [bx, by]: Spot): number {
  const [x, y] = [ax - bx, ay - by];
  return Math.sqrt(x * x + y * y); // far quicker than Math.hypot
}

export function boxOf(spots: readonly Spot[]): Box {
  const [xs, ys] = [spots.map(([x]) => x), spots.map(([, y]) => y)];
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

export const widen = ([left, top, right, bottom]: Box, by: number): Box => [
  left - by,
  top - by,
  right + by,
  bottom + by,
];

export const overlap = (a: Box, b: Box) => a[0] < b[2] && a[2] > b[0] && a[1] < b[3] && a[3] > b[1];

/** A number from 0 to 1 that looks random and is always the same for the same place. */
export function chance(x: number, y: number, subject = 0): number {
  let hash = Math.imul(x, 0x27d4eb2d) ^ Math.imul(y, 0x165667b1) ^ Math.imul(subject + 1, 0x9e3779b1);
  hash = Math.imul(hash ^ (hash >>> 15), 0x85ebca6b);
  hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

/** Soft hills and hollows from -1 to 1, about one unit wide. */
export function hills(x: number, y: number, subject: number): number {
  const left = Math.floor(x);
  const top = Math.floor(y);
  const soften = (share: number) => share * share * (3 - 2 * share);
  const across = soften(x - left);
  const row = (line: number) =>
    chance(left, line, subject) * (1 - across) + chance(left + 1, line, subject) * across;
  return 2 * (row(top) + (row(top + 1) - row(top)) * soften(y - top)) - 1;
}

/** Larger and smaller hills together; what is smaller than the grain is left out. */
function landscape([x, y]: Spot, sizes: readonly number[], grain: number, subject: number): number {
  let sum = 0;
  sizes.forEach((size, at) => {
    // Each size is turned, or the shapes would show the squares that they are made of.
    const [east, south] = [Math.cos(at + 1) / size, Math.sin(at + 1) / size];
    if (size >= grain) sum += 0.75 ** at * hills(x * east - y * south, x * south + y * east, subject + at);
  });
  return sum;
}

/** Positive in woods and, where they are large enough to be seen, in groups of trees. */
export const wood = (spot: Spot, grain: number) =>
  Math.max(
    landscape(spot, [60_000, 17_000, 6_000, 2_000, 600], grain, 1) - 0.45,
    grain < 200 ? landscape(spot, [900, 220], grain, 30) - 1.05 : -1,
  );

/** Positive in ponds. */
export const pond = (spot: Spot, grain: number) => landscape(spot, [7_000, 1_800, 500], grain, 10) - 1.15;

/** Positive in the parks of a town. */
export const park = (spot: Spot) => landscape(spot, [1_700, 500], 0, 20) - 0.85;

export interface Town {
  readonly name: string;
  readonly population: number;
  readonly spot: Spot;
}

export const townRadius = ({ population }: Town) => 12 * Math.sqrt(population); // m

/** How far a town reaches at most, in its radius. */
export const outskirts = 1.5;

/** Positive where a town has houses, 1 in its middle. */
export function houses(spot: Spot, town: Town): number {
  const [x, y] = spot;
  const radius = townRadius(town);
  const away = distance(spot, town.spot) / radius;
  if (away > outskirts) return -1;
  return 1 - away + (Math.min(1, away) * hills((2 * x) / radius, (2 * y) / radius, town.population)) / 2;
}

export const isBuiltUp = (spot: Spot, towns: readonly Town[]) => towns.some((town) => houses(spot, town) > 0);
