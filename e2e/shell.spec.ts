/*
 * Drives the running app in a browser and checks what its users see: links and the history under
 * them, starts that go wrong, sign-in, editions, menus, the device's back button and
 * accessibility. The `app` fixture opens, navigates and signs in, while `backend` swaps single
 * answers of the server. The app's own table of pages feeds two loops, one over links and one over
 * axe, so a page that gains a segment there is tested without a change here. Routes, init scripts
 * and event waits have to stand before the step that they are meant to catch, which is why many
 * are set up a line or more early.
 */
import type { Page, Request, Route } from '@playwright/test';
import { invoicesEntry } from '../src/environments/templates/menu.ts';
import { expect, test } from './app.ts';

/**
 * The part of the page table that these tests read, keyed by the element name of the page.
 * `segment` is the path after `#/` and may hold `:name` parameters; pages without one are left out
 * of the loops. `below` names the pages that lie under this one in the history, the bottom one
 * first.
 */
type Links = Readonly<Record<string, { readonly segment?: string; readonly below?: readonly string[] }>>;

// The compiler doesn't follow a path that is any string: it would check the whole app again, with the tests.
const tableFile: string = '../src/app/pages.ts';
/**
 * Since the path is a plain string, the import has no type of its own. The cast is a promise that
 * nobody checks: if the table changes its shape, the tests fail when they run, not when they
 * compile.
 */
const { pages: table } = (await import(tableFile)) as { readonly pages: Links };

/** Links that lead a signed-in driver on to another page. */
const leadsOn: Readonly<Record<string, string>> = {
  'user-register': 'user-edit',
  'and-charge': 'charging-list-overview',
};

/** These have tests of their own: one begins with a modal, only some editions have the next, and visitors the last. */
const testedApart = ['location-add-assets', 'introduction-wizard', 'welcome-page'];

/**
 * Fills the parameters of a segment, so that `a/:id/b` becomes `#/a/A*1/b`. `:locationString` has
 * to be replaced first, because the general pattern would match it as well and turn it into `A*1`.
 */
const linkOf = (segment: string) => `#/${segment.replace(':locationString', 'new').replace(/:\w+/g, 'A*1')}`;

