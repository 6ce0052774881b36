/*
 * These tests work on the tree of controllers, stations and charging points that a location shows
 * to its partner: its menus, forms, sessions and stickers, and how it keeps up with the devices.
 * Small helpers find a node by the text it contains and choose an entry from its menu, and the
 * tests differ in what they make the backend answer meanwhile. Where the tree reloads by itself,
 * the test replaces the page's clock and moves it by hand; the state of the devices moves
 * separately, through the backend. A test that changes both has to pass the backend on first and
 * the clock second.
 */
import type { Locator } from '@playwright/test';
import { App, button, expect, test } from './app.ts';
import { edition } from './partner.ts';

/**
 * Each number becomes the address of a location, such as 60_001 to
 * #/location/details/DE/VEL/60001.
 */
const [hotel, carPark, unbuilt] = [60_001, 60_002, 60_007].map((id) => `#/location/details/DE/VEL/${id}`);
/**
 * One point that is free and has no sticker yet, one that is in a session from the start, and one
 * station without a controller. The last is the ID of a station, so it lacks the number of a point
 * at its end.
 */
const [bare, charging, unpaired] = ['DE*VEL*E70001*1', 'DE*VEL*E70002*1', 'DE*VEL*E70003'];
const user = 'standort';

/**
 * Finds by contained text, so the ID has to be complete enough to fit one entry only: without its
 * last part, the ID of the free point would match its neighbour too.
 */
const point = (app: App, id: string) => app.current.locator('card-subsection', { hasText: id });
const controller = (app: App, name: string) => app.current.locator('section', { hasText: name });

/** Opens the menu of a device: a sheet on phones, a popover elsewhere. */
async function openMenu(app: App, device: string): Promise<Locator> {
  await button(app.current, `Aktionen: ${device}`).click();
  return app.current.page().locator('ion-action-sheet, ion-popover');
}

const choose = async (app: App, device: string, entry: string) =>
  button(await openMenu(app, device), entry).click();

test("on a phone the location's menu never lies over those of its devices", async ({ app, page }) => {
  await app.open(edition, carPark, { user });
  // As on a phone without a button for the start screen.
  const device = await page.context().newCDPSession(page);
  await device.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: 34 } });
  // The wheel scrolls whatever lies under the mouse, so the pointer is first brought over the list
  // of devices.
  await app.current
    .getByRole('button', { name: /^Aktionen: / })
    .first()
    .hover();
  await page.mouse.wheel(0, 400);
  const devices = (await app.current.locator('ion-content [part=scroll]').boundingBox())!;
  const menu = (await button(app.current, 'Aktionen').boundingBox())!;
  // The menu has to begin where the scrolling area ends or below it. With an area that starts at
  // 60 and is 600 high, that means at 660 or more.
  expect(menu.y).toBeGreaterThanOrEqual(devices.y + devices.height);
  await expect(button(app.current, 'Aktionen')).toBeVisible();
});

