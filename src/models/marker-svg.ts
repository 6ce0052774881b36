/*
 * Puts together strings of SVG markup at load time; only the style block is made per call, from a
 * colour. Small helpers wrap path data in an element with a CSS class, and the two icon tables
 * reuse the resulting pieces or add their own. Fills come from those classes, so a piece drawn
 * without the style block falls back to SVG's black.
 */
import type { ValueOf } from './enumeration';

/**
 * The pieces of SVG text from which map markers are put together. All share one space: a pin fills 61.4 × 81.9,
 * a disc 61.4 × 61.4, and vehicles sit in the round head that both have in common.
 */

export interface Rgb {
  /**
   * Channels run from 0 to 255 as in CSS. The style block takes a text, so a colour of this type
   * must first be written as, say, rgb(78, 179, 110).
   */
  readonly r: number;
  readonly g: number;
  readonly b: number;
}

/**
 * With evenodd, a shape inside another cuts a hole whichever way it is drawn; that is how the
 * windows let the body's colour through.
 */
const outer = (d: string) => `<path class="marker-icon-vehicle-body-outer" fill-rule="evenodd" d="${d}"/>`;
/**
 * Needs its class for the empty fill: without it the closed wheels of the pedelec would be solid.
 */
const line = (d: string) =>
  `<path class="marker-icon-vehicle-body-inner" stroke="#fff" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round" d="${d}"/>`;
/**
 * The name replaces the default class, so it must be one to which the style block gives a fill.
 */
const brand = (d: string, name = 'marker-icon-brand') =>
  `<path class="${name}" fill-rule="evenodd" d="${d}"/>`;

const arrows = 'M1 4H14V0L23 5.75 14 11.5V7.5H1ZM23 16.5H10V12.5L1 18.25 10 24V20H23Z';
/**
 * Points are scaled first and then moved, so x and y are in marker units. The arrows are centred
 * on 12 in their own space: 22.3 + 12 × 0.71 gives 30.8 and 11.9 + 12 × 1.53 gives 30.3, both near
 * the middle at 30.7.
 */
const roaming = (x: number, y: number, scale: number) =>
  `<path class="marker-icon-decorator-roaming" transform="translate(${x} ${y}) scale(${scale})" d="${arrows}"/>`;

/**
 * The wheels have a radius of 3 and sit in arches of 3.9 around the same x, 22.7 and 38.7, so a
 * rim of body colour stays visible; move both together. Each wheel is two half arcs, since an arc
 * that ends where it starts draws nothing.
 */
const carIcon = `<g>${outer(
  'M18.4 28.2 22.3 23Q23.3 21.7 25 21.7H34.2Q35.7 21.7 36.7 22.8L41 27.6 43.2 28.2Q45 28.8 45 30.6V33.4H42.6A3.9 3.9 0 0 0 34.8 33.4H26.6A3.9 3.9 0 0 0 18.8 33.4H16.6V30.2Q16.6 28.7 18.4 28.2ZM23.2 27.6H29.5V23.8H26ZM31.2 23.8V27.6H38L34.5 23.8Z',
)}${outer('M25.7 33.7A3 3 0 1 1 19.7 33.7 3 3 0 1 1 25.7 33.7ZM41.7 33.7A3 3 0 1 1 35.7 33.7 3 3 0 1 1 41.7 33.7Z')}</g>`;

const shipIcon = `<g>${outer('M16.5 27.6H42.6L38.4 34.2H20.7Z')}${outer(
  'M21 21.4H34.6L37.4 26.2H21ZM23 23.1V24.7H26V23.1ZM28 23.1V24.7H31V23.1Z',
)}${outer('M25.4 16.3H30V20H25.4Z')}</g>`;

/**
 * Styles of an inline SVG reach the whole page, so markers of different colours need documents of
 * their own, such as separate images.
 */
