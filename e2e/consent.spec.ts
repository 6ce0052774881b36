/*
 * Checks what the app does before and after the user decides about privacy, and how it keeps
 * settings and shows its introduction. Opening with `isAsked: true` brings up the consent dialog
 * of a first start; the other tests begin past it. Choices made in the dialog reappear as switches
 * in the settings, so tests make them in one place and verify them in the other, often across a
 * reload. Waits for a load, popup or request are set up before the click that causes them, as the
 * event could otherwise be missed.
 */
import type { Page } from '@playwright/test';
import { type App, expect, setTextSize, test } from './app.ts';

/** Requests for anything but the app itself and its server. */
function watchOutside(page: Page): string[] {
  // The caller gets this same array, and it keeps growing as requests go out. Call the function
  // before opening the app, since earlier requests are not reported to the listener.
  const seen: string[] = [];
  page.on('request', (request) => {
    // Counts the script of Google Maps and the `/envelope/` path to which Sentry's client posts,
    // so an empty list speaks for these two services.
    if (/\/maps\/api\/js|\/envelope\//.test(request.url())) seen.push(request.url());
  });
  return seen;
}

async function openSettings(app: App): Promise<void> {
  await (await app.openMenu()).getByRole('button', { name: 'Einstellungen' }).click();
}

/**
 * Searches the whole page, because the same kind of switch appears in the consent dialog and in
 * the settings. Part of the label is enough for a match.
 */
const toggle = (page: Page, name: string) => page.getByRole('switch', { name });

test.describe('at the first start', () => {
  test('no station shows and no third party is contacted before the user has agreed', async ({
    app,
    backend,
    page,
  }) => {
    const outside = watchOutside(page);
    await app.open('quillon', '', { isAsked: true });
    expect(await backend.calls()).toEqual([]);
    const dialog = page.locator('privacy-consent');
    const accept = dialog.getByRole('button', { name: 'Auswahl akzeptieren' });
    // The checkbox is the precondition for accepting; the switches for the single services are
    // optional and stay untouched in this test.
    await expect(accept).toBeDisabled();
    await expect(dialog.getByRole('button', { name: 'Alle akzeptieren' })).toBeHidden();
    await dialog.getByRole('checkbox').click();
    await accept.click();
    await expect(app.toast).toContainText('Ohne Google-Dienste hat die App nur einen eingeschränkten');
    await expect(dialog).toBeHidden();
    // Looked at after the dialog has closed, so that a service started by the acceptance itself
    // would show up as well.
    expect(outside).toEqual([]);

    await openSettings(app);
    await toggle(page, 'Nutzung von Google Maps').click();
    // Polls the live array, since the script is requested some time after the click. The length
    // must be exactly one: a second load of the script would fail the next line's premise.
    await expect.poll(() => outside).toHaveLength(1);
    expect(outside[0]).toMatch(
      /\/maps\/api\/js\?v=3\.25&key=\w*&region=DE&libraries=geometry%2Cplaces&callback=\w+$/,
    );
  });

  test('the map’s switch is in sight also on a small phone held sideways', async ({ app, page }) => {
    await page.setViewportSize({ width: 568, height: 320 });
    await app.open('quillon', '', { isAsked: true });
    // A ratio of 1 demands that the whole switch lies in the window without scrolling, at a height
    // of just 320 pixels.
    await expect(toggle(page, 'Kartendienst')).toBeInViewport({ ratio: 1 });
    await page.getByRole('checkbox').click();
    await page.getByRole('button', { name: 'Auswahl akzeptieren' }).click();
    await expect(page.locator('privacy-consent')).toBeHidden();
  });

  test('no word of the two answers is broken, whatever room the window leaves them', async ({
    app,
    page,
  }) => {
    await app.open('sonnfeld', '', { isAsked: true });
    // Each entry holds width, height and text size in percent. The page is opened once and then
    // resized, so the layout also has to adapt while the dialog is showing.
    for (const [width, height, textSize] of [
      [320, 460, 100],
      [390, 440, 100],
      [667, 375, 100],
      [852, 393, 100],
      [390, 844, 200],
    ]) {
      await page.setViewportSize({ width, height });
      await setTextSize(page, textSize);
      // Collects the words that are split across lines. `String` turns each match into its word,
      // which can be passed back from the browser and makes a failure readable.
      const broken = await page.locator('privacy-consent .answers ion-button').evaluateAll((answers) =>
        answers
          .flatMap((answer) => [...answer.childNodes])
          .flatMap((node) =>
            [...node.textContent!.matchAll(/\S+/g)].filter(({ 0: word, index }) => {
              // A range has one rectangle per line that it touches, so more than one means a
              // broken word. In 'Auswahl akzeptieren' the second word runs from offset 8 to 19.
              // The offsets count characters because the buttons' child nodes are texts; in an
              // element they would count children.
              const range = document.createRange();
              range.setStart(node, index);
              range.setEnd(node, index + word.length);
              return range.getClientRects().length > 1;
            }),
          )
          .map(String),
      );
      expect(broken, `${width} × ${height}, ${textSize} %`).toEqual([]);
    }
  });

  test('whoever agrees to everything starts on the map', async ({ app, page }) => {
    await app.open('sonnfeld', '', { isAsked: true });
    await page.getByRole('checkbox').click();
    // Agreeing to everything reloads the page, and the tab is checked on the page that comes after
    // it.
    const restart = page.waitForEvent('load');
    await page.getByRole('button', { name: 'Alle akzeptieren' }).click();
    await restart;
    await expect(app.current.getByRole('tab', { name: 'Karte', selected: true })).toBeVisible();
  });

  test('the consents take effect also where the browser stores nothing', async ({ app, page }) => {
    // The script runs before any of the page's own. The getters throw on mere access, as a browser
    // does when it blocks storage, so even a test for whether the storage exists has to be
    // guarded.
    await page.addInitScript(() => {
      const get = () => {
        throw new DOMException('Refused', 'SecurityError');
      };
      for (const name of ['localStorage', 'indexedDB', 'caches'])
        Object.defineProperty(window, name, { get });
    });
    await app.open('quillon', '', { isAsked: true });
    await page.getByRole('checkbox').click();
    await page.getByRole('button', { name: 'Auswahl akzeptieren' }).click();
    // Nothing can be read back from storage here, so the answer has to work from memory in the
    // running page, and signing in has to do without storage too.
    await expect(app.toast).toContainText('Ohne Google-Dienste');
    await app.signIn('fahrer');
    await expect(app.toast).toContainText('erfolgreich angemeldet');
  });

  test('the documents can be read before the choice, and every choice is kept', async ({ app, page }) => {
    await app.open('sonnfeld', '', { isAsked: true });
    const dialog = page.locator('privacy-consent');
    await dialog.getByRole('button', { name: 'Hinweis zum Datenschutz lesen' }).click();
    await expect(page.getByRole('heading', { name: 'Datenschutzerklärung', level: 2 })).toBeVisible();
    await page.getByRole('button', { name: 'Schließen' }).click();
    await dialog.getByRole('checkbox').click();
    // One consent is given and the others are left off, so the settings below show whether every
    // answer was kept under its own name and not one answer for all.
    await toggle(page, 'Zustimmung zur Anzeige externer Inhalte').click();
    const restart = page.waitForEvent('load');
    await dialog.getByRole('button', { name: 'Auswahl akzeptieren' }).click();
    await restart;

    await openSettings(app);
    await expect(toggle(page, 'Nutzung von Google Maps')).not.toBeChecked();
    await expect(toggle(page, 'Fehleranalyse')).not.toBeChecked();
    await expect(toggle(page, 'Zustimmung zur Anzeige externer Inhalte')).toBeChecked();
  });
});

test('crashes are reported without what they could give away, and only while the user allows it', async ({
  app,
  backend,
  page,
}) => {
  // The rejection happens in a timer, outside the evaluated function, so it goes unhandled in the
  // page and does not fail `evaluate`. `void` keeps the timer's id from being returned.
  const crash = (message: string) =>
    page.evaluate((text) => void setTimeout(() => Promise.reject(new Error(text))), message);
  // The replacement puts a key in front of the host of the test's backend, which gives the address
  // the form that Sentry expects. The reports thus arrive where `backend.crashReports` can read
  // them.
  const sentry = {
    sentryIsActive: true,
    appVersion: '4.7.11',
    sentryDsn: `${backend.root.replace('//', '//0123456789abcdef0123456789abcdef@')}/1`,
  };
  // The token in the address is there to be looked for: it must not turn up in the report.
  await app.open('sonnfeld', '#/account/terms?token=geheim', { fields: { sonnfeld: { sentry } } });
  await app.signIn('fahrer');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  await crash('No station for fahrer@demo.example at https://api.example/rest:contract/key/getLocation?id=7');
  await expect.poll(() => backend.crashReports()).toHaveLength(1);
  const [report] = await backend.crashReports();
  // The mail address is replaced by an ellipsis, and the web address shrinks to its last path
  // segment without the query, so that the report still names the call that failed.
  expect(report).toContain('No station for … at /getLocation');
  expect(report).toContain('"release":"4.7.11"');
  expect(report).toContain('"frames":[{');
  expect(report).toContain('"infer_ip":"never"');
  // Covers the whole report and not just the message, since the page's address, the account and
  // the host could also slip in through other fields.
  expect(report).not.toMatch(/geheim|fahrer|#\/account|localhost/);

  await openSettings(app);
  await toggle(page, 'Fehleranalyse').click();
  await crash('Unheard');
  await toggle(page, 'Fehleranalyse').click();
  await expect(toggle(page, 'Fehleranalyse')).toBeChecked();
  // Reporting may resume a moment after the switch is back on, so every attempt raises a new crash
  // until a second report has arrived.
  await expect
    .poll(async () => {
      await crash('Heard');
      return (await backend.crashReports()).length;
    })
    .toBeGreaterThan(1);
  // Checked after a later crash has come through; straight after the silent one, its absence could
  // have meant a mere delay.
  expect(JSON.stringify(await backend.crashReports())).not.toContain('Unheard');
});

test.describe('settings', () => {
  test('are kept after a restart, and the start screen is the one that was chosen', async ({ app, page }) => {
    await app.open('sonnfeld');
    await openSettings(app);
    await page.getByRole('button', { name: 'Startbildschirm' }).press('Enter');
    await page.getByRole('radio', { name: 'Favoriten' }).click();
    await page.getByRole('button', { name: 'OK' }).click();
    await toggle(page, 'Zoom-Navigation für Karte').click();
    // The restart makes both choices come from storage: the start screen by where the app opens,
    // the zoom switch by its state.
    await app.restart();
    await expect(app.title('Meine Favoriten')).toBeVisible();
    await openSettings(app);
    await expect(toggle(page, 'Zoom-Navigation für Karte')).toBeChecked();
  });

  test('who has refused the map starts with the list', async ({ app, page }) => {
    // Plants a refusal before the app's scripts run. The key begins with the edition's name, and
    // the value is the text 'false', as `localStorage` holds strings.
    await page.addInitScript(() => (localStorage['sonnfeld_consent_google'] = 'false'));
    await app.open('sonnfeld');
    await openSettings(app);
    // The button's accessible name includes the current choice, which is how the test reads the
    // list as start screen.
    await expect(page.getByRole('button', { name: 'Startbildschirm' })).toHaveAccessibleName(/Liste/);
  });

  test('the installed app shows them as a page, with notifications and its version', async ({
    app,
    page,
  }) => {
    await app.open('sonnfeld', '', { device: 'android' });
    await app.signIn('fahrer');
    await openSettings(app);
    await expect(app.title('Einstellungen')).toBeVisible();
    await expect(toggle(page, 'Push-Benachrichtigungen aktivieren')).toBeChecked();
    await expect(app.current.getByText('Version:')).toBeVisible();
  });
});

test('an outside page opens once the user agrees, and later without asking', async ({ app, page }) => {
  await app.open('sonnfeld');
  const openFaq = async () => (await app.openMenu()).getByRole('button', { name: 'FAQ' }).click();
  const dialog = page.locator('browse-external-url-consent');
  await openFaq();
  await dialog.getByRole('button', { name: 'Ablehnen' }).click();
  await expect(dialog).toBeHidden();
  // The context holds the app's own page, so a length of one means that refusing opened nothing.
  expect(page.context().pages()).toHaveLength(1);
  await openFaq();
  await toggle(page, 'Nicht mehr nachfragen').click();
  const opened = page.waitForEvent('popup');
  await dialog.getByRole('button', { name: 'Zustimmen' }).click();
  await (await opened).close();
  // This time nobody answers a dialog, so the popup can only come if the earlier agreement was
  // remembered.
  const openedAgain = page.waitForEvent('popup');
  await openFaq();
  await openedAgain;
});

test('the introduction shows once, and again from the menu', async ({ app, page }) => {
  await app.open('orvanta');
  await page.getByText('Osterweil').click();
  await expect(app.title('Einführung')).toBeVisible();
  expect(await app.barriers()).toEqual([]);
  // Six clicks, for slides 1 to 6, lead to the seventh and last one.
  for (let slide = 1; slide < 7; slide++) await app.current.getByRole('button', { name: 'Weiter' }).click();
  // Checks the viewport because an element scrolled out of sight still counts as visible to
  // Playwright.
  await expect(
    app.current.getByRole('heading', { name: 'Übersicht über alle Ladevorgänge' }),
  ).toBeInViewport();
  await app.current.getByRole('button', { name: 'Schliessen' }).click();
  await expect(app.toast).toContainText('später erneut über das Menü');
  await expect(app.title('Ladestationen')).toBeVisible();
  // The reload proves that closing the introduction was remembered; the menu has to open it
  // regardless of that.
  await page.reload();
  await expect(app.title('Ladestationen')).toBeVisible();
  await (await app.openMenu()).getByRole('button', { name: 'Einführung' }).click();
  await expect(app.title('Einführung')).toBeVisible();
});

test('the introduction leads nobody away from the page that they have opened since', async ({
  app,
  page,
}) => {
  await page.clock.install();
  // This edition has no introduction of its own, as the last test shows, so the test gives it one.
  // With no slides its button to finish is there at once.
  await app.open('quillon', '', { fields: { quillon: { introductionWizard: { slides: [] } } } });
  // Holds back a response that the favourites page needs until `letCome` is called. The user's
  // navigation is thus still under way when the introduction's delay runs out, which is the moment
  // at which the two could collide.
  const letCome = await app.holdResponse('location-favorites-');
  await app.current.getByRole('button', { name: 'Beenden' }).click();
  await app.goTo('#/favorites');
  // After this time the introduction would have led on to the start page, and its farewell is gone.
  await page.clock.runFor(5000);
  await expect(app.toast).toBeHidden();
  // Released after the delay has passed, so the title shows which of the two navigations has won.
  letCome();
  await expect(app.title('Meine Favoriten')).toBeVisible();
});

test('a link to an introduction that the edition lacks leads to the start page', async ({ app }) => {
  await app.open('quillon', '#/introduction-wizard');
  await expect(app.title('Ladestationen')).toBeVisible();
});
