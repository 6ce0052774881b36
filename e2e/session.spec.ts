/*
 * Follows a login through its whole life: signing in by edition and role, surviving restarts,
 * being shared between tabs, and ending by the user's wish or the server's. Between the two lie
 * the things that can stop a user, namely refused data, new terms and an expired password. The
 * last tests turn to running sessions, lost connections and push notifications. Most scenarios set
 * a backend answer first, act through the App helper, and then wait for a toast, title or menu
 * entry. Where a test expects something to be absent, it usually waits first for a sign that the
 * app has got that far.
 */
import type { Route } from '@playwright/test';
import { demoPassword } from '../demo/accounts.ts';
import { App, button, expect, test } from './app.ts';

const wrongData = 'Die Zugangsdaten sind ungültig.';

// One test is made for each row: the kind goes into the title, the edition is opened and the name
// signs in.
for (const [kind, edition, name] of [
  ['driver', 'quillon', 'fahrer'],
  ['employer', 'korvelin-playground-employer', 'arbeitgeber'],
  ['employee', 'korvelin-playground-employee', 'arbeitnehmer'],
]) {
  test(`a ${kind} signs in and is still signed in after a restart`, async ({ app, page }) => {
    await app.open(edition);
    await app.signIn(name);
    await expect(app.toast).toContainText('Sie haben sich erfolgreich angemeldet.');
    await page.reload();
    const menu = await app.openMenu();
    await expect(menu.getByRole('button', { name: 'Nutzerkonto' })).toBeVisible();
    // With visible set to false the assertion wants the entry hidden, so driver and employee are
    // checked for its absence. The account entry above has already shown that the menu is open and
    // signed in.
    await expect(menu.getByRole('button', { name: 'Arbeitnehmer', exact: true })).toBeVisible({
      visible: kind === 'employer',
    });
  });
}

