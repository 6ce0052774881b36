/*
 * Plays both sides of reimbursed charging at home: employers who invite people, hand out keys and
 * set a limit, and employees who set their own rate within it. Two editions run against the same
 * backend, in the longest test even in several browser contexts at once, so that what one side
 * saves can be read on the other. The remaining tests replace single answers to see how lists and
 * forms deal with slow, failed, empty or odd data. Helpers at the top build such answers, find the
 * value that belongs to a label, and catch the form that a click sends.
 */
import type { Locator, Page } from '@playwright/test';
import { demoPassword } from '../demo/accounts.ts';
import { App, expect, test, topOf } from './app.ts';

const forEmployers = 'korvelin-playground-employer';
const forEmployees = 'korvelin-playground-employee';
const asEmployer = { user: 'arbeitgeber' };
const asEmployee = { user: 'arbeitnehmer' };

/**
 * Wraps rows in the envelope that the list operations answer with, using their index as id: `[{
 * month: 'Mai' }]` becomes `records: [{ id: 0, data: { month: 'Mai' } }]`. Currency, default and
 * limit do not belong to a single row and go into `additionalData`.
 */
const responseWith = (rows: readonly object[], additionalData = {}) => ({
  body: JSON.stringify({
    success: true,
    data: { records: rows.map((data, id) => ({ id, data })), additionalData },
  }),
});

/** What stands beside or below a label. */
const valueOf = (within: Locator, label: string) => within.locator(`dt:text-is("${label}") + dd`);

/**
 * Call this before the action that sends the form and await it afterwards, or the request may be
 * missed. It gives the raw body of the next POST whose address ends with the operation, so reading
 * calls with a query do not count.
 */
const formSentTo = async (page: Page, operation: string) =>
  (
    await page.waitForRequest((request) => request.method() === 'POST' && request.url().endsWith(operation))
  ).postData();

