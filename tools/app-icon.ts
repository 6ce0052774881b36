import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { Resvg } from '@resvg/resvg-js';
import { bolt, onColor } from './brand-drawings.ts';

/** Firms deliver the icon of their app into this folder, named after its edition. */
const deliveries = 'src/environments/images/app-icons';
const deliveredSide = 1024;

/** What the web app, Android and iOS draw their icons and splash screens from. */
export interface AppIcon {
  /** Lies around the picture. */
  readonly color: string;
  /** A bolt stands in for a picture that nobody has delivered. */
  readonly picture?: Buffer;
}

export async function findAppIcon(
  { id, color }: { readonly id: string; readonly color: string },
  folder = deliveries,
): Promise<AppIcon> {
  const file = `${folder}/${id}.png`;
  if (!existsSync(file)) return { color };
  const picture = await readFile(file);
  const isPng = picture.toString('latin1', 1, 4) === 'PNG';
  if (!isPng || [16, 20].some((at) => picture.readUInt32BE(at) !== deliveredSide))
    throw new Error(`${file} must be a PNG of ${deliveredSide} × ${deliveredSide} pixels.`);
  // Its ground goes on around it, unless its edge is transparent.
  const [red, green, blue, alpha] = render(1, 1, image(picture, deliveredSide, 0, -deliveredSide / 2)).pixels;
  const edge = `#${Buffer.of(red, green, blue).toString('hex')}`;
  return { color: alpha === 255 ? edge : color, picture };
}

interface Place {
  readonly width: number;
  readonly height: number;
  /** The picture's side, as a share of the shorter one. */
  readonly share?: number;
  /** The radius of the ground's corners, as such a share. Without it there is no ground. */
  readonly corners?: number;
}

/** The icon as SVG, in the middle of its ground. */
export function drawIcon({ color, picture }: AppIcon, { width, height, share = 1, corners }: Place): string {
  const shorter = Math.min(width, height);
  const side = share * shorter;
  const [x, y] = [(width - side) / 2, (height - side) / 2];
  const ground = `<rect width="100%" height="100%" rx="${(corners ?? 0) * shorter}" fill="${color}"/>`;
  return svg(
    width,
    height,
    `<clipPath id="ground">${ground}</clipPath>${corners === undefined ? '' : ground}<g clip-path="url(#ground)">${
      picture
        ? image(shrink(picture, side), side, x, y)
        : `<path fill="${onColor(color)}" transform="translate(${x} ${y}) scale(${side / 24}) translate(1.2 1.2) scale(.9)" d="${bolt}"/>`
    }</g>`,
  );
}

/** By halves, as the renderer skips pixels when it does it at once. */
function shrink(picture: Buffer, side: number): Buffer {
  for (let half = deliveredSide / 2; half >= side; half /= 2)
    picture = render(half, half, image(picture, half)).asPng();
  return picture;
}

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

const image = (png: Buffer, side: number, x = 0, y = 0) =>
  `<image x="${x}" y="${y}" width="${side}" height="${side}" href="data:image/png;base64,${png.toString('base64')}"/>`;

const render = (width: number, height: number, content: string) =>
  new Resvg(svg(width, height, content), { font: { loadSystemFonts: false } }).render();
