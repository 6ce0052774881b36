/*
 * Plays through what happens when people tap twice, go back or type on while the app still waits
 * for an answer. Most tests follow one pattern: hold a response, request or script, act in the
 * meantime, then call the returned function to let it go and look at what the late arrival does.
 * Where time itself matters, the page's clock is replaced before the app opens and moved by hand.
 * What reached the server is checked by counting calls or reading a request, what the user learns
 * by toasts, titles and overlays.
 */
import { demoPassword } from '../demo/accounts.ts';
import { examples } from '../demo/stations.ts';
import { button, expect, test } from './app.ts';
import { edition as partnerEdition } from './partner.ts';

const driver = { user: 'fahrer' };

test('a page whose script hangs keeps nobody from another, and opens no more once it was given up', async ({
  app,
  page,
}) => {
  await app.open('quillon', '#/account', driver);
  const letCome = await app.holdResponse('user-invoices-');
  await app.current.getByText('Optionen', { exact: true }).click();
  await button(app.current, 'Rechnungen anzeigen').click();
  await button(app.current, 'Passwort ändern').click();
  await expect(app.title('Passwort ändern')).toBeVisible();
  await page.goBack();
  await button(app.current, 'Rechnungen anzeigen').click();
  await (await app.openMenu()).getByRole('button', { name: 'Ladestationen' }).click();
  await expect(app.title('Ladestationen')).toBeVisible();
  // The listener has to be there before the script is let go, since waitForResponse sees only what
  // comes after it. A count of zero would pass at the first look, so the script must have arrived
  // in full, and the menu opened once more, before the absence of the invoices means anything.
  const script = page.waitForResponse(/user-invoices-.*js/);
  letCome();
  await (await script).finished();
  await app.openMenu();
  await expect(page.locator('user-invoices')).toHaveCount(0);
});

test('an order leaves at once, and nobody gets out of it to order again', async ({ app, backend, page }) => {
  await app.open('quillon', `#/evse/${examples.free}`, driver);
  const start = button(app.current, 'Kostenpflichtig starten');
  await expect(start).toBeEnabled();
  const letCome = await app.holdResponse('startEmobilityTransaction');
  await start.click();
  await expect(page.locator('ion-loading')).toBeVisible();
  // The answer is held, so the order is certainly still open when Back and Escape are pressed.
  // Neither may take the overlay away, because the start button beneath it would then be free for
  // a second order.
  await page.goBack();
  await expect(page).toHaveURL(/#\/evse\//);
  await page.keyboard.press('Escape');
  await expect(page.locator('ion-loading')).toBeVisible();
  letCome();
  await expect(app.title('Vorgang starten')).toBeVisible();
  expect(await backend.count('startEmobilityTransaction')).toBe(1);
});

test('the second half of a double click on a window that has just closed orders nothing', async ({
  app,
  backend,
  page,
}) => {
  await page.clock.install();
  await app.open('quillon', `#/evse/${examples.free}`, driver);
  const start = button(app.current, 'Kostenpflichtig starten');
  await expect(start).toBeEnabled();
  // All three events happen in one call inside the page, so next to no time passes between the
  // window's focus and the click. Separate calls from the test would put an unknown delay between
  // them.
  await start.evaluate((element: HTMLElement) => {
    dispatchEvent(new Event('focus'));
    element.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true, composed: true }));
    element.click();
  });
  await expect(app.toast).toContainText('Bitte tippen Sie noch einmal.');
  expect(await backend.count('startEmobilityTransaction')).toBe(0);
  // Moves the page's clock past the time in which a click after the focus is refused; the same
  // button then has to work.
  await page.clock.fastForward(1000);
  await start.click();
  await expect(app.title('Vorgang starten')).toBeVisible();
});

