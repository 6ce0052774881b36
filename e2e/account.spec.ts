/*
 * Drives the account pages of the app in a browser and checks contract data, payment methods,
 * invoices, cards and the notice, mostly in the quillon edition. A test opens a page as a demo
 * user through `app`, acts by role and label, and then reads the page, the request that was sent
 * or the backend's counters. Awkward timing is made on purpose: responses are refused, delayed,
 * held back or lost. Such an arrangement, like a wait for a request, popup or download, has to
 * stand before the click that triggers it, or the event slips past.
 */
import { readFile } from 'node:fs/promises';
import type { Page, Route } from '@playwright/test';
import { demoGroup } from '../demo/contract.ts';
import { demoCard } from '../demo/keys.ts';
import { examples } from '../demo/stations.ts';
import { type App, button, expect, test } from './app.ts';
import { NativeShell } from './native-shell.ts';

const driver = { user: 'fahrer' };
/**
 * Searched in the whole page and not in the current view. The locator is evaluated anew at each
 * use, so it can be asked for before the dialog exists.
 */
const dialog = (page: Page) => page.getByRole('alertdialog');

async function choose(app: App, option: string): Promise<void> {
  // Without `exact`, Playwright matches substrings in any case, so a longer text containing the
  // word would make the locator ambiguous.
  await app.current.getByText('Optionen', { exact: true }).click();
  await button(app.current, option).click();
}

// Each row becomes a test of its own, with one option the role has and one it lacks. 'Vertrag
// kündigen' stands on both sides: offered to fahrer, withheld from standort.
for (const [edition, user, name, offered, withheld] of [
  ['quillon', 'fahrer', 'Mara Feldkamp', 'Vertrag kündigen', 'Erstattungen'],
  [
    'korvelin-playground-employee',
    'arbeitnehmer',
    'Ayla Sommerfeld',
    'Account bearbeiten',
    'Passwort ändern',
  ],
  ['standortpartner-lumaro', 'standort', 'Piet Hoogland', 'Gutschriften anzeigen', 'Vertrag kündigen'],
]) {
  test(`${user} sees the own data and the options of the role`, async ({ app }) => {
    await app.open(edition, '#/account', { user });
    await expect(app.current.getByRole('heading', { name })).toBeVisible();
    expect(await app.barriers()).toEqual([]);
    await app.current.getByText('Optionen', { exact: true }).click();
    await expect(button(app.current, offered)).toBeEnabled();
    // A button that does not exist counts as hidden too. The check above is what proves that the
    // options are open and this one is really missing.
    await expect(button(app.current, withheld)).toBeHidden();
  });
}

test('editing sends only what was changed, and a refusal keeps what was typed', async ({ app, page }) => {
  await app.open('quillon', '#/account/edit', driver);
  await expect(app.current.getByLabel('Vorname')).toHaveValue('Mara');
  // The loaded value is awaited first, because a form with nothing changed has nothing to save.
  await expect(button(app.current, 'Speichern')).toBeDisabled();
  await app.current.getByLabel('Nachname').clear();
  // `force` skips the wait for an enabled button, so the click is tried with the surname still
  // empty. The focus must then land on the field that is to blame.
  await button(app.current, 'Speichern').click({ force: true });
  await expect(app.current.getByLabel('Nachname')).toBeFocused();
  // The ampersand tests the encoding: in a form body a bare & would end the field, and `data`
  // would break off after "Feld ".
  await app.current.getByLabel('Nachname').fill('Feld & Kamp');
  // The short postcode brings the refusal. Afterwards only this field is filled again, so the
  // surname in the second request shows that the form kept it.
  await app.current.getByLabel('PLZ').fill('123');
  await button(app.current, 'Speichern').click();
  await expect(app.toast).toContainText('etwas schief gelaufen');
  await app.current.getByLabel('PLZ').fill('04109');
  const sent = page.waitForRequest(/updateEmobilityContractById/);
  await button(app.current, 'Speichern').click();
  // Compared as a string, so the order of the keys counts as well: zip comes before surname
  // although the surname was edited first. The untouched first name must not appear.
  expect(new URLSearchParams((await sent).postData()!).get('data')).toBe(
    '{"zip":"04109","surname":"Feld & Kamp"}',
  );
  await expect(app.current.getByRole('heading', { name: 'Mara Feld & Kamp' })).toBeVisible();
});

