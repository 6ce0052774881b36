/** `npm test`: everything that must hold before a change lands. Says what failed and how to run that alone. */
import { spawn } from 'node:child_process';
import { installBrowser } from './browser.ts';
import { generate } from './editions.ts';
import { stripVTControlCharacters } from 'node:util';

installBrowser();
// A throw here ends the run before the first step, so no step works with stale editions.
await generate('all');

const steps = ['lint', 'units', 'projects', 'e2e'];
const failed: string[] = [];
let passedTests = 0;
let failedTests = 0;

// One after another, and a failure doesn't stop the rest: a single run shows all that is broken.
for (const step of steps) {
  console.log(`\n── ${step}`);
  const { isGood, output } = await runStep(step);
  if (!isGood) failed.push(step);
  // Colour codes would stand between the words and numbers that the patterns in `count` expect
  // side by side.
  const counts = stripVTControlCharacters(output);
  passedTests += count(counts, 'pass');
  failedTests += count(counts, 'fail');
}

for (const step of failed) console.log(`\n${step} failed. To run it alone: npm run ${step}`);
// A step can fail without a failed test, as lint does: with 0 failed tests and 1 failed step this
// says 1.
console.log(`\n${passedTests} passed, ${Math.max(failedTests, failed.length)} failed`);
process.exit(failed.length ? 1 : 0);

/** From the summary of Vitest, of Node's test runner or of Playwright. */
function count(output: string, result: 'pass' | 'fail'): number {
  // The first pattern that matches wins: "Tests  2 failed | 40 passed" gives 40 for `pass`, 2 for
  // `fail`. Without a match the count is 0.
  const summaries = [`Tests\\s.*?(\\d+) ${result}ed`, `^ℹ ${result} (\\d+)`, `^\\s*(\\d+) ${result}ed`];
  return Number(summaries.map((summary) => new RegExp(summary, 'm').exec(output)?.[1]).find(Boolean) ?? 0);
}

function runStep(step: string): Promise<{ isGood: boolean; output: string }> {
  return new Promise((resolve) => {
    const child = spawn(`npm run --silent ${step}`, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (data: Buffer) => {
        output += data.toString();
        process.stdout.write(data);
      });
    }
    // Unlike `exit`, `close` waits until both streams have ended, so the output is whole.
    child.once('close', (status) => resolve({ isGood: status === 0, output }));
  });
}
