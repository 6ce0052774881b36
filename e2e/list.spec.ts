/*
 * Drives the app in a browser and checks its list of charging stations: nearest first, loaded in
 * pages of 100, and steady under the user's finger while positions and responses change. A test
 * shapes the world through the backend's responses, the device's position and, in some tests, a
 * fake clock, then reads what the page shows. Where the start itself matters, these are set before
 * the app opens, since the list begins to load at once. The last tests cover the filter, the
 * favourites and the order of providers, which depend on the same stations or position.
 */
import type { Locator, Page } from '@playwright/test';
import { examples } from '../demo/stations.ts';
import { type App, button, expect, test } from './app.ts';

/**
 * Part of the request address as well as the key for the backend's faults and counts, so one
 * constant serves both `backend.set` and the check of a cancelled request's URL.
 */
const stations = 'getEmobilityLocationsDataDetails';

/**
 * Returns a locator, not the rows themselves: it is looked up anew at each use, so it goes on
 * working after further pages, a restart or a reload. It does not wait for rows, which is why
 * callers begin with an expectation that does.
 */
async function openList(app: App): Promise<Locator> {
  await app.open();
  await app.current.getByText('Liste', { exact: true }).click();
  return app.current.locator('charging-list-location').getByRole('listitem');
}

/** Whether the nearest stations come first. */
async function isSorted(rows: Locator): Promise<boolean> {
  // Reads the texts once without waiting, so callers first wait for the rows or ask repeatedly
  // through `expect.poll`.
  const distances = await rows.locator('.distance').allTextContents();
  // Brings both units to metres: `parseFloat` stops at the unit, so "22 m" gives 22 and "1.1 km"
  // gives 1.1 × 1000 = 1100. Compared as bare numbers, 1.1 would come before 22.
  const metres = distances.map((text) => parseFloat(text) * (text.endsWith('km') ? 1000 : 1));
  // An empty list or a single row proves no order and counts as unsorted. The first row has
  // `undefined` before it, for which `<` is false, so the negated comparison lets it pass; `>=`
  // would fail there. 22, 400, 1100 is sorted, 400, 22 is not, and equal distances are fine.
  return metres.length > 1 && metres.every((metre, at) => !(metre < metres[at - 1]));
}

/**
 * Ends with the tap on the suggestion, not with the new list: callers wait for the place's
 * stations themselves.
 */
async function searchPlace(app: App, page: Page, place: string): Promise<void> {
  const field = page.getByRole('searchbox', { name: 'Suche' });
  // The field may still be open from an earlier search in the same test, so the button that opens
  // it is tapped only if needed. `isVisible` answers at once instead of waiting.
  if (!(await field.isVisible())) await app.current.getByRole('button', { name: 'Suche' }).click();
  await field.fill(place);
  await app.current.getByRole('button', { name: place }).click();
}

test('the nearest stations come first, go on to the end, and lead to their details and back', async ({
  app,
  backend,
}) => {
  // Set before the app opens, so that the very first response already carries the charging status
  // expected in the first row.
  for (const point of [examples.free, 'DE*QUI*E1*2']) await backend.setStatus(point, 'CHARGING');
  await backend.crowd();
  const rows = await openList(app);
  await expect(rows).toHaveCount(100);
  await expect(rows.first()).toContainText(/Ladestraße 1\s*04109 Leipzig\s*22 m.*Aktiver Ladevorgang/);

  // Fails a single request, the one for the second page that scrolling to the last row sets off.
  // The retry then succeeds, and 200 rows show that the failed page was added once, without a gap
  // or a repetition.
  await backend.set(stations, { status: 500, times: 1 });
  await rows.last().scrollIntoViewIfNeeded();
  await app.current.getByRole('button', { name: 'Erneut versuchen' }).click();
  await expect(rows).toHaveCount(200);
  expect(await isSorted(rows)).toBe(true);

  // Row 150 belongs to the second page, so finding it in view after the way back proves that both
  // the loaded pages and the scroll position outlive the visit to the details.
  await rows.nth(150).scrollIntoViewIfNeeded();
  await rows.nth(150).getByRole('button', { name: 'Auswählen' }).click();
  await expect(app.current.locator('evse-card').first()).toBeVisible();
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await expect(rows.nth(150)).toBeInViewport();

  // A failed refresh must not block paging: the message appears, yet scrolling to the end still
  // brings the third page.
  await backend.set(stations, { status: 500, times: 1 });
  await app.current.getByRole('button', { name: 'Aktualisieren' }).click();
  await expect(app.current).toContainText('Nicht aktualisiert');
  await rows.last().scrollIntoViewIfNeeded();
  await expect(rows).toHaveCount(300);
});

