import { localStore } from '../storage/local-store';

/** Capacitor's plugins are proxies with every method, also `then`: hand on the module, never the plugin itself. */
const plugin = () => import('@aparajita/capacitor-secure-storage');

/**
 * iOS keeps its keychain when an app is removed. A secret counts only with this mark, which goes with the rest of the
 * app's data.
 */
const markOf = (key: string) => `secured:${key}`;

/** Nothing for a secret that can't be read either: a backup on another device comes without its key. */
export async function readSecret(key: string): Promise<string | undefined> {
  if (!localStore.getItem(markOf(key))) return void (await removeSecret(key));
  const { SecureStorage } = await plugin();
  return (await SecureStorage.getItem(key).catch(log)) ?? undefined;
}

/** Keeps a secret where no other app can read it and no backup takes it along. */
export async function writeSecret(key: string, value: string): Promise<void> {
  // First, so that a read in the meantime does not remove it.
  localStore.setItem(markOf(key), 'true');
  const { SecureStorage, KeychainAccess } = await plugin();
  // By default a locked iPhone hides it, and a request in that moment would go without the login.
  await SecureStorage.setDefaultKeychainAccess(KeychainAccess.afterFirstUnlockThisDeviceOnly);
  await SecureStorage.setItem(key, value);
}

/** Never fails: without its mark a secret is gone for the app. */
export async function removeSecret(key: string): Promise<void> {
  localStore.removeItem(markOf(key));
  const { SecureStorage } = await plugin();
  await SecureStorage.removeItem(key).catch(log);
}

const log = (error: unknown) => void console.log('The secure store has failed.', error);
