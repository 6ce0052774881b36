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

export class AutocompleteService {
  async getPlacePredictions(
    { input }: google.maps.places.AutocompletionRequest,
    callback?: (
      predictions: google.maps.places.AutocompletePrediction[] | null,
      status: google.maps.places.PlacesServiceStatus,
    ) => void,
  ): Promise<google.maps.places.AutocompleteResponse> {
    const { results, status } = await request<google.maps.places.AutocompletePrediction>('autocomplete', {
      input,
    });
    // To a key without the right to it, the service says so only by the promise.
    if (status === 'REQUEST_DENIED') throw new Error(status);
    const predictions = [...results];
    callback?.(predictions.length ? predictions : null, status as google.maps.places.PlacesServiceStatus);
    return { predictions };
  }
}

/** The successor of `AutocompleteService`. */
export const AutocompleteSuggestion = {
  async fetchAutocompleteSuggestions({ input }: google.maps.places.AutocompleteRequest) {
    const { results, status } = await request<google.maps.places.AutocompletePrediction>('suggestions', {
      input,
    });
    if (!['OK', 'ZERO_RESULTS'].includes(status)) throw new Error(status);
    return {
      suggestions: results.map(({ description, place_id }) => ({
        placePrediction: { text: { text: description }, placeId: place_id },
      })),
    };
  },
};
