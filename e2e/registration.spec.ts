/*
 * These tests take people through registration, first sign-in, passwords and bank accounts, in
 * editions that differ in form, wizard, widget and kind of customer. The shared records of name,
 * address and credentials are spread into a form and overridden where a test needs another value,
 * and a few helpers agree to the terms, pass the review and sign in. Most cases hinge on an answer
 * that fails, gets lost or comes late, set up before the click that causes the request. Counting
 * the requests afterwards shows that a repeated attempt sent neither too much nor too little.
 */
import type { Locator, Page } from '@playwright/test';
import { demoPassword } from '../demo/accounts.ts';
import { demoInviteCode } from '../demo/employees.ts';
import { examples } from '../demo/stations.ts';
import { type App, button, expect, test, topOf } from './app.ts';

const iban = 'DE02120300000000202051';
const required = 'Bitte füllen Sie dieses Feld aus.';

const name = { Vorname: 'Eva', Nachname: 'Roth' };
const address = { Straße: 'Am Tor', 'Hausnr.': '1', PLZ: '97998', Ort: 'Lindfurt' };
const mail = (email: string) => ({ 'E-Mail-Adresse': email, 'E-Mail-Adresse (wiederholen)': email });
/**
 * The first address ends in a blank and the repeated one doesn't, so the form has to trim before
 * it compares the two. The sign-in helper later writes the same address in small letters, which
 * has to reach the same account.
 */
const credentials = {
  ...mail('eva@Post.example'),
  'E-Mail-Adresse': 'eva@Post.example ',
  Passwort: demoPassword,
  'Passwort (wiederholen)': demoPassword,
};

const field = (form: Locator, name: string) => form.getByRole('textbox', { name, exact: true });
const summary = (page: Page) => page.locator('review-register-data');

/**
 * Looks fields up by label and not by role, because inputs for passwords and dates have no textbox
 * role.
 */
async function fill(form: Locator, values: Record<string, string>): Promise<void> {
  for (const [label, value] of Object.entries(values))
    await form.getByLabel(label, { exact: true }).fill(value);
}

async function agree(form: Locator): Promise<void> {
  await form.getByLabel('gültigen AGB').check();
  await form.getByLabel('gültige Datenschutzerklärung').check();
}

/** Through the review, to the end of the request. */
async function register(form: Locator): Promise<void> {
  await button(form, 'Kostenlos Registrieren').click();
  await button(summary(form.page()), 'Registrierung abschließen').click();
  // The review also closes when the request fails or is still held back. Callers therefore have to
  // look for the outcome themselves.
  await expect(summary(form.page())).toBeHidden();
}

async function openRegistration(app: App): Promise<void> {
  await button(await app.openSignIn(), 'Registrieren').click();
}

async function signIn(form: Locator): Promise<void> {
  // The registration form has fields with the same labels, so without this wait the entries could
  // land in the form that is just leaving.
  await expect(form.getByRole('heading', { name: 'Anmeldung', level: 1 })).toBeVisible();
  // With the blank that a phone's keyboard puts after an address.
  await fill(form, { 'E-Mail-Adresse': 'eva@post.example ', Passwort: demoPassword });
  await button(form, 'Anmelden').click();
}

