import { setTimeout } from 'node:timers/promises';
import { AxeBuilder } from '@axe-core/playwright';
import {
  type APIRequestContext,
  expect,
  type Locator,
  type Page,
  type Route,
  test as base,
} from '@playwright/test';
import { accounts, demoPassword } from '../demo/accounts.ts';
import type { Mail } from '../demo/mails.ts';
import { editions } from '../demo/rest.ts';
import type { Switch } from '../demo/world.ts';
import type { AppSetup } from '../src/environments/app-setup.ts';
import type { ConnectorStatus } from '../src/models/connector-enums.ts';

export { expect };

export const button = (within: Locator | Page, name: string) =>
  within.getByRole('button', { name, exact: true });

export const setTextSize = (page: Page, percent: number) =>
  page.evaluate((size) => void (document.documentElement.style.fontSize = size), `${percent}%`);

/** The page on top of the sign-in's modal. */
export const topOf = (page: Page) =>
  page.locator('ion-modal').first().locator('page-stack > .ion-page:not(.ion-page-hidden)').last();

interface Start extends AppSetup {
  /** The user has not been through the consent dialog yet. */
  readonly isAsked?: boolean;
  /** The demo account that is signed in already, by the first part of its e-mail address. */
  readonly user?: string;
}

/** A back end of the test's own. */
export class Backend {
  readonly root: string;
  private readonly request: APIRequestContext;

  constructor(root: string, request: APIRequestContext) {
    this.root = root;
    this.request = request;
  }

  /** Makes an operation slow, fail or talk nonsense. */
  async set(operation: string, data: Switch): Promise<void> {
    await this.request.put(`${this.root}/switches/${operation}`, { data });
  }

  async reset(operation: string): Promise<void> {
    await this.request.delete(`${this.root}/switches/${operation}`);
  }

  /** Holds a charging point in a state; without one it is free. */
  async setStatus(evseId: string, status?: ConnectorStatus): Promise<void> {
    await this.request.put(`${this.root}/evses/${evseId}`, { data: { status } });
  }

  /** Adds thousands of stations around the device. */
  async crowd(): Promise<void> {
    await this.request.post(`${this.root}/crowd`);
  }

  /** Lets time pass for the charging points and the server, for whom it stands still otherwise. */
  async pass(minutes: number): Promise<void> {
    await this.request.post(`${this.root}/clock`, { data: { minutes } });
  }

  mails() {
    return this.read<Mail[]>('mails');
  }

  crashReports() {
    return this.read<string[]>('crash-reports');
  }

  /** Names of the operations that the app has called, in their order. */
  calls() {
    return this.read<string[]>('calls');
  }

  /** How often it has called this one. */
  async count(operation: string): Promise<number> {
    return (await this.calls()).filter((name) => name === operation).length;
  }

  /** Sends a form that needs no login, as the app would. */
  async post(context: string, operation: string, form: Record<string, string | number>): Promise<void> {
    await this.request.post(`${this.root}/rest:${context}/${editions[0].apiKey}/${operation}`, { form });
  }

