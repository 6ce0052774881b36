import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import type { LocationModel } from '@models/location';
import type { LocationRow } from '@models/station-rows';
import { type ReadAnswer, readRows } from './location-rows';
import { StationResource } from './station-resource';

/** Reads the locations that lie on the visible part of the map. */
@Injectable({ providedIn: 'root' })
export class MapLocationResource extends StationResource {
  /** While the map moves, each answer mostly repeats the one before: what is the same is not made again. */
  private last: ReadAnswer | undefined;
  private readonly known = new WeakMap<LocationRow, LocationModel>();

  /** The stored answer of the region, then the fresh one of the area. Degrees of its corners. */
  queryCachedLocationsByBounds(
    nelat: number,
    nelng: number,
    swlat: number,
    swlng: number,
  ): Observable<LocationModel[]> {
    const corners = { swlat, swlng, nelat, nelng };
    const key = Object.entries(corners).map(([name, degrees]) => `${name}=${Math.round(degrees)}`);
    // What is stored is the answer as it came: a copy of thousands of records would hold up the map.
    const request = this.requestBytes('getEmobilityLocationsData', { query: corners });
    return this.queryLocations(`locations?${key.join('&')}`, request, async (answer, read) => {
      const rows = await readRows(answer, this.last);
      this.last = { answer, rows };
      return read({ data: rows });
    });
  }

  protected override toLocation(row: LocationRow, loadedAt: number): LocationModel {
    const known = this.known.get(row) ?? super.toLocation(row, loadedAt);
    known.loadedAt = Math.max(known.loadedAt, loadedAt);
    this.known.set(row, known);
    return known;
  }
}