/**
 * From here the nearest station is 22 m away. Tests wait for that text as the sign that the exact
 * position has been used.
 */
const home = { latitude: 51.3387, longitude: 12.366 };

/** What a phone first says of its place: some 400 m off, and it knows that. */
const roughly = ({ latitude, longitude }: typeof home) => ({
  latitude: latitude + 0.0036,
  longitude,
  accuracy: 900,
});

test('a start that finds the device only roughly is put right by its exact position', async ({
  app,
  context,
}) => {
  // Moves the latitude from 51.3387 to 51.3423, and 0.0036° × about 111 km per degree is some 400
  // m. It has to be set before the start so that the first fix is the rough one.
  await context.setGeolocation(roughly(home));
  const rows = await openList(app);
  // Waits for a distance in metres first: a row that has no distance yet would also satisfy the
  // next line, and the rough fix would go untested.
  await expect(rows.first()).toContainText(/\d m/);
  await expect(rows.first()).not.toContainText('22 m');
  await context.setGeolocation(home);
  await expect(rows.first()).toContainText('22 m');
});

for (const way of ['swipes', 'looks at a station'] as const) {
  test(`who ${way} before the device is found sees the nearest stations then`, async ({
    app,
    backend,
    context,
    page,
  }) => {
    // `null` makes the position unavailable, while the permission stays as it is. The list
    // therefore starts without the device and can be moved to it later in the test.
    await context.setGeolocation(null);
    await backend.crowd();
    await backend.set(stations, { delay: 1000 });
    await app.open('quillon', '#/Liste');
    const rows = app.current.getByRole('listitem');
    await expect(rows).toHaveCount(100);
    await expect(app.toast).toContainText('Die aktuelle Position konnte nicht ermittelt werden.');
    if (way === 'swipes') {
      // The wheel turns wherever the mouse is, so the pointer must be over the list before it can
      // scroll.
      await rows.first().hover();
      await page.mouse.wheel(0, 500);
      await expect(rows.first()).not.toBeInViewport();
      await context.setGeolocation(roughly(home));
      // The rough position alone already brings the list back to its top; the exact one that
      // follows only has to correct it.
      await expect(rows.first()).toBeInViewport();
      await context.setGeolocation(home);
    } else {
      await rows.nth(20).getByRole('button', { name: 'Auswählen' }).click();
      await expect(app.current.locator('evse-card').first()).toBeVisible();
      await context.setGeolocation(home);
      // Searched in the whole page, not in the current view, because the details are open at this
      // moment. The list must be up to date before the user returns to it.
      await expect(page.locator('location-row').first()).toContainText('22 m');
      await app.current.getByRole('button', { name: 'Zurück' }).click();
    }
    await expect(rows.first()).toContainText('22 m');
    await expect(rows.first()).toBeInViewport();
    expect(await isSorted(rows)).toBe(true);
    // The message that no position was found has to go once one is found.
    await expect(app.toast).toBeHidden();
  });
}

