/**
 * The service worker of a release's web build: keeps the app's files, so that the app opens without a network. Responses
 * of the API are kept by the app itself. The build fills in what it knows of the files, and a version that changes with
 * any of them.
 */

/** Each with its checksum; those that may be changed on the way to the browser have none. */
declare const FILES: Readonly<Record<string, string | undefined>>;
/** Those among them that are kept only once they are used. */
declare const LIBRARIES: readonly string[];
declare const VERSION: string;

/** The global object as the worker sees it. */
const worker = self as unknown as ServiceWorkerGlobalScope;

const files = `files-${VERSION}`;
/** By the URL that people open: some hosts redirect `index.html` to it, and no browser starts from a redirection. */
const startPage = './';
const mainScript = Object.keys(FILES).find((file) => file.startsWith('main-'))!;

worker.addEventListener('install', (event) => event.waitUntil(install()));
worker.addEventListener('activate', (event) => event.waitUntil(activate()));

/**
 * The next start of the app gets this version, if the server has all of it; what runs now goes on with the files of its
 * own. After a failure the browser tries again at a later start.
 */
async function install(): Promise<void> {
  const cache = await caches.open(files);
  const get = async (file: string) => {
    const response = await fetchFile(file);
    if (!(await isWhole(file, response))) throw new Error(`The server has no ${file} of this version.`);
    await cache.put(file, response);
  };
  await Promise.all(
    Object.keys(FILES)
      .filter((file) => !LIBRARIES.includes(file))
      .map(get),
  );
  await worker.skipWaiting();
}

/** Fails for a file that is not, byte by byte, what the build has written. */
const fetchFile = (file: string) => fetch(file, { cache: 'no-cache', integrity: FILES[file] });

/**
 * Whether this is the file, and not what a server has in its place while a release is uploaded: many answer with the
 * start page for all that is missing, and that page can be the one of the release before, or half of the new one.
 */
async function isWhole(file: string, response: Response): Promise<boolean> {
  if (!response.ok) return false;
  if (file !== startPage) return !isPage(response);
  const page = await response.clone().text();
  return page.includes(mainScript) && page.includes('</html>');
}

const isPage = ({ headers }: Response) => headers.get('Content-Type')?.includes('html');

/**
 * Serves a first visit, too: somebody who has come by the code on a charging point may lose the network on the way to a
 * session. Keeps the files of the version before, which may still run.
 */
async function activate(): Promise<void> {
  await worker.clients.claim();
  // Earlier releases have kept responses of the API here.
  await caches.delete('responses');
  const others = (await caches.keys()).filter((name) => name !== files);
  await Promise.all(others.slice(0, -1).map((name) => caches.delete(name)));
}

worker.addEventListener('fetch', (event) => {
  const file = event.request.method === 'GET' && findFile(event.request);
  if (file) event.respondWith(readFile(file));
});

/** The name of the app's file that is requested. The API, and pages of others, may share the app's origin. */
function findFile(request: Request): string | undefined {
  const url = new URL(request.url);
  const { scope } = worker.registration;
  if (!url.href.startsWith(scope)) return undefined;
  const file = (url.origin + url.pathname).slice(scope.length);
  if (request.mode === 'navigate') return ['', 'index.html'].includes(file) ? startPage : undefined;
  return /^assets\/|^[\w.-]+\.\w+$/.test(file) ? file : undefined;
}

async function readFile(file: string): Promise<Response> {
  const cache = await caches.open(files);
  const kept = await cache.match(file);
  if (kept) return kept;
  const older = await caches.match(file);
  // Workers of earlier releases have also kept the start page in place of missing files.
  if (older && !isPage(older)) return older;
  const response = await fetchFile(file);
  if (await isWhole(file, response)) await cache.put(file, response.clone());
  return response;
}
