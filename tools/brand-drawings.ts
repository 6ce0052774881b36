/** Logos and images for editions that have delivered none, as SVG: drawn from a title and a colour. */
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import opentype from 'opentype.js';
import { contrast, houseColor, ink, mix, paper, pickBy, readableOn } from './colors.ts';
import { iconPath } from './icons.ts';

const fontFile = createRequire(import.meta.url).resolve(
  '@fontsource/outfit/files/outfit-latin-700-normal.woff',
);
const font = opentype.parse(new Uint8Array(await readFile(fontFile)).buffer);

/** What an edition's images are drawn from. */
export interface Brand {
  readonly title: string;
  readonly color: string;
}

/** Text as an outline, so that no font is needed to show it. Logos do without ligatures and kerning. */
function outline(text: string, x: number, baseline: number, size: number) {
  let width = 0;
  let path = '';
  for (const letter of text) {
    const glyph = font.charToGlyph(letter);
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
    width += ((glyph.advanceWidth ?? 0) * size) / font.unitsPerEm;
  }
  return { width, svg: (fill: string) => `<path fill="${fill}" d="${path}"/>` };
}

export const onColor = (color: string) => (contrast(paper, color) >= 3 ? paper : ink);

function svg(width: number, height: number, content: string): string {
  const size = [Math.ceil(width), height];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size[0]}" height="${size[1]}" viewBox="0 0 ${size.join(' ')}">${content}</svg>`;
}

/** A charging bolt in a square of 24. */
export const bolt = 'M13.4 3.6 6.4 13.4h4.7l-.9 7 7.4-10.2h-4.9z';

const roundedSquare = 'M6 0H18A6 6 0 0 1 24 6V18A6 6 0 0 1 18 24H6A6 6 0 0 1 0 18V6A6 6 0 0 1 6 0Z';

/** In the same square: what a badge is made of. */
const grounds = [
  roundedSquare,
  'M12 0A12 12 0 1 1 12 24 12 12 0 1 1 12 0Z',
  'M12 0 22.8 6V18L12 24 1.2 18V6Z',
  'M12 0H24V12A12 12 0 1 1 12 0Z',
  'M0 0H15A9 9 0 0 1 24 9V24H9A9 9 0 0 1 0 15Z',
  'M1 2Q12-2 23 2V12Q23 20 12 24 1 20 1 12Z',
];
const signs = [
  bolt,
  'M9 5h1.8v3.5h2.4V5H15v3.5h1.5V12a4.5 4.5 0 0 1-3.5 4.4V19.5h-2V16.4A4.5 4.5 0 0 1 7.5 12V8.5H9z',
  'M18 6c0 7-3 11.5-9 11l4.5-6.5L7 16.2C4 9 10 6 18 6z',
  'M5.5 8.5q3.25-3 6.5 0t6.5 0v3q-3.25 3-6.5 0t-6.5 0zm0 5q3.25-3 6.5 0t6.5 0v3q-3.25 3-6.5 0t-6.5 0z',
  'M12 4.5 14 10l5.5 2-5.5 2-2 5.5L10 14l-5.5-2L10 10z',
  'M6 7h3.5l4 5-4 5H6l4-5zm5.5 0H15l4 5-4 5h-3.5l4-5z',
  'M6.5 13h2.8v4.5H6.5zm4.1-3.5h2.8v8h-2.8zM14.7 6h2.8v11.5h-2.8z',
];

/** All images of one brand get the same badge, as its colour picks it. */
const badge = (color: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 24})"><path fill="${color}" d="${pickBy(`ground ${color}`, grounds)}"/>` +
  `<path fill="${onColor(color)}" d="${signOf(color)}"/></g>`;

const signOf = (color: string) => (color === houseColor ? bolt : pickBy(`sign ${color}`, signs));

/** Initials on the brand's colour, for the list of a network's editions. */
export function listLogo({ title, color }: Brand): string {
  const initials = (title.match(/(?<![^\s-])\p{Lu}/gu) ?? []).slice(0, 2).join('');
  const letters = outline(initials, 0, 0, 44);
  return svg(
    96,
    96,
    `<rect width="96" height="96" fill="${color}"/><g transform="translate(${48 - letters.width / 2} 64)">${letters.svg(onColor(color))}</g>`,
  );
}