test('the stations of the last start stay where they are when the device is found there', async ({
  app,
  backend,
  context,
  page,
}) => {
  await backend.crowd();
  await app.open('quillon', '#/Liste');
  const rows = app.current.getByRole('listitem');
  await expect(rows.first()).toContainText('22 m');
  const row = rows.nth(2);
  const distance = row.locator('.distance');
  // Taken with the exact position, as the value the same row must show again at the end.
  const fromHome = (await distance.textContent())!;
  // With no position and responses held back for two seconds, the restarted app has only the
  // stations it stored to show, which leaves time to scroll before anything new arrives.
  await context.setGeolocation(null);
  await backend.set(stations, { delay: 2000 });
  await app.restart();
  await rows.first().hover();
  await page.mouse.wheel(0, 300);
  await expect(rows.first()).not.toBeInViewport();
  // Heading and vertical offset together: the heading would reveal another station in this row,
  // the offset a jump of the list under the user's eyes.
  const look = async () => [await row.getByRole('heading').textContent(), (await row.boundingBox())!.y];
  const before = await look();
  await expect(distance).toBeEmpty();
  await context.setGeolocation(roughly(home));
  await expect(distance).not.toBeEmpty();
  await context.setGeolocation(home);
  await expect(distance).toHaveText(fromHome);
  // Waits until the refresh is over, since comparing earlier could miss a shift that its response
  // causes.
  await expect(button(app.current, 'Aktualisieren')).toHaveAttribute('aria-busy', 'false');
  expect(await look()).toEqual(before);
});

test('a rough report does not take the place of the exact position', async ({ app, context, page }) => {
  const rows = await openList(app);
  await expect(rows.first()).toContainText('22 m');
  // Listening starts before the position changes, and the promise is awaited only afterwards, so
  // the message can't slip by. The text ends with the accuracy that `roughly` reports. Without
  // this wait the refresh could run before the app had heard of the rough position, and the test
  // would prove nothing.
  const isHeard = page.waitForEvent('console', (message) => message.text().endsWith('accuracy 900'));
  await context.setGeolocation(roughly(home));
  await isHeard;
  await button(app.current, 'Aktualisieren').click();
  await expect(button(app.current, 'Aktualisieren')).toHaveAttribute('aria-busy', 'false');
  await expect(rows.first()).toContainText('22 m');
});

test('who allows the position later sees the nearest stations with the next refresh', async ({
  app,
  context,
}) => {
  // Without the permission the start ends in the message about the position. Granting it later is
  // followed by a tap on refresh, which is what the test expects to bring the nearest stations.
  await context.clearPermissions();
  await app.open('quillon', '#/Liste');
  const rows = app.current.getByRole('listitem');
  await expect(app.toast).toContainText('Die aktuelle Position konnte nicht ermittelt werden.');
  await context.grantPermissions(['geolocation']);
  await button(app.current, 'Aktualisieren').click();
  await expect(rows.first()).toContainText('22 m');
});

