/**
 * Writes what a build knows of its editions to `generated/`: their records, themes and pictures and the start page.
 * The kind "all" holds every edition and talks to the demo back end; a release holds the one app configuration that
 * its edition's build chooses.
 */
import { createHash } from 'node:crypto';
import { glob, mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { basename } from 'node:path';
import type { AppConfigurationRow } from '../src/environments/app-configurations.ts';
import type { EditionSettings } from '../src/environments/assemble.ts';
import type { selectAppConfiguration } from '../src/environments/select-app-configuration.ts';
import type { ClientEdition } from '../src/models/client-edition.ts';
import { colorFromName, themeRule } from './colors.ts';
import { iconStyles } from './icons.ts';
import { appIcon, drawPictures, houseBrand, houseLogo } from './pictures.ts';
import { stationPictures } from './station-pictures.ts';
import { runSource } from './source.ts';

interface Source {
  readonly appConfigurations: readonly AppConfigurationRow[];
  readonly themes: Readonly<Record<string, string>>;
  readonly records: Readonly<Record<string, ClientEdition>>;
  readonly selectAppConfiguration: typeof selectAppConfiguration;
}

/** Where release builds look when their settings name no API root. */
const missingRoot = 'https://api.charging.example';

/** The host of the map's script; without a key of its own a developer's build takes the demo back end's map. */
const mapKey = process.env['GOOGLE_MAPS_KEY'];
const mapServiceRoot = process.env['MAP_SERVICE_ROOT'] ?? 'https://maps.googleapis.com';

/** Hosts of the short links on the charging points' stickers; the first is the one that is shown. */
const shortLinkHosts = (process.env['SHORT_LINK_HOSTS'] ?? 'ladepunkt.example,ladepunkt.test').split(',');

/** A key for editions without one in the settings; the demo back end knows it. */
const demoKey = (id: string) => createHash('md5').update(id).digest('hex');

async function findRecords(): Promise<Map<string, string>> {
  const files = new Map<string, string>();
  for await (const file of glob('src/environments/clients/**/*.ts')) {
    if (file.endsWith('.texts.ts')) continue;
    const id = basename(file, '.ts');
    if (files.has(id)) throw new Error(`Two editions have the id ${id}: ${files.get(id)} and ${file}`);
    files.set(id, file);
  }
  return new Map([...files].toSorted());
}

async function readSettings(): Promise<Record<string, Partial<EditionSettings>>> {
  const file = process.env['APP_SETTINGS'];
  return file ? (JSON.parse(await readFile(file, 'utf8')) as Record<string, object>) : {};
}

function loadSource(files: Map<string, string>): Promise<Source> {
  const ids = [...files.keys()];
  return runSource<Source>(`
    export { appConfigurations } from './src/environments/app-configurations';
    export { selectAppConfiguration } from './src/environments/select-app-configuration';
    export { themes } from './src/environments/themes';
    ${ids.map((id, at) => `import e${at} from './${files.get(id)}';`).join('\n')}
    export const records = { ${ids.map((id, at) => `'${id}': e${at}('${id}')`).join(', ')} };
  `);
}

export async function generate(kind: 'all' | 'release', edition = 'quillon'): Promise<void> {
  const all = kind === 'all';
  const files = await findRecords();
  if (!files.has(edition)) throw new Error(`There is no edition ${edition}. See src/environments/clients/.`);
  const [source, settings] = await Promise.all([loadSource(files), readSettings()]);

  const rows = all ? source.appConfigurations : [chooseRow(source, edition)];
  const ids = all
    ? [...files.keys()]
    : [...new Set(rows.flatMap(({ clients, networkClient }) => [...clients, networkClient ?? []].flat()))];
  const records = ids.map((id) => ({ ...source.records[id], id }));
  const colorOf = ({ id, cssTheme }: ClientEdition) =>
    source.themes[cssTheme ?? ''] ?? colorFromName(cssTheme ?? id);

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
  await mkdir(folder, { recursive: true });

  const imports = await Promise.all(
    ids.map(async (id, at) => {
      const texts = files.get(id)!.replace(/\.ts$/, '.texts.ts');
      const hasTexts = await readFile(texts).then(
        () => true,
        () => false,
      );
      return { id, at, hasTexts, path: `../../${files.get(id)!.replace(/\.ts$/, '')}` };
    }),
  );
  const module = [
    '// Written by tools/editions.ts before each build.',
    `import { ${all ? '' : 'createEdition, '}createConfiguration } from '../../src/environments/assemble';`,
    ...(all
      ? [
          `import { appConfigurations } from '../../src/environments/app-configurations';`,
          `import { appSetup, createDemoEdition, demoRoot } from '../../src/environments/app-setup';`,
        ]
      : []),
    ...imports.map(({ at, path }) => `import e${at} from '${path}';`),
    ...imports
      .filter(({ hasTexts }) => hasTexts)
      .map(({ at, path }) => `import t${at} from '${path}.texts';`),
    'const editions = {',
    ...imports.map(({ id, at }) =>
      all
        ? `  '${id}': createDemoEdition('${id}', e${at}, '${demoKey(id)}'),`
        : `  '${id}': createEdition('${id}', e${at}, ${JSON.stringify(settingsOf(id))}),`,
    ),
    '};',
    all
      ? 'export const AppConfigurationList = appConfigurations.map((row) => createConfiguration(row, editions));'
      : `export const AppConfigurationList = [createConfiguration(${JSON.stringify(rows[0])}, editions)];`,
    `export const BuildEdition: { readonly id: string } = ${
      all
        ? `Object.values(editions).find(({ id }) => id === (appSetup.edition ?? '${edition}')) ?? { id: String(appSetup.edition) }`
        : ids.includes(edition)
          ? `editions['${edition}']`
          : `{ id: '${edition}' }`
    };`,
    `export const ClientTextOverrides = { ${imports
      .filter(({ hasTexts }) => hasTexts)
      .map(({ id, at }) => `'${id}': t${at}`)
      .join(', ')} };`,
    `export const DefaultGoogleMapsKey = ${JSON.stringify(settingsOf('*').googleMapsApiKey ?? '')};`,
    `export const MapServiceRoot = ${all && !mapKey ? 'demoRoot' : `'${mapServiceRoot}'`};`,
    `export const ShortLinkHosts: readonly string[] = ${JSON.stringify(shortLinkHosts)};`,
    `export const simulatedDevice = ${all ? 'appSetup.device' : 'undefined'};`,
    `export const simulatedNfc = ${all ? 'appSetup.nfc' : 'undefined'};`,
    `export const isRelease = ${!all};`,
    '',
  ].join('\n');

  const themes = new Map(records.map((record) => [record.cssTheme, colorOf(record)]));
  themes.delete(undefined);
  const roots = new Set(
    ids.map((id) => new URL(settingsOf(id).apiRoot).origin).filter((root) => root.startsWith('http:')),
  );
  const startPage = (await readFile('src/index.html', 'utf8')).replace(
    '%REACHABLE%',
    all ? 'http: ws:' : [...roots].join(' '),
  );

  const appColor = colorOf({ ...source.records[edition], id: edition });
  const manifest = {
    name: chooseRow(source, edition).applicationName,
    start_url: './',
    display: 'standalone',
    background_color: '#ffffff',
    theme_color: appColor,
    icons: [{ src: appIcon, sizes: '512x512', type: 'image/png' }],
  };

  await Promise.all([
    writeChanged(`${folder}/editions.ts`, module),
    writeChanged(`${folder}/index.html`, startPage),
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
              records.map(({ id, title, clientType, kestoType }) => ({
                id,
                title,
                clientType,
                kestoType,
                apiKey: demoKey(id),
              })),
            ),
          ),
        ]
      : []),
    drawPictures([houseLogo, ...Object.keys(stationPictures)], houseBrand, folder),
    drawPictures([appIcon], { title: '', color: appColor }, folder),
    ...records.map((record) =>
      drawPictures(
        [
          record.headerLogo,
          record.logo,
          record.welcomeImage,
          ...(record.introductionWizard?.slides.map(({ image }) => `assets/introduction-wizard/${image}`) ??
            []),
        ].filter((path) => !!path) as string[],
        { title: record.title, color: colorOf(record) },
        folder,
      ),
    ),
  ]);
}

/** The app that a release of this edition is. */
export async function describeApp(edition: string) {
  const source = await loadSource(await findRecords());
  const record = source.records[edition];
  if (!record) throw new Error(`There is no edition ${edition}. See src/environments/clients/.`);
  const { applicationName, clients } = chooseRow(source, edition);
  return {
    name: applicationName,
    color: source.themes[record.cssTheme ?? ''] ?? colorFromName(record.cssTheme ?? edition),
    hasPush: clients.some((id) => source.records[id].featurePushNotificationsEnabled),
  };
}

function chooseRow(source: Source, edition: string): AppConfigurationRow {
  const editions = Object.fromEntries(Object.keys(source.records).map((id) => [id, { id }]));
  const rows = source.appConfigurations.map((row) => ({
    id: row.id,
    clients: row.clients.map((id) => editions[id]),
    row,
  }));
  return source.selectAppConfiguration(rows, editions[edition]).row;
}

/** Leaves an unchanged file alone, so that a running development server does not build again. */
async function writeChanged(file: string, text: string): Promise<void> {
  const before = await readFile(file, 'utf8').catch(() => undefined);
  if (before !== text) await writeFile(file, text);
}
