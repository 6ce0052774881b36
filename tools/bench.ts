/**
 * `npm run bench`: how smooth the map and the list are on a weak phone. Runs the built app in a real browser whose
 * CPU is slowed four times.
 */
import { execFileSync, spawn } from 'node:child_process';
import { availableParallelism, loadavg } from 'node:os';
import { chromium, devices, type Locator, type Page } from '@playwright/test';
import { demoPassword } from '../demo/accounts.ts';
import type { AppSetup } from '../src/environments/app-setup.ts';
import { findBrowser } from './browser.ts';
import { longestOwnShare, longestTask } from './longest-task.ts';
import { findPorts } from './ports.ts';

const port = await findPorts();
const slowdown = 4;

const edition = 'quillon';
const consents = ['required', 'google', 'extended_sentry'];
const markers = '#stations-map [role=button]';
/**
 * Without the g flag, test() keeps no position between calls, so one pattern can serve both the
 * wait for a response and the count of loads.
 */
const areaLoad = /getEmobilityLocationsData\?/;

/** Notes in the page when what a selector finds was first and last drawn. */
declare const drawn: { watch(selector: string): void; readonly firstAt: number; readonly at: number };

/**
 * A rate of 1 is full speed. Measurements go there for sign-in and loading, and return to the
 * slowdown just before the part that counts.
 */
async function slowDown(page: Page, rate: number): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

/**
 * The init script has to be registered before goto, as it must run ahead of the app's own scripts.
 * It runs again on every reload, which brings a new note with its times at 0 and no observer.
 */
async function openApp(page: Page, link: string, setup: AppSetup = {}, at = port): Promise<void> {
  await slowDown(page, slowdown);
  await page.addInitScript(
    ({ appSetup, keys }) => {
      // A value that is already stored stays. measureStart sets one of these keys to 'false' by
      // another init script, and that wins in either order: this line keeps it, and the other
      // script overwrites a 'true'.
      for (const key of keys) localStorage[key] ??= 'true';
      const note = {
        count: 0,
        firstAt: 0,
        at: 0,
        watch(selector: string) {
          new MutationObserver(() => {
            const count = document.querySelectorAll(selector).length;
            // Only a change in the number of matches counts, not one inside them. Matches that
            // exist before the watch starts are noticed with the next change to the document.
            if (count === note.count) return;
            note.count = count;
            // A task behind the next frame begins when that has been handed over.
            requestAnimationFrame(() =>
              setTimeout(() => {
                // This clock starts with the page's navigation, so the times can be compared with
                // resource and paint timings.
                note.at = performance.now();
                note.firstAt ||= note.at;
              }),
            );
          }).observe(document, { childList: true, subtree: true });
        },
      };
      Object.assign(globalThis, { appSetup, drawn: note });
    },
    {
      appSetup: { edition, ...setup },
      keys: consents.map((kind) => `${setup.edition ?? edition}_consent_${kind}`),
    },
  );
  await page.goto(`http://localhost:${at}/${link}`);
}

/** Waits until nothing that is watched has changed for a while. */
async function waitForRest(page: Page): Promise<number> {
  // Two readings 1500 ms apart must agree and not be 0, which stands for nothing drawn yet.
  // Readings of 0, 0, 2100, 2100 end at the fourth with 2100. The result is the time of the last
  // change, so the waiting itself adds nothing to a figure.
  let last = -1;
  for (;;) {
    const at = await page.evaluate(() => drawn.at);
    if (at && at === last) return at;
    last = at;
    await page.waitForTimeout(1500);
  }
}

/**
 * Half of the viewport's width of 390, and close to half of its height of 844.
 */
const middle = { x: 195, y: 400 };

async function drag(page: Page, x: number, y: number): Promise<void> {
  await page.mouse.move(middle.x, middle.y);
  await page.mouse.down();
  // The steps send 30 moves along the way, as a finger would, instead of one jump.
  await page.mouse.move(middle.x + x, middle.y + y, { steps: 30 });
  await page.mouse.up();
}

