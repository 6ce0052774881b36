import { inject, Injectable } from '@angular/core';
import { ClientResource } from '../editions/client-resource';
import { OutsideBrowser } from '../platform/outside-browser';
import { SettingsStore } from '../settings/settings-store';
import { Overlays } from './overlays';

/** Opens web pages outside the app, after asking where the edition wants it. */
@Injectable({ providedIn: 'root' })
export class OpenExternalUrlService {
  private readonly clientResource = inject(ClientResource);
  private readonly settings = inject(SettingsStore).settings;
  private readonly browser = inject(OutsideBrowser);
  private readonly overlays = inject(Overlays);

  async openUrl(url: string): Promise<void> {
    if (this.clientResource.getInAppBrowserConsentEnabled()) await this.openExternalUrlWithConsent(url);
    else await this.openExternalUrl(url);
  }

  async openExternalUrlWithConsent(url: string): Promise<void> {
    if (!this.settings().allowInAppBrowser) {
      const isAllowed = await this.overlays.openModal(
        'browse-external-url-consent',
        {},
        { compulsory: true },
      );
      if (!isAllowed) return;
    }
    await this.openExternalUrl(url);
  }

  openExternalUrl(url: string): Promise<void> {
    return this.browser.open(url);
  }
}
