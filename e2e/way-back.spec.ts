/*
 * Walks the app with the browser's own Back and Forward and checks that one press undoes one thing
 * the user did. Most tests start through `enter`, which puts a foreign page below the app in the
 * history, and end by pressing Back onto that page, so a surplus step left by the app makes them
 * fail. Between those ends they open pages and layers by hand or through the table `ways`, whose
 * functions return a locator for what they opened. The rows of `places` combine these names into
 * further tests at the end. `goBackTo` carries the longer walks, waiting for one title before it
 * presses again.
 */
import type { Locator, Page } from '@playwright/test';
import { type App, button, expect, test, topOf } from './app.ts';

/** What the user has read before the app. */
const website = /manifest\.json$/;

/**
 * Loads the manifest before the app, so that the history holds an entry outside it. Tests that end
 * with a check for `website` need this start: without the entry, the last Back would have nowhere
 * known to land. The remaining arguments go to `app.open` unchanged.
 */
async function enter(app: App, page: Page, ...start: Parameters<App['open']>): Promise<void> {
  await page.goto('/manifest.json');
  await app.open(...start);
}

/** Goes on to the first station of a list, or to the first charging point of a station. */
const selectFirst = (app: App) =>
  app.current
    .getByRole('button', { name: /^Auswählen/ })
    .first()
    .click();

/** Goes on from the list to the details of a station. */
async function openStation(app: App): Promise<void> {
  await selectFirst(app);
  // Waits until the details are there, because `selectFirst` works on whatever page is current. A
  // second call made too early could still hit the list.
  await expect(app.title('Standort-Details')).toBeVisible();
}

/** Each press of Back shows the next of these pages. */
async function goBackTo(app: App, page: Page, ...titles: readonly string[]): Promise<void> {
  // The titles begin with the page after the first press, not with the present one: 'Feedback',
  // 'Ladestationen' means two presses. Waiting for a title before the next press keeps the steps
  // apart; quick presses have a test of their own.
  for (const title of titles) {
    await page.goBack();
    await expect(app.title(title)).toBeVisible();
  }
}

/**
 * One generated test in the last block: `name` becomes its title, `start` is spread into `enter`,
 * and `open` returns the locator that must be visible before Back and hidden after it.
 */
type Layer = readonly [
  name: string,
  start: Parameters<App['open']>,
  open: (user: { readonly app: App; readonly page: Page }) => Promise<Locator>,
];