/** Badge and title, without the legal form; a long title takes two lines, the second in the brand's colour. */
export function headerLogo({ title, color }: Brand): string {
  const name = title.replace(/ (GmbH|AG)\b.*/, '');
  const words = name.split(' ');
  const half = name.length > 14 ? Math.floor(words.length / 2) : 0;
  const lines = [words.slice(0, half).join(' '), words.slice(half).join(' ')].filter(Boolean);
  const texts = lines.map((line, at) =>
    lines.length > 1 ? outline(line, 140, 56 + at * 46, 42) : outline(line, 140, 84, 56),
  );
  const colors = [ink, readableOn(paper, color)];
  return svg(
    148 + Math.max(0, ...texts.map(({ width }) => width)),
    128,
    badge(color, 8, 8, 112) + texts.map((text, at) => text.svg(colors[at])).join(''),
  );
}

/** A car at a charging station, standing on the line y = 0 and about 300 wide around x = 0. */
const chargingCar = (color: string) => `
  <ellipse cx="-26" rx="128" ry="6" fill="${ink}" opacity=".18"/>
  <path fill="${color}" d="M-140-26q1-22 25-27l30-3 34-29q7-6 18-6h60q11 0 18 7l26 27 14 4q11 4 11 19v18q0 8-8 8h-220q-8 0-8-8z"/>
  <path fill="#eef6f8" d="M-71-56l28-24q4-3 10-3h24v27zM-1-83h26q7 0 12 5l20 22H-1z"/>
  <path fill="#f5d98a" d="M-139-42h14v8h-14z"/>
  <g fill="#c7d0cd" stroke="#26312e" stroke-width="10"><circle cx="-91" cy="-15" r="14"/><circle cx="47" cy="-15" r="14"/></g>
  <rect x="118" y="-128" width="42" height="128" rx="8" fill="#f7faf9" stroke="#b9c5c1" stroke-width="2"/>
  ${badge(color, 124, -120, 30)}
  <circle cx="139" cy="-66" r="8" fill="#26312e"/>
  <path fill="none" stroke="#26312e" stroke-width="4.5" stroke-linecap="round" d="M139-66C136 2 92 0 80-44"/>`;

const tree = (x: number, height: number, color: string) =>
  `<path stroke="#6a4f3b" stroke-width="5" d="M${x} 0v-${height / 2}"/><ellipse cx="${x}" cy="-${height * 0.65}" rx="${height * 0.27}" ry="${height * 0.37}" fill="${color}"/>`;

/** The strip above a location's details; a phone shows only its middle. */
export function locationHeader({ color }: Brand): string {
  const shade = (share: number) => mix(color, paper, share);
  return svg(
    1400,
    192,
    `<rect width="1400" height="192" fill="${shade(0.88)}"/><circle cx="990" cy="62" r="24" fill="#fffaf0"/>
    <path fill="${shade(0.76)}" d="M0 100Q200 50 420 92T860 80 1400 96V192H0Z"/>
    <path fill="${shade(0.62)}" d="M0 128Q260 92 520 122T1040 112 1400 132V192H0Z"/>
    <path fill="#cfd6d3" d="M0 146H1400V192H0Z"/>
    <g transform="translate(700 148)">${[-560, -470, -270, 250, 420, 600].map((x, at) => tree(x, 70 + (at % 3) * 14, shade(0.35))).join('')}</g>
    <g transform="translate(690 154) scale(.9)">${chargingCar(color)}</g>`,
  );
}

/** What greets a site partner: the logo above a charging car. */
export function welcomeImage(brand: Brand): string {
  const logo = headerLogo(brand);
  const width = Number(/width="(\d+)"/.exec(logo)![1]);
  return svg(
    720,
    440,
    `<g transform="translate(${360 - width * 0.45} 8) scale(.9)">${logo}</g>
    <path fill="${mix(brand.color, paper, 0.82)}" d="M40 416Q60 170 360 170T680 416Z"/>
    <g transform="translate(345 414) scale(1.5)">${chargingCar(brand.color)}</g>`,
  );
}

const slideIcons = [
  'lm-map-pin',
  'lm-credit-card',
  'lm-scan-now',
  'lm-plug-with-cable-circle',
  'lm-euro',
  'lm-battery',
  'lm-statistics',
] as const;

/** A pictogram for the slide of that number in an introduction. Editions share them: the page brings the colour. */
export const slide = (number: number) =>
  svg(
    640,
    480,
    `<circle cx="320" cy="240" r="160" fill="${paper}"/>
    <g transform="translate(212 132) scale(9)" fill="none" stroke="${ink}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round">${iconPath(slideIcons[(number - 1) % slideIcons.length])}</g>`,
  );
