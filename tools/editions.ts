/**
 * Writes what a build knows of its editions to `generated/`: their records, themes and images and `index.html`.
 * The kind "all" holds every edition and talks to the demo back end; a release holds the one app configuration that
 * its edition's build chooses.
 */
import { createHash } from 'node:crypto';
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import type { AppConfigurationRow } from '../src/environments/app-configurations.ts';
import type { EditionSettings } from '../src/environments/assemble.ts';
import { appIcon } from './brand-drawings.ts';
import { themeRule } from './colors.ts';
import { type EditionSource, editionsIn, loadEditions } from './edition-source.ts';
import { iconStyles } from './icons.ts';
import { appIconPath, writeImages } from './images.ts';
import { languageFiles } from './release-texts.ts';

/** Where release builds look when their settings name no API root. */
const missingRoot = 'https://api.charging.example';

/** The host of the map's script; without a key of its own a developer's build takes the demo back end's map. */
const mapKey = process.env['GOOGLE_MAPS_KEY'];
const mapServiceRoot = process.env['MAP_SERVICE_ROOT'] ?? 'https://maps.googleapis.com';

/** Hosts of the short links on the charging points' stickers; the first is the one that is shown. */
const shortLinkHosts = (process.env['SHORT_LINK_HOSTS'] ?? 'ladepunkt.example,ladepunkt.test').split(',');

/** A key for editions without one in the settings; the demo back end knows it. */
const demoKey = (id: string) => createHash('md5').update(id).digest('hex');

async function readSettings(): Promise<Record<string, Partial<EditionSettings>>> {
  const file = process.env['APP_SETTINGS'];
  return file ? (JSON.parse(await readFile(file, 'utf8')) as Record<string, object>) : {};
}

