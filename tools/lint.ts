/**
 * `npm run lint`: all checks of the source, so that what one finds hides nothing that another would. With `--fix`, as
 * `npm run format` has it, mends what can be mended by itself.
 */
import { run, scriptOf } from './run.ts';

const checks = process.argv.includes('--fix')
  ? [`${scriptOf('eslint')} --fix .`, `${scriptOf('prettier')} --write .`]
  : [
      `${scriptOf('ngc')} -p tsconfig.spec.json --noEmit`,
      `${scriptOf('tsc')} -p tsconfig.worker.json --noEmit`,
      `${scriptOf('tsc')} -p tsconfig.node.json`,
      `${scriptOf('eslint')} .`,
      `${scriptOf('prettier')} --check --cache .`,
      'tools/texts.ts',
    ];

for (const check of checks) {
  const [script, ...options] = check.split(' ');
  if (!(await run(script, options))) process.exitCode = 1;
}