// Each entry names the rows at which a returning user is taken to the nearest stations; with two
// rows this makes six tests. Without a move nobody is taken there, 400 m away only who was at the
// top, in another town also who was far down. The second place differs by 0.0058° of longitude,
// about 400 m at this latitude.
for (const [way, place, isNearAt] of [
  ['without a move', home, []],
  ['400 m away', { ...home, longitude: 12.3718 }, [0]],
  ['in another town', { latitude: 50.938, longitude: 6.96 }, [0, 250]],
] as const) {
  for (const at of [0, 250]) {
    // `as const` turns the lists into tuples of literals, whose `includes` would not accept an
    // ordinary number; hence the wider type.
    const isNear = (isNearAt as readonly number[]).includes(at);
    const outcome = isNear ? 'sees the nearest stations' : 'finds the rows where they were';
    test(`who comes back ${way} and was at row ${at} ${outcome}`, async ({ app, backend, context, page }) => {
      // The fake clock has to be there before the app sets its timers, or the time that passes
      // later would not reach them.
      await page.clock.install();
      await backend.crowd();
      const rows = await openList(app);
      // Each scroll to the last row loads a further page. For row 250 the loop runs at 100 and
      // 200, so that 300 rows get loaded; for row 0 it does not run at all.
      for (let count = 100; count <= at; count += 100) {
        await expect(rows).toHaveCount(count);
        await rows.last().scrollIntoViewIfNeeded();
      }
      const row = rows.nth(at);
      await row.scrollIntoViewIfNeeded();
      const look = async () => [await row.getByRole('heading').textContent(), (await row.boundingBox())!.y];
      const before = await look();
      const isIdle = () => expect(button(app.current, 'Aktualisieren')).toHaveAttribute('aria-busy', 'false');

      // The rough fix comes with the return after the absence, the exact one while the app is
      // already in view. Both have to leave the row alone if the user is to stay there.
      for (const fix of [roughly(place), place]) {
        // Read before the position changes, so that a different distance afterwards shows that the
        // new fix has arrived. Only then does an unchanged row mean anything.
        const distance = isNear ? '' : await row.locator('.distance').textContent();
        await context.setGeolocation(fix);
        if (fix !== place) await app.lookAway(600);
        if (isNear) continue;
        await expect(row.locator('.distance')).not.toHaveText(distance!);
        await isIdle();
        expect(await look()).toEqual(before);
      }
      if (!isNear) return;
      await expect(rows.first()).toBeInViewport();
      // Asked repeatedly, because the top row can be in view before the new order has arrived.
      await expect.poll(() => isSorted(rows)).toBe(true);
      await expect(rows.first()).toContainText(/\d m/);
    });
  }
}

test('after a long absence the list is that of now, and the user still where they were', async ({
  app,
  backend,
  context,
  page,
}) => {
  await page.clock.install();
  await backend.crowd();
  const rows = await openList(app);
  for (const count of [100, 200]) {
    await expect(rows).toHaveCount(count);
    await rows.last().scrollIntoViewIfNeeded();
  }
  await expect(rows).toHaveCount(300);
  const row = rows.nth(250);
  await row.scrollIntoViewIfNeeded();
  const height = async () => (await row.boundingBox())!.y;
  const before = await height();
  const address = await row.getByRole('heading').textContent();
  const age = app.current.locator('.age');

  await app.lookAway(20);
  // One request for each of the three pages: a short absence asks for nothing new.
  expect(await backend.count(stations)).toBe(3);
  // Offline until the reset below, so the refresh after the long absence fails. The 300 rows have
  // to stay, with a note that they are not up to date.
  await backend.set(stations, { offline: true });
  // No device tells the very same place again.
  await context.setGeolocation({ latitude: 51.3392, longitude: 12.366 });
  await app.lookAway(600);
  await expect(age).toContainText('Nicht aktualisiert');
  await expect(rows).toHaveCount(300);
  await backend.reset(stations);
  // Nobody taps anything here: within a minute the app must try again by itself.
  await page.clock.fastForward(60_000);
  await expect(age).not.toContainText('Nicht aktualisiert');
  await expect(row.getByRole('heading')).toHaveText(address!);
  // The offset may differ by less than two pixels and is asked for repeatedly, as the layout can
  // still settle after the note has gone.
  await expect.poll(async () => Math.abs((await height()) - before)).toBeLessThan(2);
  await expect(rows).toHaveCount(300);

  await context.setGeolocation({ latitude: 50.938, longitude: 6.96 });
  await app.lookAway(600);
  // The `s` flag lets the dot cross line breaks between the town and the distance.
  await expect(rows.first()).toContainText(/Köln.*\d m/s);
});

test('a start after a search leaves that place for the centre, whose list begins at its top', async ({
  app,
  backend,
  context,
  page,
}) => {
  // Without a position the list falls back to the centre, here Leipzig, which is what the restart
  // has to show in place of the searched town.
  await context.clearPermissions();
  await backend.crowd();
  const rows = await openList(app);
  await searchPlace(app, page, 'Markkleeberg');
  await expect(rows.first()).toContainText('Markkleeberg');
  // Keeps the stored Markkleeberg list on screen for two seconds after the restart, long enough to
  // scroll it. Only a scrolled list can show that the new one begins at its top.
  await backend.set(stations, { delay: 2000 });
  await app.restart();
  await app.current.getByText('Liste', { exact: true }).click();
  await expect(rows.first()).toContainText('Markkleeberg');
  await rows.first().hover();
  await page.mouse.wheel(0, 300);
  await expect(rows.first()).not.toBeInViewport();
  await expect(rows.first()).toContainText('Leipzig');
  await expect(rows.first()).toBeInViewport();
});

