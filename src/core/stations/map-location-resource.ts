import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { LocationModel } from '@models/location';
import { type ReadResponse, readRows } from './location-rows';
import { StationResource } from './station-resource';

/** Reads the locations that lie on the visible part of the map. */
@Injectable({ providedIn: 'root' })
export class MapLocationResource extends StationResource {
  /** While the map moves, each response mostly repeats the one before: what is the same is not made again. */
  private last: ReadResponse | undefined;

  /** The cached response of the region, then the fresh one of the area. Degrees of its corners. */
  queryCachedLocationsByBounds(
    nelat: number,
    nelng: number,
    swlat: number,
    swlng: number,
  ): Observable<LocationModel[]> {
    const corners = { swlat, swlng, nelat, nelng };
    const key = Object.entries(corners).map(([name, degrees]) => `${name}=${Math.round(degrees)}`);
    // What is cached is the response as it came: a copy of thousands of records would hold up the map.
    const request = this.requestBytes('getEmobilityLocationsData', { query: corners });
    return this.queryLocations(`locations?${key.join('&')}`, request, async (response, read) => {
      const rows = await readRows(response, this.last);
      this.last = { response, rows };
      return read({ data: rows });
    });
  }
}