test('an employee sends both free texts when one of them was edited', async ({ app, page }) => {
  await app.open('korvelin-playground-employee', '#/account/edit', { user: 'arbeitnehmer' });
  const other = app.current.getByLabel('Freitextfeld 2');
  // `inputValue` returns at once whatever the field holds, so the stored text has to be there
  // before it is read.
  await expect(other).toHaveValue(/\w/);
  const referenceField2 = await other.inputValue();
  await app.current.getByLabel('Freitextfeld 1').fill('WÜ-M 7E');
  const sent = page.waitForRequest(/changeEmployeeData/);
  await button(app.current, 'Speichern').click();
  const data = new URLSearchParams((await sent).postData()!).get('data')!;
  // Only the first text was edited, yet the second goes along with its stored value. `toEqual`
  // also fails if any further field is sent.
  expect(JSON.parse(data)).toEqual({ referenceField1: 'WÜ-M 7E', referenceField2 });
});

test('a late response closes no page and no dialog that was opened since', async ({ app, page }) => {
  // Goes back twice while a response is held: the first step takes away the loading indicator, the
  // second leaves the page or dialog beneath it. Waiting for the indicator to show and to vanish
  // keeps the two steps from hitting the wrong layer.
  const stopWaiting = async () => {
    await expect(page.locator('ion-loading')).toBeVisible();
    await app.pressBack();
    await expect(page.locator('ion-loading')).toBeHidden();
    await app.pressBack();
  };
  await app.open('quillon', '#/account', driver);
  await choose(app, 'Account bearbeiten');
  await app.current.getByLabel('Vorname').fill('Marie');
  let letCome = await app.holdResponse('updateEmobilityContractById');
  await button(app.current, 'Speichern').click();
  await stopWaiting();
  await button(app.current, 'Zugriffsschlüssel').click();
  const rename = app.current.getByRole('button', { name: /^Umbenennen/ });
  await expect(rename.first()).toBeVisible();
  // The save is answered only now, with the list of keys already open. The toast shows that the
  // answer was handled, and the click on the list after it that the list was not closed.
  letCome();
  await expect(app.toast).toContainText('erfolgreich aktualisiert');

  await rename.first().click();
  const name = page.getByLabel('Name des Zugriffsschlüssels');
  await name.fill('Meine Karte');
  letCome = await app.holdResponse('changeEmobilityAuthenticatorName');
  await button(page, 'Speichern').click();
  await stopWaiting();
  await expect(name).toHaveCount(0);
  // Opens the dialog for another key while the first rename is still unanswered. `name` now finds
  // the field of this new dialog.
  await rename.last().click();
  await name.fill('Mein Telefon');
  letCome();
  // The new name in the list proves that the late answer has arrived. Only then does it mean
  // something that the second dialog is still open with its text.
  await expect(app.current).toContainText('Meine Karte');
  await expect(name).toHaveValue('Mein Telefon');
});

