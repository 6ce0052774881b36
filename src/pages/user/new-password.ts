/*
 * Supplies the form group for a new password and the fields that display it. The page that uses
 * them creates the group with newPasswordForm and passes it in, so the page keeps the values and
 * decides when to submit. Because newPasswordForm calls inject, it must run in an injection
 * context such as a field initializer.
 */
import { Component, inject, input } from '@angular/core';
import { type FormControl, type FormGroup, NonNullableFormBuilder, Validators } from '@angular/forms';
import { TextField } from '@components/forms/text-field';
import { FormValidators } from '@core/forms/form-validators';
import { PasswordGuidelinesComponent } from './password-guidelines';

export type NewPasswordForm = FormGroup<{ password: FormControl<string>; password2: FormControl<string> }>;

/** The form for a new password and its repetition. */
export const newPasswordForm = (): NewPasswordForm =>
  inject(NonNullableFormBuilder).group(
    {
      password: ['', [Validators.required, FormValidators.passwordValidator]],
      password2: ['', Validators.required],
    },
    { validators: FormValidators.equalTo('password', 'password2') },
  );

/** The fields of a new password with their checklist. */
@Component({
  selector: 'new-password',
  imports: [PasswordGuidelinesComponent, TextField],
  template: `
    <text-field
      label="Neues Passwort"
      type="password"
      autocomplete="new-password"
      describedBy="password-guidelines"
      [control]="form().controls.password"
    />
    <text-field
      label="Neues Passwort (wiederholen)"
      type="password"
      autocomplete="new-password"
      [control]="form().controls.password2"
    />
    <password-guidelines [formPassword]="form().controls.password" [useHistoryLimit]="true" />
  `,
})
export class NewPassword {
  /**
   * The validator that compares both entries sits on the group, so a mismatch makes the group
   * invalid even when each field is valid alone.
   */
  readonly form = input.required<NewPasswordForm>();
}
