/*
 * Drives the app in a browser through choosing a charging point, starting a session, following it
 * and stopping it, also when responses get lost, requests fail or the user leaves halfway. `app`
 * taps and reads the screen, while `backend` decides how the server answers and tells which
 * operations were called. Two clocks run apart: `backend.pass` moves the server's time, in which
 * sessions begin and end, and `page.clock` moves the timers by which the app looks for them. To
 * let the app notice a change, a test moves the server first and the page after it; the other way
 * round, the app's look would come too early.
 */
import type { Page } from '@playwright/test';
import { demoPassword } from '../demo/accounts.ts';
import { examples } from '../demo/stations.ts';
import { type App, button, expect, test } from './app.ts';

/**
 * Looks on the page that is on top at the time of the check, so the same call serves before and
 * after a navigation. The employee edition names its button "Ladevorgang starten", which this does
 * not find.
 */
const startButton = (app: App) => app.current.getByRole('button', { name: 'Kostenpflichtig starten' });

/** Opens a charging point as a driver. */
async function choose(app: App, evseId: string): Promise<void> {
  // The `user` option stores a login before the app loads, so these tests skip the sign-in form.
  // The wait for the title lets callers tap at once.
  await app.open('quillon', `#/evse/${evseId}`, { user: 'fahrer' });
  await expect(app.title('Jetzt laden')).toBeVisible();
}

// Covers the whole way from the sign-in form to a running session and back. The double tap on the
// start button stands for the trembling finger: it has to end in a single start request, which the
// count further down proves.
test('a driver charges with two taps, however the finger trembles', async ({ app, backend, page }) => {
  // The phone's clock is wrong, as clocks are.
  await page.clock.install({ time: Date.now() + 600_000 });
  // Pages slide in, as they do for most users.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await app.open();
  await app.signIn('fahrer');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  // The last check after a sign-in.
  await expect.poll(() => backend.calls()).toContain('hasValidDefaultPayment');
  // Only the hash changes, so the app keeps running with its login and its shifted clock. Loading
  // the page anew would add start-up requests to those that are examined below.
  await app.goTo('#/location/details/DE/QUI/1');
  await expect(app.current.locator('evse-card').first()).toBeVisible();
  await expect(page.locator('ion-loading')).toBeHidden();

  // Remembers how many calls came before the charging point was opened, so that `slice(before)`
  // leaves only what the two taps caused. This relies on the waits above: a late check from the
  // sign-in would otherwise be counted with them.
  const before = (await backend.calls()).length;
  await app.current.locator('evse-card').first().click();
  await expect(app.current).toContainText('39,00 ct/kWh');
  await startButton(app).dblclick();
  await expect(app.title('Vorgang starten')).toBeVisible();
  await expect(app.current).toContainText('Bitte verbinden Sie den Ladepunkt mit Ihrem Auto.');
  await expect(page.locator('ion-loading')).toBeHidden();
  // While the message fades away, its contrast is poor.
  await expect(app.toast).toBeHidden();
  expect(await app.barriers()).toEqual([]);
  // The session has to begin on the server before the page's timers fire. Were the five seconds to
  // pass first, the app would look while the server's time still stood still, and find nothing.
  await backend.pass(1);
  await page.clock.fastForward(5000);
  await expect(app.title('Ladevorgang')).toBeVisible();
  await expect(app.current).toContainText(examples.free);
  // Pings are left out because they can fall between any two calls.
  const calls = (await backend.calls()).slice(before).filter((name) => name !== 'ping');
  const start = calls.indexOf('startEmobilityTransaction');
  // Comparing sets ignores order and repetition, but a missing or an additional operation before
  // the start still fails the test. It keeps the way to the start free of requests that would make
  // the driver wait.
  expect(new Set(calls.slice(0, start))).toEqual(
    new Set([
      'getEmobilityLocationsDataDetails',
      'getEmobilityTariffByChargePointId',
      'getEmobilityTransactions',
      'currentAgbAccepted',
    ]),
  );
  expect(await backend.count('startEmobilityTransaction')).toBe(1);

  // The waiting page has to be gone from the document, not merely covered, before the clock goes
  // on. The message is then expected within two more seconds of the page's time.
  await expect(page.locator('evse-transaction')).not.toBeAttached();
  await page.clock.runFor(2000);
  await expect(app.toast).toContainText('Der Ladevorgang wurde erfolgreich gestartet.');

  // The way back leads past the pages on the way.
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await expect(app.current.locator('evse-card').first()).toBeVisible();
  // After a reload the app has only its URL and what it has stored, so this shows that going back
  // works without the pages visited before, and that the menu still learns of the running session.
  await page.reload();
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await expect(app.current.getByRole('button', { name: 'Menü, ein Ladevorgang läuft' })).toBeVisible();
});

