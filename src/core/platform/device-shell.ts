import type { DeviceInfo } from '@capacitor/device';
import { simulatedDevice } from '@generated/build';

/** Hides the splash screen of the installed app. The native projects style the status bar. */
export async function revealApp(): Promise<void> {
  if (simulatedDevice) return;
  const { SplashScreen } = await import('@capacitor/splash-screen');
  await SplashScreen.hide();
}

export async function exitApp(): Promise<void> {
  const { App } = await import('@capacitor/app');
  await App.exitApp();
}

export async function readDevice(): Promise<DeviceInfo> {
  const { Device } = await import('@capacitor/device');
  return Device.getInfo();
}

/** Version and build of the installed app; empty where the device does not tell. */
export async function readAppVersion(): Promise<{ version: string; build: string }> {
  const { App } = await import('@capacitor/app');
  return App.getInfo().catch(() => ({ version: '', build: '' }));
}