test('a partner pairs a station, changes a charging point and its tariff, and restarts the controller', async ({
  app,
  backend,
  page,
}) => {
  const modal = page.locator('ion-modal');
  await app.open(edition, hotel, { user });
  await expect(point(app, charging)).toContainText('Aktiver Ladevorgang');
  await button(app.current, `Anschlüsse: ${bare}`).click();
  await expect(point(app, bare)).toContainText('22 kW');
  expect(await app.barriers()).toEqual([]);

  // Leaving the dialog is no choice of a new controller.
  await choose(app, unpaired, 'Steuergerät zuordnen');
  // Nothing is chosen yet, so there is nothing to confirm.
  await expect(button(modal, 'Bestehendes Steuergerät nutzen')).toBeDisabled();
  expect(await app.barriers()).toEqual([]);
  await page.keyboard.press('Escape');
  await expect(modal).toBeHidden();
  const pair = async () => {
    await choose(app, unpaired, 'Steuergerät zuordnen');
    await modal.getByLabel('Steuergerät:').selectOption('301 : Innenhof');
    await button(modal, 'Bestehendes Steuergerät nutzen').click();
  };
  // Fails once: the first pairing ends in a message and the station stays unpaired, so the same
  // steps can be gone through again.
  await backend.set('changeEmobilityControllerByStationId', { status: 500, times: 1 });
  await pair();
  await expect(app.toast).toContainText('nicht bestätigt');
  await button(app.current, `Anschlüsse: ${charging}`).click();
  await pair();
  await expect(controller(app, 'Innenhof')).toContainText(unpaired);
  // Connectors were unfolded before the pairing. The tree that comes after it shows them folded.
  await expect(app.current.locator('connector-info')).toHaveCount(0);
  await expect(app.current.getByText('Stationen ohne Steuergerät')).toBeHidden();

  await choose(app, bare, 'Ladepunkt bearbeiten');
  await modal.getByRole('switch', { name: 'Roaming' }).click();
  await modal.getByLabel('Ad-Hoc Zugang').selectOption('Kostenlos');
  // These are 31 characters where 20 are allowed. The form has to refuse them and stay open with
  // its other entries, since only this field is filled again below.
  await modal.getByLabel('Parkplatznummer').fill('Ganz hinten links, an der Hecke');
  expect(await app.barriers()).toEqual([]);
  await button(modal, 'Speichern').click();
  await expect(app.toast).toContainText('höchstens 20 Zeichen');
  // The ampersand would cut the value short if it were sent unescaped. Reading it back from the
  // reopened form shows that it arrived whole.
  await modal.getByLabel('Parkplatznummer').fill('7 & 8');
  // The answer is held back so that the failure of the tree can be set between the request and its
  // answer. Set earlier, the single failure could be used up by another load of the tree, and the
  // reload after saving would succeed.
  const letCome = await app.holdResponse('changeChargePoint');
  const saved = page.waitForRequest(/changeChargePoint/);
  await modal.getByLabel('Parkplatznummer').press('Enter');
  await saved;
  await backend.set('getEmobilityLocationTree', { status: 500, times: 1 });
  letCome();
  await expect(app.toast).toContainText('Ladepunkt erfolgreich aktualisiert.');
  await expect(modal).toBeHidden();
  // Saving worked and only the reload failed, so the success and this notice have to stand side by
  // side.
  await expect(app.current.getByText('konnten nicht aktualisiert werden')).toBeVisible();
  await choose(app, bare, 'Ladepunkt bearbeiten');
  // The reopened form shows what the server has stored, although the tree behind it could not be
  // refreshed.
  await expect(modal.getByRole('switch', { name: 'Roaming' })).not.toBeChecked();
  await expect(modal.locator('option:checked')).toHaveText('Kostenlos');
  await expect(modal.getByLabel('Parkplatznummer')).toHaveValue('7 & 8');
  await button(modal, 'Schließen').click();
  await expect(modal).toBeHidden();

  await button(app.current, 'Ad-Hoc-Tarif auswählen').click();
  await modal.getByRole('button', { name: 'Ad-Hoc Schnellladen' }).click();
  await expect(app.current.locator('tariff-block')).toContainText(
    /Normalladen - Wechselstrom.*Partnernetze.*Ad-Hoc Schnellladen/,
  );
});

