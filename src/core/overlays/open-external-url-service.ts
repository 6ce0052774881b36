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

  /** Some browsers open a window only in the same turn as the tap, so nothing but the question waits for the menu. */
  async openUrl(url: string, menuClosed?: unknown): Promise<void> {
    if (!this.clientResource.getInAppBrowserConsentEnabled()) return this.openExternalUrl(url);
    return this.openExternalUrlWithConsent(url, menuClosed);
  }

  async openExternalUrlWithConsent(url: string, menuClosed?: unknown): Promise<void> {
    if (this.settings().allowInAppBrowser) return this.openExternalUrl(url);
    await menuClosed;
    await this.overlays.openModal('browse-external-url-consent', { url }, { compulsory: true });
  }

  openExternalUrl(url: string): Promise<void> {
    return this.browser.open(url);
  }
}
