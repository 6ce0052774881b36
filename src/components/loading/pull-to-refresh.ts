/*
 * Turns the pull gesture of an Ionic refresher into a reload of whatever the parent binds to `of`,
 * and holds the spinner until that reload is over.
 */
import { Component, input } from '@angular/core';
import type { Loading } from '@core/loading/loader';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';

/** Stands first in `ion-content`, with `slot="fixed"`. */
@Component({
  selector: 'pull-to-refresh',
  imports: [IonRefresher, IonRefresherContent],
  template: `
    <ion-refresher slot="fixed" (ionRefresh)="refresh($event.target)">
      <ion-refresher-content />
    </ion-refresher>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class PullToRefresh {
  readonly of = input.required<Pick<Loading, 'reload'>>();

  protected async refresh(refresher: HTMLIonRefresherElement): Promise<void> {
    await this.of().reload();
    // Ionic keeps the spinner until it is told to stop; without the wait above it would vanish
    // while the old data still shows.
    await refresher.complete();
  }
}
