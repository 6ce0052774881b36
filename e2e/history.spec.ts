/*
 * Drives the lists of charging sessions through a browser and compares what the user sees with
 * what the backend answers. A test opens a tenant at a hash route through `app`, with a signed-in
 * user where it needs one, and then works on `app.current`. Answers are staged per endpoint with
 * `backend.set`, which holds until `backend.reset` or for a given number of `times`, or per URL
 * with `page.route`. The order matters: an answer is replaced before the click, scroll or pull
 * that requests it, and a promise for a response or download is created before the action that
 * causes it.
 */
import { readFile } from 'node:fs/promises';
import type { Locator } from '@playwright/test';
import { demoPassword } from '../demo/accounts.ts';
import { type App, expect, test } from './app.ts';

const history = '#/transaction/history';
const homeHistory = '#/transaction/homecharger/history';

const cardsOf = (app: App) => app.current.locator('transaction-card');

/**
 * Takes the first run of digits from each card's heading, in page order, so that "#900001500"
 * becomes 900001500. It reads once without waiting, so wait for the expected number of cards
 * first. A heading without digits makes it throw.
 */
const numbersOn = async (cards: Locator) =>
  (await cards.getByRole('heading').allTextContents()).map((name) => Number(/\d+/.exec(name)![0]));

/** A response with sessions at home, or one that has only begun there. */
const atHome = (count: number, completedAt = '2025-03-01T20:00:00', startedAt = '2025-03-01T18:00:00') =>
  JSON.stringify({
    success: true,
    data: {
      records: Array.from({ length: count }, (_, id) => ({
        id,
        data: { transactionId: id, access: 'homecharger', startedAt, completedAt },
      })),
    },
  });

test('the floating button gives way while one reads on', async ({ app, page }) => {
  await app.open('quillon', history, { user: 'fahrer' });
  const download = app.current.locator('floating-button').getByRole('button');
  await expect(cardsOf(app)).toHaveCount(20);
  // The wheel scrolls whatever lies under the mouse, so the pointer has to rest on the list first.
  await cardsOf(app).first().hover();
  await page.mouse.wheel(0, 400);
  await expect(download).toBeHidden();
  // After 400 pixels down and 100 up the list is still some 300 pixels from its start. The button
  // must return because of the direction, not because the top is reached.
  await page.mouse.wheel(0, -100);
  await expect(download).toBeVisible();
});

for (const { link, user, card } of [
  { link: history, user: 'fahrer', card: 'transaction-card' },
  { link: '#/reimbursement/overview', user: 'arbeitgeber', card: 'reimbursement-card' },
]) {
  test(`each month appears with its first ${card}`, async ({ app, page }) => {
    // An init script runs in the new document before the page's own scripts, so it has to be added
    // before `open`. That way the observer is there when the first month is inserted.
    await page.addInitScript((name) => {
      const lonely = new Set<string>();
      Object.assign(globalThis, { lonely });
      // The observer runs after each batch of DOM changes, so it also catches a heading that stood
      // without a card for a moment. An assertion on the finished page would miss that.
      new MutationObserver(() => {
        for (const month of document.querySelectorAll<HTMLElement>('.month')) {
          // A height of 0 means the month is not displayed, which does not count. A month passes
          // when the next element is a card or contains one, and a month with nothing after it is
          // recorded, too.
          if (month.offsetHeight && !month.nextElementSibling?.matches(`${name}, :has(${name})`))
            lonely.add(month.textContent.trim());
        }
      }).observe(document, { childList: true, subtree: true });
    }, card);
    await app.open('quillon', link, { user });
    await expect(app.current.locator(card).nth(10)).toBeVisible();
    // Without any heading the empty list below would prove nothing.
    await expect(app.current.getByRole('heading', { level: 2 }).first()).toBeVisible();
    // A Set does not survive the way from the page to the test as one, so it is spread into an
    // array.
    expect(await page.evaluate(() => [...(globalThis as unknown as { lonely: Set<string> }).lonely])).toEqual(
      [],
    );
  });
}

