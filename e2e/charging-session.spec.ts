/*
 * Runs the app in a browser against a controllable backend and checks the page of one charging
 * session, from running through stopping to billed. Two times move separately: `backend.pass`
 * carries the session on at the server, and `page.clock.runFor` fires the page's own timers so
 * that it asks again. A change at the server therefore shows after both have moved, or after a
 * pull-to-refresh. Answers replaced with `backend.set` stay in force until `backend.reset`, or
 * until their `times` are used up.
 */
import { readFile } from 'node:fs/promises';
import type { Route } from '@playwright/test';
import { examples } from '../demo/stations.ts';
import { type App, expect, test } from './app.ts';

/** The newest finished session of each demo account. */
const finished = { fahrer: '1500', arbeitnehmer: '2700', standort: '3500' };

/**
 * A string in `hasText` matches any part of the text, ignoring case. So 'Kosten (€)' also finds
 * the figure 'vsl. Kosten (€)', and while both are on the page an assertion on it would fail for
 * matching two elements.
 */
const figure = (app: App, label: string) => app.current.locator('.figure', { hasText: label });

test('a driver follows a session, stops it and gets its final figures and signed readings', async ({
  app,
  backend,
  page,
}) => {
  // The clock has to be installed before the app opens, so that the timers the app sets on loading
  // are already under the test's control.
  await page.clock.install();
  await app.open();
  await app.signIn('unterwegs');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  await (await app.openMenu()).getByRole('button', { name: 'Aktiver Ladevorgang' }).click();
  await expect(app.current.getByRole('status').filter({ hasText: 'Ladevorgang läuft' })).toBeVisible();
  await expect(figure(app, 'Verbrauch')).toContainText('4,36');
  await expect(figure(app, 'vsl. Kosten (€)')).toContainText('1,70');
  const readings = app.current.locator('session-readings');
  await expect(readings.getByRole('row')).toHaveCount(27);
  await expect(readings.locator('canvas')).toBeVisible();
  expect(await app.barriers()).toEqual([]);

  // Ten steps at the server bring ten more readings (27 rows become 37) and raise the estimate
  // from 1,70 to 2,33. The consumption has to follow within 10 seconds of page time; the costs and
  // readings get the full minute.
  await backend.pass(10);
  await page.clock.runFor(10_000);
  await expect(figure(app, 'Verbrauch')).toContainText('5,98');
  await page.clock.runFor(50_000);
  await expect(figure(app, 'vsl. Kosten (€)')).toContainText('2,33');
  await expect(readings.getByRole('row')).toHaveCount(37);

  const stop = app.current.getByRole('button', { name: 'Vorgang beenden' });
  // The three clicks meet three outcomes. A refusal says that the session could not be ended, a
  // 502 leaves the outcome open and says that it was not confirmed, and the third click gets the
  // backend's usual answer, because `times: 1` has used up both replacements.
  await backend.set('stopEmobilityTransaction', { times: 1, body: '{"success":false}' });
  await stop.click();
  await expect(app.toast).toContainText('Leider konnte der Vorgang nicht beendet werden.');
  await backend.set('stopEmobilityTransaction', { times: 1, status: 502 });
  await stop.click();
  await expect(app.toast).toContainText('Das Beenden wurde nicht bestätigt.');
  await stop.click();
  await expect(app.toast).toContainText('Bis dahin erscheint der Ladevorgang weiterhin als aktiv.');
  // The server has not moved on since the stop was accepted, so the session still counts as
  // running in the menu while its own status already says that it is ending.
  await page.clock.runFor(10_000);
  await expect(app.current.getByRole('status').filter({ hasText: 'Ladevorgang wird beendet' })).toBeVisible();
  await expect(app.current.getByRole('button', { name: 'Menü, ein Ladevorgang läuft' })).toBeVisible();

  // The bill is written a little later than the end.
  await backend.set('getTransactionBillingDetails', { status: 500 });
  // Half a step is enough for the session to end at the server. As the bill still fails with 500,
  // the page has to show the end and keep the estimate in place of a final price.
  await backend.pass(0.5);
  await page.clock.runFor(10_000);
  await expect(app.current.getByRole('status').filter({ hasText: 'Ladevorgang beendet' })).toBeVisible();
  await expect(stop).toBeHidden();
  // Without `exact`, 'Menü' would also match the longer name that the button has during a session,
  // and the check would prove nothing.
  await expect(app.current.getByRole('button', { name: 'Menü', exact: true })).toBeVisible();
  await expect(figure(app, 'vsl. Kosten')).toBeVisible();
  await backend.reset('getTransactionBillingDetails');
  await page.clock.runFor(60_000);
  await expect(figure(app, 'vsl. Kosten')).toBeHidden();
  // This label is unambiguous from here on, because the line before has made sure that the
  // estimate is gone.
  await expect(figure(app, 'Kosten (€)')).toContainText('2,3');
  await expect(app.current.locator('meter-values').getByRole('row', { name: 'Ende' })).toBeVisible();

  // The wait starts before the click, since a download that begins earlier than the wait would be
  // missed.
  const download = page.waitForEvent('download');
  await app.current.getByRole('button', { name: 'Messwerte herunterladen' }).click();
  const file = await download;
  // The name begins with the EVSE's id in lower case and without its asterisks: DE*QUI*E11*1
  // becomes dequie111. A date with the year last and a time joined by underscores follow.
  expect(file.suggestedFilename()).toMatch(/^dequie111-\d\d-\d\d-\d{4}-\d\d_\d\d_\d\d\.metra$/);
  expect(await readFile(await file.path(), 'utf8')).toContain('<values evse="DE*QUI*E11*1">');
});

