import { Component, inject, input, ViewEncapsulation } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Overlays } from '@core/overlays/overlays';
import { text, TranslatePipe, Translator } from '@core/texts/translator';

/** Asks whether a code is to be sent, and closes with the answer. An alert could not show the code in bold. */
@Component({
  selector: 'send-code-dialog',
  imports: [IonButton, TranslatePipe],
  template: `
    <h2>{{ 'Bestätigung' | translate }}</h2>
    <p>
      {{ question[0] }}<strong>{{ code() }}</strong
      >{{ question[1] }}
    </p>
    <div>
      <ion-button fill="clear" (click)="overlays.closePopover(false)">{{
        'Abbrechen' | translate
      }}</ion-button>
      <ion-button (click)="overlays.closePopover(true)">{{ 'Verwenden' | translate }}</ion-button>
    </div>
  `,
  styles: `
    ion-popover:has(send-code-dialog) {
      --width: min(340px, 90vw);
      --backdrop-opacity: 0.32;
    }
    ion-popover:has(send-code-dialog)::part(content) {
      border-radius: var(--radius-l);
    }
    send-code-dialog {
      padding: var(--space-l) var(--space-l) var(--space-m);
      overflow-wrap: anywhere;
    }
    send-code-dialog h2 {
      margin: 0;
      font-size: var(--text-l);
    }
    send-code-dialog div {
      text-align: end;
    }
  `,
  // It shapes the popover around it.
  encapsulation: ViewEncapsulation.None,
})
export class SendCodeDialog {
  protected readonly overlays = inject(Overlays);

  readonly code = input.required<string>();

  protected readonly question = inject(Translator)
    .translate(text('Soll der Code {{code}} verwendet werden?'))
    .split('{{code}}');
}