test('a searched place has its stations listed, whatever arrives late from elsewhere', async ({
  app,
  backend,
  page,
}) => {
  const rows = await openList(app);
  await expect(rows.first()).toContainText('Leipzig');
  // Longer than the test waits, so the request for Würzburg is still open when the next search
  // begins.
  await backend.set(stations, { delay: 60_000 });
  await searchPlace(app, page, 'Würzburg');
  await expect(page.getByText('Standorte in der Nähe von Würzburg')).toBeVisible();
  // The rows of the former place must go at once, or they would stand under the new place's
  // heading.
  await expect(rows).toHaveCount(0);
  await expect(app.toast).toContainText('Die Standorte werden geladen ...');
  await backend.reset(stations);
  // Registered before the search that causes it. The event shows that the app cancels the outdated
  // request, so a late response for Würzburg can't replace the stations of Köln.
  const dropped = page.waitForEvent('requestfailed', (request) => request.url().includes(stations));
  await searchPlace(app, page, 'Köln');
  await dropped;
  await expect(rows.first()).toContainText('Köln');
  await expect(app.toast).toBeHidden();

  // Fails one lookup of the place itself, not of its stations. The list must then keep the heading
  // of the last place that was found.
  await page.route('**/maps/api/geocode?*', (route) => route.abort(), { times: 1 });
  await searchPlace(app, page, 'Würzburg');
  await expect(app.toast).toContainText('Der Server ist gerade nicht erreichbar.');
  await expect(page.getByText('Standorte in der Nähe von Köln')).toBeVisible();

  await page.getByRole('button', { name: 'Suche beenden' }).click();
  await expect(rows.first()).toContainText('Leipzig');
  await expect(page.getByRole('searchbox')).toBeHidden();
});

test('a message about one search is gone with the next', async ({ app, page }) => {
  // Nothing goes by itself here: only what somebody takes away.
  await page.addInitScript(() => {
    // Keeps the original under a local name. Otherwise the replacement would call itself without
    // end.
    const { setTimeout } = globalThis;
    Object.assign(globalThis, {
      setTimeout: (work: () => void, delay = 0) => (delay < 3000 ? setTimeout(work, delay) : 0),
    });
  });
  const rows = await openList(app);
  await app.current.getByRole('button', { name: 'Suche' }).click();
  await page.getByRole('searchbox', { name: 'Suche' }).fill('Nirgendwo');
  await page.keyboard.press('Enter');
  await expect(app.toast).toContainText('Zu Ihrer Suche konnte leider keine Adresse ermittelt werden.');
  await searchPlace(app, page, 'Köln');
  await expect(rows.first()).toContainText('Köln');
  await expect(app.toast).toBeHidden();
});

for (const [title, hasTouch, shown] of [
  ['at a desk, whoever corrects a mistyped place types on', false, 'Köln'],
  ['on a phone, the keyboard lies over no message about a search', true, 'Nirgendwo'],
] as const) {
  // `test.use` holds for the enclosing group, so each case needs one of its own to have its own
  // `hasTouch`.
  test.describe(() => {
    test.use({ hasTouch });
    test(title, async ({ app, page }) => {
      await app.open();
      await app.current.getByRole('button', { name: 'Suche' }).click();
      const field = page.getByRole('searchbox', { name: 'Suche' });
      await expect(field).toBeFocused();
      await page.keyboard.type('Nirgendwo');
      await page.keyboard.press('Enter');
      await expect(app.toast).toContainText('Zu Ihrer Suche konnte leider keine Adresse ermittelt werden.');
      // Typed without tapping the field again. At a desk it still has the focus, so the new text
      // replaces the old; with touch it must have lost it, so the keys go nowhere and "Nirgendwo"
      // remains.
      await page.keyboard.press('ControlOrMeta+a');
      await page.keyboard.type('Köln');
      await expect(field).toHaveValue(shown);
    });
  });
}

