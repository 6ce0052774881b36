/** The settings file: API roots, keys and whatever else of an edition is no part of the repository. */
import { readFile } from 'node:fs/promises';
import type { EditionSettings } from '../src/environments/assemble.ts';
import { checkEditions } from './edition-source.ts';

/** What is built without `--edition`. Who forgets the "--" before it has told npm, and means it all the same. */
export const defaultEdition = process.env['npm_config_edition'] ?? 'quillon';

/** The map key of editions that have none of their own. */
export const mapKey = process.env['GOOGLE_MAPS_KEY'];

/** `T` is what it says of an edition, by the edition's id, and of all under "*". */
export async function readSettings<T>(file = process.env['APP_SETTINGS']): Promise<Record<string, T>> {
  if (!file) throw new Error('APP_SETTINGS must be the path of the settings file (see README).');
  try {
    const settings = JSON.parse(await readFile(file, 'utf8')) as Record<string, T>;
    // What stands under a misspelt id would be left out of a release in silence.
    const ids = [settings, settings['native'] ?? {}].flatMap(Object.keys);
    checkEditions(ids.filter((id) => !['*', 'native'].includes(id)));
    return settings;
  } catch (error) {
    throw new Error(`The settings in ${file} can't be used: ${(error as Error).message}`, { cause: error });
  }
}

export const wrongSetting = (name: string, expected: string) =>
  new Error(`The setting ${name} must be ${expected} (see README).`);

/** What no edition can go without. */
const needed = [
  ['apiRoot', /^https?:\/\/[^?#]*[^?#/]$/, 'the URL of the API, without a slash at its end'],
  ['apiKey', /^[^?#/]+$/, 'the key by which the API knows the edition'],
  ['googleMapsApiKey', /./, 'a key for Google Maps'],
] as const;

/** Tells what a release has to know of each of its editions. */
export async function readEditionSettings(
  ids: readonly string[],
  file?: string,
): Promise<(id: string) => EditionSettings> {
  const settings = await readSettings<EditionSettings>(file);
  const settingsOf = (id: string): EditionSettings => ({
    ...settings['*'],
    ...(mapKey && { googleMapsApiKey: mapKey }),
    ...settings[id],
  });
  for (const id of ids) {
    for (const [name, form, expected] of needed) {
      if (!form.test(settingsOf(id)[name] ?? '')) throw wrongSetting(`${id}.${name}`, expected);
    }
  }
  return settingsOf;
}
