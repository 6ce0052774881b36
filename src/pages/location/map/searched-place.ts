import type { SearchPlace } from '../../../core/stations/station-resource';
import { localStore } from '../../../core/storage/local-store';

const key = 'searchResultPlace';

/** Where the next map opens, until the search ends or another overview begins. */
export const searchedPlace = {
  read: (): google.maps.LatLngLiteral | null => JSON.parse(localStore.getItem(key) ?? 'null'),
  remember: ({ latitude: lat, longitude: lng }: SearchPlace) =>
    localStore.setItem(key, JSON.stringify({ lat, lng })),
  forget: () => localStore.removeItem(key),
};
