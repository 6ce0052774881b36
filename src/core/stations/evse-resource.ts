import { inject, Injectable, signal } from '@angular/core';
import { defer, map, type Observable, Subject } from 'rxjs';
import { EvseModel } from '../../models/evse';
import type { LocationRow } from '../../models/station-rows';
import type { Envelope } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';
import { FilterService } from './filter-service';

const storageKey = 'favoriteIds';

/** The server's answer held no such EVSE. */
export class WrongEvseId extends Error {
  /** The server says that there is none; otherwise it could not tell. */
  readonly isCertain: boolean;

  constructor(isCertain: boolean) {
    super('wrong_evse_id');
    this.isCertain = isCertain;
  }
}

/** Reads single EVSEs and keeps the user's favourites, which belong to the device. */
@Injectable({ providedIn: 'root' })
export class EvseResource extends RestResource {
  private readonly filterService = inject(FilterService);

  /** Carries the whole list. */
  readonly favoritesUpdated = new Subject<readonly string[]>();
  readonly favoriteAdded = new Subject<EvseModel>();
  readonly favoriteRemoved = new Subject<EvseModel>();

  private readonly favoriteIds = signal<readonly string[]>([]);
  private readonly loaded = this.storage
    .get<readonly string[]>(storageKey)
    .then((ids = []) => this.favoriteIds.set(ids));

  /** Asks the server every time. Fails with `WrongEvseId` if it does not know the id, however that is written. */
  queryCachedEvse(evseId: string): Observable<EvseModel> {
    return defer(() => {
      const id = decodeURIComponent(evseId).toUpperCase().trim();
      return this.request<LocationRow[]>('getEmobilityLocationsDataDetails', {
        query: { offset: 0, limit: 100, evseId: id },
      }).pipe(map((answer) => this.findEvse(answer, id)));
    });
  }

  async getFavoriteIds(): Promise<readonly string[]> {
    await this.loaded;
    return this.favoriteIds();
  }

  /** The same for one EVSE and for templates, which follow it. */
  isFavorite(evseId: string): boolean {
    return this.favoriteIds().includes(evseId);
  }

  async addToFavorites(evse: EvseModel): Promise<void> {
    await this.change((ids) => (ids.includes(evse.id) ? ids : [...ids, evse.id]));
    this.favoriteAdded.next(evse);
  }

  async removeFromFavorites(evse: EvseModel): Promise<void> {
    await this.removeFromFavoritesById(evse.id);
    this.favoriteRemoved.next(evse);
  }

  removeFromFavoritesById(evseId: string): Promise<void> {
    return this.change((ids) => ids.filter((id) => id !== evseId));
  }

  /** Asks the promotion service, which is no part of the API and learns nothing of the login, for a coupon. */
  getPromoQrCode(url: string, transactionId: string, evseId: string) {
    const params = {
      action: 'qr',
      hash: this.clientResource.activeClient?.promotionToken ?? '',
      transactionId,
      evseId,
    };
    return this.http.get<{ readonly status: unknown; readonly code: string }>(`${url}/`, { params });
  }

  private findEvse({ data, success }: Envelope<readonly LocationRow[]>, id: string): EvseModel {
    const location = data?.[0];
    const evse = location?.evses?.find((row) => row.id.toUpperCase() === id);
    if (!location || !evse) throw new WrongEvseId(success !== false);
    const { locationId, address, postal_code, city } = location;
    const locationAddress = `${address}, ${postal_code} ${city}`;
    return new EvseModel({ ...evse, locationId, locationAddress }, this.filterService, this);
  }

  private async change(edit: (ids: readonly string[]) => readonly string[]): Promise<void> {
    await this.loaded;
    this.favoriteIds.update(edit);
    await this.storage.set(storageKey, this.favoriteIds());
    this.favoritesUpdated.next(this.favoriteIds());
  }
}
