/*
 * Shows the validation message of a form control, or nothing while it is null. The getter asks for
 * the message anew at every check of the view, and the effect makes the control's events request
 * such a check.
 */
import { ChangeDetectionStrategy, ChangeDetectorRef, Component, effect, inject, input } from '@angular/core';
import type { AbstractControl } from '@angular/forms';
import { FormValidators } from '../core/forms/form-validators';
import { ClientTextPipe } from '../core/texts/client-text-pipe';
import { type TextParameters, TranslatePipe } from '../core/texts/translator';

/** The first message of a touched field, below the field. */
@Component({
  selector: 'control-messages',
  imports: [ClientTextPipe, TranslatePipe],
  template: `
    @if (errorMessage !== null) {
      <p class="control-message" role="alert">
        {{ errorMessage | clientText | translate: translateParameters() }}
      </p>
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ControlMessagesComponent {
  readonly control = input.required<AbstractControl>();
  /** Values for names in the message, such as the form of a licence plate. */
  readonly translateParameters = input<TextParameters>();

  constructor() {
    const view = inject(ChangeDetectorRef);
    effect((onCleanup) => {
      // A control changes without a change of any signal or input, so under OnPush the old message
      // would stay without this mark.
      const events = this.control().events.subscribe(() => view.markForCheck());
      // Runs before the effect follows another control and on destruction, so no former control
      // keeps marking the view.
      onCleanup(() => events.unsubscribe());
    });
  }

  protected get errorMessage(): string | null {
    return FormValidators.messageOf(this.control());
  }
}