test('on a desktop a new charge leaves its readings their place', async ({ app, backend, page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await app.open('quillon', `#/evse/${examples.free}`, { user: 'fahrer' });
  await app.current.getByRole('button', { name: 'Kostenpflichtig starten' }).click();
  await expect(app.title('Vorgang starten')).toBeVisible();
  await backend.pass(1);
  await expect(app.title('Ladevorgang')).toBeVisible();
  // A charge that has just begun has no readings to show. The overview must not spread into the
  // free space: 600 pixels is less than half of the 1280 wide window.
  await expect(app.current.locator('session-readings')).toBeHidden();
  // `boundingBox` measures once and does not retry, so it has to come after the assertions that
  // wait for the session's page.
  expect((await app.current.locator('.overview').boundingBox())!.width).toBeLessThan(600);
});

test('a session outlasts a bad network, says when its figures are old, and keeps its final price', async ({
  app,
  backend,
  page,
}) => {
  const session = 'getEmobilityTransactionById';
  await page.clock.install();
  // The failure is in place before the page opens, so there are no earlier figures to fall back on
  // and the whole page reports the error. Ten seconds after the reset it has to recover without
  // any action by the user.
  await backend.set(session, { status: 500 });
  await app.open('quillon', '#/transaction/4711', { user: 'unterwegs' });
  await expect(app.current).toContainText('Die Daten konnten nicht geladen werden.');
  await backend.reset(session);
  await page.clock.runFor(10_000);
  await expect(figure(app, 'vsl. Kosten')).toBeVisible();

  const outdated = app.current.getByText('Die Daten konnten nicht aktualisiert werden.');
  // Now the page has figures, so the same request failing leads to a different message: the data
  // could not be updated.
  await backend.set(session, { offline: true });
  await page.clock.runFor(10_000);
  await expect(outdated).toBeVisible();
  await backend.reset(session);
  // The route handler is the promise's own `resolve`, which neither answers nor continues the
  // request. The first preview request therefore stays open until the test fulfils it further
  // down.
  const held = Promise.withResolvers<Route>();
  await page.route('**/getTransactionBillingPreview?*', held.resolve);
  // The page may have made up for it by itself, and then offers no other try.
  await app.current.locator('ion-refresher').dispatchEvent('ionRefresh');
  // The notice has to go although the preview is still unanswered; that request is held back, not
  // failed.
  await expect(outdated).toBeHidden();
  const preview = await held.promise;
  // Fetching now, before the stop, captures an estimate from the running session. It is delivered
  // after the final price to play the late answer.
  const response = await preview.fetch();

  await app.current.getByRole('button', { name: 'Vorgang beenden' }).click();
  await expect(app.toast).toContainText('Sie haben den Vorgang beendet.');
  await backend.pass(1);
  await page.clock.runFor(10_000);
  // This makes sure that the bill has been asked for, so that the estimate disappears because of
  // the bill and the late answer really comes after it.
  await expect.poll(() => backend.calls()).toContain('getTransactionBillingDetails');
  await expect(figure(app, 'vsl. Kosten')).toBeHidden();
  // Comparing the request object itself picks out the held preview among any others to the same
  // address. The wait is set up before `fulfill`, which triggers the event.
  const arrived = page.waitForEvent('requestfinished', (request) => request === preview.request());
  await preview.fulfill({ response });
  await arrived;
  // A second of page time gives the late answer the chance to be drawn. Without it the last check
  // could pass before the page had dealt with the answer.
  await page.clock.runFor(1000);
  await expect(figure(app, 'vsl. Kosten')).toBeHidden();
});

test('a stop is claimed only while it can still be carried out', async ({ app, backend, page }) => {
  const status = (text: string) => app.current.getByRole('status').filter({ hasText: text });
  const stop = app.current.getByRole('button', { name: 'Vorgang beenden' });
  await page.clock.install();
  await app.open('quillon', '#/transaction/4711', { user: 'unterwegs' });
  // The charging point does nothing.
  await backend.set('stopEmobilityTransaction', { body: '{"success":true}' });
  await stop.click();
  await expect(app.toast).toContainText('Sie haben den Vorgang beendet.');
  await expect(status('Ladevorgang wird beendet')).toBeVisible();
  // The server still reports the session as running, so after a minute the page has to take its
  // claim back and offer the stop again.
  await page.clock.runFor(60_000);
  await expect(status('Ladevorgang läuft')).toBeVisible();

  // The app goes while the request is on its way, and it never arrives.
  await page.route('**/stopEmobilityTransaction?*', () => undefined, { times: 1 });
  const sent = page.waitForRequest(/stopEmobilityTransaction/);
  await stop.click();
  // The restart must wait until the request has left the page; otherwise the test would not cover
  // a stop that was sent but not answered.
  await sent;
  await app.restart();
  // No answer ever reached the app, so the ending status can only come from something it kept
  // before the restart. That memory has to expire after a minute too.
  await expect(status('Ladevorgang wird beendet')).toBeVisible();
  await page.clock.runFor(60_000);
  await expect(status('Ladevorgang läuft')).toBeVisible();
  await backend.reset('stopEmobilityTransaction');
  await stop.click();
  await expect(app.toast).toContainText('Sie haben den Vorgang beendet.');
});

// Each row gives the account, its edition, a figure that must show and a text that must not. `as
// const` keeps the names literal, so that they can index `finished`: 'fahrer' opens
// #/transaction/1500.
for (const [name, edition, shown, missing] of [
  ['fahrer', 'quillon', 'Kosten (€)', 'Rückvergütung'],
  ['arbeitnehmer', 'korvelin-playground-employee', 'Parkzeit', 'Kosten (€)'],
  ['standort', 'standortpartner-tavek', 'Rückvergütung (€)', 'Kosten (€)'],
] as const) {
  test(`${name} opens a finished session from its link`, async ({ app, page }) => {
    await app.open(edition, `#/transaction/${finished[name]}`, { user: name });
    await expect(app.current.getByRole('status').filter({ hasText: 'Ladevorgang beendet' })).toBeVisible();
    await expect(figure(app, shown)).toBeVisible();
    await expect(app.current.locator('session-readings canvas')).toBeVisible();
    // A negative check passes at once on a page that is still empty, so it follows the checks that
    // wait for the figure and the chart.
    await expect(app.current).not.toContainText(missing);
    await expect(app.current.getByRole('button', { name: 'Vorgang beenden' })).toBeHidden();
    await expect(page.getByText('erfolgreich gestartet')).toBeHidden();
  });
}

test('a page that was pulled down before the bill was written says so until it is', async ({
  app,
  backend,
  page,
}) => {
  await page.clock.install();
  await app.open('quillon', '#/transaction/4711', { user: 'unterwegs' });
  await app.current.getByRole('button', { name: 'Vorgang beenden' }).click();
  await expect(app.toast).toContainText('Sie haben den Vorgang beendet.');
  // The bill is made to fail before the session ends at the server, so that no refresh in between
  // can fetch it.
  await backend.set('getTransactionBillingDetails', { status: 500 });
  await backend.pass(1);
  // Dispatching the event runs the refresh handler without imitating the drag of a finger.
  await app.current.locator('ion-refresher').dispatchEvent('ionRefresh');
  const outdated = app.current.getByText('Die Daten konnten nicht aktualisiert werden.');
  await expect(outdated).toBeVisible();
  await backend.reset('getTransactionBillingDetails');
  await page.clock.runFor(60_000);
  await expect(figure(app, 'vsl. Kosten')).toBeHidden();
  await expect(outdated).toBeHidden();
});

test('a session that has no bill yet has not failed to load', async ({ app, backend }) => {
  // The request itself succeeds and its body says that there is no preview. The page has to treat
  // this as a figure without a value and not offer another try, as it would after a failure.
  await backend.set('getTransactionBillingPreview', { body: '{"success":false}' });
  await app.open('quillon', '#/transaction/4711', { user: 'unterwegs' });
  await expect(figure(app, 'vsl. Kosten')).toBeVisible();
  await expect(app.current).not.toContainText('Erneut versuchen');
});

test('a session that nobody knows', async ({ app }) => {
  await app.open('quillon', '#/transaction/1', { user: 'fahrer' });
  await expect(app.current.getByText('Der Ladevorgang konnte nicht gefunden werden.')).toBeVisible();
});

test('a page that the browser translates shows the state and the price of now', async ({
  app,
  backend,
  page,
}) => {
  await page.clock.install();
  await app.open('quillon', '#/transaction/4711', { user: 'unterwegs' });
  const price = figure(app, 'vsl. Kosten (€)').locator('strong');
  await expect(price).toHaveText('1,70');
  // Imitates a browser's translation, which marks the root element and replaces text nodes with
  // nested `font` elements. The text nodes the app has been writing to are then no longer in the
  // document.
  await page.evaluate(async () => {
    document.documentElement.classList.add('translated-ltr');
    // Yields once, so that mutation observers told of the new class run before the first text is
    // replaced.
    await Promise.resolve();
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const found: Node[] = [];
    // The nodes are collected first because replacing the walker's current node would detach it
    // and end the walk early.
    while (texts.nextNode()) found.push(texts.currentNode);
    for (const text of found) {
      const translation = document.createElement('font');
      translation.innerHTML = `<font>${text.nodeValue}</font>`;
      text.parentNode!.replaceChild(translation, text);
    }
  });
  const state = app.current.locator('.state');
  // The outer and the inner `font` both hold the text, hence two equal entries. This proves that
  // the replacement reached the status before its updates are tested.
  await expect(state.locator('font')).toHaveText(['Ladevorgang läuft', 'Ladevorgang läuft']);

  await backend.pass(10);
  await page.clock.runFor(60_000);
  await expect(price).toHaveText('2,33');
  await app.current.getByRole('button', { name: 'Vorgang beenden' }).click();
  // `toHaveText` compares the whole text, so a translated remainder of the old status beside the
  // new one would fail here.
  await expect(state).toHaveText('Ladevorgang wird beendet');
});
