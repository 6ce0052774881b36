import { Component, ElementRef, inject, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { ControlMessagesComponent } from './control-messages';
import { Field } from './field';

/** One line of text. Numbers are texts too, with `inputmode` for their keyboard. */
@Component({
  selector: 'text-field',
  imports: [ClientTextPipe, ControlMessagesComponent, ReactiveFormsModule, TranslatePipe],
  template: `
    <label [for]="id" [class.required]="required()">{{ label() | clientText | translate }}</label>
    <!-- With type="email" the browser would rewrite a domain that has an umlaut. -->
    <input
      [type]="type() === 'email' ? 'text' : type()"
      [attr.inputmode]="type() === 'email' ? 'email' : inputmode()"
      [attr.autocomplete]="autocomplete()"
      [attr.autocapitalize]="type() === 'email' ? 'none' : autocapitalize()"
      spellcheck="false"
      autocorrect="off"
      [attr.placeholder]="placeholder()"
      [readonly]="readonly()"
      [id]="id"
      [attr.aria-required]="required()"
      [attr.aria-invalid]="isWrong()"
      [attr.aria-describedby]="describedBy() ?? messageId"
      [formControl]="control()"
    />
    @if (!describedBy()) {
      <control-messages
        [id]="messageId"
        [control]="control()"
        [translateParameters]="translateParameters()"
      />
    }
  `,
})
export class TextField extends Field<string> {
  readonly type = input<'text' | 'email' | 'password' | 'tel'>('text');
  readonly inputmode = input<'numeric' | 'decimal' | 'email'>();
  readonly autocomplete = input<AutoFill>('off');
  /** With "characters" the value is in capitals however it was typed. */
  readonly autocapitalize = input<'none' | 'words' | 'characters'>();
  /** An example of what is asked for. */
  readonly placeholder = input<string>();
  readonly readonly = input(false);
  /** Id of what stands in place of a message, such as the checklist of a new password. */
  readonly describedBy = input<string>();

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  constructor() {
    super();
    // Captured, so that it runs before the control reads the text.
    this.element.addEventListener('input', ({ target }) => this.tidy(target as HTMLInputElement), {
      capture: true,
    });
  }

  focus(): void {
    this.element.querySelector('input')!.focus();
  }

  private tidy(element: HTMLInputElement): void {
    const { value, selectionStart, selectionEnd } = element;
    let tidied = value;
    // Phones put a blank after an address that they complete.
    if (this.type() === 'email') tidied = value.trim();
    // Keyboards with keys pay no heed to `autocapitalize`.
    if (this.autocapitalize() === 'characters') tidied = value.toUpperCase();
    if (tidied === value) return;
    element.value = tidied;
    element.setSelectionRange(selectionStart, selectionEnd);
  }
}
