import { simulatedDevice } from '@generated/editions';

/** Takes the place of the picture with which the installed app has opened. */
export async function revealApp(): Promise<void> {
  if (simulatedDevice) return;
  const [{ StatusBar, Style }, { SplashScreen }] = await Promise.all([
    import('@capacitor/status-bar'),
    import('@capacitor/splash-screen'),
  ]);
  await StatusBar.setOverlaysWebView({ overlay: false });
  await StatusBar.setStyle({ style: Style.Default });
  await SplashScreen.hide();
}

/** Version and build of the installed app; empty where the device does not tell. */
export async function readAppVersion(): Promise<{ version: string; build: string }> {
  const { App } = await import('@capacitor/app');
  return App.getInfo().catch(() => ({ version: '', build: '' }));
}
