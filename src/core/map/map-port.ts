/// <reference types="google.maps" />
import { inject, Injectable, signal } from '@angular/core';
import { ConnectivityService } from '../platform/connectivity-service';

export type Maps = typeof google.maps;

/** A place that a typed text may mean. */
export interface PlacePrediction {
  readonly description: string;
  readonly place_id: string;
}

/** While the script still arrives, the namespace is there and empty. */
const findMaps = (): Maps | undefined => (globalThis.google?.maps?.Map ? google.maps : undefined);

/**
 * The only way to the map service's library. The root loads it once the user has agreed. Types of `google.maps` can be
 * used anywhere, its objects are made with `maps`.
 */
@Injectable({ providedIn: 'root' })
export class MapPort {
  private readonly loaded = signal(findMaps());
  private isOldSearchClosed = false;

  constructor() {
    inject(ConnectivityService).googleMapsServicesLoaded.subscribe(() => this.loaded.set(findMaps()));
  }

  /** The library; nothing while it has not arrived. Templates and effects see it come. */
  get maps(): Maps | undefined {
    return this.loaded();
  }

  /** The places that an address, a place id or a point stands for. Fails unless the service says "OK". */
  geocode(request: google.maps.GeocoderRequest): Promise<readonly google.maps.GeocoderResult[]> {
    const { Geocoder } = this.required;
    return new Promise((resolve, reject) => {
      const answer = new Geocoder().geocode(request, (results, status) =>
        status === 'OK' ? resolve(results ?? []) : reject(new Error(status)),
      ) as Promise<unknown> | undefined;
      // It tells a failure twice, and nobody listens here.
      answer?.catch(() => undefined);
    });
  }

  async findPlaces(input: string): Promise<readonly PlacePrediction[]> {
    const { places } = this.required;
    if (places.AutocompleteService && !this.isOldSearchClosed) {
      const { predictions, status } = await new Promise<{
        predictions: readonly PlacePrediction[] | null;
        status: string;
      }>((resolve) => {
        const answer = new places.AutocompleteService().getPlacePredictions(
          { input },
          (predictions, status) => resolve({ predictions, status }),
        ) as Promise<unknown> | undefined;
        answer?.catch(() => undefined);
      });
      // Newer keys have no right to it.
      this.isOldSearchClosed = status === 'REQUEST_DENIED';
      if (!this.isOldSearchClosed) return predictions ?? [];
    }
    const { suggestions } = await places.AutocompleteSuggestion.fetchAutocompleteSuggestions({ input });
    return suggestions.flatMap(({ placePrediction }) =>
      placePrediction ? [{ description: placePrediction.text.text, place_id: placePrediction.placeId }] : [],
    );
  }

  private get required(): Maps {
    if (!this.maps) throw new Error('The map service is not loaded.');
    return this.maps;
  }
}
