/*
 * Checks in a real browser that the app can be used by keyboard alone, with large text, in forced
 * colours and on a phone held sideways. Keyboard plays the driver: it presses Tab until a named
 * control has the focus, and fails where the focus can't be seen. cutTexts measures the page on
 * top and returns what doesn't fit, so an empty list is a pass. Most steps wait for the focus to
 * arrive before the next key, since a key pressed too early would go to whatever had the focus
 * before. The names and addresses come from the demo's stations and accounts.
 */
import type { Page } from '@playwright/test';
import { demoPassword } from '../demo/accounts.ts';
import { examples } from '../demo/stations.ts';
import { pages } from '../src/app/pages.ts';
import { button, expect, setTextSize, test } from './app.ts';
import { edition as partnerEdition } from './partner.ts';

/** Somebody without a mouse or a finger on the screen, who must always see where they are. */
class Keyboard {
  private readonly page: Page;

  constructor(page: Page) {
    this.page = page;
  }

  /** Presses Tab until the control with that name has the focus; it goes round until what still loads is there. */
  async reach(name: string): Promise<void> {
    const passed: string[] = [];
    const end = Date.now() + 15_000;
    // Gives up when both limits are reached: 60 steps and 15 seconds. A short page is therefore
    // gone round several times while it loads, and a long one gets its 60 steps even when they are
    // slow.
    while (passed.length < 60 || Date.now() < end) {
      // Looks before it presses, so a control that already has the focus is found without a step.
      const { names } = await this.findFocus({ afterTab: !!passed.length });
      if (names.includes(name)) return;
      passed.push(names[0]);
      await this.page.keyboard.press('Tab');
    }
    // The Set leaves each name once, however many rounds were made.
    throw new Error(`Tab never gets to "${name}", only to: ${[...new Set(passed)].join(', ')}`);
  }

  /**
   * Waits until something has the focus, as it takes a moment to get into what opens. Nothing has it at the start of
   * the page, and when Tab has left the last control.
   */
  private async findFocus({ afterTab }: { afterTab: boolean }) {
    let focus: Awaited<ReturnType<typeof this.focus>>;
    await expect(async () => {
      focus = await this.focus();
      // An element with a name must show its focus. Without a name, it is accepted after a Tab,
      // which may have left the last control, or at the untouched start of the page; otherwise the
      // focus has been lost on the way and this tries again.
      if (focus.names.length || !(afterTab || focus.isAtStart))
        expect(focus.isVisible, `focus on "${focus.names[0]}"`).toBe(true);
    }).toPass({ timeout: 15_000 });
    return focus!;
  }

  /**
   * Each name is looked for after Enter on the one before, so a single call can lead through
   * several pages.
   */
  async choose(...names: string[]): Promise<void> {
    for (const name of names) {
      await this.reach(name);
      await this.page.keyboard.press('Enter');
    }
  }

  /** Ticks a box. */
  async check(name: string): Promise<void> {
    await this.reach(name);
    await this.page.keyboard.press('Space');
  }

  /**
   * The fields are best given in the order of the form: for one that lies behind, Tab has to go
   * all the way round.
   */
  async fill(values: Record<string, string>): Promise<void> {
    for (const [name, value] of Object.entries(values)) {
      await this.reach(name);
      await this.page.keyboard.type(value);
    }
  }

  /** Waits until the app has led the focus there. */
  async expectAt(name: string): Promise<void> {
    // Presses no key, unlike reach: the app itself has to bring the focus here.
    await expect(async () => {
      const { names, isVisible } = await this.focus();
      expect(names).toContain(name);
      expect(isVisible).toBe(true);
    }).toPass({ timeout: 15_000 });
  }