export const MarkerSvgFragments = {
  /** The style block that every piece relies on; `colour` fills pin and disc. */
  markerStyle: (colour: string) =>
    `<style type="text/css">
.marker-icon-body{fill:${colour};stroke:rgb(255, 255, 255);stroke-miterlimit:10}
.marker-icon-decorator-roaming{fill:rgb(255, 255, 255)}
.marker-icon-vehicle-body-inner{fill:none}
.marker-icon-vehicle-body-outer{fill:rgb(255, 255, 255)}
.circle-icon-body{fill:${colour}}
.marker-icon-brand{fill:rgb(255, 255, 255)}
.marker-icon-brand-blue{fill:#0069B4}
.marker-icon-brand-red{fill:#E30613}
</style>`,
  pinBody:
    '<path class="marker-icon-body" d="M30.75 3.2C14.2 3.2 1.4 14.9 1.4 28.3 1.4 45.5 20.5 58.5 31.1 72.2 41.6 58.5 60.1 45.5 60.1 28.3 60.1 14.9 47.3 3.2 30.75 3.2Z"/>',
  circleBody:
    '<path class="circle-icon-body" d="M30.7 0A30.7 30.7 0 1 1 30.7 61.4 30.7 30.7 0 1 1 30.7 0Z"/>',
  carIcon,
  busIcon: outer(
    'M18.8 19.7H42.8Q45 19.7 45 21.9V35.8H42.1A3.1 3.1 0 1 1 35.9 35.8H25.7A3.1 3.1 0 1 1 19.5 35.8H16.6V21.9Q16.6 19.7 18.8 19.7ZM19 22.4V28H25V22.4ZM27.2 22.4V28H33.2V22.4ZM35.4 22.4V28H42.6V22.4Z',
  ),
  shipIcon,
  pedelecIcon: `<g>${line('M27.4 32A5 5 0 1 1 17.4 32 5 5 0 1 1 27.4 32ZM44.2 32A5 5 0 1 1 34.2 32 5 5 0 1 1 44.2 32Z')}${line(
    'M22.4 32 26.8 24.6H36.2L39.2 32M26.8 24.6 30.6 32H22.4M30.6 32 36.2 24.6 34.8 20.8H37.6M25.4 22H28.4L26.8 24.6',
  )}${outer('M28.2 26.2H33.4L31.4 29.4H29.8Z')}</g>`,
  roamingDecorator: roaming(22.3, 43.4, 0.71),
  roamingDecoratorInstead: roaming(11.9, 13, 1.53),
  roamingDecoratorEmpty: '<g class="marker-icon-decorator-roaming"/>',
} as const;

/** What an edition may have drawn into its car markers. */
export const MarkerCarIcon = {
  DEFAULT: carIcon,
  BRANDED_1: brand('M33.5 12 17 34H28L25.5 49 44 26H33Z'),
  BRANDED_2: brand('M30.7 11C42 24 45 30 45 35A14.3 14.3 0 0 1 16.4 35C16.4 30 19.4 24 30.7 11Z'),
  BRANDED_3: brand('M14 46C12 24 26 13 48 13 49 36 38 48 20 45L35 26 16 42Z'),
  BRANDED_4: brand('M30.7 11 35.6 23.6 49 24.4 38.7 33 42 46 30.7 38.8 19.4 46 22.7 33 12.4 24.4 25.8 23.6Z'),
  BRANDED_5: `<g>${brand('M10 13H51V49H10Z')}${brand('M13 16H29V46H13Z', 'marker-icon-brand-blue')}${brand(
    'M32 16H48V46H32Z',
    'marker-icon-brand-red',
  )}</g>`,
  BRANDED_6: brand('M10 45 25 17 32 30 36 23 51 45Z'),
  SHIP: shipIcon,
  BRANDED_7: brand(
    'M10 20Q20 12 30.7 20T51 20V27Q41 35 30.7 27T10 27ZM10 36Q20 28 30.7 36T51 36V43Q41 51 30.7 43T10 43Z',
  ),
  BRANDED_8: brand('M30.7 11 50 22V42L30.7 53 11.4 42V22ZM30.7 19 18.4 26V38L30.7 45 43 38V26Z'),
} as const;
export type MarkerCarIcon = ValueOf<typeof MarkerCarIcon>;

/** What an edition may have drawn on the markers of roaming locations. */
export const MarkerRoamingIcon = {
  DEFAULT: MarkerSvgFragments.roamingDecorator,
  BRANDED_1: brand(
    'M30.7 14A17 17 0 1 1 30.7 48 17 17 0 1 1 30.7 14ZM30.7 20A11 11 0 1 0 30.7 42 11 11 0 1 0 30.7 20Z',
  ),
  BRANDED_2: brand('M14 24H36V15L50 31 36 47V38H14Z'),
  BRANDED_3: brand('M13 31 24 20V27H37V20L48 31 37 42V35H24V42Z'),
  DEFAULTNOICON: MarkerSvgFragments.roamingDecoratorEmpty,
} as const;
/**
 * The entry without an icon is an empty group, not an empty text, so a check for truthiness still
 * takes it for an icon.
 */
export type MarkerRoamingIcon = ValueOf<typeof MarkerRoamingIcon>;

/** Marker colours by status key, for editions without colours of their own. */
export const DefaultMarkerColors = {
  available: { r: 78, g: 179, b: 110 },
  blocked: { r: 52, g: 152, b: 219 },
  occupied: { r: 52, g: 152, b: 219 },
  other: { r: 230, g: 126, b: 34 },
  faulted: { r: 192, g: 57, b: 43 },
  outoforder: { r: 192, g: 57, b: 43 },
  charging: { r: 52, g: 152, b: 219 },
  suspendedevse: { r: 52, g: 152, b: 219 },
  suspendedev: { r: 52, g: 152, b: 219 },
  finishing: { r: 194, g: 194, b: 194 },
  reserved: { r: 230, g: 126, b: 34 },
  unavailable: { r: 192, g: 57, b: 43 },
  preparing: { r: 194, g: 194, b: 194 },
} as const satisfies Record<string, Rgb>;
