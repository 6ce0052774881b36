import { globSync } from 'node:fs';
import { cp, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { basename } from 'node:path';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Page } from '@playwright/test';
import { Hono } from 'hono';
import { writeWorker } from '../tools/worker.ts';
import { expect, test as base } from './app.ts';

/** A hundred requests a second. */
function limitRequests(): () => boolean {
  const perSecond = 100;
  let [free, since] = [perSecond, Date.now()];
  return () => {
    free = Math.min(perSecond, free + ((Date.now() - since) / 1000) * perSecond);
    since = Date.now();
    return free >= 1 && !!free--;
  };
}

/**
 * The largest release on a server of its own, which a test can change and take away. As many do, it answers with the start
 * page for a missing file, and lets browsers keep whatever has a hash in its name. A strict one sets a cookie by a
 * redirect to the same address, redirects the start page, refuses a worker that requests too much, and takes all versions of a
 * page for the same. In the folder `neighbour` lies another edition, whose first start fails.
 */
const test = base.extend<{
  site: { folder: string; url: string; server: Server; rules: { isStrict: boolean } };
}>({
  site: async ({ page, backend }, use, info) => {
    const folder = info.outputPath('site');
    const takeTurn = limitRequests();
    const rules = { isStrict: false };
    let hasFailed = false;
    await cp('dist/demo', folder, { recursive: true });
    const files = new Hono()
      .use(async (context, next) => {
        const { path } = context.req;
        if (!rules.isStrict) return next();
        // Pages must not wait for what a worker has used up: how they bear it is not asked here.
        const isWorker = context.req.header('Referer')?.endsWith('sw.js');
        if (isWorker && !takeTurn()) return context.text('Too many requests', 503);
        if (!context.req.header('Cookie')) {
          context.header('Set-Cookie', 'balancer=1; Path=/');
          return context.redirect(path);
        }
        if (path.endsWith('/')) return context.redirect(`${path}index.html`);
        if (path.startsWith('/neighbour/main-') && !hasFailed) {
          hasFailed = true;
          return context.text('Try again', 503);
        }
        if (context.req.header('If-None-Match')) return context.body(null, 304);
        await next();
        if (path.endsWith('.html')) context.header('ETag', '"same"');
      })
      .use('/neighbour/*', serveStatic({ root: 'dist/demo', rewriteRequestPath: (path) => path.slice(10) }))
      .get('/main-*', async (context, next) => {
        await next();
        context.header('Cache-Control', 'max-age=31536000, immutable');
      })
      .use(serveStatic({ root: folder }), serveStatic({ root: folder, path: 'index.html' }));
    const server = createServer(getRequestListener(files.fetch));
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
    await use({ folder, url: `http://localhost:${port}/#/favorites`, server, rules });
    await page.context().unrouteAll({ behavior: 'ignoreErrors' });
    server.close();
  },
});

const choose = (page: Page) =>
  page.addInitScript(() => {
    if (location.protocol !== 'about:') localStorage['activeClientId'] = 'lindfurt';
  });