test('a site partner signs in to their locations and out to the greeting', async ({ app, page }) => {
  await app.open('standortpartner-tavek');
  await app.signIn('standort');
  await expect(app.title('Meine Standorte')).toBeVisible();
  const menu = await app.openMenu();
  await expect(menu.getByRole('button', { name: 'Meine Standorte' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(menu).toBeHidden();
  await app.signOut();
  await expect(app.current.getByRole('button', { name: 'Jetzt Anmelden' })).toBeVisible();
  await expect(page.locator('side-menu')).toBeHidden();
});

test('two users follow each other on one device, each with a token and a context of their own', async ({
  app,
  page,
}) => {
  /** The server wants the password with all that a sign-in sends. */
  const signIn = async (context: string, operations: string[], ...as: Parameters<typeof app.signIn>) => {
    // All waits are set up before the sign-in, because a request that has already gone out would
    // not be caught. One wait per operation also proves that each of them was sent.
    const sent = operations.map((name) => page.waitForRequest((request) => request.url().includes(name)));
    await app.signIn(...as);
    for (const request of await Promise.all(sent)) {
      // The context is part of the path. After the employee has signed out, the second round must
      // send to contract, so a context left over from the first user would show here.
      expect(request.url()).toContain(`/rest:${context}/`);
      // Basic carries name and password; a token from the user before would come under another
      // scheme and fail the match.
      expect(request.headers()['authorization']).toMatch(/^Basic /);
    }
  };
  await app.open('velmara');
  await signIn('employee', ['getEmployeeAuthorizationToken', 'getAuthenticators'], 'arbeitnehmer', {
    asEmployee: true,
  });
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  const menu = await app.openMenu();
  await menu.getByRole('button', { name: 'Nutzerkonto' }).click();
  await expect(app.current).toContainText('arbeitnehmer@demo.example');
  await app.signOut();
  await expect(app.title('Ladestationen')).toBeVisible();

  const operations = ['getContractAuthorizationToken', 'createEmobilityAppAuthenticator', 'getMyContract'];
  await signIn('contract', operations, 'fahrer');
  await (await app.openMenu()).getByRole('button', { name: 'Nutzerkonto' }).click();
  await expect(app.current).toContainText('fahrer@demo.example');
});

test('another tab follows a sign-out and the next sign-in', async ({ app, backend, context, page }) => {
  await app.open('quillon', '', { user: 'fahrer' });
  // Pages of one context share their storage, as tabs of one browser do.
  const elsewhere = await context.newPage();
  const other = new App(elsewhere, backend);
  await other.open('quillon', '#/evse/DE*QUI*E1*1');
  await expect(other.current).toContainText('39,00 ct/kWh');
  const starts: string[] = [];
  // Attached after the first load of the other tab, so that only later navigations are counted.
  elsewhere.on('request', (request) => request.isNavigationRequest() && starts.push(request.url()));
  // A tab behind another draws next to nothing, and would be slow to open its menu.
  await page.bringToFront();
  await app.signOut();
  await expect(other.title('Ladestationen')).toBeVisible();
  // The other tab restarts exactly once for the sign-out. This assertion does not wait, so it has
  // to follow the title that shows the restart is over.
  expect(starts).toHaveLength(1);
  await app.signIn('unterwegs');
  // The name of the menu button tells of a running session, which belongs to the new user, so the
  // other tab has taken over that login and not merely lost the old one.
  await expect(other.current.getByRole('button', { name: 'Menü, ein Ladevorgang läuft' })).toBeVisible();
});

test('two tabs keep each other’s stars and settings', async ({ app, backend, context, page }) => {
  const pages = [page, await context.newPage()];
  const tabs = [app, new App(pages[1], backend)];
  // Both tabs are open before either changes anything, so each starts from the same state and
  // could overwrite what the other stores later.
  for (const tab of tabs) await tab.open('quillon', '#/location/details/DE/QUI/2');
  for (const [at, tab] of tabs.entries()) {
    await pages[at].bringToFront();
    // The index picks a different star in each tab: the first tab takes number 0, the second
    // number 1. Both must survive, which makes the two pressed buttons expected at the end.
    await tab.current.getByRole('button', { name: 'Favorit' }).nth(at).click();
  }
  // Each tab changes a different setting, the first the start screen and the second the map view.
  // A tab that wrote back its old copy of all settings would undo the other's.
  for (const [at, [name, option]] of [
    ['Startbildschirm', 'Favoriten'],
    ['Kartenansicht', 'Satellit'],
  ].entries()) {
    await pages[at].bringToFront();
    await tabs[at].goTo('#/favorites');
    await expect(tabs[at].title('Meine Favoriten')).toBeVisible();
    await (await tabs[at].openMenu()).getByRole('button', { name: 'Einstellungen' }).click();
    await pages[at].getByRole('button', { name }).press('Enter');
    await pages[at].getByRole('radio', { name: option }).click();
    await pages[at].getByRole('button', { name: 'OK' }).click();
    await expect(pages[at].locator('user-settings')).toContainText(option);
  }
  await page.bringToFront();
  await page.goto('about:blank');
  // The address names no page, so the stored start screen decides what opens. Favourites appearing
  // here is already the check of the first tab's setting.
  await page.goto('/');
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await expect(app.current.getByRole('button', { name: 'Favorit', pressed: true })).toHaveCount(2);
  await (await app.openMenu()).getByRole('button', { name: 'Einstellungen' }).click();
  await expect(page.locator('user-settings')).toContainText('Satellit');
});

test('a tab whose storage somebody has cleared takes the user for signed out', async ({ app, page }) => {
  await app.open('quillon', '', { user: 'fahrer' });
  await expect(app.title('Ladestationen')).toBeVisible();
  // Clears the storage from outside through the DevTools protocol, so that no code of the app
  // takes part in it or hears of it beforehand.
  const devTools = await page.context().newCDPSession(page);
  const { origin } = new URL(page.url());
  await devTools.send('Storage.clearDataForOrigin', { origin, storageTypes: 'all' });
  // Set up before the map is reloaded: it is this action that makes the app notice the loss and
  // load itself anew.
  const restarted = page.waitForEvent('load');
  await app.reloadMap();
  await restarted;
  await expect((await app.openMenu()).getByRole('button', { name: 'Anmelden' })).toBeVisible();
});

test('a login that ends takes what lies above the page with it', async ({ app, backend, page }) => {
  await app.open('quillon', '#/transaction/1500', { user: 'fahrer' });
  await app.current.getByRole('button', { name: 'Kosten (€)' }).click();
  await expect(page.locator('billingdetails')).toBeVisible();
  // Any operation that needs the login could reveal its end; the history page asks for the
  // transactions, so the refusal is placed there.
  await backend.set('getEmobilityTransactions', { status: 401 });
  await app.goTo('#/transaction/history');
  await expect(app.toast).toContainText('aus Sicherheitsgründen abgemeldet');
  // Counts elements instead of checking visibility: the billing details must be gone from the
  // page, not just covered.
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

test('the widget of another member gets no token, and leaves edition and login alone', async ({
  app,
  page,
}) => {
  // A plain file of the same origin gives access to its localStorage without starting the app, so
  // the value is there before the app first reads it.
  await page.goto('/manifest.json');
  await page.evaluate(() => (localStorage['activeClientId'] = 'lindfurt'));
  await app.open('orvanta', '#/favorites');
  await app.signIn('fahrer');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  await page.goto('about:blank');
  // The login is still stored at this point. The widget's first request for stations must
  // nevertheless go out without it.
  const request = page.waitForRequest(/getEmobilityLocationsDataDetails/);
  await page.goto('/?widget=listonly&mandant=brackenau');
  expect((await request).headers()['authorization']).toBeUndefined();
  await page.goto('/#/favorites');
  // Back without the widget's parameters, the stored edition is lindfurt as before and the user is
  // still signed in, so brackenau has left no trace in either.
  await expect(page.locator('html')).toHaveClass(/theme-lindfurt/);
  await expect((await app.openMenu()).getByRole('button', { name: 'Nutzerkonto' })).toBeVisible();
});

test('an employer has the role although the app was reloaded before it knew', async ({
  app,
  backend,
  page,
}) => {
  await app.open('korvelin-playground-employer');
  // Holds the contract back for a minute, far longer than the test needs, so that the app is left
  // before it can learn the role.
  await backend.set('getMyContract', { delay: 60_000 });
  await app.signIn('arbeitgeber');
  await expect(page.locator('ion-modal')).toBeHidden();
  // Leaving the app drops the waiting request with it. The reset comes before the return, so the
  // new start gets its answer at once.
  await page.goto('about:blank');
  await backend.reset('getMyContract');
  await page.goto('/');
  await expect(
    (await app.openMenu()).getByRole('button', { name: 'Arbeitnehmer', exact: true }),
  ).toBeVisible();
});

test('an employer has the role although the contract could not be loaded at first', async ({
  app,
  backend,
}) => {
  await app.open('korvelin-playground-employer');
  // Unlike an answer that denies the contract, a server error must not refuse the sign-in; the app
  // is to ask again.
  await backend.set('getMyContract', { status: 500, times: 1 });
  await app.signIn('arbeitgeber');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  await expect(
    (await app.openMenu()).getByRole('button', { name: 'Arbeitnehmer', exact: true }),
  ).toBeVisible();
  // One failed call and one that worked. More would mean that the app goes on asking although it
  // has the role.
  expect(await backend.count('getMyContract')).toBe(2);
});

test.describe('a refused sign-in says why and keeps what was typed', () => {
  test('wrong password, lock, a missing token, no connection', async ({ app, backend, page }) => {
    await app.open();
    const modal = await app.openSignIn();
    const attempt = async (name: string, password = demoPassword) => {
      await modal.getByLabel('E-Mail-Adresse').fill(`${name}@demo.example`);
      await modal.getByLabel('Passwort').fill(password);
      // Typing must clear the old message. Waiting for that also makes sure that a message seen
      // after the click belongs to this attempt.
      await expect(modal.getByText(wrongData)).toBeHidden();
      await modal.getByRole('button', { name: 'Anmelden' }).click();
    };
    await attempt('fahrer', 'falsch');
    await expect(modal.getByText(wrongData)).toBeVisible();
    await expect(modal.getByLabel('Passwort')).toHaveValue('falsch');
    // A screen reader tells the same again only when the text is new in the page.
    const told = await modal.getByText(wrongData).elementHandle();
    await modal.getByRole('button', { name: 'Anmelden' }).click();
    await expect.poll(() => told.evaluate((element) => element.isConnected)).toBe(false);
    await expect(modal.getByText(wrongData)).toBeVisible();

    await attempt('gesperrt');
    const lock = page.getByRole('alertdialog');
    await expect(page.locator('ion-alert')).toContainText('für 15 Minuten gesperrt');
    await lock.getByRole('button', { name: 'Ok' }).click();

    // Neither says anything about the password.
    await attempt('stumm');
    await expect(app.toast).toContainText('nicht erreichbar');
    await backend.set('getContractAuthorizationToken', { offline: true });
    // The toast of the attempt before has the same words and may still be showing, so the failed
    // request itself is awaited before the toast is checked.
    const failed = page.waitForEvent('requestfailed', (request) => /Token/.test(request.url()));
    await attempt('fahrer');
    await failed;
    await expect(app.toast).toContainText('nicht erreichbar');
    await expect(modal.getByText(wrongData)).toBeHidden();
    await backend.reset('getContractAuthorizationToken');
    // Nothing of it signs anybody in, and the page beneath has stayed.
    await modal.getByRole('button', { name: 'Schließen' }).click();
    await expect((await app.openMenu()).getByRole('button', { name: 'Anmelden' })).toBeVisible();
  });

  // The accounts and the password are good, as other tests sign in with them. What is refused is
  // the pairing with an edition meant for another kind of user.
  for (const [edition, name] of [
    ['quillon', 'standort'],
    ['standortpartner-tavek', 'fahrer'],
    ['korvelin-playground-employer', 'fahrer'],
  ]) {
    test(`${edition} admits no ${name}`, async ({ app }) => {
      await app.open(edition);
      await app.signIn(name);
      await expect(app.toast).toContainText('Beim Anmelden ist ein Fehler aufgetreten.');
      const greeting = app.current.getByRole('button', { name: 'Jetzt Anmelden' });
      // Editions differ in the page they show to somebody signed out, either a greeting or the
      // stations; one of them must be there.
      await expect(greeting.or(app.title('Ladestationen'))).toBeVisible();
    });
  }

  test('nobody whom the server knows no contract of gets in', async ({ app, backend }) => {
    await app.open();
    // The token is granted, but the server then denies that there is a contract. This is a
    // definite answer, so the sign-in fails, whereas a status of 500 is only a reason to ask
    // again.
    await backend.set('getMyContract', { body: '{"success":false}' });
    await app.signIn('fahrer');
    await expect(app.toast).toContainText('Beim Anmelden ist ein Fehler aufgetreten.');
  });
});

test('new terms stop a user until they are accepted; refusing them signs out', async ({
  app,
  backend,
  page,
}) => {
  await app.open();
  await app.signIn('agb');
  const terms = page.locator('ion-modal');
  await expect(terms).toContainText('Fassung 4');
  await expect(app.toast).toContainText('Sie müssen die neuen AGB akzeptieren');

  // Refuses the acceptance once, with a text of the server's own. The app has to show that text
  // and keep the terms open, since nothing has been accepted.
  await backend.set('acceptCurrentAgb', {
    times: 1,
    body: '{"success":false,"messageLocalized":"Heute nicht."}',
  });
  await terms.getByRole('button', { name: 'Akzeptieren' }).click();
  await expect(app.toast).toContainText('Heute nicht.');
  await expect(terms).toBeVisible();
  await terms.getByRole('button', { name: 'Ablehnen' }).click();
  await expect(terms).toBeHidden();
  await expect((await app.openMenu()).getByRole('button', { name: 'Nutzerkonto' })).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.locator('side-menu')).toBeHidden();

  // The refusal was not recorded as consent, so the same user meets the terms again.
  await app.signIn('agb');
  await terms.getByRole('button', { name: 'Akzeptieren' }).click();
  await expect(terms).toBeHidden();
  // The restart asks the server afresh. Waiting for this answer gives meaning to the last line, as
  // terms that are merely late would be hidden as well.
  const check = page.waitForResponse(/currentAgbAccepted/);
  await page.reload();
  expect(await (await check).json()).toEqual({ success: true });
  await expect((await app.openMenu()).getByRole('button', { name: 'Nutzerkonto' })).toBeVisible();
  await expect(terms).toBeHidden();
});

test('an older text can be read while the terms in force are lost, but not accepted in their place', async ({
  app,
  backend,
  page,
}) => {
  const terms = page.locator('ion-modal');
  const accept = button(terms, 'Akzeptieren');
  await app.open('quillon', '', { user: 'agb' });
  // Accepting once gets the terms onto the device, which is what leaves a text to show when the
  // server cannot deliver it later.
  await accept.click();
  await expect(terms).toBeHidden();
  // Now the server wants consent again but cannot say to which text. The app may show the one it
  // has, with a note that it could not be updated, but must not let it be accepted.
  await backend.set('currentAgbAccepted', { body: '{"success":false}' });
  await backend.set('getActiveAgb', { status: 503 });
  await page.reload();
  await expect(terms).toContainText('Fassung 4');
  await expect(terms).toContainText('Die Daten konnten nicht aktualisiert werden.');
  await expect(accept).toBeDisabled();
  await backend.reset('getActiveAgb');
  await button(terms, 'Erneut versuchen').click();
  // The click waits until the button is enabled, which happens only once the retry has loaded the
  // terms in force.
  await accept.click();
  await expect(terms).toBeHidden();
});

test('the compulsory terms go with the login', async ({ app, backend, page }) => {
  await app.open('quillon', '', { user: 'agb' });
  await backend.set('acceptCurrentAgb', { status: 401 });
  await page.getByRole('button', { name: 'Akzeptieren' }).click();
  await expect(app.toast).toContainText('aus Sicherheitsgründen abgemeldet');
  // The terms cannot normally be left without an answer. With the login gone there is nobody left
  // to answer, so they must close by themselves.
  await expect(page.locator('ion-modal')).toBeHidden();
});

test('new terms that are told after the sign-out concern nobody', async ({ app, page }) => {
  // The handler resolves the promise with the route and does nothing else, so the app's request
  // hangs until the test fulfils it. Limited to one call, it leaves the check of the next user
  // alone.
  const held = Promise.withResolvers<Route>();
  await page.route('**/currentAgbAccepted*', held.resolve, { times: 1 });
  await app.open('quillon', '', { user: 'agb' });
  const route = await held.promise;
  // The real answer is fetched while the login still holds, but handed over only after the
  // sign-out, when it concerns a user who has left.
  const response = await route.fetch();
  await app.signOut();
  await route.fulfill({ response });

  await app.signIn('fahrer');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  await expect(page.locator('user-terms')).toHaveCount(0);
});

test('whoever refuses the terms is not led on to their expired password', async ({ app, backend, page }) => {
  await app.open();
  // This account's password has expired; adding new terms puts two obligations in a row. Refusing
  // the first must also cancel the second.
  await backend.set('currentAgbAccepted', { times: 1, body: '{"success":false}' });
  await app.signIn('passwort');
  await page.getByRole('button', { name: 'Ablehnen' }).click();
  await app.signIn('fahrer');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  // Checked after the next user's toast, when a prompt left waiting from the first user would have
  // had its chance to appear.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(app.title('Ladestationen')).toBeVisible();
});

test('an expired password must be changed before anything else', async ({ app, backend, page }) => {
  await app.open();
  await backend.set('currentAgbAccepted', { times: 1, body: '{"success":false}' });
  await app.signIn('passwort');
  // The terms come first and the password prompt only after their acceptance.
  await page.getByRole('button', { name: 'Akzeptieren' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Password ändern' }).click();
  await expect(app.title('Passwort ändern')).toBeVisible();
  const password = app.current.getByLabel('Aktuelles Passwort');
  // Leaves a mark in the field. Finding it empty after the attempt to go elsewhere proves that the
  // page was opened anew, not simply left standing.
  await password.fill('?');
  await app.goTo('#/favorites');
  // The page opens anew.
  await expect(password).toBeEmpty();
  await expect(page).toHaveURL(/change-password$/);

  await password.fill(demoPassword);
  // Without exact the label would match the field for repeating the password, too, since its label
  // begins with the same words.
  await app.current.getByLabel('Neues Passwort', { exact: true }).fill('Ganz-Neu-26');
  await expect(app.current.getByText('das Passwort kann verwendet werden')).toBeVisible();
  await app.current.getByLabel('Neues Passwort (wiederholen)').fill('Ganz-Neu-26');
  await app.current.getByRole('button', { name: 'Passwort ändern' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(app.title('Ladestationen')).toBeVisible();
  await expect((await app.openMenu()).getByRole('button', { name: 'Nutzerkonto' })).toBeVisible();
});

test('whose new password was never confirmed signs in anew', async ({ app, page }) => {
  await app.open();
  await app.signIn('passwort');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Password ändern' }).click();
  await app.current.getByLabel('Aktuelles Passwort').fill(demoPassword);
  const password = 'Ganz-Neu-26';
  await app.current.getByLabel('Neues Passwort', { exact: true }).fill(password);
  await app.current.getByLabel('Neues Passwort (wiederholen)').fill(password);
  await expect(app.current.getByText('das Passwort kann verwendet werden')).toBeVisible();
  // The change reaches the server and only its answer is lost, as the sign-in with the new
  // password shows below. The app cannot know the outcome, so it asks for a new sign-in.
  await app.loseResponse('changePassword');
  await app.current.getByRole('button', { name: 'Passwort ändern' }).click();
  const notice = page.getByRole('alertdialog');
  await expect(notice).toContainText('mit dem neuen Passwort anzumelden');
  await notice.getByRole('button', { name: 'OK' }).click();

  await app.current.getByRole('button', { name: 'Neu anmelden' }).click();
  const modal = page.locator('ion-modal');
  await modal.getByLabel('E-Mail-Adresse').fill('passwort@demo.example');
  // The form is filled in by hand because the new password has to be typed here.
  await modal.getByLabel('Passwort').fill(password);
  await modal.getByRole('button', { name: 'Anmelden' }).click();
  await expect(app.toast).toContainText('Sie haben sich erfolgreich angemeldet.');
});

test('a reset link leads from a forgotten password to a signed-in user', async ({ app, backend, page }) => {
  await app.open();
  const modal = await app.openSignIn();
  await modal.getByRole('button', { name: 'Passwort vergessen?' }).click();
  await expect(modal.getByRole('button', { name: 'Abschicken' })).toBeVisible();
  await modal.getByLabel('E-Mail-Adresse').last().fill('fahrer@demo.example');
  await modal.getByRole('button', { name: 'Abschicken' }).click();
  // The message is worded conditionally, so it does not reveal whether there is an account for the
  // address.
  await expect(app.toast).toContainText('Sollte ein Zugang mit Ihrem Benutzernamen');
  const [{ text: link }] = await backend.mails();

  // Leaving the app first makes the link start it from nothing, as a link opened from a mail
  // would.
  await page.goto('about:blank');
  await page.goto(link);
  await expect(app.title('Passwort zurücksetzen')).toBeVisible();
  const password = app.current.getByLabel('Neues Passwort', { exact: true });
  // A password that is turned down comes first, to show that the verdict follows the typing in
  // both directions.
  await password.fill('Passwort-2026');
  await expect(app.current.getByText('das Passwort kann nicht verwendet werden')).toBeVisible();
  await password.fill('Strom-im-Regen-7');
  await app.current.getByLabel('Neues Passwort (wiederholen)').fill('Strom-im-Regen-7');
  await app.current.getByRole('button', { name: 'Passwort ändern' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(app.title('Ladestationen')).toBeVisible();
  // The link's parameters must not stay in the address, or a reload would lead back to the reset.
  expect(page.url()).not.toContain('resetPassword');

  await app.openSignIn();
  await modal.getByLabel('E-Mail-Adresse').fill('fahrer@demo.example');
  await modal.getByLabel('Passwort').fill('Strom-im-Regen-7');
  await modal.getByRole('button', { name: 'Anmelden' }).click();
  await expect(app.toast).toContainText('Sie haben sich erfolgreich angemeldet.');
});

test('a code confirms an e-mail address', async ({ app }) => {
  await app.open();
  const modal = await app.openSignIn();
  await modal.getByRole('button', { name: 'E-Mail bestätigen' }).click();
  const send = modal.getByRole('button', { name: 'E-Mail-Adresse verifizieren' });
  // Five digits are too short to be sent at all. Six wrong ones are sent and refused, and the form
  // then takes the right code without being opened again.
  await modal.getByLabel('Bestätigungscode').fill('12345');
  await expect(send).toBeDisabled();
  await modal.getByLabel('Bestätigungscode').fill('999999');
  await send.click();
  await expect(app.toast).toContainText('Leider trat ein Fehler auf.');
  await modal.getByLabel('Bestätigungscode').fill('123456');
  await send.click();
  await expect(modal.getByText('Ihre E-Mail-Adresse wurde bestätigt.')).toBeVisible();
});

test('a running session is followed until the server says that it has ended', async ({
  app,
  backend,
  page,
}) => {
  // Installed before the app loads, so that its timers run on the clock that the test moves
  // forward.
  await page.clock.install();
  await app.open();
  await app.signIn('unterwegs');
  const running = app.current.getByRole('button', { name: 'Menü, ein Ladevorgang läuft' });
  await expect(running).toBeVisible();
  await page.reload();
  await expect(running).toBeVisible();

  await backend.set('getEmobilityTransactions', { status: 500 });
  const failed = page.waitForResponse((response) => response.status() === 500);
  await page.clock.runFor(60_000);
  // Once the failed response has arrived in full, another second on the clock gives the app time
  // to deal with it. Only then does the menu still showing the session mean anything.
  await (await failed).finished();
  await page.clock.runFor(1000);
  await expect(running).toBeVisible();

  await backend.reset('getEmobilityTransactions');
  await backend.pass(400);
  // The next look is due a minute after the response to the last one, which may still be on its way.
  await expect
    .poll(async () => {
      // Each try moves the clock on by another minute, so a look that was not yet due in one try
      // becomes due in a later one.
      await page.clock.runFor(60_000);
      return running.isVisible();
    })
    .toBe(false);
  // Exact matters here, since the name used during a session begins with the same word.
  await expect(app.current.getByRole('button', { name: 'Menü', exact: true })).toBeVisible();
});

test('a login that the server has ended ends here too, with a word about it', async ({
  app,
  backend,
  page,
}) => {
  await app.open('velmara');
  await app.signIn('fahrer');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  // A status of 403 ends the login just as 401 does in the other tests. The reload makes the app
  // ask for the transactions again and meet it.
  await backend.set('getEmobilityTransactions', { status: 403 });
  await page.reload();
  await expect(app.toast).toContainText('Sie wurden aus Sicherheitsgründen abgemeldet.');
  await expect((await app.openMenu()).getByRole('button', { name: 'Nutzerkonto' })).toBeHidden();
});

test('a login that ends while the app still starts is told, too', async ({ app, backend, page }) => {
  const firstStations = 'getEmobilityLocationsDataDetails';
  await backend.set(firstStations, { status: 401, times: 1 });
  // Both this wait and the route below must be in place before the app opens, as the refusal comes
  // during its start.
  const refused = page.waitForResponse((response) => response.url().includes(firstStations));
  // Without its texts the app has no frame yet.
  await page.route('**/i18n/*.json', async (route) => {
    // Holds the texts back until the refusal has arrived, which forces the order that the test is
    // about: the login ends before there is anywhere to show a message.
    await refused;
    await route.continue();
  });
  await page.addInitScript(() => (localStorage['quillon_consent_google'] = 'false'));
  await app.open('quillon', '', { user: 'fahrer' });
  await expect(app.toast).toContainText('Sie wurden aus Sicherheitsgründen abgemeldet.');
});

test('a lost connection shows in a strip between the status bar and the page', async ({
  app,
  context,
  page,
}) => {
  const statusBar = 40;
  const devTools = await context.newCDPSession(page);
  // Gives the page an inset at the top, as a device with a status bar does; a desktop browser has
  // none of its own.
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: statusBar } });
  await app.open();
  const title = app.title('Ladestationen');
  const { y } = (await title.boundingBox())!;
  const strip = page.getByText('Es besteht derzeit keine Internetverbindung.');
  await context.setOffline(true);
  await expect(strip).toBeVisible();
  const { y: top, height } = (await strip.boundingBox())!;
  // The strip starts right below the inset and pushes the page down by its full height. With a
  // title at 60 and a strip 24 high, the title must end up at 84, so nothing is covered and no gap
  // is left.
  expect([top, (await title.boundingBox())!.y]).toEqual([statusBar, y + height]);
  await context.setOffline(false);
  await expect(strip).toBeHidden();
});

test('an operation that fails alone is no lost connection, and its page loads again by itself', async ({
  app,
  backend,
  page,
}) => {
  await backend.set('getEmobilityInvoices', { status: 504 });
  await app.open('quillon', '#/account/invoices', { user: 'fahrer' });
  await expect(app.current).toContainText('Fehler beim Laden der Rechnungen');
  // Looked at once and without waiting, while the page's own error is on screen, which is when a
  // wrongly raised strip would show.
  expect(await page.getByText('keine Internetverbindung').isVisible()).toBe(false);
  await backend.reset('getEmobilityInvoices');
  // Nothing is clicked after the reset, so the invoices can only come from the page trying again
  // by itself.
  await expect(app.current.getByRole('button', { name: /^Rechnungsnummer/ }).first()).toBeVisible();
});

test('the installed app tells the server its device only while the user wants notifications', async ({
  app,
  backend,
  page,
}) => {
  await app.open('sonnfeld', '', { device: 'android' });
  await app.signIn('fahrer');
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  // Raises the event on the window with the same name and detail that the app listens for, in
  // place of a real device. A detail holds either a registration or a notification.
  const push = (detail: object) =>
    page.evaluate((value) => dispatchEvent(new CustomEvent('push', { detail: value })), detail);
  await push({ registration: 'device-1' });
  await expect.poll(() => backend.calls()).toContain('addPushDevice');
  await push({ notification: 'Ihr Auto ist geladen.' });
  await expect(page.locator('ion-alert')).toContainText('Ihr Auto ist geladen.');
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();

  await (await app.openMenu()).getByRole('button', { name: 'Einstellungen' }).click();
  const wish = app.current.getByRole('switch', { name: 'Push-Benachrichtigungen aktivieren' });
  // The first click turns notifications off and deletes the device, the second registers it again.
  // Together with the first registration that makes two additions.
  await wish.click();
  await expect.poll(() => backend.count('deletePushDevice')).toBe(1);
  await wish.click();
  await expect.poll(() => backend.count('addPushDevice')).toBe(2);

  // After a sign-out that has failed, notifications go on; after one that has worked, they must end.
  await backend.set('logout', { status: 500, times: 1 });
  await (await app.openMenu()).getByRole('button', { name: 'Nutzerkonto' }).click();
  await app.current.getByRole('button', { name: 'Abmelden' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Abmelden' }).click();
  await expect(app.toast).toContainText('Leider trat ein Fehler auf.');
  // The third addition puts back the device that the failed sign-out had already removed.
  await expect.poll(() => backend.count('addPushDevice')).toBe(3);
  await app.signOut();
  // One deletion came from the switch, one from the sign-out that failed and one from the last.
  // The count is read once, so the device must be gone by the time the sign-out is done.
  expect(await backend.count('deletePushDevice')).toBe(3);
});