test('a new bank account and another default hold, however the list of methods loads', async ({
  app,
  backend,
  page,
}) => {
  await app.open('quillon', '#/account/payment', driver);
  // Hides the function of the same name above: here the entry belongs to the menu of a payment
  // method, not to the options of the account.
  const choose = async (method: string, entry: string) => {
    await app.current.getByRole('button', { name: method }).click();
    await button(page, entry).click();
  };
  await choose('Lastschrift', 'Daten bearbeiten');
  await app.current.getByLabel('Kontoinhaber').fill('Tilda Moor');
  await app.current.getByRole('textbox', { name: 'IBAN' }).fill('DE02120300000000202051');
  // Fails a single load of the list, the one that follows the save. The account itself is stored,
  // so the form must show the new holder even though the list could not be refreshed.
  await backend.set('getPaymentMethods', { status: 500, times: 1 });
  await button(app.current, 'Zahlungsmittel hinzufügen').click();
  await expect(app.current).toContainText('konnten nicht aktualisiert werden');
  await choose('Lastschrift', 'Daten bearbeiten');
  const holder = app.current.getByLabel('Kontoinhaber');
  await expect(holder).toHaveValue('Tilda Moor');
  // Only typing replaces the stored number, not the way through its field.
  const iban = app.current.getByRole('textbox', { name: 'IBAN' });
  await iban.click();
  // A click into the field selects the whole number, so that the first key typed replaces it. The
  // selection may come shortly after the click, hence the poll.
  await expect.poll(() => page.evaluate(() => getSelection()?.toString())).toBe('DE02120300000000202051');
  await holder.press('Tab');
  await iban.press('Tab');
  // Passing through the IBAN without typing must not clear the BIC, as a new number would.
  await expect(app.current.getByLabel('BIC')).toHaveValue(/\w/);
  await expect(iban).toHaveValue('DE02120300000000202051');

  const letCome = await app.holdResponse('getPaymentMethods');
  // The second click of the pair must not leave a further page, since the next step needs the list
  // of methods.
  await button(app.current, 'Zurück').dblclick();
  await choose('Kreditkarte', 'Als Standard hinterlegen');
  // The list is still held back, so these last four digits of DE02120300000000202051 cannot come
  // from the new response.
  await expect(app.current).toContainText('IBAN •••• 2051');
  letCome();
  await choose('Lastschrift', 'Als Standard hinterlegen');
  // An array demands exactly two entries in this order. The first is marked as the default, and
  // the second ends right after its name, so the card has lost the mark.
  await expect(app.current.getByRole('listitem')).toHaveText([/Standard/, /Kreditkarte\s*$/]);
});

test('what is typed of a bank account outlasts its checks, and a refusal blames no other one', async ({
  app,
  page,
}) => {
  await app.open('quillon', '#/payment/sepa', driver);
  const iban = app.current.getByRole('textbox', { name: 'IBAN' });
  const bic = app.current.getByLabel('BIC');
  // The form must have settled before the responses are held, so that the holds meet the requests
  // of the new IBAN and not those of the opening.
  await expect(bic).toHaveValue(/\w/);
  // Held separately, so that the check can be answered in the middle of typing and the BIC lookup
  // after it.
  const [letCheck, letCome] = [
    await app.holdResponse('validateIBAN'),
    await app.holdResponse('getBICFromIBAN'),
  ];
  await iban.fill('DE02120300000000202051');
  await expect(bic).toBeEmpty();
  await bic.fill('BYLADEM1');
  letCheck();
  await expect(app.current.getByLabel('Bank', { exact: true })).toHaveValue(/\w/);
  // The caret goes behind BYLADEM1 so that the rest is appended. Had the answer to the check
  // replaced the text, the result would not be BYLADEM1001.
  await bic.press('End');
  await bic.pressSequentially('001');
  letCome();

  // The route below waits for this promise, so the refusal arrives exactly when `refuse` is
  // called.
  const { promise: late, resolve: refuse } = Promise.withResolvers<void>();
  const json = {
    success: false,
    errorCode: 'error_invalid_iban',
    messageLocalized: 'Die IBAN ist ungültig.',
  };
  await page.route('**/changeBankData', (route) => late.then(() => route.fulfill({ json })));
  const sent = page.waitForRequest(/changeBankData/);
  await button(app.current, 'Zahlungsmittel hinzufügen').click();
  // The lookup was answered after the typing, and what was typed still wins.
  expect(new URLSearchParams((await sent).postData()!).get('bic')).toBe('BYLADEM1001');
  await expect(page.locator('ion-loading')).toBeVisible();
  await page.goBack();
  // Going back ended the wait but not the request. The field now holds another number than the one
  // about to be refused.
  await iban.fill('DE89370400440532013000');
  await expect(bic).toHaveValue(/\w/);
  refuse();
  await expect(app.toast).toContainText('Die IBAN ist ungültig.');
  // The message is shown, but it concerns the earlier IBAN. Marking the field would blame a number
  // that nobody has refused.
  await expect(iban).toHaveAttribute('aria-invalid', 'false');
  await expect(bic).toHaveValue(/\w/);
});

