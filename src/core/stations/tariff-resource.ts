import { Injectable } from '@angular/core';
import { type Observable, throwError } from 'rxjs';
import { TariffModel, type TariffRow } from '@models/tariff';
import { readList, required } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';

/** What charging costs. */
@Injectable({ providedIn: 'root' })
export class TariffResource extends RestResource {
  /** The tariff of an EVSE by its `uid`, the cached one first. A response without one is a failure. */
  queryCachedTariffById(chargePointId: string | undefined): Observable<TariffModel> {
    if (!chargePointId) return throwError(() => new Error('No charge point was named.'));
    const readTariffs = readList((row: TariffRow) => new TariffModel(row));
    return this.cached('tariff', 'getEmobilityTariffByChargePointId', {
      query: { chargePointId },
      read: (envelope) => required(readTariffs(envelope).at(0), 'the tariff'),
    });
  }
}
