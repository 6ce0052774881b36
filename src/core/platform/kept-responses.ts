/** What app and service worker agree on about the server's responses that the worker keeps. */
export const responsesCache = 'responses';

/** Marks a response that stands in for the server's. */
export const keptHeader = 'X-Kept-Response';

/**
 * Never kept: the state of the server, of stations and of sessions, which would be a lie when it is old; bank data; and
 * operations that hand out a secret or a link that holds one.
 */
const unkept =
  /^ping$|^$|Location|ChargePoint|Controller|Transaction|Payment|Bank|IBAN|Authorization|ChargeAndUser/;

export const isApiUrl = ({ pathname }: URL) => pathname.includes('/rest:');

/** Whether the worker looks after a request: only reads of the API, and none that carries a password. */
export function mayKeep({ url, headers }: Pick<Request, 'url' | 'headers'>): boolean {
  const operation = new URL(url).pathname.split('/').at(-1)!;
  return (
    isApiUrl(new URL(url)) && !unkept.test(operation) && !headers.get('Authorization')?.startsWith('Basic')
  );
}

/** No file, no refusal, and no record that names a bank account. */
export async function isWorthKeeping(response: Response): Promise<boolean> {
  if (!response.ok || !response.headers.get('Content-Type')?.includes('json')) return false;
  const body = await response.text();
  return /"success":\s*true/.test(body) && !/iban":\s*"[^"]/i.test(body);
}
