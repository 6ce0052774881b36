import { inject, Injectable } from '@angular/core';
import { PlatformService } from '../platform/platform-service';
import { readSecret, removeSecret, writeSecret } from '../platform/secure-store';
import { DeviceStore } from './device-store';

export const authTokenKey = 'auth_token';

/** What the app remembers of the signed-in user between two starts. A sign-out leaves nothing of it. */
@Injectable({ providedIn: 'root' })
export class UserStorage extends DeviceStore {
  private readonly platform = inject(PlatformService);
  /** Valid for the whole run, as the installed app has no other tabs: its secure store can refuse for a while. */
  private token: Promise<string | null | undefined> | undefined;

  constructor() {
    super('user-storage');
  }

  /** A token that could not be read is null until the next start: half a run with a login would be worse than none. */
  override get<T>(key: string): Promise<T | undefined> {
    if (!this.isProtected(key)) return super.get<T>(key);
    return (this.token ??= readSecret(key)) as Promise<T | undefined>;
  }

  override set(key: string, value: unknown): Promise<void> {
    if (!this.isProtected(key)) return super.set(key, value);
    this.token = Promise.resolve(value as string);
    return writeSecret(key, value as string);
  }

  override remove(key: string): Promise<void> {
    if (!this.isProtected(key)) return super.remove(key);
    this.token = Promise.resolve(undefined);
    return removeSecret(key);
  }

  override async clear(): Promise<void> {
    await Promise.all([this.remove(authTokenKey), super.clear()]);
  }

  /** The installed app keeps the token where no other app and no backup can read it. */
  private isProtected(key: string): boolean {
    return this.platform.isDevice && key === authTokenKey;
  }
}