// The first number is how long the script of the next page is held after the first tap, the second
// how long after its release the finger taps again. The last pair thus taps again 1250 ms after
// the first tap, but only 250 ms after the script came.
for (const [hesitation, pause] of [
  [0, 300],
  [0, 450],
  [1000, 250],
]) {
  test(`a finger that taps again after ${hesitation + pause} ms orders nothing, and one that means it a session`, async ({
    app,
    backend,
    page,
  }) => {
    await page.clock.install();
    await app.open('quillon', '#/location/details/DE/QUI/1', driver);
    // The tap below goes by coordinates and waits for no element, so the cards must be in place
    // first.
    await expect(app.current.getByText('39,00 ct/kWh')).toHaveCount(2);
    // At the foot of the page, where a charging point's card gives way to the button that starts a session.
    const tap = () => page.mouse.click(150, 800);
    const start = button(app.current, 'Kostenpflichtig starten');
    const letCome = await app.holdResponse('evse-transaction-overview-');
    // From here on the page's time stands still and moves only through runFor, which makes the
    // pauses exact however slow the machine is.
    await page.clock.pauseAt(Date.now() + 60_000);
    await tap();
    await page.clock.runFor(hesitation);
    letCome();
    let passed = 0;
    const pass = async (time: number) => page.clock.runFor(time).then(() => (passed += time));
    // Each look first gives the page 10 ms, and passed adds them up. This shows when the button
    // appears and can be pressed without losing track of the time since the release.
    await expect.poll(() => pass(10).then(() => start.isVisible())).toBe(true);
    await expect.poll(() => pass(10).then(() => start.isEnabled())).toBe(true);
    // An order begins with an overlay, which the way back counts at once.
    const countSteps = () => page.evaluate(() => history.length);
    const steps = await countSteps();
    // The list is built once, before the loop starts. If the button took 40 ms in the first case,
    // the rests are 260 and 400, which puts the taps at 300 and 700 ms after the release. Both
    // have to be ignored.
    for (const rest of [pause - passed, 400]) {
      await page.clock.runFor(rest);
      await tap();
    }
    expect(await countSteps()).toBe(steps);
    await page.clock.runFor(1000);
    await tap();
    // The order needs running time again to get its answer and change the page.
    await page.clock.resume();
    await expect(app.title('Vorgang starten')).toBeVisible();
    expect(await backend.count('startEmobilityTransaction')).toBe(1);
  });
}

test('an order waits for no script', async ({ app, backend, page }) => {
  await app.open('quillon', `#/evse/${examples.free}`, driver);
  await expect(button(app.current, 'Kostenpflichtig starten')).toBeEnabled();
  // Whatever has not been loaded by now never comes.
  await page.route('**/*.js', () => undefined);
  await button(app.current, 'Kostenpflichtig starten').click();
  await expect.poll(() => backend.count('startEmobilityTransaction')).toBe(1);
});

test('a partner who gives up at one charging point starts none but the next', async ({ app, page }) => {
  const [first, second] = ['DE*VEL*E70001*1', 'DE*VEL*E70001*2'];
  await app.open(partnerEdition, '#/location/details/DE/VEL/60001', { user: 'standort' });
  const tap = async (id: string) => {
    await button(app.current, `Aktionen: ${id}`).click();
    await button(page.locator('ion-popover'), 'Ladevorgang starten').click();
  };
  // Holds the answer for the first charging point while the second is chosen. When it arrives at
  // last, it may neither turn the order back to the first nor open another sheet. The id in the
  // request that is sent proves the one, the hidden sheet at the end the other.
  const letCome = await app.holdResponse('getAuthenticators');
  await tap(first);
  await expect(page.locator('ion-loading')).toBeVisible();
  await page.goBack();
  await expect(page.locator('ion-loading')).toBeHidden();
  await tap(second);
  const sheet = page.locator('ion-action-sheet');
  await expect(sheet).toBeVisible();
  letCome();
  const sent = page.waitForRequest(/startEmobilityTransaction/);
  await sheet.getByRole('button').first().click();
  expect(new URLSearchParams((await sent).postData()!).get('chargePointEvse')).toBe(second);
  await expect(app.toast).toContainText('Ladevorgang erfolgreich gestartet.');
  await expect(sheet).toBeHidden();
});

test('a stop is under way also for who comes back to the session', async ({ app, page }) => {
  await app.open('quillon', '#/transaction/history', { user: 'unterwegs' });
  // Functions, so that app.current is read anew at each call, after the page has changed.
  const open = () => app.current.getByRole('heading').getByRole('button').first().click();
  const status = (text: string) => app.current.getByRole('status').filter({ hasText: text });
  await open();
  await button(app.current, 'Vorgang beenden').click();
  await expect(app.toast).toContainText('Sie haben den Vorgang beendet.');
  await page.goBack();
  await open();
  await expect(status('Ladevorgang wird beendet')).toBeVisible();
});

