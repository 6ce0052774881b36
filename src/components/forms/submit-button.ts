import { Component, input } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { followControl } from '@core/forms/follow-control';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';

/**
 * Submits the form around it. While that is invalid the button is greyed out but still submits, so that the form's
 * `action` can show what is missing.
 */
@Component({
  selector: 'submit-button',
  imports: [ClientTextPipe, TranslatePipe],
  template: `
    <!-- The focus stays in its field: leaving it can bring a message that moves the button from under the finger. -->
    <button
      type="submit"
      class="plain-button"
      [attr.form]="formId()"
      [attr.aria-disabled]="!isValid()"
      (mousedown)="$event.preventDefault()"
    >
      {{ label() | clientText | translate }}
    </button>
  `,
  styles: `
    :host {
      display: block;
      margin-block: var(--space-l) var(--space-m);
    }
    button {
      width: 100%;
      min-height: var(--control-height);
    }
  `,
})
export class SubmitButton {
  readonly form = input.required<AbstractControl>();
  readonly label = input.required<string>();
  /** Id of the form element, for a button that stands outside it, such as in the page's footer. */
  readonly formId = input<string>();

  protected readonly isValid = followControl(this.form, ({ valid }) => valid);
}