test('somebody is invited, registers, gets a key and sets a rate within the limit, and both see it', async ({
  app,
  backend,
  browser,
  page,
}) => {
  // Triples the time limit, as this test goes through several pages and two further browser
  // contexts.
  test.slow();
  // Exact names, because “Registrieren” would otherwise also match “Kostenlos Registrieren”, and a
  // click on two matches fails.
  const tap = (within: Locator | Page, name: string) =>
    within.getByRole('button', { name, exact: true }).click();
  // Labels are exact for the same reason: “Passwort” is also the beginning of “Passwort
  // (wiederholen)”. The fields are filled in the order in which the values are written.
  const submit = async (form: Locator, values: Record<string, string>, button = 'Absenden') => {
    for (const [label, value] of Object.entries(values))
      await form.getByLabel(label, { exact: true }).fill(value);
    await tap(form, button);
  };

  await app.open(forEmployers, '#/reimbursement/overview', asEmployer);
  await tap(app.current, 'Erstattungswert definieren');
  const limit = 'Maximaler Erstattungswert (in ct/kWh)';
  await expect(app.current.getByLabel(limit)).toBeVisible();
  // The form is already open, so only reading fails from here on, not saving. The card then has to
  // offer another try, and after the reset the form shows the 36 that did reach the server.
  await backend.set('getContractSettings', { status: 500 });
  await submit(app.current, { [limit]: '36' });
  await expect(app.current.locator('card.rate')).toContainText('Erneut versuchen');
  await backend.reset('getContractSettings');
  await tap(app.current, 'Erstattungswert definieren');
  await expect(app.current.getByLabel(limit)).toHaveValue('36');
  await tap(app.current, 'Zurück');
  await expect(app.current.locator('card.rate')).toContainText('36 ct/kWh');

  await page.goto('/#/employee/invite-codes');
  await tap(app.current, 'Einladungscode erstellen');
  // A timeout of the gateway leaves open whether the code was created, so the app may only say
  // that it was not confirmed. The next tap sends the form again without filling it in, which
  // requires that its values were kept.
  await backend.set('createInviteCode', { status: 504, times: 1 });
  await submit(app.current, { Bezeichnung: 'Für Eva', 'Maximale Nutzung': '1', 'Anzahl von Codes': '1' });
  await expect(app.toast).toContainText('Das Erstellen wurde nicht bestätigt.');
  await tap(app.current, 'Absenden');
  // The click needs exactly one match, so it would fail if both attempts had left a code behind.
  await app.current.locator('record-card', { hasText: 'Für Eva' }).getByRole('button').click();
  const mail = page.waitForRequest(/^mailto:/);
  await tap(page.getByRole('dialog'), 'Verwenden');
  // The code is made up by the backend, so it is read from the mail that would be sent. If the
  // mail has none, the test ends here and not later during the registration.
  const [, code] = /Einladungscode: (\w+)/.exec(new URL((await mail).url()).searchParams.get('body')!)!;

  // A page taken from `browser` has a context of its own, without the employer’s session or
  // storage. This is what makes it a second person’s device.
  const phone = await browser.newPage();
  const eva = new App(phone, backend);
  const modal = topOf(phone);
  const login = { 'E-Mail-Adresse': 'eva@post.example', Passwort: demoPassword };
  await eva.open(forEmployees, '#/favorites');
  await tap(await eva.openSignIn(), 'Registrieren');
  await submit(
    modal,
    {
      ...{
        Vorname: 'Eva',
        Nachname: 'Roth',
        Straße: 'Am Tor',
        'Hausnr.': '1',
        PLZ: '97998',
        Ort: 'Lindfurt',
      },
      ...login,
      'E-Mail-Adresse (wiederholen)': 'eva@post.example',
      'Passwort (wiederholen)': demoPassword,
      'KFZ-Kennzeichen': 'K WU 12',
      Einladungscode: code,
    },
    'Kostenlos Registrieren',
  );
  // Registering does not sign in. The app has to lead back to the sign-in, which then takes the
  // same address and password.
  await tap(phone, 'Registrierung abschließen');
  await expect(modal.getByRole('heading', { name: 'Anmeldung', level: 1 })).toBeVisible();
  await submit(modal, login, 'Anmelden');
  await expect(phone.locator('ion-modal')).toHaveCount(0);

  await phone.goto('/#/account');
  await eva.current.getByRole('tab', { name: 'Optionen' }).press('Enter');
  await tap(eva.current, 'Erstattungen');
  await expect(eva.current).toContainText('Bisher liegen keine Erstattungen vor.');
  await tap(eva.current, 'Erstattungswert definieren');
  await expect(eva.current).toContainText('Maximaler Erstattungswert: 36 ct/kWh.');
  // The first day allowed is taken from the field itself, so the test need not work out a date
  // that might differ by time zone or around midnight.
  const today = (await eva.current.getByLabel('Aktiv ab').getAttribute('min'))!;
  await submit(eva.current, { 'Erstattungswert (in ct/kWh)': '35', 'Aktiv ab': today });
  await tap(eva.current, 'Erstattungen');
  await expect(eva.current.locator('card.rate')).toContainText('35 ct/kWh');

  // The employer comes back later, in another browser.
  const desk = await browser.newPage();
  const employer = new App(desk, backend);
  await employer.open(forEmployers, '#/employees', asEmployer);
  // The list comes in batches of a hundred. Index 99 is the last card of the first batch, and
  // reaching it loads the rest, where the new employee is found.
  await employer.current.locator('employee-card').nth(99).scrollIntoViewIfNeeded();
  const card = employer.current.locator('employee-card', { hasText: 'Eva Roth' });
  await card.scrollIntoViewIfNeeded();
  await expect(valueOf(card, 'Individueller Rückerstattungswert')).toHaveText('35 ct');
  await card.getByRole('button').click();
  await tap(employer.current, 'Aktionen');
  await tap(employer.current, 'Zugriffsschlüssel bearbeiten');
  await tap(employer.current, 'RFID-Karte aktivieren');
  // Nothing takes a second key back, so nobody gets away from the first before it is handed over.
  const letCome = await employer.holdResponse('updateEmobilityAuthenticator');
  await desk.locator('ion-modal li', { hasText: 'Poolkarte 2' }).getByRole('button').click();
  await expect(desk.locator('ion-loading')).toBeVisible();
  // Going back while the answer is held must change nothing: the loading indicator stays. The
  // dialog closes only after `letCome` has released the answer.
  await desk.goBack();
  await expect(desk.locator('ion-loading')).toBeVisible();
  letCome();
  await expect(desk.locator('ion-modal')).toHaveCount(0);
  await tap(employer.current, 'Zurück');
  await expect(valueOf(employer.current, 'Zugriffsschlüssel')).toHaveText('Poolkarte 2');
  // The list itself need not have been loaded again.
  await backend.set('getEmployees', { status: 500, times: 1 });
  await tap(employer.current, 'Zurück');
  await expect(employer.current).toContainText('konnten nicht aktualisiert werden');
  // The reload of the list has just failed, so the new key can only come from what the app already
  // knows of this employee. The old list stays visible together with the note that it could not be
  // updated.
  await expect(valueOf(card, 'Zugriffsschlüssel')).toHaveText('Poolkarte 2');

  await phone.goto('/#/account/authenticators');
  await expect(eva.current).toContainText('Poolkarte 2');
  // Pages opened by hand are not closed by the `page` fixture, so the test does it.
  await Promise.all([phone.close(), desk.close()]);
});

