import { Component, input } from '@angular/core';
import { TranslatePipe } from '@core/texts/translator';
import type { Authenticator } from '@models/authenticator';

/** The name of an access key, and whether it is locked. */
@Component({
  selector: 'key-name',
  imports: [TranslatePipe],
  template: `
    @if (key().disabled) {
      <s>{{ key().name }}</s>&ngsp;<em class="status faulted">{{ 'gesperrt' | translate }}</em>
    } @else {
      {{ key().name }}
    }
  `,
})
export class KeyName {
  readonly key = input.required<Authenticator>();
}