test('a driver scrolls through the past and learns why a session cost what it did', async ({
  app,
  backend,
  page,
}) => {
  await backend.set('getEmobilityTransactions', { status: 500 });
  await app.open('quillon', history, { user: 'fahrer' });
  await expect(app.current).toContainText('Fehler beim Laden der Ladevorgänge');
  // A failed request must not be mistaken for an empty history.
  await expect(app.current).not.toContainText('keine Ladevorgänge');
  await backend.reset('getEmobilityTransactions');
  await app.current.getByRole('button', { name: 'Erneut versuchen' }).click();
  const cards = cardsOf(app);
  await expect(cards).toHaveCount(20);
  await expect(app.current.getByRole('heading', { level: 2 }).first()).toHaveAccessibleName(
    /^[A-Z][a-zä]+ \d{4}$/,
  );
  expect(await app.barriers()).toEqual([]);

  // Now the second batch fails. The error has to be in place before the scroll, as reaching the
  // last card is what requests more.
  await backend.set('getEmobilityTransactions', { status: 500 });
  await cards.last().scrollIntoViewIfNeeded();
  const again = app.current.getByRole('button', { name: 'Erneut versuchen' });
  await expect(again).toBeVisible();
  await backend.reset('getEmobilityTransactions');
  await again.click();
  await expect(cards).toHaveCount(30);
  // The retry adds 10 cards to the 20 that were there. The numbers run from 900001500 down to
  // 900001471 without a gap, so nothing was lost or loaded twice when the batch was requested
  // again.
  expect(await numbersOn(cards)).toEqual(Array.from({ length: 30 }, (_, at) => 900001500 - at));

  await cards.first().scrollIntoViewIfNeeded();
  await expect(cards.first()).toContainText(/Parkzeit1h 12min.*43,92 kWh.*Preis27,12\s€/);
  await cards.first().getByRole('button').click();
  const costs = app.current.getByRole('button', { name: /27,12\s*Kosten/ });
  await costs.click();
  const positions = page.locator('billingdetails bill-position');
  // The list must match in number and order. The sums agree: 43,924 kWh at 59 ct are 25,92 €, and
  // with 1,20 € for parking that makes 27,12 €, which is also 22,79 € net plus 4,33 € tax. The
  // last two rows only split the parking time of 1h 12min into 60 free minutes and 12 at 10 ct, so
  // their 1,20 € is not added again.
  await expect(positions).toHaveText([
    /Parkzeit.*Brutto1,20\s€/,
    /Startpreis.*Brutto0,00\s€/,
    /43,924 kWh.*59,00\sct.*Brutto25,92\s€/,
    /Gesamtpreis.*Netto22,79\s€Steuern4,33\s€Brutto27,12\s€/,
    /09:20 - .* 10:20.*Dauer \(min\) 60 .*Brutto0,00\s€/,
    /10:20 - .* 10:32.*Dauer \(min\) 12 .*10,00\sct.*Brutto1,20\s€/,
  ]);
  expect(await app.barriers()).toEqual([]);

  // A response without a bill takes nothing away.
  await page.getByRole('button', { name: 'Schließen' }).click();
  await backend.set('getTransactionBillingDetails', { body: '{"success":true,"data":{}}' });
  await costs.click();
  await expect(page.locator('billingdetails')).toContainText('Die Daten konnten nicht aktualisiert werden.');
  await expect(positions).toHaveCount(6);
  await backend.reset('getTransactionBillingDetails');
  // The wait begins before the click, since a response that came earlier would be missed. Once it
  // has arrived, the offer to try again must go away.
  const responded = page.waitForResponse(/getTransactionBillingDetails/);
  await page.locator('billingdetails').getByRole('button', { name: 'Erneut versuchen' }).click();
  await responded;
  await expect(page.locator('billingdetails')).not.toContainText('Erneut versuchen');
});

