import { clear, createStore, del, get, keys, set, type UseStore } from 'idb-keyval';

/**
 * Keys and values that outlive the app, in a database of their own. Where the browser offers none (some private
 * windows, embedded pages), they last as long as the page.
 */
export class DeviceStore {
  private readonly memory = new Map<string, unknown>();
  private readonly database: UseStore | undefined;

  constructor(name: string) {
    if (typeof indexedDB !== 'undefined') this.database = createStore(name, 'values');
  }

  get<T>(key: string): Promise<T | undefined> {
    return this.use(
      (database) => get<T>(key, database),
      () => this.memory.get(key) as T | undefined,
    );
  }

  set(key: string, value: unknown): Promise<void> {
    return this.use(
      (database) => set(key, value, database),
      () => void this.memory.set(key, value),
    );
  }

  remove(key: string): Promise<void> {
    return this.use(
      (database) => del(key, database),
      () => void this.memory.delete(key),
    );
  }

  keys(): Promise<string[]> {
    return this.use(keys<string>, () => [...this.memory.keys()]);
  }

  clear(): Promise<void> {
    return this.use(clear, () => this.memory.clear());
  }

  private async use<T>(stored: (database: UseStore) => Promise<T>, remembered: () => T): Promise<T> {
    if (!this.database) return remembered();
    try {
      return await stored(this.database);
    } catch {
      return remembered();
    }
  }
}
