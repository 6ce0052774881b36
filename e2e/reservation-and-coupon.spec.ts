/*
 * Drives the app in a browser through reserving a charging point and through the coupon that a
 * start brings. The tests bend single backend operations with backend.set and move the server's
 * time on with backend.pass, then read the outcome from the screen. Reservations come first:
 * failing and succeeding, with a card and with the app's key, and without a way to pay. The coupon
 * test needs more than the screen, so scan decodes the drawn picture and the result is compared
 * with the code the server issued.
 */
import type { Locator } from '@playwright/test';
import { examples } from '../demo/stations.ts';
import { expect, test } from './app.ts';

const location = '#/location/details/DE/QUI/1';
const reservable = { quillon: { reservableIsEnabled: true } };

/** What the reader of the app's own scanner makes of something on screen. */
async function scan(element: Locator): Promise<string> {
  const image = [...(await element.screenshot())];
  // The scanner gets a page of its own in the same context, so its script and markup never touch
  // the app under test.
  const scanner = await element.page().context().newPage();
  await scanner.setContent('<div id="reader"></div>');
  await scanner.addScriptTag({ path: 'node_modules/html5-qrcode/html5-qrcode.min.js' });
  // The bytes travel as literals inside the script text. scanFile rejects when it finds no code,
  // so an unreadable picture fails the test here.
  const code = await scanner.evaluate<string>(
    `new Html5Qrcode('reader').scanFile(new File([new Uint8Array([${image.join()}])], 'code.png'), false)`,
  );
  await scanner.close();
  return code;
}

test('a reservation holds the charging point for its key, and runs out', async ({ app, backend, page }) => {
  // Five minutes before New Year, so that a validity of ten minutes crosses the year: 23:55
  // becomes 01.01.2032 00:05 in the last message below.
  await page.clock.setFixedTime('2031-12-31T23:55:00');
  await app.open('quillon', location, { user: 'fahrer', fields: reservable });
  const card = app.current.locator('evse-card').first();
  await card.getByRole('button', { name: 'Reservieren' }).click();
  const modal = page.locator('reservation-overview');
  const reserve = modal.getByRole('button', { name: 'Reservierung starten' });
  await expect(reserve).toBeDisabled();
  expect(await app.barriers()).toEqual([]);
  await modal.getByLabel('Zugriffsschlüssel').selectOption({ label: 'Ladekarte' });

  const alert = page.getByRole('alertdialog');
  // Fails once only. That is why the first and the last row can both leave the reservation
  // operation alone and still end differently.
  await backend.set('createEmobilityAppAuthenticator', { status: 502, times: 1 });
  for (const [failure, told] of [
    // Without the app's key nothing is sent.
    [{}, 'Reservierung nicht erfolgreich'],
    [{ body: '{"success":false}' }, 'Reservierung nicht erfolgreich'],
    [{ status: 502 }, 'Reservierung nicht bestätigt'],
    [{}, 'Diese Reservierung ist gültig bis 01.01.2032 00:05'],
  ] as const) {
    // Each round replaces the answer of the round before; the empty object brings back the normal
    // one.
    await backend.set('startEmobilityReservation', failure);
    await reserve.click();
    await expect(alert).toContainText(told);
    await alert.getByRole('button', { name: 'OK' }).click();
    // The first two rows expect the same words, so an alert left over from one round would satisfy
    // the next.
    await expect(alert).toBeHidden();
  }
  await expect(modal).toBeHidden();

  // The app starts with its own key, not with the card.
  await app.current.locator('evse-card', { hasText: 'Reserviert' }).getByText('Auswählen').click();
  const start = app.current.getByRole('button', { name: 'Kostenpflichtig starten' });
  await start.click();
  await expect(app.toast).toContainText('für einen anderen Zugangsschlüssel reserviert');
  // The page's clock still stands at 23:55, so what frees the charging point here is the server's
  // time.
  await backend.pass(10);
  await start.click();
  // The start may still be under way or already through; either proves that it was admitted.
  await expect(app.current).toContainText(/Vorgang starten|Ladevorgang läuft/);
});

