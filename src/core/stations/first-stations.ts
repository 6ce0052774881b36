import { Injectable } from '@angular/core';
import { firstValueFrom, from, type Observable } from 'rxjs';
import type { Coordinates } from '@models/station-context';
import { RestResource } from '../rest/rest-resource';

export const detailsOperation = 'getEmobilityLocationsDataDetails';
export const listRadius = 14_000; // m
export const listPageSize = 100;

/** A list that comes later than this sends a request of its own. */
const keptFor = 5000; // ms

/**
 * The first page of the list of stations, requested while the app still builds its frame and the list. Nobody knows the
 * device's position by then, so it lies around the edition's centre.
 */
@Injectable({ providedIn: 'root' })
export class FirstStations extends RestResource {
  private readonly responses = new Map<string, Promise<unknown>>();

  requestEarly(): void {
    const { lat: latitude, lng: longitude } = this.clientResource.getMapCenter();
    const url = this.buildListUrl({ latitude, longitude }, 0, listPageSize);
    const response = firstValueFrom(this.send(url));
    // The list tells of a failure.
    response.catch(() => undefined);
    this.responses.set(url, response);
    const drop = () => this.responses.clear();
    setTimeout(drop, keptFor);
    this.events.subscribe('user:cleared', drop);
  }

  /** The response to the early request, if that went to this URL. It is handed out once. */
  take(url: string): Observable<unknown> | undefined {
    const response = this.responses.get(url);
    this.responses.clear();
    return response && from(response);
  }

  /** Site partners get all of their own locations, wherever those lie. */
  buildListUrl({ latitude, longitude }: Coordinates, offset: number, limit: number): string {
    const area = !this.clientResource.isPartnerApp() && { latitude, longitude, radius: listRadius };
    return this.buildUrl(detailsOperation, { query: { offset, limit, ...area } });
  }
}