  /** What the element in focus may be called, and whether one sees that it has the focus. */
  private focus(): Promise<{ names: string[]; isVisible: boolean; isAtStart?: boolean }> {
    return this.page.evaluate(() => {
      const host = document.activeElement as HTMLInputElement;
      const { dataset } = document.documentElement;
      // The body stands for "nothing has the focus". The mark on the root element remembers that
      // something once had it, and goes when the document is loaded anew, so isAtStart is true
      // again after a restart.
      if (host === document.body) return { names: [], isVisible: false, isAtStart: !dataset['hasHadFocus'] };
      dataset['hasHadFocus'] = 'true';
      let element: Element = host;
      const names = [host.labels?.[0]?.textContent ?? ''];
      // For a control inside a web component, document.activeElement is just the outer host. This
      // goes down through the shadow roots to the real control and gathers the names on each
      // level, as the label may sit on any of them.
      for (let at: Element | null = host; at; at = at.shadowRoot?.activeElement ?? null) {
        names.push(at.getAttribute('aria-label') ?? '', at.textContent);
        element = at;
      }
      const { x, y, width, height } = element.getBoundingClientRect();
      // Seen from the document, a point inside a shadow root belongs to its host, so the result is
      // compared with host and not with element. If the middle is covered or off the screen, the
      // focus counts as not visible.
      const onTop = document.elementFromPoint(x + width / 2, y + height / 2);
      // Line breaks and indents in the markup become single spaces, and empty names drop out, so
      // that a whole name can be compared and the first one serves for messages.
      return {
        names: names.map((text) => text.trim().replace(/\s+/g, ' ')).filter(Boolean),
        isVisible: getComputedStyle(element).outlineStyle !== 'none' && host.contains(onTop),
      };
    });
  }
}

test('the consents and the settings need no mouse', async ({ app, page }) => {
  const keyboard = new Keyboard(page);
  await app.open('quillon', '', { isAsked: true });
  await expect(page.locator('privacy-consent')).toBeVisible();
  // Before the first key the dialog itself has the focus.
  await page.keyboard.press('Tab');
  await keyboard.check('Der Hinweis zum Datenschutz wurde gelesen und zur Kenntnis genommen.');
  // Has to listen before the key is pressed, or the load could be over before anybody waits for
  // it.
  const restart = page.waitForEvent('load');
  await keyboard.choose('Auswahl akzeptieren');
  await restart;
  await expect(app.title('Ladestationen')).toBeVisible();
  await keyboard.choose('Menü');
  // The menu opens some frames after the key: an earlier Tab would not reach it.
  await keyboard.expectAt('Anmelden');
  await keyboard.choose('Einstellungen');
  await keyboard.expectAt('Einstellungen');
  await keyboard.choose('Schließen');
  // Closing the settings has to give the focus back to the button that the way there began with.
  await keyboard.expectAt('Menü');
});

test('a driver charges by keyboard alone, and hears what happens', async ({ app, backend, page }) => {
  const keyboard = new Keyboard(page);
  await app.open('quillon', '', { user: 'fahrer' });
  await keyboard.choose('Liste');
  // The address of the example that is free, the first one in stations.ts.
  await keyboard.choose('Auswählen Ladestraße 1');
  await keyboard.expectAt('Standort-Details');
  await expect(page).toHaveTitle('Standort-Details – Quillon');
  await keyboard.choose('Auswählen DE*QUI*E1*1');
  await keyboard.expectAt('Jetzt laden');
  await keyboard.choose('Zurück');
  // Back on the location, the focus is on the point that was left, so Enter alone opens it again.
  await keyboard.expectAt('Auswählen DE*QUI*E1*1');
  await page.keyboard.press('Enter');
  await keyboard.choose('Kostenpflichtig starten');
  await keyboard.expectAt('Vorgang starten');
  await expect(app.title('Vorgang starten')).toHaveAccessibleDescription(/verbinden Sie den Ladepunkt/);
  // The start page stays until the back end's clock has moved on; a minute is enough for the
  // charge to begin.
  await backend.pass(1);
  await keyboard.expectAt('Ladevorgang');
  await expect(app.toast.getByRole('status')).toContainText('Der Ladevorgang wurde erfolgreich gestartet.');
  await keyboard.choose('OK');
  // The message has to be gone before the next one, or its text could be taken for the answer to
  // the stop.
  await expect(app.toast).toBeHidden();
  await keyboard.choose('Vorgang beenden');
  await expect(app.toast.getByRole('status')).toContainText('Sie haben den Vorgang beendet.');
  await page.keyboard.press('Escape');
  await expect(app.toast).toBeHidden();
});

