/*
 * Sets a new password for somebody who is identified by a token and an e-mail address, both passed
 * in as inputs, and not by a session. Submitting sends these two with the password, and
 * PasswordChanged then tells the user how it went, whether the change was confirmed or not.
 */
import { Component, inject, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { SubmitButton } from '@components/forms/submit-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { action } from '@core/overlays/action';
import { text } from '@core/texts/translator';
import { NewPassword, newPasswordForm } from './new-password';
import { PasswordChanged } from './password-changed';
import { PasswordResource } from './password-resource';

/** The page that the link in a mail opens: sets a new password without the old one. */
@Component({
  selector: 'user-reset-password',
  imports: [IonContent, NewPassword, PageHeader, ReactiveFormsModule, SubmitButton],
  template: `
    <page-header heading="Passwort zurücksetzen" />
    <ion-content>
      <form class="page-form" [formGroup]="resetPasswordForm" (ngSubmit)="submit()">
        <new-password [form]="resetPasswordForm" />
        <submit-button label="Passwort ändern" [form]="resetPasswordForm" />
      </form>
    </ion-content>
  `,
})
export default class UserResetPasswordComponent {
  readonly appHash = input.required<string>();
  readonly email = input.required<string>();
  /**
   * Required inputs throw when they are read before they are set, so this one and the address are
   * read only inside send.
   */
  readonly resetToken = input.required<string>();

  private readonly passwordResource = inject(PasswordResource);
  private readonly passwordChanged = inject(PasswordChanged);

  /**
   * The whole form is the group that new-password displays, so no wrapper is needed around it.
   */
  protected readonly resetPasswordForm = newPasswordForm();

  protected readonly submit = action({
    form: () => this.resetPasswordForm,
    // Only the password itself is sent; its repetition serves the form alone. The order is token,
    // address, password, all of them strings, so a swap would go unnoticed by the compiler.
    send: () =>
      this.passwordResource.resetPassword(
        this.resetToken(),
        this.email(),
        this.resetPasswordForm.getRawValue().password,
      ),
    apply: () => this.passwordChanged.tell(),
    failure: text('Es gab einen Fehler beim Ändern des Passwortes.'),
    unconfirmed: () => this.passwordChanged.tellUnconfirmed(),
  });
}
