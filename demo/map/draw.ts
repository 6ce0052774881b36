/** Draws the tiles of the map. */
import {
  between,
  type Box,
  boxOf,
  chance,
  houses,
  isBuiltUp,
  outskirts,
  park,
  pond,
  overlap,
  type Spot,
  type Town,
  townRadius,
  widen,
  wood,
  worldSize,
} from './ground.ts';
import { drawNames } from './names.ts';
import type { Palette } from './palette.ts';
import { connect, type Road } from './roads.ts';
import { blockAt, crossing, kindOf, type StreetKind, trackEvery } from './streets.ts';

/** What ships in packages: towns, the largest first, and outlines that are exact to about a kilometre. */
export interface Atlas {
  readonly towns: readonly Town[];
  readonly land: readonly (readonly Spot[])[];
  readonly lakes: readonly (readonly Spot[])[];
  readonly rivers: readonly (readonly Spot[])[];
  readonly borders: readonly (readonly Spot[])[];
}

export interface Tile {
  readonly zoom: number;
  readonly column: number;
  readonly row: number;
}

export interface Look {
  readonly palette: Palette;
  readonly hasTraffic: boolean;
}

/**
 * Zoom is counted in tiles of 256 px, so one of these is as wide as two: at zoom 1 a single tile
 * spans worldSize, at zoom 3 a quarter of it.
 */
export const tileSize = 512; // px

/** How much ground a tile covers. */
export const tileWidth = (zoom: number) => (worldSize * tileSize) / (256 * 2 ** zoom); // m

/** A tile that is being drawn. */
export interface Sheet extends Look {
  readonly context: OffscreenCanvasRenderingContext2D;
  readonly zoom: number;
  /**
   * Left, top, right and bottom edge in metres. The second coordinate grows downwards as on the
   * canvas, so place needs no flip.
   */
  readonly box: Box;
  readonly scale: number; // px per m
  /** The towns whose houses reach into the tile. */
  readonly towns: readonly Town[];
  /** What of the larger roads is free, slow and jammed. */
  readonly traffic: readonly Path2D[];
}

/**
 * What depends on the atlas alone, the road network and the boxes of the outlines, is worked out
 * once here and shared by all tiles that the returned function draws.
 */
export function createCartographer(atlas: Atlas) {
  const roads = connect(atlas.towns);
  const outlines = { ...atlas, land: withBoxes(atlas.land), lakes: withBoxes(atlas.lakes) };

  // The context has to be empty at the start, because the first layers are combined with the
  // pixels that are already there.
  return (context: OffscreenCanvasRenderingContext2D, { zoom, column, row }: Tile, look: Look) => {
    const width = tileWidth(zoom);
    const box: Box = [column * width, row * width, (column + 1) * width, (row + 1) * width];
    const scale = tileSize / width;
    // The spot taken twice is a box without size, which widen grows to the reach of the houses. On
    // a tile 512 km wide a pixel is a kilometre, so towns with a radius of 1.5 km or less drop
    // out.
    const towns = atlas.towns.filter((town) => {
      const radius = townRadius(town);
      return radius * scale > 1.5 && overlap(box, widen([...town.spot, ...town.spot], outskirts * radius));
    });
    // One path per colour. The streets and roads add their pieces to them through flow while they
    // are drawn, so drawTraffic has to come after both.
    const traffic = trafficColors.map(() => new Path2D());
    const sheet: Sheet = { context, zoom, box, scale, towns, traffic, ...look };

    context.lineCap = 'round';
    context.lineJoin = 'round';
    // Returns a function because fill must begin its path before the shapes are traced, and skips
    // them when the palette has no colour for them.
    const shapes = (all: typeof outlines.land) => () =>
      all.filter((shape) => overlap(shape.box, box)).forEach(({ spots }) => trace(sheet, spots));
    fill(sheet, 'land', shapes(outlines.land));
    // Only land has woods and towns; the sea shows where nothing is drawn.
    context.globalCompositeOperation = 'source-atop';
    // The ponds come back as values at the grid points and are filled further down, once the
    // streets are there.
    const ponds = drawGround(sheet);
    context.globalCompositeOperation = 'destination-over';
    // Painting behind what exists gives the sea without a shape of its own, so it has to follow
    // the land and come before the mode is reset.
    fill(sheet, 'water', () => context.rect(0, 0, tileSize, tileSize));
    context.globalCompositeOperation = 'source-over';
    if (zoom >= 13) drawStreets(sheet);
    if (zoom >= 9) fill(sheet, 'water', () => contour(sheet, ponds));
    fill(sheet, 'water', shapes(outlines.lakes));
    // The first width keeps rivers visible from afar, such as 1.8 px at zoom 9; from near, 110 m
    // of ground is wider and takes over.
    for (const river of atlas.rivers) line(sheet, 'water', Math.max(zoom / 3 - 1.2, 110 * scale), river);
    for (const border of atlas.borders) line(sheet, 'border', zoom < 8 ? 1 : 1.5, border);
    drawRoads(
      sheet,
      roads.filter((road) => overlap(road.box, widen(box, 100))),
    );
    if (look.hasTraffic) drawTraffic(sheet);
    // Gets the towns of the whole atlas, as sheet.towns lacks those whose houses are too small to
    // show or end outside the tile.
    drawNames(sheet, atlas.towns);
  };
}

