import { Injectable } from '@angular/core';
import { isWebUrl } from '@core/platform/outside-browser';
import { isRecord, readRecord, required } from '@core/rest/envelope';
import { RestResource } from '@core/rest/rest-resource';
import { toNumber } from '@models/server-values';

/** The link between the user's account and the bonus programme. */
@Injectable({ providedIn: 'root' })
export class AndChargeResource extends RestResource {
  getAndChargeStatus() {
    return this.call('getEmobilityContractAndChargeStatus', {
      ordinaryRefusals: ['and_charge_not_linked'],
      read: ({ success, data }) => ({
        isLinked: !!success,
        kmAvailable: isRecord(data) ? toNumber(data.kmAvailable) : null,
      }),
    });
  }

  /** The page on which the accounts are linked. Its address ends where the edition's own is to follow. */
  connectEmobilityChargeAndUser() {
    const callback = encodeURIComponent(this.clientResource.getAndChargeCallback());
    return this.call('connectEmobilityChargeAndUser', {
      read: readRecord(({ url = '' }: { url?: string }) => {
        const page = decodeURIComponent(url);
        return required(isWebUrl(page) ? page : null, 'the URL') + callback;
      }),
    });
  }
}