test('a driver registers, loses nothing on the way, and ends signed in with a card on order', async ({
  app,
  backend,
  page,
}) => {
  test.slow();
  await app.open('sonnfeld', '#/favorites');
  // One of the loads that the form depends on fails once. The form has to say that it is
  // incomplete, and the retry completes it.
  await backend.set('getActivePrivacyPolicy', { status: 500, times: 1 });
  await openRegistration(app);
  const form = topOf(page);
  await expect(form).toContainText('Das Formular konnte nicht vollständig geladen werden.');
  await button(form, 'Erneut versuchen').click();

  await test.step('the button leads to what is wrong', async () => {
    await form.getByLabel('Telefon').fill('12/34');
    // Commercial use makes the company a required field. Private use is chosen again at the end of
    // this step, so that the empty company no longer stands in the way.
    await form.getByLabel('Gewerbliche Nutzung').check();
    // The click is forced because Playwright would otherwise wait for a button that counts as
    // enabled. Pressing it in this state is the point: it moves the focus to the first field that
    // needs attention.
    await button(form, 'Kostenlos Registrieren').click({ force: true });
    await expect(field(form, 'Firma')).toBeFocused();
    await expect(field(form, 'Firma')).toHaveAccessibleDescription(required);
    await expect(field(form, 'Telefon Privat')).toHaveAccessibleDescription(/gültige Telefonnummer/);
    await expect(form.getByText('Bitte akzeptieren Sie die AGB.')).toBeVisible();
    expect(await app.barriers()).toEqual([]);
    await field(form, 'Telefon Privat').fill('0931 123456');
    await form.getByLabel('Private Nutzung').check();
  });

  await test.step('a password that could not be checked is not called unusable', async () => {
    // The failure stays until the reset, since filling the form may have the password checked more
    // than once. The message has to speak of the check and may not blame the password.
    await backend.set('validatePassword', { status: 500 });
    await fill(form, { ...name, ...address, ...credentials, Geburtsdatum: '1990-05-17' });
    await expect(form.getByText('Das Passwort konnte nicht geprüft werden.')).toBeVisible();
    await expect(form.getByText('das Passwort kann nicht verwendet werden')).toBeHidden();
    await backend.reset('validatePassword');
    await button(form, 'Erneut versuchen').click();
    await expect(form.getByText('das Passwort kann verwendet werden')).toBeVisible();
  });

  // This number makes the first attempt below fail with an account that exists already. It is
  // cleared after that, and the same name and address get through in the end.
  await form.getByLabel('Kundennummer').fill('100200');
  await form.getByLabel('RFID-Karte').check();
  await agree(form);
  await button(form, 'AGB anzeigen').click();
  await expect(form.getByText('1. Gegenstand')).toBeVisible();
  // Going back closes the terms and leaves the form as it was, or the next click would not reach
  // the review.
  await app.pressBack();
  await expect(page.getByText('1. Gegenstand')).toBeHidden();

  await button(form, 'Kostenlos Registrieren').click();
  // The expected texts have to appear in this order, but other entries may stand between them. The
  // date shows the conversion: 1990-05-17 is entered, 17.05.1990 is displayed.
  await expect(summary(page).getByRole('listitem')).toContainText([
    'Anrede Herr',
    'Geburtsdatum 17.05.1990',
    'Telefon 0931 123456',
    'Land Deutschland',
    'Privates Konto',
    'Eine RFID-Karte wird bestellt.',
  ]);
  await expect.poll(() => app.barriers()).toEqual([]);
  await button(summary(page), 'Bearbeiten').click();
  await expect(summary(page)).toBeHidden();

  await register(form);
  await expect(app.toast).toContainText('Konto Eva Roth existiert bereits');
  await form.getByLabel('Kundennummer').clear();
  // This address belongs to the demo driver, so the server refuses it. The form then puts the
  // focus on that field and describes the reason there.
  await fill(form, mail('fahrer@demo.example'));
  await register(form);
  await expect(app.toast).toHaveText('Die Registrierung ist fehlgeschlagen.');
  await expect(field(form, 'E-Mail-Adresse')).toBeFocused();
  await expect(field(form, 'E-Mail-Adresse')).toHaveAccessibleDescription(/bereits ein Konto/);
  await fill(form, mail('eva@Post.example'));
  // After a timeout it is open whether the account was made, so the message speaks of a missing
  // confirmation and not of a failure.
  await backend.set('createEmobilityContract', { status: 504, times: 1 });
  await register(form);
  await expect(app.toast).toContainText('Die Registrierung wurde nicht bestätigt.');

  // The account is made, but the order of the card is refused. The dialog therefore offers to
  // repeat the order alone, without another registration.
  await backend.set('requestEmobilityAuthenticator', { body: '{"success":false}', times: 1 });
  await register(form);
  await expect(app.toast).toHaveText('Die Registrierung war erfolgreich.');
  await expect(page.getByRole('alertdialog')).toContainText('Ihr Konto wurde angelegt');
  await button(page.getByRole('alertdialog'), 'Erneut versuchen').click();
  await expect(page.locator('ion-modal')).toBeHidden();
  await expect(app.toast).toHaveText('Ihre Bestellung war erfolgreich.');
  // Two orders are the refused and the repeated one. The four contracts are the attempts with the
  // known customer number, with the taken address, with the timeout and with success.
  expect(await backend.count('requestEmobilityAuthenticator')).toBe(2);
  expect(await backend.count('createEmobilityContract')).toBe(4);
  expect(await backend.count('createEmobilityAppAuthenticator')).toBe(1);
});

test('the link to the registration opens what the edition has for it', async ({ app, context, page }) => {
  const link = '#/account/register';
  await app.open('standortpartner-korvelin-brivo', link);
  await expect(app.current).toContainText('Schritt 1 von 6');
  await button(app.current, 'Schließen').click();
  await expect(app.current.getByRole('button', { name: 'Jetzt Anmelden' })).toBeVisible();

  // Every edition is opened with the same link, so the blank page in between is needed to make the
  // app load anew.
  const reopen = async (edition: string, fields = {}) => {
    await page.goto('about:blank');
    await app.open(edition, link, { fields: { [edition]: fields } });
  };
  await reopen('korvelin-playground-employer');
  await expect(field(app.current, 'Firma')).toBeVisible();
  await reopen('korvelin-playground-employee');
  await expect(app.current.getByLabel('Einladungscode')).toBeVisible();
  // This edition has nothing for the link and shows its start page instead.
  await reopen('elverange');
  await expect(app.title('Ladestationen')).toBeVisible();

  // Here the app asks first who is registering. Cancelling leaves a page whose button asks again,
  // and the choice of employee leads to the form with the invitation code.
  await reopen('korvelin-playground');
  const question = page.getByRole('alertdialog');
  await button(question, 'Abbrechen').click();
  await button(app.current, 'Registrieren').click();
  await question.getByText('Arbeitnehmer', { exact: true }).click();
  await button(question, 'Weiter').click();
  await expect(app.current.getByLabel('Einladungscode')).toBeVisible();

  // The route is set on the context, because the external form opens in a new tab, which a route
  // of this page would not cover.
  await context.route('https://formulare.example/**', (route) => route.fulfill({ body: 'Formular' }));
  // The tab may open while the page is still loading, so the wait has to begin before the app is
  // opened.
  const opened = context.waitForEvent('page');
  await reopen('quillon', { registerUrl: 'https://formulare.example/neu' });
  await (await opened).close();
  // The first tab was opened by the link itself. It is closed, and the button has to open another.
  const openedAgain = context.waitForEvent('page');
  await button(app.current, 'Registrieren').click();
  await expect(await openedAgain).toHaveURL(/formulare\.example/);
});