test('an employee charges with a key that is valid today', async ({ app, backend, page }) => {
  await page.clock.install();
  await app.open('korvelin-playground-employee');
  await app.signIn('arbeitnehmer');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  await app.goTo('#/location/details/DE/QUI/1');
  await app.current.locator('evse-card').first().click();
  const start = app.current.getByRole('button', { name: 'Ladevorgang starten' });
  const locked = { id: 1, data: { name: 'Alte Karte', disabled: '1' } };
  const body = JSON.stringify({ success: true, data: { records: [locked] } });
  // Valid for one answer only: the first tap gets nothing but a locked key and is refused, the
  // second gets the server's own list and leads on to the start. So the refusal must not be
  // remembered.
  await backend.set('getAuthenticators', { times: 1, body });
  await start.click();
  await expect(app.toast).toContainText('Sie haben keinen Zugriffschlüssel zugewiesen.');
  expect(await app.barriers()).toEqual([]);
  await start.click();
  await expect(app.title('Vorgang starten')).toBeVisible();
  await expect(app.current).toContainText('1.204,90');
  await backend.pass(1);
  await page.clock.fastForward(5000);
  await expect(app.title('Ladevorgang')).toBeVisible();
  // Employees are shown no tariff on this way, and the app must not even ask for one.
  expect(await backend.calls()).not.toContain('getEmobilityTariffByChargePointId');
});

test('an employee without a key of the employer starts nothing, whatever leads to the charging point', async ({
  app,
  backend,
  page,
}) => {
  // Without `times` the empty list stays for the whole test, so both tries below meet it. It is
  // set before the app opens, so that no earlier answer with a key can be kept.
  await backend.set('getAuthenticators', { body: '{"success":true,"data":{"records":[]}}' });
  await app.open('korvelin-playground-employee', `#/evse/${examples.free}`);
  await app.current.getByRole('button', { name: 'Anmelden' }).click();
  const modal = page.locator('ion-modal');
  await modal.getByLabel('E-Mail-Adresse').fill('arbeitnehmer@demo.example');
  await modal.getByLabel('Passwort').fill(demoPassword);
  await modal.getByRole('button', { name: 'Anmelden' }).click();
  await expect(modal).toBeHidden();
  for (let tries = 0; tries < 2; tries++) {
    // The message of the first try may still be showing during the second, so the text alone would
    // prove little. Waiting for the response shows that the app has asked again. The wait is set
    // up before the tap, or a quick response could be missed.
    const asked = page.waitForResponse(/getAuthenticators/);
    await app.current.getByRole('button', { name: 'Ladevorgang starten' }).click();
    await asked;
    await expect(app.toast).toContainText('Sie haben keinen Zugriffschlüssel zugewiesen.');
  }
  const calls = await backend.calls();
  // The refusal must come before any attempt to help itself: the app neither creates a key of its
  // own for the employee nor sends a start.
  expect(calls).not.toContain('createEmobilityAppAuthenticator');
  expect(calls).not.toContain('startEmobilityTransaction');
});

test('a page that frames the app gets no start button', async ({ app, page }) => {
  await app.open('quillon', `#/evse/${examples.free}`, { user: 'fahrer' });
  await expect(startButton(app)).toBeVisible();
  const src = page.url();
  // A plain file of the same origin takes the app's place, so that the frame added next shares the
  // stored login. That is why the price can appear in the frame, as it would for a signed-in
  // driver.
  await page.goto('/manifest.json');
  await page.evaluate(
    (src) => document.body.append(Object.assign(document.createElement('iframe'), { src })),
    src,
  );
  const framed = page.frameLocator('iframe');
  // Has to come before the check for the button. In a frame that is still empty the button is
  // missing too, and the test would pass without having looked at the page.
  await expect(framed.getByText('39,00 ct/kWh')).toBeAttached();
  await expect(framed.getByText('Kostenpflichtig starten')).not.toBeAttached();
});

test('whoever has not accepted the terms does so before the start', async ({ app, backend, page }) => {
  await choose(app, examples.free);
  // The app asks for the terms as soon as the page opens. Only when that call is through may the
  // switch be set; its single refusal would otherwise be spent there and not on the tap.
  await expect.poll(() => backend.calls()).toContain('currentAgbAccepted');
  await backend.set('currentAgbAccepted', { times: 1, body: '{"success":false}' });
  await startButton(app).click();
  await page.locator('ion-modal').getByRole('button', { name: 'Akzeptieren' }).click();
  await expect(page.locator('ion-modal')).toBeHidden();
  await startButton(app).click();
  await expect(app.title('Vorgang starten')).toBeVisible();
  // Of the two taps only the second may send a start: the first ends in the dialog, and accepting
  // the terms does not start anything by itself.
  expect(await backend.count('startEmobilityTransaction')).toBe(1);
});

