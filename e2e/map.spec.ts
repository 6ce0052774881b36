/*
 * Drives the app in a real browser to check its map of charging stations: markers, the panel for a
 * tapped station, reloads, lost connections and the move to the device's position. Tests prepare
 * the server through `backend` and the device through `context` or a `NativeShell`, open the app,
 * act as a user would, and then wait for what the screen shows. Whatever shapes the start
 * (position, fake clock, blocked routes) has to be in place before `app.open`. The first group
 * shares a fixed position, while the tests after it set or withhold one themselves.
 */
import type { Locator, Page } from '@playwright/test';
import { stations } from '../demo/locations.ts';
import { examples } from '../demo/stations.ts';
import { World } from '../demo/world.ts';
import { type App, button, expect, test } from './app.ts';
import { NativeShell } from './native-shell.ts';

/**
 * This name is also the beginning of the one below, so a bare substring match on a URL would catch
 * both operations. A pattern for this one alone needs what follows it, as in /LocationsData\?/.
 */
const areas = 'getEmobilityLocationsData';
const details = 'getEmobilityLocationsDataDetails';

/** At the charging points that always behave the same: they stand on a spiral around the first. */
const here = { latitude: 51.3385, longitude: 12.366 };

/**
 * A string matches any part of the accessible name, which reads like "Ladestraße 1: Verfügbar".
 * Keep the colon when other stations are on the map: /Ladestraße 1/ would match a "Ladestraße 10",
 * too.
 */
const marker = (app: App, name: string | RegExp) =>
  app.current.locator('#stations-map').getByRole('button', { name });
const panel = (app: App): Locator => app.current.locator('#map-location-panel');

/** The response with these stations alone, so that no other stands in front of them. */
function responseWith(...points: (keyof typeof examples)[]): string {
  // The body is written out once, when this is called. A later `setStatus` can't reach it, so
  // tests that expect a new status call `backend.reset(areas)` before they reload.
  const world = new World().use(stations);
  // Each example must be among `stations`: the `!` merely quiets the compiler, and a point that
  // isn't found makes the test fail here.
  return JSON.stringify({ data: points.map((point) => world.toRow(world.find(examples[point])!.location)) });
}

/**
 * Moves the map sideways by `x` pixels, to the right if positive. With -190 the pointer goes from
 * 195 over 100 to 5, still inside the page; a longer way to the left would leave it.
 */
async function drag(page: Page, x: number): Promise<void> {
  await page.mouse.move(195, 250);
  await page.mouse.down();
  await page.mouse.move(195 + x / 2, 250);
  await page.mouse.move(195 + x, 250);
  await page.mouse.up();
}