test('who signs in on the page for a new account needs none', async ({ app, page }) => {
  // The side menu is used further down, so the window is made wide enough to show it.
  await page.setViewportSize({ width: 1280, height: 800 });
  await app.open('quillon', '#/account/register');
  await expect(field(app.current, 'Vorname')).toBeVisible();
  await button(page.locator('side-menu'), 'Anmelden').click();
  await fill(topOf(page), { 'E-Mail-Adresse': 'fahrer@demo.example', Passwort: demoPassword });
  await button(topOf(page), 'Anmelden').click();
  // The sign-in happens in a dialog over the registration, and the page below has to notice it and
  // take its form away.
  await expect(app.current).toContainText('Sie sind bereits angemeldet.');
  await expect(field(app.current, 'Vorname')).toBeHidden();
});

test('a stranger at a charging point registers, stores a bank account and charges', async ({ app, page }) => {
  await app.open('quillon', `#/evse/${examples.free}`);
  await button(app.current, 'Anmelden').click();
  const form = topOf(page);
  await button(form, 'Registrieren').click();
  await fill(form, { ...name, ...address, ...credentials });
  await agree(form);
  await register(form);
  // The registration was opened from the sign-in. Both have to be gone before the charging point
  // can be used.
  await expect(page.locator('ion-modal')).toHaveCount(0);

  // Used twice: without a means of payment the first click leads to adding one, and after the bank
  // account is stored the second click starts the session.
  const start = button(app.current, 'Kostenpflichtig starten');
  await start.click();
  await button(form, 'Zahlungsmittel hinzufügen').click();
  await button(page, 'Sepa Lastschrift hinzufügen').click();
  await field(form, 'Kontoinhaber').fill('Eva Roth');
  // Typed key by key and with blanks, the way it is printed, so that the field has to cope with
  // every intermediate state. The bank of this account isn't filled in, and the BIC becomes
  // required.
  await field(form, 'IBAN').pressSequentially('FR14 2004 1010 0505 0001 3M02 606');
  await expect(field(form, 'BIC')).toHaveAccessibleDescription(required);
  await fill(form, { BIC: 'LIFUFRPP', Bank: 'Banque du Port' });
  await button(form, 'Zahlungsmittel hinzufügen').click();
  await button(page.getByRole('alertdialog'), 'Ja').click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  await start.click();
  await expect(app.title('Vorgang starten')).toBeVisible();
});

test('a contract that awaits its confirmation signs nobody in', async ({ app, backend }) => {
  await app.open('quillon', '#/account/register');
  const data = { contractConfirmationNeeded: true, mailVerificationNeeded: true };
  // The answer is a success, yet it says that the contract has to be confirmed first. The app may
  // not treat it like a finished registration.
  await backend.set('createEmobilityContract', { body: JSON.stringify({ success: true, data }) });
  await fill(app.current, { ...name, ...address, ...credentials });
  await agree(app.current);
  await register(app.current);
  await expect(app.toast).toContainText('Ihre Registrierung wird geprüft.');
  await expect(field(app.current, 'Vorname')).toBeHidden();
  // It isn't enough that no sign-in succeeded: the app may not even have asked for a token.
  expect(await backend.calls()).not.toContain('getContractAuthorizationToken');
});

test('password requirements without a length keep nobody from a password', async ({ app, backend }) => {
  // The answer has no minimum length. A comparison with the missing value could reject every
  // password, so the rule has to be left out instead.
  const data = { shouldBeComplex: true, historyActive: true, historyLimit: 3 };
  await backend.set('getPasswordRequirements', { body: JSON.stringify({ success: true, data }) });
  await app.open('quillon', '#/account/change-password', { user: 'fahrer' });
  // Waits until the requirements are on the page, so that the password is judged with them known.
  await expect(app.current.getByText('zuletzt 3 mal')).toBeVisible();
  await fill(app.current, { 'Neues Passwort': 'Ganz-Neu-26' });
  await expect(app.current.getByText('das Passwort kann verwendet werden')).toBeVisible();
});

