import { spawn } from 'node:child_process';

/** Ends the script with a line that says what to do. */
export function fail(message: string): never {
  console.error(message);
  process.exit(1);
}

/** Runs a command with its output in place; resolves with whether it went well. */
export function run(command: string, args: readonly string[]): Promise<boolean> {
  return new Promise((resolve) =>
    spawn(command, args, { stdio: 'inherit' }).once('exit', (status) => resolve(status === 0)),
  );
}
