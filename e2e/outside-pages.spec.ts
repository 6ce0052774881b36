/*
 * Checks that pages outside the app open in a window of their own, with window.open replaced so
 * that it works only while a click is being handled. Each test starts waiting for the popup before
 * the tap that should cause it, then compares the popup's address. Links known in advance must
 * open with the last tap, with or without a consent before it. A link that needs a response first
 * must fall back to a notice whose button supplies a new tap.
 */
import { type Backend, button, expect, test } from './app.ts';

// Safari opens a window only in the same turn as the tap.
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    const { open } = window;
    // A handler that waits for a response and then calls open finds no click in window.event and
    // gets null, as with a blocked popup.
    window.open = (...args) => (window.event?.type === 'click' ? open.apply(window, args) : null);
  }),
);

const outside = (backend: Backend) => `${new URL(backend.root).origin}/p/willkommen`;

test('a page from the menu opens with the tap, or with that on the consent', async ({
  app,
  backend,
  page,
}) => {
  const url = outside(backend);
  const optionalMenuItem = { title: 'Preise', url: `${url}?preise`, icon: 'information' } as const;
  const fields = { faqUrl: url, optionalMenuItem, inAppBrowserConsentEnabled: true };
  await app.open('quillon', '', { fields: { quillon: fields } });
  // Not awaited yet: the promise must exist before the tap, or a popup that opens at once would be
  // missed.
  let opened = page.waitForEvent('popup');
  await button(await app.openMenu(), 'Preise').click();
  await expect(await opened).toHaveURL(optionalMenuItem.url);
  await expect(page.locator('side-menu')).toBeHidden();

  await button(await app.openMenu(), 'FAQ').click();
  const consent = page.locator('browse-external-url-consent');
  await consent.getByText('Nicht mehr nachfragen').click();
  opened = page.waitForEvent('popup');
  await button(consent, 'Zustimmen').click();
  await expect(await opened).toHaveURL(url);
  await expect(consent).toHaveCount(0);
  // The ticked box must have been remembered, as no consent is confirmed between this tap and the
  // popup.
  opened = page.waitForEvent('popup');
  await button(await app.openMenu(), 'FAQ').click();
  await expect(await opened).toHaveURL(url);
});

for (const inAppBrowserConsentEnabled of [false, true]) {
  test(`the page on which a contract ends opens with the last tap${inAppBrowserConsentEnabled ? ', that on the consent' : ''}`, async ({
    app,
    backend,
    page,
  }) => {
    const externalContractCancellationUrl = outside(backend);
    const fields = { externalContractCancellationUrl, inAppBrowserConsentEnabled };
    await app.open('quillon', '#/account', { user: 'fahrer', fields: { quillon: fields } });
    await app.current.getByText('Optionen', { exact: true }).click();
    await button(app.current, 'Vertrag kündigen').click();
    const opened = page.waitForEvent('popup');
    await button(page.locator('ion-modal'), 'Vertrag unwiderruflich kündigen').click();
    if (inAppBrowserConsentEnabled) await button(page.locator('ion-modal'), 'Zustimmen').click();
    await expect(await opened).toHaveURL(externalContractCancellationUrl);
    await expect(page.locator('ion-modal')).toHaveCount(0);
    expect(await backend.count('cancelContractById')).toBe(0);
  });
}

test('a page that opens only after a response asks for another tap', async ({ app, context, page }) => {
  // Set on the context and not on the page, so that the route also covers the popup.
  await context.route('https://maps.google.com/**', (route) => route.fulfill({ body: 'Route' }));
  await app.open('quillon', '#/location/details/DE/QUI/1');
  await button(app.current, 'Favorit').first().click();
  await app.goTo('#/favorites');
  await button(app.current, 'Navigieren').click();
  const notice = page.getByRole('alertdialog');
  await expect(notice).toContainText('Das Fenster konnte nicht geöffnet werden.');
  const opened = page.waitForEvent('popup');
  await button(notice, 'Öffnen').click();
  await expect(await opened).toHaveURL(/maps\.google\.com/);
  await expect(notice).toHaveCount(0);
});