test('a password that was typed before the server told its rules is checked by them', async ({
  app,
  page,
}) => {
  // Holds back the answer with the rules until the test resolves it, which makes sure that the
  // password is typed and accepted first.
  const typed = Promise.withResolvers<void>();
  await page.route('**/getPasswordRequirements', async (route) => {
    await typed.promise;
    await route.fulfill({ json: { success: true, data: { shouldBeComplex: true, minLength: 12 } } });
  });
  await app.open('quillon', '#/account/change-password', { user: 'fahrer' });
  await fill(app.current, { 'Neues Passwort': 'Ganz-Neu-26' });
  await expect(app.current.getByText('das Passwort kann verwendet werden')).toBeVisible();
  typed.resolve();
  // The password has 11 characters and the rule that comes late asks for 12. The verdict already
  // given has to be withdrawn without another keystroke.
  await expect(app.current.getByRole('listitem')).toHaveText([/mindestens 12 Zeichen/]);
  await expect(app.current.getByText('das Passwort kann nicht verwendet werden')).toBeVisible();
});

test('the sign-in as a page of its own tells a lock that comes with a 429, and can be left', async ({
  app,
  page,
}) => {
  // The reason for the refusal is in the body, so the app has to read the body although the status
  // is an error. The minutes in the dialog come from this message.
  const json = { errorCode: 'contract_too_many_login_attempts', messageLocalized: 'Noch 5 Minuten.' };
  await page.route('**/getContractAuthorizationToken', (route) => route.fulfill({ status: 429, json }));
  // Opened by someone who isn't signed in, this page shows the registration, and one step back
  // from there leads to the sign-in as a full page.
  await app.open('quillon', '#/account/edit');
  await expect(app.title('Registrierung')).toBeVisible();
  await button(app.current, 'Zurück').click();
  await signIn(app.current);
  await expect(page.getByRole('alertdialog')).toContainText('für 5 Minuten gesperrt');
  await button(page.getByRole('alertdialog'), 'Ok').click();
  await button(app.current, 'Schließen').click();
  await expect(app.title('Ladestationen')).toBeVisible();
});

test('nobody gets out of a registration to send another, and it leads into the app', async ({
  app,
  backend,
  page,
}) => {
  await app.open('sonnfeld', '#/account/edit');
  await expect(app.title('Registrierung')).toBeVisible();
  await fill(app.current, { ...name, ...address, ...credentials, Geburtsdatum: '1990-05-17' });
  await app.current.getByLabel('RFID-Karte').check();
  await agree(app.current);
  // Keeps the registration pending, so that the attempts to leave fall into the time when the
  // request is out but not answered.
  const letCome = await app.holdResponse('createEmobilityContract');
  await register(app.current);
  const waiting = page.locator('ion-loading');
  await expect(waiting).toBeVisible();
  // Neither the browser's way back nor Escape may interrupt the wait. Otherwise the form would be
  // free again, and a second contract could be sent.
  await page.goBack();
  await page.keyboard.press('Escape');
  await expect(page.locator('user-register')).toBeVisible();
  await expect(waiting).toBeVisible();
  letCome();
  await expect(app.toast).toHaveText('Die Registrierung war erfolgreich.');
  await expect(app.title('Ladestationen')).toBeVisible();
  // The card is ordered after the contract, and the app may have left the form by then, so the
  // count is polled.
  await expect.poll(() => backend.count('requestEmobilityAuthenticator')).toBe(1);
  expect(await backend.count('createEmobilityContract')).toBe(1);
});

test('a new driver whom the app could not sign in does so by hand', async ({ app, backend }) => {
  await app.open('quillon', '#/account/register');
  // The account is made, but the automatic sign-in after it fails. Since the failure holds for one
  // request, the sign-in by hand succeeds.
  await backend.set('getContractAuthorizationToken', { status: 500, times: 1 });
  await expect(app.current.getByLabel('Land').locator('option:checked')).toHaveText('Frankreich');
  await fill(app.current, { ...name, ...address, ...credentials });
  await agree(app.current);
  await register(app.current);
  await expect(app.toast).toContainText('Bitte loggen Sie sich jetzt ein.');
  await signIn(app.current);
  await expect(app.toast).toContainText('Sie haben sich erfolgreich angemeldet.');
});

test('an employer confirms the mailed code, and gets into an app for employers only', async ({
  app,
  backend,
  page,
}) => {
  await app.open('korvelin-playground-employer');
  await openRegistration(app);
  const form = topOf(page);
  await fill(form, { Firma: 'Roth GmbH', ...name, ...address, ...credentials });
  await agree(form);
  await register(form);
  await expect(app.toast).toContainText('Sie erhalten zur Bestätigung Ihrer Registrierung eine E-Mail.');
  await button(form, 'E-Mail bestätigen').click();
  // The first mail in the list has to be the one for this registration. Its whole text is the
  // code.
  await form.getByLabel('Bestätigungscode').fill((await backend.mails())[0].text);
  await button(form, 'E-Mail-Adresse verifizieren').click();
  await expect(form.getByText('Ihre E-Mail-Adresse wurde bestätigt.')).toBeVisible();
  await button(form, 'Zurück').click();
  await signIn(form);
  await expect(app.toast).toContainText('Sie haben sich erfolgreich angemeldet.');
});

