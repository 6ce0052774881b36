import { isRelease } from '@generated/editions';

/** Lets a browser keep the app, so that it opens without a network. A newer version serves the next start. */
export async function keepOfflineCopy(): Promise<void> {
  if (!isRelease || !('serviceWorker' in navigator)) return;
  // Until then the line belongs to the page itself.
  if (document.readyState !== 'complete') await new Promise((resolve) => addEventListener('load', resolve));
  await navigator.serviceWorker.register('sw.js');
}

/** Drops the server's answers that the browser has kept for the user. */
export async function forgetAnswers(): Promise<void> {
  if ('caches' in globalThis) await caches.delete('answers');
}
