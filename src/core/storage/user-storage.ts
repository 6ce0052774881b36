import { inject, Injectable } from '@angular/core';
import { PlatformService } from '../platform/platform-service';
import { readSecret, removeSecret, writeSecret } from '../platform/secure-store';
import { DeviceStore } from './device-store';

export const authTokenKey = 'auth_token';

/** What the app remembers of the signed-in user between two starts. A sign-out leaves nothing of it. */
@Injectable({ providedIn: 'root' })
export class UserStorage extends DeviceStore {
  private readonly platform = inject(PlatformService);

  constructor() {
    super('user-storage');
  }

  override get<T>(key: string): Promise<T | undefined> {
    return this.isProtected(key) ? (readSecret(key) as Promise<T | undefined>) : super.get<T>(key);
  }

  override set(key: string, value: unknown): Promise<void> {
    return this.isProtected(key) ? writeSecret(key, value as string) : super.set(key, value);
  }

  override remove(key: string): Promise<void> {
    return this.isProtected(key) ? removeSecret(key) : super.remove(key);
  }

  override async clear(): Promise<void> {
    await Promise.all([this.remove(authTokenKey), super.clear()]);
  }

  /** The installed app keeps the token where no other app and no backup can read it. */
  private isProtected(key: string): boolean {
    return this.platform.isDevice && key === authTokenKey;
  }
}
