import { cp, mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { CapacitorConfig } from '@capacitor/cli';
import project from '../../package.json' with { type: 'json' };
import { findFiles } from '../files.ts';
import { fillAndroid } from './android.ts';
import { type NativeApp, oldest } from './app.ts';
import { cap } from './capacitor.ts';
import { fillIos } from './ios.ts';
import { redrawImages } from './images.ts';

const webDir = 'dist/installed';

/** They start Firebase with the app, which ends there without Firebase's files. */
const push = { service: '@capacitor/push-notifications', iosToken: '@capacitor-community/fcm' };

const white = '#ffffff';

/** Without its key, no update of an app can be published, and Git has no copy of it. */
export function checkForKeys(root: string): void {
  const [key] = findFiles('{android,ios}/**/*.{jks,keystore}', root);
  if (key)
    throw new Error(
      `${key} would be deleted, as its folder is made anew. Move it out of there, to a safe place outside the project.`,
    );
}

/** Makes `android/` and `ios/` anew in the folder `root`, around the built web app. */
export async function writeProjects(app: NativeApp, webApp: string, root: string): Promise<void> {
  for (const folder of ['android', 'ios', webDir])
    await rm(join(root, folder), { recursive: true, force: true });
  await cp(webApp, join(root, webDir), { recursive: true, filter: (file) => file !== join(webApp, 'sw.js') });
  await writeFile(join(root, 'capacitor.config.json'), `${JSON.stringify(await configure(app), null, 2)}\n`);

  for (const [platform, fill] of Object.entries({ android: fillAndroid, ios: fillIos })) {
    await cap(['add', platform], root);
    await fill(app, join(root, platform));
  }
  await redrawImages(app.icon, root);
  // Its package names a folder of tests that it lacks, at which Swift's package manager would stop.
  if (app.firebase) await mkdir(`node_modules/${push.iosToken}/ios/PluginTests`, { recursive: true });
}

async function configure({ id, name, icon, firebase }: NativeApp): Promise<CapacitorConfig> {
  const plugins = (await findPlugins()).filter((plugin) => !Object.values(push).includes(plugin));
  return {
    appId: id,
    appName: name,
    webDir,
    backgroundColor: white,
    android: {
      minWebViewVersion: oldest.androidWebView,
      includePlugins: firebase ? [...plugins, push.service] : plugins,
    },
    ios: { includePlugins: firebase ? [...plugins, push.service, push.iosToken] : plugins },
    plugins: {
      // The app hides it with its first page; the time limit is for a start that fails.
      // Fading it out can crash Android 12 and 13 when the user comes back to a start.
      SplashScreen: { launchShowDuration: 10_000, launchFadeOutDuration: 0, backgroundColor: icon.color },
      // Not set by the app, as iOS returns to these values whenever the scanner or a browser closes. "LIGHT" is the
      // background: the default would write white on white on a phone in dark mode.
      StatusBar: { overlaysWebView: false, style: 'LIGHT', backgroundColor: white },
      // Where the system places the page below its bar, the default would have Ionic leave room for it once more.
      SystemBars: { style: 'LIGHT', insetsHandling: 'native', initialViewportFitValueHint: 'cover' },
      ...(firebase && { PushNotifications: { presentationOptions: ['alert', 'badge', 'sound'] } }),
    },
  };
}

async function findPlugins(): Promise<string[]> {
  const plugins: string[] = [];
  for (const name of Object.keys(project.dependencies)) {
    if ('capacitor' in JSON.parse(await readFile(`node_modules/${name}/package.json`, 'utf8')))
      plugins.push(name);
  }
  return plugins;
}