async function measureMap(page: Page, setup?: AppSetup): Promise<void> {
  // The wait starts before the page opens, because a response that arrives during openApp would
  // otherwise be missed.
  const response = page.waitForResponse(areaLoad);
  await openApp(page, '#/Karte', setup);
  await page.evaluate((selector) => drawn.watch(selector), markers);
  const rows = ((await (await response).json()) as { data: unknown[] }).data.length;
  const end = await waitForRest(page);
  // Both ends lie on the page's own clock: a response complete at 1800 and a last marker at 2600
  // would give 800 ms.
  const arrival = await page.evaluate(() => {
    const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    return requests.find(({ name }) => name.includes('getEmobilityLocationsData?'))!.responseEnd;
  });
  print(`From the response to drawn markers, ${rows} stations`, end - arrival);

  // The four drags add up to zero in both directions, and three notches one way are followed by
  // three back, so a round ends about where it began.
  const panAndZoom = async () => {
    for (const [x, y] of [
      [-150, 100],
      [120, -250],
      [150, 200],
      [-120, -50],
    ])
      await drag(page, x, y);
    for (const notches of [-1, -1, -1, 1, 1, 1]) {
      await page.mouse.wheel(0, notches * 100);
      await page.waitForTimeout(700);
    }
  };
  print('Longest task while panning and zooming', await longestTask(page, panAndZoom), 'at most 50');
  // The profiler slows the page, so it gets a round of its own, from the same start.
  await page.reload();
  // The reload has dropped the earlier observer. Without a new watch the noted time would stay 0
  // and waitForRest would never return.
  await page.evaluate((selector) => drawn.watch(selector), markers);
  await waitForRest(page);
  print(
    "  the app's scripts alone, without the demo map and painting",
    await longestOwnShare(page, panAndZoom),
  );
}

/**
 * Needs the page as measureMap leaves it, with markers drawn. The tap is sent and timed inside the
 * page, so no round trip to this process gets into the figure.
 */
async function measurePanel(page: Page): Promise<void> {
  const marker = page.locator(markers).first();
  const duration = await marker.evaluate(
    (element) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        // Observes before the click is sent, so that a panel filled at once is not missed.
        new MutationObserver((_, observer) => {
          if (!document.querySelector('location-panel h2')) return;
          observer.disconnect();
          requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
        }).observe(document, { childList: true, subtree: true });
        element.dispatchEvent(new MouseEvent('click', { bubbles: true }));
      }),
  );
  print("From a marker's tap to a filled panel", duration);
}

async function measureList(page: Page): Promise<void> {
  await openApp(page, '#/Liste');
  await slowDown(page, 1);
  await measureScrolling(page, page.locator('charging-list-location').getByRole('listitem'), 1000);
}

async function signIn(page: Page, user: string): Promise<void> {
  await page.getByLabel('E-Mail-Adresse').fill(`${user}@demo.example`);
  await page.getByLabel('Passwort').fill(demoPassword);
  await page.getByLabel('Passwort').press('Enter');
}

async function measureEmployees(page: Page): Promise<void> {
  await openApp(page, '#/favorites', { edition: 'korvelin-playground-employer' });
  await slowDown(page, 1);
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.locator('side-menu').getByRole('button', { name: 'Anmelden' }).click();
  await signIn(page, 'arbeitgeber');
  await page.locator('ion-modal').waitFor({ state: 'detached' });
  await slowDown(page, slowdown);
  // The start can be compared with the later times because changing the hash keeps the document,
  // and with it the clock and the observer.
  const start = await page.evaluate(() => {
    drawn.watch('employee-card:first-child dl');
    return performance.now();
  });
  const duration = await longestTask(page, async () => {
    await page.evaluate(() => (location.hash = '#/employees'));
    await waitForRest(page);
    // The watch covers only the first card, so this waits for the remaining values. Polling every
    // 500 ms replaces the default check on each frame, which would add work to the page under
    // measurement.
    await page.waitForFunction(() => !document.querySelector('late-value .waiting'), null, { polling: 500 });
  });
  print('From the link to the first of 100 cards', (await page.evaluate(() => drawn.firstAt)) - start);
  print('Longest task until all are filled in', duration);
}