test.describe('with a position', () => {
  test.use({ geolocation: here });

  test('a driver sees which stations are free, taps one, and it stays true', async ({ app, backend }) => {
    // Both charging points of Ladestraße 4. The panel counts them together, so "2 von 2 frei" and
    // later "0 von 2 frei" need the two to change alike.
    const points = [examples.noTariff, 'DE*QUI*E4*2'];
    for (const point of points) await backend.setStatus(point);
    await backend.set(areas, { body: responseWith('free', 'noTariff', 'faulted') });
    await app.open();
    await marker(app, 'Ladestraße 4: Verfügbar').click();
    // A regular expression is matched against the raw text, in which the parts may or may not be
    // separated by blanks, hence the `\s*`.
    await expect(panel(app)).toContainText(/Ladestraße 4\s*04109 Leipzig\s*Verfügbar\s*2 von 2 frei\s*334 m/);
    expect(await app.barriers()).toEqual([]);

    for (const point of points) await backend.setStatus(point, 'CHARGING');
    // Without this the reload would get the fixed body again, with the statuses from before.
    await backend.reset(areas);
    await app.reloadMap();
    await expect(panel(app)).toContainText(/Aktiver Ladevorgang\s*0 von 2 frei/);
    await expect(marker(app, 'Ladestraße 4: Aktiver Ladevorgang')).toBeAttached();

    await panel(app).getByRole('button', { name: 'Auswählen' }).click();
    await expect(app.current.locator('location-details-overview, evse-card').first()).toBeVisible();
    await expect(app.current).toContainText('Ladestraße 4');
  });

  test('after a long absence stations show as they are now, and the map stays', async ({
    app,
    backend,
    page,
  }) => {
    // Installed before the app opens, so that the app's timers and dates follow the fake clock
    // from the start.
    await page.clock.install();
    await backend.set(areas, { body: responseWith('free') });
    await app.open();
    const station = marker(app, /^Ladestraße 1:/);
    await station.click();
    // Waits from before the drag, or a quick response could pass unnoticed. The `\?` leaves out
    // the requests for details.
    const loaded = page.waitForResponse(/LocationsData\?/);
    await drag(page, 60);
    await loaded;
    // A response that has arrived isn't yet drawn. The marker's place is measured once the button
    // is no longer busy, because `boundingBox` reads a single time and doesn't retry.
    await expect(button(app.current, 'Standorte aktualisieren')).toHaveAttribute('aria-busy', 'false');
    await expect(panel(app)).toContainText('2 von 2 frei');
    const place = await station.boundingBox();
    await backend.reset(areas);
    const points = [examples.free, 'DE*QUI*E1*2'];
    for (const point of points) await backend.setStatus(point, 'CHARGING');

    await app.lookAway(600);
    await expect(panel(app)).toContainText('0 von 2 frei');
    await expect(marker(app, 'Ladestraße 1: Aktiver Ladevorgang')).toBeVisible();
    // Equal position and size: the refresh has changed the marker's status without moving the map
    // under the user's finger.
    expect(await station.boundingBox()).toEqual(place);

    await panel(app).getByRole('button', { name: 'Auswählen' }).click();
    const status = app.current.locator('.head .status');
    await expect(status).toHaveText('Aktiver Ladevorgang');
    // Just the second point becomes free. That is enough for the station to read "Verfügbar",
    // while `points[0]` is still charging and must nevertheless stay first in the list.
    await backend.setStatus(points[1]);
    await app.lookAway(600);
    await expect(status).toHaveText('Verfügbar');
    // A free one doesn't take the place of the one that somebody may be about to tap.
    await expect(app.current.locator('evse-card').first()).toContainText(points[0]);
    await app.current.getByRole('button', { name: 'Zurück' }).click();
    await expect(marker(app, 'Ladestraße 1: Verfügbar')).toBeVisible();
  });

  test('what comes into sight loads before what only a return to the app has asked for', async ({
    app,
    backend,
    page,
  }) => {
    await page.clock.install();
    await app.open();
    await expect(marker(app, /Ladestraße 1:/)).toBeAttached();
    // Holds up a single response, the one for the return to the app. The request after the drag is
    // answered at once, so Ladepark Mitte can appear in time only if it doesn't queue behind the
    // held one.
    await backend.set(areas, { delay: 600_000, times: 1 });
    await app.lookAway(600);
    // Makes sure that the slow response has been claimed by the return. Otherwise the drag's
    // request could take it.
    await expect(button(app.current, 'Standorte aktualisieren')).toHaveAttribute('aria-busy', 'true');
    await drag(page, -190);
    await expect(marker(app, /Ladepark Mitte/)).toBeAttached();
  });

  test('the panel goes with a station that the filter removes', async ({ app, backend, page }) => {
    await backend.set(areas, { body: responseWith('free') });
    await app.open();
    await marker(app, /Ladestraße 1/).click();
    await expect(panel(app)).toContainText('Ladestraße 1');
    await app.current.getByRole('button', { name: 'Filter' }).click();
    await page.getByRole('switch', { name: 'Alle an-/abwählen' }).first().click();
    // The server's fixed body still holds the station, so it is the filter that takes it away. The
    // panel's element stays, without content.
    await expect(panel(app)).toBeEmpty();
  });

  test('a map that goes leaves nothing on it, and the switch for traffic goes off', async ({ app, page }) => {
    await app.open();
    await expect(marker(app, /^Ladestraße 1:/)).toBeVisible();
    // A handle keeps pointing to this very element even after it has left the page, whereas a
    // locator would search again. That allows counting what is left on the old map.
    const map = await app.current.locator('#stations-map').elementHandle();
    const countPins = () => map.evaluate((element) => element.querySelectorAll('[style*=z-index]').length);
    // Proves that the selector finds pins at all; without it the 0 further down would say nothing.
    expect(await countPins()).toBeGreaterThan(0);
    await app.current.getByRole('button', { name: 'Filter' }).click();
    const traffic = page.getByRole('switch', { name: 'Verkehrssituation beachten' });
    await traffic.click();
    await expect(traffic).toBeChecked();
    await button(page.locator('location-filter'), 'Schließen').click();
    await app.current.getByText('Liste', { exact: true }).click();
    await expect(app.current.locator('location-row').first()).toBeVisible();
    expect(await countPins()).toBe(0);
    await app.current.getByText('Karte', { exact: true }).click();
    await app.current.getByRole('button', { name: 'Filter' }).click();
    await expect(traffic).not.toBeChecked();
  });

  test('only the last tap counts', async ({ app, backend, page }) => {
    await backend.set(areas, { body: responseWith('free', 'noTariff') });
    await app.open();
    await backend.set(details, { delay: 60_000, times: 1 });
    // The browser reports a request that the app cancels as failed. Listening starts before the
    // taps, since the second one triggers it.
    const dropped = page.waitForEvent('requestfailed', (request) => request.url().includes(details));
    await marker(app, /Ladestraße 4/).click();
    await expect(panel(app)).toContainText('Die Standorte werden geladen ...');
    await marker(app, /Ladestraße 1/).click();
    await dropped;
    await expect(panel(app)).toContainText('Ladestraße 1');
    await expect(panel(app)).not.toContainText('geladen');

    await page.mouse.click(60, 200);
    await expect(panel(app)).toBeEmpty();
  });

  test('failures say so, and take nothing from the screen', async ({ app, backend }) => {
    await backend.set(areas, { body: responseWith('free', 'noTariff') });
    await app.open();
    // A successful response without a station counts as a failure, too. It is given once, so the
    // next tap works again.
    await backend.set(details, { times: 1, body: '{"success":true,"data":[]}' });
    await marker(app, /Ladestraße 4/).click();
    await expect(app.toast).toContainText('Es trat ein Fehler beim Laden der Standortdaten auf.');
    await expect(panel(app)).toBeEmpty();

    await marker(app, /Ladestraße 1/).click();
    await expect(panel(app)).toContainText('Ladestraße 1');
    // Without `times` the failures last, so the reload can't succeed by a second try.
    await backend.set(areas, { status: 500 });
    await backend.set(details, { status: 500 });
    await app.reloadMap();
    // The toast of the first failure may still be on screen, and the newest one is meant.
    await expect(app.toast.last()).toContainText('Leider konnten die Standorte nicht geladen werden.');
    await expect(marker(app, /Ladestraße 4/)).toBeVisible();
    await expect(panel(app)).toContainText('Ladestraße 1');
  });

  test('stations are loaded anew when the phone has lost what it has stored of them', async ({
    app,
    backend,
    page,
  }) => {
    await app.open();
    await expect(marker(app, 'Ladestraße 1: Verfügbar')).toBeVisible();
    // A worker reads a response and the one before. The first has that of the cache, the second the fresh one.
    let workers = 0;
    // The counter rises with each worker script that is requested. The first worker gets
    // `slice(0)` and can read none of its blobs; the second gets `slice(1)`, so its first blob
    // stays readable and the others fail.
    await page.route(/\/worker-\w+\.js$/, async (route) => {
      const response = await route.fetch();
      const lose = `addEventListener('message', ({ data }) => {
        for (const blob of data.slice(${workers++})) blob.text = () => Promise.reject(new Error('lost'));
      });`;
      // The addition stands before the worker's own code, so its listener is registered first and
      // has spoiled the blobs by the time the worker handles the message.
      await route.fulfill({ response, body: lose + (await response.text()) });
    });
    // The changed status tells fresh data from old: a marker drawn from the earlier response would
    // still say "Verfügbar".
    for (const point of [examples.free, 'DE*QUI*E1*2']) await backend.setStatus(point, 'CHARGING');
    await app.reloadMap();
    await expect(marker(app, 'Ladestraße 1: Aktiver Ladevorgang')).toBeVisible();
  });

  test('one tap leads back to the device, however near it is', async ({ app, page }) => {
    await app.open();
    const station = marker(app, /^Ladestraße 1:/);
    await expect(station).toBeVisible();
    const place = await station.boundingBox();
    await drag(page, 60);
    await page.mouse.wheel(0, 100);
    // The map must really have left its place, or the tap below would have nothing to bring back.
    expect(await station.boundingBox()).not.toEqual(place);
    await button(app.current, 'Zu meiner Position').click();
    // Polls because the map needs time to return, and a single reading could catch it on the way.
    await expect.poll(() => station.boundingBox()).toEqual(place);
  });

  test('a key that may not search for places keeps its map', async ({ app, page }) => {
    await page.clock.install();
    await app.open();
    await expect(marker(app, /^Ladestraße 1:/)).toBeVisible();
    await page.clock.fastForward(10_000);
    const headers = { 'Access-Control-Allow-Origin': '*' };
    // The reply comes from another origin than the page, so it needs the header for the app to be
    // allowed to read the refusal.
    await page.route('**/maps/api/suggestions?*', (route) =>
      route.fulfill({ headers, json: { status: 'PERMISSION_DENIED', results: [] } }),
    );
    await button(app.current, 'Suche').click();
    const refusal = page.waitForEvent('console', (message) => message.text().includes('no results'));
    await page.getByRole('searchbox', { name: 'Suche' }).fill('Köln');
    // Enter is pressed after the refusal has been handled, so the search has to reach Köln without
    // suggestions.
    await refusal;
    await page.keyboard.press('Enter');
    await expect(marker(app, /Köln/).first()).toBeVisible();
  });

  test('what comes into sight while a load runs is loaded next', async ({ app, backend, page }) => {
    await app.open();
    await expect(marker(app, /Ladestraße 1:/)).toBeAttached();
    // Shows that it is the drag that brings this station into sight.
    await expect(marker(app, /Ladepark Mitte/)).toBeHidden();
    // Slows down every load from here on, so that the map is still moving while the first one
    // runs.
    await backend.set(areas, { delay: 500 });
    await drag(page, -190);
    await expect(marker(app, /Ladepark Mitte/)).toBeAttached();
  });
});

