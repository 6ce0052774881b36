const last = new Map<string, Promise<unknown>>();

/**
 * Begins once earlier work of the same name has ended: what the user has saved last is to stay, also where the server
 * is slower with what they saved before.
 */
export function inTurn<T>(name: string, work: () => Promise<T>): Promise<T> {
  const own = Promise.resolve(last.get(name)).then(work);
  last.set(
    name,
    own.catch(() => undefined),
  );
  return own;
}
