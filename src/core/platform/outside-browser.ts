import { inject, Injectable } from '@angular/core';
import { simulatedDevice } from '@generated/build';
import { PlatformService } from './platform-service';

const closeCheckEvery = 1000; // ms

/** Only these are opened of what a server names: a URL with a script would run as the app. */
export const isWebUrl = (url: string | null | undefined): url is string => /^https?:\/\//i.test(url ?? '');

/** Shows pages that are not the app's own. */
@Injectable({ providedIn: 'root' })
export class OutsideBrowser {
  private readonly platform = inject(PlatformService);

  /** In a browser tab over the installed app; in a browser, in a tab or window of its own. */
  async open(url: string): Promise<void> {
    if (!this.platform.isDevice) return this.openSystem(url);
    const { Browser } = await import('@capacitor/browser');
    // The tab of iOS takes only web URLs, and one at a time.
    await Browser.open({ url }).catch(() => this.openSystem(url));
  }

  /**
   * Opens a page after which the app goes on, such as a payment provider's; `closed` resolves when the user has left
   * it. Nothing where it did not open: a browser blocks windows that no tap has asked for.
   */
  async visit(url: string): Promise<{ readonly closed: Promise<void> } | undefined> {
    if (!isWebUrl(url)) return undefined;
    return this.platform.isDevice && !simulatedDevice ? visitInTab(url) : visitInWindow(url);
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

async function visitInTab(url: string) {
  const { Browser } = await import('@capacitor/browser');
  const { promise, resolve } = Promise.withResolvers<void>();
  // Its removal is not waited for: the native half never resolves it.
  const listener = await Browser.addListener('browserFinished', () => resolve());
  try {
    await Browser.open({ url });
    return { closed: promise.then(() => void listener.remove()) };
  } catch {
    return void listener.remove();
  }
}

function visitInWindow(url: string) {
  const opened = window.open(url, '_blank');
  if (!opened) return undefined;
  // With "noopener" there would be no window to watch.
  opened.opener = null;
  const closed = new Promise<void>((resolve) => {
    const check = setInterval(() => {
      if (!opened.closed) return;
      clearInterval(check);
      resolve();
    }, closeCheckEvery);
  });
  return { closed };
}