test('a driver joins a group and gives notice, once and only after a confirmation', async ({
  app,
  backend,
  page,
}) => {
  await app.open('quillon', '#/account', { ...driver, fields: { quillon: { enableUserGroups: true } } });
  await choose(app, 'Nutzergruppe');
  await app.current.getByLabel('Keyword').fill(demoGroup.keyword);
  await app.current.getByLabel('Code').fill(demoGroup.code);
  await button(app.current, 'Nutzergruppe ändern').click();
  await expect(app.toast).toContainText('Die Nutzergruppe wurde erfolgreich geändert.');

  const modal = page.locator('ion-modal');
  await button(app.current, 'Vertrag kündigen').click();
  // Closing the window must send nothing. The count at the end covers this as well as the double
  // click on the confirmation.
  await button(modal, 'Schließen').click();
  await expect(modal).toHaveCount(0);
  await button(app.current, 'Vertrag kündigen').click();
  await button(modal, 'Vertrag unwiderruflich kündigen').dblclick();
  await expect(app.toast).toContainText('Die Kündigungsanfrage wurde erfolgreich weitergeleitet');
  await expect(button(app.current, 'Vertrag kündigen')).toBeDisabled();
  expect(await backend.count('cancelContractById')).toBe(1);
});

test("a card and a provider's method are entered in windows of their own", async ({ app, page }) => {
  await app.open('quillon', '#/account/payment', { user: 'ohnezahlung' });
  await button(app.current, 'Zahlungsmittel hinzufügen').click();
  await button(page, 'Kreditkarte hinzufügen').click();
  // Reassigned for the second window further down. Awaiting the same promise repeatedly yields the
  // same page.
  let opened = page.waitForEvent('popup');
  await button(dialog(page), 'OK').click();
  // The card page's URL holds the login, which the browser must not keep beyond the sign-out.
  const token = new URL((await opened).url()).searchParams.get('token')!;
  expect(await page.evaluate(() => JSON.stringify(history.state))).not.toContain(token);
  await button(await opened, 'Karte speichern').click();
  await expect((await opened).getByText('Ihre Karte ist hinterlegt')).toBeVisible();
  await (await opened).close();
  // The question comes once the card's window is closed, and agreeing makes the new card the
  // default.
  await button(dialog(page), 'Ja').click();
  await expect(app.current.getByRole('listitem')).toHaveText([/Kreditkarte\s*Standard/]);

  // A browser that blocks the first window.
  await page.evaluate(() => {
    const { open } = window;
    // Returns null as a blocked `window.open` does, and puts the real function back in the same
    // call. The first attempt fails and the next one opens a window.
    window.open = () => ((window.open = open), null);
  });
  await button(app.current, 'Zahlungsmittel hinzufügen').click();
  await button(page, 'Weitere Zahlungsmittel').click();
  await expect(app.current.getByRole('alert')).toContainText('Das Fenster konnte nicht geöffnet werden.');
  // Waited for only from here, since the blocked attempt produced no popup.
  opened = page.waitForEvent('popup');
  await button(app.current, 'Zahlungsanbieter öffnen').click();
  await button(await opened, 'Debitkarte').click();
  await expect((await opened).getByText('Ihr Zahlungsmittel ist hinterlegt')).toBeVisible();
  await (await opened).close();
  await button(app.current, 'Weitere Zahlungsmittel').click();
  await button(page, 'Als Standard hinterlegen').click();
  await expect(app.current.getByRole('listitem')).toHaveText([/Kreditkarte\s*$/, /Standard/]);
});