/** Names of the operations whose last response the browser keeps. */
const keptIn = (page: Page) => () =>
  page.evaluate(async () => {
    const opening = indexedDB.open('responses');
    await new Promise((resolve) => (opening.onsuccess = resolve));
    const request = opening.result.transaction('values').objectStore('values').getAllKeys();
    await new Promise((resolve) => (request.onsuccess = resolve));
    return (request.result as string[]).map((key) => /\/(\w+)(\?|$)/.exec(key)?.[1]);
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
  // What came for the password is not kept.
  await (await app.openMenu()).getByRole('button', { name: 'Nutzerkonto' }).click();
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

/** Puts the next release over the one in the folder, whose files go. Resolves with the path of its main script. */
async function publish(folder: string): Promise<string> {
  const [main] = globSync(`${folder}/main-*.js`);
  const next = main.replace('.js', 'next.js');
  await rename(main, next);
  for (const file of globSync(`${folder}/*.{js,html}`)) {
    const content = await readFile(file, 'utf8');
    await writeFile(file, content.replaceAll(basename(main), basename(next)));
  }
  const startPage = `${folder}/index.html`;
  // The checksums in its policy are those of the names before.
  const page = (await readFile(startPage, 'utf8')).replace(/<meta[^>]+Content-Security-Policy[^>]+>/g, '');
  await writeFile(startPage, page.replace('</head>', '<meta name="new"></head>'));
  await writeWorker(folder);
  return next;
}

/** Does what the browser does by itself once the worker is idle. Resolves with what becomes of another version. */
const lookForUpdate = (page: Page) =>
  page.evaluate(async () => {
    const registration = await (await navigator.serviceWorker.ready).update();
    const worker = registration.installing ?? registration.waiting;
    return new Promise<string | undefined>((resolve) => {
      if (!worker) resolve(undefined);
      worker?.addEventListener('statechange', () => {
        if (['activated', 'redundant'].includes(worker.state)) resolve(worker.state);
      });
    });
  });

test('a release that is published over another locks nobody out, before, during and after', async ({
  app,
  page,
  site,
  browser,
}) => {
  test.slow();
  // Without a server, as the worker would fetch its many files through the test.
  await page.context().unrouteAll();
  await choose(page);
  const news = page.locator('meta[name=new]');
  await page.goto(site.url);
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await page.waitForFunction(() => navigator.serviceWorker.controller);

  const main = await publish(site.folder);
  await rename(main, `${main}.part`);
  let tries = 0;
  site.server.on('request', ({ url }) => void (url?.endsWith(basename(main)) && tries++));
  // A browser looks more than once in a start.
  expect(await lookForUpdate(page)).not.toBe('activated');
  expect(await lookForUpdate(page)).not.toBe('activated');
  expect(tries).toBe(2);
  await page.reload();
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await expect(news).not.toBeAttached();
  const visitor = await browser.newPage();
  // As in a browser that may store nothing.
  await visitor.addInitScript(() => {
    if (location.protocol !== 'about:')
      navigator.serviceWorker.getRegistration = () => Promise.reject(new Error('denied'));
  });
  await visitor.goto(site.url);
  await expect(visitor.getByRole('alert')).toHaveText('Die App konnte nicht gestartet werden.');

  await rename(`${main}.part`, main);
  await visitor.getByRole('button', { name: 'Erneut versuchen' }).click();
  await expect(visitor.locator('ion-item')).toHaveCount(66);
  await visitor.close();
  // Not from the app: one of its requests can wake the old worker while the new one takes over, and the old one never
  // ends while a test watches it.
  await page.goto(new URL('manifest.json', site.url).href);
  await lookForUpdate(page);
  await page.goto(site.url);
  await expect(news).toBeAttached();
  await expect(app.title('Meine Favoriten')).toBeVisible();
});

test('a strict host gets a release through, too, and its other apps keep their copies', async ({
  app,
  page,
  site,
}) => {
  test.slow();
  await page.context().unrouteAll();
  await choose(page);
  site.rules.isStrict = true;
  const neighbour = site.url.replace('#', 'neighbour/#');
  for (const url of [site.url, neighbour]) {
    await page.goto(url);
    await expect(app.title('Meine Favoriten')).toBeVisible();
    await page.waitForFunction(
      () => navigator.serviceWorker.controller?.scriptURL === `${document.baseURI}sw.js`,
    );
  }
  // The neighbour's failed start has left this app's copy alone.
  const countWorkers = async () => (await navigator.serviceWorker.getRegistrations()).length;
  expect(await page.evaluate(countWorkers)).toBe(2);
  await page.evaluate(() => caches.open('news of the firm'));

  await publish(site.folder);
  // As after the browser was closed.
  await page.context().clearCookies();
  const isNew = async () => {
    await page.goto('about:blank');
    await page.goto(site.url);
    await expect(app.title('Meine Favoriten')).toBeVisible();
    return page.locator('meta[name=new]').count();
  };
  // The copy needs its time, and then comes with the next start.
  await expect.poll(isNew, { intervals: [20_000], timeout: 100_000 }).toBe(1);
  site.server.closeAllConnections();
  site.server.close();
  for (const url of [neighbour, site.url]) {
    await page.goto('about:blank');
    await page.goto(url);
    await expect(app.title('Meine Favoriten')).toBeVisible();
    await expect(page.locator('meta[name=new]')).toHaveCount(url === site.url ? 1 : 0);
  }
  expect(await page.evaluate(() => caches.has('news of the firm'))).toBe(true);
});

test('an open tab whose release has gone offers the new one', async ({ app, page, site }) => {
  await choose(page);
  await page.goto(site.url);
  await app.signIn('fahrer');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  await page.waitForFunction(() => navigator.serviceWorker.controller);
  await page.goto(site.url.replace('favorites', 'account/invoices'));
  for (const file of globSync(`${site.folder}/*.js`))
    if ((await readFile(file, 'utf8')).includes('GetDocRequest')) await rm(file);
  await publish(site.folder);
  await app.current
    .getByRole('button', { name: /^Rechnungsnummer/ })
    .first()
    .click();
  await expect(app.current).toContainText('Eine neue Version der App ist da.');
  expect(await app.barriers()).toEqual([]);
  await app.current.getByRole('button', { name: 'Neue Version starten' }).click();
  await expect(page.locator('meta[name=new]')).toBeAttached();
});

test.describe('in another language', () => {
  test.use({ locale: 'fr-CH' });

  test('the app asks again for texts in whose place something else came', async ({ app, page, site }) => {
    await page.route('**/fr.json', (route) => route.fulfill({ path: 'dist/demo/index.html' }), { times: 1 });
    await choose(page);
    await page.goto(site.url);
    await expect(app.title('Mes favoris')).toBeVisible();
  });
});
