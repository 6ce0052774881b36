/** Puts the images that editions name into a build: the delivered ones as they are, the others drawn. */
import { hash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import jpeg from 'jpeg-js';
import { type Brand, headerLogo, listLogo, locationHeader, slide, welcomeImage } from './brand-drawings.ts';
import { type AppIcon, drawIcon } from './app-icon.ts';
import { houseColor } from './colors.ts';
import { type Edition, nearest } from './edition-source.ts';
import { findFiles } from './files.ts';
import { stationImages } from './station-images.ts';

/** Images that an edition's firm has delivered lie below this folder, under the paths that its record names. */
const deliveries = 'src/environments/images';

/** An iPhone fills what is transparent with black: its own corners, which are rounder, have to cover ours. */
export const webIcon = { path: 'assets/icon/app.png', width: 512, height: 512, corners: 0.2 };

/** What stands in for editions that name no logo of their own. */
const houseLogoPath = 'assets/img/lumaro_logo.png';

type Drawing = (brand: Brand) => string;

/** The paths of an edition's images, each with the way to draw it. */
export function imagesOf({ record }: Edition): Map<string, Drawing> {
  const named: [string | undefined, Drawing][] = [
    [record.headerLogo, headerLogo],
    [record.logo, listLogo],
    [record.welcomeImage, welcomeImage],
    [record.locationHeader, locationHeader],
    [record.locationHeaderRoaming, (brand) => locationHeader({ ...brand, color: houseColor })],
    ...(record.introductionWizard?.slides ?? []).map(({ image }): [string, Drawing] => [
      `assets/introduction-wizard/${image}`,
      () => slide(Number(/\d+/.exec(image)?.[0] ?? 1)),
    ]),
  ];
  return new Map(named.filter((entry): entry is [string, Drawing] => !!entry[0]));
}

/** An image that editions of several titles share shows the name of its file: "tessau-verbund" as "Tessau Verbund". */
function brandOf(path: string, users: readonly Edition[]): Brand {
  const [{ record, color }] = users;
  if (users.every((user) => user.record.title === record.title)) return { title: record.title, color };
  const words = basename(path)
    .replace(/(_logo)?\.\w+$/, '')
    .split('-');
  return { title: words.map((word) => word[0].toUpperCase() + word.slice(1)).join(' '), color };
}

/** Writes the images of the build's own editions, and only those that have changed since the last time. */
export async function writeImages(
  folder: string,
  own: readonly Edition[],
  all: readonly Edition[],
  icon: AppIcon,
): Promise<void> {
  const users = Map.groupBy(
    all.flatMap((edition) => [...imagesOf(edition).keys()].map((path) => ({ path, edition }))),
    ({ path }) => path,
  );
  for (const edition of own) for (const path of imagesOf(edition).keys()) checkPath(path, edition.file);
  const drawings = new Map([
    ...[...new Map(own.flatMap((edition) => [...imagesOf(edition)]))].map(([path, draw]) => {
      const brand = brandOf(
        path,
        users.get(path)!.map(({ edition }) => edition),
      );
      return [path, draw(brand)] as const;
    }),
    ...Object.entries(stationImages),
    [houseLogoPath, headerLogo({ title: 'Lumaro', color: houseColor })],
    [webIcon.path, drawIcon(icon, webIcon)],
  ]);

  const known = [...users.keys(), ...drawings.keys(), ...all.map(({ id }) => `app-icons/${id}.png`)];
  for (const file of findFiles('**/[!.]*.*', deliveries)) {
    if (!known.includes(file))
      console.warn(`No edition uses ${deliveries}/${file}. Should it be ${nearest(file, known)[0]}?`);
  }

  const index = join(folder, 'images.json');
  const before = JSON.parse(await readFile(index, 'utf8').catch(() => '{}')) as Record<string, string>;
  const now: Record<string, string> = {};
  for (const path of Object.keys(before))
    if (!drawings.has(path)) await rm(join(folder, path), { force: true });
  await Promise.all(
    [...drawings].map(async ([path, drawing]) => {
      const [file, delivery] = [join(folder, path), join(deliveries, path)];
      const delivered = existsSync(delivery) ? await readFile(delivery) : undefined;
      now[path] = hash('sha1', delivered ?? drawing);
      if (now[path] === before[path] && existsSync(file)) return;
      await mkdir(dirname(file), { recursive: true });
      await writeFile(file, delivered ?? (await render(drawing, path)));
    }),
  );
  await writeFile(index, JSON.stringify(now));
}

/** A path that the app can't load, or that nothing can be drawn for, would show as a broken picture. */
function checkPath(path: string, record: string): void {
  const isDrawn = /\.(png|jpg)$/.test(path);
  if (!path.startsWith('assets/') || !(isDrawn || existsSync(join(deliveries, path))))
    throw new Error(
      `${record} names the image "${path}". It must begin with "assets/", and end with .png or .jpg unless it lies below ${deliveries}/.`,
    );
}

async function render(drawing: string, path: string): Promise<Buffer> {
  const isJpeg = path.endsWith('.jpg');
  const image = await renderAsync(drawing, {
    font: { loadSystemFonts: false },
    ...(isJpeg && { background: 'white' }),
  });
  return isJpeg
    ? jpeg.encode({ width: image.width, height: image.height, data: image.pixels }, 90).data
    : image.asPng();
}
