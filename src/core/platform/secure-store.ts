import { localStore } from '../storage/local-store';

/** Capacitor's plugins are proxies with every method, also `then`: hand on the module, never the plugin itself. */
const plugin = () => import('@aparajita/capacitor-secure-storage');

const respondsWithin = 5000; // ms

/**
 * iOS keeps its keychain when an app is removed. A secret counts only with this mark, which goes with the rest of the
 * app's data.
 */
const markOf = (key: string) => `secured:${key}`;

/** Undefined when there is none, null when there may be one that can't be read now. */
export async function readSecret(key: string): Promise<string | null | undefined> {
  if (!localStore.getItem(markOf(key))) return void (await removeSecret(key));
  const { SecureStorage } = await plugin();
  return inTime(insist(async () => (await SecureStorage.getItem(key)) ?? undefined));
}

/** Keeps a secret where no other app can read it and no backup takes it along. It never fails. */
export async function writeSecret(key: string, value: string): Promise<void> {
  // First, so that a read in the meantime does not remove it.
  localStore.setItem(markOf(key), 'true');
  const { SecureStorage, KeychainAccess } = await plugin();
  const write = async () => {
    // By default a locked iPhone hides it.
    await SecureStorage.setDefaultKeychainAccess(KeychainAccess.afterFirstUnlockThisDeviceOnly);
    await SecureStorage.setItem(key, value);
  };
  await inTime(insist(write));
}

/** Never fails: without its mark a secret is gone for the app. */
export async function removeSecret(key: string): Promise<void> {
  localStore.removeItem(markOf(key));
  const { SecureStorage } = await plugin();
  await inTime(SecureStorage.removeItem(key).catch(log));
}

/** The store can hang instead of failing, and the first page waits for it. */
const inTime = <T>(work: Promise<T>): Promise<T | null> =>
  Promise.race([work, new Promise<null>((resolve) => setTimeout(resolve, respondsWithin, null))]);

/** The store of a locked phone refuses for a moment. */
async function insist<T>(work: () => Promise<T>, tries = 3): Promise<T | null> {
  try {
    return await work();
  } catch (error) {
    log(error);
    if (tries === 1) return null;
    await new Promise((resolve) => setTimeout(resolve, 500));
    return insist(work, tries - 1);
  }
}

const log = (error: unknown) => void console.log('The secure store has failed.', error);
