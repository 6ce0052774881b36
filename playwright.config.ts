import { defineConfig } from '@playwright/test';
import { findBrowser } from './tools/browser.ts';

const port = Number(process.env['TEST_PORT'] ?? 4300);

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: !!process.env['CI'],
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    locale: 'de-DE',
    // Most users let the app know where they are; a test can take it back.
    permissions: ['geolocation'],
    geolocation: { latitude: 51.3387, longitude: 12.366 },
    // The app shows no page transitions to those who prefer none, and tests need not wait for them.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: { executablePath: findBrowser() },
    trace: 'retain-on-failure',
  },
  webServer: {
    command: `node demo/serve.ts dist/all ${port}`,
    url: `http://localhost:${port}/index.html`,
    reuseExistingServer: !process.env['CI'],
  },
});
