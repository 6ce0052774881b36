import { inject, Injectable } from '@angular/core';
import type { LocationModel } from '@models/location';
import { AssetType } from '@models/location-enums';
import type { NonCommodityProduct } from '@models/product';
import { ClientResource } from '../editions/client-resource';
import { NavService } from '../navigation/nav-service';
import { type Action, action } from '../overlays/action';
import { Overlays } from '../overlays/overlays';
import { ProductResource } from './product-resource';

/** The products for a new charging station, or those for an existing one that is retrofitted. */
export interface ProductOffer {
  readonly isNew: boolean;
  readonly products: readonly NonCommodityProduct[];
}

/** Finds the products under which a site partner can add a device. Whoever closes its modal gets no offer. */
@Injectable({ providedIn: 'root' })
export class AddAssetsService {
  private readonly clientResource = inject(ClientResource);
  private readonly overlays = inject(Overlays);

  /** Asks for the kind of station, where some products are for existing ones. */
  async getProducts(all: readonly NonCommodityProduct[]): Promise<ProductOffer | undefined> {
    const prefix = this.clientResource.getLppProductPrefix();
    const withCode = all.filter(({ productCode }) => prefix && productCode.includes(prefix));
    const type = withCode.length ? await this.overlays.openModal('asset-type-selection') : AssetType.NEW;
    if (!type) return undefined;
    return type === AssetType.NEW
      ? { isNew: true, products: all.filter((product) => !withCode.includes(product)) }
      : { isNew: false, products: withCode };
  }
}

/** Loads the products on a tap; `getProducts` follows once the overlay is gone. Declared as a field of a component. */
export function offerProducts<Args extends unknown[]>(
  open: (offer: ProductOffer, ...args: Args) => unknown,
): Action<Args> {
  const productResource = inject(ProductResource);
  const addAssetsService = inject(AddAssetsService);
  return action<Args, NonCommodityProduct[]>({
    mayRepeat: true,
    send: () => productResource.getProcessedEmobilityAssetsProducts(),
    done: async (all, ...args) => {
      const offer = await addAssetsService.getProducts(all);
      if (offer) await open(offer, ...args);
    },
  });
}

/** "Ladesäule hinzufügen": `readonly addStation = addStationAction()`. */
export function addStationAction(): Action<[location: LocationModel]> {
  const nav = inject(NavService);
  return offerProducts(({ isNew, products }, { country, operatorId, id }: LocationModel) =>
    nav.push('location-add-assets', {
      isNewAsset: isNew,
      products,
      countryId: country,
      operatorId,
      locationId: id,
    }),
  );
}