test('a hundred employees show at once, fill in without moving, and a tap does not wait for them', async ({
  app,
  backend,
  page,
}) => {
  const held = Promise.withResolvers<void>();
  const requested: string[] = [];
  // `push` returns the new length, so requests one to four wait for `held` and the fifth and later
  // ones pass at once.
  await page.route(/uuidEmployee=/, async (route) => {
    // The list's first requests never end, until the test lets them.
    if (requested.push(route.request().url()) <= 4) await held.promise;
    await route.continue();
  });
  await app.open(forEmployers, '#/employees', asEmployer);
  const cards = app.current.locator('employee-card');
  await expect(cards).toHaveCount(100);
  await expect(cards.nth(2).locator('dl')).toBeVisible();
  // With four requests unanswered, the list has to stop asking. Whether it really does shows in
  // the count after the tap below.
  await expect.poll(() => requested).toHaveLength(4);
  // Taken while the values are still missing and compared again once they are there. A difference
  // would mean that cards grow under the reader’s finger.
  const heights = () => cards.evaluateAll((all) => all.slice(0, 3).map(({ clientHeight }) => clientHeight));
  const before = await heights();

  await cards.nth(6).scrollIntoViewIfNeeded();
  await cards.nth(6).getByRole('button').click();
  await expect(app.current).toHaveJSProperty('localName', 'employee-details');
  await expect(valueOf(app.current, 'Individueller Rückerstattungswert')).toHaveText('34,5 ct');
  await expect(valueOf(app.current, 'Zugriffsschlüssel')).toContainText('Firmenkarte');
  // Four held requests of the list and two of the details page, one for the rate and one for the
  // keys, make six. A seventh would mean that the list went on in the background, and fewer that
  // the tap had to queue behind it.
  expect(requested).toHaveLength(6);
  expect(await app.barriers()).toEqual([]);

  // Lets the four waiting requests go on, so that the first cards can fill in after the return.
  held.resolve();
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await expect(app.title('Arbeitnehmer')).toBeVisible();
  await cards.first().scrollIntoViewIfNeeded();
  await expect(valueOf(cards.first(), 'Zugriffsschlüssel')).toContainText('Chip für die Wallbox');
  await expect(valueOf(cards.nth(1), 'Individueller Rückerstattungswert')).toHaveText('-');
  await expect(valueOf(cards.nth(2), 'Standard Rückerstattungswert')).toHaveText('30 ct');
  expect(await heights()).toEqual(before);

  await backend.set('getAuthenticators', { status: 500 });
  // It takes two scrolls: the first reaches card 100 and loads the remaining 24, the second
  // reaches the real last card, whose keys are asked for only then. As that request fails, the
  // card has to say “unknown” and must not look like somebody without a key.
  await cards.last().scrollIntoViewIfNeeded();
  await expect(cards).toHaveCount(124);
  await cards.last().scrollIntoViewIfNeeded();
  await expect(valueOf(cards.last(), 'Zugriffsschlüssel')).toHaveText('Unbekannt');
});

