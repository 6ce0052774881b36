import { defineConfig } from '@playwright/test';
import { requireBrowser } from './tools/browser.ts';
import { findPorts } from './tools/ports.ts';

// Each worker reads this file again, and learns the port from its environment.
const port = (process.env['TEST_PORT'] ??= String(await findPorts()));

const disabledFeatures = [
  // Chromium would load its address bar's suggestions for every test: a third of a short test's CPU time.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'WebUIOmniboxFullPopup',
  // This list replaces Playwright's own, of which these matter here.
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'OptimizationHints',
  'PaintHolding',
];

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: !!process.env['CI'],
  reporter: 'list',
  // Tests wait for states; the limits only have to outlast a busy machine.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    locale: 'de-DE',
    // Most users let the app know where they are; a test can take it back.
    permissions: ['geolocation'],
    geolocation: { latitude: 51.3387, longitude: 12.366 },
    // The app shows no page transitions to those who prefer none, and tests need not wait for them.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: {
      executablePath: requireBrowser(),
      args: [`--disable-features=${disabledFeatures.join()}`],
    },
    // A trace keeps the document at each step; filming every test besides costs too much.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
  webServer: {
    command: `node demo/serve.ts dist/all ${port}`,
    url: `http://localhost:${port}/index.html`,
  },
});
