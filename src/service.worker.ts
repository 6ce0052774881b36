/**
 * The service worker of a release's web build: keeps the app's files and the server's last answers, so that the app
 * opens without a network. The build fills in the names of the files and a version that changes with any of them.
 */
declare const FILES: readonly string[];
declare const VERSION: string;

/** The global object as the worker sees it. */
const worker = self as unknown as ServiceWorkerGlobalScope;

const files = `files-${VERSION}`;
const answers = 'answers';

/**
 * What is never kept: the secret that a sign-in brings, and words on the server's health or on a charging session,
 * which would be lies when they are old.
 */
const unkept = /Authorization|\/ping$|Transaction/;

worker.addEventListener('install', (event) => event.waitUntil(install()));
worker.addEventListener('activate', (event) => event.waitUntil(dropOldFiles()));

/** The next start of the app gets this version; what runs now goes on with the files of its own. */
async function install(): Promise<void> {
  const cache = await caches.open(files);
  await cache.addAll(FILES.map((file) => new Request(file, { cache: 'no-cache' })));
  await worker.skipWaiting();
}

/** Keeps the files of the version before, which may still run. */
async function dropOldFiles(): Promise<void> {
  const others = (await caches.keys()).filter((name) => name !== files && name !== answers);
  await Promise.all(others.slice(0, -1).map((name) => caches.delete(name)));
}

worker.addEventListener('fetch', (event) => {
  const { request } = event;
  const { origin, pathname } = new URL(request.url);
  if (request.method !== 'GET') return;
  if (origin === location.origin) event.respondWith(readFile(request));
  else if (request.mode === 'cors' && !unkept.test(pathname)) event.respondWith(ask(request));
});

async function readFile(request: Request): Promise<Response> {
  const cache = await caches.open(files);
  const kept = await cache.match(request.mode === 'navigate' ? 'index.html' : request, {
    ignoreSearch: true,
  });
  const older = kept ?? (await caches.match(request));
  if (older) return older;
  const answer = await fetch(request);
  if (answer.ok) await cache.put(request, answer.clone());
  return answer;
}

async function ask(request: Request): Promise<Response> {
  const key = await keyOf(request);
  const cache = await caches.open(answers);
  try {
    const answer = await fetch(request);
    if (answer.ok) await cache.put(key, answer.clone());
    return answer;
  } catch (error) {
    const kept = await cache.match(key);
    if (kept) return kept;
    throw error;
  }
}

/** The address, and who asks: nobody gets the answers of somebody who was signed in before. */
async function keyOf({ url, headers }: Request): Promise<string> {
  const user = new TextEncoder().encode(headers.get('Authorization') ?? '');
  const key = new URL(url);
  key.searchParams.set('user', new Uint8Array(await crypto.subtle.digest('SHA-256', user)).join(''));
  return key.href;
}