test('without a position the map opens on the edition, and asks to come closer when it is too far', async ({
  app,
  context,
  page,
}) => {
  // With null the browser reports the position as unavailable. That differs from a denied
  // permission, which another test covers.
  await context.setGeolocation(null);
  await app.open();
  await expect(app.toast).toContainText('Die aktuelle Position konnte nicht ermittelt werden.');
  await expect(marker(app, /Verfügbar/).first()).toBeVisible();
  // The wheel acts where the pointer is, so it has to be over the map first.
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 100);
  const hint = app.current.getByText('Bitte zoomen Sie näher ran, um Standorte zu laden.');
  await expect(hint).toBeVisible();
  await page.mouse.wheel(0, -100);
  await expect(hint).toBeHidden();
});

test('who allows the position only later gets there with a tap', async ({ app, context }) => {
  await context.clearPermissions();
  await app.open();
  await expect(app.toast).toContainText('Die aktuelle Position konnte nicht ermittelt werden.');
  // The page isn't reloaded after the permission is given: the tap itself has to ask for the
  // position again.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 50.938, longitude: 6.96 });
  await button(app.current, 'Zu meiner Position').click();
  await expect(marker(app, /Köln/).first()).toBeVisible();
});

test('one tap leads to where the device is now, also while the map still glides', async ({ app, page }) => {
  // The shell's script is added to pages that load later, so it has to come before `app.open`.
  const shell = await NativeShell.around(page, 'android');
  const { promise, resolve } = Promise.withResolvers<object>();
  await page.clock.install();
  await app.open();
  const station = marker(app, /^Ladestraße 1:/);
  await expect(station).toBeVisible();
  // Replaced after the start, which still got the shell's usual position. From here on a request
  // for the position stays open until `resolve` is called.
  shell.handlers['Geolocation.getCurrentPosition'] = () => promise;
  await app.lookAway(600);

  // The map has to glide for this test, so the page is told that motion is welcome.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  // The clock can be paused only at a time ahead of its own. An hour leaves room for what
  // `lookAway` has already added.
  await page.clock.pauseAt(Date.now() + 3_600_000);
  await drag(page, 60);
  await button(app.current, 'Zu meiner Position').click();
  const before = (await station.boundingBox())!;
  // Time stands still except for these 100 ms, so the test catches the map in motion before the
  // new position is known.
  await page.clock.runFor(100);
  expect((await station.boundingBox())!.x).toBeGreaterThan(before.x);
  // Arrives during the glide, and the map must end in Köln rather than at the target it was
  // heading for.
  resolve({ coords: { latitude: 50.938, longitude: 6.96, accuracy: 5 } });
  await page.clock.resume();
  await expect(marker(app, /Köln/).first()).toBeVisible();
});

