import { inject, Injectable } from '@angular/core';
import { UserPlace } from '@core/navigation/user-place';
import { Overlays } from '@core/overlays/overlays';
import { exitApp } from '@core/platform/device-shell';
import { text } from '@core/texts/translator';

type BackButtonEvent = CustomEvent<{ register(priority: number, handler: () => void): void }>;

/** Above everything that Ionic itself registers. */
const priority = 1000;

/** The device's way back: closes a toast, then what lies on top, then goes back a page, and at last leaves. */
@Injectable({ providedIn: 'root' })
export class BackButton {
  private readonly overlays = inject(Overlays);
  private readonly place = inject(UserPlace);

  install(): void {
    document.addEventListener('ionBackButton', (event) =>
      (event as BackButtonEvent).detail.register(priority, () => void this.goBack()),
    );
  }

  private async goBack(): Promise<void> {
    const toast = document.querySelector<HTMLIonToastElement>('ion-toast:not(.overlay-hidden)');
    const isCovered = document.querySelector('ion-loading, ion-modal');
    if (toast && !isCovered) await toast.dismiss();
    else if (!this.place.goBack()) await this.askToLeave();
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