test('the tree follows what happens to a device, and moves nothing meanwhile', async ({
  app,
  backend,
  page,
}) => {
  const neighbour = 'DE*VEL*E70001*2';
  // The key is chosen from an action sheet on the desktop too, unlike the menu of the device,
  // which is a popover there.
  const start = async (device: string) => {
    await choose(app, device, 'Ladevorgang starten');
    await button(page.locator('ion-action-sheet'), 'Servicekarte Haustechnik').click();
  };
  await page.clock.install();
  await app.open(edition, hotel, { user });
  const overall = app.current.locator('.head .status');
  await expect(overall).toContainText('Verfügbar');
  await button(app.current, `Anschlüsse: ${charging}`).click();

  // The status changes behind the page's back. The tree learns of it through the failed start,
  // without the clock being moved.
  await backend.setStatus(neighbour, 'FAULTED');
  await start(neighbour);
  await expect(app.toast).toContainText('Der Ladepunkt ist außer Betrieb.');
  await expect(point(app, neighbour)).toContainText('Fehlerhaft');

  await start(bare);
  await expect(app.toast).toContainText('Ladevorgang erfolgreich gestartet.');
  // The session first shows as being prepared. It becomes active only when the backend has passed
  // on and the page has then looked again.
  await page.clock.runFor(10_000);
  await expect(point(app, bare)).toContainText('In Vorbereitung');
  await backend.pass(1);
  await page.clock.runFor(5000);
  await expect(point(app, bare)).toContainText('Aktiver Ladevorgang');
  await expect(overall).toContainText('Aktiver Ladevorgang');
  // The connectors unfolded at the beginning are still open after all these updates, which is what
  // moving nothing means here.
  await expect(point(app, charging)).toContainText('22 kW');
  await page.clock.runFor(10_000);
  const looks = () => backend.count('getEmobilityLocationTree');
  // One more look is granted for a request that was already due. After that, six times five
  // seconds go by, and the count may not rise further: once nothing is pending, the tree stops
  // asking.
  const lastLook = (await looks()) + 1;
  for (let more = 0; more < 6; more++) {
    await page.clock.runFor(5000);
    expect(await looks()).toBeLessThanOrEqual(lastLook);
  }

  // The restart sets the tree looking again. It shows the controller offline first, and online
  // after the backend has passed on and five more seconds have run.
  await choose(app, 'Innenhof', 'Neustarten');
  await expect(app.toast).toContainText('wird neu gestartet');
  await expect(controller(app, 'Innenhof')).toContainText(/Innenhof\s*Offline/);
  await backend.pass(1);
  await page.clock.runFor(5000);
  await expect(controller(app, 'Innenhof')).toContainText(/Innenhof\s*Online/);

  // It says so once when it can't be loaded: a notice that came and went would move it, too.
  await backend.set('getEmobilityLocationTree', { status: 500 });
  await page.clock.runFor(5000);
  await expect(app.current.getByText('konnten nicht aktualisiert werden')).toBeVisible();
  // Keeps the number of tree requests at the moment of failure, and counts those for the head of
  // the page separately, as the sign that time goes on.
  const [failed, headLooks] = [await looks(), () => backend.count('getEmobilityLocationsDataDetails')];
  const later = (await headLooks()) + 2;
  // Each poll moves the page's clock by five seconds and then counts, so the loop ends when the
  // head has been loaded twice more. The tree may not have been asked for again in that time.
  const goOn = () => page.clock.runFor(5000).then(headLooks);
  await expect.poll(goOn).toBeGreaterThanOrEqual(later);
  expect(await looks()).toBe(failed);
});

test('a change leaves alone what a colleague changes while its form is open', async ({
  app,
  backend,
  context,
  page,
}) => {
  await app.open(edition, hotel, { user });
  // A tab of the same context shares its storage, so the colleague is opened without naming a
  // user.
  const elsewhere = await context.newPage();
  const colleague = new App(elsewhere, backend);
  await colleague.open(edition, hotel);
  await expect(point(colleague, bare)).toBeVisible();
  const [own, theirs] = [page, elsewhere].map((tab) => tab.locator('ion-modal'));
  const save = async (modal: Locator) => {
    await button(modal, 'Speichern').click();
    await expect(modal).toBeHidden();
  };

  // A tab behind another draws next to nothing, and would be slow to open its menu.
  await page.bringToFront();
  // The form loads the tree for itself when it opens, so the failure shows inside the dialog. It
  // lasts until the reset below, and the retry then fills the form.
  await backend.set('getEmobilityLocationTree', { status: 500 });
  await choose(app, bare, 'Ladepunkt bearbeiten');
  await expect(own).toContainText('Die Daten konnten nicht geladen werden.');
  await backend.reset('getEmobilityLocationTree');
  await button(own, 'Erneut versuchen').click();
  // Stays unsaved while the colleague switches roaming off and saves. This form was loaded with
  // roaming still on, so sending all of its fields would switch it on again.
  await own.getByLabel('Position').fill('rechts');
  await elsewhere.bringToFront();
  await choose(colleague, bare, 'Ladepunkt bearbeiten');
  await theirs.getByRole('switch', { name: 'Roaming' }).click();
  await save(theirs);
  await page.bringToFront();
  await save(own);
  await choose(app, bare, 'Ladepunkt bearbeiten');
  // Both changes have to survive: the colleague's switch and the position entered here.
  await expect(own.getByRole('switch', { name: 'Roaming' })).not.toBeChecked();
  await expect(own.getByLabel('Position')).toHaveValue('rechts');
});

