import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, statSync } from 'node:fs';
import { delimiter, resolve } from 'node:path';
import { chromium } from '@playwright/test';
import { fail, scriptOf } from './run.ts';

/** Names on the PATH, then the places in which Chrome's installer puts it on a Mac and on Windows. */
const browsers = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  ...['ProgramFiles', 'ProgramFiles(x86)', 'LocalAppData'].map(
    (folder) => `${process.env[folder]}/Google/Chrome/Application/chrome.exe`,
  ),
];

/** The browser for the tests: the machine's own Chromium or Chrome, else the one that Playwright has downloaded. */
export function findBrowser(): string | undefined {
  const folders = (process.env['PATH'] ?? '').split(delimiter);
  const own = browsers.flatMap((name) => folders.map((folder) => resolve(folder, name))).find(isProgram);
  return own ?? [chromium.executablePath()].find(existsSync);
}

export const requireBrowser = () =>
  findBrowser() ??
  fail(
    'The browser tests need Chromium or Chrome, and there is none. Try "npx playwright install chromium", or install Chrome.',
  );

/** Tries to fetch a browser where there is none: Playwright's own, else the system's package. */
export function installBrowser(): void {
  const attempts = [
    {
      effect: "downloading one into Playwright's cache in your home folder (playwright install chromium)",
      commands: [[process.execPath, scriptOf('playwright'), 'install', 'chromium']],
    },
    {
      effect: 'installing the system package, for the whole machine (apt-get install chromium)',
      commands: [
        ['apt-get', 'update'],
        ['apt-get', 'install', '--yes', '--no-install-recommends', 'chromium'],
      ],
    },
  ];
  for (const { effect, commands } of attempts) {
    if (findBrowser()) return;
    console.log(`The browser tests need Chromium, and there is none: ${effect} …`);
    for (const [command, ...args] of commands) spawnSync(command, args, { stdio: 'ignore' });
  }
}

function isProgram(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return statSync(file).isFile();
  } catch {
    return false;
  }
}
