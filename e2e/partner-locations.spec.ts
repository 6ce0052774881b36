/*
 * Drives the forms with which a partner creates and edits locations, assigns tariffs and adds
 * charging devices, and checks both what the user sees and what is sent. Most tests begin to
 * record or hold an operation, open the app as the partner, fill a form and confirm it in a
 * dialog, then compare the recorded forms or the backend's request counts. Recorders and held
 * responses must be set up before the step that sends the request. Several tests make a request
 * slow, refused or lost in the middle of a flow, to show that nothing is saved twice or given up
 * unnoticed.
 */
import type { Page } from '@playwright/test';
import { App, button, expect, test } from './app.ts';
import { act, addDevice, chooseProduct, edition, fill } from './partner.ts';

/**
 * Stands in the routes for the details, location/details/, and for adding devices,
 * location/add-assets/, so its slashes are part of the path.
 */
const hotel = 'DE/VEL/60001';
const asPartner = { user: 'standort' };

/**
 * The text matches as a substring anywhere in the modal. The locator is looked up again at each
 * use, so it can be made before the modal is open and reused after it was closed.
 */
const modalOf = (page: Page, title: string) => page.locator('ion-modal', { hasText: title });

/** The forms that the app posts to an operation from now on. */
function posted(page: Page, operation: string): Record<string, string>[] {
  // The array is returned empty and grows with later requests. A test therefore keeps the
  // reference, acts, and reads it at the end; requests sent before the call are not in it.
  const forms: Record<string, string>[] = [];
  page.on('request', (request) => {
    // Comparing the pathname ignores a query string, and the leading slash keeps out operations
    // whose names merely end in the same letters. A field that occurs twice in a form keeps its
    // last value, and a request without a body gives an empty object.
    if (request.method() === 'POST' && new URL(request.url()).pathname.endsWith(`/${operation}`))
      forms.push(Object.fromEntries(new URLSearchParams(request.postData() ?? '')));
  });
  return forms;
}

/**
 * Must be called before the app is opened, since an init script takes effect with the next page
 * load. The key is passed as an argument because the function runs in the browser, where edition
 * does not exist.
 */
const refuseMaps = (page: Page) =>
  page.addInitScript((key) => localStorage.setItem(key, 'false'), `${edition}_consent_google`);

/**
 * Opens the dialog that shows the data once more and confirms there. The label of the confirming
 * button depends on the form: creating, updating and home chargers each have their own.
 */
async function review(app: App, page: Page, confirm: string): Promise<void> {
  await button(app.current, 'Daten prüfen').click();
  await button(modalOf(page, 'Daten validieren'), confirm).click();
}

