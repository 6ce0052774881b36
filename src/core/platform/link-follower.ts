import { simulatedDevice } from '@generated/editions';

const timeout = 10_000; // ms

/**
 * Where a web link leads after all its redirections. Only the device's own client can tell for links to anywhere; it
 * is a stranger to them and sends nothing of the login.
 */
export async function followLink(url: string): Promise<string> {
  if (simulatedDevice) return (await fetch(url, { credentials: 'omit' })).url;
  const { CapacitorHttp } = await import('@capacitor/core');
  const response = await CapacitorHttp.get({
    // Both systems refuse plain HTTP, and iOS would send the fragment as part of the path.
    url: url.replace(/^http:/i, 'https:').replace(/#.*/, ''),
    responseType: 'text',
    connectTimeout: timeout,
    readTimeout: timeout,
  });
  // Android stops at a redirection to another protocol.
  const next = Object.entries(response.headers).find(([name]) => name.toLowerCase() === 'location')?.[1];
  return next ? new URL(next, response.url).href : response.url;
}
