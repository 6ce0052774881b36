/*
 * Looks up a single EVSE by searching the locations that the server returns for its id, and keeps
 * the ids of the favourites in a signal backed by storage. Changes to the favourites wait for the
 * first read of storage, show in the signal at once and are then applied to the stored list, whose
 * result is final. Each model that is built here gets this resource and the filter service handed
 * in.
 */
import { inject, Injectable, signal } from '@angular/core';
import { defer, map, type Observable, Subject } from 'rxjs';
import { EvseModel } from '@models/evse';
import type { LocationRow } from '@models/station-rows';
import { decode } from '../navigation/links';
import { readList, required } from '../rest/envelope';
import { responseWithin, RestResource } from '../rest/rest-resource';
import { AppStorage } from '../storage/app-storage';
import { FilterService } from './filter-service';

const storageKey = 'favoriteIds';

/**
 * Anything but an array counts as no favourites, and entries that are not strings are dropped.
 */
const toIds = (stored: unknown): readonly string[] =>
  Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : [];

/** Reads single EVSEs and keeps the user's favourites, which belong to the device. */
@Injectable({ providedIn: 'root' })
export class EvseResource extends RestResource {
  private readonly storage = inject(AppStorage);
  private readonly filterService = inject(FilterService);

  readonly favoriteAdded = new Subject<EvseModel>();

  private readonly favoriteIds = signal<readonly string[]>([]);
  /**
   * Readers and changes wait for this; otherwise the stored ids could arrive late and replace a
   * newer change.
   */
  private readonly loaded = this.storage
    .get(storageKey)
    .then((stored) => this.favoriteIds.set(toIds(stored)));

  /** Never cached. Null when the server says that there is no such EVSE, however the id is written. */
  queryCachedEvse(evseId: string): Observable<EvseModel | null> {
    // Decoding and requesting start anew with each subscription, and an exception thrown in here
    // reaches the subscriber as an error.
    return defer(() => {
      // ' de*orv*e7*1 ' becomes 'DE*ORV*E7*1', the upper-case form that `findEvse` expects.
      const id = decode(evseId).toUpperCase().trim();
      return this.request('getEmobilityLocationsDataDetails', {
        query: { offset: 0, limit: 100, evseId: id },
        read: readList((location: LocationRow) => this.findEvse(location, id)),
      }).pipe(map(([evse = null]) => evse));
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
    // An id that is already there leaves the list as it is, so no favourite is entered twice. The
    // event below follows only once storage has been updated.
    await this.change((ids) => (ids.includes(evse.id) ? ids : [...ids, evse.id]));
    this.favoriteAdded.next(evse);
  }

  async removeFromFavorites(evse: EvseModel): Promise<void> {
    await this.change((ids) => ids.filter((id) => id !== evse.id));
  }

  /** Requests a coupon from the promotion service, which is no part of the API and learns nothing of the login. */
  getPromoQrCode(url: string, transactionId: string, evseId: string) {
    const params = {
      action: 'qr',
      hash: this.clientResource.activeClient?.promotionToken ?? '',
      transactionId,
      evseId,
    };
    return this.http.get<{ readonly status: unknown; readonly code?: string }>(`${url}/`, {
      params,
      timeout: responseWithin,
    });
  }

  private findEvse(location: LocationRow, id: string): EvseModel | null {
    const evse = required(location.evses, 'charging points').find((row) => row.id.toUpperCase() === id);
    if (!evse) return null;
    const { locationId, address, postal_code, city, roaming } = location;
    // Empty parts leave no stray comma: without postal code and city the inner text is trimmed to
    // nothing and only the address remains.
    const locationAddress = [address, [postal_code, city].join(' ').trim()].filter(Boolean).join(', ');
    // The order of the spread matters: a `roaming` of the row's own wins over the location's,
    // while the id and address of the location win over the row's.
    return new EvseModel({ roaming, ...evse, locationId, locationAddress }, this.filterService, this);
  }

  /**
   * Runs `edit` twice, on the signal and on the stored list, so it must be free of side effects
   * and work from whatever list it is given.
   */
  private async change(edit: (ids: readonly string[]) => readonly string[]): Promise<void> {
    await this.loaded;
    this.favoriteIds.update(edit);
    this.favoriteIds.set(await this.storage.update(storageKey, (stored) => edit(toIds(stored))));
  }
}
