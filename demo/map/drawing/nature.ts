/** Draws what the streets lie on: fields, woods, built-up areas, parks and ponds. */
import {
  between,
  chance,
  houses,
  outskirts,
  park,
  pond,
  type Spot,
  townRadius,
  widen,
  wood,
} from '../land/ground.ts';
import { crossing, trackEvery } from '../land/streets.ts';
import { blocksOf, fill, outline, type Sheet, tileSize } from './sheet.ts';

const step = 8; // px between the points at which the ground is looked at
/**
 * 65 points for 64 cells: the last column and row lie on the far edges, where the next tile has
 * its first.
 */
const steps = tileSize / step + 1;

/** Returns a function that draws the ponds, which lie over the tracks. */
export function drawNature(sheet: Sheet): () => void {
  const { box, scale, towns } = sheet;
  // The grid in metres, stored by rows; the neighbour below a point is steps further on.
  const spots = Array.from({ length: steps * steps }, (_, at): Spot => [
    box[0] + ((at % steps) * step) / scale,
    box[1] + (Math.floor(at / steps) * step) / scale,
  ]);
  // -1 means far from any town. houses can only raise it, as the loop below keeps the maximum.
  const built = new Float32Array(steps * steps).fill(-1);
  for (const town of towns) {
    const reach = outskirts * townRadius(town);
    // Turns the reach of the town into the first and last columns and rows of the grid, cut off at
    // the borders of the tile. Points beyond it keep their value.
    const [left, top, right, bottom] = widen([...town.spot, ...town.spot], reach).map((edge, at) =>
      Math.min(steps - 1, Math.max(0, Math.round(((edge - box[at % 2]) * scale) / step))),
    );
    for (let row = top; row <= bottom; row++) {
      for (let at = row * steps + left; at <= row * steps + right; at++)
        built[at] = Math.max(built[at], houses(spots[at], town));
    }
  }
  // The length of two grid steps in metres, so it doubles with each zoom level further out.
  const grain = (2 * step) / scale;
  // Subtracting built turns the town into a limit: where built is -0.12 or more, the result can't
  // be positive, so woods and ponds end a little before the houses.
  const natural = (value: typeof wood) =>
    spots.map((spot, at) => Math.min(value(spot, grain), -0.12 - built[at]));
  // Only land has fields and woods. A town brings its own ground: the coast is exact to about a kilometre.
  sheet.context.globalCompositeOperation = 'source-atop';
  drawFields(sheet);
  fill(sheet, 'wood', () => contour(sheet, natural(wood)));
  sheet.context.globalCompositeOperation = 'source-over';
  // Drawn in the normal mode and thus also beyond the coast, unlike the woods before it.
  fill(sheet, 'town', () => contour(sheet, built));
  if (sheet.zoom >= 12) {
    fill(sheet, 'park', () =>
      contour(
        sheet,
        spots.map((spot, at) => Math.min(park(spot), built[at])),
      ),
    );
  }
  // The values are computed only when the caller runs this, and with the palette's water colour
  // missing not at all.
  return () => fill(sheet, 'water', () => contour(sheet, natural(pond)));
}

function drawFields(sheet: Sheet): void {
  if (sheet.zoom < 12) return;
  const [left, top, right, bottom] = blocksOf(sheet).map((edge) => Math.floor(edge / trackEvery));
  const plants = ['meadow', 'crop', 'soil'] as const;
  plants.forEach((plant, kind) =>
    fill(sheet, plant, () => {
      for (let column = left; column <= right; column++) {
        for (let row = top; row <= bottom; row++) {
          // The chance is split into four equal parts, three for the plants; the rest of the
          // fields keep the colour of the land.
          if (Math.floor(4 * chance(column, row, 52)) !== kind) continue;
          // Neighbouring fields ask for the same crossings, so they meet without gaps.
          const corner = (east: number, south: number) =>
            crossing((column + east) * trackEvery, (row + south) * trackEvery);
          outline(sheet, [corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1)]);
        }
      }
    }),
  );
}

/** Adds the area to the path in which a value is positive. */
function contour({ context }: Sheet, values: ArrayLike<number>): void {
  for (let row = 0; row < steps - 1; row++) {
    for (let column = 0; column < steps - 1; column++) {
      const at = row * steps + column;
      const corners = [
        [column, row, values[at]],
        [column + 1, row, values[at + 1]],
        [column + 1, row + 1, values[at + steps + 1]],
        [column, row + 1, values[at + steps]],
      ];
      // Saves the path from empty cells, which are skipped before anything is added.
      if (corners.every(([, , value]) => value <= 0)) continue;
      let isFirst = true;
      const add = (x: number, y: number) => {
        context[isFirst ? 'moveTo' : 'lineTo'](x * step, y * step);
        isFirst = false;
      };
      corners.forEach(([x, y, here], corner) => {
        const [nextX, nextY, next] = corners[(corner + 1) % 4];
        // Walks round the cell, adding positive corners and, on sides where the sign changes, the
        // point in between. One positive corner thus gives a triangle, two neighbouring ones a
        // four-sided piece.
        if (here > 0) add(x, y);
        if (here > 0 !== next > 0) add(...between([x, y], [nextX, nextY], here / (here - next)));
      });
    }
  }
}
