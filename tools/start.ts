/** `npm start [-- --edition <id>]`: the app for a developer, with the demo back end on the port after its own. */
import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import { parseArgs, stripVTControlCharacters } from 'node:util';
import { generate } from './editions.ts';
import { isFree } from './ports.ts';
import { fail, scriptOf } from './run.ts';
import { defaultEdition, readArgs } from './settings.ts';

const { values } = parseArgs({
  args: readArgs(),
  options: { edition: { type: 'string', default: defaultEdition } },
});
/**
 * Must be a number before anything else runs: the demo back end takes port + 1, so an unset PORT
 * means 4200 and 4201.
 */
const port = Number(process.env['PORT'] ?? 4200);

// Both ports are tested before the long build, so a taken one shows at once.
for (const taken of [port, port + 1]) {
  if (!(await isFree(taken)))
    fail(
      `Port ${taken} is taken. Free it, or set the environment variable PORT to another, such as ${port + 100}.`,
    );
}

console.log('Building the app. This can take a minute or two …');
// The demo modules are imported dynamically below, so they are evaluated only once this has
// finished. Static imports would load them first.
await generate('all', values.edition).catch((error: Error) => fail(error.message));
const { startDemo } = await import('../demo/server.ts');
const { accounts, demoPassword } = await import('../demo/accounts.ts');
await startDemo(port + 1);

/**
 * JSON.stringify adds the quotes that make the value a string literal for `--define`: an edition
 * abc gives globalThis.startedEdition="abc".
 */
const edition = `globalThis.startedEdition=${JSON.stringify(values.edition)}`;
const serve = [scriptOf('ng'), 'serve', '--port', String(port), '--define', edition];
const server = spawn(process.execPath, serve, { stdio: ['ignore', 'pipe', 'inherit'] });
// The status is null when a signal ended the server, which counts as 0 here.
server.once('exit', (status) => process.exit(status ?? 0));
// With these handlers Node no longer exits by itself on a signal. The server is told to stop, and
// its exit ends this process.
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => server.kill(signal));

// What is wrong with the code comes on its other output.
for await (const line of createInterface(server.stdout)) {
  // Other lines of the server's output are read but not shown.
  if (stripVTControlCharacters(line).includes('Local:'))
    console.log(`
The app runs at http://localhost:${port}

Who can sign in (password ${demoPassword}):
${accounts()
  .list.map(({ email, purpose }) => `  ${email.padEnd(28)}${purpose}`)
  .join('\n')}

Mails of the demo back end (codes, reset links): http://localhost:${port + 1}/mails
Another edition: npm start -- --edition <id>, with the name of a file in src/environments/clients/
`);
}
