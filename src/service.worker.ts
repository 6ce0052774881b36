/**
 * The service worker of a release's web build: keeps the app's files, so that the app opens without a network. The app
 * itself keeps responses of the API. The build fills in what it knows of the files, and a version that changes with any
 * of them.
 */

/** Each with its checksum; those that may be changed on the way to the browser have none. */
declare const FILES: Readonly<Record<string, string | undefined>>;
/** Those among them that are kept only once they are used. */
declare const LIBRARIES: readonly string[];
declare const VERSION: string;

/** The global object as the worker sees it. */
const worker = self as unknown as ServiceWorkerGlobalScope;

/** Several editions, and the firm's own website, can share an origin and so its caches. No URL has a blank. */
const { scope } = worker.registration;
const own = `${scope} `;
const files = own + VERSION;
/** By the URL that people open. */
const startPage = './';
/** What a whole start page of this version has in it. */
const marks = [...Object.keys(FILES).filter((file) => /^(main|styles)-/.test(file)), '</html>'];

/** Where the cache of a version has the ids of the starts in which it was tried. */
const triedIn = 'tried-in';

/** Some servers refuse whoever requests more. */
const mostAtOnce = 4;
const pause = 2000; // ms
/** So many failures in a row mean that the network or the server has gone. */
const mostFailures = 12;
const startTime = 5000; // ms

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

worker.addEventListener('install', (event) => event.waitUntil(install()));
worker.addEventListener('activate', (event) => event.waitUntil(activate()));

/**
 * The next start of the app gets this version, if the server has all of it; what runs now goes on with the files of its
 * own. Each file has two tries: the next start goes on with what is still missing.
 */
async function install(): Promise<void> {
  const cache = await caches.open(files);
  // In one start a browser looks for a new version by itself, and once more for the app.
  const starts = await findStarts();
  const tried = await (await cache.match(triedIn))?.text();
  if (tried && starts.every((id) => tried.includes(id))) throw new Error('The next start goes on.');
  await cache.put(triedIn, new Response(starts.join()));

  const missing = Object.keys(FILES)
    .filter((file) => file !== startPage && !LIBRARIES.includes(file))
    // Images last: the app runs without them.
    .toSorted((a, b) => Number(!FILES[a]) - Number(!FILES[b]));
  const failed = new Set<string>();
  let failures = 0;
  const fetchMissing = async () => {
    for (let file = missing.shift(); file; file = missing.shift()) {
      // With a checksum it was checked when it came.
      if (FILES[file] && (await cache.match(file))) continue;
      try {
        // The browser's cache may hold half a file, or an old one that the server takes for the new.
        await keep(file, await fetchFile(file, failed.has(file) ? 'reload' : 'no-cache'));
        failed.delete(file);
        failures = 0;
      } catch (error) {
        if (FILES[file] && ++failures >= mostFailures) throw error;
        // Again once all others have had their turn.
        if (!failed.has(file)) missing.push(file);
        failed.add(file);
        await wait(pause);
      }
    }
  };
  await Promise.all(Array.from({ length: mostAtOnce }, fetchMissing));
  // Only a whole version has one. An image can still come when it is used.
  if (![...failed].some((file) => FILES[file])) missing.push(startPage);
  await fetchMissing();
  if (!(await cache.match(startPage))) throw new Error('The next start goes on.');
  await waitForStarts();
  await worker.skipWaiting();
}

/** The ids of the starts that go on: of each open page. */
const findStarts = async () =>
  (await worker.clients.matchAll({ includeUncontrolled: true })).map(({ id }) => id);

/** A start in whose midst another worker takes over can wait for a file for ever. */
async function waitForStarts(known: readonly string[] = []): Promise<void> {
  const open = await findStarts();
  if (!worker.registration.active || open.every((id) => known.includes(id))) return;
  await wait(startTime);
  await waitForStarts(open);
}

/** Fails for a file that is not, byte by byte, what the build has written. */
async function fetchFile(file: string, cache: RequestCache): Promise<Response> {
  const response = await fetch(file, { cache, integrity: FILES[file] });
  // Browsers open no page with a redirected response, and many hosts redirect the start page.
  return response.redirected ? new Response(response.body, response) : response;
}

async function keep(file: string, response: Response): Promise<void> {
  if (!(await isWhole(file, response))) throw new Error(`The server has no ${file} of this version.`);
  await (await caches.open(files)).put(file, response);
}

/**
 * Whether this is the file, and not what a server has in its place while a release is uploaded: many answer with the
 * start page for all that is missing, and that page can be the one of the release before, or half of the new one.
 */
async function isWhole(file: string, response: Response): Promise<boolean> {
  if (!response.ok) return false;
  if (file !== startPage) return !isPage(response);
  const page = await response.clone().text();
  return marks.every((mark) => page.includes(mark));
}

const isPage = ({ headers }: Response) => headers.get('Content-Type')?.includes('html');

/**
 * Serves a first visit, too: somebody who has come by the code on a charging point may lose the network on the way to a
 * session. Keeps the files of the version before, which may still run.
 */
async function activate(): Promise<void> {
  await worker.clients.claim();
  let hasBefore = false;
  for (const name of (await caches.keys()).reverse()) {
    const cache = await caches.open(name);
    if (name === files || !(name.startsWith(own) || (await isFromBefore(name, cache)))) continue;
    if (!hasBefore && (await cache.match(startPage))) hasBefore = true;
    else await caches.delete(name);
  }
}

/** Earlier releases have named their caches without the scope, and have also kept responses of the API. */
async function isFromBefore(name: string, cache: Cache): Promise<boolean> {
  if (!/^(files-[\da-f]{16}|responses)$/.test(name)) return false;
  return (await cache.keys()).some(({ url }) => new URL('.', url).href === scope || url.includes('/rest:'));
}

worker.addEventListener('fetch', (event) => {
  const file = event.request.method === 'GET' && findFile(event.request);
  if (file) event.respondWith(readFile(file));
});

/** The name of the app's file that is requested. The API, and pages of others, may share the app's origin. */
function findFile(request: Request): string | undefined {
  const url = new URL(request.url);
  if (!url.href.startsWith(scope)) return undefined;
  const file = (url.origin + url.pathname).slice(scope.length);
  if (request.mode === 'navigate') return ['', 'index.html'].includes(file) ? startPage : undefined;
  return /^assets\/|^[\w.-]+\.\w+$/.test(file) ? file : undefined;
}

async function readFile(file: string): Promise<Response> {
  const cache = await caches.open(files);
  const kept = await cache.match(file);
  if (kept) return kept;
  const match = await caches.match(file);
  // Workers of earlier releases have also kept the start page in place of missing files.
  const older = match && !isPage(match) ? match : undefined;
  // An image has no checksum, and can have changed since.
  if (older && FILES[file] !== '') return older;
  const response = fetchFile(file, 'reload');
  const renewed = response.then((fresh) => keep(file, fresh.clone()));
  // The older one stands in while the server takes long, or lacks the new one.
  if (older)
    return Promise.race([renewed.then(() => response), wait(pause).then(() => older)]).catch(() => older);
  await renewed.catch(console.warn);
  return response;
}