test('a driver who leaves the page that waits for the session hears of it all the same', async ({
  app,
  backend,
  page,
}) => {
  await app.open('quillon', `#/evse/${examples.free}`, driver);
  await button(app.current, 'Kostenpflichtig starten').click();
  await expect(app.title('Vorgang starten')).toBeVisible();
  await page.goBack();
  await expect(app.title('Ladestationen')).toBeVisible();
  // Comes only after the waiting page has been left, so the toast must be the work of something
  // that outlives that page.
  await backend.pass(1);
  await expect(app.toast).toContainText('Der Ladevorgang wurde erfolgreich gestartet.');
});

test('what was typed last is saved, and nobody is led away from what they still type', async ({
  app,
  backend,
  page,
}) => {
  // Back ends only the waiting: the form stays open and the request goes on.
  const stopWaiting = async () => {
    await expect(page.locator('ion-loading')).toBeVisible();
    await page.goBack();
    await expect(page.locator('ion-loading')).toBeHidden();
  };
  await app.open('quillon', '#/account/edit', driver);
  const street = app.current.getByLabel('Straße');
  await street.fill('Am Tor');
  await app.current.getByLabel('Kundennummer').fill('4711');
  let letCome = await app.holdResponse('updateCustomerById');
  // The contract is sent only after the customer's answer, which is held. By then the field says
  // 'Am Torbogen', yet the request must carry 'Am Tor', the value at the time of the press. The
  // customer number is not part of this data.
  const sent = page.waitForRequest(/updateEmobilityContractById/);
  await button(app.current, 'Speichern').click();
  await stopWaiting();
  await street.fill('Am Torbogen');
  letCome();
  expect((await sent).postDataJSON()).toMatchObject({ data: '{"street":"Am Tor"}' });
  await expect(app.toast).toContainText('erfolgreich aktualisiert');
  await expect(street).toHaveValue('Am Torbogen');

  letCome = await app.holdResponse('updateEmobilityContractById');
  await button(app.current, 'Speichern').click();
  await stopWaiting();
  await street.fill('Am Torbogenweg');
  await button(app.current, 'Speichern').click();
  letCome();
  await expect(app.title('Nutzerkonto')).toBeVisible();
  // One call came from the first round and two from this one: 'Am Torbogen', whose answer was
  // held, and 'Am Torbogenweg', saved on top of it. Only when the last text is saved does the form
  // give way to the account.
  expect(await backend.count('updateEmobilityContractById')).toBe(3);
  await app.goTo('#/account/edit');
  await expect(street).toHaveValue('Am Torbogenweg');

  // Whoever has gone on meanwhile sees what has come of it.
  const letGo = await app.holdRequest('updateEmobilityContractById');
  await street.fill('Am Ziel');
  await button(app.current, 'Speichern').click();
  await stopWaiting();
  await page.goBack();
  await expect(app.current).toContainText('Am Torbogenweg');
  letGo();
  await expect(app.current).toContainText('Am Ziel');
});

test('a dialog stays for what is typed while its first answer is still to come', async ({ app, page }) => {
  await app.open('quillon', '#/account/authenticators', driver);
  await app.current
    .getByRole('button', { name: /^Umbenennen/ })
    .first()
    .click();
  const dialog = page.locator('key-dialog');
  const letCome = await app.holdResponse('changeEmobilityAuthenticatorName');
  await dialog.getByRole('textbox').fill('Blau');
  await button(dialog, 'Speichern').click();
  await expect(page.locator('ion-loading')).toBeVisible();
  await page.goBack();
  await expect(page.locator('ion-loading')).toBeHidden();
  // The dialog now holds a newer name than the one under way. The answer for 'Blau' may bring its
  // toast but must not close the dialog, or 'Rot' would be lost.
  await dialog.getByRole('textbox').fill('Rot');
  letCome();
  await expect(app.toast).toContainText('Ihr Zugriffsschlüssel wurde umbenannt.');
  await button(dialog, 'Speichern').click();
  await expect(dialog).toBeHidden();
  await expect(app.current).toContainText('Rot');
});

