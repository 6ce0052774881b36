/*
 * A single test takes one charging location from an unused partner account to a running dashboard.
 * The partner's page lasts through all steps, while a second App on a page of its own plays the
 * driver; both talk to the same backend, and that is how the report and the session reach the
 * partner. Each step builds on what the steps before it left in the backend and on the screen, so
 * none can be moved or run alone. The pairing step stores the ID of a charging point, by which the
 * later steps find it again.
 */
import { demoPassword } from '../demo/accounts.ts';
import { App, button, expect, test } from './app.ts';
import { act, addDevice, chooseProduct, edition, fill } from './partner.ts';

/**
 * Serves the driver and the partner alike, so it works from the App it is given. It starts from a
 * page that shows the map, and returns once the details are visible, so that callers can act on
 * them at once.
 */
async function openFromMap(app: App, name: string): Promise<void> {
  const { current } = app;
  await current.locator('#stations-map').getByRole('button', { name }).click();
  await button(current.locator('#map-location-panel'), 'Auswählen').click();
  await expect(app.title('Standort-Details')).toBeVisible();
}

// Partner and driver both stand in Bonn.
test.use({ geolocation: { latitude: 50.7352, longitude: 7.1021 } });

test('from an empty account to a charging point that earns money', async ({
  app,
  backend,
  browser,
  page,
}) => {
  const modal = page.locator('ion-modal');
  const name = 'Theater am Hofgarten';
  const goTo = async (entry: string) => button(await app.openMenu(), entry).click();
  const tree = app.current.locator('location-details-locationpartner');
  let evseId = '';

  await test.step('a partner who has just registered signs in and has nothing yet', async () => {
    const person = { salutation: 2, firstname: 'Eva', surname: 'Roth', company: 'Roth GmbH' };
    const address = { street: 'Am Hof', houseNumber: 1, zip: '53111', city: 'Bonn', countryId: 48 };
    const login = { username: 'roth@demo.example', password: demoPassword };
    await backend.post('customer', 'createEmobilityNonCommodityContract', {
      ...person,
      ...address,
      ...login,
      iban: 'DE02120300000000202051',
    });
    // The text of the first mail goes back as the code just as it stands, so the mail of the
    // registration above has to be the first in the list.
    await backend.post('customer', 'confirmContractMailAddress', { code: (await backend.mails())[0].text });
    await app.open(edition);
    await app.signIn('roth');
    await expect(app.title('Meine Standorte')).toBeVisible();
    await goTo('Tickets');
    await expect(app.current).toContainText('Keine Tickets gefunden.');
    await goTo('Dashboard');
    await expect(app.current).toContainText('Für diesen Bereich liegen keine Daten vor');
    // A count of zero is met at once on a page that is still loading. The check means something
    // because the text for missing data has been awaited before it.
    await expect(page.getByText('Beim Aufruf der Daten')).toHaveCount(0);
    await goTo('Meine Standorte');
    await expect(app.title('Meine Standorte')).toBeVisible();
  });

  await test.step('the partner adds the location', async () => {
    await expect(app.current).toContainText('Sie haben noch keinen Standort');
    await button(app.current, 'Standort anlegen').click();
    await fill(app.current, { 'Name des Standorts': name, 'Name des Betreibers': 'Hoogland' });
    await button(app.current, 'Aktuelle Position ermitteln').click();
    // The address comes from the position set for the whole file, which is why it has to name
    // Bonn. Waiting for it also keeps the next click from overtaking the lookup.
    await expect(app.current.getByLabel('Adresse des Standorts')).toHaveValue(/Bonn/);
    await button(app.current, 'Tarif auswählen').click();
    await page.getByRole('button', { name: /Tarif auswählen ?: Schnellladen/ }).click();
    await button(app.current, 'Daten prüfen').click();
    await button(modal, 'Standort anlegen').click();
  });

  await test.step('a controller and a station are paired and appear in the tree', async () => {
    await button(tree, 'Ladesäule hinzufügen').click();
    await chooseProduct(app, page, 'Neue Ladesäule', 'Betrieb Basis');
    await app.current.getByLabel('Hersteller').selectOption('Korvelin');
    await addDevice(app, '700SG', '7');
    await button(modal, 'Ladestation hinzufügen').click();
    // The next device is entered on the page behind this dialog, so the dialog has to be gone
    // first.
    await expect(modal).toHaveCount(0);
    await addDevice(app, '123456SW', '7');
    await button(modal, 'Zurück zum Standort').click();
    await expect(tree).toContainText(/Schnellladen.*Steuergerät 7\s*Online.*2 Ladepunkte verfügbar/);
    // innerText reads once and doesn't retry, so it has to follow the wait for the finished tree.
    evseId = await tree.getByRole('heading', { level: 5 }).first().innerText();
  });

  await test.step('it gets its sticker', async () => {
    await button(tree, 'QR-Code anbringen').first().click();
    for (const step of ['Starten', 'Ladepunkt gefunden', 'Aufkleber ist angebracht'])
      await button(modal, step).click();
    await modal.getByRole('textbox').fill('Hof7gA');
    await button(modal, 'Abschließen').click();
    // Pairing gave two charging points, each without a sticker. With the first one done, one
    // button is left.
    await expect(button(tree, 'QR-Code anbringen')).toHaveCount(1);
  });

  await test.step('a driver finds it, charges at its tariff and reports a fault', async () => {
    // A page made by the browser itself gets its own context, so the driver's sign-in leaves the
    // partner's session alone.
    const phone = await browser.newPage();
    const driver = new App(phone, backend);
    await driver.open('velmara', '', { user: 'fahrer' });
    await openFromMap(driver, name);
    await act(driver, 'Störung melden');
    await phone.getByLabel('Ihre Mitteilung').fill('Die rechte Klappe klemmt.');
    await button(phone.locator('ion-modal'), 'Störung melden').click();
    await driver.current.locator('evse-card', { hasText: evseId }).click();
    await expect(driver.current).toContainText('59,00 ct/kWh');
    await driver.current.getByRole('button', { name: 'Kostenpflichtig starten' }).click();
    // The waiting page has to be seen before the backend moves on, because the pass that follows
    // replaces it with the running session.
    await expect(driver.title('Vorgang starten')).toBeVisible();
    await backend.pass(1);
    await expect(driver.title('Ladevorgang')).toBeVisible();
    await phone.close();
  });

  await test.step('the partner sees that on the map and in the tree, and restarts the controller', async () => {
    // The partner's page still shows the details from before the driver came. The map is on the
    // page behind them.
    await button(app.current, 'Zurück').click();
    await openFromMap(app, name);
    await expect(tree.locator('card-subsection', { hasText: evseId })).toContainText('Aktiver Ladevorgang');
    await button(tree, 'Aktionen: Steuergerät 7').click();
    await button(page, 'Neustarten').click();
    await expect(app.toast).toContainText('wird neu gestartet');
    await button(app.current, 'Zurück').click();
    await expect(app.title('Meine Standorte')).toBeVisible();
  });

  await test.step('the dashboard counts it, offline and back again, and the fault is a ticket', async () => {
    const controllers = app.current.locator('dl').last();
    await goTo('Dashboard');
    // The restart of the step before leaves the controller offline until the backend is passed on
    // below. The anchors make sure that the count is 1 and not, say, 11, and that no other status
    // is listed.
    await expect(controllers).toHaveText(/^\s*Offline\s*1$/);
    await goTo('Tickets');
    await expect(app.current.getByRole('article').first()).toContainText(
      new RegExp(`${name}.*Klappe klemmt`),
    );
    await backend.pass(1);
    await goTo('Dashboard');
    await expect(controllers).toHaveText(/^\s*Online\s*1$/);
  });
});
