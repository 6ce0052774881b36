import { Injectable } from '@angular/core';
import { concatMap, type Observable } from 'rxjs';
import type { LocationModel } from '../../models/location';
import type { LocationRow } from '../../models/station-rows';
import { type ReadAnswer, readRows } from './location-rows';
import { StationResource } from './station-resource';

/** Reads the locations that lie on the visible part of the map. */
@Injectable({ providedIn: 'root' })
export class MapLocationResource extends StationResource {
  private readonly read = new WeakMap<Blob, Promise<LocationRow[]>>();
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
    const download = this.downloadAsBlob('getEmobilityLocationsData', { query: corners }).pipe(
      concatMap(async (answer) => {
        await this.rowsOf(answer);
        return answer;
      }),
    );
    return this.queryAnswers(`locations?${key.join('&')}`, download).pipe(
      concatMap(async ({ answer, loadedAt }) => this.toLocations(await this.rowsOf(answer), loadedAt)),
    );
  }

  protected override toLocation(row: LocationRow, loadedAt: number): LocationModel {
    const known = this.known.get(row) ?? super.toLocation(row, loadedAt);
    known.loadedAt = Math.max(known.loadedAt, loadedAt);
    this.known.set(row, known);
    return known;
  }

  private async rowsOf(answer: Blob): Promise<LocationRow[]> {
    if (!this.read.has(answer)) this.read.set(answer, readRows(answer, this.last));
    const rows = await this.read.get(answer)!;
    this.last = { answer, rows };
    return rows;
  }
}