test('an employee’s key has the name that was typed last', async ({ app, page }) => {
  await app.open('lumaro-demo-employee', '#/account/authenticators', { user: 'arbeitnehmer' });
  await app.current
    .getByRole('button', { name: /^Umbenennen/ })
    .first()
    .click();
  const dialog = page.locator('key-dialog');
  const save = async (name: string) => {
    await dialog.getByRole('textbox').fill(name);
    await button(dialog, 'Speichern').click();
    await expect(page.locator('ion-loading')).toBeVisible();
  };
  // 'Blau' is still on its way when 'Rot' is saved. Whatever becomes of the earlier request, the
  // later name has to stand in the end.
  const letGo = await app.holdRequest('updateEmobilityAuthenticator');
  await save('Blau');
  await page.goBack();
  await expect(page.locator('ion-loading')).toBeHidden();
  await save('Rot');
  letGo();
  await expect(dialog).toBeHidden();
  await expect(app.current).toContainText('Rot');
});

test('a password is changed once, and nobody reads that it has failed', async ({ app, page }) => {
  await app.open('quillon', '#/account', driver);
  await app.current.getByText('Optionen', { exact: true }).click();
  await button(app.current, 'Passwort ändern').click();
  await app.current.getByLabel('Aktuelles Passwort').fill(demoPassword);
  // Without exact, this label would also match the field for the repetition, whose label begins
  // with the same words.
  await app.current.getByLabel('Neues Passwort', { exact: true }).fill('Ganz-Neu-26');
  await app.current.getByLabel('Neues Passwort (wiederholen)').fill('Ganz-Neu-26');
  await expect(app.current.getByText('das Passwort kann verwendet werden')).toBeVisible();
  const letCome = await app.holdResponse('changePassword');
  await button(app.current, 'Passwort ändern').click();
  await expect(page.locator('ion-loading')).toBeVisible();
  // Unlike the renaming of a key, this cannot be given up. A second try would send a current
  // password that the first one may already have replaced, and would report a failure after a
  // success.
  await page.goBack();
  await page.keyboard.press('Escape');
  await expect(page.locator('ion-loading')).toBeVisible();
  letCome();
  await expect(app.toast).toContainText('Das Passwort wurde erfolgreich geändert.');
  await expect(app.title('Nutzerkonto')).toBeVisible();
});

test('two presses of Back at once leave the page within reach of a screen reader', async ({ app, page }) => {
  await app.open('quillon', '#/account/authenticators', driver);
  await app.current
    .getByRole('button', { name: /^Umbenennen/ })
    .first()
    .click();
  await page.getByLabel('Name des Zugriffsschlüssels').fill('Meine Karte');
  // The answer is never let go, so the overlay can disappear only by way of the history.
  await app.holdResponse('changeEmobilityAuthenticatorName');
  await button(page, 'Speichern').click();
  await expect(page.locator('ion-loading')).toBeVisible();
  // One jump of two steps closes the waiting overlay and the dialog together. Ionic hides the page
  // behind an overlay from assistive technology, and that must be undone even when two close at
  // once.
  await page.evaluate(() => history.go(-2));
  await expect(app.title('Zugriffsschlüssel')).toBeVisible();
});

test('a sign-in that somebody has given up waiting for closes its dialog all the same', async ({
  app,
  page,
}) => {
  await app.open();
  const letCome = await app.holdResponse('getContractAuthorizationToken');
  await app.signIn('fahrer');
  await expect(page.locator('ion-loading')).toBeVisible();
  await page.goBack();
  await expect(page.locator('ion-loading')).toBeHidden();
  letCome();
  await expect(page.locator('ion-modal')).toBeHidden();
});

test('a way to pay that arrives late closes the list that asks for it, although it was opened again', async ({
  app,
  backend,
  page,
}) => {
  await app.open('quillon', `#/evse/${examples.free}`, driver);
  const errorCode = 'error_no_valid_default_payment_method';
  // The order is refused for want of a way to pay, which is what opens the list, both now and at
  // the second press of the button.
  await backend.set('startEmobilityTransaction', { body: JSON.stringify({ success: false, errorCode }) });
  const start = button(app.current, 'Kostenpflichtig starten');
  const list = page.locator('ion-modal');
  await start.click();
  await list.getByRole('button', { name: 'Kreditkarte' }).click();
  const letCome = await app.holdResponse('setDefaultPaymentMethod');
  await button(page, 'Als Standard hinterlegen').click();
  await expect(page.locator('ion-loading')).toBeVisible();
  await page.goBack();
  await expect(page.locator('ion-loading')).toBeHidden();
  await page.goBack();
  await expect(list).toBeHidden();
  await start.click();
  // The list must be seen open before the answer is let go; otherwise the check that it is hidden
  // could pass before it had appeared at all.
  await expect(list.getByRole('button', { name: 'Kreditkarte' })).toBeVisible();
  letCome();
  await expect(list).toBeHidden();
});

