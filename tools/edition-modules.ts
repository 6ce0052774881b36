/** The modules in which a build finds its editions. */
import { createHash } from 'node:crypto';
import type { AppConfigurationRow } from '../src/environments/app-configurations.ts';
import type { EditionSettings } from '../src/environments/assemble.ts';
import type { Edition } from './edition-source.ts';

type Modules = Readonly<Record<string, string>>;

/** By which the demo back end knows an edition. */
export const demoKey = (id: string) => createHash('md5').update(id).digest('hex');

/** Every edition in one script, for development and tests. */
export function allEditions(editions: readonly Edition[]): Modules {
  const pathTo = (file: string) => `../../${file.replace(/\.ts$/, '')}`;
  const lines = [
    `import { createConfiguration } from '../../src/environments/assemble';`,
    `import { appConfigurations } from '../../src/environments/app-configurations';`,
    `import { appSetup, createDemoEdition } from '../../src/environments/app-setup';`,
    ...editions.map(({ file }, at) => `import e${at} from '${pathTo(file)}';`),
    ...editions.map(({ textsFile }, at) => (textsFile ? `import t${at} from '${pathTo(textsFile)}';` : '')),
    'const editions = {',
    ...editions.map(
      ({ id, textsFile }, at) =>
        `  '${id}': createDemoEdition('${id}', e${at}, ${textsFile ? `t${at}` : 'undefined'}, '${demoKey(id)}'),`,
    ),
    '};',
    'export const AppConfigurationList = appConfigurations.map((row) => createConfiguration(row, editions));',
    `const id = appSetup.edition ?? 'quillon';`,
    'export const BuildEdition = Object.values(editions).find((edition) => edition.id === id) ?? { id };',
  ];
  return { 'editions.ts': module(lines) };
}

/**
 * The one app of a release: what its list shows of each edition, and a module for each record, so that the app loads
 * only the one it serves. It holds the record's values, as each module of its source would be a request of its own.
 */
export function releasedEditions(
  app: AppConfigurationRow,
  edition: string,
  editions: readonly Edition[],
  settingsOf: (id: string) => EditionSettings,
): Modules {
  const list = [
    `import { type BuiltEdition, createConfiguration } from '../../src/environments/assemble';`,
    'const editions: Record<string, BuiltEdition> = {',
    ...editions.map(({ id, record: { title, logo, mapCenter } }) => {
      const load = `import('../release/records/${id}').then(({ record }) => record)`;
      return `  '${id}': { ...${toSource({ id, title, logo, mapCenter })}, load: () => ${load} },`;
    }),
    '};',
    `export const AppConfigurationList = [createConfiguration(${toSource(app)}, editions)];`,
    `export const BuildEdition = editions['${edition}'] ?? { id: '${edition}' };`,
  ];
  const records = editions.map(({ id, record, texts }): [string, string] => [
    `records/${id}.ts`,
    module([
      `import { createEdition } from '../../../src/environments/assemble';`,
      `export const record = createEdition('${id}', ${[record, texts, settingsOf(id)].map(toSource).join(', ')});`,
    ]),
  ]);
  return { 'editions.ts': module(list), ...Object.fromEntries(records) };
}

/** The source of a module, from its lines. */
export const module = (lines: readonly string[]) =>
  ['// Written by tools/editions.ts before each build.', ...lines, ''].join('\n');

/** A value as JavaScript: JSON, and regular expressions, for which that has no form. */
function toSource(value: unknown): string {
  if (typeof value === 'string') return JSON.stringify(value);
  if (value instanceof RegExp || typeof value !== 'object' || !value) return String(value);
  if (Array.isArray(value)) return `[${value.map(toSource).join()}]`;
  return `{${Object.entries(value)
    .map(([name, part]) => `${JSON.stringify(name)}:${toSource(part)}`)
    .join()}}`;
}
