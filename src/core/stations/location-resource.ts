import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import type { LocationModel } from '../../models/location';
import type { LocationRow } from '../../models/station-rows';
import { type Envelope, listOf } from '../rest/envelope';
import { formBody } from '../rest/form-body';
import { StationResource } from './station-resource';

const radius = 14_000; // m

/** Reads charging locations around a point and one by one. Each stream brings the stored answer, then the fresh one. */
@Injectable({ providedIn: 'root' })
export class LocationResource extends StationResource {
  /** A page of the locations around the point, or around the device. Site partners get all of their own. */
  queryCachedLocations(
    latitude = this.currentPosition?.coords.latitude,
    longitude = this.currentPosition?.coords.longitude,
    offset = 0,
    limit = 100,
  ): Observable<LocationModel[]> {
    const area: Readonly<Record<string, number>> =
      latitude && longitude ? { latitude, longitude, radius } : {};
    // First pages of a region share what is stored; a next page must continue this very list.
    const stored = offset
      ? { ...area, offset }
      : Object.fromEntries(Object.entries(area).map(([name, value]) => [name, Math.round(value)]));
    return this.queryLocations(
      `locations?${formBody({ ...stored, limit })}`,
      this.getDetails({ offset, limit, ...(!this.isPartnerEdition && area) }),
    );
  }

  /** Null when the server knows no such location. */
  queryCachedLocation(locationId: number): Observable<LocationModel | null> {
    return this.queryLocations(
      `location/${locationId}`,
      this.getDetails({ offset: 0, limit: 100, locationId }),
    ).pipe(map(toFirst));
  }

  /** The location at which an EVSE stands. */
  queryCachedLocationByEvseId(evseId: string): Observable<LocationModel | null> {
    return this.queryLocations(
      `location/${evseId}`,
      this.request<LocationRow[]>('', { query: { evse: evseId } }),
    ).pipe(map(toFirst));
  }

  private queryLocations(key: string, request: Observable<Envelope<LocationRow[]>>) {
    return this.queryAnswers(key, request.pipe(map(listOf))).pipe(
      map(({ answer, loadedAt }) => this.toLocations(answer, loadedAt)),
    );
  }

  private getDetails(query: Readonly<Record<string, number>>) {
    return this.request<LocationRow[]>('getEmobilityLocationsDataDetails', { query });
  }
}

const toFirst = ([first = null]: readonly (LocationModel | null)[]) => first;
