import { Component } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@core/texts/translator';

/** Stands in for a part of the app that could not be loaded. Only a new start tries again. */
@Component({
  selector: 'load-failure',
  imports: [IonButton, TranslatePipe],
  template: `
    <div class="nothing">
      <span class="icon icon-lm-no-wifi" aria-hidden="true"></span>
      <p>{{ 'Dieser Teil der App konnte nicht geladen werden.' | translate }}</p>
      <ion-button (click)="restart()">{{ 'Erneut versuchen' | translate }}</ion-button>
    </div>
  `,
})
export class LoadFailure {
  protected restart(): void {
    location.reload();
  }
}
