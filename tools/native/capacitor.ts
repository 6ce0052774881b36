import { execFile } from 'node:child_process';
import { createRequire } from 'node:module';
import { promisify } from 'node:util';

const cli = createRequire(import.meta.url).resolve('@capacitor/cli/bin/capacitor');

/** Runs Capacitor's command line; what it prints shows only when it fails. */
export async function cap(args: readonly string[], cwd: string): Promise<void> {
  await promisify(execFile)(process.execPath, [cli, ...args], { cwd });
}

/** Loads one of the libraries with which Capacitor itself reads and writes the projects. */
export const capacitorLibrary = createRequire(cli);

export const plist = capacitorLibrary('plist') as {
  parse(xml: string): Record<string, unknown>;
  build(value: object): string;
};