test('a refused start says why, and the driver can try again', async ({ app, backend }) => {
  await choose(app, examples.refusesStart);
  // Besides the reason it checks that the focus is back on the button, so that somebody with a
  // keyboard or a screen reader can try again without searching for it.
  const tryAgain = async (reason: string) => {
    await startButton(app).click();
    await expect(app.toast).toContainText(reason);
    await expect(startButton(app)).toBeFocused();
  };
  await tryAgain('Der Ladepunkt hat den Start abgelehnt.');
  await app.goTo(`#/evse/${examples.lostTariff}`);
  await expect(app.current).toContainText('Fehler beim Laden der Preisinformation');
  await expect(app.current.getByRole('button', { name: 'Erneut versuchen' })).toBeVisible();
  // The price is missing here, yet the button has to work: the tap gets as far as the refusal for
  // an occupied point. A failed tariff request therefore does not block the start.
  await backend.setStatus(examples.lostTariff, 'CHARGING');
  await tryAgain('Der Ladepunkt ist belegt.');
  await backend.set('currentAgbAccepted', { status: 500 });
  await tryAgain('Der Server ist gerade nicht erreichbar.');

  // Fails once, so the page opens without the charging point's details and has no start button.
  // The next request for them succeeds.
  await backend.set('getEmobilityLocationsDataDetails', { times: 1, status: 500 });
  await app.goTo(`#/evse/${examples.free}`);
  const again = app.current.getByRole('button', { name: 'Erneut versuchen' });
  await expect(again).toBeVisible();
  await expect(startButton(app)).toBeHidden();
  // A response without the tariff must not stand in the way of the next one.
  await backend.set('getEmobilityTariffByChargePointId', { times: 1, body: '{"success":true,"data":[]}' });
  // This first retry brings the details but uses up the empty tariff answer, so the button comes
  // back while the price is still missing. The second retry brings the price, and with it the
  // offer to try again disappears.
  await again.click();
  await expect(startButton(app)).toBeEnabled();
  await again.click();
  await expect(app.current).toContainText('39,00 ct/kWh');
  await expect(again).toBeHidden();
});

test('whoever has locked the key of the app charges with a new one', async ({ app, page }) => {
  await choose(app, examples.refusesStart);
  await startButton(app).click();
  await expect(app.toast).toContainText('Der Ladepunkt hat den Start abgelehnt.');
  // Locks a key by its name on the account page and returns once the expected message shows. The
  // outcome is a parameter because the second lock below is carried out but not confirmed.
  const lock = async (key: string, outcome: string) => {
    await app.goTo('#/account/authenticators');
    await button(app.current, `Sperren: ${key}`).click();
    await button(page.getByRole('alertdialog'), 'Sperren').click();
    await expect(app.toast).toContainText(outcome);
  };
  await lock('Lade-App', 'Ihr Zugriffsschlüssel wurde gesperrt.');
  await app.goTo(`#/evse/${examples.free}`);
  await startButton(app).click();
  await expect(app.title('Vorgang starten')).toBeVisible();

  // The app doesn't know of it, as with a lock on another device.
  await app.loseResponse('disableEmobilityAuthenticator');
  // The server locks the key, but the app hears nothing and goes on using it. The next start is
  // therefore refused, and the one after it has to succeed, which it can only do if the refusal
  // makes the app give up that key.
  await lock('Quillon-Web', 'nicht bestätigt');
  await app.goTo(`#/evse/${examples.fast}`);
  await startButton(app).click();
  await expect(app.toast).toContainText('Dieser Zugangsschlüssel ist gesperrt.');
  await startButton(app).click();
  await expect(app.title('Vorgang starten')).toBeVisible();
});