const withBoxes = (shapes: readonly (readonly Spot[])[]) =>
  shapes.map((spots) => ({ spots, box: boxOf(spots) }));

/**
 * With a left edge at 1000 m and 0.5 px per m, x = 1200 lands at 100 px. Spots outside the tile
 * give values below 0 or above tileSize, which the canvas clips.
 */
export const place = ({ box, scale }: Sheet, [x, y]: Spot): Spot => [
  (x - box[0]) * scale,
  (y - box[1]) * scale,
];

/** The first and last columns and rows of blocks that reach into the tile. */
export function blocksOf({ box }: Sheet): Box {
  // Looks at all four corners, so the extremes are right whichever corner they come from. The
  // margin of 3 blocks lets streets run in from beyond the edge.
  const corners = [0, 2].flatMap((x) => [1, 3].map((y) => blockAt([box[x], box[y]])));
  const [left, top, right, bottom] = widen(boxOf(corners), 3).map(Math.round);
  return [left, top, right, bottom];
}

/** Adds a soft line through the spots to the path. */
function trace(sheet: Sheet, spots: readonly Spot[]): void {
  // Needs at least one spot, and a path that the caller has begun.
  const points = spots.map((spot) => place(sheet, spot));
  sheet.context.moveTo(...points[0]);
  // Inner spots are only control points: the curve passes near them and ends halfway to the next.
  // For A, B, C, D it bends at B to the middle of B and C, then at C to the middle of C and D, and
  // goes straight to D.
  for (let at = 1; at < points.length - 1; at++)
    sheet.context.quadraticCurveTo(...points[at], ...between(points[at], points[at + 1]));
  sheet.context.lineTo(...points.at(-1)!);
}

function fill({ context, palette }: Sheet, thing: keyof Palette, shape: () => void): void {
  const color = palette[thing];
  // A thing without a colour is hidden; leaving before shape runs also saves the work of tracing
  // it.
  if (!color) return;
  context.fillStyle = color;
  context.beginPath();
  shape();
  context.fill();
}

/**
 * All lines share one path and one stroke, so a call sets the colour and width just once.
 */
function line(sheet: Sheet, thing: keyof Palette, width: number, ...lines: (readonly Spot[])[]): void {
  const color = sheet.palette[thing];
  if (!color) return;
  sheet.context.strokeStyle = color;
  sheet.context.lineWidth = width;
  sheet.context.beginPath();
  for (const spots of lines) trace(sheet, spots);
  sheet.context.stroke();
}

const step = 8; // px between the points at which the ground is looked at
/**
 * 512 / 8 + 1 = 65 points a side. The extra one puts points on both edges, so neighbouring tiles
 * look at the same ground along their seam.
 */
const steps = tileSize / step + 1;

