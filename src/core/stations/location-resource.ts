import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import type { LocationModel } from '@models/location';
import { formBody } from '../rest/form-body';
import { type Operation, toResult } from '../rest/rest-resource';
import { metresBetween, StationResource } from './station-resource';

const radius = 14_000; // m
const details = 'getEmobilityLocationsDataDetails';

/** Reads charging locations around a point and one by one. Each stream brings the cached response, then the fresh one. */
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
    // First pages of a region share one cache entry; a next page must continue this very list.
    const keyed = offset
      ? { ...area, offset }
      : Object.fromEntries(Object.entries(area).map(([name, value]) => [name, Math.round(value)]));
    const requestedAt = Date.now();
    // What is cached may lie around another town of the region.
    const belongs = ({ loadedAt, coordinates }: LocationModel) =>
      loadedAt >= requestedAt ||
      this.isPartnerEdition ||
      (metresBetween({ latitude, longitude }, coordinates) ?? 0) <= radius;
    return this.query(`locations?${formBody({ ...keyed, limit })}`, details, {
      offset,
      limit,
      ...(!this.isPartnerEdition && area),
    }).pipe(map((locations) => locations.filter(belongs)));
  }

  /** Null when the server knows no such location. */
  queryCachedLocation(locationId: number): Observable<LocationModel | null> {
    return this.query(`location/${locationId}`, details, { offset: 0, limit: 100, locationId }).pipe(
      map(toFirst),
    );
  }

  /** The location at which an EVSE stands. */
  queryCachedLocationByEvseId(evseId: string): Observable<LocationModel | null> {
    return this.query(`location/${evseId}`, '', { evse: evseId }).pipe(map(toFirst));
  }

  private query(key: string, operation: string, query: Operation['query']) {
    const request = this.send(this.buildUrl(operation, { query }));
    return this.queryLocations(key, request, (body, read) => toResult(body, { read }));
  }
}

const toFirst = ([first = null]: readonly (LocationModel | null)[]) => first;
