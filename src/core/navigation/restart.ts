import { inject, Injectable } from '@angular/core';
import { Overlays } from '../overlays/overlays';
import { AppStorage } from '../storage/app-storage';
import { carryOverReload } from '../storage/local-store';
import { AddressBar } from './address-bar';

/** Starts the app anew: an edition, its consents and a new password take effect that way. */
@Injectable({ providedIn: 'root' })
export class Restart {
  private readonly addressBar = inject(AddressBar);
  private readonly overlays = inject(Overlays);
  private readonly storage = inject(AppStorage);

  /** This run has begun with `followOtherTab`. */
  readonly followsOtherTab = !!(history.state as { followsOtherTab?: true } | null)?.followsOtherTab;

  /** Opens the same page again, or the start page as if the app had just been opened. */
  async reloadApp({ keepPage }: { keepPage: boolean }): Promise<void> {
    this.addressBar.holdForReload(keepPage);
    // Before the first page, the app's icon says enough.
    if (!document.getElementById('first-frame')) this.overlays.showLoading();
    // Its turn comes after all writing that has begun, such as that of the choice which leads to this restart.
    await this.storage.get('');
    carryOverReload();
    location.reload();
  }

  /** Drops everything that this tab knows of a login which another one has ended or replaced. */
  followOtherTab(): void {
    this.addressBar.holdForReload(false);
    history.replaceState({ ...history.state, followsOtherTab: true }, '');
    location.reload();
  }
}