/** Returns where the ponds are, which lie over the tracks. */
function drawGround(sheet: Sheet): number[] {
  const { box, scale, towns } = sheet;
  // Row by row, so a point has the index row * steps + column: number 66 is column 1 of row 1, 8
  // px right of and below the corner.
  const spots = Array.from({ length: steps * steps }, (_, at): Spot => [
    box[0] + ((at % steps) * step) / scale,
    box[1] + (Math.floor(at / steps) * step) / scale,
  ]);
  // Stands for ground that no town reaches. It is negative, so contour leaves it out, and low
  // enough to hardly limit woods and ponds.
  const built = new Float32Array(steps * steps).fill(-1);
  for (const town of towns) {
    const reach = outskirts * townRadius(town);
    // Only the grid points within reach of the town are visited. at % 2 picks the left edge of the
    // tile for x and the top one for y, and the clamping keeps the indexes inside the grid.
    const [left, top, right, bottom] = widen([...town.spot, ...town.spot], reach).map((edge, at) =>
      Math.min(steps - 1, Math.max(0, Math.round(((edge - box[at % 2]) * scale) / step))),
    );
    for (let row = top; row <= bottom; row++) {
      // The larger value wins, so towns that overlap grow together and their order doesn't matter.
      for (let at = row * steps + left; at <= row * steps + right; at++)
        built[at] = Math.max(built[at], houses(spots[at], town));
    }
  }
  const grain = (2 * step) / scale;
  // Positive only where the value is positive and built is below -0.12, which keeps a strip
  // between nature and the built-up area. At built = -0.5 the limit is 0.38, at the edge of a
  // town, 0, it is -0.12 and nothing grows.
  const natural = (value: typeof wood) =>
    spots.map((spot, at) => Math.min(value(spot, grain), -0.12 - built[at]));
  drawFields(sheet);
  fill(sheet, 'wood', () => contour(sheet, natural(wood)));
  fill(sheet, 'town', () => contour(sheet, built));
  // The smaller of two values is positive only if both are, so parks stay inside the built-up
  // area.
  if (sheet.zoom >= 12) {
    fill(sheet, 'park', () =>
      contour(
        sheet,
        spots.map((spot, at) => Math.min(park(spot), built[at])),
      ),
    );
  }
  return natural(pond);
}