test('Back takes away what lies on top, and leaves from the first page', async ({ app, page }) => {
  await enter(app, page, 'quillon', '#/Liste');
  await openStation(app);
  await button(app.current, 'Aktionen').click();
  const menu = page.locator('floating-actions dialog');
  await expect(menu).toBeVisible();
  // The sheet counts as a step of its own, so this press must close it and leave the details where
  // they are.
  await page.goBack();
  await expect(menu).toBeHidden();
  // Opens the sheet a second time, which also shows that closing it by Back has left it usable.
  // The report is reached through the sheet, yet one press must lead from the report to the bare
  // details.
  await button(app.current, 'Aktionen').click();
  await menu.getByRole('button', { name: 'Störung melden' }).click();
  const report = page.locator('ion-modal');
  await expect(report).toBeVisible();
  await page.goBack();
  await expect(report).toBeHidden();
  // Two presses have gone to layers by now, and the URL must still be that of the station. The
  // next press is the first to change the page.
  await expect(page).toHaveURL(/#\/location\/details\//);
  await page.goBack();
  await expect(app.title('Ladestationen')).toBeVisible();
  await expect(page).toHaveURL(/#\/Liste$/);

  await app.openMenu();
  await page.goBack();
  await expect(page.locator('side-menu')).toBeHidden();
  await page.goBack();
  await expect(page).toHaveURL(website);
  // Coming back from outside must show the list again, although the app was left in between.
  await page.goForward();
  await expect(app.title('Ladestationen')).toBeVisible();
});

test('Back leads from a form within a modal to the page before it, with all that was typed', async ({
  app,
  page,
}) => {
  await enter(app, page);
  const modal = await app.openSignIn();
  await modal.getByLabel('E-Mail-Adresse').fill('mara@demo.example');
  await button(modal, 'Passwort vergessen?').click();
  await expect(button(topOf(page), 'Abschicken')).toBeVisible();
  await page.goBack();
  // `topOf` is evaluated anew here and may point at another layer than before. `toBeHidden` also
  // passes when nothing matches, so it fits both a hidden form and a removed one.
  await expect(button(topOf(page), 'Abschicken')).toBeHidden();
  // The typed address proves that the sign-in below was kept while the other form lay over it. A
  // modal built anew would have an empty field.
  await expect(modal.getByLabel('E-Mail-Adresse')).toHaveValue('mara@demo.example');
  await page.goBack();
  await expect(modal).toBeHidden();
  // Forward leads towards the closed modal, but must not leave behind a step that shows nothing: a
  // single Back afterwards has to reach the website.
  await page.goForward();
  await expect(app.title('Ladestationen')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(website);
});

test('several quick presses go back several pages, also after a reload in their midst', async ({
  app,
  page,
}) => {
  await enter(app, page, 'quillon', '#/Liste');
  await openStation(app);
  await selectFirst(app);
  await expect(app.title('Jetzt laden')).toBeVisible();
  // The reload drops whatever the running app remembers, so the two pages below must be found
  // again from what outlasts it.
  await page.reload();
  await expect(app.title('Jetzt laden')).toBeVisible();
  // Runs the presses inside the page, as `page.goBack` would wait for the first navigation. The
  // second press comes 50 ms after the first, probably before that step is finished. From the
  // third page, two presses must end at the first, the list. `evaluate` doesn't wait for the
  // timer; the check for the title does.
  await page.evaluate(() => {
    history.back();
    setTimeout(() => history.back(), 50);
  });
  await expect(app.title('Ladestationen')).toBeVisible();
  await expect(page).toHaveURL(/#\/Liste$/);
  await page.goBack();
  await expect(page).toHaveURL(website);
});

test('a pasted link is a step like any other, with the page below its own', async ({ app, page }) => {
  await enter(app, page, 'quillon', '#/evse/DE*QUI*E1*1');
  await expect(app.title('Jetzt laden')).toBeVisible();
  await app.goTo('#/favorites');
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await app.goTo('#/location/details/DE/QUI/1');
  await expect(app.title('Standort-Details')).toBeVisible();
  // The history read from below is Ladestationen, Jetzt laden, Meine Favoriten, Ladestationen,
  // Standort-Details. The links to the charging point and to the station have each brought the
  // list as the page beneath them, while the one to the favourites has brought none. Four presses
  // therefore pass the list twice.
  await goBackTo(app, page, 'Ladestationen', 'Meine Favoriten', 'Jetzt laden', 'Ladestationen');
  await page.goBack();
  await expect(page).toHaveURL(website);
});

test('at a desk, neither the menu nor a link lets Back forget the station that was chosen on the map', async ({
  app,
  page,
}) => {
  // Replaces the phone size of the configuration, 390 by 844, for this test. It must come before
  // `enter`, so that the app starts with the wide layout.
  await page.setViewportSize({ width: 1280, height: 800 });
  await enter(app, page);
  // `ways` is declared further down as a constant. That works because test bodies run after the
  // whole module has been evaluated; using it at the top level here would throw.
  const panel = await ways['the panel of a station']({ app, page });
  await expect(panel).toBeVisible();
  // A page that is made anew lacks it.
  await app.current.evaluate((element) => element.setAttribute('title', 'as it was left'));
  // Checks both the marked element and the panel, since the same page element could have stayed
  // while its panel was lost.
  const isAsLeft = async () => {
    await expect(app.current).toHaveAttribute('title', 'as it was left');
    await expect(panel).toBeVisible();
  };

  // Holds back a response that the favourites need, so that Back arrives after the URL has changed
  // but before the page can show. The response is released after the press, and coming late it
  // must not replace the map or its panel.
  const letCome = await app.holdResponse('location-favorites-');
  await button(page.locator('side-menu'), 'Favoriten').click();
  await expect(page).toHaveURL(/#\/favorites$/);
  await page.goBack();
  await expect(page).toHaveURL(/\/$/);
  letCome();
  await isAsLeft();

  await app.goTo('#/location/details/DE/QUI/1');
  await expect(app.title('Standort-Details')).toBeVisible();
  await page.goBack();
  await isAsLeft();

  // The buttons of the current page include those of the open panel, so this goes on from the
  // panel to the details of its station.
  await selectFirst(app);
  await expect(app.title('Standort-Details')).toBeVisible();
  await button(page.locator('side-menu'), 'Favoriten').click();
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await goBackTo(app, page, 'Standort-Details');
  // The panel is gone by now, and its place in the history leads on.
  await page.goForward();
  await expect(app.title('Meine Favoriten')).toBeVisible();
  // One press leads from the details to the map, although the panel once had a step between them.
  // The same holds for the single Forward that follows: a place in the history with nothing to
  // show must not cost a press.
  await goBackTo(app, page, 'Standort-Details', 'Ladestationen');
  await page.goForward();
  await expect(app.title('Standort-Details')).toBeVisible();
  await page.goForward();
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await goBackTo(app, page, 'Standort-Details', 'Ladestationen');
  await page.goBack();
  await expect(page).toHaveURL(website);
});

test('Back leads on through what the release before has left in the history', async ({ app, page }) => {
  await enter(app, page, 'quillon', '#/Liste');
  // Writes three entries in the shape `step`, `below`, `pages`, `user`. The first replaces the
  // current entry, so the history becomes website, list, feedback, favourites, with no extra step
  // in between. Neither `pushState` nor `replaceState` fires `popstate` or `hashchange`, so the
  // app meets these entries at the reload.
  await page.evaluate(() => {
    const leave = (how: 'pushState' | 'replaceState', step: number, page: string, link: string) =>
      history[how]({ step, below: step, pages: [{ page, parameters: {} }], user: 1 }, '', link);
    leave('replaceState', 0, 'charging-list-location', '#/Liste');
    leave('pushState', 1, 'feedback-component', '#/feedback');
    leave('pushState', 2, 'location-favorites', '#/favorites');
  });
  await page.reload();
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await goBackTo(app, page, 'Feedback', 'Ladestationen');
  await page.goBack();
  await expect(page).toHaveURL(website);
});

test('Back leads through what was chosen in the menu, and Forward there again', async ({ app, page }) => {
  // At a desk the menu is always in sight.
  await page.setViewportSize({ width: 1280, height: 800 });
  await enter(app, page, 'quillon', '#/Liste', { user: 'fahrer' });
  await openStation(app);
  for (const [entry, title] of [
    ['Favoriten', 'Meine Favoriten'],
    ['Nutzerkonto', 'Nutzerkonto'],
  ]) {
    await button(page.locator('side-menu'), entry).click();
    await expect(app.title(title)).toBeVisible();
  }
  await goBackTo(app, page, 'Meine Favoriten', 'Standort-Details', 'Ladestationen');
  await expect(page).toHaveURL(/#\/Liste$/);
  for (const title of ['Standort-Details', 'Meine Favoriten']) {
    await page.goForward();
    await expect(app.title(title)).toBeVisible();
  }
  // Reloads in the middle of the history, with two pages below and one ahead. Both directions must
  // still work afterwards, which the Forward and the three presses of Back check.
  await page.reload();
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await page.goForward();
  await expect(app.title('Nutzerkonto')).toBeVisible();
  await goBackTo(app, page, 'Meine Favoriten', 'Standort-Details', 'Ladestationen');
  await page.goBack();
  await expect(page).toHaveURL(website);
});

test('Back leads to each page of the menu, also without a link or to another text', async ({ app, page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await enter(app, page, 'sonnfeld', '#/Liste');
  // Pairs of the menu's entry and the title of its page, which may differ, as with Datenschutz.
  // Four choices make four steps, so the way back names the first three titles in reverse and then
  // the list.
  for (const [entry, title] of [
    ['AGB', 'AGB'],
    ['Datenschutz', 'Datenschutzerklärung'],
    ['Impressum', 'Impressum'],
    ['Favoriten', 'Meine Favoriten'],
  ]) {
    await button(page.locator('side-menu'), entry).click();
    await expect(app.title(title)).toBeVisible();
  }
  await goBackTo(app, page, 'Impressum', 'Datenschutzerklärung', 'AGB', 'Ladestationen');
});

test('a reset link in a running app stays as it was sent', async ({ app, page }) => {
  await enter(app, page, 'quillon', '#/Liste');
  // The link contains characters that decoding and encoding anew could change, such as `%40` into
  // `@`. The comparison at the end is therefore made with the raw hash, after a reload and a
  // return by Back.
  const link = '#/resetPassword/hash/mara%40demo.example/to/k+en=';
  await app.goTo(link);
  await expect(app.title('Passwort zurücksetzen')).toBeVisible();
  await page.reload();
  await expect(app.title('Passwort zurücksetzen')).toBeVisible();
  await (await app.openMenu()).getByRole('button', { name: 'Favoriten' }).click();
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await goBackTo(app, page, 'Passwort zurücksetzen');
  expect(new URL(page.url()).hash).toBe(link);
  await goBackTo(app, page, 'Ladestationen');
});

test('a sign-out begins anew also after more steps than the browser keeps', async ({ app, page }) => {
  await enter(app, page, 'quillon', '', { user: 'fahrer' });
  // Chromium keeps 50 entries for a tab, so 60 steps push out the oldest, the website among them.
  // The listener is set before the hash changes and awaited after it, which keeps the steps from
  // merging. Even steps go to the feedback and odd ones to the favourites, so step 59, the last,
  // ends at the favourites.
  await page.evaluate(async () => {
    for (let step = 0; step < 60; step++) {
      const { promise, resolve } = Promise.withResolvers();
      addEventListener('popstate', resolve, { once: true });
      location.hash = step % 2 ? '#/favorites' : '#/feedback';
      await promise;
    }
  });
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await app.signOut();
  await expect(page).toHaveURL(/#\/location$/);
  await (await app.openMenu()).getByRole('button', { name: 'Favoriten' }).click();
  await expect(app.title('Meine Favoriten')).toBeVisible();
  // One press from the favourites must reach the new first page, not one of the 60 steps made
  // before the sign-out.
  await goBackTo(app, page, 'Ladestationen');
});

test('no way leads to the pages of somebody who has signed out', async ({ app, page }) => {
  await enter(app, page, 'quillon', '#/transaction/history', { user: 'fahrer' });
  await (await app.openMenu()).getByRole('button', { name: 'Favoriten' }).click();
  await app.signOut();
  // Takes the heading from the page itself, so the test doesn't depend on which page follows a
  // sign-out. It must be read before the moves, which are all compared with it.
  const title = (await app.current.getByRole('heading', { level: 1 }).textContent())!.trim();
  await page.goForward();
  await expect(app.title(title)).toBeVisible();
  // Two pages were visited while signed in, and yet a single Back leaves the app: neither of them
  // may remain below the new first page.
  await page.goBack();
  await expect(page).toHaveURL(website);
  await page.goForward();
  await expect(app.title(title)).toBeVisible();
});

test('a reload shows nothing else under the same URL', async ({ app, page }) => {
  await enter(app, page, 'lumaro-demo-employer', '#/employees', { user: 'arbeitgeber' });
  await app.current.locator('employee-card').first().getByRole('button').click();
  await button(app.current, 'Aktionen').click();
  await button(app.current, 'Zugriffsschlüssel bearbeiten').click();
  await expect(app.title('Zugriffsschlüssel')).toBeVisible();
  await page.reload();
  // The page for the access keys isn't restored; the list of employees stands in its place. The
  // steps that led there are gone too, as the next press leaves the app.
  await expect(app.title('Arbeitnehmer')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(website);
});

test('no press is lost on a menu that still opens, or that has gone with its page', async ({ app, page }) => {
  // The configuration asks for reduced motion, which spares tests the transitions. Here they are
  // wanted, so that Back can meet a menu that is still moving.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await enter(app, page, 'quillon', '#/Liste');
  await app.openMenu();
  await page.goBack();
  await expect(page.locator('side-menu')).toBeHidden();
  await openStation(app);
  await button(app.current, 'Aktionen').click();
  // Follows a link while the sheet of actions is open. The sheet goes with its page, so the next
  // Back must lead to the details and not be spent on closing something that no longer shows.
  await app.goTo('#/favorites');
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await goBackTo(app, page, 'Standort-Details', 'Ladestationen');
  await page.goBack();
  await expect(page).toHaveURL(website);
});

test('a page that has left stays out of sight while the next one leaves', async ({ app, page }) => {
  await app.open('quillon', '#/Liste');
  await openStation(app);
  await selectFirst(app);
  await expect(app.title('Jetzt laden')).toBeVisible();
  await app.freezeTransitions();
  const [order, station] = ['evse-transaction-overview', 'location-details-overview'].map((name) =>
    page.locator(name),
  );
  // With transitions frozen, the first page is still leaving when the second press comes, so both
  // carry the class `leaves` at the same time.
  for (const left of [order, station]) {
    await page.goBack();
    await expect(left).toContainClass('leaves');
  }
  // Ends the transition of the order page alone. It must then be hidden although the station's
  // page above the list is still in the middle of its own.
  await order.evaluate((element) => element.getAnimations()[0].finish());
  await expect(order).toBeHidden();
  await expect(station).toBeVisible();
});

test('no way leads to an order that was sent', async ({ app, backend, page }) => {
  await enter(app, page, 'quillon', '', { user: 'fahrer' });
  // Opens the panel and then, from it, the station. The order matters, as the second way needs a
  // button that the first has brought into view.
  for (const way of ['the panel of a station', 'a station'])
    await expect(await ways[way]({ app, page })).toBeVisible();
  await selectFirst(app);
  await expect(app.title('Jetzt laden')).toBeVisible();
  const letCome = await app.holdResponse('startEmobilityTransaction');
  await button(app.current, 'Kostenpflichtig starten').click();
  await expect(page.locator('ion-loading')).toBeVisible();
  // Leaves for the favourites while the order is still unanswered. Once the answer is released,
  // the page about its outcome must show nonetheless.
  await app.goTo('#/favorites');
  letCome();
  await expect(app.title('Vorgang starten')).toBeVisible();
  // Goes both ways and reloads once. Whatever a move does, the station or the outcome must show,
  // and not the charging point with its button to start. `as const` keeps the names narrow enough
  // to index `page`.
  for (const way of ['goForward', 'goBack', 'goForward', 'goForward', 'reload', 'goForward'] as const) {
    await page[way]();
    await expect(app.title('Standort-Details').or(app.title('Vorgang starten'))).toBeVisible();
  }
  // Counts at the backend, since a repeated order might not be visible on the page.
  expect(await backend.count('startEmobilityTransaction')).toBe(1);
});

test('a link closes what was about the page before it', async ({ app, page }) => {
  await app.open('quillon', '#/Liste');
  await app.openSignIn();
  await button(topOf(page), 'Passwort vergessen?').click();
  await expect(button(topOf(page), 'Abschicken')).toBeVisible();
  await app.goTo('#/resetPassword/hash/mara%40demo.example/to/ken');
  // Counts the modals instead of checking for visibility, so none may remain in the document, not
  // even a hidden one. One Back then reaches the list, without stops at the two closed layers.
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await expect(app.title('Passwort zurücksetzen')).toBeVisible();
  await goBackTo(app, page, 'Ladestationen');
});

test('whoever the server no longer knows stays at the charging point, and nowhere else', async ({
  app,
  backend,
  page,
}) => {
  const notice = 'Sie wurden aus Sicherheitsgründen abgemeldet.';
  await enter(app, page, 'quillon', '#/evse/DE*QUI*E1*1', { user: 'fahrer' });
  await expect(button(app.current, 'Kostenpflichtig starten')).toBeVisible();
  // The next order is answered with 401, as if the login had ended on the server. The page stays
  // because it needs no login, and its button changes from starting to signing in.
  await backend.set('startEmobilityTransaction', { status: 401 });
  await button(app.current, 'Kostenpflichtig starten').click();
  await expect(app.toast).toContainText(notice);
  await expect(button(app.current, 'Anmelden')).toBeVisible();
  await expect(app.title('Jetzt laden')).toBeVisible();
  await goBackTo(app, page, 'Ladestationen');
  await page.goBack();
  await expect(page).toHaveURL(website);

  await backend.set('getEmobilityTransactions', { status: 401 });
  // These pages need a login, so they can't stay once it is refused, and the list takes their
  // place. The user is signed in anew for both links, because the refusal ends the login.
  for (const link of ['#/transaction/history', '#/account/edit']) {
    await app.open('quillon', link, { user: 'fahrer' });
    await expect(app.toast).toContainText(notice);
    await expect(app.title('Ladestationen')).toBeVisible();
  }
});

test('a login that has run out leaves the start screen alone', async ({ app, backend, page }) => {
  await app.open('quillon', '', { user: 'fahrer' });
  await (await app.openMenu()).getByRole('button', { name: 'Einstellungen' }).click();
  await page.getByRole('button', { name: 'Startbildschirm' }).press('Enter');
  await page.getByRole('radio', { name: 'Favoriten' }).click();
  await button(page.getByRole('alertdialog'), 'OK').click();
  await expect(page.locator('user-settings')).toContainText('Favoriten');
  await backend.set('getEmobilityTransactions', { status: 401 });
  // Passing through a blank page makes the next load a real start of the app. The address then has
  // no link, so the chosen start screen decides, and it must still do so after the login is
  // refused.
  await page.goto('about:blank');
  await page.goto('/');
  await expect(app.toast).toContainText('Sie wurden aus Sicherheitsgründen abgemeldet.');
  await expect(app.title('Meine Favoriten')).toBeVisible();
});

/** What can be opened, and shows then. */
const ways: Record<string, (user: { readonly app: App; readonly page: Page }) => Promise<Locator>> = {
  'the menu': ({ app }) => app.openMenu(),
  'the filter': async ({ app, page }) => {
    await button(app.current, 'Filter').click();
    return page.locator('location-filter');
  },
  'the search for a place': async ({ app }) => {
    await button(app.current, 'Suche').click();
    return app.current.getByRole('search');
  },
  'the sign-in': ({ app }) => app.openSignIn(),
  'the list': async ({ app }) => {
    await app.current.getByText('Liste').click();
    return app.current.locator('charging-list-location');
  },
  'a station': async ({ app }) => {
    await selectFirst(app);
    return app.title('Standort-Details');
  },
  'the panel of a station': async ({ app }) => {
    await app.current
      .locator('#stations-map')
      .getByRole('button', { name: /^Ladestraße 1:/ })
      .click();
    // Points at the content of the panel, not at its container: an empty container gives no match
    // and counts as hidden.
    return app.current.locator('#map-location-panel > *').first();
  },
  'a sheet of actions': async ({ app, page }) => {
    await button(app.current, 'Aktionen').click();
    return page.locator('floating-actions dialog');
  },
  'a report': async ({ app, page }) => {
    // Passes through the sheet of actions, but what is returned is the report, and one press of
    // Back has to take it away.
    await button(app.current, 'Aktionen').click();
    await button(page.locator('floating-actions dialog'), 'Störung melden').click();
    return page.locator('disturbance-report');
  },
};

/**
 * These names, like those in `places`, must be keys of `ways`. Its type accepts any string as a
 * key, so a misspelt name shows up when its test runs, not when it is compiled.
 */
const overAnyPage = ['the menu', 'the sign-in'];

/** What shows, how the user gets there, and what can be opened over it. */
const places: readonly (readonly [
  name: string,
  link: string,
  reach: readonly string[],
  opened: readonly string[],
])[] = [
  ['the list', '', ['the list'], [...overAnyPage, 'the filter', 'the search for a place', 'a station']],
  ['the map', '', [], [...overAnyPage, 'the filter', 'the search for a place', 'the panel of a station']],
  [
    'the panel of a station on the map',
    '',
    ['the panel of a station'],
    [...overAnyPage, 'the filter', 'the search for a place', 'a station'],
  ],
  ['a page of the menu', '#/settings', [], overAnyPage],
  ['a linked page', '#/location/details/DE/QUI/1', [], ['a sheet of actions', 'a report']],
];

// Makes one test from each row while the module loads, so `places` must stand above this loop.
// `reach` lists what is opened first and has to stay; `opened` lists what is opened and undone in
// turn on the same page.
for (const [place, link, reach, opened] of places) {
  test(`over ${place}, one press of Back undoes whatever was opened`, async ({ app, page }) => {
    // Triples the time limit, here from 120 to 360 seconds, as one test goes through up to five
    // openings.
    test.slow();
    await enter(app, page, 'quillon', link);
    const below = [];
    for (const way of reach) below.push(await ways[way]({ app, page }));
    for (const layer of below) await expect(layer).toBeVisible();
    // A page that is made anew lacks it.
    await app.current.evaluate((element) => element.setAttribute('title', 'as it was left'));
    for (const way of opened) {
      const layer = await ways[way]({ app, page });
      await expect(layer, way).toBeVisible();
      await page.goBack();
      await expect(layer, way).toBeHidden();
      await expect(app.current, way).toHaveAttribute('title', 'as it was left');
      // What lay below must outlast each press. For the panel on the map, that means it is still
      // there after all five layers have come and gone over it.
      for (const layer of below) await expect(layer, way).toBeVisible();
    }
  });
}

test.describe('Back takes away', () => {
  /** Drags a menu a little, and back a bit: it stays open. */
  const hesitate = async (page: Page, distance: number) => {
    // With a distance of -40 the pointer goes from 200 to 160 and returns to 180; with 40 it goes
    // to 240 and returns to 220. The way back takes more and smaller moves, about 3 pixels against
    // 13, so the gesture ends slowly and in the opposite direction.
    await page.mouse.move(200, 400);
    await page.mouse.down();
    await page.mouse.move(200 + distance, 400, { steps: 3 });
    await page.mouse.move(200 + distance / 2, 400, { steps: 6 });
    await page.mouse.up();
  };

  for (const [name, start, open] of [
    [
      'a notice over the first question',
      ['quillon', '', { isAsked: true }],
      async ({ page }) => {
        await button(page.locator('privacy-consent'), 'Impressum').click();
        return page.locator('user-imprint');
      },
    ],
    [
      'the legend',
      ['salmenwoerth'],
      async ({ app }) => {
        await button(app.current, 'Legende').click();
        return app.current.locator('overview-legend .open');
      },
    ],
    [
      'the menu after a half-hearted swipe',
      ['quillon'],
      async ({ app, page }) => {
        const menu = await app.openMenu();
        await hesitate(page, -40);
        return menu;
      },
    ],
    [
      'the filter after a half-hearted swipe',
      ['quillon'],
      async ({ app, page }) => {
        await button(app.current, 'Filter').click();
        // Without this wait, the drag could begin before the filter is there and move what lies
        // beneath it.
        await expect(page.locator('location-filter')).toBeVisible();
        await hesitate(page, 40);
        return page.locator('location-filter');
      },
    ],
  ] as readonly Layer[]) {
    test(name, async ({ app, page }) => {
      await enter(app, page, ...start);
      const layer = await open({ app, page });
      await expect(layer).toBeVisible();
      await page.goBack();
      await expect(layer).toBeHidden();
      // The layer may have used exactly one step, so the second press already leaves. This holds
      // for the first question too: it is still unanswered, but adds no step of its own.
      await page.goBack();
      await expect(page).toHaveURL(website);
    });
  }
});
