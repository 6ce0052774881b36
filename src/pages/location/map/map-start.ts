import { inject, Injectable } from '@angular/core';
import { ClientResource } from '../../../core/editions/client-resource';
import { Modular } from '../../../core/editions/modular';
import { UserResource } from '../../../core/session/user-resource';
import { LocationResource } from '../../../core/stations/location-resource';
import { MapLocationResource } from '../../../core/stations/map-location-resource';
import { PartnerHome } from '../../../core/stations/partner-home';
import type { SearchPlace } from '../../../core/stations/station-resource';
import { localStore } from '../../../core/storage/local-store';
import { ClientType } from '../../../models/edition-enums';

/** From here a driver sees single streets. */
export const closeZoom = 15;

const placeKey = 'searchResultPlace';

/** Knows where a new map opens. */
@Injectable({ providedIn: 'root' })
export class MapStart {
  private readonly clientResource = inject(ClientResource);
  private readonly modular = inject(Modular);
  private readonly userResource = inject(UserResource);
  private readonly locationResource = inject(LocationResource);
  private readonly mapLocationResource = inject(MapLocationResource);
  private readonly partnerHome = inject(PartnerHome);

  /** The next map opens at this place, until the page around it forgets it. */
  rememberPlace({ latitude: lat, longitude: lng }: SearchPlace): void {
    localStore.setItem(placeKey, JSON.stringify({ lat, lng }));
  }

  async findView(): Promise<{ center: google.maps.LatLngLiteral; zoom: number }> {
    const searched = localStore.getItem(placeKey);
    if (searched) return { center: JSON.parse(searched) as google.maps.LatLngLiteral, zoom: closeZoom };

    const zoom = this.modular.isModular ? this.modular.mapZoomLevel : this.clientResource.getMapZoomLevel();
    if (this.clientResource.getClientType() === ClientType.STANDORTPARTNER) {
      const home = await this.findPartner().catch(() => undefined);
      return { center: home ?? this.clientResource.getMapCenter(), zoom };
    }
    const position = this.mapLocationResource.currentPosition?.coords;
    const place = position ?? this.locationResource.currentSearchPlace;
    return {
      center: place ? { lat: place.latitude, lng: place.longitude } : this.clientResource.getMapCenter(),
      // The map goes this close to the device anyway, and need not load the country around it first.
      zoom: position ? closeZoom : zoom,
    };
  }

  private async findPartner(): Promise<google.maps.LatLngLiteral | undefined> {
    if (!this.userResource.isAuthenticated) return undefined;
    const contract = await this.userResource.getEmobilityContract();
    return contract?.type === 'non_commodity' ? this.partnerHome.find(contract) : undefined;
  }
}