test('nobody hears of a sign-in that another has replaced', async ({ app, page }) => {
  await app.open();
  // The handle points to the array in the page, which goes on filling; jsonValue reads it only at
  // the end. Toasts are noted as they appear, so even one that vanishes quickly is not missed.
  const told = await page.evaluateHandle(() => {
    const messages: unknown[] = [];
    document.addEventListener('ionToastWillPresent', ({ target }) =>
      messages.push((target as HTMLIonToastElement).message),
    );
    return messages;
  });
  const responses: (() => void)[] = [];
  await page.route('**/getContractAuthorizationToken*', async (route) => {
    // The answer is fetched first and then kept back until the test calls its entry in responses.
    // Two sign-ins can so be open at once and be answered one by one.
    const response = await route.fetch();
    await new Promise<void>((resolve) => responses.push(resolve));
    await route.fulfill({ response });
  });
  await app.signIn('fahrer');
  await expect(page.locator('ion-loading')).toBeVisible();
  await page.goBack();
  await expect(page.locator('ion-loading')).toBeHidden();
  // The first Back ended the waiting, this one closes the dialog, so the second sign-in starts
  // afresh.
  await page.goBack();
  await expect(page.locator('ion-modal')).toBeHidden();
  await app.signIn('fahrer');
  await expect.poll(() => responses).toHaveLength(2);
  const first = page.waitForResponse(/getContractAuthorizationToken/);
  // The replaced sign-in is answered first and has to arrive in full while the other still waits.
  // Had it told of its success, the message would stand in the list twice.
  responses[0]();
  await (await first).finished();
  responses[1]();
  await expect(app.toast).toContainText('Sie haben sich erfolgreich angemeldet.');
  expect(await told.jsonValue()).toEqual(['Sie haben sich erfolgreich angemeldet.']);
});

test('a question of somebody whose login has ended is gone', async ({ app, backend, page }) => {
  await page.clock.install();
  await app.open('quillon', '#/account/authenticators', { user: 'unterwegs' });
  await app.current
    .getByRole('button', { name: /^Sperren/ })
    .first()
    .click();
  const question = page.getByRole('alertdialog');
  await expect(question).toBeVisible();
  await backend.set('getEmobilityTransactions', { status: 401 });
  // A minute of the page's time makes the app ask for the sessions again. The 401 it gets then
  // ends the login, and the open question has to go with it.
  await page.clock.runFor(60_000);
  await expect(question).toBeHidden();
});

test('a sign-out is no surprise, although the session that runs is looked for meanwhile', async ({
  app,
  backend,
  page,
}) => {
  await page.clock.install();
  await app.open('quillon', '#/account', { user: 'unterwegs' });
  const letCome = await app.holdResponse('logout');
  await button(app.current, 'Abmelden').click();
  await button(page.getByRole('alertdialog'), 'Abmelden').click();
  await backend.set('getEmobilityTransactions', { status: 401 });
  // The refusal must reach the page while the sign-out is still unanswered, so it is awaited
  // before letCome. The listener comes before the clock moves, since the request leaves during
  // runFor.
  const refusal = page.waitForResponse((response) => response.status() === 401);
  await page.clock.runFor(60_000);
  await (await refusal).finished();
  letCome();
  await expect(app.toast).toContainText('Sie haben sich erfolgreich abgemeldet.');
});

test('Escape takes nothing away that somebody is writing', async ({ app, page }) => {
  await app.open('quillon', '#/location/details/DE/QUI/1');
  await button(app.current, 'Aktionen').click();
  await button(page.locator('floating-actions dialog'), 'Störung melden').click();
  const report = page.locator('ion-modal');
  const message = report.getByRole('textbox').last();
  await message.fill('Das Kabel ist beschädigt.');
  await message.press('Escape');
  // A trial click goes through the checks for a visible, steady and uncovered button without
  // pressing it. It would fail on a dialog that Escape had closed.
  await button(report, 'Schließen').click({ trial: true });
  await expect(message).toHaveValue('Das Kabel ist beschädigt.');
  // Back, in contrast to Escape, does close the dialog, even with text in it.
  await page.goBack();
  await expect(report).toBeHidden();
});
