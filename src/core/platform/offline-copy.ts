import { inject } from '@angular/core';
import { isRelease } from '@generated/build';
import { PlatformService } from './platform-service';

/** The copy is the whole app: for this long after the start, the network belongs to the first page. */
const firstPageTime = 4000; // ms

/**
 * Lets a browser keep the app, so that it opens without a network. A newer version serves the next start. The
 * installed app has its files already, and would run the old ones once after each update.
 */
export async function keepOfflineCopy(): Promise<void> {
  if (!isRelease || inject(PlatformService).isDevice || !('serviceWorker' in navigator)) return;
  await new Promise((resolve) => setTimeout(resolve, firstPageTime));
  try {
    const registration = await navigator.serviceWorker.register('sw.js');
    // Browsers look by themselves, but refuse a worker that was redirected, as some hosts do until they have set a cookie.
    await registration.update();
  } catch (error) {
    // Nothing is broken: a browser refuses it where it blocks the storage, as inside other apps.
    console.warn(error);
  }
}

/** Whether the server has another version than the one that runs, whose files may be gone from there. */
export async function hasNewVersion(): Promise<boolean> {
  // By this URL the service worker leaves the page to the server.
  const response = await fetch('./', { cache: 'no-cache' });
  const [main] = /main-[\w-]+\.js/.exec(await response.text()) ?? [];
  return !!main && !document.querySelector(`script[src="${main}"]`);
}

/** Stands in `index.html`, which uses it for a start that fails. */
declare function leaveWorker(): Promise<void>;

/** Lets the server bring the next start, after which the browser makes its copy anew. */
export async function leaveOfflineCopy(): Promise<void> {
  await leaveWorker().catch(console.warn);
}
