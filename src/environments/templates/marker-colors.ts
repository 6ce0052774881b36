import type { MarkerColors } from '../../models/client-edition';
import type { MarkerStatusColor } from '../../models/edition-enums';

type Palette = Readonly<Record<MarkerStatusColor, string>>;

const rgb = (color: string) => {
  const [r, g, b] = [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));
  return { r, g, b };
};

/** The colours of an edition's markers, written as "#rrggbb". Roaming locations take the same unless named. */
export const markerColors = (own: Palette, roaming: Partial<Palette> = {}) =>
  Object.fromEntries([
    ...Object.entries(own).map(([status, color]) => [status, rgb(color)]),
    ...Object.entries(roaming).map(([status, color]) => [`${status}Roaming`, rgb(color)]),
  ]) as MarkerColors;

/** The same, naming each colour for roaming locations too. */
export const markerColorsWithRoaming = (own: Palette, roaming: Partial<Palette> = {}) =>
  markerColors(own, { ...own, ...roaming });

/** Green, blue and red: the palette that most editions with one of their own start from. */
export const signalPalette: Palette = {
  available: '#85be57',
  occupied: '#00a9e8',
  other: '#e70f47',
  faulted: '#e70f47',
};