  /** Sends an order as another device of an employee's would. */
  async order(email: string, operation: string, form: Record<string, string> = {}): Promise<void> {
    const token = await this.getToken('employee', email);
    const headers = { Authorization: `Token ${btoa(`employee#${token}`)}` };
    const url = `${this.root}/rest:employee/${editions[0].apiKey}/${operation}`;
    await expect(await this.request.post(url, { headers, form })).toBeOK();
  }

  /** Signs in as the app would, and returns the token. */
  async getToken(context: string, email: string): Promise<string> {
    const operation = `get${context === 'employee' ? 'Employee' : 'Contract'}AuthorizationToken`;
    const headers = { Authorization: `Basic ${btoa(`${context}#${email}:${demoPassword}`)}` };
    return (await this.read<{ data: string }>(`rest:${context}/${editions[0].apiKey}/${operation}`, headers))
      .data;
  }

  private async read<T>(path: string, headers = {}): Promise<T> {
    return (await (await this.request.get(`${this.root}/${path}`, { headers })).json()) as T;
  }
}

export class App {
  private readonly page: Page;
  private readonly backend: Backend;

  constructor(page: Page, backend: Backend) {
    this.page = page;
    this.backend = backend;
  }

  /**
   * Opens the app as an edition, at a URL such as "#/settings". Its user has agreed to everything, unless the
   * test wants to be asked.
   */
  async open(
    edition = 'quillon',
    link = '',
    { fields = {}, isAsked = false, user, ...device }: Start = {},
  ): Promise<void> {
    const setup: AppSetup = {
      ...device,
      edition,
      fields: Object.fromEntries(
        editions.map(({ id }) => [id, { apiRoot: this.backend.root, ...fields[id] }]),
      ),
    };
    await this.page.addInitScript((value) => Object.assign(globalThis, { appSetup: value }), setup);
    if (!isAsked) {
      await this.page.addInitScript(
        (ids) => {
          if (location.protocol === 'about:') return;
          for (const id of ids) {
            for (const kind of ['required', 'google', 'extended_sentry'])
              localStorage[`${id}_consent_${kind}`] ??= 'true';
          }
        },
        editions.map(({ id }) => id),
      );
    }
    if (user) await this.storeLogin(`${user}@demo.example`);
    await this.page.goto(`/${link}`);
    await expect(isAsked ? this.page.locator('privacy-consent') : this.current).toBeVisible();
  }

  /** Starts the app anew once everything is stored that it has written: a test is faster than any finger. */
  async restart(): Promise<void> {
    await this.page.evaluate(async () => {
      for (const name of ['app-storage', 'user-storage']) {
        const opening = indexedDB.open(name);
        await new Promise((resolve) => (opening.onsuccess = resolve));
        // Its turn comes after all writing that has begun.
        const reading = opening.result.transaction('values').objectStore('values').count();
        await new Promise((resolve) => (reading.onsuccess = resolve));
      }
    });
    await this.page.reload();
  }

  /** Follows a link while the app runs. */
  async goTo(link: string): Promise<void> {
    await this.page.evaluate((hash) => void (location.hash = hash), link);
  }

  /** The server does the work of the next such request, and the app never hears of it. */
  async loseResponse(operation: string): Promise<void> {
    const lose = async (route: Route) => {
      await route.fetch();
      await route.abort();
    };
    await this.interceptNext(operation, lose);
  }

  /** The next such request reaches the server only when the test calls the result. */
  async holdRequest(operation: string): Promise<() => void> {
    const { promise, resolve } = Promise.withResolvers<void>();
    const hold = async (route: Route) => {
      await promise;
      await route.continue();
    };
    await this.interceptNext(operation, hold);
    return resolve;
  }

  /**
   * The server responds to the next such request, and the response arrives when the test calls the result. A page's
   * script has a hash behind its name: `holdResponse('user-invoices-')`.
   */
  async holdResponse(operation: string): Promise<() => void> {
    const { promise, resolve } = Promise.withResolvers<void>();
    const hold = async (route: Route) => {
      const response = await route.fetch();
      await promise;
      await route.fulfill({ response });
    };
    await this.interceptNext(operation, hold);
    return resolve;
  }

  /**
   * The route stays and lets all others pass: Playwright never tells of a request that goes out while it takes the last
   * route away.
   */
  private async interceptNext(operation: string, handle: (route: Route) => Promise<void>): Promise<void> {
    let isNext = true;
    await this.page.route(`**/${operation}*`, async (route) => {
      if (!isNext) return route.fallback();
      isNext = false;
      await handle(route);
    });
  }

  /** From now on pages come and go with their transitions, which stand still at the start until a test ends them. */
  async freezeTransitions(): Promise<void> {
    await this.page.emulateMedia({ reducedMotion: 'no-preference' });
    const devTools = await this.page.context().newCDPSession(this.page);
    await devTools.send('Animation.enable');
    await devTools.send('Animation.setPlaybackRate', { playbackRate: 0 });
  }

  /** Leaves in the browser what a sign-in leaves there. */
  private async storeLogin(email: string): Promise<void> {
    const { context, contract } = accounts().find(email)!;
    const auth_token = await this.backend.getToken(context, email);
    await this.page.goto('/manifest.json');
    await this.page.evaluate(
      async ({ context, values }) => {
        localStorage['webserviceContext'] = context;
        localStorage.removeItem('loginMark');
        // Where a simulated device has its secure store.
        localStorage['capacitor-storage_auth_token'] = values.auth_token;
        localStorage['secured:auth_token'] = 'true';
        const opening = indexedDB.open('user-storage');
        opening.onupgradeneeded = () => opening.result.createObjectStore('values');
        await new Promise((resolve) => (opening.onsuccess = resolve));
        const writing = opening.result.transaction('values', 'readwrite');
        for (const [key, value] of Object.entries(values)) writing.objectStore('values').put(value, key);
        await new Promise((resolve) => (writing.oncomplete = resolve));
      },
      {
        context,
        values: { auth_token, auth_email: email, isEmployer: !!contract.isEmployer, contract_checked: true },
      },
    );
  }

  /** The page on top of the main stack; those below it stay in the document. */
  get current(): Locator {
    return this.page.locator('#main-content > .ion-page:not(.ion-page-hidden)').last();
  }

  title(name: string): Locator {
    return this.current.getByRole('heading', { name, exact: true, level: 1 });
  }

  async openMenu(): Promise<Locator> {
    await this.current.getByRole('button', { name: 'Menü' }).click();
    const menu = this.page.locator('side-menu');
    await expect(menu).toBeVisible();
    return menu;
  }

  /** Opens the sign-in from the menu, or from the page that greets site partners. */
  async openSignIn(): Promise<Locator> {
    const greeting = this.current.getByRole('button', { name: 'Jetzt Anmelden' });
    if (await greeting.isVisible()) await greeting.click();
    else await (await this.openMenu()).getByRole('button', { name: 'Anmelden' }).click();
    await expect(this.page.locator('user-login')).toBeVisible();
    return this.page.locator('ion-modal');
  }

  /** Signs in with one of the demo accounts, by the first part of its e-mail address. */
  async signIn(name: string, { asEmployee = false } = {}): Promise<void> {
    const modal = await this.openSignIn();
    await modal.getByLabel('E-Mail-Adresse').fill(`${name}@Demo.example`);
    await modal.getByLabel('Passwort').fill(demoPassword);
    if (asEmployee) await modal.getByText('Als Arbeitnehmer/-in anmelden').click();
    await modal.getByRole('button', { name: 'Anmelden' }).click();
  }

  async signOut(): Promise<void> {
    await (await this.openMenu()).getByRole('button', { name: 'Nutzerkonto' }).click();
    await this.current.getByRole('button', { name: 'Abmelden' }).click();
    await this.page.getByRole('alertdialog').getByRole('button', { name: 'Abmelden' }).click();
    await expect(this.toast).toContainText('Sie haben sich erfolgreich abgemeldet.');
    await expect(this.page.locator('account-container')).toHaveCount(0);
  }

  /** The message at the edge of the screen. */
  get toast(): Locator {
    return this.page.locator('ion-toast:not(.overlay-hidden)');
  }

  /** Loads the stations on the map anew. While that is under way, its button does nothing. */
  async reloadMap(): Promise<void> {
    const reload = button(this.current, 'Standorte aktualisieren');
    await expect(reload).toHaveAttribute('aria-busy', 'false');
    await reload.click();
  }

  /** What keeps people with a disability from using what is on screen. */
  async barriers(): Promise<string[]> {
    const { violations } = await new AxeBuilder({ page: this.page }).analyze();
    return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  }

  /** The user looks at something else for so long, and comes back. The page's clock has to be installed. */
  async lookAway(seconds: number): Promise<void> {
    const turn = (isHidden: boolean) =>
      this.page.evaluate((value) => {
        Object.defineProperty(document, 'hidden', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, isHidden);
    await turn(true);
    await this.page.clock.fastForward(seconds * 1000);
    await turn(false);
  }

  /** A press of the device's own back button. */
  async pressBack(): Promise<void> {
    await this.page.evaluate(() => document.dispatchEvent(new CustomEvent('backbutton')));
  }
}

let isPatient = false;

/**
 * A test taps faster than any hand, and the app would take its next tap at the same spot for the echo of the last. From
 * now on taps wait there, as people do.
 */
function tapLikePeople(page: Page): void {
  if (isPatient) return;
  isPatient = true;
  let last = { x: Infinity, y: Infinity };
  const locators = Object.getPrototypeOf(page.locator('html')) as Pick<Locator, 'click' | 'dblclick'>;
  for (const kind of ['click', 'dblclick'] as const) {
    const tap = locators[kind];
    locators[kind] = async function (this: Locator, options) {
      // Once it can be tapped, it stays where it is.
      await tap.call(this, { ...options, trial: true });
      if (options?.trial) return;
      const { x, y, width, height } = (await this.boundingBox())!;
      const spot = { x: x + width / 2, y: y + height / 2 };
      if (Math.hypot(spot.x - last.x, spot.y - last.y) < 10) await setTimeout(650);
      last = spot;
      await tap.call(this, options);
    };
  }
}

export const test = base.extend<{ app: App; backend: Backend }>({
  backend: async ({ request, baseURL }, use, { testId }) => {
    const { hostname, port } = new URL(baseURL!);
    await use(new Backend(`http://${hostname}:${Number(port) + 1}/w-${testId}`, request));
  },
  app: async ({ page, backend }, use) => {
    tapLikePeople(page);
    await page.context().addInitScript(() => Object.assign(globalThis, { demoMapIsBlank: true }));
    const faults: string[] = [];
    page.on('pageerror', (error) => faults.push(error.message));
    page.on('console', (message) => {
      if (/Content Security Policy|NG0\d+/.test(message.text())) faults.push(message.text());
    });
    await use(new App(page, backend));
    // A test need not wait for what it has held up.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    expect(faults, 'uncaught errors and refused content').toEqual([]);
  },
});
