import { Injectable } from '@angular/core';
import { map, type Observable, throwError } from 'rxjs';
import { TariffModel, type TariffRow } from '@models/tariff';
import { readList } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';

/** What charging costs. */
@Injectable({ providedIn: 'root' })
export class TariffResource extends RestResource {
  /** The tariff of an EVSE by its `uid`, the stored one first; null where there is none. */
  queryCachedTariffById(chargePointId: string | undefined): Observable<TariffModel | null> {
    if (!chargePointId) return throwError(() => new Error('No charge point was named.'));
    return this.cached('tariff', 'getEmobilityTariffByChargePointId', {
      query: { chargePointId },
      read: readList((row: TariffRow) => new TariffModel(row)),
    }).pipe(map(([tariff = null]) => tariff));
  }
}
