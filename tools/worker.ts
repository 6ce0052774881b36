import { createHash } from 'node:crypto';
import { glob, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { build } from 'esbuild';

/** Number formats of languages that the app has no texts in are kept once they are used. */
const unneeded = /^sw\.js$|locales\/(?!(da|de|es|fr|hu|it|nl|pl)\.js)/;

/**
 * Two libraries are fetched only when they are used: the scanner's reader for browsers, where the app never scans, and
 * the PDF reader, which is larger than all the rest and has nothing to show without a network.
 */
const isLibrary = async (file: string) => /ZXing|GetDocRequest/.test(await readFile(file, 'utf8'));

/** Adds the service worker with which a browser opens the built app without a network. */
export async function writeWorker(folder: string): Promise<void> {
  const files: string[] = [];
  const hash = createHash('sha256');
  for await (const file of glob('**/*.{html,js,css,json,png,jpg,svg,woff2}', { cwd: folder })) {
    if (!unneeded.test(file) && !(await isLibrary(join(folder, file)))) files.push(file);
  }
  for (const file of files.sort()) hash.update(file).update(await readFile(join(folder, file)));
  await build({
    entryPoints: ['src/service.worker.ts'],
    outfile: join(folder, 'sw.js'),
    bundle: true,
    minify: true,
    define: { FILES: JSON.stringify(files), VERSION: `'${hash.digest('hex').slice(0, 16)}'` },
  });
}