test('an employee needs a valid invitation', async ({ app, page }) => {
  await app.open('velmara');
  await openRegistration(app);
  const question = page.getByRole('alertdialog');
  await question.getByText('Arbeitnehmer', { exact: true }).click();
  await button(question, 'Weiter').click();
  const form = topOf(page);
  // The invitation code is wrong on purpose, while everything else is valid. After the refusal
  // only this field is filled again.
  await fill(form, { ...name, ...address, ...credentials, Einladungscode: 'FALSCH' });
  const plate = form.getByLabel('KFZ-Kennzeichen');
  await plate.pressSequentially('wu12');
  await plate.blur();
  await expect(plate).toHaveAccessibleDescription(/im Format K LM 2023E/);
  // Jumps to the start of the text, which is a single word, so moving by a word and moving by a
  // line end at the same place. The two characters typed there have to stay in front: a cursor
  // thrown to the end by the formatting would spoil the order.
  await plate.press('ControlOrMeta+ArrowLeft');
  await plate.pressSequentially('k ');
  await expect(plate).toHaveValue('K WU12');
  // Small letters, an umlaut and single blanks are accepted, so the registration below fails for
  // the invitation code alone.
  await plate.fill('wü k 12');
  await register(form);
  await expect(app.toast).toContainText('Bei der Registrierung trat ein Fehler auf');
  await expect(form.getByRole('alert')).toContainText('Bitte prüfen Sie, ob der Einladungscode stimmt');
  await form.getByLabel('Einladungscode').fill(demoInviteCode);
  await register(form);
  await expect(app.toast).toContainText('Bitte melden Sie sich jetzt an.');
  await signIn(form);
  await expect(app.toast).toContainText('Sie haben sich erfolgreich angemeldet.');
});

test('the register widget ends on its result, and leaves nobody signed in', async ({ app, page }) => {
  await app.open('quillon', '?mandant=quillon&widget=register');
  await fill(app.current, { ...name, ...address, ...credentials });
  await agree(app.current);
  await register(app.current);
  await expect(
    app.current.getByRole('heading', { name: 'Die Registrierung war erfolgreich.' }),
  ).toBeVisible();
  // Someone who is signed in would not get the form again, so its return after the reload shows
  // that the widget kept no session.
  await page.reload();
  await expect(field(app.current, 'Vorname')).toBeVisible();
});

test('the IBAN widget stores the bank account, at the second attempt too, and leaves nobody signed in', async ({
  app,
  backend,
  page,
}) => {
  await app.open('quillon', '?mandant=quillon&widget=registeriban');
  // The contract succeeds and the bank account that follows fails once. The widget then has to say
  // that the account exists and ask again for the bank account alone.
  await backend.set('changeBankData', { status: 500, times: 1 });
  await fill(app.current, { ...name, ...address, ...credentials, Kontoinhaber: 'Eva Roth', IBAN: iban });
  await agree(app.current);
  await register(app.current);
  await expect(app.current.getByText('Ihr Konto wurde angelegt.')).toBeFocused();
  // Holds the second attempt, so that Escape can be pressed while the wait is on. The overlay has
  // to outlast it.
  const letCome = await app.holdResponse('changeBankData');
  await button(app.current, 'Zahlungsmittel hinzufügen').click();
  await expect(page.locator('ion-loading')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.locator('ion-loading')).toBeVisible();
  letCome();
  await expect(
    app.current.getByRole('heading', { name: 'Die Registrierung war erfolgreich.' }),
  ).toBeVisible();
  // The failed request and the repeated one, with none added by Escape.
  expect(await backend.count('changeBankData')).toBe(2);
  await page.reload();
  await expect(field(app.current, 'Vorname')).toBeVisible();
});

