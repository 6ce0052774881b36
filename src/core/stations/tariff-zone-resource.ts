import { Injectable } from '@angular/core';
import { lastValueFrom, type Observable } from 'rxjs';
import type { LocationTree } from '@models/location-tree';
import { type TariffZone, toTariffZone } from '@models/tariff-zone';
import { type Entry, readList, readRecord } from '../rest/envelope';
import { inTurn } from '../rest/in-turn';
import { RestResource } from '../rest/rest-resource';

/** The groups of tariffs to which locations belong. */
@Injectable({ providedIn: 'root' })
export class TariffZoneResource extends RestResource {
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

  /** The server has one list of zones, and only their names tell the ad hoc tariffs from the ordinary ones. */
  isAdHoc({ name }: { readonly name: string | null }): boolean {
    const prefix = this.clientResource.getAdHocTariffPrefix();
    return !!prefix && !!name?.includes(prefix);
  }

  /** Gives a location another ordinary zone or another ad hoc tariff, and leaves it its zones of the other kind. */
  changeZone(zone: TariffZone, locationId: number) {
    return inTurn('tariff zones', async () => {
      const isAdHoc = this.isAdHoc(zone);
      const zones = this.clientResource.getAdHocTariffPrefix()
        ? await lastValueFrom(this.getZonesOf(locationId))
        : [];
      const kept = zones.filter((other) => this.isAdHoc(other) !== isAdHoc).map(({ id }) => id);
      const zoneIds = isAdHoc ? [...kept, zone.id] : [zone.id, ...kept];
      return this.changeEmobilityTariffZoneByLocationId(zoneIds, [locationId]);
    });
  }

  /** The locations lose every zone that is not named. */
  changeEmobilityTariffZoneByLocationId(tariffZones: readonly number[], locations: readonly number[]) {
    return this.call('changeEmobilityTariffzoneByLocationId', {
      overwrites: true,
      context: 'contract',
      form: { tariffZones, locations },
    }).finally(() => this.events.publish('screen:outdated'));
  }

  private getZonesOf(locationId: number) {
    return this.request('getEmobilityLocationTree', {
      context: 'contract',
      form: { locationId },
      isChange: false,
      read: readRecord(({ data }: Entry<LocationTree>) => [...data.tariffZones]),
    });
  }
}
