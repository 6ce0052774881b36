import { inject, Injectable } from '@angular/core';
import type { Contract } from '@models/contract';
import { SameUser } from '../session/same-user';
import { UserStorage } from '../storage/user-storage';
import { LocationResource } from './location-resource';
import type { AddressFields } from './station-resource';

const storageKey = 'userLocation';
const fields = ['billing_street', 'billing_houseNumber', 'billing_zip', 'billing_city'] as const;

interface UserLocation {
  readonly address: AddressFields;
  readonly coord: google.maps.LatLngLiteral;
}

/** Knows where site partners are at home, and looks each address up once. */
@Injectable({ providedIn: 'root' })
export class PartnerHome {
  private readonly locationResource = inject(LocationResource);
  private readonly sameUser = inject(SameUser);
  private readonly storage = inject(UserStorage);

  /** Nothing without an address or the map service. Fails when the service does not know the address. */
  async find(contract: Omit<Contract, 'id'>): Promise<google.maps.LatLngLiteral | undefined> {
    if (!fields.some((field) => contract[field])) return undefined;
    const isSameUser = this.sameUser.watch();
    const address = Object.fromEntries(fields.map((field) => [field, contract[field]]));
    const stored = await this.storage.get<UserLocation>(storageKey);
    // Earlier versions have stored 0, 0 for what nobody had looked up.
    if (stored?.coord.lat && fields.every((field) => stored.address[field] === address[field]))
      return stored.coord;
    const coord = await this.locationResource.getCoordinatesFromAddress(address);
    if (coord && isSameUser()) await this.storage.set(storageKey, { address, coord } satisfies UserLocation);
    return coord;
  }
}