test('a site partner goes through the wizard, back and forth, and signs in', async ({
  app,
  backend,
  page,
}) => {
  test.slow();
  await app.open('standortpartner-korvelin-brivo');
  await openRegistration(app);
  const form = topOf(page);
  // Expects exactly one visible step with the given number, so it returns only after the step that
  // is leaving has gone. The steps stay in the document when they are hidden, which is why the
  // filter is needed.
  const go = async (way: 'weiter' | 'zurück', step: number) => {
    await button(form, way).click();
    await expect(page.getByText(/Schritt \d von 6/).filter({ visible: true })).toHaveText([
      `Schritt ${step} von 6`,
    ]);
  };

  await fill(form, { Firma: 'Roth GmbH', ...name });
  await go('weiter', 2);
  await expect(form.getByRole('heading', { name: 'Geschäftsadresse' })).toBeFocused();
  await fill(form, { ...address, Telefon: '(0931) 123456' });
  // Forced for the same reason as in the driver's form: the button is pressed while an entry is
  // missing, and the focus has to go to that entry.
  await button(form, 'weiter').click({ force: true });
  await expect(field(form, 'USt-ID')).toBeFocused();
  await fill(form, { 'USt-ID': 'DE 123456789' });
  await form.getByLabel('Diesen Vertrag schließt ein Unternehmen').check();
  expect(await app.barriers()).toEqual([]);
  await go('weiter', 3);
  await form.getByLabel('Die Rechnungsadresse ist abweichend.').check();
  await expect(button(form, 'weiter')).toBeDisabled();
  // The town comes after the spread address and replaces its value. In the review, Osterweil and
  // Roth Holding thus show that the billing address is kept apart from the business address.
  await fill(form, { Firma: 'Roth Holding', ...name, ...address, Ort: 'Osterweil' });
  await go('weiter', 4);
  // Holds the check of the password, so that Enter comes before its result. The wizard has to wait
  // and then go on to step 5 by itself, without a second press.
  const letCome = await app.holdResponse('validatePassword');
  await fill(form, credentials);
  await form.getByLabel('Passwort (wiederholen)').press('Enter');
  await expect(page.locator('ion-loading')).toBeVisible();
  letCome();
  await expect(form).toContainText('Schritt 5 von 6');
  // The bank of a foreign account is typed by hand.
  await fill(form, { Kontoinhaber: 'Roth GmbH', IBAN: 'NL91ABNA0417164300' });
  await expect(field(form, 'BIC')).toHaveAccessibleDescription(required);
  // Entered in small letters, the BIC shows in capitals in the review: lifunl2a becomes LIFUNL2A.
  await fill(form, { BIC: 'lifunl2a', Bank: 'Polderbank' });
  // Two steps back and forward again without filling anything: the wizard moves on only if the
  // entries, the checked password and the bank have been kept.
  await go('zurück', 4);
  await go('zurück', 3);
  await go('weiter', 4);
  await expect(form.getByText('das Passwort kann verwendet werden')).toBeVisible();
  await go('weiter', 5);
  await go('weiter', 6);
  await form.getByLabel('gültige Datenschutzerklärung').check();

  // Goes through the whole end of the wizard, including the question and the review, because it is
  // needed twice and both times has to show the same entries.
  const send = async () => {
    await button(form, 'Kostenlos Registrieren').click();
    await button(page.getByRole('alertdialog'), 'Ok').click();
    await expect(summary(page).getByRole('listitem')).toContainText([
      'BIC LIFUNL2A',
      'Firma Roth Holding',
      'Ort Osterweil',
    ]);
    await expect.poll(() => app.barriers()).toEqual([]);
    await button(summary(page), 'Registrierung abschließen').click();
  };
  // The answer carries a general message and a specific one. The toast has to show the specific
  // one, as it tells the user what to change.
  const errors = [{ messageLocalized: 'Die USt-ID gehört einer anderen Firma.' }];
  const body = JSON.stringify({ success: false, messageLocalized: 'Fehler', errors });
  await backend.set('createEmobilityNonCommodityContract', { body, times: 1 });
  await send();
  await expect(app.toast).toHaveText('Die USt-ID gehört einer anderen Firma.');
  await send();

  await expect(form.getByLabel('Bestätigungscode')).toBeVisible();
  await form.getByLabel('Bestätigungscode').fill((await backend.mails())[0].text);
  await button(form, 'E-Mail-Adresse verifizieren').click();
  await expect(form.getByText('Ihre E-Mail-Adresse wurde bestätigt.')).toBeVisible();
  await app.pressBack();
  await signIn(form);
  await expect(app.toast).toContainText('Sie haben sich erfolgreich angemeldet.');
  // One request was refused and one accepted. The walk back and forth through the steps sent none.
  expect(await backend.count('createEmobilityNonCommodityContract')).toBe(2);
});

test('two quick presses of Escape go back one step, and leave the form open', async ({ app, page }) => {
  await app.open('standortpartner-korvelin-brivo');
  await openRegistration(app);
  await fill(topOf(page), { Firma: 'Roth GmbH', ...name });
  await button(topOf(page), 'weiter').click();
  await expect(page.getByText('Schritt 2 von 6')).toBeVisible();
  // Freezes the change of steps in the middle, so that the second Escape is sure to fall into it.
  await app.freezeTransitions();
  await page.keyboard.press('Escape');
  const left = page.locator('form-step.leaves');
  await expect(left).toContainText('Schritt 2 von 6');
  await page.keyboard.press('Escape');
  // Ends the frozen animation by hand. After it the first step has to be there with its entry,
  // which shows that the second press neither left the form nor went back further.
  await left.evaluate((element) => element.getAnimations()[0].finish());
  await expect(left).toHaveCount(0);
  await expect(field(topOf(page), 'Firma')).toHaveValue('Roth GmbH');
});

