import { createHash, hash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { build } from 'esbuild';
import { findFiles } from './files.ts';

/** Number formats of languages that the app has no texts in are kept once they are used. */
const unneeded = /^sw\.js$|locales\/(?!(da|de|es|fr|hu|it|nl|pl)\.js)/;

/**
 * Two libraries are fetched only when they are used: the scanner's reader for browsers, where the app never scans, and
 * the PDF reader, which is larger than all the rest and has nothing to show without a network.
 */
const library = /ZXing|GetDocRequest/;

/** Whoever serves the app may shrink its images and add to its page. What it runs on has to arrive as it was built. */
const unchangeable = /\.(js|css|json|woff2)$/;

/** Adds the service worker with which a browser opens the built app without a network. */
export async function writeWorker(folder: string): Promise<void> {
  const files: Record<string, string> = {};
  const libraries: string[] = [];
  const version = createHash('sha256');
  const names = findFiles('**/*.{html,js,css,json,png,jpg,svg,woff2}', folder);
  for (const name of names.filter((name) => !unneeded.test(name)).sort()) {
    const content = await readFile(join(folder, name));
    version.update(name).update(content);
    // The page is known by its URL.
    files[name === 'index.html' ? './' : name] = unchangeable.test(name)
      ? `sha256-${hash('sha256', content, 'base64')}`
      : '';
    if (library.test(content.toString())) libraries.push(name);
  }
  await build({
    entryPoints: ['src/service.worker.ts'],
    outfile: join(folder, 'sw.js'),
    bundle: true,
    minify: true,
    define: {
      FILES: JSON.stringify(files),
      LIBRARIES: JSON.stringify(libraries),
      VERSION: `'${version.digest('hex').slice(0, 16)}'`,
    },
  });
}
