/** What a release loads before its first page shows: how much it may weigh, and that it all travels side by side. */
import { createHash } from 'node:crypto';
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** kB of script (gzip) that a phone may have to load before the first page shows. */
export const sizeLimit = 226;

const main = 'src/main.ts';
/** What the start loads besides: the list of the app's editions, and the record of the one that it serves. */
const editions = 'generated/all/editions.ts';
const recordOf = (id: string) => `generated/release/records/${id}.ts`;

/** The page that a driver's app opens with, and its two views, which are pages of their own too. */
const firstPage = 'src/pages/location/overview/charging-list-overview.ts';
const firstViews = [
  'src/pages/location/list/charging-list-location.ts',
  'src/pages/location/map/charging-map.ts',
];

interface Output {
  readonly entryPoint?: string;
  readonly imports: readonly { readonly path: string; readonly kind: string }[];
}

/** The files of a build by their names, as the bundler describes them. */
export type Outputs = Readonly<Record<string, Output>>;

/** The scripts of these source files, with all that they import at once. */
function scriptsOf(outputs: Outputs, sources: readonly string[]): Set<string> {
  const scripts = new Set<string>();
  for (const source of sources) {
    const name = Object.keys(outputs).find((name) => outputs[name].entryPoint === source);
    if (!name) throw new Error(`${source} has no script of its own in the build.`);
    scripts.add(name);
  }
  for (const name of scripts) {
    for (const { path, kind } of outputs[name].imports) {
      if (kind === 'import-statement' && outputs[path]) scripts.add(path);
    }
  }
  return scripts;
}

/** The weight in kB of the app's own scripts that the start and the first page need: no edition's record can exceed it. */
export async function weighFirstPage(folder: string, outputs: Outputs): Promise<number> {
  let bytes = 0;
  for (const name of scriptsOf(outputs, [main, firstPage]))
    bytes += gzipSync(await readFile(join(folder, name))).length;
  return Math.round(bytes / 1000);
}

/** Runs in the browser, at the top of `index.html`. */
function preload(scripts: string[], languages: string[]): void {
  const add = (link: Partial<HTMLLinkElement>) =>
    document.head.append(Object.assign(document.createElement('link'), link));
  const language = navigator.language.split('-')[0];
  for (const href of scripts) add({ rel: 'modulepreload', href });
  if (!languages.includes(language)) return;
  add({ rel: 'preload', as: 'fetch', crossOrigin: 'anonymous', href: `assets/i18n/${language}.json` });
  if (language !== 'en') add({ rel: 'modulepreload', href: `assets/locales/${language}.js` });
}

/**
 * Lets `index.html` request texts, formats and the first page's scripts beside the main script, instead of one round
 * after the other. A script does that: it knows the language, and the CSP refuses links in the markup.
 */
export async function preloadFirstPage(
  folder: string,
  outputs: Outputs,
  clients: readonly string[],
): Promise<void> {
  // Which of a network's editions it will be is known only on the device.
  const records = clients.length === 1 ? clients.map(recordOf) : [];
  const scripts = [...scriptsOf(outputs, [main, editions, ...records, firstPage, ...firstViews])];
  const languages = (await readdir(join(folder, 'assets/i18n'))).map((file) => file.replace('.json', ''));
  const script = `(${preload.toString()})(${JSON.stringify(scripts)},${JSON.stringify(languages)})`;
  const checksum = createHash('sha256').update(script).digest('base64');

  const file = join(folder, 'index.html');
  const page = (await readFile(file, 'utf8'))
    .replace("'strict-dynamic'", `$& 'sha256-${checksum}'`)
    .replace('</head>', () => `<script>${script}</script></head>`);
  await writeFile(file, page);
}
