/** Writes the names of towns and streets. */
import { between, type Box, overlap, type Spot, type Town } from '../land/ground.ts';
import { endsOf, nameOf } from '../land/streets.ts';
import { place, type Sheet, tileSize } from './sheet.ts';
import type { FoundStreet } from './streets.ts';

const font = 'system-ui, Roboto, "Helvetica Neue", sans-serif';

/** How many people must live in a town to be named, from zoom 4 on. */
const smallest = [1_500_000, 700_000, 400_000, 130_000, 60_000, 25_000, 9_000, 3_000, 1];

/**
 * At zoom 14 and 15 both kinds of names are written, the towns' on top.
 */
export function drawNames(sheet: Sheet, towns: readonly Town[], streets: readonly FoundStreet[]): void {
  if (sheet.zoom >= 14) drawStreetNames(sheet, streets);
  if (sheet.zoom <= 15) drawTownNames(sheet, towns);
}

/** A town loses its name to a larger one beside it, so that all tiles agree on who has one. */
function drawTownNames(sheet: Sheet, towns: readonly Town[]): void {
  const { zoom } = sheet;
  // Zoom 6 takes the third entry, 400,000. Zooms below 4 use the first and those above 12 the
  // last.
  const least = smallest[Math.min(Math.max(zoom - 4, 0), smallest.length - 1)];
  const named: Box[] = [];
  for (const { name, population, spot } of towns) {
    // Ends the loop rather than skipping, which is right only because the largest towns come
    // first.
    if (population < least) break;
    const [x, y] = place(sheet, spot);
    // Keeps towns up to half a tile outside, from -256 to 768 px, as their names can reach in or
    // displace others.
    if (Math.abs(x - tileSize / 2) > tileSize || Math.abs(y - tileSize / 2) > tileSize) continue;
    // Grows by 1 px with each doubling: 8 times the least population gives 14 px, 64 times the
    // full 17.
    const size = Math.min(17, 11 + Math.log2(population / least));
    // An estimate from the number of letters, without measuring the text.
    const width = name.length * size * 0.56;
    const box: Box = [x - width / 2, y - size, x + width / 2, y + size];
    const isFree = !named.some((other) => overlap(box, other));
    // Added even if the name is dropped, so a town without a name still blocks smaller ones.
    named.push(box);
    if (!isFree) continue;
    write(sheet, 'townName', name, [x, y], `${size > 14 ? 600 : 500} ${size}px ${font}`);
  }
}

function write(
  sheet: Sheet,
  thing: 'townName' | 'streetName',
  text: string,
  [x, y]: Spot,
  style: string,
  angle = 0,
) {
  const { context, palette } = sheet;
  if (!palette[thing]) return;
  context.save();
  context.translate(x, y);
  context.rotate(angle);
  context.font = style;
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.lineWidth = 3;
  context.strokeStyle = palette[`${thing}Edge`] ?? 'transparent';
  // The outline goes first, or it would eat into the letters.
  context.strokeText(text, 0, 0);
  context.fillStyle = palette[thing]!;
  context.fillText(text, 0, 0);
  context.restore();
}

function drawStreetNames(sheet: Sheet, streets: readonly FoundStreet[]): void {
  const { zoom } = sheet;
  // Every 32nd block at zoom 14, every 8th at zoom 16.
  const every = Math.max(2, 2 ** (19 - zoom)); // blocks
  const style = `500 ${zoom > 16 ? 12 : 11}px ${font}`;
  for (const street of streets) {
    const { column, row, leadsSouth, kind } = street;
    // Names of crossing streets must not meet.
    const isPlace = leadsSouth
      ? row % every === every - 1 && column % every !== 0 && column % every !== 1
      : column % every === 0;
    if (!isPlace || (zoom < 16 && kind !== 'avenue')) continue;
    const [from, to] = endsOf(street).map((end) => place(sheet, end));
    // Streets that lead south would read downwards; half a turn makes them read upwards.
    const angle = Math.atan2(to[1] - from[1], to[0] - from[0]) - (leadsSouth ? Math.PI : 0);
    write(sheet, 'streetName', nameOf(street), between(from, to), style, angle);
  }
}
