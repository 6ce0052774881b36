/** Draws the streets and houses of the towns, and the tracks between the fields. */
import { between, chance, isBuiltUp, park, type Spot } from '../land/ground.ts';
import { crossing, endsOf, kindOf, type Street, type StreetKind, trackEvery } from '../land/streets.ts';
import { blocksOf, draw, fill, outline, type Sheet } from './sheet.ts';

/**
 * A street with its kind worked out once, so that drawing can sort by kind without asking the land
 * again.
 */
export interface FoundStreet extends Street {
  readonly kind: StreetKind;
}

/** All streets of a tile; from afar only every few of them. */
export function findStreets(sheet: Sheet): FoundStreet[] {
  const [left, top, right, bottom] = blocksOf(sheet);
  const streets: FoundStreet[] = [];
  for (let column = left; column <= right; column++) {
    for (let row = top; row <= bottom; row++) {
      for (const leadsSouth of [false, true]) {
        if (sheet.zoom < 14 && (leadsSouth ? column : row) % trackEvery) continue;
        const street = { column, row, leadsSouth };
        const kind = kindOf(street, sheet.towns);
        if (kind) streets.push({ ...street, kind });
      }
    }
  }
  return streets;
}

export function drawStreets(sheet: Sheet, streets: readonly FoundStreet[]): void {
  const { scale, zoom } = sheet;
  // Houses come first, so that the streets are painted over them.
  if (zoom >= 16) fill(sheet, 'building', () => addHouses(sheet));

  const widths = {
    track: Math.max(1, 4 * scale),
    street: Math.max(zoom < 14 ? 0.8 : 1.4, 8 * scale),
    avenue: Math.max(zoom - 11, 12 * scale),
  };
  // Each street is a line of two spots, its crossings, so it is drawn straight.
  const lines = (kind: StreetKind) => streets.filter((street) => street.kind === kind).map(endsOf);
  draw(sheet, 'track', widths.track, lines('track'));
  // Both edges go down before either inner colour, or they would cut across the streets at
  // crossings. The extra 1.5 px show as 0.75 on each side.
  if (zoom >= 15) draw(sheet, 'streetEdge', widths.street + 1.5, lines('street'));
  if (zoom >= 14) draw(sheet, 'avenueEdge', widths.avenue + 1.5, lines('avenue'));
  draw(sheet, 'street', widths.street, lines('street'));
  draw(sheet, 'avenue', widths.avenue, lines('avenue'));
}

/**
 * Only adds outlines to the path that fill has begun, so all houses of the tile are filled at
 * once.
 */
function addHouses(sheet: Sheet): void {
  const [left, top, right, bottom] = blocksOf(sheet);
  const hasHouses = (corner: Spot) => isBuiltUp(corner, sheet.towns) && park(corner) < 0;
  for (let column = left; column <= right; column++) {
    for (let row = top; row <= bottom; row++) {
      const [northWest, southEast] = [crossing(column, row), crossing(column + 1, row + 1)];
      if (!hasHouses(northWest) || !hasHouses(southEast)) continue;
      const [northEast, southWest] = [crossing(column + 1, row), crossing(column, row + 1)];
      /** A spot in the block, in shares of its sides. */
      const spot = (east: number, south: number) =>
        between(between(northWest, northEast, east), between(southWest, southEast, east), south);

      // Two rows of houses, each along its street.
      for (let lot = 0; lot < 8; lot++) {
        // Depends on block and lot alone, so a house that crosses a tile's border looks the same
        // in both tiles.
        const luck = chance(8 * column + lot, row, 51);
        if (luck < 0.12) continue;
        // Lots go in pairs from west to east. Lot 5 with luck 0.5 reaches from 0.525 to 0.68 of
        // the block, and, being odd, from 0.73 to 0.9 southward.
        const west = 0.13 + (lot >> 1) * 0.19 + luck * 0.03;
        const east = west + 0.13 + luck * 0.05;
        const depth = 0.12 + luck * 0.1;
        const [north, south] = lot & 1 ? [0.9 - depth, 0.9] : [0.1, 0.1 + depth];
        outline(sheet, [spot(west, north), spot(east, north), spot(east, south), spot(west, south)]);
      }
    }
  }
}