test('a private site partner is asked nothing about a company, however the finger trembles', async ({
  app,
  page,
}) => {
  // The animations are switched on, since the second click of each double click is to hit a step
  // that is still moving.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await app.open('standortpartner-lumaro');
  await openRegistration(app);
  const form = topOf(page);
  const bank = { Kontoinhaber: 'Eva Roth', IBAN: iban };
  // The index gives the expected step: the name at 0 leads to step 2, the bank at 4 to step 6. The
  // empty record is the billing address, which is left as it is.
  for (const [at, values] of [
    name,
    { ...address, Telefon: '0931 123456' },
    {},
    credentials,
    bank,
  ].entries()) {
    await fill(form, values);
    await expect(button(form, 'weiter')).toBeEnabled();
    await button(form, 'weiter').dblclick();
    await expect(page.getByText(/Schritt \d von 6/).filter({ visible: true })).toHaveText([
      `Schritt ${at + 2} von 6`,
    ]);
  }
  // All six steps remain in the document, so the role lookup that follows has to rely on leaving
  // out what is hidden.
  await expect(page.locator('form-step')).toHaveCount(6);
  // The list of checkboxes is taken once and without waiting. It is complete because the last step
  // has been awaited before.
  for (const box of await form.getByRole('checkbox').all()) await box.check();
  await register(form);
  await expect(form.getByLabel('Bestätigungscode')).toBeVisible();
});

test('a bank account waits for its checks, and the one before can be put back at any time', async ({
  app,
  backend,
  page,
}) => {
  const other = 'DE75512108001245126199';
  await app.open('quillon', '#/payment/sepa', { user: 'fahrer' });
  // The stored account has to have arrived before the IBAN is read in the next line, as inputValue
  // doesn't wait for a value.
  await expect(field(app.current, 'Bank')).toHaveValue(/\w/);
  const stored = await field(app.current, 'IBAN').inputValue();

  // Enter is pressed while the check of the new IBAN is still open. The form has to wait for the
  // check and send the change after it.
  let letCome = await app.holdResponse('validateIBAN');
  await field(app.current, 'IBAN').fill(other);
  await field(app.current, 'IBAN').press('Enter');
  await expect(page.locator('ion-loading')).toBeVisible();
  // The answer to the change gets lost, so the app can't know which account the server holds now.
  await app.loseResponse('changeBankData');
  letCome();
  await expect(app.toast).toContainText('nicht bestätigt');

  letCome = await app.holdResponse('changeBankData');
  // Putting the earlier account back has to send it again, even though it equals what the page had
  // loaded: after the lost answer, the server may hold the other one.
  await field(app.current, 'IBAN').fill(stored);
  const changed = page.waitForRequest(/changeBankData/);
  await field(app.current, 'IBAN').press('Enter');
  expect((await changed).postData()).toContain(stored);
  letCome();
  await expect(app.toast).toContainText('erfolgreich hinterlegt');
  expect(await backend.count('changeBankData')).toBe(2);
});

test('a stored bank account gets another holder while it is still checked', async ({ app, page }) => {
  // Set before the page opens, because the stored IBAN is checked as soon as it is loaded, and
  // this check has to be still open when Enter is pressed.
  const letCome = await app.holdResponse('validateIBAN');
  await app.open('quillon', '#/payment/sepa', { user: 'fahrer' });
  await expect(field(app.current, 'IBAN')).not.toBeEmpty();
  await field(app.current, 'Kontoinhaber').fill('Eva Roth');
  await field(app.current, 'Kontoinhaber').press('Enter');
  await expect(page.locator('ion-loading')).toBeVisible();
  letCome();
  await expect(app.toast).toContainText('erfolgreich hinterlegt');
});

test('the bank account page checks the IBAN, completes the bank and stores it', async ({
  app,
  backend,
  page,
}) => {
  await app.open('quillon', '#/payment/sepa', { user: 'ohnezahlung' });
  const form = app.current;
  const save = button(form, 'Zahlungsmittel hinzufügen');
  await expect(form.getByText(/Ich ermächtige die Firma Quillon/)).toBeVisible();
  // Replaces the first match only, so DE02 becomes DE03: the check digits no longer fit, while the
  // rest stays the same.
  await fill(form, { IBAN: iban.replace('02', '03'), Kontoinhaber: 'Tilda Moor' });
  await expect(field(form, 'IBAN')).toHaveAccessibleDescription('Diese IBAN ist ungültig.');

  // Small letters are fine for the IBAN, but its check fails once. The earlier verdict has to
  // vanish, since nothing is known about the new entry.
  await backend.set('validateIBAN', { status: 500, times: 1 });
  await field(form, 'IBAN').fill(iban.toLowerCase());
  await expect(form.getByText('Die IBAN konnte nicht geprüft werden.')).toBeVisible();
  await expect(form.getByText('Diese IBAN ist ungültig.')).toBeHidden();
  expect(await app.barriers()).toEqual([]);
  // The retry gets past the check and then loses the lookup of the BIC, so it takes a second retry
  // to complete the bank. The wait for the lost request keeps the two apart.
  await app.loseResponse('getBICFromIBAN');
  const lost = page.waitForEvent('requestfailed', (request) => request.url().includes('getBICFromIBAN'));
  await button(form, 'Erneut versuchen').click();
  await lost;
  await button(form, 'Erneut versuchen').click();
  await expect(field(form, 'BIC')).toHaveValue(/\w/);
  await expect(field(form, 'Bank')).toHaveValue('Stadtbank Lindfurt');

  // The check had accepted this IBAN, but storing it is refused with a code for an invalid one.
  // The form then takes back the bank it had found and blocks saving until another IBAN is
  // entered.
  const errors = [{ errorCode: 'error_invalid_iban', messageLocalized: 'Dieses Konto ist gesperrt.' }];
  await backend.set('changeBankData', { body: JSON.stringify({ success: false, errors }), times: 1 });
  await save.click();
  await expect(app.toast).toContainText('Dieses Konto ist gesperrt.');
  await expect(field(form, 'BIC')).toBeEmpty();
  await expect(save).toBeDisabled();

  await field(form, 'IBAN').fill('DE89 3704 0044 0532 0130 00');
  await save.click();
  await expect(app.toast).toContainText('Ihre Kontodaten wurden erfolgreich hinterlegt.');
});