// Two sessions are ordered, and the one ordered first begins last. After one minute of server time
// only the one at `examples.free` is reported; three minutes later the one at
// `examples.beginsLate` follows. The menu goes by the later beginning, not by the order of the
// taps.
test('the menu leads to the session that was started last, and to the next that runs when it has ended', async ({
  app,
  backend,
  page,
}) => {
  await page.clock.install();
  await choose(app, examples.beginsLate);
  await startButton(app).click();
  await expect(app.title('Vorgang starten')).toBeVisible();
  await app.goTo(`#/evse/${examples.free}`);
  await startButton(app).click();
  await expect(app.title('Vorgang starten')).toBeVisible();
  await backend.pass(1);
  await page.clock.fastForward(5000);
  const started = app.toast.filter({ hasText: 'Der Ladevorgang wurde erfolgreich gestartet.' });
  await expect(started).toBeVisible();
  // The first message has to be gone before time goes on, since the second has the same text and
  // could not be told from it.
  await button(started, 'OK').click();
  await expect(started).toBeHidden();

  await backend.pass(3);
  await page.clock.fastForward(60_000);
  await expect(started).toBeVisible();
  // Goes to the history first, so that the page with the session is no longer on top and what
  // shows afterwards really comes from the menu entry.
  const showActive = async () => {
    await app.goTo('#/transaction/history');
    await expect(app.title('Meine Ladevorgänge')).toBeVisible();
    await button(await app.openMenu(), 'Aktiver Ladevorgang').click();
  };
  await showActive();
  await expect(app.current).toContainText(examples.beginsLate);
  await app.current.getByRole('button', { name: 'Vorgang beenden' }).click();
  await expect(app.toast).toContainText('Sie haben den Vorgang beendet.');
  await backend.pass(1);
  await page.clock.fastForward(10_000);
  await expect(app.current.getByRole('status').filter({ hasText: 'Ladevorgang beendet' })).toBeVisible();
  await showActive();
  await expect(app.current).toContainText(examples.free);
});

// Two cases of the same stop, told apart by what the app hears. With a response it knows that the
// session is ending and still says so after the restart. With the response lost it reports that
// nothing was confirmed and shows the session as running, although the server has received the
// stop.
for (const [name, isLost, message, status] of [
  ['was told to stop', false, 'Sie haben den Vorgang beendet.', 'Ladevorgang wird beendet'],
  ['may have been', true, 'Das Beenden wurde nicht bestätigt.', 'Ladevorgang läuft'],
] as const) {
  test(`a session that ${name} does not pass for a new one after a restart`, async ({ app }) => {
    await app.open('quillon', '#/transaction/4711', { user: 'unterwegs' });
    if (isLost) await app.loseResponse('stopEmobilityTransaction');
    await app.current.getByRole('button', { name: 'Vorgang beenden' }).click();
    await expect(app.toast).toContainText(message);
    // Waits for pending writes to the browser's databases before reloading; otherwise the outcome
    // would depend on whether the app was quick enough to store what it knows.
    await app.restart();
    await expect(app.current.getByRole('status').filter({ hasText: status })).toBeVisible();
    await app.goTo(`#/evse/${examples.inUse}`);
    await startButton(app).click();
    await expect(app.toast).toContainText('Der Ladepunkt ist belegt.');
    // Staying on this page is the point: the refusal must not be taken for a lost start whose
    // session has been found, which would lead on to the old one.
    await expect(app.title('Jetzt laden')).toBeVisible();
  });
}

