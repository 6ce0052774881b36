/// <reference types="google.maps" />
import { computed, inject, Injectable, signal } from '@angular/core';
import { MapServiceRoot } from '@generated/build';
import { ConnectivityService } from '../platform/connectivity-service';

export type Maps = typeof google.maps;

/** A place that a typed text may mean. */
export interface PlacePrediction {
  readonly description: string;
  readonly place_id: string;
}

/** While the script still arrives, the namespace is there and empty. */
const findMaps = (): Maps | undefined => (globalThis.google?.maps?.Map ? google.maps : undefined);

/** The map service knows no such place. Every other failure means that nobody could look. */
export const isUnknownPlace = (error: unknown) =>
  error instanceof Error && /ZERO_RESULTS|INVALID_REQUEST/.test(error.message);

/** The key has no right to this interface: told by name, or with the number that gRPC has for it. */
const isDenied = (error: unknown) =>
  ['PERMISSION_DENIED', 'REQUEST_DENIED', 7].includes((error as { readonly code: string | number }).code);

/** How long the library may take before the user goes on without a map. */
const patience = 10_000; // ms

/** The service may draw a map before it has judged the key for it, which takes no longer than this. */
const verdictTime = 3000; // ms

/** Each try waits this much longer than the one before. */
const retryPause = 1000; // ms

/**
 * The only way to the library of Google Maps. The root loads it once the user has agreed. Types of `google.maps` can be
 * used anywhere, its objects are made with `maps`.
 */
@Injectable({ providedIn: 'root' })
export class MapPort {
  private readonly googleMapsServicesLoaded = signal(findMaps());
  private readonly refused = signal(false);
  private readonly late = signal(inject(ConnectivityService).isOffline());
  /** When the first map was complete. */
  private shownAt = Infinity;

  /** There is no map: the service does not accept the edition's key, or its library has not arrived so far. */
  readonly isMissing = computed(() => this.refused() || (this.late() && !this.googleMapsServicesLoaded()));

  constructor() {
    setTimeout(() => this.late.set(true), patience);
    Object.assign(globalThis, {
      // By this name the service calls it, also where it refuses the key a search alone.
      gm_authFailure: () => {
        if (performance.now() < this.shownAt + verdictTime) this.refused.set(true);
      },
      onMapsReady: () => this.googleMapsServicesLoaded.set(findMaps()),
    });
  }

  /** Requests the library until it is there. */
  load(key: string, attempt = 1): void {
    const script = document.createElement('script');
    script.id = 'googleMaps';
    script.src = `${MapServiceRoot}/maps/api/js?${new URLSearchParams({
      v: '3.25',
      key,
      region: 'DE',
      libraries: 'geometry,places',
      // The script loads further ones: its own arrival does not mean that the library is there.
      callback: 'onMapsReady',
    })}`;
    script.onerror = () => {
      script.remove();
      if (attempt > 1) this.late.set(true);
      setTimeout(() => this.load(key, attempt + 1), attempt * retryPause);
    };
    document.body.append(script);
  }

  /** The library; nothing while it has not arrived. Templates and effects see it come. */
  get maps(): Maps | undefined {
    return this.refused() ? undefined : this.googleMapsServicesLoaded();
  }

  /** To be called when a map has its tiles. */
  mapHasLoaded(): void {
    this.shownAt = Math.min(this.shownAt, performance.now());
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
      // Some failures reach both the callback and the promise, others the promise alone.
      promise?.catch(reject);
    });
  }

  async findPlaces(input: string): Promise<readonly PlacePrediction[]> {
    const { AutocompleteSuggestion } = this.required.places;
    try {
      const { suggestions } = await AutocompleteSuggestion.fetchAutocompleteSuggestions({ input });
      return suggestions.flatMap(({ placePrediction }) =>
        placePrediction
          ? [{ description: placePrediction.text.text, place_id: placePrediction.placeId }]
          : [],
      );
    } catch (error) {
      if (isDenied(error)) return this.findPlacesTheOldWay(input);
      throw error;
    }
  }

  /** For older keys, which may have no right to its successor. Newer ones have none to this. */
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