test('a map fills by itself once the server can be reached, also from afar', async ({
  app,
  context,
  page,
}) => {
  await context.setGeolocation(null);
  const api = '**/rest:*/**';
  await page.route(api, (route) => route.abort());
  await app.open('quillon', '', { fields: { quillon: { mapZoomLevel: 8 } } });
  const notice = page.getByText('keine Internetverbindung');
  await expect(notice).toBeVisible();
  // Nothing but the look for the server is sent again.
  await page.waitForEvent('requestfailed', (request) => request.url().includes('/ping'));
  // /./ fits a marker with any name, so this means an empty map.
  await expect(marker(app, /./)).toHaveCount(0);
  // Nothing is tapped after this: the app has to notice by itself that the server answers again,
  // and then load.
  await page.unroute(api);
  await expect(marker(app, /./).first()).toBeAttached();
  await expect(notice).toBeHidden();
});

test('each station has its marker, until so many are in sight that they would hide the map', async ({
  app,
  backend,
  context,
}) => {
  await context.setGeolocation(null);
  await app.open();
  await expect(marker(app, /^Ladestraße/)).toHaveCount(13);
  await backend.crowd();
  await app.reloadMap();
  await expect.poll(() => marker(app, /^Ladestraße/).count()).toBeLessThan(2);
  // Markers of single stations carry a colon before their status. `count` doesn't wait, so it
  // relies on the poll above having seen the crowded map.
  expect(await marker(app, /: /).count()).toBeLessThan(60);
});

