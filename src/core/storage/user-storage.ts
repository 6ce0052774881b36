import { inject, Injectable } from '@angular/core';
import { PlatformService } from '../platform/platform-service';
import { DeviceStore } from './device-store';

export const authTokenKey = 'auth_token';

/** Keys that the installed app keeps where no other app and no backup can read them. */
const protectedKeys = [authTokenKey];

/** Plugins answer to every name, also to `then`: hand on the module, never the plugin itself. */
const vault = () => import('@aparajita/capacitor-secure-storage');

/** What the app remembers of the signed-in user between two starts. A sign-out leaves nothing of it. */
@Injectable({ providedIn: 'root' })
export class UserStorage extends DeviceStore {
  private readonly platform = inject(PlatformService);

  constructor() {
    super('user-storage');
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

  override async clear(): Promise<void> {
    await Promise.all([this.remove(authTokenKey), super.clear()]);
  }

  private isProtected(key: string): boolean {
    return this.platform.isDevice && protectedKeys.includes(key);
  }
}
