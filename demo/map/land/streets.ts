/** The streets of every town: a net of blocks, bent with the ground. */
import {
  between,
  chance,
  distance,
  hills,
  isBuiltUp,
  park,
  type Spot,
  type Town,
  townRadius,
} from './ground.ts';

const blockWidth = 84; // m
const blockHeight = 126; // m

const avenueEvery = 8; // blocks

/** Tracks lead between the fields. */
export const trackEvery = 4; // blocks

/** The street that leads from a crossing to the next one, east or south. */
export interface Street {
  readonly column: number;
  readonly row: number;
  readonly leadsSouth: boolean;
}

export type StreetKind = 'avenue' | 'street' | 'track';

const bend = (x: number, y: number): Spot => [
  700 * hills(x / 4_000, y / 4_000, 11) + 90 * hills(x / 700, y / 700, 12),
  700 * hills(x / 4_000, y / 4_000, 13) + 90 * hills(x / 700, y / 700, 14),
];

export function crossing(column: number, row: number): Spot {
  const x = column * blockWidth;
  const y = row * blockHeight;
  const [east, south] = bend(x, y);
  return [x + east, y + south];
}

/** Where a street starts and ends. */
export const endsOf = ({ column, row, leadsSouth }: Street): readonly [Spot, Spot] => [
  crossing(column, row),
  leadsSouth ? crossing(column, row + 1) : crossing(column + 1, row),
];

/** The block around a spot: column and row of the crossing at its upper left corner, with the share of the way. */
export function blockAt(spot: Spot): Spot {
  let [x, y] = spot;
  for (let round = 0; round < 12; round++) {
    const [east, south] = bend(x, y);
    [x, y] = [spot[0] - east, spot[1] - south];
  }
  return [x / blockWidth, y / blockHeight];
}

/** What a street is like between two crossings; many places have none. */
export function kindOf(street: Street, towns: readonly Town[]): StreetKind | undefined {
  const { column, row, leadsSouth } = street;
  const [line, block] = leadsSouth ? [column, row] : [row, column];
  const [from, to] = endsOf(street);
  if (!isBuiltUp(from, towns)) {
    const isTrack = line % trackEvery === 0 && chance(line, block >> 3, leadsSouth ? 21 : 22) > 0.4;
    return isTrack ? 'track' : undefined;
  }
  if (line % avenueEvery === 0) return 'avenue';
  const isStreet = chance(column, row, leadsSouth ? 23 : 24) > 0.12 && park(from) < 0 && park(to) < 0;
  return isStreet ? 'street' : undefined;
}

const heads = (
  'Linden Ahorn Birken Kastanien Buchen Eichen Tannen Erlen Ulmen Eschen Weiden Rosen Flieder Wiesen Garten ' +
  'Mühl Brunnen Schul Kirch Markt Berg Tal Bach Ufer Wald Feld Sonnen Berliner* Hamburger* Dresdner* Münchner* ' +
  'Kölner* Bremer* Goethe Schiller Lessing Mozart Bach Beethoven Händel Humboldt Gutenberg Kepler Siemens Daimler ' +
  'Amsel Finken Drossel Schwalben Lerchen Falken Post Bahnhof Industrie Werk Hafen Ring Nord Süd Ost West Park'
).split(' ');
const tails = ['straße', 'straße', 'straße', 'weg', 'weg', 'gasse', 'allee', 'ring'];

/** Streets keep their name over some blocks. */
const namedBlocks = 8;

export function nameOf({ column, row, leadsSouth }: Street): string {
  const [line, stretch] = leadsSouth
    ? [column, Math.floor(row / namedBlocks)]
    : [row, Math.floor(column / namedBlocks)];
  const head = heads[Math.floor(chance(line, stretch, leadsSouth ? 31 : 32) * heads.length)];
  if (head.endsWith('*')) return `${head.slice(0, -1)} Straße`;
  const tail = tails[Math.floor(chance(line, stretch, 33) * tails.length)];
  return head + (line % avenueEvery === 0 ? 'straße' : tail);
}

export interface House {
  readonly street: string;
  readonly houseNumber: string;
  readonly spot: Spot;
}

const housesPerBlock = 9;

/** The house at a share of the way to the next crossing. */
function houseOn(street: Street, share: number): House {
  return {
    street: nameOf(street),
    houseNumber: String(1 + Math.floor((blockOf(street) + share) * housesPerBlock)),
    spot: between(...endsOf(street), share),
  };
}

/** How many blocks have the same street's name before this one. */
const blockOf = ({ column, row, leadsSouth }: Street) => (leadsSouth ? row : column) % namedBlocks;

/** The house that is nearest to a spot. */
export function houseAt(spot: Spot, towns: readonly Town[]): House | undefined {
  const [x, y] = blockAt(spot);
  const [column, row] = [Math.floor(x), Math.floor(y)];
  return [
    { street: { column, row, leadsSouth: false }, share: x - column },
    { street: { column, row: row + 1, leadsSouth: false }, share: x - column },
    { street: { column, row, leadsSouth: true }, share: y - row },
    { street: { column: column + 1, row, leadsSouth: true }, share: y - row },
  ]
    .filter(({ street }) => kindOf(street, towns) !== undefined)
    .map(({ street, share }) => houseOn(street, Math.min(0.85, Math.max(0.15, share))))
    .toSorted((a, b) => distance(a.spot, spot) - distance(b.spot, spot))[0];
}

/** A house by its address, in the street of that name which is nearest to the middle of the town. */
export function findHouse(name: string, houseNumber: number, town: Town): House | undefined {
  const [column, row] = blockAt(town.spot).map(Math.round);
  const reach = Math.ceil(townRadius(town) / blockWidth);
  const block = Math.floor((houseNumber - 1) / housesPerBlock) % namedBlocks;
  let nearest: { street: Street; away: number } | undefined;
  for (let across = -reach; across <= reach; across++) {
    for (let down = -reach; down <= reach; down++) {
      for (const leadsSouth of [true, false]) {
        const street = { column: column + across, row: row + down, leadsSouth };
        const away = Math.hypot(across, down);
        if (blockOf(street) !== block || (nearest && away >= nearest.away)) continue;
        if (nameOf(street).toLowerCase() === name && kindOf(street, [town])) nearest = { street, away };
      }
    }
  }
  const share = (((houseNumber - 1) % housesPerBlock) + 0.5) / housesPerBlock;
  return nearest && houseOn(nearest.street, share);
}