test('an invoice is read page by page and saved; a refusal is neither', async ({ app, backend, page }) => {
  await app.open('quillon', '#/account/invoices', driver);
  const newest = app.current.getByRole('button', { name: /^Rechnungsnummer/ }).first();
  const downloads: string[] = [];
  // Collects the names throughout the test, so that the comparison at the end also proves that the
  // refused attempt saved nothing.
  page.on('download', (download) => downloads.push(download.suggestedFilename()));
  // Two refusals, one for the download and one for the view. The retry is the third request and
  // gets the real document.
  await backend.set('getInvoicePdfByNumber', {
    times: 2,
    body: '{"success":false,"messageLocalized":"Gesperrt."}',
  });
  await app.current
    .getByRole('button', { name: /^Herunterladen/ })
    .first()
    .click();
  await expect(app.toast).toContainText('Gesperrt.');
  await newest.click();
  await expect(app.current).toContainText('Das Dokument kann leider nicht angezeigt werden.');
  await button(app.current, 'Erneut versuchen').click();
  const sheet = app.current.getByRole('document');
  await expect(sheet).toContainText('Mara Feldkamp');
  await expect(sheet.locator('canvas')).toBeVisible();
  await button(app.current, 'Nächste Seite').click();
  await expect(sheet).toContainText('Seite 2');
  expect(await app.barriers()).toEqual([]);

  const saved = page.waitForEvent('download');
  await button(app.current, 'Herunterladen').click();
  // `path` waits until the download is finished. latin1 turns each byte into one character, so the
  // binary content can be matched as text.
  expect(await readFile(await (await saved).path(), 'latin1')).toMatch(/^%PDF-/);
  expect(downloads).toEqual([expect.stringMatching(/^Quillon.*-invoice-.+\.pdf$/)]);
});

test('a card is ordered, activated, renamed and locked', async ({ app, backend, page }) => {
  // `as const` keeps 'withPassword' a literal type instead of widening it to string.
  const quillon = { activateRfidIsEnabled: 'withPassword', externalRfidOrderUrl: '' } as const;
  await app.open('quillon', '#/account/authenticators', { ...driver, fields: { quillon } });
  const box = page.locator('key-dialog');
  const order = async () => {
    await button(app.current, 'Aktionen').click();
    await button(app.current, 'RFID-Karte bestellen').click();
    await button(box, 'Bestellen').dblclick();
  };
  // A gateway timeout leaves open whether the order arrived, so the app must speak of a missing
  // confirmation and not of a failure.
  await backend.set('requestEmobilityAuthenticator', { status: 504, times: 1 });
  await order();
  await expect(app.toast).toContainText('Die Bestellung wurde nicht bestätigt.');
  // Only an error code would be a failure.
  const shorten = async (route: Route) =>
    route.fulfill({ response: await route.fetch(), json: { data: null } });
  await page.route('**/requestEmobilityAuthenticator', shorten, { times: 1 });
  await order();
  await expect(app.toast).toContainText('Ihre Bestellung war erfolgreich.');
  // Two orders with a double click each leave one mail: the timed-out one sent none, and the
  // second click of the other added none.
  expect(await backend.mails()).toHaveLength(1);

  await button(app.current, 'Aktionen').click();
  await button(app.current, 'RFID-Karte aktivieren').click();
  await expect(box.getByLabel('Aufdruck')).toBeFocused();
  await box.getByLabel('Aufdruck').fill(demoCard.overPrint);
  await box.getByLabel('Passwort').fill('falsch');
  expect(await app.barriers()).toEqual([]);
  await button(box, 'Aktivieren').click();
  await expect(app.toast).toContainText('Das Passwort der Karte ist falsch.');
  // Only the password is entered again, so the dialog must have survived the refusal with the
  // imprint still in it.
  await box.getByLabel('Passwort').fill(demoCard.password);
  await box.getByLabel('Passwort').press('Enter');

  // Space, # and & each have a meaning in URLs or form bodies. The row is later found by the full
  // name, so none of them may cut it short.
  const name = 'Maras Karte #2 & Co';
  await button(app.current, `Umbenennen: ${demoCard.overPrint}`).click();
  await box.getByLabel('Name des Zugriffsschlüssels').fill(name);
  await button(box, 'Speichern').click();

  const row = app.current.getByRole('listitem').filter({ hasText: name });
  // A clear refusal leaves the card unlocked. The lost response further down is the other case:
  // the app cannot confirm the lock, yet the row must show it and stop offering it.
  await backend.set('disableEmobilityAuthenticator', { times: 1, body: '{"success":false}' });
  await button(app.current, `Sperren: ${name}`).click();
  await button(dialog(page), 'Sperren').click();
  await expect(app.toast).toContainText('konnte nicht gesperrt werden');
  await expect(row).not.toContainText('gesperrt');
  await app.loseResponse('disableEmobilityAuthenticator');
  await button(app.current, `Sperren: ${name}`).click();
  await button(dialog(page), 'Sperren').click();
  await expect(app.toast).toContainText('nicht bestätigt');
  await expect(row).toContainText('gesperrt');
  await expect(button(app.current, `Sperren: ${name}`)).toBeHidden();
});

