import { Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { ControlMessagesComponent } from './control-messages';
import { Field } from './field';

/** Text in as many lines as it takes. */
@Component({
  selector: 'text-area',
  imports: [ClientTextPipe, ControlMessagesComponent, ReactiveFormsModule, TranslatePipe],
  template: `
    <label [for]="id" [class.required]="required()">{{ label() | clientText | translate }}</label>
    <textarea
      rows="4"
      [id]="id"
      [attr.aria-required]="required()"
      [attr.aria-invalid]="isWrong()"
      [attr.aria-describedby]="messageId"
      [formControl]="control()"
    ></textarea>
    <control-messages [id]="messageId" [control]="control()" [translateParameters]="translateParameters()" />
  `,
})
export class TextArea extends Field<string> {}
