import { isRelease } from '@generated/editions';

/**
 * Lets a browser keep the app, so that it opens without a network. A newer version that came with the last visit
 * takes over now, before the user has begun anything.
 */
export async function keepOfflineCopy(): Promise<void> {
  if (!isRelease || !('serviceWorker' in navigator)) return;
  const { serviceWorker } = navigator;
  const waiting = (await serviceWorker.getRegistration())?.waiting;
  if (serviceWorker.controller) serviceWorker.addEventListener('controllerchange', () => location.reload());
  waiting?.postMessage('takeOver');
  // Until then the line belongs to the page itself.
  if (document.readyState !== 'complete') await new Promise((resolve) => addEventListener('load', resolve));
  await serviceWorker.register('sw.js');
}

/** Drops the server's answers that the browser has kept for the user. */
export async function forgetAnswers(): Promise<void> {
  if ('caches' in globalThis) await caches.delete('answers');
}