test('a partner finds a new location on the map and gives it tariffs and a service partner', async ({
  app,
  page,
  backend,
}) => {
  // Both recorders start before the app is opened. They show at the end that one location was
  // added and that one request assigned its tariffs.
  const [added, assigned] = [
    posted(page, 'addEmobilityLocation'),
    posted(page, 'changeEmobilityTariffzoneByLocationId'),
  ];
  // Held before opening, so that the form can be checked while the map script is still on its way:
  // an address can be typed, but the current position cannot be asked for yet.
  const letMapCome = await app.holdResponse('maps/api/js');
  await app.open(edition, '', asPartner);
  await act(app, 'Standort anlegen');
  await fill(app.current, { 'Name des Standorts': 'Zoo Nordtor', 'Name des Betreibers': 'Zoo AG' });
  const address = app.current.getByLabel('Adresse des Standorts');
  await address.fill('Köln');
  await expect(button(app.current, 'Aktuelle Position ermitteln')).toBeDisabled();
  letMapCome();
  // With force, Playwright skips its checks that the button is visible, stable and enabled. The
  // typed text alone must not pass as an address: a suggestion has to be chosen.
  await button(app.current, 'Daten prüfen').click({ force: true });
  await expect(app.current.getByText('Bitte wählen Sie einen Vorschlag')).toBeVisible();
  await expect(app.current.getByRole('button', { name: 'Köln, Deutschland' })).toBeVisible();
  expect(await app.barriers()).toEqual([]);

  // A town has no street: the form asks for one, until the marker has found it.
  await app.current.getByRole('button', { name: 'Köln, Deutschland' }).click();
  await expect(app.current.getByText('Die Adresse ist unvollständig.')).toBeVisible();
  const marker = app.current.locator('marker-map').getByRole('button', { name: 'Standort' });
  await marker.hover();
  // The hover has left the pointer on the middle of the marker, so the press takes hold of it
  // there. The move is counted from the box's upper left corner: with a box at 200, 300 the
  // pointer ends at 290, 380, in five steps, so that the page sees a drag and not a jump.
  const { x, y } = (await marker.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(x + 90, y + 80, { steps: 5 });
  // Held after the move and before the release, so that the address lookup for the dropped marker
  // stays open long enough to see the button wait for it.
  const letCome = await app.holdResponse('geocode');
  await page.mouse.up();
  // The place before it must not be saved.
  await expect(button(app.current, 'Wird geprüft...')).toBeVisible();
  letCome();
  // Asks for a house number, a postcode of five digits and the town at the end, as in "Musterweg
  // 4, 50667 Köln, Deutschland". The plain "Köln, Deutschland" from the suggestion would not
  // match.
  await expect(address).toHaveValue(/\d+, \d{5} Köln, Deutschland$/);
  await expect(app.current.getByText('Die Adresse ist unvollständig.')).toBeHidden();
  expect(await app.barriers()).toEqual([]);
  const dragged = await address.inputValue();
  await app.current.locator('marker-map').click({ position: { x: 40, y: 40 } });
  await expect(address).not.toHaveValue(dragged);
  await expect(address).toHaveValue(/Köln, Deutschland$/);

  await button(app.current, 'Tarif auswählen').click();
  // With an array, toHaveText compares the number and the order of the rows as well as their
  // texts.
  await expect(page.locator('picker-row h2')).toHaveText(['Normalladen', 'Schnellladen', 'Partnernetze']);
  expect(await app.barriers()).toEqual([]);
  await page.getByRole('button', { name: /Tarif auswählen ?: Schnellladen/ }).click();
  await button(app.current, 'Auswählen').click();
  await page.getByRole('button', { name: 'Ad-Hoc Schnellladen' }).click();
  await button(app.current, 'Servicepartner auswählen').click();
  await expect(page.getByRole('heading', { name: 'Albers & Söhne' })).toBeVisible();
  const search = page.getByRole('textbox', { name: 'Suche' });
  const searchFor = async (name: string) => {
    await search.fill(name);
    await expect(page.locator('picker-row h2')).toHaveText(['Voltwerk Kundendienst']);
  };
  await searchFor('voltw');
  // Counted once the first search has narrowed the list, so that its request is included. Clearing
  // the field must then bring back the full list without another request.
  const requests = await backend.count('getEmobilityServicePartners');
  await search.clear();
  await expect(page.getByRole('heading', { name: 'Albers & Söhne' })).toBeVisible();
  expect(await backend.count('getEmobilityServicePartners')).toBe(requests);
  await searchFor('Voltwerk');
  expect(await app.barriers()).toEqual([]);
  await page.getByRole('button', { name: 'Voltwerk' }).click();

  await button(app.current, 'Daten prüfen').click();
  const modal = modalOf(page, 'Daten validieren');
  // Edited in the dialog and not in the form: the new number must reach both houseNumber and the
  // composed address that is posted.
  await fill(modal, { 'Hausnr.': '7b' });
  expect(await app.barriers()).toEqual([]);
  expect(await backend.count('addEmobilityLocation')).toBe(0);
  await button(modal, 'Standort anlegen').click();
  await expect(app.toast).toContainText('Der Standort wurde hinzugefügt.');
  await expect(app.current.getByRole('heading', { name: 'Zoo Nordtor' })).toBeVisible();
  // Fields that are not named here may have any value, but the array must have exactly this
  // length, so a second post would fail the test.
  expect(added).toMatchObject([
    {
      address: expect.stringContaining(' 7b, '),
      houseNumber: '7b',
      country: 'DE',
      countryId: '48',
      servicePartnerId: '13',
    },
  ]);
  expect(assigned).toMatchObject([{ 'tariffZones[0]': '2', 'tariffZones[1]': '12' }]);

  // The form must be gone from the page, and going back from the new location must lead to the
  // list.
  await expect(page.locator('location-add')).toHaveCount(0);
  await button(app.current, 'Zurück').click();
  await expect(app.title('Meine Standorte')).toBeVisible();
});

test('a new location waits for its tariff, which nobody gives up by accident', async ({
  app,
  backend,
  page,
}) => {
  const [waiting, question] = [page.locator('ion-loading'), page.getByRole('alertdialog')];
  const assignment = 'changeEmobilityTariffzoneByLocationId';
  const failure = 'Der Standort wurde hinzugefügt, aber der Tarif konnte nicht zugewiesen werden.';
  // Types the address and the coordinates by hand, because the map is refused in this test. The
  // name differs in each step, so that the heading of the details shows which location was saved.
  const save = async (name: string) => {
    await act(app, 'Standort anlegen');
    const address = { Straße: 'Am Markt', Hausnummer: '3', Postleitzahl: '04109', Ort: 'Leipzig' };
    const place = { ...address, Breitengrad: '51.34', Längengrad: '12.37' };
    await fill(app.current, { 'Name des Standorts': name, 'Name des Betreibers': 'Zoo AG', ...place });
    await app.current.getByLabel('Land').selectOption('Deutschland');
    await button(app.current, 'Tarif auswählen').click();
    await page.getByRole('button', { name: 'Normalladen' }).click();
    await review(app, page, 'Standort anlegen');
  };
  const leaveDetails = async (name: string) => {
    await expect(app.current.getByRole('heading', { name })).toBeVisible();
    await button(app.current, 'Zurück').click();
  };
  await refuseMaps(page);
  await app.open(edition, '', asPartner);

  await test.step('slow', async () => {
    const letCome = await app.holdResponse(assignment);
    // Waiting starts before saving, so the request cannot slip by. Once it is sent and its
    // response held, neither going back nor Escape may end the waiting or show the details early.
    const sent = page.waitForRequest(`**/${assignment}*`);
    await save('Nordtor');
    await sent;
    await page.goBack();
    await page.keyboard.press('Escape');
    await expect(waiting).toBeVisible();
    await expect(page.locator('location-details-overview')).toHaveCount(0);
    letCome();
    await leaveDetails('Nordtor');
  });

  // Stays in force for both of the following steps, until the last one resets it before its second
  // try.
  await backend.set(assignment, { body: '{"success":false}' });
  await test.step('refused', async () => {
    await save('Südtor');
    await expect(question).toContainText(failure);
    await expect(waiting).toHaveCount(0);
    // Escape in the question gives up the tariff but not the location, whose details open next.
    await page.keyboard.press('Escape');
    await leaveDetails('Südtor');
  });

  await test.step('refused, with a second try', async () => {
    await save('Westtor');
    await expect(question).toContainText(failure);
    // A click beside the question must not close it, as its button is needed two lines further on.
    await page.mouse.click(20, 20);
    await backend.reset(assignment);
    await button(question, 'Erneut versuchen').click();
    await leaveDetails('Westtor');
    // One assignment for Nordtor, one for Südtor and two for Westtor, the refused one and the
    // second try, make 4.
    expect(await backend.count(assignment)).toBe(4);
  });
});

test('without the map a location is typed, and made once although a response is lost', async ({
  app,
  page,
  backend,
}) => {
  const added = posted(page, 'addEmobilityLocation');
  await refuseMaps(page);
  await app.open(edition, '#/location/manage/new', asPartner);
  // The house number is left out on purpose, to see it focused after the first attempt. The
  // latitude has a decimal comma, and the recorded form must contain 47.8 for the typed 47,8.
  await fill(app.current, {
    'Name des Standorts': 'Hof',
    'Name des Betreibers': 'Gruber KG',
    Straße: 'Am Markt',
    Postleitzahl: '5020',
    Ort: 'Salzburg',
    Breitengrad: '47,8',
    Längengrad: '13.04',
  });
  await app.current.getByLabel('Land').selectOption('Österreich');
  await button(app.current, 'Daten prüfen').press('Enter');
  await expect(app.current.getByLabel('Hausnummer')).toBeFocused();
  expect(await app.barriers()).toEqual([]);
  await fill(app.current, { Hausnummer: '3' });
  await button(app.current, 'Tarif auswählen').click();
  await page.getByRole('button', { name: 'Normalladen' }).click();

  await button(app.current, 'Daten prüfen').click();
  // What is corrected in the dialog must return to the form even when the dialog is closed without
  // saving.
  await fill(modalOf(page, 'Daten validieren'), { Straße: 'Alter Markt' });
  await button(modalOf(page, 'Daten validieren'), 'Schließen').click();
  await expect(app.current.getByLabel('Straße')).toHaveValue('Alter Markt');

  // The app cannot know whether this location was stored. The next save, under another name, must
  // not post addEmobilityLocation again: the recorder has one entry at the end.
  await app.loseResponse('addEmobilityLocation');
  await review(app, page, 'Standort anlegen');
  await expect(app.toast).toContainText('nicht bestätigt');

  // Fails one time only, so the second try succeeds and the assignment is counted twice in all.
  await backend.set('changeEmobilityTariffzoneByLocationId', { status: 500, times: 1 });
  await fill(app.current, { 'Name des Standorts': 'Innenhof' });
  await review(app, page, 'Standort anlegen');
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('aber der Tarif wurde nicht bestätigt');
  await button(question, 'Erneut versuchen').click();
  await expect(app.current.getByRole('heading', { name: 'Innenhof' })).toBeVisible();
  expect(await backend.count('changeEmobilityTariffzoneByLocationId')).toBe(2);
  expect(added).toMatchObject([
    { address: 'Alter Markt 3, 5020 Salzburg, Österreich', country: 'AT', latitude: '47.8' },
  ]);
});

test('editing a location changes only what was edited, and so does a change of its tariff', async ({
  app,
  backend,
  page,
}) => {
  const changes = posted(page, 'changeEmobilityLocationDataById');
  await app.open(edition, `#/location/details/${hotel}`, asPartner);
  const place = app.current.locator('.place p').first();
  const before = await place.innerText();
  await act(app, 'Stammdaten bearbeiten');
  await fill(app.current, { 'Name des Standorts': 'Hotel Domblick' });
  expect(await app.barriers()).toEqual([]);

  // A typed text would be stored with the street and the coordinates of the place before it.
  await fill(app.current, { 'Adresse des Standorts': 'Köln' });
  await button(app.current, 'Daten prüfen').click({ force: true });
  await expect(app.current.getByText('Bitte wählen Sie einen Vorschlag')).toBeVisible();
  // Leaving the form drops the typed town. The form is then opened afresh, so that the name is the
  // one thing edited when it is saved.
  await button(app.current, 'Zurück').click();
  await act(app, 'Stammdaten bearbeiten');
  await fill(app.current, { 'Name des Standorts': 'Hotel Domblick' });
  // The order matters: the change must have been sent before the details are made to fail, and its
  // response is let through only afterwards. That way the saving succeeds and just the reload of
  // the details fails.
  const letCome = await app.holdResponse('changeEmobilityLocationDataById');
  await review(app, page, 'Standort aktualisieren');
  await expect.poll(() => changes).toHaveLength(1);
  await backend.set('getEmobilityLocationsDataDetails', { status: 500 });
  letCome();
  await expect(app.current).toContainText('konnten nicht aktualisiert werden');
  await backend.reset('getEmobilityLocationsDataDetails');
  await act(app, 'Stammdaten bearbeiten');
  await expect(app.current.getByLabel('Name des Standorts')).toHaveValue('Hotel Domblick');
  await button(app.current, 'Zurück').click();
  await expect(app.current.getByRole('heading', { name: 'Hotel Domblick' })).toBeVisible();
  // The text was read with innerText before the edit, so it has to be compared in the same way;
  // textContent can differ in whitespace and hidden parts.
  await expect(place).toHaveText(before, { useInnerText: true });
  // The directions were not touched, yet they belong to the form that is sent and must keep their
  // value. The single entry also shows that the abandoned edit sent nothing.
  expect(changes).toMatchObject([{ directions: 'Im Hof, links von der Einfahrt' }]);
  await expect(page.locator('location-add')).toHaveCount(0);
  await expect(page.locator('location-details-overview')).toHaveCount(1);

  await act(app, 'Tarif ändern');
  await page.getByRole('button', { name: /Tarif auswählen ?: Schnellladen/ }).click();
  await expect(app.toast).toContainText('Der Tarif wurde geändert.');
  await expect(app.current.locator('tariff-block')).toContainText(/Schnellladen - .*Ad-Hoc Normalladen/);
});

test('editing a location leaves alone what a colleague changes while the form is open', async ({
  app,
  backend,
  context,
  page,
}) => {
  await app.open(edition, `#/location/details/${hotel}`, asPartner);
  await act(app, 'Stammdaten bearbeiten');
  // This form has to be open before the colleague saves, so that it still holds the old name when
  // it is saved later.
  await fill(app.current, { 'Optionale Anfahrtsbeschreibung': 'Durch das Tor' });

  // A page of the same context shares cookies and local storage with the first one, and open is
  // given no user here.
  const elsewhere = await context.newPage();
  const colleague = new App(elsewhere, backend);
  await colleague.open(edition, `#/location/details/${hotel}`);
  await act(colleague, 'Stammdaten bearbeiten');
  await fill(colleague.current, { 'Name des Standorts': 'Hotel Domblick' });
  await review(colleague, elsewhere, 'Standort aktualisieren');
  await expect(colleague.toast).toContainText('Der Standort wurde aktualisiert.');

  // A tab behind another draws next to nothing.
  await page.bringToFront();
  await review(app, page, 'Standort aktualisieren');
  // Both edits must survive: the colleague's name and, further down, the directions typed here.
  await expect(app.current.getByRole('heading', { name: 'Hotel Domblick' })).toBeVisible();
  await act(app, 'Stammdaten bearbeiten');
  await expect(app.current.getByLabel('Optionale Anfahrtsbeschreibung')).toHaveValue('Durch das Tor');
});

test('another ad hoc tariff leaves alone the ordinary one that is still being changed', async ({
  app,
  page,
}) => {
  await app.open(edition, `#/location/details/${hotel}`, asPartner);
  // Keeps the first change pending while the second one is made. If the second were built from the
  // tariffs on the page, it could bring back the old ordinary tariff; the block must end up with
  // both new ones.
  const letGo = await app.holdRequest('changeEmobilityTariffzoneByLocationId');
  await act(app, 'Tarif ändern');
  await page.getByRole('button', { name: /Tarif auswählen ?: Schnellladen/ }).click();
  await expect(page.locator('ion-loading')).toBeVisible();
  await page.goBack();
  await expect(page.locator('ion-loading')).toBeHidden();
  await button(app.current, 'Ad-Hoc-Tarif auswählen').click();
  await page.getByRole('button', { name: 'Ad-Hoc Schnellladen' }).click();
  await expect(page.locator('ion-loading')).toBeVisible();
  letGo();
  await expect(app.current.locator('tariff-block')).toContainText(/Schnellladen - .*Ad-Hoc Schnellladen/);
});

test('a station and its controller are paired, after a wrong PIN and a failed pairing', async ({
  app,
  page,
  backend,
}) => {
  const devices = posted(page, 'addEmobilityAssets');
  await app.open(edition, `#/location/details/${hotel}`, asPartner);
  await act(app, 'Ladesäule hinzufügen');
  await expect(page.getByRole('button', { name: 'Neue Ladesäule' })).toBeVisible();
  expect(await app.barriers()).toEqual([]);
  await page.getByRole('button', { name: 'Neue Ladesäule' }).click();
  // The \s also matches a no-break space, which number formatting may put before the euro sign.
  // The price per unit must keep its three decimals.
  await expect(app.current.locator('product-card').last()).toContainText(/Monatlich:\s*12,50\s€.*0,125\s€/);
  expect(await app.barriers()).toEqual([]);
  await app.current.getByRole('button', { name: 'Betrieb Plus' }).click();
  await expect(page.getByText('1. Leistung')).toBeVisible();
  expect(await app.barriers()).toEqual([]);
  await button(modalOf(page, 'Nutzungsbedingungen'), 'Ja').click();
  await app.current.getByLabel('Hersteller').selectOption('Korvelin');

  await addDevice(app, '123456SW', '00001', 'AAAA');
  await expect(page.getByText('Die PIN passt nicht zu diesem Gerät.')).toBeVisible();
  await page.getByRole('button', { name: 'Zurück zum Formular' }).click();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  expect(await app.barriers()).toEqual([]);
  await addDevice(app, '123456SW', '00001');
  await expect(page.getByRole('button', { name: 'Bestehendes Steuergerät nutzen' })).toBeDisabled();
  expect(await app.barriers()).toEqual([]);
  await page.getByRole('button', { name: 'Neues Steuergerät hinzufügen' }).click();
  await expect(app.current.getByRole('heading', { name: 'Steuergerät', exact: true })).toBeVisible();

  // Lets the pairing fail once, after the controller itself has been added. The second try must
  // repeat the pairing alone.
  await backend.set('changeEmobilityControllerByStationId', { status: 500, times: 1 });
  await addDevice(app, '700SG', '00002');
  await expect(app.current.getByText('aber noch keinem Steuergerät zugeordnet')).toBeVisible();
  expect(await app.barriers()).toEqual([]);
  await button(app.current, 'Erneut versuchen').click();
  await page.getByRole('button', { name: 'Zurück zum Standort' }).click();
  await expect(app.title('Standort-Details')).toBeVisible();
  // Three posts: the station with the wrong PIN, the station with the right one, and the
  // controller, which has no product of its own. A fourth would mean that the second try had added
  // the controller again.
  expect(devices.map(({ productCode }) => productCode)).toEqual(['BETRIEB-PLUS', 'BETRIEB-PLUS', '']);
});

test('whichever half of a pair comes first, the other needs no product, also after a reload', async ({
  app,
  page,
}) => {
  const devices = posted(page, 'addEmobilityAssets');
  const products = app.current.locator('product-selection');
  // Adds the missing half of a pair. The restart comes before anything is typed, so the page must
  // find out by itself which half is due and that no product is to be chosen.
  const addOther = async (heading: string, material: string, serial: string) => {
    await expect(app.current.getByRole('heading', { name: heading, exact: true })).toBeVisible();
    await app.restart();
    await expect(app.current.getByRole('heading', { name: heading, exact: true })).toBeVisible();
    await expect(products).toHaveCount(0);
    expect(await app.barriers()).toEqual([]);
    await addDevice(app, material, serial);
    await page.getByRole('button', { name: 'Zurück zum Standort' }).click();
    await expect(app.title('Standort-Details')).toBeVisible();
  };
  await app.open(edition, `#/location/details/${hotel}`, asPartner);
  await button(app.current, 'Aktionen: DE*VEL*E70003').click();
  await button(page.locator('ion-popover'), 'Steuergerät zuordnen').click();
  await button(page.locator('ion-modal'), 'Neues Steuergerät hinzufügen').click();
  await addOther('Steuergerät', '700SG', '00011');
  await expect(app.current.getByText('Stationen ohne Steuergerät')).toBeHidden();

  await act(app, 'Ladesäule hinzufügen');
  await chooseProduct(app, page, 'Neue Ladesäule', 'Betrieb Basis');
  await app.current.getByLabel('Hersteller').selectOption('Korvelin');
  await addDevice(app, '700SG', '00012');
  await button(page.locator('ion-modal'), 'Ladestation hinzufügen').click();
  await addOther('Ladestation', '123456SW', '00013');
  // The first entry completes a station that already exists, so it has no product. Of the new
  // pair, the device added first has the product and the accepted terms, and the station that
  // follows has neither.
  expect(devices.map(({ productCode, acceptProductAgb }) => [productCode, acceptProductAgb])).toEqual([
    ['', ''],
    ['BETRIEB-BASIS', 'true'],
    ['', ''],
  ]);
});

test('opened by its link, the page for devices finds its products itself', async ({ app, page }) => {
  const retrofits = posted(page, 'activateProduct');
  await app.open(edition, `#/location/add-assets/${hotel}`, asPartner);
  await expect(page.getByRole('button', { name: 'Vorhandene Ladesäule' })).toBeVisible();
  await expect(app.current.locator('ion-spinner')).toHaveCount(0);
  await chooseProduct(app, page, 'Vorhandene Ladesäule', 'Weiter');
  await app.current.getByLabel('Hersteller').selectOption('Korvelin');
  await fill(app.current, { 'Material-Nummer': '5402718SW', Seriennummer: '9' });
  await addDevice(app, '123456SW', '00003');
  await page.getByRole('button', { name: 'Zurück zum Standort' }).click();
  expect(retrofits).toMatchObject([{ productCode: 'KVR-NACHRUESTUNG', serialNumberRetrofitKit: '9' }]);
  // Opened by its link, the page has no details page behind it, so the way back ends at the list
  // and not at the details as in the tests above.
  await expect(app.title('Meine Standorte')).toBeVisible();

  await page.goto(`/#/location/add-assets/${hotel}`);
  await chooseProduct(app, page, 'Neue Ladesäule', 'Betrieb Basis');
  await app.current.getByLabel('Hersteller').selectOption('Nordvolta');
  const model = app.current.getByLabel('Model');
  // Leaves out hidden options such as a placeholder, then expects just the models of the chosen
  // manufacturer, in this order.
  await expect(model.locator('option:not([hidden])')).toHaveText(['Sprint 50', 'Sprint 150 Twin']);
  await model.selectOption('Sprint 50');
  await fill(app.current, { 'ChargeBox Identity': 'NV-4711' });
  expect(await app.barriers()).toEqual([]);
  await button(app.current, 'Hinzufügen').click();
  await expect(app.toast).toContainText('Die Ladestation wurde hinzugefügt.');
});

test('a device whose response is lost is not said to have failed', async ({ app, page }) => {
  await app.open(edition, `#/location/add-assets/${hotel}`, asPartner);
  await chooseProduct(app, page, 'Neue Ladesäule', 'Betrieb Basis');
  await app.current.getByLabel('Hersteller').selectOption('Korvelin');
  await app.loseResponse('addEmobilityAssets');
  await addDevice(app, '123456SWMA', '00005');
  await expect(page.locator('ion-modal')).toContainText('Möglicherweise wurde das Gerät trotzdem angelegt.');
  await button(page.locator('ion-modal'), 'Zurück zum Formular').click();
  // The form is sent again without being filled in again. The answer that the device is already
  // registered proves that the first attempt did reach the backend.
  await button(app.current, 'Hinzufügen').click();
  await expect(page.getByText('Dieses Gerät ist schon registriert.')).toBeVisible();
});

test("an employee's home charger gets one location, however often its PIN is mistyped", async ({
  app,
  page,
  backend,
}) => {
  const devices = posted(page, 'addEmobilityAssets');
  await app.open(edition, '', asPartner);
  await act(app, 'Homecharger anlegen');
  await fill(app.current, { 'Name des Standorts': 'Wallbox Reuter', 'Name des Betreibers': 'Hoogland' });
  await button(app.current, 'Aktuelle Position ermitteln').click();
  await expect(app.current.getByLabel('Adresse des Standorts')).toHaveValue(/Leipzig/);
  await button(app.current, 'Auswählen').click();
  const picker = modalOf(page, 'Arbeitnehmer auswählen');
  // Counting starts at 0, so this is the third employee. Opening the picker again must show the
  // same choice, and cancelling must close it.
  await picker.getByRole('radio').nth(2).check();
  expect(await app.barriers()).toEqual([]);
  await button(picker, 'Auswählen').click();
  await button(app.current, 'Ändern').click();
  await expect(picker.getByRole('radio').nth(2)).toBeChecked();
  await button(picker, 'Abbrechen').click();
  await expect(picker).toHaveCount(0);
  expect(await app.barriers()).toEqual([]);

  await review(app, page, 'Homecharger anlegen');
  await chooseProduct(app, page, 'Neue Ladesäule', 'Betrieb Basis');
  // The wrong PIN is found when the location already exists. The message has to say so, and the
  // next attempt must add the device to that location and not create another.
  await addDevice(app, '123456SW', '00004', '1234');
  await expect(app.current.getByRole('alert')).toContainText('Der Standort ist angelegt');
  await expect(app.current.getByRole('alert')).toContainText('Die PIN passt nicht');
  expect(await app.barriers()).toEqual([]);
  await addDevice(app, '123456SW', '00004');
  await expect(app.title('Meine Standorte')).toBeVisible();
  await expect(app.current.getByRole('button', { name: 'Wallbox Reuter' })).toBeVisible();
  expect(await backend.count('addEmobilityLocation')).toBe(1);
  // Index 1 is the second attempt, the one with the right PIN; index 0 is the refused one. The
  // pattern asks for eight word characters and a hyphen, the way a UUID begins.
  expect(devices[1]).toMatchObject({ homeCharger: 'true', uuidEmployee: expect.stringMatching(/^\w{8}-/) });
});
