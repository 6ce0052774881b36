/*
 * Fetches service partners by page, by page and name, or by location; the three ways share one
 * request and differ in its query.
 */
import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { readRecords, required } from '@core/rest/envelope';
import { type Operation, RestResource } from '@core/rest/rest-resource';
import type { ServicePartner } from '@models/partner-records';

/** The firms that service charging equipment. */
@Injectable({ providedIn: 'root' })
export class ServicePartnerResource extends RestResource {
  getEmobilityServicePartners(offset: number, limit: number) {
    return this.query({ offset, limit });
  }

  getEmobilityServicePartnersByPartnerName(offset: number, limit: number, partnerName: string) {
    return this.query({ offset, limit, partnerName });
  }

  /**
   * Sends no offset or limit, unlike the other two.
   */
  getEmobilityServicePartnersByLocationId(locationId: number | string) {
    return this.query({ locationId });
  }

  /**
   * An entry without an id of its own takes the record's id, and either becomes a string, so 7
   * turns into '7'. The name has no such fallback.
   */
  private query(query: Operation['query']): Observable<ServicePartner[]> {
    return this.request('getEmobilityServicePartners', {
      context: 'contract',
      query,
      read: readRecords(({ id, name }: Partial<ServicePartner>, recordId) => ({
        id: String(id ?? recordId),
        name: required(name, 'its name'),
      })),
    });
  }
}
