/*
 * Checks the records of the editions as data, the finished builds as files, and what single
 * editions show in the browser. The records are loaded once, before the tests are declared, and
 * the tests share them without changing them. Those about files read `dist/all` and `dist/demo`,
 * so both have to be built beforehand. Some browser tests pick their edition by a property of its
 * record instead of by its id, so they keep working when ids change.
 */
import { existsSync, globSync, readFileSync } from 'node:fs';
import { ClientId } from '../src/models/edition-enums.ts';
import { editionsIn, loadEditions } from '../tools/edition-source.ts';
import { imagesOf } from '../tools/images.ts';
import { button, expect, test } from './app.ts';

const source = await loadEditions();
const editions = [...source.editions.values()];

test.describe('the records', () => {
  test('each belong to an app', () => {
    // Comparing the leftover ids with an empty list, rather than counting them, makes a failure
    // name the records that no app lists.
    const listed = new Set(source.apps.flatMap(editionsIn));
    expect(editions.map(({ id }) => id).filter((id) => !listed.has(id))).toEqual([]);
  });

  test('name images that the build has, each of the type that its name says', () => {
    // Searching the record as JSON finds paths at any depth. A match ends at the closing quote.
    const paths = editions.flatMap(({ record }) => JSON.stringify(record).match(/assets\/[^"]+/g) ?? []);
    // In hex, four digits are the first two bytes: `ffd8` begins a JPEG and `8950` a PNG. A path
    // that does not end in `.jpg` therefore has to be a PNG.
    const isRight = (path: string) =>
      existsSync(`dist/all/${path}`) &&
      readFileSync(`dist/all/${path}`, 'hex').startsWith(path.endsWith('.jpg') ? 'ffd8' : '8950');
    expect(paths.filter((path) => !isRight(path))).toEqual([]);
  });

  test('are suggested for an id that is misspelt', () => {
    expect(() => source.appOf('stadtwerke-sonfeld')).toThrow(/Did you mean .*sonnfeld/);
  });
});

test('a release holds nothing of other editions', () => {
  // `includes` below compares objects by identity, which works because both lists take their
  // editions from the same map.
  const own = editionsIn(source.appOf('orvanta')).map((id) => source.editions.get(id)!);
  const others = editions.filter((edition) => !own.includes(edition));
  const content = globSync('dist/demo/**/*.{html,js,css,json}')
    .map((file) => readFileSync(file, 'utf8'))
    .join();
  // The app's own code compares a few ids.
  const known = [...Object.values(ClientId), ...own.map(({ record }) => JSON.stringify(record))].join();
  // A value counts as a trace only if it is filled, is not part of what the app may know anyway,
  // and occurs in the built text. A company that also stands in one of the own records is thus no
  // trace.
  const traces = others
    .flatMap(({ id, record }) => [id, record.title, record.sepaCompany, record.feedbackMailToEmail])
    .filter((trace) => trace && !known.includes(trace) && content.includes(trace));
  expect(traces).toEqual([]);
  expect(content).not.toContain('Partner Betreiber');

  const pathsOf = (list: typeof editions) => list.flatMap((edition) => [...imagesOf(edition).keys()]);
  // Images that own editions use may be there even if others use them too, and so may this logo.
  // The search through the texts above does not cover image files.
  const shared = ['assets/img/lumaro_logo.png', ...pathsOf(own)];
  expect(pathsOf(others).filter((path) => !shared.includes(path) && existsSync(`dist/demo/${path}`))).toEqual(
    [],
  );
});

test('an entry that an edition adds to the menu opens its page', async ({ app, page }) => {
  await app.open('standortpartner-test', '', { user: 'standort' });
  await (await app.openMenu()).getByRole('button', { name: 'Ihre Rechnungen' }).click();
  await expect(page).toHaveURL(/#\/account\/invoices$/);
});

test('a member’s own host opens it, in the wordings of its network', async ({ app, page, baseURL }) => {
  await app.open('orvanta');
  // Only the first `//` is replaced, the one behind the protocol, so the member’s name becomes a
  // subdomain of the test server.
  await page.goto(`${baseURL!.replace('//', '//osterweil.')}/#/favorites`);
  const menu = await app.openMenu();
  await expect(menu.getByRole('img', { name: 'Gemeindewerke Osterweil' })).toHaveAttribute(
    'src',
    /osterweil/,
  );
  await expect(menu.getByRole('button', { name: 'Hilfe' })).toBeVisible();
  await expect(menu.getByRole('button', { name: 'FAQ' })).toBeHidden();
});

test('a wording for browsers does not reach the installed app', async ({ app }) => {
  await app.open('lumaro-demo');
  await expect(await app.openMenu()).toContainText('Ladestationen (Demo)');
  await app.open('lumaro-demo', '?installed', { device: 'android' });
  // `exact` matters here: as a part of the text, the name would also match the browser’s
  // “Ladestationen (Demo)”.
  await expect(
    (await app.openMenu()).getByRole('button', { name: 'Ladestationen', exact: true }),
  ).toBeVisible();
});

test('a retired app points to the one that took its place', async ({ app, page }) => {
  // Fails right here if no app is marked as deactivated.
  await app.open(source.apps.find(({ deactivated }) => deactivated)!.id, '', { device: 'android' });
  await expect(page.locator('deactivated-app').getByRole('button', { name: /^Zur App/ })).toBeVisible();
});

test('only the partner without a welcome image gets ornaments', async ({ app }) => {
  await app.open(editions.find(({ record }) => record.welcomeImage === '')!.id);
  await expect(app.current.locator('.custom-image')).toHaveCount(2);
  await app.open('standortpartner-tavek', '?other');
  // The title has to be there first, because a count of zero would also hold for a page that is
  // not drawn yet.
  await expect(app.title('Willkommen bei der Tavek-Standortpartnerapp!')).toBeVisible();
  await expect(app.current.locator('.custom-image')).toHaveCount(0);
});

test('Brivo’s partners change only the ad hoc tariff and order cards outside, but not at trade fairs', async ({
  app,
}) => {
  const hotel = '#/location/details/DE/VEL/60001';
  await app.open('standortpartner-korvelin-brivo', '#/account/authenticators', { user: 'standort' });
  await expect(button(app.current, 'RFID-Karten bestellen')).toBeVisible();
  // The query has to stand before the hash, or it would become part of the route.
  await app.open('standortpartner-korvelin-brivo', `?tree${hotel}`, { user: 'standort' });
  await expect(app.current.locator('tariff-block')).toContainText('Hinweis zum Wechsel des Roaming-Tarifs');
  await expect(button(app.current, 'Ad-Hoc-Tarif auswählen')).toBeVisible();
  expect(await app.barriers()).toEqual([]);

  await app.open('standortpartner-korvelin-brivo-messe', `?fair${hotel}`, { user: 'standort' });
  // Wait for the charging point, so that the tariff block is judged on a filled page. The block
  // has to exist, but without content.
  await expect(app.current).toContainText('DE*VEL*E70001*1');
  await expect(app.current.locator('tariff-block')).toBeEmpty();
});

test('a welcome page whose only text is empty has no empty heading', async ({ app }) => {
  await app.open(editions.find(({ record }) => JSON.stringify(record.welcomeText) === '[""]')!.id);
  await expect(app.current.getByRole('button', { name: /^Jetzt Anmelden/ })).toBeVisible();
  await expect(app.current.locator('h1:empty')).toHaveCount(0);
});
