import { Component, input } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { followControl } from '@core/forms/follow-control';
import { FormValidators } from '@core/forms/form-validators';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { type TextParameters, TranslatePipe } from '@core/texts/translator';

/** The first message of a touched field, below the field, which refers to it: a screen reader reads it there. */
@Component({
  selector: 'control-messages',
  imports: [ClientTextPipe, TranslatePipe],
  template: `
    @if (message(); as message) {
      <p class="control-message">
        {{ message.text | clientText | translate: { ...message.parameters, ...translateParameters() } }}
      </p>
    }
  `,
})
export class ControlMessagesComponent {
  readonly control = input.required<AbstractControl>();
  /** Values for names in the message, such as the form of a licence plate. */
  readonly translateParameters = input<TextParameters>();

  protected readonly message = followControl(this.control, (control) => FormValidators.messageOf(control));
}
