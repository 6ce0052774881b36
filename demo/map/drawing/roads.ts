/** Draws the roads between the towns, and how busy they are. */
import { between, chance, type Spot } from '../land/ground.ts';
import type { Road, RoadKind } from '../land/roads.ts';
import { draw, isOn, place, type Sheet } from './sheet.ts';

/** From which zoom on roads are drawn, and how wide they are on the ground. */
const kinds = [
  { kind: 'road', color: 'avenue', zoom: 11, width: 9 },
  { kind: 'highway', color: 'highway', zoom: 8, width: 12 },
  { kind: 'motorway', color: 'motorway', zoom: 5, width: 17 },
] as const;

/** Returns the roads that are large enough for the zoom. */
export function drawRoads(sheet: Sheet, roadsOf: (kind: RoadKind) => readonly Road[]): (readonly Spot[])[] {
  const drawn = kinds
    .filter(({ zoom }) => sheet.zoom >= zoom)
    .map(({ kind, color, zoom, width }) => ({
      color,
      width: Math.max(0.8 + (sheet.zoom - zoom) * 0.45, width * sheet.scale),
      lines: roadsOf(kind)
        .filter((road) => isOn(sheet, road))
        .map(({ spots }) => spots),
    }));
  for (const { color, width, lines } of drawn) {
    if (width > 1.5) draw(sheet, `${color}Edge`, width + 1.5, lines);
  }
  for (const { color, width, lines } of drawn) draw(sheet, color, width, lines);
  return drawn.flatMap(({ lines }) => lines);
}

/** Free, slow and jammed, with the share of roads that are at most as free. */
const traffic = [
  { color: '#30a46c', share: 1 },
  { color: '#f2a33a', share: 0.35 },
  { color: '#d33c32', share: 0.12 },
];

/** All roads of an area are equally busy. */
export function drawTraffic(sheet: Sheet, lines: readonly (readonly Spot[])[]): void {
  const { context, zoom } = sheet;
  // The same curves that the roads have, in pieces: from halfway before each bend to halfway behind it.
  const pieces = lines.flatMap((spots) => {
    const bends = spots.length > 2 ? spots.slice(1, -1) : [between(spots[0], spots[1])];
    return bends.map((bend, at) => ({
      from: spots.length > 2 ? between(spots[at], bend) : spots[0],
      bend,
      to: spots.length > 2 ? between(bend, spots[at + 2]) : spots[1],
      luck: chance(Math.floor(bend[0] / 1_500), Math.floor(bend[1] / 1_500), 61),
    }));
  });
  context.lineWidth = Math.max(1.5, (zoom - 8) / 1.6);
  traffic.forEach(({ color, share }, at) => {
    const least = traffic[at + 1]?.share ?? 0;
    context.strokeStyle = color;
    context.beginPath();
    for (const { from, bend, to, luck } of pieces) {
      if (luck < least || luck >= share) continue;
      context.moveTo(...place(sheet, from));
      context.quadraticCurveTo(...place(sheet, bend), ...place(sheet, to));
    }
    context.stroke();
  });
}
