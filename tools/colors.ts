type Channels = [red: number, green: number, blue: number];

const ink = '#14201c';
const paper = '#ffffff';
/** Contrast that text of every size needs on its ground. */
const readable = 4.5;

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
function readableOn(ground: string, color: string): string {
  let result = color;
  while (contrast(result, ground) < readable) result = mix(result, '#000000', 0.08);
  return result;
}

/** A strong colour of its own for every name. */
export function colorFromName(name: string): string {
  let hash = 0;
  for (const letter of name) hash = (hash * 31 + letter.charCodeAt(0)) % 360;
  const channel = (offset: number) => {
    const position = (offset + hash / 30) % 12;
    return 255 * (0.36 - 0.27 * Math.max(-1, Math.min(position - 3, 9 - position, 1)));
  };
  return toHex([channel(0), channel(8), channel(4)]);
}

/** What a theme sets: the brand colour, text on it, and shades that can be read on white and on the brand's tint. */
export function themeRule(selector: string, brand: string): string {
  const tint = mix(brand, paper, 0.9);
  return `${selector} {
  --brand: ${brand};
  --on-brand: ${contrast(paper, brand) >= readable ? paper : ink};
  --brand-strong: ${readableOn(tint, brand)};
  --brand-tint: ${tint};
}
`;
}
