/** `npm run lint`: all checks of the source, so that what one finds hides nothing that another would. */
import { run } from './run.ts';

const checks = [
  'ngc -p tsconfig.spec.json --noEmit',
  'tsc -p tsconfig.worker.json --noEmit',
  'tsc -p tsconfig.node.json',
  'eslint .',
  'prettier --check --cache .',
  'node tools/texts.ts',
];

for (const check of checks) {
  const [command, ...options] = check.split(' ');
  if (!(await run(command, options))) process.exitCode = 1;
}
