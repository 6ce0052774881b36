import { clear, createStore, del, get, keys, set, update, type UseStore } from 'idb-keyval';

/** Some browsers never open the database, and the first page waits for what is stored. */
const opensWithin = 6000; // ms

async function open(name: string): Promise<UseStore | undefined> {
  try {
    const database = createStore(name, 'values');
    const opened = database('readonly', () => database);
    return await Promise.race([
      opened,
      new Promise<undefined>((resolve) => setTimeout(resolve, opensWithin)),
    ]);
  } catch {
    return undefined;
  }
}

/**
 * Keys and values that outlive the app, in a database of their own. It never fails: where the browser offers none
 * (some private windows, embedded pages) or the disk is full, they last as long as the page.
 */
export class DeviceStore {
  /** What could not be written, which goes before what the database holds. Undefined stands for a removed value. */
  private readonly unstored = new Map<string, unknown>();
  private database: Promise<UseStore | undefined>;

  constructor(name: string) {
    this.database = open(name);
  }

  async get<T>(key: string): Promise<T | undefined> {
    const stored = await this.use((database) => get<T>(key, database)).catch(() => undefined);
    return this.unstored.has(key) ? (this.unstored.get(key) as T) : stored;
  }

  set(key: string, value: unknown): Promise<void> {
    return this.write(key, value, (database) => set(key, value, database));
  }

  /** Changes what is stored now, which another tab may have written, and resolves with the new value. */
  async update<T>(key: string, edit: (stored: unknown) => T): Promise<T> {
    let stored: unknown;
    const apply = () => edit(this.unstored.has(key) ? this.unstored.get(key) : stored);
    let value: T;
    try {
      await this.use((database) => update(key, (found) => ((stored = found), (value = apply())), database));
      this.unstored.delete(key);
    } catch {
      this.unstored.set(key, (value = apply()));
    }
    return value!;
  }

  remove(key: string): Promise<void> {
    return this.write(key, undefined, (database) => del(key, database));
  }

  async keys(): Promise<string[]> {
    const all = new Set([...(await this.use(keys<string>).catch(() => [])), ...this.unstored.keys()]);
    return [...all].filter((key) => !this.unstored.has(key) || this.unstored.get(key) !== undefined);
  }

  async clear(): Promise<void> {
    this.unstored.clear();
    // What can't be cleared is not read again.
    await this.use(clear).catch(() => (this.database = Promise.resolve(undefined)));
  }

  private async write(key: string, value: unknown, work: (database: UseStore) => Promise<void>) {
    this.unstored.set(key, value);
    try {
      await this.use(work);
      if (this.unstored.get(key) === value) this.unstored.delete(key);
    } catch {
      return;
    }
  }

  private async use<T>(work: (database: UseStore) => Promise<T>): Promise<T> {
    const database = await this.database;
    if (!database) throw new Error('There is no database.');
    return work(database);
  }
}
