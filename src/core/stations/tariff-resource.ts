import { Injectable } from '@angular/core';
import { finalize, type Observable, shareReplay, throwError } from 'rxjs';
import type { EvseModel } from '@models/evse';
import { TariffModel, type TariffRow } from '@models/tariff';
import { readList, required } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';

/** What charging costs. */
@Injectable({ providedIn: 'root' })
export class TariffResource extends RestResource {
  /** Under way, by the tariffs that an EVSE's connectors name. */
  private readonly running = new Map<string, Observable<TariffModel>>();

  /** What charging at an EVSE costs. Those with the same tariff share a request, as the cards of one location do. */
  queryCachedTariffOf({ uid, connectors }: EvseModel): Observable<TariffModel> {
    const key = [...new Set(connectors.map(({ tariff_id }) => tariff_id))].join();
    let tariff = this.running.get(key);
    if (!tariff) {
      tariff = this.queryCachedTariffById(uid).pipe(
        finalize(() => this.running.delete(key)),
        shareReplay({ bufferSize: 1, refCount: true }),
      );
      this.running.set(key, tariff);
    }
    return tariff;
  }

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