for (const [width, height] of [
  [360, 340],
  [852, 200],
]) {
  test(`every suggested place can be reached above a keyboard that leaves ${width} × ${height}`, async ({
    app,
    page,
  }) => {
    await app.open();
    await app.current.getByRole('button', { name: 'Suche' }).click();
    // The browser under test brings up no on-screen keyboard, so the smaller viewport stands for
    // the space it leaves. It shrinks once the search is open, as on a real device.
    await page.setViewportSize({ width, height });
    await page.getByRole('searchbox').fill('S');
    const places = page.locator('place-suggestions').getByRole('button');
    await expect(places).toHaveCount(5);
    // A trial click checks that the button can be reached and hit but doesn't press it. A real one
    // would close the suggestions before the last could be tried.
    await places.first().click({ trial: true });
    await places.last().click();
    await expect(places).toHaveCount(0);
  });
}

test('whoever has left the map service off learns why no place is found', async ({ app, page }) => {
  // Stored before the app starts and reads it, and as text, since `localStorage` holds strings
  // only.
  await page.addInitScript(() => (localStorage['quillon_consent_google'] = 'false'));
  await app.open('quillon', '#/location');
  await app.current.getByRole('button', { name: 'Suche' }).click();
  await expect(app.current).toContainText('schalten Sie sie im Menü unter „Einstellungen“ ein');
});

test('a list without a position moves to the device as soon as it is found', async ({ app, context }) => {
  await context.setGeolocation(null);
  const rows = await openList(app);
  await expect(rows.first()).toContainText('Leipzig');
  // No distance is shown while the position is unknown, though the stations are already there.
  await expect(rows.first().locator('.distance')).toBeEmpty();
  expect(await app.barriers()).toEqual([]);
  await context.setGeolocation({ latitude: 50.938, longitude: 6.96 });
  await expect(rows.first()).toContainText(/Köln.*\d m/s);
});

test('a start with the list takes the response to its early request, and a reload sends a new one', async ({
  app,
  backend,
  context,
}) => {
  await context.setGeolocation(null);
  await backend.crowd();
  await app.open('quillon', '#/Liste');
  const requests = () => backend.count(stations);
  await expect(app.current.getByRole('listitem')).toHaveCount(100);
  // One request for a complete first page: the list must use the response to the early request
  // instead of asking a second time.
  expect(await requests()).toBe(1);
  await app.current.getByRole('button', { name: 'Aktualisieren' }).click();
  await expect.poll(requests).toBe(2);
});

test('the list tells apart what is not loaded, what was known last and what does not exist', async ({
  app,
  backend,
  page,
}) => {
  await backend.crowd();
  // Without `times` the fault lasts until the reset, so an attempt the app makes by itself fails
  // as well and the message stays.
  await backend.set(stations, { status: 500 });
  const rows = await openList(app);
  await expect(app.current.getByText('Leider konnten die Standorte nicht geladen werden.')).toBeVisible();
  expect(await app.barriers()).toEqual([]);
  await backend.reset(stations);
  await app.current.getByRole('button', { name: 'Erneut versuchen' }).click();
  await expect(rows).toHaveCount(100);

  // Now stations are stored from the successful load, so the same kind of failure must show them
  // with a note instead of the error.
  await backend.set(stations, { offline: true });
  await page.reload();
  await app.current.getByText('Liste', { exact: true }).click();
  await expect(rows).toHaveCount(100);
  await expect(app.current.getByText('Nicht aktualisiert, letzter bekannter Stand:')).toBeVisible();

  // The app may try again by itself just now: a tap on the button that loads could come too late.
  await backend.set(stations, { body: '{"data":[]}' });
  await page.reload();
  await app.current.getByText('Liste', { exact: true }).click();
  // An empty but successful response is an answer, not a failure: it replaces the stored stations
  // with a hint to sign in.
  await expect(app.current.getByText('Ggfs. müssen Sie sich einloggen')).toBeVisible();
});

