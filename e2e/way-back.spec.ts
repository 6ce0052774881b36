import type { Page } from '@playwright/test';
import { type App, button, expect, test, topOf } from './app.ts';

/** What the user has read before the app. */
const website = /manifest\.json$/;

async function enter(app: App, page: Page, ...start: Parameters<App['open']>): Promise<void> {
  await page.goto('/manifest.json');
  await app.open(...start);
}

/** Goes on from the list to the details of a station. */
async function openStation(app: App): Promise<void> {
  await app.current
    .getByRole('button', { name: /^Auswählen/ })
    .first()
    .click();
  await expect(app.title('Standort-Details')).toBeVisible();
}

test('Back takes away what lies on top, and leaves from the first page', async ({ app, page }) => {
  await enter(app, page, 'quillon', '#/Liste');
  await openStation(app);
  await button(app.current, 'Aktionen').click();
  const menu = page.locator('floating-actions dialog');
  await expect(menu).toBeVisible();
  await page.goBack();
  await expect(menu).toBeHidden();
  await button(app.current, 'Aktionen').click();
  await menu.getByRole('button', { name: 'Störung melden' }).click();
  const report = page.locator('ion-modal');
  await expect(report).toBeVisible();
  await page.goBack();
  await expect(report).toBeHidden();
  await expect(page).toHaveURL(/#\/location\/details\//);
  await page.goBack();
  await expect(app.title('Ladestationen')).toBeVisible();
  await expect(page).toHaveURL(/#\/Liste$/);

  await app.openMenu();
  await page.goBack();
  await expect(page.locator('side-menu')).toBeHidden();
  await page.goBack();
  await expect(page).toHaveURL(website);
  await page.goForward();
  await expect(app.title('Ladestationen')).toBeVisible();
});

test('Back leads from a form within a modal to the page before it, with all that was typed', async ({
  app,
  page,
}) => {
  await enter(app, page);
  const modal = await app.openSignIn();
  await modal.getByLabel('E-Mail-Adresse').fill('mara@demo.example');
  await button(modal, 'Passwort vergessen?').click();
  await expect(button(topOf(page), 'Abschicken')).toBeVisible();
  await page.goBack();
  await expect(button(topOf(page), 'Abschicken')).toBeHidden();
  await expect(modal.getByLabel('E-Mail-Adresse')).toHaveValue('mara@demo.example');
  await page.goBack();
  await expect(modal).toBeHidden();
  await page.goForward();
  await expect(app.title('Ladestationen')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(website);
});

test('several quick presses go back several pages, also after a reload in their midst', async ({
  app,
  page,
}) => {
  await enter(app, page, 'quillon', '#/Liste');
  await openStation(app);
  await app.current
    .getByRole('button', { name: /^Auswählen/ })
    .first()
    .click();
  await expect(app.title('Jetzt laden')).toBeVisible();
  await page.reload();
  await expect(app.title('Jetzt laden')).toBeVisible();
  await page.evaluate(() => {
    history.back();
    setTimeout(() => history.back(), 50);
  });
  await expect(app.title('Ladestationen')).toBeVisible();
  await expect(page).toHaveURL(/#\/Liste$/);
  await page.goBack();
  await expect(page).toHaveURL(website);
});

test('a link leads to its page, and Back from there to the one below', async ({ app, page }) => {
  await enter(app, page, 'quillon', '#/evse/DE*QUI*E1*1');
  await expect(app.title('Jetzt laden')).toBeVisible();
  await app.goTo('#/favorites');
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await app.goTo('#/location/details/DE/QUI/1');
  await expect(app.title('Standort-Details')).toBeVisible();
  await page.goBack();
  await expect(app.title('Ladestationen')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(website);
});

test('a reload shows nothing else under the same URL', async ({ app, page }) => {
  await enter(app, page, 'lumaro-demo-employer', '#/employees', { user: 'arbeitgeber' });
  await app.current.locator('employee-card').first().getByRole('button').click();
  await button(app.current, 'Aktionen').click();
  await button(app.current, 'Zugriffsschlüssel bearbeiten').click();
  await expect(app.title('Zugriffsschlüssel')).toBeVisible();
  await page.reload();
  await expect(app.title('Arbeitnehmer')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(website);
});

test('no press is lost on a menu that still opens, or that has gone with its page', async ({ app, page }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await enter(app, page, 'quillon', '#/Liste');
  await app.openMenu();
  await page.goBack();
  await expect(page.locator('side-menu')).toBeHidden();
  await openStation(app);
  await button(app.current, 'Aktionen').click();
  await app.goTo('#/favorites');
  await expect(app.title('Meine Favoriten')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(website);
});