test('a driver registers by keyboard alone, within the dialog', async ({ app, page }) => {
  const keyboard = new Keyboard(page);
  await app.open('quillon', '#/favorites');
  await keyboard.choose('Menü');
  await keyboard.expectAt('Anmelden');
  await page.keyboard.press('Enter');
  await keyboard.expectAt('Anmeldung');
  await keyboard.choose('Registrieren');
  await keyboard.expectAt('Registrierung');
  await expect(page.getByRole('dialog', { name: 'Registrierung' })).toBeVisible();
  // Escape takes back one step within the dialog: it returns to the sign-in and to the button that
  // led on.
  await page.keyboard.press('Escape');
  await keyboard.expectAt('Registrieren');
  await page.keyboard.press('Enter');
  await keyboard.expectAt('Registrierung');
  // Sent off empty on purpose: the focus has to go to the first field that is missing.
  await keyboard.choose('Kostenlos Registrieren');
  await keyboard.expectAt('Vorname');
  await page.keyboard.type('Eva');
  await keyboard.fill({
    Nachname: 'Roth',
    Straße: 'Am Tor',
    'Hausnr.': '1',
    PLZ: '97998',
    Ort: 'Lindfurt',
    'E-Mail-Adresse': 'eva@post.example',
    'E-Mail-Adresse (wiederholen)': 'eva@post.example',
    Passwort: 'kurz',
  });
  // "kurz" has no capital letter, and the field's description has to say so to a screen reader.
  await expect(
    page.locator('user-register').getByLabel('Passwort', { exact: true }),
  ).toHaveAccessibleDescription(/fehlt: enthält mindestens einen Großbuchstaben/);
  // The focus is still in the password field, where fill ended. Selecting everything lets the next
  // text replace "kurz" instead of following it.
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.type(demoPassword);
  await keyboard.fill({ 'Passwort (wiederholen)': demoPassword });
  await keyboard.check('Ich akzeptiere die aktuell gültigen AGB.');
  await keyboard.check('Ich habe die aktuell gültige Datenschutzerklärung zur Kenntnis genommen.');
  await keyboard.choose('Kostenlos Registrieren');
  await keyboard.expectAt('Zusammenfassung');
  // The summary is measured at double size, then the text goes back to normal for the last steps.
  await setTextSize(page, 200);
  expect(await cutTexts(page)).toEqual([]);
  await setTextSize(page, 100);
  await keyboard.choose('Registrierung abschließen');
  await keyboard.expectAt('Menü');
});

test('a choice shows where the keyboard is, and says what each option means', async ({ app, page }) => {
  const keyboard = new Keyboard(page);
  await page.emulateMedia({ forcedColors: 'active' });
  await app.open('velmara');
  await keyboard.choose('Menü');
  await keyboard.expectAt('Anmelden');
  await page.keyboard.press('Enter');
  await keyboard.expectAt('Anmeldung');
  // "Weiter" comes before any option is chosen, which has to be announced and not just shown.
  await keyboard.choose('Registrieren', 'Weiter');
  const announced = page.getByRole('alertdialog').locator('[aria-live=polite]');
  await expect(announced).toHaveText('Bitte treffen Sie eine Auswahl.');
  await keyboard.reach('Arbeitnehmer');
  // The options share one stop for Tab, and the arrow keys move between them.
  await page.keyboard.press('ArrowDown');
  await keyboard.expectAt('Arbeitgeber');
  await expect(announced).toHaveText(/^Als Arbeitgeber/);
  // The browser reports colours as numbers, not as system names. Setting Highlight on the body and
  // reading it back gives the same notation, so the two can be compared. The outline is read
  // first, before the body changes.
  const [outline, highlight] = await page.evaluate(() => {
    const { outlineColor } = getComputedStyle(document.activeElement!);
    document.body.style.color = 'Highlight';
    return [outlineColor, getComputedStyle(document.body).color];
  });
  expect(outline).toBe(highlight);
  await keyboard.choose('Weiter');
  await keyboard.expectAt('Registrierung');
});

test('terms that have to be accepted can be read to the end by keyboard', async ({ app, page }) => {
  // So low that the terms can't fit, otherwise there would be nothing to scroll.
  await page.setViewportSize({ width: 390, height: 300 });
  await app.open('quillon', '', { user: 'agb' });
  const terms = page.locator('user-terms article');
  await expect(terms).toBeVisible();
  // The text itself has to be a stop for Tab, since End scrolls it only while it has the focus.
  await page.getByRole('button', { name: 'Ablehnen' }).press('Shift+Tab');
  await expect(terms).toBeFocused();
  await expect(terms.locator(':scope > :last-child')).not.toBeInViewport();
  await page.keyboard.press('End');
  await expect(terms.locator(':scope > :last-child')).toBeInViewport();
});

test('the download of a list comes before it', async ({ app }) => {
  await app.open('quillon', '#/transaction/history', { user: 'fahrer' });
  const download = button(app.current, 'Als CSV-Datei herunterladen');
  await expect(download).toBeVisible();
  // One Tab from the tabs has to land on the button; if it came after the list, the driver would
  // first have to pass every row.
  await app.current.getByRole('tab', { name: 'Tabelle' }).press('Tab');
  await expect(download).toBeFocused();
});

