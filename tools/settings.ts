/** The settings file: API roots, keys and whatever else of an edition is no part of the repository. */
import { readFile } from 'node:fs/promises';
import type { EditionSettings } from '../src/environments/assemble.ts';

/** The map key of editions that have none of their own. */
export const mapKey = process.env['GOOGLE_MAPS_KEY'];

/** `T` is what it says of an edition, by the edition's id, and of all under "*". */
export async function readSettings<T>(file = process.env['APP_SETTINGS']): Promise<Record<string, T>> {
  if (!file) throw new Error('APP_SETTINGS must be the path of the settings file (see README).');
  return JSON.parse(await readFile(file, 'utf8')) as Record<string, T>;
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
export async function readEditionSettings(ids: readonly string[]): Promise<(id: string) => EditionSettings> {
  const settings = await readSettings<EditionSettings>();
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
