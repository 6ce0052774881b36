/*
 * Draws one row of a picker, with a name, an optional description and a button. The chosen event
 * carries no value, so the parent names the item in its own handler, as the pickers do with
 * close(zone).
 */
import { Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@core/texts/translator';

/** One of the things that a picker offers. */
@Component({
  selector: 'picker-row',
  imports: [IonButton, TranslatePipe],
  template: `
    <div>
      <h2>{{ name() }}</h2>
      @if (description()) {
        <p class="hint">{{ description() | translate }}</p>
      }
    </div>
    <ion-button expand="block" (click)="chosen.emit()">
      {{ buttonText() | translate }}<span class="visually-hidden">: {{ name() }}</span>
    </ion-button>
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      gap: var(--space-s) var(--space-m);
      padding-block: var(--space-m);
      border-bottom: 1px solid var(--line);
      overflow-wrap: anywhere;
      white-space: pre-line;
    }
    div {
      flex: 999 1 10em;
    }
    div:has(p) {
      flex-basis: 18em;
    }
    h2 {
      margin: 0;
    }
    p {
      margin: var(--space-xs) 0 0;
    }
    ion-button {
      flex: 1 0 auto;
      margin: 0;
    }
  `,
})
export class PickerRow {
  readonly name = input.required<string>();
  /**
   * When empty, the paragraph is left out and the text block keeps its narrower basis of 10em
   * instead of 18em.
   */
  readonly description = input('');
  /**
   * Goes through the translate pipe, so pass the untranslated text.
   */
  readonly buttonText = input('Auswählen');
  readonly chosen = output();
}
