import { readFile } from 'node:fs/promises';
import { dirname, resolve } from 'node:path';
import project from '../../package.json' with { type: 'json' };
import type { AppIcon } from '../app-icon.ts';
import { describeApp } from '../editions.ts';
import {
  type NativeSettings,
  readEditionSettings,
  readNativeSettings,
  settingsFile,
  wrongSetting,
} from '../settings.ts';

/**
 * The first systems whose web views know ES2024, which the app is written in (`lib` in tsconfig.json). Android's web
 * view is updated apart from the system; the system's own limit comes from the scanner.
 */
export const oldest = { ios: '17.4', androidSdk: 26, androidWebView: 119 };

export interface NativeApp {
  /** The application id on Android and the bundle id on iOS. */
  readonly id: string;
  readonly name: string;
  readonly icon: AppIcon;
  readonly version: string;
  readonly build: number;
  /** Only in apps with push notifications. */
  readonly firebase?: { readonly android: string; readonly ios: string };
}

export async function describeNativeApp(edition: string, from = settingsFile()): Promise<NativeApp> {
  const { hasPush, editions, ...looks } = await describeApp(edition);
  const settingsOf = await readEditionSettings(editions, from);
  for (const { id } of editions) {
    if (!settingsOf(id).apiRoot.startsWith('https:'))
      throw wrongSetting(`${id}.apiRoot`, 'served over HTTPS, as a phone requests nothing else');
  }
  const settings = await readNativeSettings(edition, from);
  const { id = defaultId(edition), version = project.version, build = 1 } = settings;

  const wrong = (name: keyof NativeSettings, expected: string) =>
    wrongSetting(`native.${edition}.${name}`, expected);
  // Android allows no hyphen in an id, iOS no underscore.
  if (!/^[a-z][a-z\d]*(\.[a-z][a-z\d]*)+$/i.test(id)) throw wrong('id', 'like com.example.app');
  if (!/^\d+(\.\d+){0,2}$/.test(version)) throw wrong('version', 'like 1.2.3');
  if (!Number.isInteger(build) || build < 1) throw wrong('build', 'a whole number from 1');

  const firebaseFile = async (name: keyof typeof firebaseFiles) => {
    const { original, appId } = firebaseFiles[name];
    const file = resolve(dirname(from), settings[name] ?? '');
    const content = await readFile(file, 'utf8').catch(() => '');
    const ids = new Set(Array.from(content.matchAll(appId), ([, found]) => found));
    if (!ids.size)
      throw wrong(name, `the path of Firebase's ${original}, as this app has push notifications`);
    if (!ids.has(id)) throw wrong('id', `as in Firebase's ${original}: ${[...ids].join(' or ')}`);
    return file;
  };
  const firebase = hasPush && {
    android: await firebaseFile('firebaseAndroid'),
    ios: await firebaseFile('firebaseIos'),
  };
  return { ...looks, id, version, build, ...(firebase && { firebase }) };
}

/** Firebase's own names for its files, and where they say for which apps they are: no other can be built with them. */
const firebaseFiles = {
  firebaseAndroid: { original: 'google-services.json', appId: /"package_name": *"([^"]+)/g },
  firebaseIos: { original: 'GoogleService-Info.plist', appId: /BUNDLE_ID<\/key>\s*<string>([^<]+)/g },
};

/** Good for a developer's phone, not for a store. */
const defaultId = (edition: string) =>
  `example.charging.${edition.replace(/[^a-z\d]/gi, '').replace(/^\d/, 'app$&')}`;
