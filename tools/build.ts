/** `npm run build -- --edition <id>` makes an app to ship, `npm run build -- --all` the one that tests use. */
import { parseArgs } from 'node:util';
import { generate } from './editions.ts';
import { fail, run } from './run.ts';
import { checkSize, sizeLimit } from './size.ts';
import { writeWorker } from './worker.ts';

const { values } = parseArgs({
  options: { edition: { type: 'string', default: 'quillon' }, all: { type: 'boolean', default: false } },
});
const kind = values.all ? 'all' : 'release';

// The types of every build are those of the module that holds all editions.
await generate('all', 'quillon', { hasPictures: values.all });
if (!values.all) await generate('release', values.edition).catch((error: Error) => fail(error.message));
if (!(await run('ng', ['build', '--configuration', kind, '--no-progress']))) process.exit(1);

if (!values.all) {
  await writeWorker('dist/release');
  const { size, isSmallEnough } = await checkSize('dist/release');
  const message = `Script before the first page shows: ${size} kB (gzip), at most ${sizeLimit} kB.`;
  if (isSmallEnough) console.log(message);
  else fail(`${message} Load what the first page can do without when it is used.`);
}