test('a widget without a position loads from afar, and shows the list when the key is refused', async ({
  app,
  context,
  page,
}) => {
  await context.setGeolocation(null);
  await app.open('quillon', '?mandant=quillon&widget=map');
  await expect(marker(app, /Verfügbar/).first()).toBeAttached();
  await page.route('**/maps/api/js?*', (route) => route.fulfill({ body: 'gm_authFailure()' }));
  await page.reload();
  await expect(app.current.locator('location-row').first()).toContainText('Leipzig');
});

test('a map that has been moved stays there when the device is found', async ({
  app,
  backend,
  context,
  page,
}) => {
  await context.setGeolocation(null);
  await backend.set(areas, { body: responseWith('free') });
  await app.open();
  const station = marker(app, /^Ladestraße 1:/);
  await station.click();
  await expect(panel(app)).toContainText('Ladestraße 1');
  await drag(page, 100);
  const box = await station.boundingBox();
  await context.setGeolocation({ latitude: 50.938, longitude: 6.96 });
  // The distance appears once the position has reached the app. Comparing the boxes earlier would
  // prove nothing.
  await expect(panel(app)).toContainText(/\d km/);
  expect(await station.boundingBox()).toEqual(box);
});

test('a map whose script gets lost is requested again, and the list stands in for it meanwhile', async ({
  app,
  context,
  page,
}) => {
  let isReachable = false;
  // The variable is read at each request, so setting it to true later lets the next try through
  // without a new route.
  await context.route('**/maps/api/js?*', (route) => (isReachable ? route.continue() : route.abort()));
  await app.open();
  await expect(app.current.locator('location-row').first()).toContainText('Leipzig');
  await expect(app.current.getByText('Karte', { exact: true })).toBeHidden();
  isReachable = true;
  await expect(app.current.getByText('Karte', { exact: true })).toBeVisible();
  // A map that arrives late doesn't replace the list, also not when the user comes back to the page.
  await app.current
    .getByRole('button', { name: /^Auswählen/ })
    .first()
    .click();
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await expect(app.title('Ladestationen')).toBeVisible();
  await expect(app.current.locator('location-row').first()).toBeVisible();
  await app.current.getByText('Karte', { exact: true }).click();
  await expect(marker(app, /Ladestraße/).first()).toBeAttached();
  // Searches the whole page rather than just the current view, so a list left behind in another
  // view would be found, too.
  await expect(page.locator('location-row')).toHaveCount(0);
});

test('a cluster leads to its stations', async ({ app, context }) => {
  await context.setGeolocation(null);
  await app.open('quillon', '', { fields: { quillon: { useClusterMarkers: true, mapZoomLevel: 14 } } });
  // The innermost stations of the spiral.
  const cluster = marker(app, /^4$/);
  await expect(cluster).toBeVisible();
  const member = marker(app, /^Ladestraße 2:/);
  await expect(member).toBeHidden();
  await cluster.click();
  await expect(member).toBeVisible();
});
