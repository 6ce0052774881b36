// Runs before start, build, native and test, on whatever Node the machine has: installs what the lock file lists.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

const installed = 'node_modules/.package-lock.json';
const major = Number(process.versions.node.split('.')[0]);

if (major < 20) {
  fail(`Node ${process.versions.node} is too old to set the app up. Install Node 20 or newer and try again.`);
}
if (!existsSync(installed) || statSync(installed).mtimeMs < statSync('package-lock.json').mtimeMs) {
  console.log(
    'Installing the packages of package-lock.json into node_modules/ with "npm ci", among them the Node that the project runs on …',
  );
  const { status, stderr } = spawnSync('npm ci', { shell: true, encoding: 'utf8' });
  if (status !== 0) {
    const offline = /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ETIMEDOUT|ENETUNREACH|EHOSTUNREACH/.test(stderr);
    fail(
      offline
        ? 'The packages cannot be fetched: no connection to the npm registry. Connect to a network and try again.'
        : `The packages cannot be installed. "npm ci" says:\n${stderr.trim()}`,
    );
  }
}

function fail(message) {
  console.error(message);
  process.exit(1);
}
