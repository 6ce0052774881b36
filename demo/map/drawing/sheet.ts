/** A tile that is being drawn, and the pencils for it. */
import { between, type Box, boxOf, overlap, type Spot, type Town, widen, worldSize } from '../land/ground.ts';
import { blockAt } from '../land/streets.ts';
import type { Palette } from './palette.ts';

export const tileSize = 512; // px

/** How much ground a tile covers. */
export const tileWidth = (zoom: number) => (worldSize * tileSize) / (256 * 2 ** zoom); // m

export interface Sheet {
  readonly context: OffscreenCanvasRenderingContext2D;
  readonly palette: Palette;
  readonly zoom: number;
  readonly box: Box;
  readonly scale: number; // px per m
  /** The towns whose houses reach into the tile. */
  readonly towns: readonly Town[];
}

export const place = ({ box, scale }: Sheet, [x, y]: Spot): Spot => [
  (x - box[0]) * scale,
  (y - box[1]) * scale,
];

/** Whether something reaches into the tile, its border included. */
export const isOn = ({ box }: Sheet, thing: { readonly box: Box }) => overlap(thing.box, widen(box, 100));

/** The first and last columns and rows of blocks that reach into the tile. */
export function blocksOf({ box }: Sheet): readonly number[] {
  const corners = [0, 2].flatMap((x) => [1, 3].map((y) => blockAt([box[x], box[y]])));
  return widen(boxOf(corners), 3).map(Math.round);
}

/** Adds a soft line through the spots to the path. */
export function trace(sheet: Sheet, spots: readonly Spot[]): void {
  const points = spots.map((spot) => place(sheet, spot));
  sheet.context.moveTo(...points[0]);
  for (let at = 1; at < points.length - 1; at++)
    sheet.context.quadraticCurveTo(...points[at], ...between(points[at], points[at + 1]));
  sheet.context.lineTo(...points.at(-1)!);
}

/** Adds an area with straight sides to the path. */
export function outline(sheet: Sheet, corners: readonly Spot[]): void {
  corners.forEach((corner, at) => sheet.context[at ? 'lineTo' : 'moveTo'](...place(sheet, corner)));
}

/** Fills what the shape adds to the path, unless the style hides it. */
export function fill({ context, palette }: Sheet, thing: keyof Palette, shape: () => void): void {
  const color = palette[thing];
  if (!color) return;
  context.fillStyle = color;
  context.beginPath();
  shape();
  context.fill();
}

export function draw(
  sheet: Sheet,
  thing: keyof Palette,
  width: number,
  lines: readonly (readonly Spot[])[],
): void {
  const { context, palette } = sheet;
  const color = palette[thing];
  if (!color) return;
  context.strokeStyle = color;
  context.lineWidth = width;
  context.beginPath();
  for (const spots of lines) trace(sheet, spots);
  context.stroke();
}