/**
 * Leaves the page at full speed. measureTree slows it down itself, while measureSessions leaves
 * that to measureScrolling.
 */
async function openAsPartner(page: Page): Promise<void> {
  await openApp(page, '', { edition: 'standortpartner-tavek' });
  await slowDown(page, 1);
  await page.getByRole('button', { name: 'Jetzt Anmelden' }).click();
  await signIn(page, 'standort');
  await page.locator('ion-modal').waitFor({ state: 'detached' });
  await page.getByRole('heading', { name: 'Meine Standorte' }).waitFor();
}

async function measureTree(page: Page): Promise<void> {
  await openAsPartner(page);
  await slowDown(page, slowdown);
  await page.evaluate(() => drawn.watch('station-card card'));
  const duration = await longestTask(page, async () => {
    await page.evaluate(() => (location.hash = '#/location/details/DE/VEL/60002'));
    await waitForRest(page);
  });
  print('Longest task while a tree of 50 stations opens', duration);
}

async function measureSessions(page: Page): Promise<void> {
  await openAsPartner(page);
  await page.evaluate(() => (location.hash = '#/transaction/history'));
  await measureScrolling(page, page.locator('transaction-card'), 500);
}

/** Loads so many rows at full speed, waits until all are made, then scrolls up and down through them. */
async function measureScrolling(page: Page, rows: Locator, count: number): Promise<void> {
  await rows.first().waitFor();
  await page.evaluate(() => drawn.watch('.group > *'));
  // Wheel events go to what lies under the mouse, so it has to be over the list first.
  await page.mouse.move(middle.x, middle.y);
  // Ends only once enough rows exist, so the demo data must hold at least this many.
  while ((await rows.count()) < count) {
    await page.mouse.wheel(0, 50_000);
    await page.waitForTimeout(100);
  }
  await waitForRest(page);
  await slowDown(page, slowdown);
  const duration = await longestTask(page, async () => {
    // Loading has left the list at its end, so the first 30 turns go up by 27,000 pixels in all,
    // and the other 30 come back down.
    for (let turn = 0; turn < 60; turn++) {
      await page.mouse.wheel(0, turn < 30 ? -900 : 900);
      await page.waitForTimeout(50);
    }
  });
  print(`Longest task while scrolling ${await rows.count()} rows`, duration, 'at most 50');
}

/** Goes back and forth between the same areas, so that nothing new is left to learn after the first loads. */
async function measureMemory(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await slowDown(page, 1);
  let loads = 0;
  // Counts from here on, so the loads of earlier parts on this page are left out.
  page.on('requestfinished', (request) => {
    if (areaLoad.test(request.url())) loads++;
  });
  // The count is a running total: after 10 loads, a call with 100 waits for 90 more. Garbage is
  // collected before reading, so that only what is still held counts.
  const memoryAfter = async (count: number) => {
    for (let turn = 0; loads < count; turn++) {
      await drag(page, turn % 2 ? 150 : -150, 0);
      await page.waitForTimeout(100);
    }
    await waitForRest(page);
    await session.send('HeapProfiler.collectGarbage');
    const { usedSize } = await session.send('Runtime.getHeapUsage');
    return usedSize / 1e6;
  };
  // The array's items are awaited one after the other, which matters as both calls move the same
  // mouse and share the counter.
  const [early, late] = [await memoryAfter(10), await memoryAfter(100)];
  print('Memory after 10 area loads', early, undefined, 'MB');
  print('Memory after 100 area loads', late, 'no growth', 'MB');
}

/**
 * The aim is only printed beside the figure; missing it does not fail the run. A figure of 48.6
 * appears as 49, right-aligned in six places.
 */
