import { Component, Directive, ElementRef, forwardRef, inject, input } from '@angular/core';
import { DefaultValueAccessor, NG_VALUE_ACCESSOR, ReactiveFormsModule } from '@angular/forms';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { ControlMessagesComponent } from './control-messages';
import { Field } from './field';

/** Direction marks, soft hyphens and the like. Joiners are none of them: some scripts and emojis are spelt with them. */
const invisibleMarks = /[\u00ad\u061c\u200b\u200e\u200f\u202a-\u202e\u2060-\u206f\ufeff]/g;

/**
 * Takes of a text what can be seen. Phones add a blank to a word that they complete, and what is copied from a PDF, a
 * bank's page or the contacts brings invisible marks and blanks of other kinds.
 */
@Directive({
  selector: 'input[trims]',
  providers: [{ provide: NG_VALUE_ACCESSOR, useExisting: forwardRef(() => TrimmedText), multi: true }],
})
export class TrimmedText extends DefaultValueAccessor {
  readonly trims = input.required<boolean>();

  override registerOnChange(change: (text: string) => object): void {
    const toVisible = (text: string) => text.replace(invisibleMarks, '').replace(/\s/g, ' ').trim();
    super.registerOnChange((text: string) => change(this.trims() ? toVisible(text) : text));
  }
}

/** One line of text. Numbers are texts too, with `inputmode` for their keyboard. */
@Component({
  selector: 'text-field',
  imports: [ClientTextPipe, ControlMessagesComponent, ReactiveFormsModule, TranslatePipe, TrimmedText],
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
      ngNoCva
      [trims]="type() !== 'password'"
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
    this.element.addEventListener('input', ({ target }) => this.capitalize(target as HTMLInputElement), {
      capture: true,
    });
  }

  focus(): void {
    this.element.querySelector('input')!.focus();
  }

  /** Keyboards with keys pay no heed to `autocapitalize`. */
  private capitalize(element: HTMLInputElement): void {
    const { value, selectionStart, selectionEnd } = element;
    if (this.autocapitalize() !== 'characters' || value === value.toUpperCase()) return;
    element.value = value.toUpperCase();
    element.setSelectionRange(selectionStart, selectionEnd);
  }
}
