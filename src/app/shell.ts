import { computed, inject, Injectable, signal } from '@angular/core';
import { fromEvent } from 'rxjs';
import { ClientResource } from '@core/editions/client-resource';
import { Modular } from '@core/editions/modular';
import type { Page } from '@core/navigation/page-table';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import { UserResource } from '@core/session/user-resource';

/** Width in px from which the side menu stands beside the page. */
const wide = matchMedia('(min-width: 992px)');

/** Messages about the map that make no sense over the sign-in. */
const mapToasts = ['noGps', 'noGpsPermission', 'failedLoadLocations', 'nolocations'];

/** The frame around the pages: what side menu and start-up share. */
@Injectable({ providedIn: 'root' })
export class Shell {
  private readonly clientResource = inject(ClientResource);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);
  private readonly userResource = inject(UserResource);
  private readonly modular = inject(Modular);

  private readonly isWide = signal(wide.matches);

  /** The page to which the app returns when an introduction has ended. */
  rootPage: Page = 'charging-list-overview';
  /** Somebody who is not signed in to an app for site partners: they get no menu, and few of the pages. */
  readonly isVisitor = computed(
    () => this.clientResource.isPartnerApp() && !this.userResource.isAuthenticated,
  );
  /** A menu that is hidden leaves its place to the page. */
  readonly splitPaneIsActive = computed(() => (this.isWide() && !this.modular.isModular) || this.isVisitor());

  constructor() {
    fromEvent(wide, 'change').subscribe(() => this.isWide.set(wide.matches));
  }

  /** The long notice about the map service would lie over the last entries. */
  clearMenu(): void {
    this.utilities.dismissToast('noGoogle');
  }

  async openLoginModal(): Promise<void> {
    for (const identifier of mapToasts) this.utilities.dismissToast(identifier);
    await this.overlays.openModal('user-login');
  }
}
