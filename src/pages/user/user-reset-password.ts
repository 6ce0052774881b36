import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '../../components/page-header';
import { validityOf } from '../../core/forms/form-validity';
import { Overlays } from '../../core/overlays/overlays';
import { Utilities } from '../../core/overlays/utilities';
import { UserResource } from '../../core/session/user-resource';
import { text, TranslatePipe } from '../../core/texts/translator';
import { NewPassword, newPasswordForm } from './new-password';
import { PasswordChanged } from './password-changed';

/** The page that the link in a mail opens: sets a new password without the old one. */
@Component({
  selector: 'user-reset-password',
  imports: [IonButton, IonContent, NewPassword, PageHeader, ReactiveFormsModule, TranslatePipe],
  template: `
    <page-header heading="Passwort zurücksetzen" />
    <ion-content>
      <form class="page-form" [formGroup]="resetPasswordForm" (ngSubmit)="submit()">
        <new-password [form]="resetPasswordForm" />
        <ion-button type="submit" expand="block" [disabled]="!isValid()">
          {{ 'Passwort ändern' | translate }}
        </ion-button>
      </form>
    </ion-content>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class UserResetPasswordComponent {
  readonly appHash = input('');
  readonly email = input('');
  readonly resetToken = input('');

  private readonly userResource = inject(UserResource);
  private readonly passwordChanged = inject(PasswordChanged);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);

  protected readonly resetPasswordForm = newPasswordForm();
  protected readonly isValid = validityOf(this.resetPasswordForm);

  protected async submit(): Promise<void> {
    if (this.resetPasswordForm.invalid) return;
    const { password } = this.resetPasswordForm.getRawValue();
    const { success } = await this.overlays
      .whileLoading(() => this.userResource.resetPassword(this.resetToken(), this.email(), password))
      .catch(() => ({ success: false }));
    if (success) await this.passwordChanged.tell();
    else this.utilities.displayToast(text('Es gab einen Fehler beim Ändern des Passwortes.'));
  }
}
