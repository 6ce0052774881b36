import type { ClientEntry } from '@models/client-edition';
import { localStore } from '../storage/local-store';

export const activeClientKey = 'activeClientId';

/** The edition that this run serves. In a network's app it is the widget's, that of the host name, or the one chosen last. */
export function findActiveClient<C extends Pick<ClientEntry, 'id'>>(
  clients: readonly C[],
  { hostname, search }: Pick<Location, 'hostname' | 'search'> = location,
): C | undefined {
  if (clients.length === 1) {
    console.log('There is only one client');
    return clients[0];
  }
  const find = (searched: string | null | undefined) => clients.find(({ id }) => id === searched);
  // A widget serves its edition for this run alone: the user's own choice stays.
  const parameters = new URLSearchParams(search);
  const embedded = parameters.get('widget') ? find(parameters.get('mandant')) : undefined;
  if (embedded) return embedded;
  // A network app can give each edition a host of its own: the first label is then the edition's id.
  const label = /^([\w-]+)\.(?:\w+)?(?:(?:\.\w{2,3})|localhost)/.exec(hostname)?.[1];
  if (label) {
    const named = find(label);
    console.log(named ? `Took client from subdomain: ${label}` : `No client found with id ${label}`);
    if (named) return named;
  }
  const storedId = localStore.getItem(activeClientKey);
  if (!storedId) return undefined;
  console.log('Took client from localstorage');
  return find(storedId);
}
