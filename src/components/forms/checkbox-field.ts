import { Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { ControlMessagesComponent } from './control-messages';
import { Field } from './field';

/** A yes or no. A label that holds links is given as content. */
@Component({
  selector: 'checkbox-field',
  imports: [ClientTextPipe, ControlMessagesComponent, ReactiveFormsModule, TranslatePipe],
  template: `
    <label class="choice">
      <input
        type="checkbox"
        [id]="id"
        [attr.aria-required]="required()"
        [attr.aria-invalid]="isWrong()"
        [attr.aria-describedby]="messageId"
        [formControl]="control()"
      />
      <span [class.required]="required()">{{ label() | clientText | translate }}<ng-content /></span>
    </label>
    <control-messages [id]="messageId" [control]="control()" [translateParameters]="translateParameters()" />
  `,
})
export class CheckboxField extends Field<boolean> {}
