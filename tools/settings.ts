/** The settings file: API roots, keys and whatever else of an edition is no part of the repository. */
import { readFile } from 'node:fs/promises';
import type { EditionSettings } from '../src/environments/assemble.ts';
import type { EditionFields } from '../src/environments/edition-record.ts';
import { ClientType } from '../src/models/edition-enums.ts';
import { checkEditions, type Edition, nearest } from './edition-source.ts';

/**
 * Without the "--" before it, npm takes `--edition` for an option of its own. From version 12 on it refuses that; before,
 * it passes on the id here of `--edition=velmara`, and of `--edition velmara` only "true": the id is then left among the
 * arguments.
 */
const editionForNpm = process.env['npm_config_edition'];

/** What is built without `--edition`. */
export const defaultEdition = editionForNpm ?? 'quillon';

/** What a command has been given, with the option that npm has kept. */
export function readArgs(): string[] {
  const args = process.argv.slice(2);
  const isId = editionForNpm === 'true' && args.length > 0 && !args[0].startsWith('-');
  return isId ? ['--edition', ...args] : args;
}

/** The map key of editions that have none of their own. */
export const mapKey = process.env['GOOGLE_MAPS_KEY'];

/** What the file says of an edition under "native". */
export interface NativeSettings {
  readonly id?: string;
  readonly version?: string;
  readonly build?: number;
  /** Paths of Firebase's two files, from the folder of the settings. */
  readonly firebaseAndroid?: string;
  readonly firebaseIos?: string;
}

/** By the editions' ids, and of all of them under "*". */
type PerEdition<T> = Readonly<Record<string, T | undefined>>;

const nativeNames = ['id', 'version', 'build', 'firebaseAndroid', 'firebaseIos'];

interface Need {
  /** Of a text, or of a list as JSON. */
  readonly form: RegExp;
  readonly expected: string;
  /** Whether an edition needs it; without this, every edition does. */
  readonly by?: (record: EditionFields) => unknown;
}

const needs: Readonly<Record<keyof EditionSettings, Need>> = {
  apiRoot: {
    form: /^https?:\/\/[^?#]*[^?#/]$/,
    expected: 'the URL of the API, without a slash at its end',
  },
  apiKey: {
    form: /^[\da-f]{32}$/,
    expected: 'the key by which the API knows the edition, of 32 digits from 0 to 9 and a to f',
  },
  googleMapsApiKey: { form: /^[\w-]+$/, expected: 'a key for Google Maps' },
  sentryDsn: {
    form: /^https:\/\/\w+@.+\/\d+$/,
    expected: 'the DSN of a Sentry project, as this edition reports crashes',
    by: ({ sentry }) => sentry?.sentryIsActive,
  },
  promotionToken: {
    form: /^\w+$/,
    expected: 'the token for the promotion service, as this edition gives coupons',
    by: ({ qrcodePromotion }) => qrcodePromotion,
  },
  shortLinkHosts: {
    form: /^\[("[a-z\d-]+(\.[a-z\d-]+)+",?)+\]$/,
    expected: 'a list of the hosts in the links on stickers, as this edition scans or registers them',
    by: ({ adhocForward, clientType, lppDisableAdHocQrSticker }) =>
      adhocForward || (clientType === ClientType.STANDORTPARTNER && !lppDisableAdHocQrSticker),
  },
};

export const settingsFile = () => process.env['APP_SETTINGS'] || 'settings.json';

async function readSettings(file = settingsFile()) {
  try {
    const content = JSON.parse(await readFile(file, 'utf8')) as { native?: PerEdition<NativeSettings> };
    const { native = {}, ...others } = content;
    const editions: PerEdition<EditionSettings> = others;
    // What stands under a misspelt id or name would be left out of a release in silence.
    checkNames(editions, Object.keys(needs));
    checkNames(native, nativeNames, 'native.');
    return { editions, native };
  } catch (error) {
    throw new Error(`The settings in ${file} can't be used (see README): ${(error as Error).message}`, {
      cause: error,
    });
  }
}

function checkNames(settings: PerEdition<object>, known: readonly string[], path = ''): void {
  checkEditions(Object.keys(settings).filter((id) => id !== '*'));
  for (const [id, values = {}] of Object.entries(settings)) {
    const wrong = Object.keys(values).find((name) => !known.includes(name));
    if (wrong)
      throw new Error(`There is no setting ${path}${id}.${wrong}. Did you mean ${nearest(wrong, known)[0]}?`);
  }
}

export const wrongSetting = (name: string, expected: string) =>
  new Error(`The setting ${name} must be ${expected} (see README).`);

/** Tells what a release has to know of each of its editions. */
export async function readEditionSettings(
  editions: readonly Edition[],
  file?: string,
): Promise<(id: string) => EditionSettings> {
  const { editions: settings } = await readSettings(file);
  const settingsOf = (id: string) =>
    ({
      ...settings['*'],
      ...(mapKey && { googleMapsApiKey: mapKey }),
      ...settings[id],
    }) as EditionSettings;
  for (const { id, record } of editions) {
    for (const [name, { form, expected, by }] of Object.entries(needs)) {
      const isNeeded = !by || by(record);
      const value = settingsOf(id)[name as keyof EditionSettings] ?? '';
      if (isNeeded && !form.test(typeof value === 'string' ? value : JSON.stringify(value)))
        throw wrongSetting(`${id}.${name}`, expected);
    }
  }
  return settingsOf;
}

export async function readNativeSettings(edition: string, file?: string): Promise<NativeSettings> {
  const { native } = await readSettings(file);
  return { ...native['*'], ...native[edition] };
}
