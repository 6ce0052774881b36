import { inject, Injectable, signal } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { ClientResource } from '@core/editions/client-resource';
import { ResponseCache } from '@core/rest/response-cache';
import { EvseResource } from '@core/stations/evse-resource';

const group = 'qr-code-promo';

/** Some editions thank for each session with a coupon, which holds for a day. */
@Injectable({ providedIn: 'root' })
export class Coupons {
  private readonly cache = inject(ResponseCache);
  private readonly evseResource = inject(EvseResource);
  private readonly url = inject(ClientResource).getQrcodePromotion()?.url;

  /** The session for which the newest code has come. */
  private readonly newest = signal('');

  /** Requests the code for a session that has just begun, and keeps it. One that does not come is no failure. */
  async request(transactionId: string, evseId: string): Promise<string | undefined> {
    if (!this.url) return undefined;
    const coupon = await firstValueFrom(
      this.evseResource.getPromoQrCode(this.url, transactionId, evseId),
    ).catch(() => null);
    if (coupon?.status !== true || !coupon.code) return undefined;
    await this.cache.put(`transaction-${transactionId}`, group, coupon.code);
    this.newest.set(transactionId);
    return coupon.code;
  }

  /** An effect that calls it runs again when a code comes. A code is worth nothing where there is no promotion. */
  async find(transactionId: string): Promise<string | undefined> {
    this.newest();
    return this.url ? this.cache.get<string>(`transaction-${transactionId}`, group) : undefined;
  }
}
