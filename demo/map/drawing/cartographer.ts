/** Draws the tiles of the map. */
import {
  type Box,
  boxOf,
  outskirts,
  overlap,
  type Spot,
  type Town,
  townRadius,
  widen,
} from '../land/ground.ts';
import { connect, type Road, type RoadKind } from '../land/roads.ts';
import { endsOf } from '../land/streets.ts';
import { drawNames } from './names.ts';
import { drawNature } from './nature.ts';
import type { Palette } from './palette.ts';
import { drawRoads, drawTraffic } from './roads.ts';
import { draw, fill, isOn, type Sheet, tileSize, tileWidth, trace } from './sheet.ts';
import { drawStreets, findStreets } from './streets.ts';

/** What ships in packages: towns, the largest first, and outlines that are exact to about a kilometre. */
export interface Atlas {
  /**
   * The order is relied on: drawTownNames stops at the first town that is too small, and lets
   * earlier towns keep their names.
   */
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

export function createCartographer(atlas: Atlas) {
  // Filled on demand and kept for all later tiles. drawRoads asks for a kind only from its zoom
  // on, so the costly connecting waits until then.
  const roads = new Map<RoadKind, Road[]>();
  // The many small ones are only needed from near.
  const roadsOf = (kind: RoadKind) => {
    if (!roads.has(kind)) roads.set(kind, connect(atlas.towns, kind));
    return roads.get(kind)!;
  };
  // The boxes are worked out once, so that a tile can pass over lines that lie elsewhere.
  const [land, lakes, rivers, borders] = [atlas.land, atlas.lakes, atlas.rivers, atlas.borders].map((lines) =>
    lines.map((spots) => ({ spots, box: boxOf(spots) })),
  );

  return (
    context: OffscreenCanvasRenderingContext2D,
    { zoom, column, row }: Tile,
    { palette, hasTraffic }: Look,
  ): void => {
    const width = tileWidth(zoom);
    const box: Box = [column * width, row * width, (column + 1) * width, (row + 1) * width];
    const scale = tileSize / width;
    // Leaves out towns with a radius of 1.5 px or less and those whose outskirts end before the
    // tile.
    const towns = atlas.towns.filter((town) => {
      const radius = townRadius(town);
      return radius * scale > 1.5 && overlap(box, widen([...town.spot, ...town.spot], outskirts * radius));
    });
    const sheet: Sheet = { context, palette, zoom, box, scale, towns };
    const here = (lines: typeof land) => lines.filter((line) => isOn(sheet, line)).map(({ spots }) => spots);
    context.lineCap = 'round';
    context.lineJoin = 'round';

    // Has to be the first layer, since drawNature paints fields and woods only onto pixels that
    // exist.
    fill(sheet, 'land', () => here(land).forEach((spots) => trace(sheet, spots)));
    // Draws the ground at once but hands back the ponds, which must wait until the streets are
    // drawn.
    const drawPonds = drawNature(sheet);
    // The sea shows where nothing is drawn.
    context.globalCompositeOperation = 'destination-over';
    fill(sheet, 'water', () => context.rect(0, 0, tileSize, tileSize));
    context.globalCompositeOperation = 'source-over';

    // Searched once and used three times: for drawing, for the traffic on avenues and for the
    // street names.
    const streets = zoom >= 13 ? findStreets(sheet) : [];
    drawStreets(sheet, streets);
    if (zoom >= 9) drawPonds();
    fill(sheet, 'water', () => here(lakes).forEach((spots) => trace(sheet, spots)));
    draw(sheet, 'water', Math.max(zoom / 3 - 1.2, 110 * scale), here(rivers));
    draw(sheet, 'border', zoom < 8 ? 1 : 1.5, here(borders));

    const lines = drawRoads(sheet, roadsOf);
    const avenues = streets.filter(({ kind }) => kind === 'avenue').map(endsOf);
    // Comes after all roads and before the names, so that it covers the former and leaves the
    // latter readable. Only avenues join the roads here; smaller streets show no traffic.
    if (hasTraffic) drawTraffic(sheet, [...lines, ...avenues]);
    drawNames(sheet, atlas.towns, streets);
  };
}
