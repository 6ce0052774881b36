import { Injectable } from '@angular/core';
import { type Observable, Subject } from 'rxjs';
import { type TariffZone, toTariffZone } from '@models/tariff-zone';
import { readList } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';

/** The groups of tariffs to which locations belong. */
@Injectable({ providedIn: 'root' })
export class TariffZoneResource extends RestResource {
  /** Fires when a location may have got other zones: also after a failure, which can have come on the way back. */
  readonly zonesChanged = new Subject<void>();

  /** Zones of the signed-in contract. */
  getEmobilityTariffZones(): Observable<TariffZone[]> {
    return this.request('getEmobilityTariffZones', { context: 'contract', read: readList(toTariffZone) });
  }

  /** Zones that anybody may filter by. */
  getEmobilityTariffZonesNoAuth(): Observable<TariffZone[]> {
    return this.request('getEmobilityTariffZonesNoAuth', {
      context: 'contract',
      anonymous: true,
      read: readList(toTariffZone),
    });
  }

  changeEmobilityTariffZoneByLocationId(tariffZones: readonly number[], locations: readonly number[]) {
    return this.call('changeEmobilityTariffzoneByLocationId', {
      context: 'contract',
      form: { tariffZones, locations },
    }).finally(() => this.zonesChanged.next());
  }
}
