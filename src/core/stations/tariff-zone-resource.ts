import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { type TariffZone, toTariffZone } from '../../models/tariff-zone';
import { type Envelope, listOf } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';

/** The groups of tariffs to which locations belong. */
@Injectable({ providedIn: 'root' })
export class TariffZoneResource extends RestResource {
  /** Zones of the signed-in contract. */
  getEmobilityTariffZones(): Observable<TariffZone[]> {
    return this.request<TariffZone[]>('getEmobilityTariffZones', { context: 'contract' }).pipe(map(toZones));
  }

  /** Zones that anybody may filter by. */
  getEmobilityTariffZonesNoAuth(): Observable<TariffZone[]> {
    return this.request<TariffZone[]>('getEmobilityTariffZonesNoAuth', {
      context: 'contract',
      anonymous: true,
    }).pipe(map(toZones));
  }

  /** Fails with the server's answer when it refuses. */
  changeEmobilityTariffZoneByLocationId(
    tariffZones: readonly number[],
    locations: readonly number[],
  ): Observable<Envelope> {
    return this.request('changeEmobilityTariffzoneByLocationId', {
      context: 'contract',
      form: { tariffZones, locations },
    }).pipe(
      map((answer) => {
        if (!answer?.success) throw answer ?? new Error('Unknown Error');
        return answer;
      }),
    );
  }
}

const toZones = (answer: Envelope<readonly TariffZone[]>) => listOf(answer).map(toTariffZone);
