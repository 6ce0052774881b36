/*
 * Picks the centre and zoom of a new map from the first source that has an answer. A searched
 * start comes first in either kind of app; then partner apps ask for the partner of the user's
 * contract, others take the device position or else the current searched place. Both paths fall
 * back to the centre from the client resource.
 */
import { inject, Injectable } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { Modular } from '@core/editions/modular';
import { UserResource } from '@core/session/user-resource';
import { MapLocationResource } from '@core/stations/map-location-resource';
import { PartnerHome } from '@core/stations/partner-home';
import { SearchedPlace } from '@core/stations/searched-place';

/** From here a driver sees single streets. */
export const closeZoom = 15;

/** Knows where a new map opens. */
@Injectable({ providedIn: 'root' })
export class MapStart {
  private readonly clientResource = inject(ClientResource);
  private readonly modular = inject(Modular);
  private readonly userResource = inject(UserResource);
  private readonly searchedPlace = inject(SearchedPlace);
  private readonly mapLocationResource = inject(MapLocationResource);
  private readonly partnerHome = inject(PartnerHome);

  async findView(): Promise<{ center: google.maps.LatLngLiteral; zoom: number }> {
    const searched = this.searchedPlace.mapStart;
    if (searched) return { center: searched, zoom: closeZoom };

    const zoom = this.modular.isModular ? this.modular.mapZoomLevel : this.clientResource.getMapZoomLevel();
    if (this.clientResource.isPartnerApp()) {
      // A rejected contract or partner lookup counts as no home, so it can't keep the map from
      // opening.
      const home = await this.findPartner().catch(() => undefined);
      return { center: home ?? this.clientResource.getMapCenter(), zoom };
    }
    // Without a device position, a searched place sets only the centre: the zoom stays the
    // configured one, not 15.
    const position = this.mapLocationResource.currentPosition?.coords;
    const place = position ?? this.searchedPlace.current();
    return {
      center: place ? { lat: place.latitude, lng: place.longitude } : this.clientResource.getMapCenter(),
      // The map goes this close to the device anyway, and need not load the country around it first.
      zoom: position ? closeZoom : zoom,
    };
  }

  /**
   * Signed-out users are turned away first, so no contract is requested for them.
   */
  private async findPartner(): Promise<google.maps.LatLngLiteral | undefined> {
    if (!this.userResource.isAuthenticated) return undefined;
    const contract = await this.userResource.getKnownContract();
    if (contract.type !== 'non_commodity') return undefined;
    return this.partnerHome.find(contract);
  }
}
