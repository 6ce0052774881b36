import { hash } from 'node:crypto';

type Channels = [red: number, green: number, blue: number];

export const ink = '#14201c';
export const paper = '#ffffff';
/** The brand colour of the app without a theme, as in tokens.css. */
export const houseColor = '#14606e';
/** Contrast that text of every size needs on its ground. */
const readable = 4.5;

/** Shades can be worked out of no other form. */
export function checkColors(themes: Readonly<Record<string, string>>): void {
  for (const [name, color] of Object.entries(themes)) {
    if (!/^#[\da-f]{6}$/i.test(color))
      throw new Error(
        `The colour of ${name} in src/environments/themes.ts must be like #ffcc00, not ${color}.`,
      );
  }
}

const channels = (color: string) => [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16)) as Channels;

const toHex = (values: Channels) =>
  `#${values.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;

const luminance = (color: string) => {
  const [r, g, b] = channels(color).map((value) => {
    const part = value / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
};

export function contrast(a: string, b: string): number {
  const [dark, light] = [luminance(a), luminance(b)].toSorted((x, y) => x - y);
  return (light + 0.05) / (dark + 0.05);
}

/** A mix of two colours; `share` of the second. */
export const mix = (a: string, b: string, share: number) => {
  const other = channels(b);
  return toHex(channels(a).map((value, at) => value + (other[at] - value) * share) as Channels);
};

/** The colour itself, or as much darker as it takes to be read on the ground. */
export function readableOn(ground: string, color: string): string {
  let result = color;
  while (contrast(result, ground) < readable) result = mix(result, '#000000', 0.08);
  return result;
}

/** Always the same choice for the same name. */
export const pickBy = <T>(name: string, choices: readonly T[]) =>
  choices[hash('sha1', name, 'buffer').readUInt32BE() % choices.length];

const brandColors = (
  '#00549f #0a6cb5 #003d73 #1d4fd7 #0079a1 #00707a #007a6c #0b7a4b #2f7d32 #4f7a12 #14532d #8cbf1f #f2c200 #f59c00 ' +
  '#c2410c #c8102e #9b1b30 #b0185e #86198f #5b2a86 #3f3aa8 #334155'
).split(' ');

/** A colour of its own for every name: between one of the brand colours and a touch of another. */
export const colorFromName = (name: string) =>
  mix(
    pickBy(name, brandColors),
    pickBy(`${name} touch`, brandColors),
    pickBy(`${name} share`, [0.04, 0.08, 0.12]),
  );

/** What a theme sets: the brand colour, text on it, and shades that can be read on white and on the brand's tint. */
export function themeRule(selector: string, color: string): string {
  // On a middle tone neither light nor dark text can be read.
  const brand = contrast(ink, color) >= readable ? color : readableOn(paper, color);
  const tint = mix(brand, paper, 0.9);
  return `${selector} {
  --brand: ${brand};
  --on-brand: ${contrast(paper, brand) >= readable ? paper : ink};
  --brand-strong: ${readableOn(tint, brand)};
  --brand-tint: ${tint};
}
`;
}
