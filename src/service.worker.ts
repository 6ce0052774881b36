import {
  isApiUrl,
  isWorthKeeping,
  keptHeader,
  mayKeep,
  responsesCache,
} from './core/platform/kept-responses';

/**
 * The service worker of a release's web build: keeps the app's files and the server's last responses, so that the app
 * opens without a network. The build fills in the names of the files and a version that changes with any of them.
 */
declare const FILES: readonly string[];
declare const VERSION: string;

/** The global object as the worker sees it. */
const worker = self as unknown as ServiceWorkerGlobalScope;

const files = `files-${VERSION}`;
const mostResponses = 50;

worker.addEventListener('install', (event) => event.waitUntil(install()));
worker.addEventListener('activate', (event) => event.waitUntil(activate()));

/** The next start of the app gets this version; what runs now goes on with the files of its own. */
async function install(): Promise<void> {
  const cache = await caches.open(files);
  await cache.addAll(FILES.map((file) => new Request(file, { cache: 'no-cache' })));
  await worker.skipWaiting();
}

/**
 * Serves a first visit, too: somebody who has come by the code on a charging point may lose the network on the way to a
 * session. Keeps the files of the version before, which may still run.
 */
async function activate(): Promise<void> {
  await worker.clients.claim();
  const others = (await caches.keys()).filter((name) => name !== files && name !== responsesCache);
  await Promise.all(others.slice(0, -1).map((name) => caches.delete(name)));
}

worker.addEventListener('fetch', (event) => {
  const { request } = event;
  if (request.method !== 'GET') return;
  if (isOwnFile(request)) event.respondWith(readFile(request));
  else if (mayKeep(request)) event.respondWith(fetchOrRecall(event));
});

/** The API, and pages of others, may share the app's origin. */
function isOwnFile(request: Request): boolean {
  const url = new URL(request.url);
  const { scope } = worker.registration;
  if (isApiUrl(url) || !url.href.startsWith(scope)) return false;
  const file = (url.origin + url.pathname).slice(scope.length);
  return request.mode === 'navigate'
    ? ['', 'index.html'].includes(file)
    : /^assets\/|^[\w.-]+\.\w+$/.test(file);
}

async function readFile(request: Request): Promise<Response> {
  const cache = await caches.open(files);
  const kept = await cache.match(request.mode === 'navigate' ? 'index.html' : request, {
    ignoreSearch: true,
  });
  const older = kept ?? (await caches.match(request));
  if (older) return older;
  const response = await fetch(request);
  if (response.ok) await cache.put(request, response.clone());
  return response;
}

async function fetchOrRecall(event: FetchEvent): Promise<Response> {
  const key = await keyOf(event.request);
  // Opened before the request: what comes after a sign-out goes into the cache that it has deleted.
  const cache = await caches.open(responsesCache);
  try {
    const response = await fetch(event.request);
    event.waitUntil(keep(cache, key, response.clone()));
    return response;
  } catch (error) {
    const kept = await cache.match(key);
    if (!kept) throw error;
    return new Response(kept.body, { headers: { 'Content-Type': 'application/json', [keptHeader]: 'true' } });
  }
}

async function keep(cache: Cache, key: string, response: Response): Promise<void> {
  if (!(await isWorthKeeping(response.clone()))) return;
  await cache.put(key, response);
  for (const oldest of (await cache.keys()).slice(0, -mostResponses)) await cache.delete(oldest);
}

/** The URL, and who requests it: nobody gets the responses of somebody who was signed in before. */
async function keyOf({ url, headers }: Request): Promise<string> {
  const user = new TextEncoder().encode(headers.get('Authorization') ?? '');
  const key = new URL(url);
  key.searchParams.set('user', new Uint8Array(await crypto.subtle.digest('SHA-256', user)).join(''));
  return key.href;
}
