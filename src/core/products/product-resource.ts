/*
 * Fetches non-commodity products from the REST API as models; a record whose model can't be built
 * is left out, as `readRecords` does it.
 */
import { Injectable } from '@angular/core';
import { NonCommodityProduct, type ProductRow } from '@models/product';
import { readRecords } from '../rest/envelope';
import { RestResource } from '../rest/rest-resource';

/** The edition's products for charging hardware. */
@Injectable({ providedIn: 'root' })
export class ProductResource extends RestResource {
  getProcessedEmobilityAssetsProducts(): Promise<NonCommodityProduct[]> {
    // No further page is asked for, so at most the first ten records are requested.
    return this.call('getEmobilityNonCommodityProducts', {
      context: 'client',
      query: { offset: 0, limit: 10 },
      read: readRecords((row: ProductRow, id) => new NonCommodityProduct(id, row)),
    });
  }
}