test.describe('links', () => {
  // Opens each link in one session and then walks back through the pages beneath it. The reset
  // page is left out here, as it opens without a history; a test further down covers it.
  test('every link opens its page over its history', async ({ app, page }) => {
    // Triples the time limit, as a single test walks through the whole table.
    test.slow();
    await app.open();
    await app.signIn('fahrer');
    await expect(page.locator('ion-modal')).toBeHidden();
    const links = Object.entries(table).filter(
      ([name, { segment }]) => segment && name !== 'user-reset-password',
    );
    for (const [name, { segment = '', below = [] }] of links) {
      if (testedApart.includes(name)) continue;
      const link = linkOf(segment);
      await app.goTo(link);
      // Such a link ends at another page's URL, so the check compares the URL and skips the walk
      // back. The target's segment goes into the pattern unchanged, which fits segments without
      // parameters.
      if (leadsOn[name]) {
        await expect(page).toHaveURL(new RegExp(`#/${table[leadsOn[name]].segment}$`));
        continue;
      }
      // With `below` as `['a', 'b']` the expected order is the page itself, then `b`, then `a`, as
      // each tap on the back button uncovers the next one down.
      for (const expected of [name, ...below.toReversed()]) {
        // Both locators must match the same element: the page has to be the current one, not
        // merely present somewhere in the document.
        const shown = app.current.and(page.locator(expected));
        await expect(shown, link).toBeVisible();
        await expect(shown.locator('ion-header').first(), link).toBeVisible();
        // The app marks the URLs that it has written, which it does once a page is on top.
        await expect
          .poll(() => page.evaluate(() => !!history.state && decodeURIComponent(location.hash)))
          .toBe(linkOf(table[expected].segment!));
        // No tap follows the bottom page. With `below` as `['a', 'b']` that is `a`, after two
        // taps; with an empty `below` it is the page itself, after none.
        if (expected !== (below[0] ?? name))
          await app.current.getByRole('button', { name: 'Zurück' }).click();
      }
    }
  });

  test('a link with which the app starts opens instead of the start page, and a reload keeps it', async ({
    app,
    page,
  }) => {
    await app.open('quillon', '#/evse/DE*QUI*E1*1');
    await expect(app.current).toContainText('DE*QUI*E1*1');
    await page.reload();
    await expect(app.current).toContainText('DE*QUI*E1*1');
    // After the reload there is still a way back to the list of stations, although the app never
    // showed that list before.
    await app.current.getByRole('button', { name: 'Zurück' }).click();
    await expect(app.title('Ladestationen')).toBeVisible();
    await expect(app.current.getByRole('button', { name: 'Menü' })).toBeVisible();
  });

  test('a reset link opens alone', async ({ app }) => {
    await app.open('quillon', '#/resetPassword/hash/mara%40demo.example/to/ken');
    await expect(app.title('Passwort zurücksetzen')).toBeVisible();
    await expect(app.current.getByRole('button', { name: 'Zurück' })).toBeHidden();
  });

  test('visitors of an app for site partners get no further than its open pages', async ({ app, page }) => {
    await app.open('standortpartner-tavek', '#/account');
    await expect(app.title('Willkommen bei der Tavek-Standortpartnerapp!')).toBeVisible();
    await expect(page.locator('side-menu')).toBeHidden();
    expect(await app.barriers()).toEqual([]);
    // A locator is looked up anew at each use, so this one stays valid through the later opens and
    // the reload.
    const welcome = app.current.and(page.locator('welcome-page'));
    await app.open('standortpartner-tavek', '?resetPassword#/account/terms');
    await app.current.getByRole('button', { name: 'Zurück' }).click();
    await expect(welcome).toBeVisible();
    // A visitor who follows a link to a closed page lands on the welcome page, and the URL says so
    // too. The reset link below is open to visitors and shows its page.
    await app.goTo('#/location');
    await expect(page).toHaveURL(/#\/welcome$/);
    await expect(welcome).toBeVisible();
    await app.goTo('#/resetPassword/a/b/c');
    await expect(app.title('Passwort zurücksetzen')).toBeVisible();
    await expect(app.current.getByRole('button', { name: 'Menü' })).toBeHidden();
    await page.reload();
    await app.current.getByRole('button', { name: 'Zurück' }).click();
    await expect(welcome).toBeVisible();

    // The same link opens the user's locations instead of the welcome page once someone is signed
    // in.
    await app.open('standortpartner-tavek', '#/welcome', { user: 'standort' });
    await expect(app.title('Meine Standorte')).toBeVisible();
  });

  test('a reload keeps the document and its mark in the menu; its links open beside the app', async ({
    app,
    backend,
    page,
  }) => {
    const outside = `${new URL(backend.root).origin}/p/willkommen`;
    const text = `<a href="${outside}">Preisblatt</a>`;
    // The document's text comes from the server, so its link is planted there. It has to be set
    // before the app asks for the text.
    await backend.set('getActiveAgb', { body: JSON.stringify({ success: true, data: { text } }) });
    await app.open('sonnfeld', '#/favorites');
    await (await app.openMenu()).getByRole('button', { name: 'AGB' }).click();
    const link = app.current.getByRole('link', { name: 'Preisblatt' });
    await expect(link).toBeVisible();
    await page.reload();
    // Awaited only after the click: a wait that began later could miss a popup that opens at once.
    const popup = page.waitForEvent('popup');
    await link.click();
    await expect(await popup).toHaveURL(outside);
    await expect((await app.openMenu()).locator('[aria-current]')).toHaveText('AGB');
  });

  test('of two pages the one that was requested last shows, and one whose script is gone says so', async ({
    app,
    page,
  }) => {
    await app.open('quillon', '#/account/terms');
    await expect(app.current).toContainText('Datenschutzerklärung');
    // Resolves with the route of the feedback page's script. As the handler neither continues nor
    // aborts it, the request hangs until the test decides, and the favourites can overtake it.
    const held = Promise.withResolvers<Route>();
    await page.route('**/feedback-component-*.js', held.resolve, { times: 1 });
    await app.goTo('#/feedback');
    const script = await held.promise;
    await app.goTo('#/favorites');
    await expect(app.title('Meine Favoriten')).toBeVisible();
    // The browser's message about the failed import proves that the failure has reached the page.
    // Without this wait the checks below could pass before anything had happened.
    const failed = page.waitForEvent('console', (message) => message.text().includes('imported module'));
    await script.abort();
    await failed;
    // Opening and closing the menu shows that the app still reacts, and the favourites must be on
    // top afterwards.
    await (await app.openMenu()).press('Escape');
    await expect(app.title('Meine Favoriten')).toBeVisible();

    // Fails a single time, so that the retry button gets the real script.
    await page.route('**/adhoc-*.js', (route) => route.abort(), { times: 1 });
    await app.goTo('#/transaction/start');
    await expect(app.current).toContainText('Dieser Teil der App konnte nicht geladen werden.');
    expect(await app.barriers()).toEqual([]);
    await app.current.getByRole('button', { name: 'Erneut versuchen' }).click();
    await expect(app.title('Ladepunkt direkt wählen')).toBeVisible();
  });
});

test.describe('the app starts and signs in', () => {
  test('with a database that never opens', async ({ app, page }) => {
    // The request returned is an empty object on which no event ever fires, neither success nor
    // error. The sign-in must get by without an answer from the database.
    await page.addInitScript(() => (indexedDB.open = () => ({}) as IDBOpenDBRequest));
    await app.open();
    await app.signIn('fahrer');
    await expect(app.toast).toContainText('erfolgreich angemeldet');
  });

  test('with nonsense in its stores and a full disk', async ({ app, page }) => {
    // A plain file from the app's origin gives access to its stores while no code of the app runs
    // that could fill them first.
    await page.goto('/manifest.json');
    await page.evaluate(async () => {
      // One assignment puts `{` under both keys, which is not valid JSON.
      localStorage['quillon_consent_extended_sentry'] = localStorage['searchResultPlace'] = '{';
      const opening = indexedDB.open('app-storage');
      opening.onupgradeneeded = () => {
        const values = opening.result.createObjectStore('values');
        values.put({ mapStyle: null, mapType: 7 }, 'settings');
        values.put(7, 'favoriteIds');
        values.put({ connectors: 7 }, 'locationFilters');
      };
      // Success comes after the upgrade has been committed, so the values are stored before the
      // test moves on.
      await new Promise((resolve) => (opening.onsuccess = resolve));
    });
    // Added after the stores were filled, because it takes effect from the next document on and
    // makes writes fail there. Set earlier, it would also have stopped the `put` calls above.
    await page.addInitScript(() => {
      IDBObjectStore.prototype.put = Storage.prototype.setItem = () => {
        throw new DOMException('Full', 'QuotaExceededError');
      };
    });
    await app.open('quillon', '#/Karte');
    // Asks only that the marker is in the document, not that it can be seen.
    await expect(app.current.getByRole('button', { name: /^Ladestraße 1:/ })).toBeAttached();
    await app.goTo('#/favorites');
    await expect(app.current).toContainText('Sie haben noch keine Favoriten erfasst.');
    await app.signIn('fahrer');
    await expect(app.toast).toContainText('erfolgreich angemeldet');
  });
});

test('the app shows its icon before any script has come, and until there is a page', async ({
  app,
  page,
}) => {
  const icon = page.locator('#first-frame svg');
  const scripts = Promise.withResolvers<void>();
  // Holds back the main script until `scripts` resolves, then lets it through unchanged.
  await page.route('**/main-*.js', async (route) => {
    await scripts.promise;
    await route.continue();
  });
  // Not awaited yet, so that the icon can be checked while the script is still held back. The
  // promise is awaited once the script has been let go.
  const opened = app.open();
  await expect(icon).toBeInViewport();
  scripts.resolve();
  await opened;
  await expect(icon).toBeHidden();
});

/**
 * Takes the pattern first and the page later, so that the table below can name the loss before a
 * page exists. The route has no limit and fails each request until the test removes it.
 */
const lose = (script: string) => (page: Page) => page.route(script, (route) => route.abort());

const notStarted = 'Die App konnte nicht gestartet werden.';

// Each row holds the reason for the test's title, the step that breaks the start, the locale, the
// message expected and the label of the retry button. `as const` keeps the rows as tuples, so that
// each part has its own type when it is taken apart.
for (const [reason, bringAbout, locale, message, retry] of [
  ['its script was lost', lose('**/main-*.js'), 'de', notStarted, 'Erneut versuchen'],
  ['its edition was lost', lose('**/editions-*.js'), 'de', notStarted, 'Erneut versuchen'],
  ['its texts were lost', lose('**/fr.json*'), 'fr', 'L’application n’a pas pu démarrer.', 'Réessayer'],
  [
    'the browser is too old',
    (page: Page) =>
      page.addInitScript(() => {
        // An init script runs again in each new document, and removing routes doesn't remove it.
        // The mark in `sessionStorage` outlasts a reload in the same tab, so the first start fails
        // and the second finds the browser whole.
        if (sessionStorage['hasFailed']) return;
        sessionStorage['hasFailed'] = true;
        Object.assign(Promise, { withResolvers: undefined });
      }),
    'pl',
    'Twoja przeglądarka jest za stara dla tej aplikacji. Zainstaluj najnowszą wersję.',
    'Spróbuj ponownie',
  ],
] as const) {
  // `test.use` applies to its whole group, so each row gets a group of its own, or the locales
  // would get in each other's way.
  test.describe(() => {
    test.use({ locale });

    test(`a start that fails because ${reason} says so, and offers another`, async ({ page }) => {
      await bringAbout(page);
      await page.goto('/');
      await expect(page.getByRole('alert')).toHaveText(message);
      await expect(page.locator('html')).toHaveAttribute('lang', locale);
      // Lifts the loss before the retry, which would fail again otherwise. The row with the old
      // browser has no routes and relies on its mark instead.
      await page.unrouteAll();
      await page.getByRole('button', { name: retry }).click();
      await expect(page.locator('privacy-consent')).toBeVisible();
    });
  });
}

test('a script that a proxy adds and the content policy refuses stops no start', async ({ page }) => {
  // Fetches the real page and adds one script before the end of its body; `$&` puts the matched
  // `</body>` back.
  await page.route('/', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(
      '</body>',
      '<script type="module" src="proxy.js"></script>$&',
    );
    // Passing on the response keeps its status and headers, among them the content policy that is
    // to refuse the script. Only the body is replaced.
    await route.fulfill({ response, body });
  });
  const refused = page.waitForEvent('console', (message) => message.text().includes('proxy.js'));
  await page.goto('/');
  await refused;
  await expect(page.locator('privacy-consent')).toBeVisible();
});

