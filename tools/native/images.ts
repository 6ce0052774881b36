import { glob, readFile, writeFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { crc32, deflateSync } from 'node:zlib';
import { type RenderedImage, Resvg } from '@resvg/resvg-js';
import { type AppIcon, drawIcon } from '../app-icon.ts';

const images = ['android/app/src/main/res/**/*.png', 'ios/App/App/Assets.xcassets/**/*.png'];

/** How the icon lies in each, by the beginning of the file's name. */
const kinds: Record<string, { readonly share?: number; readonly corners?: number }> = {
  // Launchers lay it on the app's colour, and show only its middle.
  ic_launcher_foreground: { share: 2 / 3 },
  ic_launcher_round: { corners: 0.5 },
  ic_launcher: { corners: 0.25 },
  // iOS rounds the corners itself.
  AppIcon: { corners: 0 },
  splash: { share: 1 / 3, corners: 0 },
};

/** Draws the app's icon and splash screen in place of the templates', each at the size that it has there. */
export async function redrawImages(icon: AppIcon, root: string): Promise<void> {
  for await (const found of glob(images, { cwd: root })) {
    const file = join(root, found);
    const kind = Object.keys(kinds).find((name) => basename(file).startsWith(name));
    if (!kind) throw new Error(`Capacitor's template has changed: nothing to draw for ${file}`);
    const before = await readFile(file);
    const [width, height] = [before.readUInt32BE(16), before.readUInt32BE(20)];
    const drawing = drawIcon(icon, { width, height, ...kinds[kind] });
    const image = new Resvg(drawing, { font: { loadSystemFonts: false } }).render();
    await writeFile(file, kind === 'AppIcon' ? opaquePng(image) : image.asPng());
  }
}

/** Apple's store refuses an icon with an alpha channel, and the renderer always writes one. */
function opaquePng({ width, height, pixels }: RenderedImage): Buffer {
  const colors = pixels.filter((_, at) => at % 4 < 3);
  const rows = Array.from({ length: height }, (_, y) => colors.subarray(y * width * 3, (y + 1) * width * 3));
  const [noFilter, eightBitRgb] = [Buffer.of(0), Buffer.of(8, 2, 0, 0, 0)];
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', Buffer.concat([uint32(width), uint32(height), eightBitRgb])),
    chunk('IDAT', deflateSync(Buffer.concat(rows.flatMap((row) => [noFilter, row])))),
    chunk('IEND', Buffer.of()),
  ]);
}

function chunk(type: string, data: Buffer): Buffer {
  const content = Buffer.concat([Buffer.from(type), data]);
  return Buffer.concat([uint32(data.length), content, uint32(crc32(content))]);
}

const uint32 = (value: number) => Buffer.of(value >>> 24, value >>> 16, value >>> 8, value);