test('a visitor keeps the stored stations who can’t sign in and only looks at the registration', async ({
  app,
  backend,
  page,
}) => {
  const rows = await openList(app);
  await expect(rows.first()).toBeVisible();
  await backend.set('getContractAuthorizationToken', { offline: true });
  await app.signIn('fahrer');
  await expect(app.toast).toContainText('nicht erreichbar');
  await app.goTo('#/account/register');
  await expect(app.title('Registrierung')).toBeVisible();

  await backend.set(stations, { offline: true });
  // Going from one hash to another would keep the document and its memory. The blank page in
  // between forces a real start, in which the stations can only come from storage.
  await page.goto('about:blank');
  await page.goto('/#/Liste');
  await expect(app.current.getByText('Nicht aktualisiert, letzter bekannter Stand:')).toBeVisible();
  await expect(app.current.getByRole('listitem').first()).toBeVisible();
});

test('a filter takes effect at once and for the next time, until it is reset', async ({ app, page }) => {
  await page.clock.install();
  const rows = await openList(app);
  await expect(rows.first()).toContainText('Ladestraße 1');
  const open = () => app.current.getByRole('button', { name: 'Filter' }).click();
  await open();
  const filter = page.locator('location-filter');
  await expect(filter).toBeVisible();
  expect(await app.barriers()).toEqual([]);

  // Both switches bear the same name, so they are told apart by their order: AC, then DC. `all`
  // does not wait, which is why the filter has to be visible first.
  const [ac, dc] = await filter.getByRole('switch', { name: 'Alle an-/abwählen' }).all();
  await ac.click();
  await expect(filter.getByRole('switch', { name: 'Schuko-Steckdose' })).not.toBeChecked();
  await expect(dc).toBeChecked();
  // With both groups off nothing can match, and the list says so. Switching DC on again leaves the
  // fast chargers for the slider.
  await dc.click();
  await expect(page.getByText('Leider sind derzeit keine Ladepunkte')).toBeVisible();
  await dc.click();
  const lower = filter.getByRole('slider', { name: 'Ladeleistung ab' });
  for (let step = 0; step < 5; step++) await lower.press('ArrowRight');
  await expect(lower).toHaveAttribute('aria-valuetext', '150 kW');
  await expect(filter.getByText('150 - 350+ kW')).toBeVisible();
  await expect(page.getByText('Leider sind derzeit keine Ladepunkte')).toBeHidden();

  // The choice is stored once nothing has changed for a second.
  await page.clock.runFor(1000);
  await app.restart();
  await app.current.getByText('Liste', { exact: true }).click();
  const slow = rows.locator('location-row').filter({ hasNotText: 'CCS' });
  // Has to come before the count of zero, which a list still without rows would satisfy too.
  await expect(rows.first()).toContainText('CCS');
  await expect(slow).toHaveCount(0);
  await app.current.getByRole('button', { name: 'Filter, aktiv' }).click();
  await filter.getByRole('button', { name: 'Zurücksetzen' }).click();
  await filter.getByRole('button', { name: 'Schließen' }).click();
  await expect(slow.first()).toBeVisible();
});