test('on a phone a partner starts a session with a key, and reports a fault', async ({
  app,
  backend,
  page,
}) => {
  const sheet = page.locator('ion-action-sheet');
  await app.open(edition, hotel, { user, device: 'android' });
  const menu = await openMenu(app, charging);
  // The list is compared as a whole, which also shows that a point in a session offers no start.
  await expect(menu.getByRole('button')).toHaveText(['Ladepunkt bearbeiten', 'Störung melden', 'Abbrechen']);
  expect(await app.barriers()).toEqual([]);
  await button(menu, 'Störung melden').click();
  // The report opened from the menu of a point has that point chosen already.
  await expect(page.locator('ion-modal option:checked')).toHaveText(charging);
  await button(page.locator('ion-modal'), 'Schließen').click();
  await expect(page.locator('ion-modal')).toBeHidden();

  const start = async () => {
    await choose(app, bare, 'Ladevorgang starten');
    await expect(sheet).toContainText('Auswahl Zugriffsschlüssel');
    await expect(sheet).not.toContainText('Alte Servicekarte');
    await button(sheet, 'Servicekarte Haustechnik').click();
  };
  // Each answer is used up by one start, so the three attempts meet a refusal, a missing
  // confirmation and a success. The second message differs from the first because after a timeout
  // of the gateway nobody knows whether the session began.
  await backend.set('startEmobilityTransaction', { body: '{"success":false}', times: 1 });
  await start();
  await expect(app.toast).toContainText('allgemeiner Fehler');
  await backend.set('startEmobilityTransaction', { status: 504, times: 1 });
  await start();
  await expect(app.toast).toContainText('Der Start wurde nicht bestätigt.');
  await start();
  await expect(app.toast).toContainText('Ladevorgang erfolgreich gestartet.');
  await backend.pass(1);
  await expect(point(app, bare)).toContainText('Aktiver Ladevorgang');
});

test('a sticker is registered by its link, whatever is tried before', async ({ app, backend, page }) => {
  const modal = page.locator('ion-modal');
  // Stands in for a touched tag by an event on the window. The text is handed over as an argument,
  // because a function run in the page can't see the variables of the test.
  const touchTag = (detail: string) =>
    page.evaluate((detail) => dispatchEvent(new CustomEvent('tag', { detail })), detail);
  await app.open(edition, hotel, { user, device: 'android' });
  await button(point(app, bare), 'QR-Code anbringen').click();
  // The first start fails and leaves the dialog on its first step, so the same button is pressed
  // again.
  await backend.set('registerEmobilitySticker', { status: 500, times: 1 });
  await button(modal, 'Starten').click();
  await expect(app.toast).toContainText('nicht erreichbar');
  await button(modal, 'Starten').click();
  // The second of the two clicks may not carry over into the next step, whose button is still
  // needed below.
  await button(modal, 'Ladepunkt gefunden').dblclick();
  // A tag that is read before the sticker is said to be in place has no effect, as the final count
  // shows.
  await touchTag('https://ladepunkt.example/tooSoon');
  await button(modal, 'Aufkleber ist angebracht').click();

  await button(modal, 'EVSE-ID eingeben').click();
  // The whole text has to arrive as one code, which is then unknown. Sent unescaped, it would fall
  // apart at the ampersand and leave dAsc2f, the code that is accepted further down.
  await modal.getByLabel('ladepunkt.example/').fill('dAsc2f&uId=9');
  expect(await app.barriers()).toEqual([]);
  await button(modal, 'Abschließen').click();
  await expect(app.toast).toContainText('Diesen Aufkleber kennen wir nicht.');
  await button(modal, 'Scan Code').click();
  // A link without a code behind the slash is answered with a message and not sent on.
  await page.evaluate(() => dispatchEvent(new CustomEvent('code', { detail: 'https://ladepunkt.example/' })));
  await expect(app.toast).toContainText('Versuchen Sie es später erneut.');
  await touchTag('https://ladepunkt.example/dAsc2f');
  await expect(app.toast).toContainText('Der Aufkleber wurde registriert.');
  await expect(modal).toBeHidden();
  await expect(point(app, bare)).not.toContainText('kein QR-Sticker');
  // The typed code and the last tag were sent. The early tag and the empty link were not.
  expect(await backend.count('confirmEmobilitySticker')).toBe(2);
});

