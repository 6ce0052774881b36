import { inject, Injectable } from '@angular/core';
import { NavService } from '@core/navigation/nav-service';
import { Overlays } from '@core/overlays/overlays';
import { exitApp } from '@core/platform/device-shell';
import { text } from '@core/texts/translator';

type BackButtonEvent = CustomEvent<{ register(priority: number, handler: () => void): void }>;
type Overlay = HTMLElement & { dismiss(data: unknown, role: string): Promise<boolean> };

/** Above everything that Ionic itself registers. */
const priority = 1000;

const dialogs = ':is(ion-alert, ion-action-sheet, ion-popover)';

/** What closes first, in this order. A dialog over a modal must not outlive the page that has opened it. */
const overlays = ['ion-loading', `ion-modal ~ ${dialogs}`, 'ion-modal', 'ion-toast', dialogs];

/** The device's way back: closes what lies on top, then the menu, then goes back a page, and at last leaves. */
@Injectable({ providedIn: 'root' })
export class BackButton {
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);

  install(): void {
    document.addEventListener('ionBackButton', (event) =>
      (event as BackButtonEvent).detail.register(priority, () => void this.goBack()),
    );
  }

  private async goBack(): Promise<void> {
    const dialog = document.querySelector<HTMLDialogElement>('dialog[open]');
    if (dialog) return dialog.close();
    for (const kind of overlays) {
      const shown = [...document.querySelectorAll<Overlay>(kind)].findLast(
        ({ classList }) => !classList.contains('overlay-hidden'),
      );
      if (shown) return void (await shown.dismiss(undefined, 'back'));
    }
    const menu = document.querySelector<HTMLIonMenuElement>('ion-menu.show-menu');
    if (await menu?.isOpen()) await menu!.close();
    else if (this.nav.canGoBack()) await this.nav.pop();
    else await this.askToLeave();
  }

  private async askToLeave(): Promise<void> {
    const leaves = await this.overlays.ask({
      title: text('App beenden?'),
      message: text('Möchten Sie die App wirklich beenden?'),
      confirm: text('Beenden'),
    });
    if (leaves) await exitApp();
  }
}
