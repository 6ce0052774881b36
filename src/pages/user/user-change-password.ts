/*
 * Asks for the current password and a new one, sends both with the customer id and the account's
 * e-mail address, and then leaves the page. It also serves users who are held by a password reset
 * lock: for them a successful change removes the lock and is announced through PasswordChanged
 * instead of the usual success text, and a further button lets them sign in anew. The submit
 * action ties these steps together, and the lock token decides between the two ways.
 */
import { Component, inject } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { SubmitButton } from '@components/forms/submit-button';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { TextField } from '@components/forms/text-field';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { PasswordResetCheckService } from '@core/session/password-reset-check-service';
import { UserResource } from '@core/session/user-resource';
import { text, TranslatePipe } from '@core/texts/translator';
import { NewPassword, newPasswordForm } from './new-password';
import { PasswordChanged } from './password-changed';
import { PasswordResource } from './password-resource';

/** Changes the signed-in user's password. */
@Component({
  selector: 'user-change-password',
  imports: [
    IonButton,
    IonContent,
    NewPassword,
    PageHeader,
    ReactiveFormsModule,
    SubmitButton,
    TextField,
    TranslatePipe,
  ],
  template: `
    <page-header heading="Passwort ändern" />
    <ion-content>
      <form class="page-form" [formGroup]="changePasswordForm" (ngSubmit)="submit()">
        <text-field
          label="Aktuelles Passwort"
          type="password"
          autocomplete="current-password"
          [control]="changePasswordForm.controls.passwordOld"
        />
        <new-password [form]="changePasswordForm.controls.newPassword" />
        <submit-button label="Passwort ändern" [form]="changePasswordForm" />
        @if (passwordResetCheck.isPasswordResetLockTokenSet()) {
          <ion-button fill="clear" (click)="signInAnew()">{{ 'Neu anmelden' | translate }}</ion-button>
        }
      </form>
    </ion-content>
  `,
})
export default class ChangePasswordComponent {
  private readonly userResource = inject(UserResource);
  private readonly passwordResource = inject(PasswordResource);
  protected readonly passwordResetCheck = inject(PasswordResetCheckService);
  private readonly passwordChanged = inject(PasswordChanged);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);

  /**
   * The new password is a group of its own, because the new-password component takes it whole.
   */
  protected readonly changePasswordForm = inject(NonNullableFormBuilder).group({
    passwordOld: ['', Validators.required],
    newPassword: newPasswordForm(),
  });

  protected readonly submit = action({
    form: () => this.changePasswordForm,
    send: () => this.change(),
    // With the lock token set there is no text here, since unlock() tells of the change itself;
    // both would report it twice.
    success: () =>
      this.passwordResetCheck.isPasswordResetLockTokenSet()
        ? undefined
        : text('Das Passwort wurde erfolgreich geändert.'),
    apply: () => this.unlock(),
    done: () => this.nav.pop(),
    failure: text('Es gab einen Fehler beim Ändern des Passwortes.'),
    unconfirmed: () => this.passwordChanged.tellUnconfirmed(),
  });

  /** The way out for somebody whose new password holds already, after a change that was never confirmed. */
  protected async signInAnew(): Promise<void> {
    // The old session is ended before the modal opens, so that the sign-in starts without it.
    this.userResource.logout();
    await this.overlays.openModal('user-login', {}, { isDue: true });
  }

  private async unlock(): Promise<void> {
    // Without a lock there is nothing to lift, and the success text of submit has the word.
    if (!this.passwordResetCheck.isPasswordResetLockTokenSet()) return;
    // The lock goes before the message is awaited, so it does not depend on how long the message
    // stays open.
    this.passwordResetCheck.removePasswordResetLock();
    await this.passwordChanged.tell();
  }

  private async change(): Promise<void> {
    // Read before the first await, so that what is sent is what was in the form at submission,
    // even if a field changes during the lookups.
    const { passwordOld, newPassword } = this.changePasswordForm.getRawValue();
    // Both lookups run at once, and if either rejects, no change is requested and the error
    // reaches the action. An undefined address is sent as an empty string.
    const [customerId, email = ''] = await Promise.all([
      this.passwordResource.getCustomerId(),
      this.userResource.getAuthEmail(),
    ]);
    // The old password comes before the new one; with strings side by side, the compiler would not
    // notice a swap.
    await this.passwordResource.changePassword(customerId, email, passwordOld, newPassword.password);
  }
}
