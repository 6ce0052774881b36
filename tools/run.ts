import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { posix } from 'node:path';

/** The packages whose commands the tools use. */
const packages = {
  eslint: 'eslint',
  ng: '@angular/cli',
  ngc: '@angular/compiler-cli',
  playwright: '@playwright/test',
  prettier: 'prettier',
  tsc: 'typescript',
};

/** Ends the script with a line that says what to do. */
export function fail(message: string): never {
  console.error(message);
  process.exit(1);
}

/** The script behind a package's command. On Windows only a shell finds it by the command's name. */
export function scriptOf(command: keyof typeof packages): string {
  const folder = `node_modules/${packages[command]}`;
  const { bin } = JSON.parse(readFileSync(`${folder}/package.json`, 'utf8')) as {
    bin: string | Record<string, string>;
  };
  return posix.join(folder, typeof bin === 'string' ? bin : bin[command]);
}

/** Runs a script with its output in place; resolves with whether it went well. */
export function run(script: string, args: readonly string[] = []): Promise<boolean> {
  return new Promise((resolve) =>
    spawn(process.execPath, [script, ...args], { stdio: 'inherit' }).once('exit', (status) =>
      resolve(status === 0),
    ),
  );
}