function drawFields(sheet: Sheet): void {
  if (sheet.zoom < 12) return;
  // A field is trackEvery blocks long and wide, so block numbers are divided down to field
  // numbers. Flooring also keeps negative ones in the right field.
  const [left, top, right, bottom] = blocksOf(sheet).map((edge) => Math.floor(edge / trackEvery));
  const plants = ['meadow', 'crop', 'soil'] as const;
  plants.forEach((plant, kind) =>
    fill(sheet, plant, () => {
      for (let column = left; column <= right; column++) {
        for (let row = top; row <= bottom; row++) {
          // Each plant picks its own quarter of the fields: a chance of 0.3 gives 1, crop. Those
          // that give 3 match no plant and stay bare land.
          if (Math.floor(4 * chance(column, row, 52)) !== kind) continue;
          const [x, y] = [column * trackEvery, row * trackEvery];
          const corners = [crossing(x, y), crossing(x + trackEvery, y)];
          // The corners go round the field in order, or the outline would cross itself. Filling
          // closes it without a last line.
          corners.push(crossing(x + trackEvery, y + trackEvery), crossing(x, y + trackEvery));
          corners.forEach((corner, at) => sheet.context[at ? 'lineTo' : 'moveTo'](...place(sheet, corner)));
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
      // Cells without a positive corner add nothing. A fully positive one adds its whole square,
      // others the part on the positive side.
      if (corners.every(([, , value]) => value <= 0)) continue;
      let isFirst = true;
      const add = (x: number, y: number) => {
        context[isFirst ? 'moveTo' : 'lineTo'](x * step, y * step);
        isFirst = false;
      };
      corners.forEach(([x, y, here], corner) => {
        const [nextX, nextY, next] = corners[(corner + 1) % 4];
        if (here > 0) add(x, y);
        // Where the sign changes along a side, the edge is put where a straight slope would reach
        // zero: from 0.3 to -0.1 that is 0.3 / 0.4, three quarters of the way. The signs differ,
        // so the divisor can't be zero.
        if (here > 0 !== next > 0) add(...between([x, y], [nextX, nextY], here / (here - next)));
      });
    }
  }
}

function drawStreets(sheet: Sheet): void {
  const { context, scale, towns, zoom } = sheet;
  const [left, top, right, bottom] = blocksOf(sheet);

  if (zoom >= 16) {
    // Two opposite corners stand for the whole block; both must be built up and outside parks.
    const hasHouses = (column: number, row: number) =>
      [crossing(column, row), crossing(column + 1, row + 1)].every(
        (corner) => isBuiltUp(corner, towns) && park(corner) < 0,
      );
    fill(sheet, 'building', () => {
      for (let column = left; column <= right; column++) {
        for (let row = top; row <= bottom; row++) {
          if (hasHouses(column, row)) block(sheet, column, row);
        }
      }
    });
  }

  // Collected by kind and stroked at the end, so that the edges of all streets lie below the
  // surfaces and crossings stay open.
  const paths: Record<StreetKind, Path2D> = {
    track: new Path2D(),
    street: new Path2D(),
    avenue: new Path2D(),
  };
  for (const leadsSouth of [false, true]) {
    const [lines, blocks] = leadsSouth
      ? [
          [left, right],
          [top, bottom],
        ]
      : [
          [top, bottom],
          [left, right],
        ];
    for (let line = lines[0]; line <= lines[1]; line++) {
      // From further away only every fourth line of the grid is drawn.
      if (zoom < 14 && line % 4) continue;
      let before: StreetKind | undefined;
      // Stops before the last block number, since each piece leads on to at + 1.
      for (let at = blocks[0]; at < blocks[1]; at++) {
        const [column, row] = leadsSouth ? [line, at] : [at, line];
        const kind = kindOf({ column, row, leadsSouth }, towns);
        if (kind) {
          const [from, to] = [crossing(column, row), crossing(column + +!leadsSouth, row + +leadsSouth)];
          // A new line starts only where the kind changes or after a gap; pieces of one kind in a
          // row are joined.
          if (kind !== before) paths[kind].moveTo(...place(sheet, from));
          paths[kind].lineTo(...place(sheet, to));
          if (kind === 'avenue') flow(sheet, from, between(from, to), to);
        }
        before = kind;
      }
    }
  }
  // The first numbers are the least widths in pixels, the second ones metres on the ground. An
  // avenue at zoom 15 has at least 4 px.
  const widths = {
    track: Math.max(1, 4 * scale),
    street: Math.max(zoom < 14 ? 0.8 : 1.4, 8 * scale),
    avenue: Math.max(2 + (zoom - 13), 12 * scale),
  };
  const stroke = (kind: StreetKind, thing: keyof typeof sheet.palette, more = 0) => {
    if (!sheet.palette[thing]) return;
    context.strokeStyle = sheet.palette[thing];
    context.lineWidth = widths[kind] + more;
    context.stroke(paths[kind]);
  };
  // The order matters: edges before surfaces, and avenues last, so that they run unbroken across
  // smaller streets.
  stroke('track', 'track');
  if (zoom >= 15) stroke('street', 'streetEdge', 1.5);
  if (zoom >= 14) stroke('avenue', 'avenueEdge', 1.5);
  stroke('street', 'street');
  stroke('avenue', 'avenue');
}

/** A four-cornered piece of a block, in shares of its sides. */
function trace4(
  sheet: Sheet,
  column: number,
  row: number,
  left: number,
  top: number,
  right: number,
  bottom: number,
) {
  const nw = crossing(column, row);
  const ne = crossing(column + 1, row);
  const sw = crossing(column, row + 1);
  const se = crossing(column + 1, row + 1);
  // Goes the share x along the upper and the lower side, then the share y between these two
  // points, so houses follow the slant of a block.
  const at = (x: number, y: number) => place(sheet, between(between(nw, ne, x), between(sw, se, x), y));
  sheet.context.moveTo(...at(left, top));
  sheet.context.lineTo(...at(right, top));
  sheet.context.lineTo(...at(right, bottom));
  sheet.context.lineTo(...at(left, bottom));
  sheet.context.closePath();
}

function block(sheet: Sheet, column: number, row: number): void {
  for (const side of [0, 1]) {
    for (let lot = 0; lot < 4; lot++) {
      // The factors 4 and 2 give each lot its own pair of numbers: column 2 has 8 to 11, column 3
      // starts at 12.
      const luck = chance(4 * column + lot, 2 * row + side, 51);
      // Leaves some lots empty.
      if (luck < 0.12) continue;
      const left = 0.13 + lot * 0.19 + luck * 0.03;
      const depth = 0.12 + luck * 0.1;
      // Side 0 lines the upper street and side 1 the lower one. With a luck of 0.5 the depth is
      // 0.17, so houses reach from 0.1 to 0.26 and from 0.74 to 0.9, with a yard between.
      const [top, bottom] = side ? [0.91 - depth, 0.9] : [0.1, 0.09 + depth];
      trace4(sheet, column, row, left, top, left + 0.13 + luck * 0.05, bottom);
    }
  }
}

const roadWidths = {
  road: { from: 11, width: 9 },
  highway: { from: 8, width: 12 },
  motorway: { from: 5, width: 17 },
} as const;

function drawRoads(sheet: Sheet, roads: readonly Road[]): void {
  const { zoom, scale } = sheet;
  // From small to large, so that larger roads cover smaller ones where they meet.
  const kinds = (['road', 'highway', 'motorway'] as const)
    .filter((kind) => zoom >= roadWidths[kind].from)
    .map((kind) => ({
      kind,
      width: Math.max(0.8 + (zoom - roadWidths[kind].from) * 0.45, roadWidths[kind].width * scale),
      lines: roads.filter((road) => road.kind === kind).map(({ spots }) => spots),
    }));
  const colors = { road: 'avenue', highway: 'highway', motorway: 'motorway' } as const;
  // Edges of all kinds come before any surface, so no edge cuts across a junction. The 1.5 px show
  // as 0.75 px on either side; very thin roads go without.
  for (const { kind, width, lines } of kinds) {
    if (width > 1.5) line(sheet, `${colors[kind]}Edge`, width + 1.5, ...lines);
  }
  for (const { kind, width, lines } of kinds) line(sheet, colors[kind], width, ...lines);
  for (const spots of kinds.flatMap(({ lines }) => lines)) {
    // The same pieces that trace makes of the line, so the traffic lies on the road and not beside
    // its bends.
    for (let at = 1; at < spots.length - 1; at++)
      flow(sheet, between(spots[at - 1], spots[at]), spots[at], between(spots[at], spots[at + 1]));
  }
}

/**
 * In the order of the limits in flow, whose index picks the path, and of sheet.traffic, which has
 * one path for each colour.
 */
const trafficColors = ['#30a46c', '#f2a33a', '#d33c32'];

/** Notes a piece of road with its traffic, which is alike on all roads of an area. */
function flow(sheet: Sheet, from: Spot, by: Spot, to: Spot): void {
  const [x, y] = by.map((at) => Math.floor(at / 1_500));
  // Takes the last limit above the chance, so the limits must fall: 0.6 gives 0 (free), 0.2 gives
  // 1 (slow) and 0.05 gives 2 (jammed).
  const path = sheet.traffic[[1, 0.35, 0.12].findLastIndex((limit) => chance(x, y, 61) < limit)];
  path.moveTo(...place(sheet, from));
  path.quadraticCurveTo(...place(sheet, by), ...place(sheet, to));
}

function drawTraffic({ context, traffic, zoom }: Sheet): void {
  context.lineWidth = Math.max(1.5, (zoom - 8) / 1.6);
  traffic.forEach((path, at) => {
    context.strokeStyle = trafficColors[at];
    context.stroke(path);
  });
}
