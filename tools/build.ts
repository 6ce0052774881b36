/**
 * `npm run build -- --edition <id>` makes an app to ship. For the tests there are `--all`, with every edition, and
 * `--demo <root>`, a release that finds the demo back end at that URL.
 */
import { appendFile, glob, mkdir, readFile, rename, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { generate } from './editions.ts';
import { type Outputs, preloadFirstPage, sizeLimit, weighFirstPage } from './first-page.ts';
import { fail, run, scriptOf } from './run.ts';
import { defaultEdition, readArgs } from './settings.ts';
import { writeWorker } from './worker.ts';

const { values } = parseArgs({
  args: readArgs(),
  options: {
    edition: { type: 'string', default: defaultEdition },
    all: { type: 'boolean', default: false },
    demo: { type: 'string' },
  },
});
const configuration = values.all ? 'all' : values.demo ? 'release,demo' : 'release';

// The types of every build are those of the module that holds all editions.
const all = await generate('all', 'quillon', { hasImages: values.all }).catch(tell);
const app = values.all
  ? all
  : await generate('release', values.edition, { demoRoot: values.demo }).catch(tell);
const isBuilt = await run(scriptOf('ng'), ['build', '--configuration', configuration, '--no-progress']);
if (!isBuilt) process.exit(1);

if (!values.all) {
  const folder = values.demo ? 'dist/demo' : 'dist/release';
  if (!values.demo) await takeOutSourceMaps(folder);

  const stats = `${folder}/browser-stats.json`;
  const { outputs } = JSON.parse(await readFile(stats, 'utf8')) as { outputs: Outputs };
  await rm(stats);
  await preloadFirstPage(folder, outputs, app.clients);
  await writeWorker(folder);

  // The bundler lists the libraries that it has seen. Our icons and the letters of drawn logos come in by our own
  // tools, and Ionic ships with its icons and its runtime compiled in.
  for (const name of ['@tabler/icons', '@fontsource/outfit', 'ionicons', '@stencil/core']) {
    const notice = await readFile(`node_modules/${name}/LICENSE`, 'utf8');
    await appendFile(`${folder}/3rdpartylicenses.txt`, `Package: ${name}\n\n${notice}\n${'-'.repeat(80)}\n`);
  }

  const size = await weighFirstPage(folder, outputs);
  console.log(`${app.name} is in ${folder}/.`);
  const message = `Script before the first page shows: ${size} kB (gzip), at most ${sizeLimit} kB.`;
  if (size <= sizeLimit) console.log(message);
  else fail(`${message} Load what the first page can do without when it is used.`);
}

function tell({ message }: Error): never {
  fail(message);
}

/** They hold the whole source: they belong beside what is served, never into it. */
async function takeOutSourceMaps(folder: string): Promise<void> {
  const maps = `${folder}-maps`;
  await rm(maps, { recursive: true, force: true });
  await mkdir(maps);
  for await (const map of glob('*.map', { cwd: folder })) await rename(join(folder, map), join(maps, map));
}
