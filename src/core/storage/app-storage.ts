import { inject, Injectable } from '@angular/core';
import { PlatformService } from '../platform/platform-service';
import { DeviceStore } from './device-store';

/** Keys that the installed app keeps where no other app and no backup can read them. */
const protectedKeys = ['auth_token'];

/** Plugins answer to every name, also to `then`: hand on the module, never the plugin itself. */
const vault = () => import('@aparajita/capacitor-secure-storage');

/** What the app remembers on this device between two starts. */
@Injectable({ providedIn: 'root' })
export class AppStorage extends DeviceStore {
  private readonly platform = inject(PlatformService);

  constructor() {
    super('app-storage');
  }

  override async get<T>(key: string): Promise<T | undefined> {
    if (!this.isProtected(key)) return super.get<T>(key);
    const { SecureStorage } = await vault();
    return ((await SecureStorage.get(key)) as T | null) ?? undefined;
  }

  override async set(key: string, value: unknown): Promise<void> {
    if (!this.isProtected(key)) return super.set(key, value);
    const { SecureStorage } = await vault();
    await SecureStorage.set(key, value as string);
  }

  override async remove(key: string): Promise<void> {
    if (!this.isProtected(key)) return super.remove(key);
    const { SecureStorage } = await vault();
    await SecureStorage.remove(key);
  }

  private isProtected(key: string): boolean {
    return this.platform.isDevice && protectedKeys.includes(key);
  }
}