test('on a desktop the tables are worked with the keyboard', async ({ app, page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await app.open(forEmployers, '#/employees', asEmployer);
  const rows = app.current.locator('tbody tr');
  // Waits for a card first, so that the table is opened with data in it. A full page of the table
  // has ten rows.
  const showTable = async () => {
    await expect(app.current.locator('record-card').first()).toBeVisible();
    await app.current.getByRole('tab', { name: 'Tabelle' }).press('Enter');
    await expect(rows).toHaveCount(10);
  };

  await showTable();
  await expect(rows.first()).toContainText(/Frau Ayla Sommerfeld.*30 ct\s*30 ct/);
  expect(await app.barriers()).toEqual([]);
  await rows.first().getByRole('button').press('Enter');
  await expect(app.title('Frau Ayla Sommerfeld')).toBeVisible();

  await page.getByRole('button', { name: 'Homecharger Übersicht' }).click();
  await expect(app.title('Mein Homecharger')).toBeVisible();
  await showTable();
  const next = app.current.getByRole('button', { name: 'Nächste Seite' });
  await next.focus();
  // The 31 rows make four pages, so three steps lead to the last one, with a single row. The focus
  // is set once before the loop, so the button has to keep it from page to page, and a key pressed
  // while it is disabled would be lost.
  for (const range of ['11 - 20', '21 - 30', '31 - 31']) {
    await expect(next).toBeEnabled();
    await page.keyboard.press('Enter');
    await expect(app.current.getByText(range)).toBeVisible();
  }
  // The table is on its last page, so its first row is number 31 of the whole list.
  await rows.first().getByRole('button').press('Enter');
  await expect(valueOf(app.current, 'Telefon Mobil')).toHaveText('+49 171 3920120');
  expect(await app.barriers()).toEqual([]);
  // The way back reloads all that was there, a batch at a time, and the table stays on its page.
  const reloaded = page.waitForResponse(/getEmployeeHomeCharger\?offset=2\d&limit=10/);
  await app.current.getByRole('button', { name: 'Zurück' }).press('Enter');
  // Without this wait, the next check could pass on the old rows before the reload had a chance to
  // throw the table back to its first page.
  await reloaded;
  await expect(app.current.getByText('31 - 31')).toBeVisible();

  await page.getByRole('button', { name: 'Einladungscodes' }).click();
  await expect(app.title('Einladungscodes')).toBeVisible();
  await showTable();
  // Finds the row where four digits are directly followed by a full date. Such a code can no
  // longer be used, so its row must not have a button.
  const deleted = rows.filter({ hasText: /\d{4}\s*\d\d\.\d\d\.\d{4}/ });
  await expect(deleted).toHaveCount(1);
  await expect(deleted.getByRole('button')).toHaveCount(0);
  await rows.first().getByRole('button').press('Enter');
  await expect(page.getByRole('dialog', { name: 'Bestätigung' })).toContainText(
    'Soll der Code TEAM2026 verwendet werden?',
  );
  expect(await app.barriers()).toEqual([]);
});

test('the list of reimbursements goes on behind the first hundred', async ({ app }) => {
  await app.open(forEmployers, '#/reimbursement/overview', asEmployer);
  const cards = app.current.locator('reimbursement-card');
  // Counting starts at zero: this is the hundredth card, and the one expected next exists only
  // once a second batch has come.
  await cards.nth(99).scrollIntoViewIfNeeded();
  await expect(cards.nth(100)).toBeVisible();
});

test('old reimbursements say that they are old, and no limit shows from before a change', async ({
  app,
  backend,
}) => {
  await app.open(forEmployers, '#/reimbursement/overview', asEmployer);
  const [card, rate] = [app.current.locator('reimbursement-card').first(), app.current.locator('card.rate')];
  await expect(card).toBeVisible();
  await expect(rate).toContainText('42 ct/kWh');
  const reads = ['getEmployeeReimbursements', 'getContractSettings'];
  // Only the two reading operations are cut off. The restart has to live on stored data, while
  // saving a new limit below still works.
  for (const operation of reads) await backend.set(operation, { offline: true });
  await app.restart();
  await expect(app.current).toContainText('Die Daten konnten nicht aktualisiert werden.');
  await expect(card).toBeVisible();
  await expect(rate).toContainText(/42 ct\/kWh.*Erneut versuchen/);

  await app.current.getByRole('button', { name: 'Erstattungswert definieren' }).click();
  await app.current.getByLabel('Maximaler Erstattungswert').fill('12');
  await app.current.getByLabel('Maximaler Erstattungswert').press('Enter');
  await expect(app.toast).toContainText('Maximaler Erstattungswert wurde gesetzt.');
  // The stored 42 is known to be outdated after the change, and the new value cannot be read yet.
  // Showing neither is the only honest answer.
  await expect(rate).toContainText('Unbekannt');
  for (const operation of reads) await backend.reset(operation);
  // Nothing is tapped between the reset and this line, so the app has to try again by itself once
  // the server answers.
  await expect(rate).toContainText('12 ct/kWh');
  await expect(app.current).not.toContainText('konnten nicht aktualisiert werden');
});

test('an employer sees whose card is locked', async ({ app, page }) => {
  await app.open(forEmployers, '#/employees', asEmployer);
  // Looked up anew at each use, so the same locator reads the card again at the end, after the way
  // back to the list.
  const keys = valueOf(app.current.locator('record-card').first(), 'Zugriffsschlüssel');
  await expect(keys).toContainText('Ladekarte');
  await app.current.locator('record-card').first().getByRole('button').click();
  await app.current.getByRole('button', { name: 'Aktionen' }).click();
  await app.current.getByRole('button', { name: 'Zugriffsschlüssel bearbeiten' }).click();
  await app.current.getByRole('button', { name: 'Sperren: Ladekarte' }).click();
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText(/sperren\s*Ladekarte.*Sind Sie sicher/);
  expect(await app.barriers()).toEqual([]);
  // Searched within the question, since the page behind it has a button whose name also begins
  // with “Sperren”.
  await question.getByRole('button', { name: 'Sperren' }).click();
  await expect(app.toast).toContainText('gesperrt');
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await expect(valueOf(app.current, 'Zugriffsschlüssel')).toContainText(/Ladekarte.*gesperrt/);
  expect(await app.barriers()).toEqual([]);
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await expect(keys).toContainText(/Ladekarte.*gesperrt/);
});

test('a list that cannot be loaded is not called empty', async ({ app, backend, page }) => {
  await app.open(forEmployers, '#/favorites', asEmployer);
  // Each row names the page, the operation that fills it, the word in its failure message and the
  // text for an empty list.
  for (const [link, operation, failure, empty] of [
    ['employees', 'getEmployees', 'Arbeitnehmer:innen', 'Bisher wurden keine Arbeitnehmer hinzugefügt'],
    ['employee/invite-codes', 'getEmployerCodes', 'Einladungscodes', 'keine Einladungscodes gefunden'],
    [
      'homecharger/overview',
      'getEmployeeHomeCharger',
      'Homecharger',
      'keine Homecharger Ihrer Arbeitnehmenden',
    ],
    ['reimbursement/overview', 'getEmployeeReimbursements', 'Erstattungen', 'keine Erstattungen vor'],
  ]) {
    await backend.set(operation, { status: 500 });
    await page.goto(`/#/${link}`);
    await expect(app.current).toContainText(`Laden der ${failure}`);
    // Follows the check for the failure message, because the text for an empty list would also be
    // absent while the page is still loading.
    await expect(app.current).not.toContainText(empty);
    // Replaces the failure with a successful answer without rows, so that the same page may now
    // rightly call itself empty.
    await backend.set(operation, responseWith([]));
    await app.current.getByRole('button', { name: 'Erneut versuchen' }).click();
    await expect(app.current).toContainText(empty);
  }
});

test('an employee sees the own home charger only, and no owner is looked up without one', async ({
  app,
  backend,
  page,
}) => {
  await app.open(forEmployees, '#/homecharger/overview', asEmployee);
  await expect(app.current.locator('record-card h2')).toHaveText(['Wallbox Ayla Sommerfeld']);
  expect(await app.barriers()).toEqual([]);

  // A charger with neither a location nor an owner. It has to be in place before the list loads.
  await backend.set('getEmployeeHomeCharger', responseWith([{ evseId: 'DE*LAD*E1', location: null }]));
  await app.open(forEmployers, '#/homecharger/overview', asEmployer);
  const lookups: string[] = [];
  // Listens only from here on, so what the app asked for earlier does not count. The list is
  // `expected` again before the result is read, which gives a wrong lookup time to show up.
  page.on('request', (request) => request.url().includes('getEmployees?') && lookups.push(request.url()));
  await app.current.getByRole('button', { name: 'DE*LAD*E1' }).click();
  await expect(valueOf(app.current, 'EVSE ID')).toHaveText('DE*LAD*E1');
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await expect(app.current.locator('record-card')).toBeVisible();
  expect(lookups).toEqual([]);
});

test('an employee who follows a link and signs in there gets the own reimbursements', async ({
  app,
  page,
}) => {
  // Opened without a user, so the page first asks for a sign-in. Afterwards it has to fill itself
  // on the same link, without another navigation.
  await app.open(forEmployees, '#/reimbursement/overview');
  await expect(app.current).toContainText('Anmeldung erforderlich');
  await app.signIn('arbeitnehmer');
  await expect(app.current.locator('card.rate')).toContainText(/aktuell eingestellte.*30 ct\/kWh/);
  await expect(valueOf(app.current, 'Verbrauch').first()).toContainText('kWh');
  await expect(page.locator('ion-modal')).toHaveCount(0);
  expect(await app.barriers()).toEqual([]);
});

test('a rate of zero is a rate, and an employee without a uuid does not get everybody’s keys', async ({
  app,
  backend,
}) => {
  // Has no `uuid`, and stands in the list twice. Nothing can be matched to such an employee, so
  // rate and keys have to read “unknown”.
  const nobody = { surname: 'Ohne' };
  const employees = [nobody, nobody, { uuid: 'a' }, { uuid: 'b' }, { uuid: 'c' }];
  await backend.set('getEmployees', responseWith(employees));
  // The same answer goes out whoever is asked for, so the app has to pick the record by
  // `uuidEmployee`. The currency beside the records turns cents into “Rp.”, and the rate “0.00” of
  // employee a becomes “0 Rp.” instead of a dash.
  await backend.set(
    'getEmployeeReimbursementValues',
    responseWith(
      [
        { reimbursementValue: '0.00', employee: { uuidEmployee: 'a' } },
        { reimbursementValue: '0', employee: { uuidEmployee: 'b' } },
      ],
      { currency: 'CHF' },
    ),
  );
  await app.open(forEmployers, '#/employees', asEmployer);
  await expect(valueOf(app.current, 'Individueller Rückerstattungswert')).toHaveText([
    'Unbekannt',
    'Unbekannt',
    '0 Rp.',
    '-',
    '-',
  ]);
  await expect(valueOf(app.current, 'Zugriffsschlüssel').first()).toHaveText('Unbekannt');
});

test('an employer’s limit is not called saved when the server says no', async ({ app, backend, page }) => {
  // Settings that arrive without a limit mean that none is set, shown as a dash. The answer
  // further down has no settings at all, which is shown as unknown.
  await backend.set('getContractSettings', { body: '{"success":true,"data":{"1":{}}}' });
  await app.open(forEmployers, '#/reimbursement/overview', asEmployer);
  await expect(app.current.locator('card.rate')).toContainText(/maximal als Erstattungswert.*-\s*$/);
  await backend.set('getContractSettings', { body: '{"success":true,"data":{}}' });
  await page.reload();
  await expect(app.current.locator('card.rate')).toContainText('Unbekannt');
  await app.current.getByRole('button', { name: 'Erstattungswert definieren' }).click();
  const limit = app.current.getByLabel('Maximaler Erstattungswert');
  // The leading zero tells the typed text from the number: 12 is sent, but after a failure the
  // field must still hold “012”, so the app may not write its own reading back.
  await limit.fill('012');
  // A plain refusal and a status 500 have to be told apart, as only the second leaves open whether
  // the limit was saved. The second round sends what the first one left in the field.
  for (const [failure, told] of [
    [{ body: '{"success":false,"messageLocalized":"Nein."}' }, 'Es ist ein Fehler aufgetreten.'],
    [{ status: 500 }, 'nicht bestätigt'],
  ] as const) {
    await backend.set('setContractSettings', { ...failure, times: 1 });
    const sent = formSentTo(page, 'setContractSettings');
    await limit.press('Enter');
    // The form has a single relevant field, `json`, whose text is parsed again here. The limit has
    // to be a number in it, not a string.
    expect(JSON.parse(new URLSearchParams((await sent)!).get('json')!)).toEqual({
      'emobility.maxReimbursementValue': 12,
    });
    await expect(app.toast).toContainText(told);
    await expect(limit).toHaveValue('012');
  }
});

test.describe('west of Greenwich', () => {
  // JavaScript reads a date without a time as midnight in UTC, which is still the evening before
  // in this zone. A careless conversion would turn 2099-03-01 into 28.02.2099, and the checks
  // below would notice.
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('an employee’s rate keeps its rules and its day, in whatever form the server tells it', async ({
    app,
    backend,
    page,
  }) => {
    const operation = 'getEmployeeReimbursementValues';
    // The numbers come as strings with decimals here: “12.50” has to appear as 12,5 ct/kWh.
    await backend.set(
      operation,
      responseWith([], { defaultReimbursementValue: '12.50', maximalEmployerReimbursementValue: '0.00' }),
    );
    // One record with its numbers partly as strings and without a creation date, and one whose
    // values are null, empty, not a number or an impossible date.
    await backend.set(
      'getEmployeeReimbursements',
      responseWith([
        {
          month: 'Mai',
          consumption: '7',
          consumptionUnit: 'kWh',
          price: '2.1',
          currency: 'CHF',
          pricePerUnit: 30.125,
        },
        { month: 'Mai', consumption: null, price: '', pricePerUnit: 'n/a', createdAt: '0000-00-00' },
      ]),
    );
    await app.open(forEmployees, '#/reimbursement/overview', asEmployee);
    await expect(app.current.locator('card.rate')).toContainText('12,5 ct/kWh');
    // Four values for each record. The first has no date, then “7” becomes 7,00 kWh, “2.1” becomes
    // 2,10 CHF and 30.125 keeps its three decimals. The second has nothing usable, so it shows
    // four dashes and no “NaN” or “Invalid Date”.
    await expect(app.current.locator('dd')).toHaveText([
      '-',
      '7,00 kWh',
      '2,10 CHF',
      '30,125 ct/kWh',
      '-',
      '-',
      '-',
      '-',
    ]);
    // Both records belong to May, so they have to share one heading.
    await expect(app.current.getByRole('heading', { name: 'Mai' })).toHaveCount(1);
    expect(await app.barriers()).toEqual([]);

    const openForm = () => app.current.getByRole('button', { name: 'Erstattungswert definieren' }).click();
    const rate = app.current.getByLabel('Erstattungswert (in ct/kWh)');
    const activeFrom = app.current.getByLabel('Aktiv ab');
    // Fills in the rate and sends with Enter, then expects the reason as the accessible
    // description of the field at fault. That need not be the rate: the last parameter names
    // another field if its content is the problem.
    const expectRefused = async (value: string, message: RegExp, field = rate) => {
      await rate.fill(value);
      await rate.press('Enter');
      await expect(field).toHaveAccessibleDescription(message);
    };
    await openForm();
    await expectRefused('0', /nicht mehr als 0 ct\/kWh/);
    // This answer no longer contains the default, yet the list of past values still has to name
    // the 12,5 ct/kWh known from the earlier one.
    await backend.set(operation, responseWith([]));
    await app.current.getByRole('button', { name: 'Ihre Vergangenen Erstattungswerte' }).click();
    await expect(page.locator('ion-modal')).toContainText('Standardwert von 12,5 ct/kWh');
    await page.locator('ion-modal').getByRole('button', { name: 'Schließen' }).click();

    await backend.reset(operation);
    await app.current.getByRole('button', { name: 'Zurück' }).click();
    await expect(app.current.locator('card.rate')).toContainText('30 ct/kWh');
    await openForm();
    await expect(rate).toHaveValue('30');
    // As a number this would be 10 and within the limit. It is refused for how it is written, so
    // the app has to check the text and not just the converted value.
    await expectRefused('1e1', /ganze Zahl/);
    await expectRefused('43', /nicht mehr als 42 ct\/kWh/);
    // The rate of 42 is exactly the limit and therefore allowed, which leaves the day in the past
    // as the only reason to refuse.
    await activeFrom.fill('2020-01-01');
    await expectRefused('42', /Diese Eingabe ist ungültig/, activeFrom);
    expect(await app.barriers()).toEqual([]);

    await activeFrom.fill('2099-03-01');
    const sent = formSentTo(page, 'setReimbursementValue');
    await rate.press('Enter');
    // The rate is still the 42 from the refused attempt. The day goes out just as it was entered,
    // without a time or a zone that could shift it.
    expect(await sent).toBe('reimbursementValue=42&activeFrom=2099-03-01');
    await expect(app.toast).toContainText('42 ct/kWh wird am 01.03.2099 als neuer Erstattungswert geändert.');

    await openForm();
    await app.current.getByRole('button', { name: 'Ihre Vergangenen Erstattungswerte' }).click();
    // The new rate ends the one before it: 42 ct begins on 01.03.2099, so 30 ct ends on
    // 28.02.2099, the day before. The last row has no end yet.
    await expect(page.locator('ion-modal tbody tr')).toHaveText([
      /^27 ct/,
      /^30 ct.*28\.02\.2099$/,
      /^42 ct\/kWh\s*01\.03\.2099\s*-$/,
    ]);
    // Marks the past, the current and the coming rate, in this order. The one that begins in 2099
    // is not valid yet and carries no class.
    await expect(page.locator('ion-modal tbody tr')).toHaveClass(['unvalid', 'valid', '']);
    expect(await app.barriers()).toEqual([]);
  });
});