test.describe('editions', () => {
  test('a network app opens a link once its user has picked an edition', async ({ app, page }) => {
    await app.open('orvanta', '#/settings');
    // The link arrives while the user still has to choose, and it is the page that must open after
    // the choice.
    await app.goTo('#/favorites');
    const rows = app.current.locator('ion-item');
    await expect(rows).toContainText([
      'Gemeindewerke Osterweil',
      'Stadtwerke Brackenau',
      'Stadtwerke Lindfurt',
    ]);
    // Collected from just before the tap, so that the order of requests around the restart can be
    // read afterwards.
    const requests: Request[] = [];
    page.on('request', (request) => requests.push(request));
    await rows.getByText('Lindfurt').click();
    await expect(app.title('Meine Favoriten')).toBeVisible();
    // Picking an edition loads the document anew, and that navigation splits the list. If it is
    // the request at index 3, those at 0 to 2 came early, and none of them may go to the backend's
    // `/rest:` paths.
    const restart = requests.findIndex((request) => request.isNavigationRequest());
    const early = requests.slice(0, restart).filter((request) => request.url().includes('/rest:'));
    expect(early, 'requests before the restart, after which the user is asked').toEqual([]);
    const menu = await app.openMenu();
    await expect(menu.getByRole('img', { name: 'Stadtwerke Lindfurt' })).toHaveAttribute('src', /lindfurt/);

    await menu.getByRole('button', { name: 'Anbieterauswahl' }).click();
    // Back in the choice, the row of the edition in use is the marked one.
    await expect(rows.and(page.locator('[aria-current]'))).toHaveText('Stadtwerke Lindfurt');
    await rows.getByText('Brackenau').click();
    await expect(app.title('Einführung')).toBeVisible();
    await expect(page.locator('html')).toHaveClass(/theme-brackenau/);
  });

  test('the network’s own documents show before an edition is picked', async ({ app, backend, page }) => {
    await app.open('orvanta');
    // Answers once with an error, so the first tap shows a toast and the second gets the document.
    await backend.set('getEmobilityImprint', {
      times: 1,
      body: '{"errorCode":"Leider ist ein Fehler aufgetreten."}',
    });
    await app.current.getByRole('button', { name: 'Impressum' }).click();
    await expect(app.toast).toContainText('Leider ist ein Fehler aufgetreten.');
    await app.current.getByRole('button', { name: 'Impressum' }).click();
    const modal = page.locator('ion-modal');
    await expect(modal).toContainText('Amtsgericht Lindfurt');
    await modal.getByRole('button', { name: 'Schließen' }).click();
    await expect(modal).toBeHidden();

    // A bare status without an error text must lead to the same toast, and no empty modal may stay
    // behind.
    await backend.set('getActivePrivacyPolicy', { status: 500 });
    await app.current.getByRole('button', { name: 'Datenschutz' }).click();
    await expect(app.toast).toContainText('Leider ist ein Fehler aufgetreten.');
    await expect(modal).toBeHidden();
  });

  test('a widget serves the edition that its URL names', async ({ app, page }) => {
    // The menu has to stay hidden in a wide window too.
    await page.setViewportSize({ width: 1280, height: 800 });
    await app.open('orvanta', '?mandant=lindfurt&widget=register');
    await expect(app.title('Registrierung')).toBeVisible();
    await expect(page.locator('html')).toHaveClass(/theme-lindfurt/);
    await expect(page.locator('side-menu')).toBeHidden();
    await expect(app.current.getByRole('button', { name: 'Menü' })).toBeHidden();
  });

  // The labels expected for each edition, from top to bottom. The check compares the whole list,
  // so a missing, added or moved entry fails the test.
  const menus: Readonly<Record<string, readonly string[]>> = {
    quillon: [
      'Anmelden',
      'Ladestationen',
      'FAQ / Preise',
      'Favoriten',
      'Einstellungen',
      'Impressum',
      'Datenschutz',
    ],
    velmara: [
      'Anmelden',
      'Ladestationen',
      'Zahlungsmittel',
      'Favoriten',
      'Feedback',
      'Einstellungen',
      'Impressum',
      'Datenschutz',
    ],
    // The optional entry stands after the others in the hardware maker's pair of apps.
    'korvelin-playground-employer': [
      'Anmelden',
      'Ladestationen',
      'FAQ',
      'KORVELIN.EXAMPLE',
      'Einstellungen',
      'Impressum',
      'Datenschutz',
    ],
    sonnfeld: [
      'Anmelden',
      'Ladestationen',
      'Favoriten',
      'FAQ',
      'Kontakt',
      'Feedback',
      'Einstellungen',
      'Nutzungsbedingungen',
      'AGB',
      'Impressum',
      'Datenschutz',
    ],
  };
  for (const [edition, entries] of Object.entries(menus)) {
    test(`visitors of ${edition} find their entries in the menu`, async ({ app }) => {
      await app.open(edition);
      const menu = await app.openMenu();
      await expect(menu.getByRole('listitem').getByRole('button')).toHaveText([...entries]);
    });
  }
});

