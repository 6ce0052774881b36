/** Finds places with requests to the demo back end. */
import { LatLng, positionAt } from './geometry.ts';
import { spotOf } from './land/ground.ts';
import { beside } from './script.ts';

/** The service's own form, with the place in numbers. */
export type FoundPlace = Pick<
  google.maps.GeocoderResult,
  'address_components' | 'formatted_address' | 'place_id'
> & { readonly latitude: number; readonly longitude: number };

async function request<T>(path: string, parameters: Readonly<Record<string, string>>) {
  try {
    const response = await fetch(beside(path, parameters));
    if (!response.ok) throw new Error(response.statusText);
    return (await response.json()) as { readonly status: string; readonly results: readonly T[] };
  } catch {
    return { status: 'UNKNOWN_ERROR', results: [] };
  }
}

export class Geocoder {
  /** As with the service, the promise fails with any status but "OK", also where a callback is given. */
  async geocode(
    { address, placeId, location }: google.maps.GeocoderRequest,
    callback?: (results: google.maps.GeocoderResult[] | null, status: google.maps.GeocoderStatus) => void,
  ): Promise<google.maps.GeocoderResponse> {
    const place = location && new LatLng(location);
    const response = await request<FoundPlace>('geocode', {
      ...(address != null && { address }),
      ...(placeId != null && { placeId }),
      ...(place && { location: `${place.lat()},${place.lng()}` }),
    });
    const results = response.results.map(({ latitude, longitude, ...result }) => ({
      ...result,
      geometry: { location: positionAt(spotOf(latitude, longitude)) },
    })) as unknown as google.maps.GeocoderResult[];
    callback?.(results, response.status as google.maps.GeocoderStatus);
    if (response.status !== 'OK') throw new Error(`GEOCODER: ${response.status}`);
    return { results };
  }
}

/** New keys have no right to it. The service may say so as it does of a key that it refuses altogether. */
export class AutocompleteService {
  getPlacePredictions(): Promise<never> {
    (globalThis as { gm_authFailure?(): void }).gm_authFailure?.();
    return Promise.reject(new Error('REQUEST_DENIED'));
  }
}

/** The successor of `AutocompleteService`. */
export const AutocompleteSuggestion = {
  async fetchAutocompleteSuggestions({ input }: google.maps.places.AutocompleteRequest) {
    const { results, status } = await request<google.maps.places.AutocompletePrediction>('suggestions', {
      input,
    });
    if (!['OK', 'ZERO_RESULTS'].includes(status)) throw Object.assign(new Error(status), { code: status });
    return {
      suggestions: results.map(({ description, place_id }) => ({
        placePrediction: { text: { text: description }, placeId: place_id },
      })),
    };
  },
};
