/**
 * `npm run bench`: how smooth the map and the list are on a weak phone. Runs the built app in a real browser whose
 * processor is slowed four times.
 */
import { spawn } from 'node:child_process';
import { availableParallelism, loadavg } from 'node:os';
import { chromium, type Locator, type Page } from '@playwright/test';
import { demoPassword } from '../demo/accounts.ts';
import type { AppSetup } from '../src/environments/app-setup.ts';
import { findBrowser } from './browser.ts';
import { findPorts } from './ports.ts';

const port = await findPorts();
const slowdown = 4;

const edition = 'quillon';
const consents = ['required', 'google', 'extended_sentry'];
const areaLoad = /getEmobilityLocationsData\?/;

/** Notes in the page when what a selector finds was last drawn. */
declare const drawn: { watch(selector: string): void; readonly count: number; readonly at: number };

async function slowDown(page: Page, rate: number): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

async function openApp(page: Page, address: string, setup: AppSetup = {}): Promise<void> {
  await slowDown(page, slowdown);
  await page.addInitScript(
    ({ appSetup, keys }) => {
      for (const key of keys) localStorage[key] = 'true';
      const note = {
        count: 0,
        at: 0,
        watch(selector: string) {
          new MutationObserver(() => {
            const count = document.querySelectorAll(selector).length;
            if (count === note.count) return;
            note.count = count;
            // A task behind the next picture begins when that has been handed over.
            requestAnimationFrame(() => setTimeout(() => (note.at = performance.now())));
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
  await page.goto(`http://localhost:${port}/${address}`);
}

/** Waits until nothing that is watched has changed for a while. */
async function waitForRest(page: Page): Promise<number> {
  let last = -1;
  for (;;) {
    const at = await page.evaluate(() => drawn.at);
    if (at && at === last) return at;
    last = at;
    await page.waitForTimeout(1500);
  }
}

interface TraceEvent {
  readonly name: string;
  readonly pid: number;
  readonly tid: number;
  readonly dur?: number; // µs
  readonly args: { readonly name?: string };
}

/** The longest time in ms for which the page could not answer a finger. */
async function longestTask(page: Page, action: () => Promise<void>): Promise<number> {
  const browser = page.context().browser()!;
  await browser.startTracing(page, { categories: ['toplevel', 'disabled-by-default-devtools.timeline'] });
  await action();
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString()) as {
    traceEvents: readonly TraceEvent[];
  };
  const threads = traceEvents.filter(({ args }) => args.name === 'CrRendererMain');
  const tasks = traceEvents.filter(
    ({ name, pid, tid }) =>
      name.endsWith('RunTask') && threads.some((thread) => thread.pid === pid && thread.tid === tid),
  );
  return Math.max(...tasks.map(({ dur = 0 }) => dur / 1000));
}

const middle = { x: 195, y: 400 };

async function drag(page: Page, x: number, y: number): Promise<void> {
  await page.mouse.move(middle.x, middle.y);
  await page.mouse.down();
  await page.mouse.move(middle.x + x, middle.y + y, { steps: 30 });
  await page.mouse.up();
}

async function measureMap(page: Page, setup?: AppSetup): Promise<void> {
  const answer = page.waitForResponse(areaLoad);
  await openApp(page, '#/Karte', setup);
  await page.evaluate(() => drawn.watch('#stations-map [role=button]'));
  const rows = ((await (await answer).json()) as { data: unknown[] }).data.length;
  const end = await waitForRest(page);
  const arrival = await page.evaluate(() => {
    const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    return requests.find(({ name }) => name.includes('getEmobilityLocationsData?'))!.responseEnd;
  });
  print(`From the answer to drawn markers, ${rows} stations`, end - arrival);

  print(
    'Longest task while panning and zooming',
    await longestTask(page, async () => {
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
    }),
    'at most 50',
  );
}

async function measurePanel(page: Page): Promise<void> {
  const marker = page.locator('#stations-map img').first();
  const duration = await marker.evaluate(
    (element) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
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
  // Those far from the screen have no content.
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
  const start = await page.evaluate(() => {
    drawn.watch('employee-card');
    return performance.now();
  });
  const duration = await longestTask(page, async () => {
    await page.evaluate(() => (location.hash = '#/employees'));
    await waitForRest(page);
    await page.waitForFunction(() => !document.querySelector('late-value .waiting'), null, { polling: 500 });
  });
  print('From the link to the first of 100 cards', (await waitForRest(page)) - start);
  print('Longest task until all are filled in', duration);
}

async function measureSessions(page: Page): Promise<void> {
  await openApp(page, '', { edition: 'standortpartner-tavek' });
  await slowDown(page, 1);
  await page.getByRole('button', { name: 'Jetzt Anmelden' }).click();
  await signIn(page, 'standort');
  await page.getByRole('heading', { name: 'Meine Standorte' }).waitFor();
  await page.evaluate(() => (location.hash = '#/transaction/history'));
  await measureScrolling(page, page.locator('transaction-card'), 500);
}

/** Loads so many rows at full speed, then scrolls up and down through them. */
async function measureScrolling(page: Page, rows: Locator, count: number): Promise<void> {
  await rows.first().waitFor();
  await page.mouse.move(middle.x, middle.y);
  while ((await rows.count()) < count) {
    await page.mouse.wheel(0, 50_000);
    await page.waitForTimeout(100);
  }
  await slowDown(page, slowdown);
  const duration = await longestTask(page, async () => {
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
  page.on('requestfinished', (request) => {
    if (areaLoad.test(request.url())) loads++;
  });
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
  const [early, late] = [await memoryAfter(10), await memoryAfter(100)];
  print('Memory after 10 area loads', early, undefined, 'MB');
  print('Memory after 100 area loads', late, 'no growth', 'MB');
}

function print(what: string, figure: number, aim?: string, unit = 'ms'): void {
  console.log(`${what.padEnd(60)}${figure.toFixed(0).padStart(6)} ${unit}${aim ? `  (aim: ${aim})` : ''}`);
}

const server = spawn(process.execPath, ['demo/serve.ts', 'dist/all', String(port)], { stdio: 'ignore' });
const browser = await chromium.launch({ executablePath: findBrowser() });
try {
  const isUp = () =>
    fetch(`http://localhost:${port}/index.html`).then(
      ({ ok }) => ok,
      () => false,
    );
  while (!(await isUp())) await new Promise((resolve) => setTimeout(resolve, 100));
  await fetch(`http://localhost:${port + 1}/crowd`, { method: 'POST' });
  const newPage = () => browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'de-DE' });

  if (loadavg()[0] > availableParallelism() / 2)
    console.log('Other programs keep this machine busy: the figures are worse than they should be.');
  console.log('Map without clusters:');
  const page = await newPage();
  await measureMap(page);
  await measurePanel(page);
  await measureMemory(page);
  await page.close();

  console.log('Map with clusters:');
  await measureMap(await newPage(), { fields: { [edition]: { useClusterMarkers: true } } });

  console.log('List:');
  await measureList(await newPage());

  console.log('Past sessions:');
  await measureSessions(await newPage());

  console.log('Employees:');
  await measureEmployees(await newPage());
} finally {
  await browser.close();
  server.kill();
}
