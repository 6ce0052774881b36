import { inject, Injectable } from '@angular/core';
import { Overlays } from '../overlays/overlays';
import { carryOverReload } from '../storage/local-store';
import { AddressBar } from './address-bar';

/** Starts the app anew: an edition, its consents and a new password take effect that way. */
@Injectable({ providedIn: 'root' })
export class Restart {
  private readonly addressBar = inject(AddressBar);
  private readonly overlays = inject(Overlays);

  /** This run has begun with `followOtherTab`. */
  readonly followsOtherTab = !!(history.state as { followsOtherTab?: true } | null)?.followsOtherTab;

  /** Opens the same page again, or the start page as if the app had just been opened. */
  async reloadApp({ keepPage }: { keepPage: boolean }): Promise<void> {
    this.addressBar.holdForReload(keepPage);
    // It starts anew also where the overlay's script can't be loaded.
    await this.overlays.showLoading().catch(console.error);
    carryOverReload();
    location.reload();
  }

  /** Drops everything that this tab knows of a login which another one has ended or replaced. */
  followOtherTab(): void {
    this.addressBar.holdForReload(false);
    history.replaceState({ followsOtherTab: true }, '');
    location.reload();
  }
}