test('a stored bank account is sent again only when it has changed', async ({ app, backend, page }) => {
  await app.open('quillon', '#/account/payment', { user: 'fahrer' });
  const form = app.current;
  await form.getByRole('listitem').first().getByRole('button').click();
  await button(page, 'Daten bearbeiten').click();
  // The overview has a button of the same name.
  await expect(field(form, 'IBAN')).not.toBeEmpty();
  // Nothing has been changed, so the app answers by itself and sends nothing. The count at the end
  // therefore includes the later change alone.
  await button(form, 'Zahlungsmittel hinzufügen').click();
  await expect(app.toast).toContainText('weil sie identisch sind');
  await field(form, 'IBAN').fill(iban);
  await button(form, 'Zahlungsmittel hinzufügen').click();
  // The new IBAN ends in 2051, and its last digits identify it in the overview.
  await expect(form.getByRole('listitem').first()).toContainText('51');
  expect(await backend.count('changeBankData')).toBe(1);
});

test("an employee's bank account needs the day from which it holds", async ({ app, backend, page }) => {
  await backend.set('getEmployeeBankingData', { body: '{"success":true,"data":null}' });
  await app.open('korvelin-playground-employee', '#/account/payment', { user: 'arbeitnehmer' });
  await button(app.current, 'Vergütungskonto hinzufügen').click();
  await button(page.locator('ion-action-sheet'), 'Vergütungskonto hinzufügen').click();
  await expect(app.title('Vergütungskonto')).toBeVisible();
  const form = app.current;
  const save = button(form, 'Vergütungskonto hinzufügen');
  await fill(form, { Kontoinhaber: 'Eva Roth', IBAN: iban });
  // Both values are looked up from the IBAN. Waiting for them leaves the date as the one entry
  // that is missing when the button is pressed.
  for (const found of ['BIC', 'Bank']) await expect(field(form, found)).not.toBeEmpty();
  await save.click({ force: true });
  await expect(form.getByLabel('Gültig ab')).toBeFocused();
  // Computed from the current year, so that the day lies in the future whenever the test runs: in
  // 2030 it is 2031-06-01.
  await form.getByLabel('Gültig ab').fill(`${new Date().getFullYear() + 1}-06-01`);
  await save.click();
  await expect(app.toast).toContainText('Ihre Kontodaten wurden erfolgreich hinterlegt.');
  expect(await backend.calls()).toContain('addBankData');
});

test('demo mode gives the bank account, and lets the user type what the server could not name', async ({
  app,
  backend,
  page,
}) => {
  await page.route('**/getBankNameFromIBAN?*', (route) => route.abort());
  // Demo mode holds on test servers only, which the app knows by their URL.
  await page.route('**/hdev/**', (route) =>
    route.fallback({ url: route.request().url().replace('/hdev', '') }),
  );
  // The root gets an additional path that the backend doesn't know, and the route above removes it
  // again from each request. It falls back instead of continuing, so the route set before it can
  // still abort the lookup of the bank's name.
  const fields = { quillon: { demoMode: true, apiRoot: `${backend.root}/hdev` } };
  await app.open('quillon', '#/payment/sepa', { user: 'ohnezahlung', fields });
  const form = app.current;
  // The account is given by the demo mode and can't be edited. The name of the bank has to be open
  // for typing all the same, because its lookup fails at the retry too.
  await expect(field(form, 'IBAN')).not.toBeEditable();
  await button(form, 'Erneut versuchen').click();
  await fill(form, { Kontoinhaber: 'Tilda Moor', Bank: 'Messebank' });
  await button(form, 'Zahlungsmittel hinzufügen').click();
  await expect(app.toast).toContainText('Ihre Kontodaten wurden erfolgreich hinterlegt.');
});
