import { Component, inject, input } from '@angular/core';
import { DialogBox } from '@components/dialog-box';
import { text, Translator } from '@core/texts/translator';

/** Asks whether a code is to be sent, and closes with true for yes. An alert could not show the code in bold. */
@Component({
  selector: 'send-code-dialog',
  imports: [DialogBox],
  template: `
    <dialog-box #box heading="Bestätigung" confirm="Verwenden" (confirmed)="box.close(true)">
      <p>
        {{ question[0] }}<strong>{{ code() }}</strong
        >{{ question[1] }}
      </p>
    </dialog-box>
  `,
})
export class SendCodeDialog {
  readonly code = input.required<string>();

  protected readonly question = inject(Translator)
    .translate(text('Soll der Code {{code}} verwendet werden?'))
    .split('{{code}}');
}
