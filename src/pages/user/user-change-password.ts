import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '../../components/page-header';
import { TextField } from '../../components/text-field';
import { validityOf } from '../../core/forms/form-validity';
import { NavService } from '../../core/navigation/nav-service';
import { Overlays } from '../../core/overlays/overlays';
import { Utilities } from '../../core/overlays/utilities';
import { PasswordResetCheckService } from '../../core/session/password-reset-check-service';
import { UserResource } from '../../core/session/user-resource';
import { text, TranslatePipe } from '../../core/texts/translator';
import { NewPassword, newPasswordForm } from './new-password';
import { PasswordChanged } from './password-changed';

/** Changes the signed-in user's password. */
@Component({
  selector: 'user-change-password',
  imports: [IonButton, IonContent, NewPassword, PageHeader, ReactiveFormsModule, TextField, TranslatePipe],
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
        <ion-button type="submit" expand="block" [disabled]="!isValid()">
          {{ 'Passwort ändern' | translate }}
        </ion-button>
      </form>
    </ion-content>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class ChangePasswordComponent {
  private readonly userResource = inject(UserResource);
  private readonly passwordResetCheck = inject(PasswordResetCheckService);
  private readonly passwordChanged = inject(PasswordChanged);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);
  private readonly nav = inject(NavService);

  protected readonly changePasswordForm = inject(NonNullableFormBuilder).group({
    passwordOld: ['', Validators.required],
    newPassword: newPasswordForm(),
  });
  protected readonly isValid = validityOf(this.changePasswordForm);

  protected async submit(): Promise<void> {
    if (this.changePasswordForm.invalid) return;
    const hasChanged = await this.overlays.whileLoading(() => this.change()).catch(() => false);
    if (!hasChanged) {
      this.utilities.displayToast(text('Es gab einen Fehler beim Ändern des Passwortes.'));
      return;
    }
    if (this.passwordResetCheck.isPasswordResetLockTokenSet()) {
      this.passwordResetCheck.removePasswordResetLock();
      await this.passwordChanged.tell();
    } else {
      this.utilities.displayToastEvenPageChange(text('Das Passwort wurde erfolgreich geändert.'));
      await this.nav.pop();
    }
  }

  private async change(): Promise<boolean> {
    const { passwordOld, newPassword } = this.changePasswordForm.getRawValue();
    const [{ data: customerId }, email] = await Promise.all([
      this.userResource.getCustomerId(),
      this.userResource.getAuthEmail(),
    ]);
    if (!customerId || !email) return false;
    const { success } = await this.userResource.changePassword(
      customerId,
      email,
      passwordOld,
      newPassword.password,
    );
    return !!success;
  }
}
