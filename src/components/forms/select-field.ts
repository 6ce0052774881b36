/*
 * Shows the options in the browser's own select, with an extra first entry for null. `ngValue`
 * keeps each value's type, where a plain `value` would turn it into a string. Unless the field is
 * clearable, the null entry is disabled and hidden: it shows while nothing is chosen but can't be
 * picked again.
 */
import { Component, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { ControlMessagesComponent } from './control-messages';
import { Field, type Option } from './field';

/** One of many options; null while none is chosen. */
@Component({
  selector: 'select-field',
  imports: [ClientTextPipe, ControlMessagesComponent, ReactiveFormsModule, TranslatePipe],
  template: `
    <label [for]="id" [class.required]="required()">{{ label() | clientText | translate }}</label>
    <select
      [attr.autocomplete]="autocomplete()"
      [id]="id"
      [attr.aria-required]="required()"
      [attr.aria-invalid]="isWrong()"
      [attr.aria-describedby]="messageId"
      [formControl]="control()"
    >
      <option [ngValue]="null" [disabled]="!isClearable()" [hidden]="!isClearable()">
        {{ placeholder() | translate }}
      </option>
      @if (heading()) {
        <optgroup [label]="heading() | translate"></optgroup>
      }
      @for (option of options(); track option.value) {
        <option [ngValue]="option.value">{{ option.label | translate }}</option>
      }
    </select>
    <control-messages [id]="messageId" [control]="control()" [translateParameters]="translateParameters()" />
  `,
})
export class SelectField<Value> extends Field<Value> {
  /**
   * Values are compared by identity, so an object in the control must be the very one in this
   * list.
   */
  readonly options = input.required<readonly Option<Value>[]>();
  /**
   * The text of the null entry, which stays blank without it.
   */
  readonly placeholder = input('');
  /** Stands above the options once they are open. */
  readonly heading = input('');
  /** The user may go back to none. */
  readonly isClearable = input(false);
  readonly autocomplete = input<AutoFill>('off');
}