// An empty history is a success with its own message. The table and the file have nothing to hold,
// so their controls are there but disabled.
test('an account that has never charged', async ({ app }) => {
  await app.open('quillon', history, { user: 'ohnezahlung' });
  await expect(app.current).toContainText('Es wurden bisher keine Ladevorgänge durchgeführt.');
  await expect(app.current.getByRole('tab', { name: 'Tabelle' })).toBeDisabled();
  await expect(app.current.getByRole('button', { name: 'CSV' })).toBeDisabled();
});

test('a visitor signs in from the page, and pulls the list down to see what is new', async ({
  app,
  backend,
  page,
}) => {
  await app.open('haldenwerk-test-employer', history);
  await expect((await app.openMenu()).locator('[aria-current]')).toHaveText(/Ladevorgänge/);
  // Closes the menu, so that the page below it can be used again.
  await page.keyboard.press('Escape');
  await expect(app.current).toContainText('Anmeldung erforderlich');
  await app.current.getByRole('button', { name: 'Anmelden' }).click();
  const modal = page.locator('ion-modal');
  await modal.getByLabel('E-Mail-Adresse').fill('arbeitgeber@demo.example');
  await modal.getByLabel('Passwort').fill(demoPassword);
  await modal.getByRole('button', { name: 'Anmelden' }).click();
  const cards = cardsOf(app);
  // The list fills after the sign-in without another visit to the page.
  await expect(cards).toHaveCount(20);
  await expect(modal).toBeHidden();

  const pull = async () => {
    // A refresh that is still running has to end first, so that each pull starts from a resting
    // list.
    await expect(app.current.locator('ion-refresher')).not.toHaveClass(/refresher-active/);
    await page.mouse.move(195, 150);
    await page.mouse.down();
    // The 450 pixels are split into 20 moves of 22.5 each, so that the page sees a drag and not a
    // single jump.
    await page.mouse.move(195, 600, { steps: 20 });
    await page.mouse.up();
  };
  await backend.set('getEmobilityTransactions', { status: 500 });
  await pull();
  await expect(app.current).toContainText('Erneut versuchen');
  // A failed refresh keeps the 20 cards beside the error, whereas the successful but empty answer
  // below replaces them.
  await expect(cards).toHaveCount(20);
  await backend.set('getEmobilityTransactions', { body: atHome(0) });
  await pull();
  await expect(app.current).toContainText('keine Ladevorgänge');
});