// Goes down one layer per press: the station's page, then the open menu, then the question whether
// to leave. Cancelling the question keeps the app running for the second half.
test('the device’s back button closes what lies on top and asks before it leaves', async ({ app, page }) => {
  await app.open('velmara', '#/evse/DE*QUI*E1*1', { device: 'android' });
  await expect(app.current).toContainText('DE*QUI*E1*1');
  // A loading overlay would lie on top and could take the press that is meant for the page.
  await expect(page.locator('ion-loading')).toBeHidden();
  await app.pressBack();
  await expect(app.title('Ladestationen')).toBeVisible();
  await app.openMenu();
  await app.pressBack();
  await expect(page.locator('side-menu')).toBeHidden();
  await app.pressBack();
  const alert = page.getByRole('alertdialog', { name: 'App beenden?' });
  await alert.getByRole('button', { name: 'Abbrechen' }).click();
  await expect(alert).toBeHidden();

  // The refusal lies over the sign-in. One press closes the alert alone, and the sign-in stays.
  await app.signIn('gesperrt');
  await expect(page.getByRole('alertdialog')).toContainText('gesperrt');
  await app.pressBack();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(page.locator('user-login')).toBeVisible();
});

test('an edition’s own entry stays marked while its page shows', async ({ app }) => {
  // Puts the shared invoices entry into an edition for this test, so that the check doesn't depend
  // on which editions carry it.
  const fields = { quillon: { optionalMenuItemsGroup: [invoicesEntry] } };
  await app.open('quillon', '', { user: 'fahrer', fields });
  await (await app.openMenu()).getByRole('button', { name: 'Ihre Rechnungen' }).click();
  // Compares the tag name of the current page's element, which is the page's name in the table.
  await expect(app.current).toHaveJSProperty('localName', 'user-invoices');
  await expect((await app.openMenu()).locator('[aria-current]')).toHaveText('Ihre Rechnungen');
});

