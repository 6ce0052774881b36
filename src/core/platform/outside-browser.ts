import { inject, Injectable, Injector } from '@angular/core';
import { simulatedDevice } from '@generated/build';
import { Overlays } from '../overlays/overlays';
import { text } from '../texts/translator';
import { PlatformService } from './platform-service';

const closeCheckEvery = 1000; // ms

export const windowBlocked = text(
  'Das Fenster konnte nicht geöffnet werden. Bitte erlauben Sie Pop-ups für diese Seite oder öffnen Sie es über den Button.',
);

/** Only these are opened of what a server names: a URL with a script would run as the app. */
export const isWebUrl = (url: string | null | undefined): url is string => /^https?:\/\//i.test(url ?? '');

/** Shows pages that are not the app's own. */
@Injectable({ providedIn: 'root' })
export class OutsideBrowser {
  private readonly injector = inject(Injector);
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
    return this.platform.isDevice && !simulatedDevice
      ? visitInTab(url, this.platform.isAndroid)
      : visitInWindow(url);
  }

  /**
   * In the device's own browser, with everything that the user is used to there. Call it in the same turn as the tap:
   * some browsers open no window later, and the user has to tap again.
   */
  openSystem(url: string): void {
    if (this.platform.isDevice) return void window.open(url, '_blank', 'noopener');
    if (openWindow(url)) return;
    const onConfirm = () => this.openSystem(url);
    const notice = { title: text('Hinweis'), message: windowBlocked, confirm: text('Öffnen'), onConfirm };
    // What lay over the page may be closing.
    void this.injector.get(Overlays).ask(notice, true);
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

async function visitInTab(url: string, isAndroid: boolean) {
  const [{ App }, { Browser }] = await Promise.all([import('@capacitor/app'), import('@capacitor/browser')]);
  const { promise, resolve } = Promise.withResolvers<void>();
  // Their removal is not waited for: the native half never resolves it.
  const listeners = [await Browser.addListener('browserFinished', () => resolve())];
  const stopListening = () => listeners.forEach((listener) => void listener.remove());
  try {
    await Browser.open({ url });
    // Android can take the tab away without a word, as with a tap on a notification, and resumes the app only when no
    // tab lies over it. An iPhone resumes both together.
    if (isAndroid) listeners.push(await App.addListener('resume', () => resolve()));
    return { closed: promise.then(stopListening) };
  } catch {
    return void stopListening();
  }
}

/** With "noopener" nobody would learn whether it has opened. */
function openWindow(url: string): Window | null {
  const opened = window.open(url, '_blank');
  if (opened) opened.opener = null;
  return opened;
}

function visitInWindow(url: string) {
  const opened = openWindow(url);
  if (!opened) return undefined;
  const closed = new Promise<void>((resolve) => {
    const check = setInterval(() => {
      if (!opened.closed) return;
      clearInterval(check);
      resolve();
    }, closeCheckEvery);
  });
  return { closed };
}