test('the bonus programme is linked on its own page', async ({ app, page }) => {
  await app.open('quillon', '#/account', { ...driver, fields: { quillon: { andCharge: true } } });
  const opened = page.waitForEvent('popup');
  await choose(app, '&Charge Verknüpfung');
  await button(await opened, 'Konto verknüpfen').click();
  await expect((await opened).getByText('Die Konten sind verknüpft')).toBeVisible();
  // In the browser the user asks for the new status with this button. The installed app, tested at
  // the end, reports it once the window is closed.
  await button(app.current, 'Status aktualisieren').click();
  await expect(app.current).toContainText('120 km');
});

test('a contract without a number shows none and is not edited', async ({ app, backend }) => {
  // The contract is complete except for its id. It is shown with a dash for the number, while the
  // edit form gives an error and no way to save.
  const data = { id: null, data: { firstname: 'Mara', surname: 'Feldkamp', status: 'active' } };
  await backend.set('getMyContract', { body: JSON.stringify({ success: true, data }) });
  await app.open('quillon', '#/account', driver);
  await expect(app.current).toContainText(/Vertragsnummer\s*-/);
  await choose(app, 'Account bearbeiten');
  await expect(app.current).toContainText('Fehler beim Abruf Ihrer Vertragsdaten');
  await expect(button(app.current, 'Speichern')).toBeHidden();
});

test('a notice whose response was lost is not offered again', async ({ app, page }) => {
  await app.open('quillon', '#/account', driver);
  await app.loseResponse('cancelContractById');
  await choose(app, 'Vertrag kündigen');
  await button(page, 'Vertrag unwiderruflich kündigen').click();
  await expect(app.toast).toContainText('nicht bestätigt');
  // The notice may have arrived although nothing confirmed it, so offering it again could send it
  // twice.
  await expect(button(app.current, 'Vertrag kündigen')).toBeDisabled();
});

test('nothing covers the options while the status of the contract is still to come', async ({
  app,
  backend,
}) => {
  await app.open('quillon', `#/evse/${examples.free}`, driver);
  await button(app.current, 'Kostenpflichtig starten').click();
  await expect(app.title('Vorgang starten')).toBeVisible();
  // A minute is far beyond Playwright's default timeouts, so the status counts as still to come
  // during the checks that follow.
  await backend.set('getMyContract', { delay: 60_000 });
  await app.goTo('#/Optionen');
  // Until the status is known the notice stays disabled, but the options themselves are usable and
  // neither the start window nor a loading hint lies over them.
  await expect(button(app.current, 'Vertrag kündigen')).toBeDisabled();
  await expect(app.current.getByText('Wird aktualisiert')).toHaveCount(0);

  // Once it has been seen, nobody waits for it.
  await backend.reset('getMyContract');
  await app.goTo('#/Profil');
  // Makes sure that the contract has been loaded once before its response is delayed again. The
  // button below can then rely on the known status.
  await expect(app.current.getByText('Ihre Vertragsdaten')).toBeVisible();
  await backend.set('getMyContract', { delay: 60_000 });
  await app.goTo('#/Optionen');
  await expect(button(app.current, 'Vertrag kündigen')).toBeEnabled();
});

