/*
 * Builds the nested form group for a new account's credentials and renders its four text fields
 * with the password guidelines. The function makes the group and the component only displays it,
 * so whoever holds the group can read and submit the values. The component's input type is derived
 * from the function, which keeps both in step.
 */
import { Component, inject, input } from '@angular/core';
import { NonNullableFormBuilder, Validators } from '@angular/forms';
import { TextField } from '@components/forms/text-field';
import { FormValidators } from '@core/forms/form-validators';
import { TranslatePipe } from '@core/texts/translator';
import { newPasswordForm } from '../new-password';
import { PasswordGuidelinesComponent } from '../password-guidelines';

/**
 * Calls inject(), so it must run in an injection context such as a field initializer or a
 * constructor.
 */
export function userDataRegisterForm() {
  const builder = inject(NonNullableFormBuilder);
  // The second address has no validator of its own; equalTo sits on the group because only there
  // both values can be seen.
  return builder.group({
    usernames: builder.group(
      { username: ['', [Validators.required, FormValidators.emailValidator]], username2: '' },
      { validators: FormValidators.equalTo('username', 'username2', 'equalToEmail') },
    ),
    passwords: newPasswordForm(),
  });
}

/** The e-mail address and the password of a new account, each twice. */
@Component({
  selector: 'user-data-register-form',
  imports: [PasswordGuidelinesComponent, TextField, TranslatePipe],
  template: `
    @let usernames = form().controls.usernames.controls;
    @let passwords = form().controls.passwords.controls;
    <h2 class="form-heading">{{ 'Zugangsdaten' | translate }}</h2>
    <text-field
      label="E-Mail-Adresse"
      required
      type="email"
      autocomplete="email"
      [control]="usernames.username"
    />
    <text-field
      label="E-Mail-Adresse (wiederholen)"
      required
      type="email"
      autocomplete="username"
      [control]="usernames.username2"
    />
    <text-field
      label="Passwort"
      required
      type="password"
      autocomplete="new-password"
      describedBy="password-guidelines"
      [control]="passwords.password"
    />
    <text-field
      label="Passwort (wiederholen)"
      required
      type="password"
      autocomplete="new-password"
      [control]="passwords.password2"
    />
    <password-guidelines [formPassword]="passwords.password" />
  `,
})
export class UserDataRegisterFormComponent {
  /**
   * The template reads the controls by name, so renaming one in userDataRegisterForm() has to be
   * followed there.
   */
  readonly form = input.required<ReturnType<typeof userDataRegisterForm>>();
}
