/*
 * Browser tests for the pages of a location and of its charging points, and for the forms that
 * report a fault or send feedback. A test prepares the answers of `backend`, opens an edition at a
 * hash link through `app`, acts on the page in `app.current`, and then reads texts, toasts, the
 * address or the requests that went out. What `backend.set` puts in place has to be there before
 * the click or load that it is meant for, so the order of these lines is part of what is tested.
 * Two tables further down produce a test for each of their rows.
 */
import { examples } from '../demo/stations.ts';
import { expect, test } from './app.ts';

// The fault report asks for locations near this position. Its test matches this latitude in the
// request, so the two have to change together.
test.use({ geolocation: { latitude: 51.3385, longitude: 12.3676 } });

test('a driver finds the free plug, its price and the way on to charging, and comes back to what is true then', async ({
  app,
  backend,
  page,
}) => {
  // Set before the page opens, so that plug 1 is occupied from the first load on and plug 2 is the
  // free one.
  await backend.setStatus('DE*QUI*E10*1', 'CHARGING');
  await app.open('quillon', '#/location/details/DE/QUI/10', {
    user: 'fahrer',
    fields: { quillon: { reservableIsEnabled: true } },
  });
  const cards = app.current.locator('evse-card');
  // A list of patterns demands exactly as many cards, in this order, so the free plug has to come
  // before the occupied one although its number is higher. The `s` flag lets `.*` run across line
  // breaks.
  await expect(cards).toContainText([
    /DE\*QUI\*E10\*2.*CCS Typ2\s*max. 150 kW\s*Verfügbar.*59,00\sct\/kWh/s,
    /DE\*QUI\*E10\*1.*CCS Typ2\s*max. 150 kW\s*Aktiver Ladevorgang/s,
  ]);
  // One free plug is enough for the whole location to count as available.
  await expect(app.current.locator('.head .status')).toHaveText('Verfügbar');
  // Both have the same tariff.
  await expect(cards.getByText('59,00')).toHaveCount(2);
  // This reads the counter once and does not retry, so it has to come after both prices are
  // visible. Two cards with one tariff must cost one request, not two.
  expect(await backend.count('getEmobilityTariffByChargePointId')).toBe(1);
  await expect(cards.getByRole('button', { name: 'Reservieren' })).toHaveCount(1);
  expect(await app.barriers()).toEqual([]);

  await app.current.getByRole('button', { name: 'Auswählen DE*QUI*E10*2' }).click();
  await expect(page).toHaveURL(/#\/evse\/DE\*QUI\*E10\*2$/);
  await expect(app.title('Jetzt laden')).toBeVisible();
  // The status changes while the charging page is in front. On the way back the details have to
  // fetch it again: plug 2 is now faulty, and the head falls back to the state of plug 1, which is
  // still charging.
  await backend.setStatus('DE*QUI*E10*2', 'FAULTED');
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await expect(app.current.locator('.head .status')).toHaveText('Aktiver Ladevorgang');
  await expect(cards.filter({ hasText: 'E10*2' })).toContainText('Fehlerhaft');

  // The test came in by a link and did not open the list itself, yet this is where going back has
  // to end. The `$` in the pattern rules out the address of the details, which begins in the same
  // way.
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await expect(page).toHaveURL(/#\/location$/);
});

test('an employee goes on to a start without a price', async ({ app, backend }) => {
  await app.open('velmara', '#/location/details/DE/QUI/1', { user: 'arbeitnehmer' });
  await app.current.getByRole('button', { name: `Auswählen ${examples.free}` }).click();
  await expect(app.current.getByRole('button', { name: 'Ladevorgang starten' })).toBeVisible();
  // Checked once the start button is there. Before that, the absence of a call would prove
  // nothing.
  expect(await backend.calls()).not.toContain('getEmobilityTariffByChargePointId');
});

test('a star keeps a charging point among the favourites', async ({ app }) => {
  await app.open('quillon', '#/location/details/DE/QUI/2');
  const card = app.current.locator('evse-card').filter({ hasText: examples.cardOnly });
  await expect(card).toContainText('RFID-Karte');
  // Without `exact`, the text would be searched as a part of longer texts and regardless of case,
  // so other words that contain it would match as well.
  await expect(card.getByText('App', { exact: true })).toBeHidden();
  const star = card.getByRole('button', { name: 'Favorit' });
  await star.click();
  await expect(app.toast).toContainText('Ladepunkt erfolgreich zu den Favoriten hinzugefügt.');
  // The toast above is awaited first, since a restart during the request could cut it off.
  // Locators are looked up anew at each use, so `star` also finds the button after the restart.
  await app.restart();
  await expect(star).toHaveAttribute('aria-pressed', 'true');
});

// An id that is no number and a number that no location has must lead to the same verdict. The
// link is part of the test’s title, and titles have to differ within a file.
for (const [link, verdict] of [
  ['#/location/details/DE/QUI/none', 'Es konnte kein Standort mit dieser ID gefunden werden.'],
  ['#/location/details/DE/QUI/999999', 'Es konnte kein Standort mit dieser ID gefunden werden.'],
  ['#/evse/DE*QUI*E999999*1', 'Es konnte kein Ladepunkt mit dieser ID gefunden werden.'],
]) {
  test(`${link} leads nowhere, and no further try would help`, async ({ app }) => {
    await app.open('quillon', link);
    await expect(app.current.getByText(verdict)).toBeVisible();
    // Something that is not there yet counts as hidden too, so these two checks mean something
    // only after the verdict has appeared.
    await expect(app.current.getByRole('button', { name: 'Erneut versuchen' })).toBeHidden();
    await expect(app.toast).toBeHidden();
  });
}

test('a location that can’t be loaded says so, and goes when the server knows it no more', async ({
  app,
  backend,
}) => {
  // No `times` here, so the operation keeps failing, however often the app asks, until the reset
  // below.
  await backend.set('getEmobilityLocationsDataDetails', { status: 500 });
  await app.open('quillon', '#/location/details/DE/QUI/1');
  await expect(app.current).toContainText('Leider ist ein Fehler beim Abruf der Standortdaten aufgetreten.');
  await expect(app.current.getByRole('button', { name: 'Aktionen' })).toBeDisabled();
  await backend.reset('getEmobilityLocationsDataDetails');
  await app.current.getByRole('button', { name: 'Erneut versuchen' }).click();
  await app.current
    .getByRole('button', { name: /Auswählen/ })
    .first()
    .click();
  await expect(app.title('Jetzt laden')).toBeVisible();
  await expect(app.current).toContainText('Oder melden Sie sich an');
  // The server knows it no more, but the cache does.
  await backend.set('getEmobilityLocationsDataDetails', { body: '{"success":true,"data":[]}' });
  // Success with an empty list is a definite answer, unlike the status 500 above, so it has to win
  // over the copy that the cache still holds. The heading from that copy must disappear as well.
  await app.current.getByRole('button', { name: 'Zurück' }).click();
  await expect(app.current).toContainText('Es konnte kein Standort mit dieser ID gefunden werden.');
  await expect(app.current.getByRole('heading', { name: 'Ladestraße 1' })).toBeHidden();
});

for (const [edition, actions] of [
  ['quillon', ['Navigation starten', 'Störung melden']],
  ['merowatt-b2b', ['Störung melden']],
  [
    'standortpartner-tavek',
    ['Störung melden', 'Ladesäule hinzufügen', 'Tarif ändern', 'Stammdaten bearbeiten'],
  ],
] as const) {
  test(`${edition} offers what its users may do with a location`, async ({ app }) => {
    await app.open(edition, '#/location/details/DE/QUI/1', edition === 'quillon' ? {} : { user: 'standort' });
    await app.current.getByRole('button', { name: 'Aktionen' }).click();
    // A list of texts is compared in number and order, so an action that is missing, added or
    // moved makes this fail.
    await expect(app.current.locator('floating-actions dialog button')).toHaveText([...actions, '']);
    expect(await app.barriers()).toEqual([]);
  });
}

test('a report of a fault names the charging point, and a refused one keeps what was typed', async ({
  app,
  backend,
  page,
}) => {
  await app.open('quillon', '#/feedback');
  // The wait starts before the click, because a request that is already on its way would be
  // missed.
  const nearby = page.waitForRequest(/getEmobilityLocationsDataDetails.*latitude=51.3385/);
  await app.current.getByRole('button', { name: 'Störung melden' }).click();
  await nearby;
  const report = page.locator('ion-modal');
  const send = report.getByRole('button', { name: 'Störung melden' });
  await report.getByLabel('Ihre Mitteilung').fill('Der Stecker & das Kabel klemmen.');
  await expect(send).toBeDisabled();

  // `selectOption` takes no pattern, so the option is found by its text and then chosen by its
  // value. The end of the pattern keeps out house numbers such as 20.
  await report
    .getByLabel('Standort')
    .selectOption(await report.locator('option', { hasText: /Ladestraße 2\s*$/ }).getAttribute('value'));
  await report.getByLabel('Ladepunkt').selectOption('DE*QUI*E2*2');
  await expect(report.getByRole('link', { name: 'anrufen +49 800 5550103' })).toBeVisible();
  expect(await app.barriers()).toEqual([]);

  // Refused a single time, so that the second click reaches the usual answer.
  await backend.set('submitEmobilityError', {
    times: 1,
    body: '{"success":false,"messageLocalized":"Zu viel."}',
  });
  await send.click();
  await expect(app.toast).toContainText('Zu viel.');
  // Starts after the first refusal has been shown, so it catches the second request and not the
  // first.
  const sent = page.waitForRequest(/submitEmobilityError/);
  await send.click();
  const { searchParams } = new URL((await sent).url());
  // Nothing was typed again after the refusal, so this also proves that the form kept its content.
  // An ampersand that was not encoded would end the comment after “Der Stecker ” and add another
  // key. The plug chosen as `DE*QUI*E2*2` is sent as 22.
  expect(Object.fromEntries(searchParams)).toEqual({
    type: 'other',
    comment: 'Der Stecker & das Kabel klemmen.',
    locationId: '2',
    chargePointId: '22',
  });
  await expect(report).toBeHidden();
  await expect(app.toast).toContainText('Ihre Nachricht wurde übermittelt.');
});

test('faults of another network are told by telephone only', async ({ app, page }) => {
  await app.open('quillon', '#/location/details/DE/FLA/6');
  await app.current.getByRole('button', { name: 'Aktionen' }).click();
  await app.current.getByRole('button', { name: 'Störung melden' }).click();
  const report = page.locator('ion-modal');
  await expect(report.getByRole('link', { name: 'anrufen' })).toBeVisible();
  await expect(report.getByLabel('Ihre Mitteilung')).toBeHidden();
});

test('feedback is sent once it is complete, and stays when it could not be', async ({
  app,
  backend,
  context,
}) => {
  await app.open('velmara', '#/feedback');
  const [subject, message] = ['Betreff', 'Ihre Mitteilung'].map((name) => app.current.getByLabel(name));
  const send = app.current.getByRole('button', { name: 'Feedback absenden' });
  await subject.fill('Danke');
  // A field that was never touched does not complain yet. It has to be filled, emptied and left
  // before the hint can be expected.
  await message.fill('Ä');
  await message.clear();
  await subject.focus();
  await expect(app.current.getByText('Bitte füllen Sie dieses Feld aus.')).toBeVisible();
  await expect(send).toBeDisabled();
  await message.fill('Läuft.');
  // Two failures with different wordings: after a status 500 it is open whether the message
  // arrived, while offline the server was not reached at all. The text has to survive both.
  await backend.set('submitEmobilityFeedback', { times: 1, status: 500 });
  await send.click();
  await expect(app.toast).toContainText('nicht bestätigt');
  await context.setOffline(true);
  await send.click();
  await expect(app.toast).toContainText('nicht erreichbar');
  await context.setOffline(false);
  await expect(message).toHaveValue('Läuft.');
  await send.click();
  await expect(message).toHaveValue('');
  await expect(app.current.getByText('Bitte füllen Sie dieses Feld aus.')).toBeHidden();
});