/** Without its images, what is written still gives the compiler its types. */
export async function generate(
  kind: 'all' | 'release',
  edition = 'quillon',
  { hasImages = true } = {},
): Promise<void> {
  const all = kind === 'all';
  const [source, settings] = await Promise.all([loadEditions(), readSettings()]);
  const app = source.appOf(edition);
  warnOfFallback(source, edition, app);

  const ids = all ? [...source.editions.keys()] : editionsIn(app);
  const editions = ids.map((id) => source.editions.get(id)!);

  const settingsOf = (id: string): EditionSettings => ({
    apiKey: demoKey(id),
    apiRoot: missingRoot,
    ...settings['*'],
    ...(mapKey && { googleMapsApiKey: mapKey }),
    ...settings[id],
  });
  const unknown = all ? [] : ids.filter((id) => settingsOf(id).apiRoot === missingRoot);
  if (unknown.length) {
    console.warn(
      `No API root in the settings for ${unknown.join(', ')}: the app will not reach a server (see README).`,
    );
  }
  const keyless = all ? [] : ids.filter((id) => !settingsOf(id).googleMapsApiKey);
  if (keyless.length)
    console.warn(
      `No map key in the settings for ${keyless.join(', ')}: the app will show no map (see README).`,
    );

  const folder = `generated/${kind}`;
  if (!all) await rm(folder, { recursive: true, force: true });
  await mkdir(all ? folder : `${folder}/assets/i18n`, { recursive: true });

  const pathTo = (file: string) => `../../${file.replace(/\.ts$/, '')}`;
  const imports = editions.map((edition, at) => ({ ...edition, at }));
  const worded = imports.filter(({ textsFile }) => textsFile);
  const module = [
    '// Written by tools/editions.ts before each build.',
    `import { ${all ? '' : 'createEdition, '}createConfiguration } from '../../src/environments/assemble';`,
    ...(all
      ? [
          `import { appConfigurations } from '../../src/environments/app-configurations';`,
          `import { appSetup, createDemoEdition, demoRoot } from '../../src/environments/app-setup';`,
        ]
      : []),
    ...imports.map(({ at, file }) => `import e${at} from '${pathTo(file)}';`),
    ...worded.map(({ at, textsFile }) => `import t${at} from '${pathTo(textsFile!)}';`),
    'const editions = {',
    ...imports.map(({ id, at }) =>
      all
        ? `  '${id}': createDemoEdition('${id}', e${at}, '${demoKey(id)}'),`
        : `  '${id}': createEdition('${id}', e${at}, ${JSON.stringify(settingsOf(id))}),`,
    ),
    '};',
    all
      ? 'export const AppConfigurationList = appConfigurations.map((row) => createConfiguration(row, editions));'
      : `export const AppConfigurationList = [createConfiguration(${JSON.stringify(app)}, editions)];`,
    `export const BuildEdition: { readonly id: string } = ${
      all
        ? `Object.values(editions).find(({ id }) => id === (appSetup.edition ?? '${edition}')) ?? { id: String(appSetup.edition) }`
        : ids.includes(edition)
          ? `editions['${edition}']`
          : `{ id: '${edition}' }`
    };`,
    `export const ClientTextOverrides = { ${worded.map(({ id, at }) => `'${id}': t${at}`).join(', ')} };`,
    `export const DefaultGoogleMapsKey = ${JSON.stringify(settingsOf('*').googleMapsApiKey ?? '')};`,
    `export const MapServiceRoot = ${all && !mapKey ? 'demoRoot' : `'${mapServiceRoot}'`};`,
    `export const ShortLinkHosts: readonly string[] = ${JSON.stringify(shortLinkHosts)};`,
    `export const simulatedDevice = ${all ? 'appSetup.device' : 'undefined'};`,
    `export const simulatedNfc = ${all ? 'appSetup.nfc' : 'undefined'};`,
    `export const isRelease = ${!all};`,
    '',
  ].join('\n');

  const themes = new Map(editions.map(({ record, color }) => [record.cssTheme, color]));
  themes.delete(undefined);
  const roots = new Set(
    ids.map((id) => new URL(settingsOf(id).apiRoot).origin).filter((root) => root.startsWith('http:')),
  );
  const appColor = colorOf(source, app);
  const indexHtml = (await readFile('src/index.html', 'utf8'))
    .replace('%REACHABLE%', all ? 'http: ws:' : [...roots].join(' '))
    .replace('%ICON%', appIcon(appColor));

  const manifest = {
    name: app.applicationName,
    start_url: './',
    display: 'standalone',
    background_color: '#ffffff',
    theme_color: appColor,
    icons: [{ src: appIconPath, sizes: '512x512', type: 'image/png' }],
  };

  await Promise.all([
    writeChanged(`${folder}/editions.ts`, module),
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
              editions.map(({ id, record: { title, clientType, kestoType, emailConfirmIsEnabled } }) => ({
                id,
                title,
                clientType,
                kestoType,
                emailConfirmIsEnabled,
                apiKey: demoKey(id),
              })),
            ),
          ),
        ]
      : languageFiles(editions, source.editions.values()).map(([name, content]) =>
          writeChanged(`${folder}/assets/i18n/${name}`, content),
        )),
    hasImages && writeImages(folder, editions, source.editions.values(), appColor),
  ]);
}

/** The app that a release of this edition is. */
export async function describeApp(edition: string) {
  const source = await loadEditions();
  const app = source.appOf(edition);
  return {
    name: app.applicationName,
    color: colorOf(source, app),
    hasPush: app.clients.some((id) => source.editions.get(id)!.record.featurePushNotificationsEnabled),
  };
}

/** An app of several editions has the colour of its network's record. */
const colorOf = ({ editions }: EditionSource, { clients, networkClient }: AppConfigurationRow) =>
  editions.get(clients.length > 1 ? networkClient! : clients[0])!.color;

/** Nobody who names a member of a network expects the first app of the list. */
function warnOfFallback({ apps }: EditionSource, edition: string, app: AppConfigurationRow): void {
  if (app.id === edition || (app.clients.length === 1 && app.clients[0] === edition)) return;
  const network = apps.find(({ clients }) => clients.includes(edition));
  console.warn(
    `${edition} has no app of its own, so this is the first one, "${app.applicationName}". ` +
      (network
        ? `To see ${edition}, use --edition ${network.id} and pick it from the list.`
        : 'Add a line to src/environments/app-configurations.ts.'),
  );
}

/** Leaves an unchanged file alone, so that a running development server does not build again. */
async function writeChanged(file: string, text: string): Promise<void> {
  const before = await readFile(file, 'utf8').catch(() => undefined);
  if (before !== text) await writeFile(file, text);
}