test('an edition closes what its switches name', async ({ app, page }) => {
  const closed = {
    lppDisableTariffChange: true,
    lppDisableNewChargingStations: true,
    lppDisableChargingPointChanges: true,
    lppDisableAdHocQrSticker: true,
    lppEnableStartStopTransaction: false,
  };
  await app.open(edition, hotel, { user, fields: { [edition]: closed } });
  // With changes, stickers and starts switched off, the report of a fault is the one entry left.
  await expect((await openMenu(app, bare)).locator('ion-item')).toHaveText(['Störung melden']);
  await expect(app.current).not.toContainText(/QR-|Tarif/);
  expect(await app.barriers()).toEqual([]);
  // Going to an address that differs only behind the hash would not reload the page. The detour
  // over a blank one forces a fresh start.
  await page.goto('about:blank');
  await page.goto(`/${unbuilt}`);
  await expect(app.current).toContainText('Noch kein Steuergerät oder Ladestation hinzugefügt');
  await expect(button(app.current, 'Ladesäule hinzufügen')).toBeHidden();
});

test('Brivo closes the change of tariffs, but not that of the ad hoc tariff', async ({ app, page }) => {
  await app.open('standortpartner-korvelin-brivo', hotel, { user });
  // The edition keeps this choice open although it closes the change of the other tariffs.
  await button(app.current, 'Ad-Hoc-Tarif auswählen').click();
  await page.getByRole('button', { name: 'Ad-Hoc Schnellladen' }).click();
  await expect(app.toast).toContainText('Der ausgewählte Ad-Hoc-Tarif wurde erfolgreich geändert.');

  await choose(app, bare, 'Ladepunkt bearbeiten');
  await button(page, 'Hinweis: Roaming').click();
  await expect(page.getByRole('dialog', { name: 'Roaming' })).toContainText('Für das aktivierte Roaming');
  expect(await app.barriers()).toEqual([]);
});

test('a tree that could not be loaded says so, and then shows all of its 50 stations', async ({
  app,
  backend,
}) => {
  // Without a limit the failure lasts until the reset, however often the app tries by itself.
  await backend.set('getEmobilityLocationTree', { status: 500 });
  await app.open(edition, carPark, { user });
  await expect(app.current).toContainText('Die Daten konnten nicht geladen werden.');
  await backend.reset('getEmobilityLocationTree');
  await button(app.current, 'Erneut versuchen').click();
  const cards = app.current.locator('station-card');
  await expect(cards).toHaveCount(50);
});

test('a partner whose address the map service can’t find is signed in all the same', async ({
  app,
  backend,
}) => {
  // The address lookup fails for the whole test, and the sign-in has to finish without it.
  await backend.set('geocode', { status: 500 });
  await app.open(edition);
  await app.signIn(user);
  await expect(app.toast).toContainText('erfolgreich angemeldet');
  await expect(app.title('Meine Standorte')).toBeVisible();
});
