import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { type FormControl, ReactiveFormsModule } from '@angular/forms';
import { IonInput } from '@ionic/angular/ion-input';
import { ClientTextPipe } from '../core/texts/client-text-pipe';
import { type TextParameters, TranslatePipe } from '../core/texts/translator';
import { ControlMessagesComponent } from './control-messages';

let count = 0;

/** A field of a form with its label and, below it, what is wrong with it. */
@Component({
  selector: 'text-field',
  imports: [ClientTextPipe, ControlMessagesComponent, IonInput, ReactiveFormsModule, TranslatePipe],
  template: `
    <ion-input
      fill="outline"
      [labelPlacement]="placeholder() ? 'stacked' : 'floating'"
      [label]="label() | clientText | translate"
      [placeholder]="placeholder()"
      [type]="type()"
      [inputmode]="inputmode()"
      [autocomplete]="autocomplete()"
      [attr.aria-describedby]="messageId"
      [formControl]="control()"
    />
    @if (hasMessage()) {
      <control-messages
        [id]="messageId"
        [control]="control()"
        [translateParameters]="translateParameters()"
      />
    }
  `,
  styles: `
    :host {
      display: block;
      margin-block: var(--space-m);
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class TextField {
  /** A German source text, which the edition may word differently. */
  readonly label = input.required<string>();
  readonly control = input.required<FormControl<string | null>>();
  readonly type = input<'text' | 'email' | 'password' | 'tel'>('text');
  readonly inputmode = input<'text' | 'email' | 'numeric' | 'tel'>();
  /** An example of what is asked for. */
  readonly placeholder = input<string>();
  readonly autocomplete = input<HTMLInputElement['autocomplete']>('off');
  /** A new password has a checklist in place of a message. */
  readonly hasMessage = input(true);
  readonly translateParameters = input<TextParameters>();

  protected readonly messageId = `message-${count++}`;
}
