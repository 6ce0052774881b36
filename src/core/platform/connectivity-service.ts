import { inject, Injectable, signal } from '@angular/core';
import type { ConnectionStatus } from '@capacitor/network';
import { debounceTime, Subject } from 'rxjs';
import { PlatformService } from './platform-service';

const reconnectPause = 2000; // ms

/** Whether there is a network, and whether the server can be reached. */
@Injectable({ providedIn: 'root' })
export class ConnectivityService {
  private readonly online = signal(navigator.onLine);
  private readonly unreachable = signal(!navigator.onLine);

  /** Whether to tell the user that what is on screen may be old. */
  readonly isUnreachable = this.unreachable.asReadonly();
  private readonly failures = signal(0);
  /** Counts the requests that have found no server although it is thought to be there. */
  readonly failedRequests = this.failures.asReadonly();
  private readonly reconnected = new Subject<void>();
  /** Fires when network or server are there again, and have had the time to carry something. */
  readonly cameOnline = this.reconnected.pipe(debounceTime(reconnectPause));

  constructor() {
    if (inject(PlatformService).isDevice) void this.watchDevice();
    addEventListener('online', () => this.report(true));
    addEventListener('offline', () => this.report(false));
  }

  /** A response proves a network, also where the device sees none. */
  isOnline(): boolean {
    return this.online() || !this.unreachable();
  }

  isOffline(): boolean {
    return !this.isOnline();
  }

  /**
   * The server has responded, or could not be reached. That counts for more than what the device says of the network,
   * unless this has changed since the request. Any operation but a ping can fail alone.
   */
  reportServer(isReachable: boolean, wasOnline: boolean, isPing: boolean): void {
    if (wasOnline !== this.isOnline()) return;
    if (isReachable || isPing) this.setUnreachable(!isReachable);
    else if (!this.unreachable()) this.failures.update((count) => count + 1);
  }

  /** What has failed is worth another try. */
  retry(): void {
    this.reconnected.next();
  }

  private report(isOnline: boolean): void {
    this.online.set(isOnline);
    this.setUnreachable(!isOnline);
  }

  private setUnreachable(isUnreachable: boolean): void {
    if (this.unreachable() && !isUnreachable) this.retry();
    this.unreachable.set(isUnreachable);
  }

  /** The installed app learns more from the device than from its web view. */
  private async watchDevice(): Promise<void> {
    const { Network } = await import('@capacitor/network');
    let isLost = false;
    const listen = ({ connected, connectionType }: ConnectionStatus) => {
      const wasLost = isLost;
      isLost = connectionType === 'none';
      if (connected) this.report(true);
      else if (isLost && this.isOnline()) this.report(false);
      // Android calls a network connected only once it has checked it, which can fail while the signal is weak.
      else if (wasLost && !isLost) this.retry();
    };
    await Network.addListener('networkStatusChange', listen);
    listen(await Network.getStatus());
  }
}