test('an employee sees the road without prices and home with them', async ({ app, backend, page }) => {
  await app.open('korvelin-playground-employee', '#/settings', { user: 'arbeitnehmer' });
  // Only the first batch of 20 is answered here, and other offsets go on to the backend. A
  // fulfilled response has just the headers given to it, and the browser withholds a cross-origin
  // response without this one.
  await page.route(/getEmobilityTransactions\?offset=0&limit=20/, (route) =>
    route.fulfill({ body: atHome(20), headers: { 'Access-Control-Allow-Origin': '*' } }),
  );
  await app.goTo(history);
  const cards = cardsOf(app);
  // The whole first batch was at home.
  await expect(cards.first()).toContainText('#900002678');
  // These checks also hold on an empty page, so they have to follow the wait for the first card.
  await expect(app.current).not.toContainText(/Lindenweg|Preis/);
  await expect(app.current.getByRole('button', { name: /Ladevorgang|CSV/ })).toHaveCount(0);

  // The empty `completedAt` makes this a running session, and it starts now instead of at the
  // fixed date of the others.
  await backend.set('getEmobilityTransactions', { body: atHome(1, '', new Date().toISOString()) });
  await app.goTo(homeHistory);
  await expect(app.title('Ladevorgänge Homecharger')).toBeVisible();
  await expect(cards.first()).toContainText('Aktiver Ladevorgang');
  await expect(cards.nth(1)).toContainText(/#900002700.*Lindenweg 7.*Rückerstattung\d+,\d\d\s€/);
  await expect(app.current.getByRole('button', { name: 'Menü, ein Ladevorgang läuft' })).toBeVisible();
  // The running session and 20 more make 21 cards. Scrolling to the last one brings another 10.
  await expect(cards).toHaveCount(21);
  await cards.last().scrollIntoViewIfNeeded();
  await expect(cards).toHaveCount(31);
});

test('an employer with few sessions on the road gets them in a few requests, and comes back to an old one', async ({
  app,
  page,
}) => {
  // The employees' sessions at home stand between them, and are left out.
  const session = (id: number) => ({
    transactionId: id,
    access: id % 100 ? 'homecharger' : 'roaming',
    startedAt: '2025-03-01T18:00:00',
    completedAt: '2025-03-01T20:00:00',
  });
  await page.route('**/getEmobilityTransactions?*', (route) => {
    const query = new URL(route.request().url()).searchParams;
    // A missing parameter becomes 0, so a request without a limit would get no records.
    const [offset, limit] = ['offset', 'limit'].map((name) => Number(query.get(name)));
    // Of the ids 0 to 999, only 0, 100, 200 and so on up to 900 are not at home, which gives the
    // 10 cards expected below. An offset of 1000 yields an empty batch.
    const ids = Array.from({ length: 1000 }, (_, id) => id).slice(offset, offset + limit);
    const records = ids.map((id) => ({ id, data: session(id) }));
    return route.fulfill({
      json: { success: true, data: { records } },
      headers: { 'Access-Control-Allow-Origin': '*' },
    });
  });
  const requests: string[] = [];
  page.on('request', (request) => {
    // Only GET counts, as a cross-origin request can be preceded by an OPTIONS request to the same
    // address.
    if (request.method() === 'GET' && request.url().includes('/getEmobilityTransactions?'))
      requests.push(new URL(request.url()).search);
  });
  await app.open('velmara', history, { user: 'arbeitgeber' });
  const cards = cardsOf(app);
  await cards.nth(6).scrollIntoViewIfNeeded();
  await expect(cards).toHaveCount(10);
  // The tenth card is the session with id 900, so 901 records have to be read. At 20 per request
  // that would take 46 requests, and with at most 9 the batches must hold more than 100 on
  // average.
  expect(requests.length).toBeLessThan(10);

  await cards.last().getByRole('heading').getByRole('button').click();
  await expect(app.title('Ladevorgang')).toBeVisible();
  // The list is requested anew on the way back. The position is checked only after that response,
  // because the reload could otherwise still move the old session out of view.
  const reloaded = page.waitForResponse(/getEmobilityTransactions\?offset=0/);
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await reloaded;
  await expect(cards.last()).toBeInViewport();
  await expect(cards).toHaveCount(10);
});

test('a site partner stops a session from its card and is told the truth', async ({ app, backend, page }) => {
  await app.open('standortpartner-lumaro', history, { user: 'standort' });
  const card = cardsOf(app).first();
  await expect(card).toContainText('Aktiver Ladevorgang');
  await expect(app.current.getByRole('button', { name: 'Ladevorgang beenden' })).toHaveCount(1);
  expect(await app.barriers()).toEqual([]);
  // Waits until the question is gone, so that the next call cannot press a button of the previous
  // one.
  const stop = async (choice: string) => {
    await card.getByRole('button', { name: 'Ladevorgang beenden' }).click();
    await page.getByRole('alertdialog').getByRole('button', { name: choice }).click();
    await expect(page.getByRole('alertdialog')).toBeHidden();
  };

  await stop('Nein');
  // This answer is a definite no, so the message speaks of an error. The 502 further down leaves
  // open whether the stop got through, and the message says just that. With `times: 1`, each
  // applies to a single attempt.
  await backend.set('stopEmobilityTransaction', { times: 1, body: '{"success":false}' });
  await stop('Ja');
  await expect(app.toast).toContainText('Leider ist ein Fehler aufgetreten.');
  await backend.set('stopEmobilityTransaction', { times: 1, status: 502 });
  await stop('Ja');
  await expect(app.toast).toContainText('Das Beenden wurde nicht bestätigt.');
  await stop('Ja');
  await expect(app.toast).toContainText('Ladevorgang wird beendet.');
  // Three times "Ja" makes three requests: one refused, one unconfirmed, one accepted. The "Nein"
  // before them sent nothing.
  expect(await backend.count('stopEmobilityTransaction')).toBe(3);

  await backend.pass(1);
  await card.getByRole('heading').getByRole('button').click();
  await expect(app.current.getByRole('status').filter({ hasText: 'Ladevorgang beendet' })).toBeVisible();
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await expect(card).toContainText(/#900004712.*Verbrauch.*Rückvergütung/);
  await expect(card).not.toContainText('Aktiver Ladevorgang');
});

test('the list learns that a session has ended that was stopped from its card', async ({
  app,
  backend,
  page,
}) => {
  // The page's clock is replaced before the app opens, so that the timers it sets can be moved on
  // by `runFor`.
  await page.clock.install();
  await app.open('standortpartner-lumaro', history, { user: 'standort' });
  const card = cardsOf(app).first();
  await card.getByRole('button', { name: 'Ladevorgang beenden' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ja' }).click();
  await expect(card).toContainText('Ladevorgang wird beendet.');
  // The session does not end within this minute. The card then drops its notice and offers the
  // button again, so that the user can have another try.
  await page.clock.runFor(60_000);
  await expect(card.getByRole('button', { name: 'Ladevorgang beenden' })).toBeVisible();
  await expect(card).not.toContainText('Ladevorgang wird beendet.');
  await backend.pass(1);
  // Ten more seconds without any action by the user are enough for the card to show the ended
  // session.
  await page.clock.runFor(10_000);
  await expect(card).toContainText('Verbrauch');
  await expect(card).not.toContainText('Aktiver Ladevorgang');
});

test.describe('on a desktop', () => {
  test.use({ viewport: { width: 1280, height: 800 } });

  test('an employer pages through the table and saves the file', async ({ app, page }) => {
    await app.open('velmara', homeHistory, { user: 'arbeitgeber' });
    await expect(cardsOf(app).first()).toBeVisible();
    await app.current.locator('ion-segment-button', { hasText: 'Tabelle' }).click();
    await expect(app.current.getByRole('columnheader')).toHaveText([
      'ID',
      'EVSE-ID',
      'Datum',
      'Parkzeit',
      'Verbrauch',
      'Rückerstattung',
      'Status',
    ]);
    expect(await app.barriers()).toEqual([]);
    // Three clicks lead to the fourth page. Waiting for each range keeps the next click from
    // coming before the page has turned.
    for (const range of ['11 - 20', '21 - 30', '31 - 40']) {
      await app.current.getByRole('button', { name: 'Nächste Seite' }).click();
      await expect(app.current.getByText(range)).toBeVisible();
    }
    await app.current.getByRole('row').last().click();
    await expect(app.current.getByRole('status').filter({ hasText: 'Ladevorgang beendet' })).toBeVisible();
    await app.current.getByRole('button', { name: 'Zurück' }).click();
    // Coming back from a session must not reset the table to its first page.
    await expect(app.current.getByText('31 - 40')).toBeVisible();

    const download = page.waitForEvent('download');
    await app.current.getByRole('button', { name: 'CSV' }).click();
    const file = await download;
    expect(file.suggestedFilename()).toBe('Velmara-transactions.csv');
    // With the m flag, ^ matches at the start of any line, so the row may stand anywhere in the
    // file. Fields are quoted and separated by semicolons, which leaves the decimal comma in
    // "27,12" unambiguous.
    expect(await readFile(await file.path(), 'utf8')).toMatch(
      /^"900002200";"DE\*QUI\*E10\*1";.*;"27,12";"EUR"/m,
    );
  });
});