// Of a page that a tapped notification has closed, Android tells nothing but that the app is back.
for (const [platform, wayBack] of [
  ['android', 'App.resume'],
  ['ios', 'Browser.browserFinished'],
] as const)
  test(`in the installed app a refused driver adds a card and charges (${platform})`, async ({
    app,
    backend,
    page,
  }) => {
    const shell = await NativeShell.around(page, platform);
    await app.open('quillon');
    await app.signIn('ohnezahlung');
    await expect(app.toast).toContainText('erfolgreich angemeldet');
    await app.goTo(`#/evse/${examples.free}`);
    const modal = page.locator('ion-modal');
    await button(app.current, 'Kostenpflichtig starten').click();
    await button(modal, 'Zahlungsmittel hinzufügen').click();
    await button(page, 'Kreditkarte hinzufügen').click();
    await button(dialog(page), 'OK').click();
    // The installed app asks the shell for a browser instead of opening a popup, so the recorded
    // call is what there is to wait for.
    await expect.poll(() => shell.calls('Browser.open')).toHaveLength(1);
    await expect(modal.locator('user-payment-creditcard')).toHaveCount(0);
    const form = { number: '4111111111111111', expiry: '12/35' };
    // The test takes the place of that browser and posts the card form to the address the app
    // wanted to open. The app learns nothing of it until the event below.
    await page.request.post(String(shell.calls('Browser.open')[0].options['url']), { form });
    await shell.send(wayBack, { data: {} });

    // Refuses the default once, with a short delay. The card must remain in the list without the
    // mark, and setting it by hand afterwards succeeds and closes the window.
    await backend.set('setDefaultPaymentMethod', { times: 1, delay: 500, body: '{"success":false}' });
    await button(dialog(page), 'Ja').click();
    await expect(app.toast).toContainText('Fehler beim Speichern des Standard-Zahlungsmittels');
    await expect(modal.getByRole('listitem')).toHaveText([/Kreditkarte\s*$/]);
    await button(modal, 'Kreditkarte').click();
    await button(page, 'Als Standard hinterlegen').click();
    await expect(modal).toHaveCount(0);
    // The same button that first asked for a payment method now leads to the start of the
    // charging.
    await button(app.current, 'Kostenpflichtig starten').click();
    await expect(app.title('Vorgang starten')).toBeVisible();
  });

test('in the installed app the bonus programme reports back, and nothing is offered for download', async ({
  app,
  page,
}) => {
  await app.open('quillon', '#/account', {
    ...driver,
    device: 'ios',
    fields: { quillon: { andCharge: true } },
  });
  const opened = page.waitForEvent('popup');
  await choose(app, '&Charge Verknüpfung');
  await button(await opened, 'Konto verknüpfen').click();
  await expect((await opened).getByText('Die Konten sind verknüpft')).toBeVisible();
  // The account page must still be in place behind the window. The toast appears after the
  // closing, without a button for the status.
  await expect(app.title('Nutzerkonto')).toBeVisible();
  await (await opened).close();
  await expect(app.toast).toContainText('vollständig mit &Charge verknüpft');

  await button(app.current, 'Rechnungen anzeigen').click();
  const newest = app.current.getByRole('listitem').filter({ hasText: 'Rechnungsnummer' }).first();
  // In the browser an invoice has a second button for the download. Here the one that opens it is
  // all that may remain.
  await expect(newest.getByRole('button')).toHaveCount(1);
});
