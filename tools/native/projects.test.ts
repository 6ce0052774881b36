/*
 * Builds whole Android and iOS projects from invented settings in a scratch folder, then reads
 * them back as their tools would: manifest, property lists, Xcode project, Swift packages and
 * pixels. The later tests build no project and check that unusable settings or source files are
 * refused with a message that names the culprit. The tests share that one folder, and files of an
 * earlier test stay in it until they are overwritten or a new project replaces them. It is removed
 * after the last test.
 */
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { cp, mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { after, test } from 'node:test';
import { pathToFileURL } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import tsconfig from '../../tsconfig.json' with { type: 'json' };
import { type AppIcon, findAppIcon } from '../app-icon.ts';
import { generate } from '../editions.ts';
import { describeNativeApp } from './app.ts';
import { capacitorLibrary, plist } from './capacitor.ts';
import { checkForKeys, writeProjects } from './projects.ts';

// Inside the project, where Capacitor finds the plugins.
const folder = 'generated/projects-test';
// With `force`, a run that stopped before it wrote anything can clean up too.
after(() => rm(folder, { recursive: true, force: true }));

/**
 * Names are relative to the scratch folder. A file of the same name is overwritten and others
 * stay, so a test can change one file and keep the rest.
 */
async function write(files: Record<string, string>): Promise<void> {
  for (const [name, content] of Object.entries(files)) {
    await mkdir(dirname(join(folder, name)), { recursive: true });
    await writeFile(join(folder, name), content);
  }
}

/** All that a release can need. */
const complete = {
  apiRoot: 'https://api.example.com',
  apiKey: '0123456789abcdef'.repeat(2),
  googleMapsApiKey: 'key',
  sentryDsn: 'https://key@sentry.example.com/1',
  promotionToken: 'token',
  shortLinkHosts: ['short.example.com'],
};

/**
 * The settings under "*" meet each need of a release, so a refusal can come only from what the
 * caller passes as `native`. The two Firebase files differ on purpose: the JSON knows two ids and
 * the property list only one, so that `com.example.other` fits Android's file but not that of iOS.
 */
async function describe(edition: string, native: object) {
  await write({
    'settings.json': JSON.stringify({ '*': complete, native }),
    'firebase.json': JSON.stringify([
      { package_name: 'com.example.other' },
      { package_name: 'com.example.sonnfeld' },
    ]),
    'firebase.plist': plist.build({ BUNDLE_ID: 'com.example.sonnfeld' }),
  });
  return describeNativeApp(edition, join(folder, 'settings.json'));
}

/** With the files that `describe` writes. */
const firebase = {
  id: 'com.example.sonnfeld',
  firebaseAndroid: 'firebase.json',
  firebaseIos: 'firebase.plist',
};

const read = (file: string) => readFile(join(folder, file), 'utf8');
const android = (file: string) => `android/app/src/main/${file}`;
const ios = (file: string) => `ios/App/App/${file}`;

/** The folders that a Swift package names, of itself or of other packages. */
const foldersOf = async (swiftPackage: string) =>
  Array.from(
    (await readFile(join(swiftPackage, 'Package.swift'), 'utf8')).matchAll(/path: "(.+?)"/g),
    ([, path]) => join(swiftPackage, path),
  );

/** Makes both projects around a stand-in for the web app, and reads them as their tools would. */
async function makeProjects(edition: string, native: object, icon?: AppIcon) {
  // The `sw.js` is there to be left out: `writeProjects` copies the web app without it, which a
  // test checks in both projects.
  await write({
    'package.json': '{}',
    'web/index.html': '<head></head>',
    'web/sw.js': '',
  });
  const described = await describe(edition, native);
  // A delivered icon replaces the one that the edition would have; all else stays as described.
  const app = icon ? { ...described, icon } : described;
  // This deletes `android`, `ios` and `dist/installed` in the folder first, so nothing from the
  // project of an earlier test can make a later one pass. The web app lies outside these three and
  // survives.
  await writeProjects(app, join(folder, 'web'), folder);

  const { manifest } = await capacitorLibrary('xml2js').parseStringPromise(
    await read(android('AndroidManifest.xml')),
  );
  // xml2js keeps an element's attributes under `$` and gives no list at all for elements that
  // don't occur, hence the empty default. An element without the attribute yields undefined, which
  // makes an exact comparison fail.
  const attributes = (elements: { $: Record<string, string> }[] = [], name = 'android:name') =>
    elements.map(({ $ }) => $[name]);
  const { objects } = capacitorLibrary('xcode')
    .project(join(folder, 'ios/App/App.xcodeproj/project.pbxproj'))
    .parseSync().hash.project;
  // Without one of them Swift's package manager stops.
  const swiftPlugins = await foldersOf(join(folder, 'ios/App/CapApp-SPM'));
  // Two levels deep: the app's package names the folders of the plugins, and the package of each
  // plugin names folders of its own. The check below needs both levels to exist on disk.
  const swiftFolders = (await Promise.all(swiftPlugins.map(foldersOf))).flat();
  assert.deepEqual(
    swiftFolders.filter((path) => !existsSync(path)),
    [],
  );

  // The parser groups the project's objects by kind and then by id. The first entry here is the
  // phase whose files are packed into the app.
  const [resources] = Object.values<{ files: { value: string }[] }>(objects.PBXResourcesBuildPhase);
  // Some values are shortened for the tests: of a permission only the part after the last dot is
  // kept, so `android.permission.CAMERA` becomes `CAMERA`. A packed file is found in two steps,
  // from the build file to its file reference to the path, which keeps the quotes of the project
  // file. The parser also puts comments among the build configurations as plain strings; these
  // have no `buildSettings`, so the filter drops them along with configurations that name no
  // Info.plist.
  return {
    app,
    permissions: attributes(manifest['uses-permission']).map((name) => name.split('.').at(-1)),
    required: new Set(attributes(manifest['uses-feature'], 'android:required')),
    metaData: attributes(manifest.application[0]['meta-data'], 'android:resource'),
    launchModes: attributes(manifest.application[0].activity, 'android:launchMode'),
    info: plist.parse(await read(ios('Info.plist'))),
    entitlements: Object.keys(plist.parse(await read(ios('App.entitlements')))),
    packed: resources.files.map(
      ({ value }) => objects.PBXFileReference[objects.PBXBuildFile[value].fileRef]?.path,
    ),
    targets: Object.values<{ buildSettings?: Record<string, unknown> }>(objects.XCBuildConfiguration)
      .map(({ buildSettings }) => buildSettings!)
      .filter((settings) => settings?.['INFOPLIST_FILE']),
    plugins: {
      android: await read(android('assets/capacitor.plugins.json')),
      ios: await read('ios/App/CapApp-SPM/Package.swift'),
    },
  };
}

/** Width, height and colour type from the header, and the colour at the middle of the left edge or of the whole. */
async function readImage(file: string, at: 'edge' | 'middle' = 'edge') {
  // A PNG starts with 8 bytes of signature, then 4 of length and 4 of chunk type, so the width is
  // at byte 16 and the height at 20. Byte 25 is the colour type, where 6 means RGB with alpha.
  const png = await readFile(join(folder, file));
  const [width, height] = [png.readUInt32BE(16), png.readUInt32BE(20)];
  // The picture is drawn on a canvas of one pixel, shifted so that the wanted point lands on it.
  // For a side of 1024 that is the point 2, 512 at the edge, or 512, 512 in the middle.
  const x = at === 'edge' ? 2 : width / 2;
  const { pixels } = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="1" height="1"><image x="-${x}" y="-${height / 2}" width="${width}" height="${height}" href="data:image/png;base64,${png.toString('base64')}"/></svg>`,
  ).render();
  // The canvas holds a single pixel of four bytes; the first three are red, green and blue.
  return { width, height, hasAlpha: png[25] === 6, color: `#${pixels.toString('hex', 0, 3)}` };
}

/** A firm's own icon: a red square on blue. */
async function deliverIcon(side: number): Promise<AppIcon> {
  // The red square reaches from a quarter to three quarters of the side, from 256 to 768 of 1024.
  // A sample in the middle therefore shows red and one at the edge blue.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}"><rect width="100%" height="100%" fill="#0000ff"/><rect x="25%" y="25%" width="50%" height="50%" fill="#ff0000"/></svg>`;
  // Arguments are evaluated before `makeProjects` writes anything, so the folder may not exist
  // yet.
  await mkdir(folder, { recursive: true });
  await writeFile(join(folder, 'firm.png'), new Resvg(drawing).render().asPng());
  // The file is named after the id given here. The white is in neither part of the drawing: when a
  // test finds blue as the icon's background, it was taken from the picture.
  return findAppIcon({ id: 'firm', color: '#ffffff' }, folder);
}

// The edition's own settings win over those under "*". So the id must come out as
// `com.example.sonnfeld` and not `com.example.other`, while version 2.3.4 and build 7 are
// inherited.
test('an edition with push gets its name, id, version, images and everything for Firebase', async () => {
  const { app, permissions, metaData, info, entitlements, packed, targets, plugins } = await makeProjects(
    'sonnfeld',
    {
      '*': { version: '2.3.4', build: 7, id: 'com.example.other' },
      sonnfeld: firebase,
    },
  );

  assert.match(await read(android('res/values/strings.xml')), /"app_name">Stadtwerke Sonnfeld</);
  assert.match(
    await read('android/app/build.gradle'),
    /applicationId "com.example.sonnfeld".*versionCode 7\s+versionName "2.3.4"/s,
  );
  assert.equal(info['CFBundleDisplayName'], 'Stadtwerke Sonnfeld');
  // Two build configurations carry an Info.plist, and both must agree, or one kind of build would
  // have another id or version. `String` makes it irrelevant whether the parser returns the build
  // as a number or a text.
  assert.deepEqual(
    targets.map((target) => [
      target['PRODUCT_BUNDLE_IDENTIFIER'],
      target['MARKETING_VERSION'],
      String(target['CURRENT_PROJECT_VERSION']),
      target['CODE_SIGN_ENTITLEMENTS'],
    ]),
    Array(2).fill(['com.example.sonnfeld', '2.3.4', '7', 'App/App.entitlements']),
  );

  // Only the icon for iOS must have no alpha channel, as the App Store refuses one that does. At
  // the left edge, each of these pictures shows the icon's own colour.
  for (const [file, width, height, hasAlpha] of [
    [ios('Assets.xcassets/AppIcon.appiconset/AppIcon-512@2x.png'), 1024, 1024, false],
    [ios('Assets.xcassets/Splash.imageset/splash-2732x2732.png'), 2732, 2732, true],
    [android('res/mipmap-xxxhdpi/ic_launcher.png'), 192, 192, true],
    [android('res/drawable-land-hdpi/splash.png'), 800, 480, true],
  ] as const) {
    assert.deepEqual(await readImage(file), { width, height, hasAlpha, color: app.icon.color }, file);
  }

  assert.ok(permissions.includes('POST_NOTIFICATIONS'));
  // The manifest only refers to the drawable; without the file, Android's build stops at the
  // reference.
  assert.ok(
    metaData.includes('@drawable/pushicon') && existsSync(join(folder, android('res/drawable/pushicon.xml'))),
  );
  assert.equal(await read('android/app/google-services.json'), await read('firebase.json'));
  assert.match(plugins.android, /push-notifications/);
  assert.match(plugins.ios, /push-notifications.*fcm/s);
  assert.equal(await read(ios('GoogleService-Info.plist')), await read('firebase.plist'));
  // Lying in the folder is not enough: Xcode packs only what the resources phase lists. The inner
  // quotes belong to the path as the project file writes it.
  assert.ok(packed.includes('"GoogleService-Info.plist"'));
  assert.ok(entitlements.includes('aps-environment'));
  // iOS hands the push token to the app delegate, which has to pass it on to Capacitor, or the
  // plugin never hears of it.
  assert.match(await read(ios('AppDelegate.swift')), /capacitorDidRegisterForRemoteNotifications/);
  const config = JSON.parse(await read(ios('capacitor.config.json')));
  assert.deepEqual(config.plugins.PushNotifications.presentationOptions, ['alert', 'badge', 'sound']);
});

// With no native settings at all, this also covers the defaults, such as an id made from the
// edition's own, where `standortpartner-tavek` loses its hyphen.
test('an ordinary edition has its firm’s icon, declares camera, NFC and location, and has nothing of Firebase', async () => {
  const { permissions, required, launchModes, info, entitlements, packed, targets, plugins } =
    await makeProjects('standortpartner-tavek', {}, await deliverIcon(1024));

  assert.match(
    await read('android/app/build.gradle'),
    /applicationId "example.charging.standortpartnertavek"/,
  );
  // An exact list, so that a permission which a plugin brings along unasked, such as the one for
  // notifications, fails here.
  assert.deepEqual(permissions, ['INTERNET', 'CAMERA', 'ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION']);
  // The set shrinks to one value only if each declared feature says "false". A feature that is
  // required would make Google Play hide the app from phones without it, for instance those
  // without NFC.
  assert.deepEqual(required, new Set(['false']));
  // A payment page stays open behind the bank's app.
  assert.deepEqual(launchModes, ['singleTop']);
  // Nothing leaves room for the status bar twice, and an iPhone's splash screen stays where it is.
  const bars = [android('assets/capacitor.config.json'), ios('capacitor.config.json')].map(async (file) => {
    const { StatusBar, SystemBars } = JSON.parse(await read(file)).plugins;
    return [StatusBar.overlaysWebView, SystemBars.insetsHandling];
  });
  // `configure` writes false for both platforms, so the true for iOS has to be set in a later
  // step, once the iOS project exists.
  assert.deepEqual(await Promise.all(bars), [
    [false, 'native'],
    [true, 'native'],
  ]);
  assert.deepEqual(entitlements, ['com.apple.developer.nfc.readersession.formats']);
  const { strings } = JSON.parse(await read(ios('InfoPlist.xcstrings')));
  // iOS ends an app that asks for such access without a reason in its Info.plist. The English
  // reason is there, the German one in the string catalogue under the same key.
  for (const key of ['NSCamera', 'NFCReader', 'NSLocationWhenInUse', 'NSLocationAlwaysAndWhenInUse']) {
    assert.match(String(info[`${key}UsageDescription`]), / (used|uses) /);
    assert.match(strings[`${key}UsageDescription`].localizations.de.stringUnit.value, /^Mit /);
  }
  const { strings: own } = JSON.parse(await read(ios('Localizable.xcstrings')));
  const advice = own['To continue, please go to the Settings app and enable it.'];
  assert.match(advice.localizations.de.stringUnit.value, /Nutzung der Kamera/);
  for (const name of ['InfoPlist', 'Localizable']) assert.ok(packed.includes(`"${name}.xcstrings"`));

  for (const list of Object.values(plugins)) {
    for (const name of ['barcode-scanner', 'capacitor-nfc', 'geolocation', 'secure-storage', 'status-bar']) {
      assert.ok(list.includes(name), name);
    }
    assert.doesNotMatch(list, /push|fcm/);
  }
  // The first test put this file into the same folder, so its absence also shows that the old
  // project was cleared away.
  assert.ok(!existsSync(join(folder, 'android/app/google-services.json')));
  for (const web of [android('assets/public'), ios('public')]) {
    const files = await readdir(join(folder, web));
    assert.ok(files.includes('index.html') && !files.includes('sw.js'));
  }

  for (const file of [
    ios('Assets.xcassets/AppIcon.appiconset/AppIcon-512@2x.png'),
    ios('Assets.xcassets/Splash.imageset/splash-2732x2732.png'),
    android('res/mipmap-mdpi/ic_launcher.png'),
    android('res/mipmap-mdpi/ic_launcher_foreground.png'),
    android('res/drawable-land-hdpi/splash.png'),
  ]) {
    assert.equal((await readImage(file, 'middle')).color, '#ff0000', file);
  }
  assert.match(await read(android('res/values/ic_launcher_background.xml')), /#0000ff/);
  // Too small an icon is refused rather than enlarged.
  await assert.rejects(deliverIcon(512), /1024 × 1024/);

  // A newer `lib` lets the app use what the oldest systems lack: raise `oldest` with it.
  assert.deepEqual(
    [tsconfig.compilerOptions.lib[0], String(targets[0]['IPHONEOS_DEPLOYMENT_TARGET'])],
    ['ES2024', '17.4'],
  );
  assert.match(await read('android/variables.gradle'), /minSdkVersion = 26/);
});

// An empty file will do, as `checkForKeys` goes by names alone. Once the key is gone, the second
// call passes by not throwing.
test('the key that signs an Android app is not deleted with its folder', async () => {
  await write({ 'android/app/upload-keystore.jks': '' });
  assert.throws(() => checkForKeys(folder), /^Error: android\/app\/upload-keystore.jks would be deleted/);
  await rm(join(folder, 'android/app/upload-keystore.jks'));
  checkForKeys(folder);
});

test('settings that would give a broken project are refused by their name', async () => {
  // Each row holds an edition, its native settings and what the message must name. The file
  // `settings.json` exists and is valid JSON, yet no file of Firebase's. The id ending in `third`
  // is missing from both Firebase files, the one ending in `other` only from the property list. A
  // hyphen, as in `my-app`, is not allowed in an Android application id.
  for (const [edition, settings, message] of [
    ['sonnfeld', {}, /native.sonnfeld.firebaseAndroid/],
    ['sonnfeld', { ...firebase, firebaseIos: 'missing.plist' }, /firebaseIos/],
    ['sonnfeld', { ...firebase, firebaseAndroid: 'settings.json' }, /firebaseAndroid/],
    ['sonnfeld', { ...firebase, id: 'com.example.third' }, /native.sonnfeld.id .*com.example.sonnfeld/],
    ['sonnfeld', { ...firebase, id: 'com.example.other' }, /native.sonnfeld.id .*Info.plist/],
    ['quillon', { id: 'com.example.my-app' }, /native.quillon.id/],
    ['quillon', { version: '1.0-beta' }, /version/],
    ['quillon', { build: 1.5 }, /build/],
    ['nobody', {}, /no edition nobody/],
  ] as const) {
    await assert.rejects(describe(edition, { [edition]: settings }), message);
  }
});

test('no release is built that would be another app or reach no server', async () => {
  // The path is looked up at each call that names no settings file, so setting it here is early
  // enough. It stays set after this test; `describe` passes its own path and is not affected.
  process.env['APP_SETTINGS'] = join(folder, 'release.json');
  // A token or host list is refused only where the edition's record calls for it, so each of these
  // rows uses an edition that does. An empty list becomes `[]` as JSON, and the pattern wants at
  // least one host; a bare text fails for lack of brackets.
  for (const [edition, settings, message] of [
    ['osterweil', {}, /no app of its own.*--edition orvanta/],
    ['quillon', { quillon: { apiRoot: 'https://api.example.com/' } }, /quillon.apiRoot .*without a slash/],
    ['quillon', { quillon: { apiKey: '…' } }, /quillon.apiKey/],
    ['quillon', { quilon: { apiKey: 'own' } }, /no edition quilon.*quillon/],
    ['quillon', { quillon: { sentryDSN: 'https://key@sentry.example/1' } }, /quillon.sentryDSN.*sentryDsn/],
    ['sonnfeld', { sonnfeld: { sentryDsn: '' } }, /sonnfeld.sentryDsn .*crashes/],
    ['pirolfurt', { pirolfurt: { promotionToken: '' } }, /pirolfurt.promotionToken .*coupons/],
    ['telvetto', { telvetto: { shortLinkHosts: [] } }, /telvetto.shortLinkHosts .*list/],
    ['standortpartner-alverstedt', { '*': { ...complete, shortLinkHosts: 'short.example.com' } }, /list/],
  ] as const) {
    // The row is spread last, so one with its own "*" replaces the complete settings instead of
    // adding to them.
    await write({ 'release.json': JSON.stringify({ '*': complete, ...settings }) });
    await assert.rejects(generate('release', edition), message);
  }
  // The pattern for `apiRoot` accepts http as well, so this refusal is a rule for native apps and
  // not one of the settings file.
  const insecure = { '*': { ...complete, apiRoot: 'http://api.example.com' } };
  await write({ 'release.json': JSON.stringify(insecure) });
  await assert.rejects(describeNativeApp('quillon'), /quillon.apiRoot .*HTTPS/);
});

test('a release says what is wrong in the files of its edition, and where', async () => {
  // The sources are copied, as the rows below damage them one at a time.
  const project = join(folder, 'project');
  await cp('src', join(project, 'src'), { recursive: true });
  const record = 'src/environments/clients/end-user/quillon.ts';
  const logo = 'assets/img/quillon_logo.png';
  // The generator is imported from the real tools by its absolute URL, while the child process
  // runs in the copy, so relative paths such as `src` lead to the damaged files. A new process for
  // each row also starts with no modules cached.
  const generateRelease = `import { generate } from '${pathToFileURL('tools/editions.ts').href}';
    await generate('release', 'quillon', { demoRoot: 'https://api.example.com' });`;
  // Each row names a file, the text to replace, its replacement and the expected message. An empty
  // text to replace means a new file, whose whole content is the replacement.
  for (const [file, before, after, message] of [
    ['src/environments/themes.ts', "quillon': '#0b6b53'", "quillon': '#fc0'", /theme-quillon .*not #fc0/],
    [
      'src/environments/themes.ts',
      'theme-sonnfeld',
      'theme-sonfeld',
      /uses theme-sonfeld .* be theme-sonnfeld/,
    ],
    [record, ' FeedbackMode,', '', /quillon.ts:16: FeedbackMode is not defined/],
    [record, logo, 'assets/img/quillon.svg', /quillon.ts names the image .*svg/],
    [
      record.replace('.ts', '.texts.ts'),
      '',
      "export default { App: { Zahlungsmitel: 'Karten' } };",
      /rewords "Zahlungsmitel"/,
    ],
    [
      'src/environments/images/assets/img/Quillon_logo.png',
      '',
      '',
      /No edition uses .*Quillon_logo.png. Should it be assets\/img\/quillon_logo.png/,
    ],
  ] as const) {
    // For a new file this stays an empty string and nothing is read. Replacing the empty string in
    // it then yields just the new content.
    const content = before && (await readFile(file, 'utf8'));
    await write({ [join('project', file)]: content.replace(before, after) });
    const { stderr } = spawnSync(process.execPath, ['--input-type=module', '-e', generateRelease], {
      cwd: project,
    });
    // Undoes the damage before the next row: a changed file is copied from the real sources again,
    // an added one removed. Otherwise the next message could be about the previous row.
    await (content ? cp(file, join(project, file)) : rm(join(project, file)));
    assert.match(String(stderr), message);
    // The message must not be buried in output, such as a dump of generated code.
    assert.ok(stderr.length < 5000);
  }
});
