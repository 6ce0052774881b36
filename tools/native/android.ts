import { copyFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { bolt } from '../brand-drawings.ts';
import { type NativeApp, oldest } from './app.ts';
import { type Change, edit } from './edit.ts';

/** The plugin for tags declares NFC by itself. */
const permissions = ['CAMERA', 'ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'];

/** The permissions imply these, and the store would hide the app from every device that lacks one. */
const optionalHardware = ['camera', 'camera.autofocus', 'location', 'location.gps', 'location.network'];

const addPermission = (name: string): Change => [
  '</manifest>',
  `    <uses-permission android:name="android.permission.${name}" />\n$&`,
];

const addMetaData = (name: string, value: string): Change => [
  '    </application>',
  `        <meta-data android:name="${name}" android:${value} />\n$&`,
];

/**
 * After a start by the store or by a notification, older systems take a tap on the app's icon for something else than a
 * return, and would start the app a second time over a payment page.
 */
const startOnce = `extends BridgeActivity {
    @Override
    protected void load() {
        if (isTaskRoot() || !getIntent().hasCategory(Intent.CATEGORY_LAUNCHER)) super.load();
        else finish();
    }
}`;

/** Makes the app's own project of Capacitor's template. */
export async function fillAndroid(app: NativeApp, folder: string): Promise<void> {
  const main = (file: string) => join(folder, 'app/src/main', file);

  await edit(join(folder, 'variables.gradle'), [
    ['minSdkVersion = 24', `minSdkVersion = ${oldest.androidSdk}`],
  ]);
  await edit(join(folder, 'app/build.gradle'), [
    ['versionCode 1', `versionCode ${app.build}`],
    ['versionName "1.0"', `versionName "${app.version}"`],
  ]);
  await edit(main('AndroidManifest.xml'), [
    // A backup would bring the encrypted login without its key. Libraries may bring a value of their own.
    ['allowBackup="true"', 'allowBackup="false"\n        tools:replace="android:allowBackup"'],
    ['<manifest ', '$&xmlns:tools="http://schemas.android.com/tools" '],
    // The template's "singleTask" closes a payment page when the user comes back from the bank's app.
    ['launchMode="singleTask"', 'launchMode="singleTop"'],
    ...permissions.map(addPermission),
    ...optionalHardware.map((name): Change => [
      '</manifest>',
      `    <uses-feature android:name="android.hardware.${name}" android:required="false" />\n$&`,
    ]),
  ]);
  await edit(main(`java/${app.id.replaceAll('.', '/')}/MainActivity.java`), [
    ['import com.getcapacitor.BridgeActivity;', 'import android.content.Intent;\n$&'],
    ['extends BridgeActivity {}', startOnce],
  ]);
  await edit(main('res/values/ic_launcher_background.xml'), [['#FFFFFF', app.icon.color]]);
  await edit(main('res/values/styles.xml'), [
    // The window shows behind the system's bars, and the app is light at night too.
    ['Theme.AppCompat.DayNight', 'Theme.AppCompat.Light'],
    [
      '<item name="android:background">@drawable/splash</item>',
      `$&
        <item name="windowSplashScreenBackground">@color/ic_launcher_background</item>
        <item name="windowSplashScreenAnimatedIcon">@mipmap/ic_launcher_foreground</item>`,
    ],
  ]);

  if (!app.firebase) return;
  await copyFile(app.firebase.android, join(folder, 'app/google-services.json'));
  await edit(main('AndroidManifest.xml'), [
    addPermission('POST_NOTIFICATIONS'),
    addMetaData('com.google.firebase.messaging.default_notification_icon', 'resource="@drawable/pushicon"'),
    // Firebase would call Google before the user has agreed.
    addMetaData('firebase_messaging_auto_init_enabled', 'value="false"'),
  ]);
  await writeFile(
    main('res/drawable/pushicon.xml'),
    `<vector xmlns:android="http://schemas.android.com/apk/res/android"
    android:width="24dp" android:height="24dp" android:viewportWidth="24" android:viewportHeight="24">
    <path android:fillColor="#FFFFFF" android:pathData="${bolt}" />
</vector>
`,
  );
}
