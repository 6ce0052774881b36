import { inject, Injectable } from '@angular/core';
import { PlatformService } from '../platform/platform-service';
import { readSecret, removeSecret, writeSecret } from '../platform/secure-store';
import { DeviceStore } from './device-store';

/** Keys that the installed app keeps where no other app and no backup can read them. */
const protectedKeys = ['auth_token'];

/** What the app remembers on this device between two starts. */
@Injectable({ providedIn: 'root' })
export class AppStorage extends DeviceStore {
  private readonly platform = inject(PlatformService);

  constructor() {
    super('app-storage');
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

  private isProtected(key: string): boolean {
    return this.platform.isDevice && protectedKeys.includes(key);
  }
}
