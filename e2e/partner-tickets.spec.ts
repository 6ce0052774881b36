/*
 * These tests follow tickets from the report of a fault to the solved card, then through paging,
 * sorting and the download, and end with the counts on the dashboard. Each test opens its own page
 * as the same demo user and scripts the backend's answers: a refusal, an error or a delay is set
 * for one endpoint just before the action that is to meet it. Answers limited to one time let the
 * repeated attempt succeed.
 */
import { readFile } from 'node:fs/promises';
import { expect, test } from './app.ts';
import { act, edition } from './partner.ts';

test('a report of a fault becomes a ticket, which the partner solves', async ({ app, backend, page }) => {
  await app.open(edition, '#/location/details/DE/VEL/60001', { user: 'standort' });
  await act(app, 'Störung melden');
  const report = page.locator('ion-modal');
  await report.getByLabel('Ihre Mitteilung').fill('Die Klappe klemmt.');
  await report.getByRole('button', { name: 'Störung melden' }).click();
  await expect(report).toBeHidden();

  await app.goTo('#/tickets');
  const newest = app.current.getByRole('article').first();
  await expect(newest).toContainText('Die Klappe klemmt.');
  await expect(newest).toContainText('Hotel Rheinblick');
  // The button on the card only asks. The confirmation is looked up on the page, not in the
  // ticket, and without an argument the newest ticket is meant.
  const solve = async (ticket = newest) => {
    await ticket.getByRole('button', { name: 'Ticket erledigt' }).click();
    await page.getByRole('button', { name: 'Ich bin sicher' }).click();
  };
  await backend.set('solveEmobilityTicket', { times: 1, body: '{"success":false}' });
  await solve();
  await expect(app.toast).toContainText('konnte leider nicht als erledigt markiert werden');
  await solve();
  await expect(app.toast).toContainText('Das Ticket wurde erfolgreich erledigt.');
  await expect(newest).toContainText('Behoben am');
  await expect(newest.getByRole('button')).toBeHidden();
  expect(await app.barriers()).toEqual([]);

  // While the list is still loading after one ticket, the next can be solved.
  await backend.set('getEmobilityTickets', { delay: 20_000 });
  // Ticket 0 is solved already and took two requests, the refused one and the repeated one. The
  // next two therefore bring the count to 2 + 1 = 3 and 2 + 2 = 4.
  for (const at of [1, 2]) {
    await solve(app.current.getByRole('article').nth(at));
    await expect.poll(() => backend.count('solveEmobilityTicket')).toBe(2 + at);
    // The list takes 20 seconds to answer here, so an overlay that waited for it would still block
    // the next ticket.
    await expect(page.locator('ion-loading')).toHaveCount(0);
  }
});

test('tickets come ten at a time, in the order chosen, and as a file', async ({ app, backend, page }) => {
  await backend.set('getEmobilityTickets', { times: 1, status: 500 });
  await app.open(edition, '#/tickets', {
    user: 'standort',
    fields: { [edition]: { title: 'Meine  Lader' } },
  });
  await expect(app.current).toContainText('Fehler beim Laden der Tickets');
  // The page itself says so, and no toast repeats it.
  await expect(app.toast).toHaveCount(0);
  await expect(app.current.getByText('Keine Tickets gefunden.')).toBeHidden();
  await app.current.getByRole('button', { name: 'Erneut versuchen' }).click();
  const cards = app.current.getByRole('article');
  // Scrolling to the last card loads the next ten. The 27 tickets thus appear as 10, 20 and 27.
  for (const count of [10, 20, 27]) {
    await expect(cards).toHaveCount(count);
    await cards.last().scrollIntoViewIfNeeded();
  }

  await app.current.getByRole('button', { name: 'Sortieren nach' }).click();
  await expect(page.getByRole('radio', { name: 'Datum' })).toBeChecked();
  await page.getByRole('radio', { name: 'Status' }).click();
  await page.getByRole('button', { name: 'Ok' }).click();
  await expect(cards.nth(2)).toContainText('Neu');
  await expect(cards.nth(5)).toContainText('Erledigt');

  // The wait starts before the click, or a quick download could be over before anyone listens.
  const saved = page.waitForEvent('download');
  await app.current.getByRole('button', { name: 'Als CSV-Datei herunterladen' }).click();
  // The title has two blanks in a row, and each becomes a hyphen of its own.
  expect((await saved).suggestedFilename()).toBe('Meine--Lader-tickets.csv');
  // One line more than the 27 tickets.
  expect((await readFile(await (await saved).path(), 'utf8')).trim().split('\n')).toHaveLength(28);
});

test('the dashboard counts in words, and tells "no data" from "not loaded"', async ({
  app,
  backend,
  page,
}) => {
  // The clock is replaced before the page opens, so that the timers of the app run on it from the
  // start.
  await page.clock.install();
  await backend.set('getControllerStatusesForContract', { times: 1, body: '{"success":false}' });
  await app.open(edition, '#/dashboard', { user: 'standort' });
  await app.current.getByRole('button', { name: 'Erneut versuchen' }).click();
  await expect(app.current.getByRole('heading', { level: 2 })).toHaveText(['Ladepunkte', 'Steuergeräte']);
  await expect(app.current.locator('dl').last()).toHaveText(/Online\s*10\s*Offline\s*1$/);
  expect(await app.barriers()).toEqual([]);

  // A success without any data has to read as "no data", unlike the refusal above, which offers
  // another attempt.
  const messageLocalized = 'Keine Werte für die angegebenen Parameter gefunden.';
  await backend.set('getControllerStatusesForContract', {
    body: JSON.stringify({ success: true, messageLocalized }),
  });
  await app.lookAway(600);
  await expect(app.current).toContainText('Für diesen Bereich liegen keine Daten vor');
  await expect(app.current.locator('canvas')).toHaveCount(0);
});