test('a visitor signs in to see the price, adds a way to pay and charges', async ({ app, backend, page }) => {
  await app.open('quillon', `#/evse/${examples.free}`);
  await expect(app.current).toContainText('Oder melden Sie sich an');
  await expect(startButton(app)).toBeHidden();
  // The login holds, although nobody knows yet of what kind the contract is.
  await backend.set('getMyContract', { offline: true });
  await app.current.getByRole('button', { name: 'Anmelden' }).click();
  const modal = page.locator('ion-modal');
  await modal.getByLabel('E-Mail-Adresse').fill('ohnezahlung@demo.example');
  await modal.getByLabel('Passwort').fill(demoPassword);
  await modal.getByRole('button', { name: 'Anmelden' }).click();
  await expect(app.current).toContainText('39,00 ct/kWh');
  const refusal = 'Bitte hinterlegen Sie zuerst eine Zahlungsmethode.';
  await backend.set('startEmobilityTransaction', {
    body: JSON.stringify({
      success: false,
      errorCode: 'error_no_valid_default_payment_method',
      // So long a text shows until the end of the test, and must not lie over what is tapped.
      messageLocalized: refusal.padEnd(3000),
    }),
  });
  await startButton(app).click();
  // The message of the sign-in may still be in the document, and a check on several matches at
  // once would fail. The newest one comes last.
  await expect(app.toast.last()).toContainText(refusal);
  // The switch has no limit, so without this the start after adding the bank account would be
  // refused as well.
  await backend.reset('startEmobilityTransaction');
  await modal.getByRole('button', { name: 'Zahlungsmittel hinzufügen' }).click();
  await page.getByRole('button', { name: 'Sepa Lastschrift hinzufügen' }).click();
  const bankAccount = modal.locator('user-payment-sepa');
  await bankAccount.getByLabel('Kontoinhaber').fill('Tilda Moor');
  await bankAccount.getByRole('textbox', { name: 'IBAN' }).fill('DE02120300000000202051');
  await bankAccount.getByRole('button', { name: 'Zahlungsmittel hinzufügen' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ja' }).click();
  await expect(modal).toBeHidden();
  await startButton(app).click();
  await expect(app.title('Vorgang starten')).toBeVisible();
});

// These tests share one promise: once a start was sent, the app finds the session, whatever went
// wrong between the tap and its beginning. They differ in what is lost, when time passes and which
// page is open by then.
test.describe('a session that has begun is found', () => {
  // The message proves that the session was found. The page on top differs between the tests: it
  // has either the menu button, which then has to mention the session, or it is still the charging
  // point's page.
  const isFollowed = async (app: App) => {
    await expect(app.toast).toContainText('Der Ladevorgang wurde erfolgreich gestartet.');
    const menu = app.current.getByRole('button', { name: 'Menü, ein Ladevorgang läuft' });
    await expect(menu.or(app.title('Jetzt laden'))).toBeVisible();
  };

  test('although its start had no response', async ({ app, backend, page }) => {
    await page.clock.install();
    await choose(app, examples.free);
    await app.loseResponse('startEmobilityTransaction');
    await startButton(app).click();
    await expect(app.toast).toContainText('Der Start wurde nicht bestätigt.');
    await backend.pass(1);
    await page.clock.fastForward(60_000);
    await isFollowed(app);
  });

  test('by whoever starts it again because the first start had no response', async ({ app, backend }) => {
    await choose(app, examples.free);
    await app.loseResponse('startEmobilityTransaction');
    await startButton(app).click();
    await expect(app.toast).toContainText('Der Start wurde nicht bestätigt.');
    await backend.pass(1);
    // Only the first response is lost, so this request gets its answer. By now the server's minute
    // has passed and the session exists, and the second tap leads straight to it instead of
    // reporting the point as occupied.
    await startButton(app).click();
    await expect(app.title('Ladevorgang')).toBeVisible();

    // What is about to end does not pass for a new session.
    await app.current.getByRole('button', { name: 'Vorgang beenden' }).click();
    await expect(app.toast).toContainText('Sie haben den Vorgang beendet.');
    await app.goTo(`#/evse/${examples.free}`);
    await startButton(app).click();
    // The same tap on the same occupied point now has to be refused. No server time has passed
    // since the stop, so the session is still there, but the app knows that it was told to end.
    await expect(app.toast).toContainText('Der Ladepunkt ist belegt.');
    await expect(app.title('Jetzt laden')).toBeVisible();
  });

  test('although the start brought no figures and the network was gone while it waited', async ({
    app,
    backend,
    page,
  }) => {
    await page.clock.install();
    await choose(app, examples.free);
    // The request does reach the server, which starts the session; only the body of the response
    // is replaced, so that the app learns of a success without anything that identifies the
    // session.
    await page.route('**/startEmobilityTransaction', async (route) =>
      route.fulfill({ response: await route.fetch(), json: { success: true } }),
    );
    await backend.set('getEmobilityTransactions', { offline: true });
    await startButton(app).click();
    await expect(app.title('Vorgang starten')).toBeVisible();
    // Two minutes and five seconds, enough for the app to give up waiting. `runFor` fires every
    // timer on the way, so the app goes through its repeated looks, all of them failing;
    // `fastForward` would fire each due timer at most once.
    await page.clock.runFor(125_000);
    await expect(app.toast).toContainText('Der Start wurde nicht bestätigt.');
    await backend.reset('getEmobilityTransactions');
    await backend.pass(1);
    await page.clock.fastForward(60_000);
    await isFollowed(app);
  });

  test('although the app was closed while it waited', async ({ app, backend, page }) => {
    await page.clock.install();
    await choose(app, examples.free);
    await startButton(app).click();
    await expect(app.title('Vorgang starten')).toBeVisible();
    // Leaving for an empty page ends the running app, so only what it has stored can remind it of
    // the start.
    await page.goto('about:blank');
    const firstLook = page.waitForResponse(/getEmobilityTransactions/);
    await page.goto('/');
    // The new app has to look once before the session begins. Otherwise it could find it in its
    // very first look, and the test would not show that it keeps looking.
    await firstLook;
    await backend.pass(1);
    await page.clock.fastForward(60_000);
    await isFollowed(app);
  });

  test('although it has ended before the phone was unlocked', async ({ app, backend, page }) => {
    await page.clock.install();
    await choose(app, examples.free);
    await startButton(app).click();
    await expect(app.title('Vorgang starten')).toBeVisible();
    // Both clocks jump by seven hours, 420 minutes on the server. The page's timers do not run in
    // between, as on a locked phone, so the app first hears of the session when it is already
    // over.
    await backend.pass(7 * 60);
    await page.clock.fastForward('07:00:00');
    await expect(app.current.getByRole('status').filter({ hasText: 'Ladevorgang beendet' })).toBeVisible();
    await expect(app.current).toContainText(examples.free);
  });

  test('although the page that waits for it can not be loaded', async ({ app, backend, page }) => {
    await page.clock.install();
    await choose(app, examples.free);
    // Blocks only the script of the waiting page. A name such as `evse-transaction-AB12.js`
    // matches, while `evse-transaction-details-AB12.js` is excluded by the lookahead and still
    // loads. The route comes after `choose`, which needs none of this.
    await page.route(/evse-transaction-(?!details|overview)[^/]+\.js/, (route) => route.abort());
    await startButton(app).click();
    await expect(app.title('Fehler')).toBeVisible();
    await backend.pass(1);
    await page.clock.fastForward(5000);
    await expect(app.toast).toContainText('Der Ladevorgang wurde erfolgreich gestartet.');
  });

  test('although the driver has not waited for it', async ({ app, backend, page }) => {
    await page.clock.install();
    await choose(app, examples.roaming);
    await startButton(app).click();
    await app.current.getByRole('button', { name: 'schließen' }).click();
    await expect(app.title('Ladestationen')).toBeVisible();
    await backend.pass(1);
    await page.clock.fastForward(60_000);
    await isFollowed(app);
  });

  test('although it ran before the start', async ({ app, backend, page }) => {
    await page.clock.install();
    await app.open('quillon', `#/evse/${examples.inUse}`, { user: 'unterwegs' });
    // The answer is a bare success that names no session, and no server time passes. When the wait
    // is over, the only session to be shown is the one that was running before the tap.
    await backend.set('startEmobilityTransaction', { body: '{"success":true}' });
    await startButton(app).click();
    await expect(app.title('Vorgang starten')).toBeVisible();
    await page.clock.runFor(125_000);
    await expect(app.current.getByRole('status').filter({ hasText: 'Ladevorgang läuft' })).toBeVisible();
  });

  test('although it began after the app had stopped waiting', async ({ app, backend, page }) => {
    await page.clock.install();
    await choose(app, examples.beginsLate);
    await startButton(app).click();
    await expect(app.title('Vorgang starten')).toBeVisible();
    // The server's time stands still during these two minutes, so the app rightly reports that
    // nothing has started. The session begins only with the three minutes below, and the app has
    // to be looking still, although it has already given its verdict.
    await page.clock.runFor(125_000);
    await expect(app.toast).toContainText('Es wurde kein Ladevorgang gestartet.');
    await expect(app.title('Ladestationen')).toBeVisible();
    await backend.pass(3);
    await page.clock.fastForward(60_000);
    await isFollowed(app);
  });
});

test.describe('an employee’s card charges while the app is open', () => {
  const email = 'arbeitnehmer@demo.example';
  const start = (app: App) => app.current.getByRole('button', { name: 'Ladevorgang starten' });
  const menu = (app: App) => app.current.getByRole('button', { name: 'Menü, ein Ladevorgang läuft' });

  // Starts a session that the app under test has not ordered. Its first look has to be over by
  // then, or it would know the session from the beginning. The 0.2 minutes are twelve seconds of
  // server time, in which the session begins.
  test.beforeEach(async ({ app, backend, page }) => {
    await page.clock.install();
    const firstLook = page.waitForResponse(/getEmobilityTransactions/);
    await app.open('korvelin-playground-employee', '', { user: 'arbeitnehmer' });
    await firstLook;
    const order = { chargePointEvse: examples.free, authenticatorId: `card-${email}` };
    await backend.order(email, 'startEmobilityTransaction', order);
    await backend.pass(0.2);
  });

  test('and the menu knows it from the history, even if one request for it was refused', async ({
    app,
    backend,
  }) => {
    await button(await app.openMenu(), 'Meine Ladevorgänge').click();
    await expect(app.current.locator('transaction-card').first()).toContainText('Aktiver Ladevorgang');
    // One refusal only. The page reports that the session was not found, but the menu must keep
    // it: a single failed request is no proof that it has ended.
    await backend.set('getEmobilityTransactionById', { status: 404, body: '{"success":false}', times: 1 });
    await button(await app.openMenu(), 'Aktiver Ladevorgang').click();
    await expect(app.current).toContainText('Der Ladevorgang konnte nicht gefunden werden.');
    await expect(menu(app)).toBeVisible();
  });

  test('and whoever comes back to the app sees it, and later its end', async ({ app, backend }) => {
    const looks = () => backend.count('getEmobilityTransactions');
    const before = await looks();
    await app.lookAway(600);
    await expect(menu(app)).toBeVisible();
    // Coming back after ten minutes costs exactly one request, not one for every look that was due
    // in the meantime.
    expect(await looks()).toBe(before + 1);

    await button(await app.openMenu(), 'Meine Ladevorgänge').click();
    const newest = app.current.locator('transaction-card').first();
    await expect(newest).toContainText('Aktiver Ladevorgang');
    // `order` appends the operation to the URL as it is, so the query can carry the number of the
    // session that the card has started.
    await backend.order(email, 'stopEmobilityTransaction?transactionId=4713');
    await backend.pass(1);
    await app.lookAway(600);
    await expect(newest).not.toContainText('Aktiver Ladevorgang');
  });

  test('and a start leads to its session, which the menu then knows', async ({ app, backend }) => {
    // One look at the sessions fails, so the start has to reach the running session in spite of
    // that, and the menu has to learn of it from there.
    await backend.set('getEmobilityTransactions', { offline: true, times: 1 });
    await app.goTo(`#/evse/${examples.free}`);
    await start(app).click();
    await expect(app.title('Ladevorgang')).toBeVisible();
    await app.goTo('#/location');
    await expect(menu(app)).toBeVisible();
  });

  test('and what it has charged does not pass for the session of a later start', async ({
    app,
    backend,
    page,
  }) => {
    await backend.order(email, 'stopEmobilityTransaction?transactionId=4713');
    await backend.pass(1);
    await app.goTo(`#/evse/${examples.free}`);
    await start(app).click();
    await expect(app.title('Vorgang starten')).toBeVisible();
    // Makes sure that the app has looked while the card's finished session was the only new one.
    // Had it been mistaken for the result of this start, the status at the end would not say that
    // a session is running.
    const looked = page.waitForResponse(/getEmobilityTransactions/);
    await page.clock.fastForward(60_000);
    await looked;
    await backend.pass(1);
    await page.clock.fastForward(5000);
    await expect(app.current.getByRole('status').filter({ hasText: 'Ladevorgang läuft' })).toBeVisible();
  });
});

test('an old session that nobody has closed is not the one that runs', async ({ app, page }) => {
  // Alters the first page of the history on its way to the app: the thirteenth record, at index
  // 12, loses its end. The rest of the response stays as the server sent it.
  await page.route(/getEmobilityTransactions\?offset=0&limit=20/, async (route) => {
    const response = await route.fetch();
    const json = (await response.json()) as { data: { records: { data: { completedAt: null } }[] } };
    json.data.records[12].data.completedAt = null;
    await route.fulfill({ response, json });
  });
  await app.open('quillon', '#/transaction/history', { user: 'fahrer' });
  await expect(app.current.getByText('Aktiver Ladevorgang')).toHaveCount(1);
  // The name has to match exactly, so this fails if the button reads "Menü, ein Ladevorgang
  // läuft". The list may mark the old entry as active, but the menu must not follow it.
  await expect(button(app.current, 'Menü')).toBeVisible();
});

test('the charging points keep their order when somebody comes back to them', async ({ app, backend }) => {
  await app.open('quillon', '#/location/details/DE/QUI/1', { user: 'fahrer' });
  const points = app.current.locator('evse-card');
  await expect(points).toContainText([/E1\*1.*Verfügbar/s, /E1\*2.*Verfügbar/s]);
  await points.first().getByRole('button', { name: 'Auswählen' }).click();
  await startButton(app).click();
  await expect(app.title('Vorgang starten')).toBeVisible();
  await backend.setStatus(examples.free, 'CHARGING');
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  // A list of patterns is matched against the cards in order and in number. The first point is
  // occupied now and must still come first, not drop behind the free one. The `s` flag lets the
  // dot match line breaks within a card.
  await expect(points).toContainText([/E1\*1.*Aktiver Ladevorgang/s, /E1\*2.*Verfügbar/s]);
});

test('whoever goes back while the page of the new session loads still gets there', async ({
  app,
  backend,
  page,
}) => {
  await page.clock.install();
  await choose(app, examples.free);
  await startButton(app).click();
  await expect(app.title('Vorgang starten')).toBeVisible();
  const requested = page.waitForRequest(/evse-transaction-details-/);
  // Keeps back the script of the session's page, so that the app is caught in the middle of the
  // navigation. The wait for the request is set up before, and `pressBack` follows only when the
  // request is out; released earlier, the page might already be open.
  const release = await app.holdResponse('evse-transaction-details-');
  await backend.pass(1);
  await page.clock.fastForward(5000);
  await requested;
  await app.pressBack();
  release();
  await expect(app.title('Ladevorgang')).toBeVisible();
});

test.describe('a charging point is named without the map', () => {
  // Plays the part of the device's scanner by an event on the window, named after the kind, with
  // the text that was read as its detail. Left out, the text stands for a scan without a result.
  const find = (page: Page, kind: 'code' | 'tag', text?: string) =>
    page.evaluate(([name, detail]) => dispatchEvent(new CustomEvent(name!, { detail })), [kind, text]);

  test('by its id in a browser, where nothing else is offered', async ({ app }) => {
    await app.open('quillon', '#/transaction/start');
    const choose = app.current.getByRole('button', { name: 'Ladepunkt auswählen' });
    // The beginning of an id is not enough to enable the button. The next one has the full form
    // but belongs to no charging point, so it is sent and refused; the last shows that lower case
    // is accepted too.
    await app.current.getByLabel('Ladepunkt-ID').fill('DE*Q');
    await expect(choose).toBeDisabled();
    await expect(app.current.getByText('QR-Code scannen')).toBeHidden();
    await app.current.getByLabel('Ladepunkt-ID').fill('de*qui*e999999');
    await choose.click();
    await expect(app.toast).toContainText('Es konnte kein Ladepunkt mit dieser ID gefunden werden.');
    await app.current.getByLabel('Ladepunkt-ID').fill(examples.free.toLowerCase());
    await choose.click();
    await expect(app.title('Jetzt laden')).toBeVisible();
    await expect(app.current).toContainText(examples.free);
  });

  test('by the code on its sticker, which can hold anything', async ({ app, backend, page }) => {
    const { origin } = new URL(backend.root);
    const requests: string[] = [];
    // Collects requests outside the REST interface together with their authorization header. A
    // missing header is written as "undefined", which the check on the sticker's link expects: the
    // driver's login must not go along to an address that came from a code.
    page.on('request', (request) => {
      if (!request.url().includes('/rest:'))
        requests.push(`${request.url()} ${request.headers()['authorization']}`);
    });
    await app.open('quillon', '#/transaction/start', { device: 'ios', user: 'fahrer' });
    const scan = async (code?: string) => {
      await app.current.getByRole('button', { name: 'Scan Code' }).click();
      await find(page, 'code', code);
    };
    // A scan that brings nothing must leave the button usable for the next one.
    await scan();
    const unreadable = 'Leider konnte der QR-Code nicht gelesen werden.';
    // Contains "http" but is no web address, so looking for that word alone would not be enough to
    // tell a link.
    await scan('javascript:alert("http")');
    await expect(app.toast).toContainText(unreadable);
    // The next scan would be ignored while this link is still followed.
    const followed = page.waitForRequest(/s\/anderswo/);
    await scan(`${origin}/s/anderswo`);
    await followed;
    await expect(page.locator('ion-loading')).not.toBeAttached();
    await expect(app.toast).toContainText(unreadable);
    await scan(`${origin}/s/frei`);
    await expect(app.current).toContainText(examples.free);
    expect(requests).toContain(`${origin}/s/frei undefined`);
    await app.current.getByRole('button', { name: 'Zurück' }).click();
    // The asterisks of the id arrive encoded, with "DE*QUI" as "DE%2aQUI", and the app has to
    // decode them before it looks for the charging point.
    await scan(`https://laden.example/${examples.fast.replaceAll('*', '%2a')}`);
    await expect(app.current).toContainText(examples.fast);
  });

  test('by its tag, which a phone reads again and again', async ({ app, page }) => {
    await app.open('velmara', '#/transaction/start', { device: 'android' });
    await expect(app.current.getByText('NFC-Chip scannen')).toBeVisible();
    expect(await app.barriers()).toEqual([]);
    for (let times = 0; times < 3; times++) await find(page, 'tag', `https://laden.example/${examples.free}`);
    await expect(app.current).toContainText(examples.free);
    // A fourth reading arrives while the page of this charging point is already open. One step
    // back then has to reach the page for choosing, which it would not if the readings had piled
    // up pages.
    await find(page, 'tag', `https://laden.example/${examples.free}`);
    await app.current.getByRole('button', { name: 'Zurück' }).click();
    await expect(app.title('Ladepunkt direkt wählen')).toBeVisible();
  });

  test('or leads to the page of another operator, where the edition wants it', async ({
    app,
    backend,
    page,
  }) => {
    const url = `${new URL(backend.root).origin}/p/willkommen`;
    await app.open('velmara', '#/transaction/start', {
      device: 'android',
      fields: { velmara: { adhocForward: true } },
    });
    await app.current.getByRole('button', { name: 'Scan Code' }).click();
    await find(page, 'code', url);
    // The wait has to begin before the tap, since the new window can open before the tap has
    // returned.
    const popup = page.waitForEvent('popup');
    const alert = page.getByRole('alertdialog', { name: 'Weiterleitung' });
    // The question has to end with the host of the link, so that the user sees where it leads
    // before agreeing. The port differs with the server's setup, hence the digits.
    await expect(alert.getByText(/Ladesäule weitergeleitet werden\?\s+localhost:\d+$/)).toBeVisible();
    await alert.getByRole('button', { name: 'Weiterleiten' }).click();
    await expect(await popup).toHaveURL(url);
  });
});
