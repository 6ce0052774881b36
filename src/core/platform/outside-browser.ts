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
      window.open(url, '_blank', 'noopener');
    }
  }
}
