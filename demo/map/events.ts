/** Listeners of maps and markers. */
type Handler = (...details: unknown[]) => void;

/**
 * Held weakly, so that listeners don't keep a discarded map or marker in memory.
 */
const handlers = new WeakMap<object, Map<string, Set<Handler>>>();

export function listen(target: object, name: string, handler: Handler): google.maps.MapsEventListener {
  if (!handlers.has(target)) handlers.set(target, new Map());
  const named = handlers.get(target)!;
  if (!named.has(name)) named.set(name, new Set());
  const all = named.get(name)!;
  all.add(handler);
  return { remove: () => all.delete(handler) };
}

export function trigger(target: object, name: string, ...details: unknown[]): void {
  // Goes through a copy, so handlers may add or remove listeners meanwhile; those changes count
  // from the next trigger on.
  for (const handler of [...(handlers.get(target)?.get(name) ?? [])]) handler.call(target, ...details);
}
