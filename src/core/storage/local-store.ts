type Unstored = [key: string, value: string | null][];

/** What the browser would not take: the disk is full, or a page that embeds the app keeps the storage from us. */
const unstored = new Map((globalThis.history?.state as { unstored?: Unstored } | null)?.unstored);

function write(key: string, value: string | null): void {
  try {
    if (value === null) localStorage.removeItem(key);
    else localStorage.setItem(key, value);
    unstored.delete(key);
  } catch {
    unstored.set(key, value);
  }
}

/** The browser's local storage. It never fails: what it can't store lasts as long as the page. */
export const localStore = {
  getItem(key: string): string | null {
    try {
      return unstored.has(key) ? unstored.get(key)! : localStorage.getItem(key);
    } catch {
      return null;
    }
  },
  setItem: (key: string, value: string) => write(key, value),
  removeItem: (key: string) => write(key, null),
};

/** Consents and the edition take effect with a reload, which they must survive also where nothing can be stored. */
export function carryOverReload(): void {
  if (unstored.size) history.replaceState({ ...(history.state as object), unstored: [...unstored] }, '');
}
