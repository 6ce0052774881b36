/*
 * Fetches one page of home chargers through the cached request of the base class and converts the
 * records in the answer with toHomecharger.
 */
import { Injectable } from '@angular/core';
import { readRecords } from '@core/rest/envelope';
import { RestResource } from '@core/rest/rest-resource';
import { toHomecharger } from '@models/homecharger';

@Injectable({ providedIn: 'root' })
export class HomechargerOverviewResource extends RestResource {
  queryCachedHomechargers(offset: number, limit: number) {
    return this.cached('homechargers', 'getEmployeeHomeCharger', {
      query: { offset, limit },
      read: readRecords(toHomecharger),
    });
  }
}
