import { Component, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { ControlMessagesComponent } from './control-messages';
import { Field } from './field';

/** A calendar day as "YYYY-MM-DD", empty without one: typed or picked in a browser, by the phone's own picker there. */
@Component({
  selector: 'date-field',
  imports: [ClientTextPipe, ControlMessagesComponent, ReactiveFormsModule, TranslatePipe],
  template: `
    <label [for]="id" [class.required]="required()">{{ label() | clientText | translate }}</label>
    <input
      type="date"
      [attr.min]="min()"
      [attr.max]="max()"
      [attr.autocomplete]="autocomplete()"
      [id]="id"
      [attr.aria-required]="required()"
      [attr.aria-invalid]="isWrong()"
      [attr.aria-describedby]="messageId"
      [formControl]="control()"
    />
    <control-messages [id]="messageId" [control]="control()" [translateParameters]="translateParameters()" />
  `,
})
export class DateField extends Field<string> {
  /** Limits of the picker. Against a typed day the control needs `FormValidators.dayBetween`. */
  readonly min = input<string>();
  readonly max = input('9999-12-31');
  readonly autocomplete = input<'off' | 'bday'>('off');
}
