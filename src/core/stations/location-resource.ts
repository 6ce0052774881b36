import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import type { LocationModel } from '@models/location';
import type { Coordinates } from '@models/station-context';
import { metresBetween } from '../map/distance';
import { formBody } from '../rest/form-body';
import { toResult } from '../rest/rest-resource';
import { detailsOperation, FirstStations, listPageSize, listRadius as radius } from './first-stations';
import { StationResource } from './station-resource';

export interface LocationPage<Point> {
  readonly around: Point;
  readonly locations: LocationModel[];
}

/** Reads charging locations around a point and one by one. Each stream brings the cached response, then the fresh one. */
@Injectable({ providedIn: 'root' })
export class LocationResource extends StationResource {
  private readonly firstStations = inject(FirstStations);

  /** A page of the locations around the point. Site partners get all of their own. */
  queryCachedLocations(
    latitude = this.here.latitude,
    longitude = this.here.longitude,
    offset = 0,
    limit = listPageSize,
  ): Observable<LocationModel[]> {
    return this.queryCachedPage({ latitude, longitude }, offset, limit).pipe(
      map(({ locations }) => locations),
    );
  }

  /** The same with the point around which the page lies. The cached one may lie around another. */
  queryCachedPage<Point extends Coordinates>(
    point: Point,
    offset: number,
    limit = listPageSize,
  ): Observable<LocationPage<Point>> {
    const { latitude, longitude } = point;
    const area = { latitude, longitude, radius };
    // First pages of a region share one cache entry; a next page must continue this very list.
    const keyed = offset
      ? { ...area, offset }
      : Object.fromEntries(Object.entries(area).map(([name, value]) => [name, Math.round(value)]));
    const requestedAt = Date.now();
    // What is cached may lie around another town of the region.
    const belongs = ({ loadedAt, coordinates }: LocationModel) =>
      loadedAt >= requestedAt ||
      this.clientResource.isPartnerApp() ||
      (metresBetween(point, coordinates) ?? 0) <= radius;
    return this.queryLocations(
      `locations?${formBody({ ...keyed, limit })}`,
      this.load(this.firstStations.buildListUrl(point, offset, limit)),
      (body, read, around = point) => ({ around, locations: toResult(body, { read }).filter(belongs) }),
      point,
    );
  }

  /** Null when the server knows no such location. */
  queryCachedLocation(locationId: number): Observable<LocationModel | null> {
    const url = this.buildUrl(detailsOperation, { query: { offset: 0, limit: 100, locationId } });
    return this.query(`location/${locationId}`, url).pipe(map(toFirst));
  }

  /** The location at which an EVSE stands. */
  queryCachedLocationByEvseId(evseId: string): Observable<LocationModel | null> {
    return this.query(`location/${evseId}`, this.buildUrl('', { query: { evse: evseId } })).pipe(
      map(toFirst),
    );
  }

  private query(key: string, url: string) {
    return this.queryLocations(key, this.load(url), (body, read) => toResult(body, { read }));
  }

  private load(url: string) {
    return this.firstStations.take(url) ?? this.send(url);
  }
}

const toFirst = ([first = null]: readonly (LocationModel | null)[]) => first;
