import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { LocationModel } from '../../models/location';
import type { LocationRow } from '../../models/station-rows';
import { StationResource } from './station-resource';

/** Reads the locations that lie on the visible part of the map. */
@Injectable({ providedIn: 'root' })
export class MapLocationResource extends StationResource {
  /** The stored answer of the region, then the fresh one of the area. Degrees of its corners. */
  queryCachedLocationsByBounds(
    nelat: number,
    nelng: number,
    swlat: number,
    swlng: number,
  ): Observable<LocationModel[]> {
    const corners = { swlat, swlng, nelat, nelng };
    const key = Object.entries(corners).map(([name, degrees]) => `${name}=${Math.round(degrees)}`);
    return this.queryLocations(
      `locations?${key.join('&')}`,
      this.request<LocationRow[]>('getEmobilityLocationsData', { query: corners, version: 2 }),
    );
  }
}