test('a site partner adds a location by keyboard alone', async ({ app, page }) => {
  const keyboard = new Keyboard(page);
  await app.open(partnerEdition, '', { user: 'standort' });
  await keyboard.choose('Aktionen');
  await keyboard.expectAt('Standort anlegen');
  await page.keyboard.press('Escape');
  await keyboard.expectAt('Aktionen');
  await page.keyboard.press('Enter');
  await keyboard.expectAt('Standort anlegen');
  // Going back closes the menu just as Escape did, and both times the focus has to return to the
  // button that opened it.
  await app.pressBack();
  await keyboard.expectAt('Aktionen');
  await page.keyboard.press('Enter');
  await keyboard.expectAt('Standort anlegen');
  await page.keyboard.press('Enter');
  await keyboard.expectAt('Standort hinzufügen');
  await keyboard.fill({
    'Name des Standorts': 'Zoo',
    'Name des Betreibers': 'Zoo AG',
    'Adresse des Standorts': 'Köln',
  });
  await keyboard.choose('Köln, Deutschland');
  await keyboard.expectAt('Adresse des Standorts');
  await keyboard.choose('Daten prüfen');
  // "Köln" alone names no street, so the check leads to the first field that is still empty.
  await keyboard.expectAt('Straße');
  await page.keyboard.type('Riehler Straße');
  await keyboard.fill({ Hausnummer: '173' });
  await keyboard.choose('Daten prüfen');
  await keyboard.expectAt('Daten validieren');
  await keyboard.choose('Standort anlegen');
  await keyboard.expectAt('Standort-Details');
});

// Each entry names the overlay's element and the buttons to press in turn until it opens. Where
// the full name of a button varies, a pattern stands in for it.
for (const { kind, edition, user, link = '', by } of [
  { kind: 'ion-menu.show-menu', by: ['Menü'] },
  { kind: 'ion-menu.show-menu', by: ['Filter'] },
  { kind: 'ion-modal', by: ['Menü', 'Anmelden'] },
  { kind: 'ion-alert', user: 'fahrer', link: '#/account', by: ['Abmelden'] },
  { kind: 'ion-popover', user: 'fahrer', link: '#/account/authenticators', by: [/^Umbenennen/] },
  { kind: 'ion-action-sheet', user: 'fahrer', link: '#/account/payment', by: [/hinzufügen$/] },
  { kind: 'ion-alert', edition: partnerEdition, user: 'standort', link: '#/tickets', by: ['Sortieren nach'] },
]) {
  test(`Tab goes round in what "${by.at(-1)}" opens, and Escape closes it`, async ({ app, page }) => {
    await app.open(edition, link, { user });
    for (const name of by) await page.getByRole('button', { name, exact: true }).last().click();
    const overlay = page.locator(kind);
    // Matches the overlay only while the focus is somewhere inside it, so a count of 0 means that
    // the focus has escaped.
    const withFocus = overlay.and(page.locator(':focus-within'));
    await expect(withFocus).toBeVisible();
    for (const key of ['Tab', 'Shift+Tab']) {
      for (let count = 1; count <= 40; count++) {
        await page.keyboard.press(key);
        // Counted at once and without waiting, as a focus that leaves the overlay even for one key
        // is already a fault.
        expect(await withFocus.count(), `focus within after ${key} × ${count}`).toBe(1);
      }
    }
    // Escape has to work even when nothing in the overlay has the focus, as after a click on plain
    // text.
    await page.evaluate(() => (document.activeElement as HTMLElement).blur());
    await page.keyboard.press('Escape');
    await expect(overlay).toBeHidden();
  });
}

test('a consent looks different once it is given, also in forced colours', async ({ app, page }) => {
  await page.emulateMedia({ forcedColors: 'active' });
  await app.open('quillon', '', { isAsked: true });
  for (const control of ['ion-toggle [part=track]', 'ion-checkbox [part=container]']) {
    const state = page.locator(control).first();
    // Forced colours replace the app's own, so a state told by background colour alone would look
    // the same before and after. The pictures are compared byte for byte, and repeatedly, as the
    // change may take some frames.
    const refused = await state.screenshot();
    await state.click();
    await expect.poll(async () => refused.equals(await state.screenshot()), control).toBe(false);
  }
});

/**
 * What large text does to the page, menu or dialog on top: words that stick out of what holds them or stand in a column
 * of letters, and fixed parts that leave no room for the others.
 */
