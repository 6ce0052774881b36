/*
 * Renders a caller's control as a telephone field, or nothing where the edition does not ask for
 * one.
 */
import { booleanAttribute, Component, inject, input } from '@angular/core';
import type { FormControl } from '@angular/forms';
import { TextField } from '@components/forms/text-field';
import { ClientResource } from '@core/editions/client-resource';
import { text } from '@core/texts/translator';

/** A telephone number, in editions that ask for them. */
@Component({
  selector: 'phone-form',
  imports: [TextField],
  template: `
    @if (isShown) {
      <text-field
        type="tel"
        autocomplete="tel"
        [label]="label()"
        [required]="required()"
        [control]="control()"
      />
    }
  `,
})
export class PhoneFormComponent {
  /**
   * The caller owns the control. Hiding the field does not disable it, so its validators still
   * count.
   */
  readonly control = input.required<FormControl<string>>();
  readonly label = input(text('Telefon'));
  /**
   * Only passed on to the field; the validator itself has to come with the control.
   */
  readonly required = input(false, { transform: booleanAttribute });

  protected readonly isShown = inject(ClientResource).getRegisterTelephoneIsEnabled();
}
