import { existsSync } from 'node:fs';
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import opentype from 'opentype.js';
import { contrast, mix } from './colors.ts';
import { iconPath } from './icons.ts';
import { stationPictures } from './station-pictures.ts';

const fontFile = createRequire(import.meta.url).resolve(
  '@fontsource/outfit/files/outfit-latin-700-normal.woff',
);
/**
 * The copy gives a buffer with exactly the file's bytes, whereas the one behind a Node buffer can
 * be larger than its content.
 */
const font = opentype.parse(new Uint8Array(await readFile(fontFile)).buffer);

/** What an edition's pictures are drawn from. */
export interface Brand {
  readonly title: string;
  readonly color: string;
}

/** What stands in for editions that name no logo of their own. */
export const houseBrand: Brand = { title: 'Lumaro', color: '#14606e' };
export const houseLogo = 'assets/img/lumaro_logo.png';

/** Text as an outline, so that no font is needed to show it. Logos do without ligatures and kerning. */
function outline(text: string, x: number, baseline: number, size: number) {
  let width = 0;
  let path = '';
  for (const letter of text) {
    const glyph = font.charToGlyph(letter);
    // Each command becomes its letter and its numbers, so a move to 1, 2 turns into `M1.0 2.0`.
    // This relies on the font library listing the coordinates in the order that SVG expects.
    path += glyph
      .getPath(x + width, baseline, size)
      .commands.map(({ type, ...points }) => {
        return (
          type +
          Object.values(points)
            .map((value) => value.toFixed(1))
            .join(' ')
        );
      })
      .join('');
    // Font units become pixels: an advance of 600 at size 44, with 1000 units per em, is 26.4.
    width += ((glyph.advanceWidth ?? 0) * size) / font.unitsPerEm;
  }
  // The colour is left open, as callers need the width first to place the text.
  return { width, svg: (fill: string) => `<path fill="${fill}" d="${path}"/>` };
}

/**
 * White wherever it reaches a contrast of 3, otherwise the dark ink.
 */
export const onColor = (color: string) => (contrast('#ffffff', color) >= 3 ? '#ffffff' : '#14201c');
const ink = '#14201c';

/**
 * Takes the last two words with a capital: "Stadtwerke Sonnfeld" gives SS, "Lumaro" only L. Words
 * in lower case or starting with a digit don't count.
 */
const initials = (title: string) =>
  title
    .split(/[\s-]+/)
    .filter((word) => /^[A-ZÄÖÜ]/.test(word))
    .slice(-2)
    .map((word) => word[0])
    .join('');

/** A charging bolt in a square of 24. */
export const bolt = 'M13.4 3.6 6.4 13.4h4.7l-.9 7 7.4-10.2h-4.9z';

/** A charging bolt in a rounded square: the badge that all drawn logos share. */
const badge = (color: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 24})"><rect width="24" height="24" rx="6" fill="${color}"/>` +
  `<path fill="${onColor(color)}" d="${bolt}"/></g>`;

function logo({ title, color }: Brand): string {
  // Drawn from 0 and then moved, so that the letters are centred: at a width of 60 they start at
  // 18 of 96.
  const letters = outline(initials(title), 0, 0, 44);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96"><rect width="96" height="96" fill="${color}"/><g transform="translate(${
    48 - letters.width / 2
  } 64)">${letters.svg(onColor(color))}</g></svg>`;
}

/** Badge and title; long titles take two lines. */
function headerLogo({ title, color }: Brand): string {
  const words = title.split(' ');
  // "Stadtwerke Sonnfeld" has 19 characters and is split after its first word; of three words, two
  // go on the first line. A single long word can't be split and keeps one line in the larger size.
  const half = title.length > 16 ? Math.ceil(words.length / 2) : words.length;
  const lines = [words.slice(0, half).join(' '), words.slice(half).join(' ')].filter(Boolean);
  const size = lines.length > 1 ? 40 : 56;
  const texts = lines.map((line, at) => outline(line, 152, lines.length > 1 ? 56 + at * 48 : 84, size));
  // Texts start at 152, which leaves 16 free to the right of the longest line.
  const width = 168 + Math.max(...texts.map((text) => text.width));
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.ceil(width)}" height="128">${badge(color, 8, 8, 112)}${texts
    .map((text) => text.svg(ink))
    .join('')}</svg>`;
}

/** A pictogram for the slides of an introduction, which editions share. */
function slide(icon: string): string {
  // The house colour, whatever the edition, as the slides are shared.
  const { color } = houseBrand;
  // An icon on a grid of 24 is 216 wide at scale 9, so an offset of 212 and 132 centres it on the
  // circle at 320, 240.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="480"><rect width="640" height="480" rx="32" fill="${mix(
    color,
    '#ffffff',
    0.88,
  )}"/><circle cx="320" cy="240" r="150" fill="${color}"/><g transform="translate(212 132) scale(9)" fill="none" stroke="${onColor(
    color,
  )}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round">${iconPath(icon)}</g></svg>`;
}

const slideIcons = [
  'lm-map-pin',
  'lm-credit-card',
  'lm-scan-now',
  'lm-plug-with-cable-circle',
  'lm-euro',
  'lm-battery',
  'lm-statistics',
];

export const appIcon = 'assets/icon/app.png';

function draw(path: string, brand: Brand): string {
  if (path in stationPictures) return stationPictures[path];
  if (path === appIcon) {
    return `<svg xmlns="http://www.w3.org/2000/svg" width="512" height="512">${badge(brand.color, 0, 0, 512)}</svg>`;
  }
  const number = /introduction-wizard-(\d+)/.exec(path)?.[1];
  // Slides count from 1, and after the seventh icon the first returns: slide 8 looks like slide 1.
  if (number) return slide(slideIcons[(Number(number) - 1) % slideIcons.length]);
  return path.includes('/icon/clients/') ? logo(brand) : headerLogo(brand);
}

/** Draws the pictures that an edition names and nobody has delivered; those that would not change are left alone. */
export async function drawPictures(paths: readonly string[], brand: Brand, folder: string): Promise<void> {
  for (const path of paths) {
    if (existsSync(join('src', path))) continue;
    const drawing = draw(path, brand);
    const [picture, source] = [join(folder, path), join(folder, 'drawings', `${path}.svg`)];
    if ((await readFile(source, 'utf8').catch(() => undefined)) === drawing) continue;
    await mkdir(dirname(picture), { recursive: true });
    await mkdir(dirname(source), { recursive: true });
    // The picture comes before its drawing. If rendering or writing fails, no new drawing is
    // recorded, and the next run tries again.
    await writeFile(picture, new Resvg(drawing).render().asPng());
    await writeFile(source, drawing);
  }
}