function cutTexts(page: Page): Promise<string[]> {
  // Runs inside the browser, where nothing from outside this function exists, so it holds all that
  // it needs.
  return page.evaluate(() => {
    const pages = '#main-content > .ion-page:not(.ion-page-hidden)';
    // Page, menu and dialog are listed in document order, and the last one is taken as the one on
    // top.
    const shown = [...document.querySelectorAll(`${pages}, ion-menu.show-menu, ion-modal`)].at(-1)!;
    const texts = document.createTreeWalker(shown, NodeFilter.SHOW_TEXT);
    const range = document.createRange();
    const faults = new Set<string>();
    while (texts.nextNode()) {
      const text = texts.currentNode.textContent!;
      const element = texts.currentNode.parentElement!;
      if (!text.trim() || element.closest('.visually-hidden, map-view, marker-map, option')) continue;
      range.selectNodeContents(texts.currentNode);
      const { left, right, width } = range.getBoundingClientRect();
      // Text that isn't drawn has no width and can't stick out.
      if (!width) continue;
      // Climbs from the text to its holders and stops at the first that is too narrow, so that one
      // long word isn't reported for each of them. What scrolls sideways ends the climb, because
      // there the text can be reached.
      for (let holder: Element | null = element; holder; holder = holder.parentElement) {
        const { display, overflowX } = getComputedStyle(holder);
        if (overflowX === 'auto') break;
        // Inline elements and those with display: contents have no box to hold the text;
        // inline-block has one and is measured.
        if (/inline$|contents/.test(display)) continue;
        const place = holder.getBoundingClientRect();
        // Two pixels are allowed for rounding: in a holder from 0 to 320, text up to 322 passes
        // and text up to 330 is a fault.
        if (left < place.left - 2 || right > place.right + 2) {
          faults.add(`"${text.trim()}" is wider than its ${holder.localName}`);
          break;
        }
      }
      for (const { 0: word, index } of text.matchAll(/\p{L}+/gu)) {
        range.setStart(texts.currentNode, index);
        range.setEnd(texts.currentNode, index + word.length);
        // Each line that a word touches gives a rectangle, and rounding their tops joins those of
        // one line. A word broken once stands in two lines and passes; three or more are a fault.
        const lines = new Set([...range.getClientRects()].map(({ top }) => Math.round(top)));
        if (lines.size > 2) faults.add(`"${word}" stands in ${lines.size} lines`);
      }
    }
    for (const part of shown.querySelectorAll('*')) {
      const isFixed = part.matches('ion-header, ion-footer') || getComputedStyle(part).position === 'sticky';
      // A third of the window is the limit: at a height of 640 px, a header of 213 px passes and
      // one of 214 px doesn't.
      if (isFixed && part.clientHeight > innerHeight / 3) faults.add(`${part.localName} leaves no room`);
    }
    return [...faults];
  });
}

test('menu and filter have room for large text', async ({ app, page }) => {
  await app.open('quillon', '', { user: 'fahrer' });
  await setTextSize(page, 200);
  for (const name of ['Menü', 'Filter']) {
    await button(app.current, name).click();
    const menu = page.getByRole('navigation', { name, exact: true });
    await expect(menu.getByRole('button').nth(1)).toBeVisible();
    // Repeated until it is empty, as the menu may still be sliding in when it is first measured.
    await expect.poll(() => cutTexts(page), name).toEqual([]);
    // It can be closed once it has opened, when its start gets the focus.
    await expect(menu.locator('h2, li button').first()).toBeFocused();
    await button(menu, 'Schließen').press('Enter');
    // The first menu has to be gone before the next turn, or the button for the filter could still
    // be covered.
    await expect(page.locator('ion-menu.show-menu')).toHaveCount(0);
  }
});

const employerLinks = [
  'employees',
  'employee/invite-codes',
  'homecharger/overview',
  'reimbursement/overview',
  'transaction/homecharger/history',
];
const partnerLinks = [
  'location',
  'location/details/DE/VEL/60001',
  'location/manage/new',
  'location/add-assets/DE/VEL/60001',
  'tickets',
  'dashboard',
];
/** All others that need no record's id. Greeting and introduction come by themselves. */
const driverLinks = Object.values(pages).flatMap(({ segment }) =>
  !segment || /:|welcome|introduction/.test(segment) || [...employerLinks, ...partnerLinks].includes(segment)
    ? []
    : [segment],
);