test('what the filter hides is no reason to stop looking', async ({ app, backend, page }) => {
  await backend.crowd();
  // Takes the stations with a COMBO plug out of the first page and passes the rest on. Once AC is
  // switched off nothing of that page is left, so a CCS row can only come from a later page that
  // the list loads of its own accord.
  await page.route(/Details\?offset=0/, async (route) => {
    const response = await route.fetch();
    const { data } = (await response.json()) as { data: object[] };
    const slow = data.filter((location) => !JSON.stringify(location).includes('COMBO'));
    await route.fulfill({ response, json: { success: true, data: slow } });
  });
  const rows = await openList(app);
  await expect(rows.first()).toContainText('Typ2');
  await app.current.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('switch', { name: 'Alle an-/abwählen' }).first().click();
  // Everything but the open filter is hidden from assistive technologies.
  await expect(app.current.locator('location-row').first()).toContainText('CCS');
});

test('favourites show what holds now, and only those go that exist no more', async ({
  app,
  backend,
  page,
}) => {
  await page.clock.install();
  await app.open();
  for (const id of [1, 8]) {
    await app.goTo(`#/location/details/DE/QUI/${id}`);
    const card = app.current.locator('evse-card').filter({ hasText: `E${id}*1` });
    await card.getByRole('button', { name: 'Favorit' }).click();
    // Waits until the favourite has been taken on before the next navigation leaves the card.
    await expect(card.getByRole('button', { name: 'Favorit' })).toHaveAttribute('aria-pressed', 'true');
  }
  await backend.setStatus(examples.free, 'CHARGING');
  await app.goTo('#/favorites');
  const cards = app.current.locator('evse-card');
  // A list of patterns demands exactly as many cards, in this order: the charging point that is in
  // use and the faulty one both stay.
  await expect(cards).toContainText([/E1\*1.*Aktiver Ladevorgang/s, /E8\*1.*Fehlerhaft/s]);
  expect(await app.barriers()).toEqual([]);

  await backend.setStatus(examples.free);
  await backend.set(stations, { offline: true });
  await app.lookAway(600);
  await expect(app.current.getByText('Nicht alle Favoriten konnten geladen werden.')).toBeVisible();
  await backend.reset(stations);
  await page.clock.fastForward(60_000);
  await expect(cards.first()).toContainText('Verfügbar');
  await expect(app.current.getByText('Nicht alle Favoriten konnten geladen werden.')).toBeHidden();

  await backend.set(stations, { status: 500 });
  await page.reload();
  await expect(app.current.getByText('Nicht alle Favoriten konnten geladen werden.')).toBeVisible();
  // Failed requests say nothing about whether a favourite exists, so the list must not claim to be
  // empty.
  await expect(app.current.getByText('Sie haben noch keine Favoriten erfasst.')).toBeHidden();
  // One request learns successfully that there is nothing, and the others get the regular response
  // again. So one card of two goes, whereas the errors before had removed none.
  await backend.set(stations, { body: '{"success":true,"data":[]}', times: 1 });
  await app.current.getByRole('button', { name: 'Erneut versuchen' }).click();
  await expect(cards).toHaveCount(1);
  await cards.getByRole('button', { name: 'Favorit' }).click();
  await expect(app.current.getByText('Sie haben noch keine Favoriten erfasst.')).toBeVisible();
});

test.describe('at the southern harbour', () => {
  test.use({ geolocation: { latitude: 53.5, longitude: 10 } });

  test('the nearest provider comes first', async ({ app, page }) => {
    // The farther provider is stored as the active one, so its place in the list must come from
    // the distance alone.
    await page.addInitScript(() => (localStorage['activeClientId'] = 'standortpartner-nordhafen'));
    await app.open('standortpartner-hafenwerke', '#/settings', {
      fields: {
        'standortpartner-nordhafen': { mapCenter: { lat: 54.3, lng: 10 } },
        'standortpartner-suedhafen': { mapCenter: { lat: 53.51, lng: 10 } },
      },
    });
    // From latitude 53.5 it is 0.01° to 53.51, about 1.1 km, and 0.8° to 54.3, about 89.1 km. The
    // other two entries only need to show some distance.
    await expect(app.current.locator('ion-item')).toHaveText([
      /Südhafen\s*1.1 km/,
      /Nordhafen\s*89.1 km/,
      /km/,
      /km/,
    ]);
  });
});