test('a second tap on "Anmelden" opens no second sign-in', async ({ app, page }) => {
  await app.open('velmara');
  const menu = await app.openMenu();
  // The entry needs a signed-in user, so each of the two quick taps asks for the sign-in. The
  // count of dialogs at the end shows that only one opened.
  await menu.getByRole('button', { name: 'Zahlungsmittel' }).dblclick();
  await expect(app.toast).toContainText('müssen Sie angemeldet sein');
  await expect(page.locator('user-login')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
});

for (const edition of ['quillon', 'sonnfeld', 'velmara']) {
  test(`axe finds nothing on any page in the look of ${edition}`, async ({ app, page }) => {
    test.slow();
    // `isAsked` brings up the question for consent, so that its page can be checked as well.
    await app.open(edition, '', { isAsked: true });
    await expect(page.locator('privacy-consent')).toBeVisible();
    expect(await app.barriers(), 'privacy-consent').toEqual([]);
    await page.getByRole('checkbox').click();
    // Accepting restarts the app. The wait begins before the tap, so that a quick load isn't
    // missed, and the menu is opened only in the new document.
    const restart = page.waitForEvent('load');
    await page.getByRole('button', { name: 'Auswahl akzeptieren' }).click();
    await restart;

    const menu = await app.openMenu();
    expect(await app.barriers(), 'side-menu').toEqual([]);
    await menu.getByRole('button', { name: 'Einstellungen' }).click();
    await expect(page.locator('user-settings')).toBeVisible();
    expect(await app.barriers(), 'user-settings').toEqual([]);
    await page.getByRole('button', { name: 'Schließen' }).click();
    await app.openSignIn();
    expect(await app.barriers(), 'user-login').toEqual([]);
    await page.getByRole('button', { name: 'Schließen' }).click();
    // The pages of the table are checked as a signed-in driver sees them; the checks above are a
    // visitor's.
    await app.signIn('fahrer');
    await expect(app.toast).toContainText('erfolgreich angemeldet');

    for (const [name, { segment }] of Object.entries(table)) {
      // Links that lead on would show a page that has its own turn in this loop. The reset page is
      // not skipped here, unlike in the walk through the history.
      if (!segment || leadsOn[name] || testedApart.includes(name)) continue;
      await app.goTo(linkOf(segment));
      await expect(app.current.and(page.locator(name))).toBeVisible();
      // Waits until nothing is loading any more, or axe would judge a half-filled page.
      await expect(page.locator('ion-loading, load-state .waiting')).toHaveCount(0);
      // The page's name goes along as the message, since one test covers them all and a failure
      // has to say where it arose.
      expect(await app.barriers(), name).toEqual([]);
    }
  });
}
