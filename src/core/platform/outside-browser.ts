import { inject, Injectable } from '@angular/core';
import { PlatformService } from './platform-service';

/** Shows pages that are not the app's own. */
@Injectable({ providedIn: 'root' })
export class OutsideBrowser {
  private readonly platform = inject(PlatformService);

  /** In a browser tab over the installed app; in a browser, in a tab or window of its own. */
  async open(url: string): Promise<void> {
    if (this.platform.isDevice) {
      const { Browser } = await import('@capacitor/browser');
      await Browser.open({ url });
    } else {
      this.openSystem(url);
    }
  }

  /** In the device's own browser, with everything that the user is used to there. */
  openSystem(url: string): void {
    window.open(url, '_blank', 'noopener');
  }

  /** An app's page in the store that this device installs from. */
  openStore(appId: string): void {
    this.openSystem(
      this.platform.isAndroid
        ? `https://play.google.com/store/apps/details?id=${encodeURIComponent(appId)}`
        : `https://apps.apple.com/app/${encodeURIComponent(appId)}`,
    );
  }
}
