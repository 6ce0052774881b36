import { inject, Injectable } from '@angular/core';
import { map, type Observable, throwError } from 'rxjs';
import { TariffModel, type TariffRow } from '../../models/tariff';
import { ResponseCache } from '../rest/response-cache';
import { RestResource } from '../rest/rest-resource';

/** What charging costs. */
@Injectable({ providedIn: 'root' })
export class TariffResource extends RestResource {
  private readonly cache = inject(ResponseCache);

  /** The tariff of an EVSE by its `uid`, the stored one first; null where there is none. */
  queryCachedTariffById(chargePointId: string | undefined): Observable<TariffModel | null> {
    if (!chargePointId) return throwError(() => new Error('No charge point was named.'));
    return this.cache
      .query(
        `${this.getApiKey()}/tariff/${chargePointId}`,
        'tariff',
        this.request<TariffRow[]>('getEmobilityTariffByChargePointId', { query: { chargePointId } }),
      )
      .pipe(map(({ data }) => (data?.[0] ? new TariffModel(data[0]) : null)));
  }
}