function print(what: string, figure: number, aim?: string, unit = 'ms'): void {
  console.log(`${what.padEnd(64)}${figure.toFixed(0).padStart(6)} ${unit}${aim ? `  (aim: ${aim})` : ''}`);
}

/** Serves a build, with a demo back end on the next port, until this process ends. */
async function serve(folder: string, at: number): Promise<void> {
  const server = spawn(process.execPath, ['demo/serve.ts', folder, String(at)], { stdio: 'ignore' });
  // Lets this process end while the server still runs; the exit handler then stops it.
  server.unref();
  process.once('exit', () => server.kill());
  // A refused connection counts as not up yet, just like an error status.
  const isUp = () =>
    fetch(`http://localhost:${at}/index.html`).then(
      ({ ok }) => ok,
      () => false,
    );
  while (!(await isUp())) await new Promise((resolve) => setTimeout(resolve, 100));
}

/** Builds a release that talks to a demo back end, and opens it for the first time over a slow network. */
async function measureStart(page: Page): Promise<void> {
  // The build needs the back end's address, so a free pair of ports is found before it starts. The
  // first pair is already in use.
  const at = await findPorts();
  execFileSync(process.execPath, ['tools/build.ts', '--demo', `http://localhost:${at + 1}`], {
    stdio: 'pipe',
  });
  await serve('dist/demo', at);

  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  // 1.6 Mbit/s come to 200,000 bytes per second.
  const throughput = 1.6e6 / 8; // bytes per second
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    downloadThroughput: throughput,
    uploadThroughput: throughput,
  });
  // This release has no map key. Without the map's consent the app starts with the list.
  await page.addInitScript((key) => (localStorage[key] = 'false'), `${edition}_consent_google`);
  await openApp(page, '', {}, at);
  await page.evaluate(() => drawn.watch('charging-list-location location-row'));
  await waitForRest(page);
  // Counted from the start of the navigation, like firstAt, so both figures begin with the visit.
  const firstFrame = () => performance.getEntriesByName('first-contentful-paint')[0].startTime;
  print(
    'From a first visit to the first frame, at 1.6 Mbit/s',
    await page.evaluate(firstFrame),
    'at most 1000',
  );
  print(
    'From the same visit to the first stations',
    await page.evaluate(() => drawn.firstAt),
    'at most 2800',
  );
}

const browser = await chromium.launch({ executablePath: findBrowser() });
try {
  await serve('dist/all', port);
  await fetch(`http://localhost:${port + 1}/crowd`, { method: 'POST' });
  /** Each in a page of its own: one that is left open slows those after it. */
  const measure = async (title: string, ...parts: ((page: Page) => Promise<void>)[]) => {
    console.log(`${title}:`);
    // A page made this way has a browser context of its own, so no consent or sign-in carries
    // over. Service workers are blocked because requests they handle can escape the page's request
    // events.
    const page = await browser.newPage({
      viewport: { width: 390, height: 844 },
      locale: 'de-DE',
      userAgent: devices['Pixel 7'].userAgent,
      serviceWorkers: 'block',
    });
    // The parts share the page and run in order: measurePanel and measureMemory go on with the map
    // that measureMap opened.
    for (const part of parts) await part(page);
    await page.close();
  };

  // Compares the average load of the last minute with half of the available cores: with 8, the
  // warning comes above 4. On Windows the load is always 0, so it never appears there.
  if (loadavg()[0] > availableParallelism() / 2)
    console.log('Other programs keep this machine busy: the figures are worse than they should be.');
  await measure('Start', measureStart);
  await measure('Map without clusters', measureMap, measurePanel, measureMemory);
  await measure('Map with clusters', (page) =>
    measureMap(page, { fields: { [edition]: { useClusterMarkers: true } } }),
  );
  await measure('List', measureList);
  await measure('Past sessions', measureSessions);
  await measure('Employees', measureEmployees);
  await measure('Site partner', measureTree);
} finally {
  await browser.close();
}
