/*
 * Shows the options as the browser's radio buttons, all bound to the one control. The inherited
 * `id` is their common `name`, which makes them one group and keeps them apart from other fields
 * on the page. The fieldset points to the message below it through `messageId`.
 */
import { Component, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { ControlMessagesComponent } from './control-messages';
import { Field, type Option } from './field';

/** One of a few options, all in sight. */
@Component({
  selector: 'radio-field',
  imports: [ClientTextPipe, ControlMessagesComponent, ReactiveFormsModule, TranslatePipe],
  template: `
    <fieldset [attr.aria-describedby]="messageId">
      <legend [class.required]="required()">{{ label() | clientText | translate }}</legend>
      @for (option of options(); track option.value) {
        <label class="choice">
          <input type="radio" [name]="id" [attr.name]="id" [value]="option.value" [formControl]="control()" />
          {{ option.label | clientText | translate }}
        </label>
      }
    </fieldset>
    <control-messages [id]="messageId" [control]="control()" [translateParameters]="translateParameters()" />
  `,
})
export class RadioField<Value> extends Field<Value> {
  /**
   * Values must differ from each other, since the list is tracked by them and the control's value
   * marks its option by strict equality.
   */
  readonly options = input.required<readonly Option<Value>[]>();
}
