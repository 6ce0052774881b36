import { cp, readFile, writeFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Page } from '@playwright/test';
import { Hono } from 'hono';
import { writeWorker } from '../tools/worker.ts';
import { expect, test as base } from './app.ts';

/** The largest release on a server of its own, which a test can change and take away. */
const test = base.extend<{ site: { folder: string; url: string; server: Server } }>({
  site: async ({ page, backend }, use, info) => {
    const folder = info.outputPath('site');
    await cp('dist/demo', folder, { recursive: true });
    const server = createServer(getRequestListener(new Hono().use(serveStatic({ root: folder })).fetch));
    await new Promise<void>((resolve) => server.listen(0, resolve));
    await page.addInitScript(() => {
      if (location.protocol === 'about:') return;
      localStorage['lindfurt_consent_required'] = 'true';
      localStorage['lindfurt_consent_google'] = 'false';
    });
    await page.context().route('https://api.charging.example/**', async (route) => {
      const { pathname, search } = new URL(route.request().url());
      await route.fulfill({ response: await route.fetch({ url: `${backend.root}${pathname}${search}` }) });
    });
    const { port } = server.address() as AddressInfo;
    await use({ folder, url: `http://localhost:${port}/#/favorites`, server });
    await page.context().unrouteAll({ behavior: 'ignoreErrors' });
    server.close();
  },
});

const choose = (page: Page) => page.addInitScript(() => (localStorage['activeClientId'] = 'lindfurt'));

/** Names of the operations whose last response the browser keeps. */
const keptIn = (page: Page) => () =>
  page.evaluate(async () => {
    const requests = (await caches.has('responses')) ? await (await caches.open('responses')).keys() : [];
    return requests.map(({ url }) => /(\w+)\?/.exec(url)?.[1]);
  });

test('a network’s app opens with its members, and the chosen one without a network, too', async ({
  app,
  page,
  site,
  context,
}) => {
  await page.goto(site.url);
  await expect(app.current.locator('ion-item')).toHaveCount(66);
  await app.current.getByText('Stadtwerke Lindfurt').click();
  await expect(app.title('Meine Favoriten')).toBeVisible();
  // Already the first visit is served by the copy, once that is complete.
  await page.waitForFunction(() => navigator.serviceWorker.controller);
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Impressum' }).click();
  await expect(page.getByText('Amtsgericht')).toBeVisible();
  await expect.poll(keptIn(page)).toContain('getEmobilityImprint');
  await context.setOffline(true);
  site.server.closeAllConnections();
  site.server.close();
  await page.reload();
  await expect(page.locator('html')).toHaveClass(/theme-lindfurt/);
  await page.getByRole('button', { name: 'Menü' }).click();
  await page.getByRole('button', { name: 'Impressum' }).click();
  await expect(page.getByText('Amtsgericht')).toBeVisible();
});

test('what the browser keeps of a user holds no secret and goes with the user', async ({
  app,
  page,
  site,
}) => {
  const kept = keptIn(page);
  await choose(page);
  await page.goto(site.url);
  await page.evaluate(() => navigator.serviceWorker.ready);
  await page.reload();
  await app.signIn('fahrer');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  await expect.poll(kept).toContain('getMyContract');
  expect(await kept()).not.toContain('getContractAuthorizationToken');
  await app.signOut();
  await expect.poll(kept).not.toContain('getMyContract');
});

test("invoices are drawn under the release's content policy, and a broken one says so", async ({
  app,
  backend,
  page,
  site,
}) => {
  await choose(page);
  await page.goto(site.url);
  await app.signIn('fahrer');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  await page.goto(site.url.replace('favorites', 'account/invoices'));
  const invoices = app.current.getByRole('button', { name: /^Rechnungsnummer/ });
  await backend.set('getInvoicePdfByNumber', { times: 1, body: '%PDF-1.4 broken off' });
  await invoices.first().click();
  await expect(app.current).toContainText('Das Dokument kann leider nicht angezeigt werden.');
  // One worker reads all documents: the broken one must not have stopped it.
  for (const at of [0, 1]) {
    await app.current.getByRole('button', { name: 'Zurück' }).click();
    await invoices.nth(at).click();
    await expect(app.current.getByRole('document')).toContainText('Mara Feldkamp');
  }
});

test('a new version takes the place of the old one', async ({ page, site }) => {
  // Without a server, as the worker would fetch its many files through the test.
  await page.context().unrouteAll();
  await choose(page);
  await page.goto(site.url);
  await page.evaluate(() => navigator.serviceWorker.ready);
  await page.reload();
  const startPage = `${site.folder}/index.html`;
  await writeFile(
    startPage,
    (await readFile(startPage, 'utf8')).replace('</head>', '<meta name="new"></head>'),
  );
  await writeWorker(site.folder);
  await page.reload();
  await expect(page.locator('meta[name=new]')).not.toBeAttached();
  // The browser would look for it by itself once the worker is idle, and change workers only while the app is closed.
  await page.evaluate(async () => void (await (await navigator.serviceWorker.ready).update()));
  await page.goto('about:blank');
  await expect(async () => {
    await page.goto(site.url);
    const news = await page.locator('meta[name=new]').count();
    await page.goto('about:blank');
    expect(news).toBe(1);
  }).toPass();
});