// The driver's pages are dealt out by even and odd index, so two tests share them and none is left
// out. Pages that need an id are named one by one.
for (const [edition, user, links] of [
  ['quillon', 'fahrer', driverLinks.filter((_, index) => index % 2)],
  ['quillon', 'fahrer', driverLinks.filter((_, index) => !(index % 2))],
  ['quillon', 'fahrer', ['location/details/DE/QUI/1', `evse/${examples.fast}`, 'transaction/1500']],
  ['quillon', 'arbeitgeber', employerLinks],
  [partnerEdition, 'standort', partnerLinks],
] as const) {
  test(`a narrow screen and large text hide nothing from ${links[0]} on`, async ({ app, page }) => {
    // Opens with the last link, so that the first step of the loop already leads to another page.
    await app.open(edition, `#/${links.at(-1)}`, { user });
    for (const link of links) {
      await app.goTo(`#/${link}`);
      // The app has followed the link.
      await page.waitForFunction(() => !!(history.state as { pages?: unknown } | null)?.pages);
      // While something still loads, there is hardly any text to measure, and the check would pass
      // for nothing.
      await expect(app.current.locator('load-state .waiting')).toHaveCount(0);
      // Narrow with normal text, wider with larger text, and narrow with double size, where the
      // least fits into a line.
      for (const [width, fontSize] of [
        [320, 100],
        [390, 125],
        [320, 200],
      ] as const) {
        await page.setViewportSize({ width, height: 640 });
        await setTextSize(page, fontSize);
        await expect.poll(() => cutTexts(page), `${link} at ${width} px and ${fontSize} %`).toEqual([]);
      }
    }
  });
}

test('a phone held sideways has nothing under its camera but the map', async ({ app, context, page }) => {
  const camera = 59; // px
  await page.setViewportSize({ width: 852, height: 393 });
  // The insets of a real phone's camera can't be set through the page itself, so this speaks to
  // Chromium's own developer tools.
  const devTools = await context.newCDPSession(page);
  const insets = { left: camera, right: camera, bottom: 21 };
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets });
  // Walks down the middle of both side strips in steps of 6 px, at 29.5 and 822.5 px from the
  // left, and gathers what has text or can be pressed there. Plain background may lie under the
  // camera, and so may the map.
  const expectFreeSides = async () => {
    const covered = await page.evaluate((middle) => {
      const found = new Set<string>();
      for (let y = 0; y < innerHeight; y += 6) {
        for (const x of [middle, innerWidth - middle]) {
          const element = document.elementFromPoint(x, y)!;
          // Looks at the element's own text nodes. With textContent, every container around some
          // text would count as covered.
          const isText = [...element.childNodes].some((node) => node instanceof Text && node.data.trim());
          const isInUse = isText || element.closest('.card, button, ion-button, ion-toggle');
          if (isInUse && !element.closest('#stations-map')) found.add(element.outerHTML.slice(0, 80));
        }
      }
      return [...found];
    }, camera / 2);
    expect(covered).toEqual([]);
  };

  await app.open('quillon', '', { user: 'fahrer' });
  await expect(button(app.current, 'Karte oder Satellit')).toBeVisible();
  // The map has to use the full width, including the strips that stay free elsewhere.
  expect(await app.current.locator('#stations-map').boundingBox()).toMatchObject({ x: 0, width: 852 });
  await expectFreeSides();
  await button(app.current, 'Filter').click();
  // It has opened when its start gets the focus.
  await expect(page.locator('location-filter h2')).toBeFocused();
  await expectFreeSides();
  for (const link of ['Liste', 'location/details/DE/QUI/1', 'transaction/history']) {
    await app.goTo(`#/${link}`);
    await expect(app.current.locator('.card').first()).toBeVisible();
    await expectFreeSides();
  }
});

test('the costs of a charge are whole with large text', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await app.open('quillon', '#/transaction/1500', { user: 'fahrer' });
  await setTextSize(page, 200);
  await app.current.getByRole('button', { name: 'Kosten' }).click();
  // The amount shows that the costs are loaded and unfolded; before that, there would be nothing
  // to measure.
  await expect(page.locator('billingdetails').getByText('22,79')).toBeVisible();
  await expect.poll(() => cutTexts(page)).toEqual([]);
});

test('tabs grow with the text, also on an iPhone', async ({ app, page }) => {
  // This parameter gives Ionic's iOS look in any browser, so no iPhone is needed.
  await app.open('quillon', '?ionic:mode=ios');
  const tab = app.current.locator('ion-segment-button.ios').first();
  await setTextSize(page, 200);
  await expect(tab).toHaveCSS('font-size', '28px');
});
