/*
 * Offers the texts that ActionMenu passes in and hands the chosen one back through `closePopover`.
 * It runs nothing itself: ActionMenu looks the entry up by that text, which is why the translation
 * happens only in the template.
 */
import { Component, inject, input } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { Overlays } from '@core/overlays/overlays';
import { TranslatePipe } from '@core/texts/translator';

/** A popover with actions to choose from; it closes with the chosen action's own, untranslated text. */
@Component({
  selector: 'call-to-action-list',
  imports: [IonItem, IonLabel, IonList, IonListHeader, TranslatePipe],
  template: `
    <ion-list lines="none">
      <ion-list-header>{{ 'Aktionen' | translate }}</ion-list-header>
      @for (option of options(); track option) {
        <ion-item button [detail]="false" (click)="choose(option)">
          <ion-label>{{ option | translate }}</ion-label>
        </ion-item>
      }
    </ion-list>
  `,
})
export class CallToActionListComponent {
  /**
   * Each text must occur once: the list tracks by it, and of two equal labels ActionMenu would run
   * the first.
   */
  readonly options = input<readonly string[]>([]);

  private readonly overlays = inject(Overlays);

  protected choose(option: string): void {
    void this.overlays.closePopover(option);
  }
}
