import { inject, Injectable } from '@angular/core';
import { Overlays } from '../overlays/overlays';
import { AddressBar } from './address-bar';

/** Starts the app anew: an edition, its consents and a new password take effect that way. */
@Injectable({ providedIn: 'root' })
export class Restart {
  private readonly address = inject(AddressBar);
  private readonly overlays = inject(Overlays);

  /** Opens the same page again, or the start page as if the app had just been opened. */
  async reloadApp({ keepPage }: { keepPage: boolean }): Promise<void> {
    this.address.holdForReload(keepPage);
    await this.overlays.showLoading();
    location.reload();
  }
}
