import { simulatedDevice } from '@generated/build';
import { isWebUrl } from './outside-browser';

const timeout = 10_000; // ms, for each redirection
const mostRedirections = 10;

/**
 * Where a web link leads after all its redirections. Only the device's own client can tell for links to anywhere; it
 * is a stranger to them and sends nothing of the login.
 */
export async function followLink(link: string): Promise<string> {
  if (simulatedDevice) return (await fetch(link, { credentials: 'omit' })).url;
  let url = link;
  for (let count = 0; count < mostRedirections; count++) {
    const next = await findRedirection(url).catch((error: unknown) => {
      if (url === link) throw error;
      // What a redirection leads to need not load: its URL is known.
      return undefined;
    });
    // An iPhone's client would end the app over the URL of a file, or over one that holds its data.
    if (!isWebUrl(next)) return next ?? url;
    url = next;
  }
  return url;
}

/** At a redirection to another protocol Android stops by itself, and iOS fails: they follow none. */
async function findRedirection(url: string): Promise<string | undefined> {
  const { CapacitorHttp } = await import('@capacitor/core');
  const { headers } = await CapacitorHttp.get({
    // Both systems refuse plain HTTP, and iOS would send the fragment as part of the path.
    url: url.replace(/^http:/i, 'https:').replace(/#.*/, ''),
    disableRedirects: true,
    responseType: 'text',
    connectTimeout: timeout,
    readTimeout: timeout,
  });
  const location = Object.entries(headers).find(([name]) => name.toLowerCase() === 'location')?.[1];
  return location && new URL(location, url).href;
}
