/**
 * Writes what a build knows of its editions to `generated/`: their records, themes and images and `index.html`.
 * The kind "all" holds every edition and talks to the demo back end; a release holds the one app configuration that
 * its edition's build chooses.
 */
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { AppConfigurationRow } from '../src/environments/app-configurations.ts';
import { drawIcon, findAppIcon } from './app-icon.ts';
import { themeRule } from './colors.ts';
import { allEditions, demoKey, module, releasedEditions } from './edition-modules.ts';
import { type EditionSource, editionsIn, loadEditions } from './edition-source.ts';
import { iconStyles } from './icons.ts';
import { webIcon, writeImages } from './images.ts';
import { checkTexts, writeStartTexts } from './language-files.ts';
import { languageFiles } from './release-texts.ts';
import { mapKey, readEditionSettings } from './settings.ts';

/** The host of the map's script; without a key of its own a developer's build takes the demo back end's map. */
const mapServiceRoot = process.env['MAP_SERVICE_ROOT'] ?? 'https://maps.googleapis.com';

interface Choices {
  /** Without its images, what is written still gives the compiler its types. */
  readonly hasImages?: boolean;
  /** Where a release finds the demo back end. It then needs no settings. */
  readonly demoRoot?: string;
}

/** Resolves with what the build will be. */
export async function generate(
  kind: 'all' | 'release',
  edition = 'quillon',
  { hasImages = true, demoRoot }: Choices = {},
): Promise<{ readonly name: string; readonly clients: readonly string[] }> {
  const all = kind === 'all';
  const source = await loadEditions();
  const app = findApp(source, edition, all ? console.warn : refuse);
  const main = mainEditionOf(source, app);
  const ids = all ? [...source.editions.keys()] : editionsIn(app);
  const editions = ids.map((id) => source.editions.get(id)!);

  const settingsOf =
    all || demoRoot
      ? (id: string) => ({ apiKey: demoKey(id), apiRoot: demoRoot ?? '', googleMapsApiKey: mapKey })
      : await readEditionSettings(editions);

  if (!all) {
    const files = editions.flatMap(({ file, textsFile }) => [file, textsFile]);
    const { faults } = await checkTexts(source.editions.values());
    const own = faults.filter(({ file }) => files.includes(file));
    if (own.length) refuse(own.map(({ file, fault }) => `${file} ${fault}`).join('\n'));

    // New editions begin as a copy of this one, and drivers authorise the creditor to collect direct debits.
    const { title, sepaAddress, sepaCompany } = source.editions.get('quillon')!.record;
    const copy = editions.find(
      ({ record }) =>
        !record.title.includes(title) &&
        (record.sepaAddress === sepaAddress || record.sepaCompany === sepaCompany),
    );
    if (copy) refuse(`${copy.file} names the creditor of ${title}, and not its own.`);
  }

  const folder = `generated/${kind}`;
  if (!all) await rm(folder, { recursive: true, force: true });
  for (const path of all ? [''] : ['assets/i18n', 'records'])
    await mkdir(join(folder, path), { recursive: true });

  const modules = {
    ...(all ? allEditions(editions) : releasedEditions(app, edition, editions, settingsOf)),
    'build.ts': module([
      ...(all ? [`import { appSetup, demoRoot } from '../../src/environments/app-setup';`] : []),
      `export const DefaultGoogleMapsKey = ${JSON.stringify(settingsOf(main.id).googleMapsApiKey ?? '')};`,
      `export const MapServiceRoot = ${all && !mapKey ? 'demoRoot' : `'${mapServiceRoot}'`};`,
      `export const simulatedDevice = ${all ? 'appSetup.device' : 'undefined'};`,
      `export const simulatedNfc = ${all ? 'appSetup.nfc' : 'undefined'};`,
      `export const isRelease = ${!all};`,
    ]),
  };

  const themes = new Map(editions.map(({ record, color }) => [record.cssTheme, color]));
  themes.delete(undefined);
  const insecureRoots = ids.map((id) => settingsOf(id).apiRoot).filter((root) => root.startsWith('http:'));
  const reachable = all ? ['http:', 'ws:'] : new Set(insecureRoots.map((root) => new URL(root).origin));
  const icon = await findAppIcon(main);
  const page = await readFile('src/index.html', 'utf8');
  const startTexts = await writeStartTexts(page);
  const indexHtml = page
    .replace('%REACHABLE%', [...reachable].join(' '))
    .replace('%ICON%', icon.picture ? `<img src="${webIcon.path}" alt="">` : drawIcon(icon, webIcon))
    .replace("'%TEXTS%'", () => startTexts);

  const manifest = {
    name: app.applicationName,
    start_url: './',
    display: 'standalone',
    background_color: '#ffffff',
    theme_color: main.color,
    icons: [{ src: webIcon.path, sizes: `${webIcon.width}x${webIcon.height}`, type: 'image/png' }],
  };

  await Promise.all([
    ...Object.entries(modules).map(([name, content]) => writeChanged(`${folder}/${name}`, content)),
    writeChanged(`${folder}/index.html`, indexHtml),
    writeChanged(`${folder}/manifest.json`, JSON.stringify(manifest)),
    writeChanged(
      `${folder}/themes.css`,
      [...themes].map(([name, color]) => themeRule(`.${name}`, color)).join(''),
    ),
    writeChanged('generated/icons.css', iconStyles()),
    ...(all
      ? [
          writeChanged(
            `${folder}/editions.json`,
            JSON.stringify(
              editions.map(({ id, record: { title, clientType, emailConfirmIsEnabled } }) => ({
                id,
                title,
                clientType,
                emailConfirmIsEnabled,
                apiKey: demoKey(id),
              })),
            ),
          ),
        ]
      : languageFiles(editions, source.editions.values()).map(([name, content]) =>
          writeChanged(`${folder}/assets/i18n/${name}`, content),
        )),
    hasImages && writeImages(folder, editions, [...source.editions.values()], icon),
  ]);
  return { name: app.applicationName, clients: app.clients };
}

/** The app that a release of this edition is. */
export async function describeApp(edition: string) {
  const source = await loadEditions();
  const app = findApp(source, edition, refuse);
  return {
    name: app.applicationName,
    icon: await findAppIcon(mainEditionOf(source, app)),
    editions: editionsIn(app).map((id) => source.editions.get(id)!),
    hasPush: app.clients.some((id) => source.editions.get(id)!.record.featurePushNotificationsEnabled),
  };
}

/** Before one of several editions is chosen, an app is that of its network. */
const mainEditionOf = ({ editions }: EditionSource, { clients, networkClient }: AppConfigurationRow) =>
  editions.get(clients.length > 1 ? networkClient! : clients[0])!;

/** Nobody who names an edition without an app expects the first app of the list. */
function findApp(
  source: EditionSource,
  edition: string,
  onFallback: (message: string) => void,
): AppConfigurationRow {
  const app = source.appOf(edition);
  if (app.id === edition || (app.clients.length === 1 && app.clients[0] === edition)) return app;
  const network = source.apps.find(({ clients }) => clients.includes(edition));
  onFallback(
    `${edition} has no app of its own: its build is the first one, "${app.applicationName}". ` +
      (network
        ? `To see ${edition}, use --edition ${network.id} and pick it from the list.`
        : 'Add a line to src/environments/app-configurations.ts.'),
  );
  return app;
}

function refuse(message: string): never {
  throw new Error(message);
}

/** Leaves an unchanged file alone, so that a running development server does not build again. */
async function writeChanged(file: string, text: string): Promise<void> {
  const before = await readFile(file, 'utf8').catch(() => undefined);
  if (before !== text) await writeFile(file, text);
}