test('whoever has reserved with the app’s key starts with it', async ({ app, backend, page }) => {
  await app.open('quillon', location, { user: 'fahrer', fields: reservable });
  const card = app.current.locator('evse-card').first();
  await card.getByRole('button', { name: 'Reservieren' }).click();
  await page.getByLabel('Zugriffsschlüssel').selectOption({ label: 'Lade-App' });
  await page.getByRole('button', { name: 'Reservierung starten' }).click();
  await page.getByRole('alertdialog', { name: 'Reservierung erfolgreich' }).getByRole('button').click();

  await app.current.locator('evse-card', { hasText: 'Reserviert' }).getByText('Auswählen').click();
  await app.current.getByRole('button', { name: 'Kostenpflichtig starten' }).click();
  await expect(app.title('Vorgang starten')).toBeVisible();
  await backend.pass(1);
  await expect(app.current).toContainText('Ladevorgang läuft');
});

test('nobody reserves without a way to pay, and a failed check is no verdict', async ({
  app,
  backend,
  page,
}) => {
  await app.open('quillon', '#/account/authenticators', { user: 'ohnezahlung', fields: reservable });
  // These keys are kept, but nobody reserves with old ones.
  await expect(app.current.getByRole('listitem').first()).toBeVisible();
  await app.goTo(location);
  const modal = page.locator('reservation-overview');
  for (const check of ['hasValidDefaultPayment', 'getAuthenticators']) {
    await backend.set(check, { offline: true });
    await app.current.getByRole('button', { name: 'Reservieren' }).first().click();
    // With the check unanswered the modal must report a loading error. The verdict about the means
    // of payment may come only after the reset and a retry.
    await expect(modal).toContainText('Die Daten konnten nicht geladen werden.');
    await backend.reset(check);
    await modal.getByRole('button', { name: 'Erneut versuchen' }).click();
    await expect(modal).toContainText('Sie haben aktuell kein gültiges Zahlungsmittel hinterlegt.');
    await expect(modal.getByRole('button', { name: 'Reservierung starten' })).toBeHidden();
    await page.goBack();
    await expect(modal).toBeHidden();
  }
});

test('a start brings a coupon that a scanner reads, also after a restart', async ({ app, backend, page }) => {
  const body = '<h2>Ihr Kaffee</h2><p>Im Café am Markt.</p><iframe></iframe>';
  const qrcodePromotion = { title: 'Ladepause', url: `${backend.root}/promotion`, body };
  await app.open('quillon', `#/evse/${examples.free}`, {
    user: 'fahrer',
    fields: { quillon: { qrcodePromotion } },
  });
  // Waiting begins before the click, or a quick response would be missed.
  const issued = page.waitForResponse(/promotion\/\?action=qr/);
  await app.current.getByRole('button', { name: 'Kostenpflichtig starten' }).click();
  await expect(app.title('Vorgang starten')).toBeVisible();
  await backend.pass(1);
  const response = await issued;
  expect(await response.request().allHeaders()).not.toHaveProperty('authorization');
  const { code } = (await response.json()) as { code: string };

  const coupon = page.locator('qr-coupon');
  await expect(coupon.getByRole('heading', { name: 'Ihr Kaffee' })).toBeVisible();
  // The heading above proves that the body was rendered, so a count of zero means that the iframe
  // alone was dropped.
  await expect(coupon.locator('iframe')).toHaveCount(0);
  expect(await scan(coupon.getByRole('img', { name: 'QR-Code' }))).toBe(code);
  expect(await app.barriers()).toEqual([]);

  await page.reload();
  await app.current.getByRole('button', { name: 'Gutschein anzeigen' }).click();
  // The picture's name contains the code, which shows that the restart brought back the same
  // coupon and not a newly issued one.
  await expect(coupon.getByRole('img', { name: code })).toBeVisible();
});
