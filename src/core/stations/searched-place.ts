import { Injectable, signal } from '@angular/core';
import type { Coordinates } from '@models/station-context';
import { Subject } from 'rxjs';
import { localStore } from '../storage/local-store';

export interface SearchPlace extends Coordinates {
  readonly name: string;
}

const key = 'searchResultPlace';

/** The place that the user has searched for: list and map show what lies around it. */
@Injectable({ providedIn: 'root' })
export class SearchedPlace {
  private readonly place = signal<SearchPlace | null>(null);

  readonly current = this.place.asReadonly();
  /** Carries each place that is searched for, also the same one again, and null when the search ends. */
  readonly changed = new Subject<SearchPlace | null>();

  set(place: SearchPlace | null): void {
    if (place) localStore.setItem(key, JSON.stringify({ lat: place.latitude, lng: place.longitude }));
    else this.forgetMapStart();
    this.place.set(place);
    this.changed.next(place);
  }

  /** Where the next map opens, until the search ends or another overview begins. */
  get mapStart(): google.maps.LatLngLiteral | null {
    try {
      const { lat, lng } = JSON.parse(localStore.getItem(key) ?? '{}') as google.maps.LatLngLiteral;
      return [lat, lng].every(Number.isFinite) ? { lat, lng } : null;
    } catch {
      return null;
    }
  }

  forgetMapStart(): void {
    localStore.removeItem(key);
  }
}
