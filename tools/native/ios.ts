import { createHash } from 'node:crypto';
import { copyFile, readdir, readFile, writeFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { permissionReasons, scannerTexts } from '../../src/core/platform/permission-reasons.ts';
import { type NativeApp, oldest } from './app.ts';
import { plist } from './capacitor.ts';
import { type Change, edit } from './edit.ts';

const reasons = {
  NSCameraUsageDescription: permissionReasons.camera,
  NFCReaderUsageDescription: permissionReasons.nfc,
  NSLocationWhenInUseUsageDescription: permissionReasons.location,
  // Never shown, but the store demands it of the plugin's library.
  NSLocationAlwaysAndWhenInUseUsageDescription: permissionReasons.location,
};

const pushDelegate = `    func application(_ application: UIApplication, didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data) {
        NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: deviceToken)
    }

    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }
`;

/**
 * Capacitor listens for tapped notifications only from here on, which can be too late for the one that has opened the
 * app. Where it hears of that, too, the app shows the text once.
 */
const openingNotification = `
        if let response = connectionOptions.notificationResponse,
           let controller = window?.rootViewController as? CAPBridgeViewController {
            controller.loadViewIfNeeded()
            controller.bridge?.notificationRouter.pushNotificationHandler?.didReceive(response: response)
        }`;

/** Makes the app's own project of Capacitor's template. */
export async function fillIos(app: NativeApp, folder: string): Promise<void> {
  const source = (file: string) => join(folder, 'App/App', file);
  const project = join(folder, 'App/App.xcodeproj/project.pbxproj');
  const texts = await translate(reasons);
  const languages = Object.keys(texts);

  const info = {
    ...plist.parse(await readFile(source('Info.plist'), 'utf8')),
    ...texts['en'],
    CFBundleLocalizations: languages,
    UIUserInterfaceStyle: 'Light',
    // The app has only HTTPS and the keychain. Unless it says so, each upload to the store waits for an answer.
    ITSAppUsesNonExemptEncryption: false,
    // Firebase would call Google before the user has agreed.
    ...(app.firebase && { FirebaseMessagingAutoInitEnabled: false }),
  };
  const entitlements = {
    // It covers NDEF, which the store no longer accepts as a format of its own.
    'com.apple.developer.nfc.readersession.formats': ['TAG'],
    // Xcode makes it "production" when it signs for the store.
    ...(app.firebase && { 'aps-environment': 'development' }),
  };
  await writeFile(source('Info.plist'), plist.build(info));
  await writeFile(source('App.entitlements'), plist.build(entitlements));
  await writeFile(source('InfoPlist.xcstrings'), stringCatalog(texts));
  await writeFile(source('Localizable.xcstrings'), stringCatalog(await translate(scannerTexts)));
  // The splash screen would jump down with the page.
  await edit(source('capacitor.config.json'), [['"overlaysWebView": false', '"overlaysWebView": true']]);
  await edit(project, [
    ['IPHONEOS_DEPLOYMENT_TARGET = 15.0', `IPHONEOS_DEPLOYMENT_TARGET = ${oldest.ios}`],
    ['MARKETING_VERSION = 1.0', `MARKETING_VERSION = ${app.version}`],
    ['CURRENT_PROJECT_VERSION = 1', `CURRENT_PROJECT_VERSION = ${app.build}`],
    ['CODE_SIGN_STYLE', 'CODE_SIGN_ENTITLEMENTS = App/App.entitlements;\n\t\t\t\t$&'],
    ['knownRegions = (\n\t\t\t\ten,', `knownRegions = (\n\t\t\t\t${languages.join(', ')},`],
    ...addResource('InfoPlist.xcstrings', 'text.json.xcstrings'),
    ...addResource('Localizable.xcstrings', 'text.json.xcstrings'),
  ]);

  if (!app.firebase) return;
  await copyFile(app.firebase.ios, source('GoogleService-Info.plist'));
  await edit(project, addResource('GoogleService-Info.plist', 'text.plist.xml'));
  await edit(source('AppDelegate.swift'), [['    func applicationWillResignActive', `${pushDelegate}\n$&`]]);
  await edit(source('SceneDelegate.swift'), [
    ['import Capacitor', '$&\nimport UserNotifications'],
    ['willConnectTo: session, options: connectionOptions)', `$&\n${openingNotification}`],
  ]);
}

type Texts = Record<string, Record<string, string>>;

/** In every language of the app. */
async function translate(source: Record<string, string>): Promise<Texts> {
  const texts: Texts = {};
  for (const file of await readdir('src/assets/i18n')) {
    const translations = JSON.parse(await readFile(join('src/assets/i18n', file), 'utf8')) as Record<
      string,
      string
    >;
    texts[basename(file, '.json')] = mapValues(source, (text) => {
      if (!translations[text]) throw new Error(`src/assets/i18n/${file} lacks "${text}"`);
      return translations[text];
    });
  }
  return texts;
}

const stringCatalog = (texts: Texts) =>
  JSON.stringify(
    {
      version: '1.0',
      sourceLanguage: 'en',
      strings: mapValues(texts['en'], (_, key) => ({
        extractionState: 'manual',
        localizations: mapValues(texts, (text) => ({
          stringUnit: { state: 'translated', value: text[key] },
        })),
      })),
    },
    null,
    2,
  );

const mapValues = <T, U>(record: Record<string, T>, map: (value: T, key: string) => U) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value, key)]));

/** Xcode packs only files that its project lists, in four places. */
function addResource(name: string, type: string): Change[] {
  const [file, packed] = ['file', 'packed'].map((role) =>
    createHash('sha1').update(`${role} ${name}`).digest('hex').slice(0, 24).toUpperCase(),
  );
  return [
    [
      '/* End PBXFileReference',
      `\t\t${file} = {isa = PBXFileReference; lastKnownFileType = ${type}; path = "${name}"; sourceTree = "<group>"; };\n$&`,
    ],
    ['/* End PBXBuildFile', `\t\t${packed} = {isa = PBXBuildFile; fileRef = ${file}; };\n$&`],
    ['/* config.xml */,', `$&\n\t\t\t\t${file} /* ${name} */,`],
    ['/* config.xml in Resources */,', `$&\n\t\t\t\t${packed} /* ${name} in Resources */,`],
  ];
}
