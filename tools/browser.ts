import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { fail } from './run.ts';

/** The browser for the tests: the machine's own Chromium, else the one that Playwright has downloaded. */
export function findBrowser(): string | undefined {
  for (const name of ['chromium', 'chromium-browser', 'google-chrome']) {
    const { status, stdout } = spawnSync('sh', ['-c', `command -v ${name}`], { encoding: 'utf8' });
    if (status === 0) return stdout.trim();
  }
  return existsSync(chromium.executablePath()) ? chromium.executablePath() : undefined;
}

/** Fetches a browser where there is none: Playwright's own, else the system's package. */
export function installBrowser(): void {
  if (findBrowser()) return;
  const attempts = {
    'playwright install chromium': "downloading one into Playwright's cache in your home folder",
    'apt-get update && apt-get install --yes --no-install-recommends chromium':
      'installing the system package, for the whole machine',
  };
  for (const [attempt, effect] of Object.entries(attempts)) {
    console.log(`The browser tests need Chromium, and there is none: ${effect} (${attempt}) …`);
    try {
      execFileSync('sh', ['-c', attempt], { stdio: 'ignore' });
    } catch {
      continue;
    }
    if (findBrowser()) return;
  }
  fail('The browser tests need Chromium, and it cannot be installed from here. Install it and try again.');
}
