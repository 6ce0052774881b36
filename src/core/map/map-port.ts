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
 * The only way to the library of Google Maps. The root loads it once the user has agreed. Types of `google.maps` can be
 * used anywhere, its objects are made with `maps`.
 */
@Injectable({ providedIn: 'root' })
export class MapPort {
  private readonly loaded = signal(findMaps());
  private readonly refused = signal(false);
  private isOldSearchClosed = false;

  /** The service does not accept the edition's key: there is no map in this run. */
  readonly isRefused = this.refused.asReadonly();

  constructor() {
    inject(ConnectivityService).googleMapsServicesLoaded.subscribe(() => this.loaded.set(findMaps()));
    // By this name the service calls it.
    Object.assign(globalThis, { gm_authFailure: () => this.refused.set(true) });
  }

  /** The library; nothing while it has not arrived. Templates and effects see it come. */
  get maps(): Maps | undefined {
    return this.refused() ? undefined : this.loaded();
  }

  /** The places that an address, a place id or a point stands for. Fails unless the service says "OK". */
  geocode(request: google.maps.GeocoderRequest): Promise<readonly google.maps.GeocoderResult[]> {
    const { Geocoder } = this.required;
    return new Promise((resolve, reject) => {
      const promise = new Geocoder().geocode(request, (results, status) => {
        console.debug(`Geocoding done with status ${status}.`);
        if (status === 'OK') resolve(results ?? []);
        else reject(new Error(status));
      }) as Promise<unknown> | undefined;
      // It tells some failures twice, and others only this way.
      promise?.catch(reject);
    });
  }

  async findPlaces(input: string): Promise<readonly PlacePrediction[]> {
    if (!this.isOldSearchClosed) {
      const found = await this.findPlacesTheOldWay(input).catch(() => undefined);
      if (found) return found;
    }
    const { AutocompleteSuggestion } = this.required.places;
    const { suggestions } = await AutocompleteSuggestion.fetchAutocompleteSuggestions({ input });
    this.isOldSearchClosed = true;
    return suggestions.flatMap(({ placePrediction }) =>
      placePrediction ? [{ description: placePrediction.text.text, place_id: placePrediction.placeId }] : [],
    );
  }

  /** Newer keys have no right to this interface, older ones may have none to its successor. */
  private findPlacesTheOldWay(input: string): Promise<readonly PlacePrediction[]> {
    return new Promise((resolve, reject) => {
      const promise = new this.required.places.AutocompleteService().getPlacePredictions(
        { input },
        (predictions, status) =>
          ['OK', 'ZERO_RESULTS'].includes(status) ? resolve(predictions ?? []) : reject(new Error(status)),
      ) as Promise<unknown> | undefined;
      promise?.catch(reject);
    });
  }

  private get required(): Maps {
    if (!this.maps) throw new Error('The map service is not loaded.');
    return this.maps;
  }
}
