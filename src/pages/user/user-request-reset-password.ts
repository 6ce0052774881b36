import { ChangeDetectionStrategy, Component, inject, input, type OnInit } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '../../components/page-header';
import { TextField } from '../../components/text-field';
import { FormValidators } from '../../core/forms/form-validators';
import { validityOf } from '../../core/forms/form-validity';
import { Overlays } from '../../core/overlays/overlays';
import { Utilities } from '../../core/overlays/utilities';
import { UserResource } from '../../core/session/user-resource';
import { ClientTextPipe } from '../../core/texts/client-text-pipe';
import { text, TranslatePipe } from '../../core/texts/translator';

/** Has a link sent to somebody who has forgotten the password; it never tells whether the user exists. */
@Component({
  selector: 'user-request-reset-password',
  imports: [ClientTextPipe, IonButton, IonContent, PageHeader, ReactiveFormsModule, TextField, TranslatePipe],
  template: `
    <page-header heading="Passwort zurücksetzen" />
    <ion-content>
      <form class="page-form" [formGroup]="resetPasswordForm" (ngSubmit)="submit()">
        <p
          class="lead rich-text"
          [innerHTML]="
            'Bitte geben Sie hier Ihren Benutzernamen an. Gerne schicken wir Ihnen dann per E-Mail einen Link zum Zurücksetzen Ihres Passworts zu.'
              | clientText
              | translate
          "
        ></p>
        <text-field
          label="E-Mail-Adresse"
          inputmode="email"
          autocomplete="username"
          [control]="resetPasswordForm.controls.email"
        />
        <ion-button type="submit" expand="block" [disabled]="!isValid()">{{
          'Abschicken' | translate
        }}</ion-button>
      </form>
    </ion-content>
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class UserRequestResetPasswordComponent implements OnInit {
  readonly email = input('');

  private readonly userResource = inject(UserResource);
  private readonly clientText = inject(ClientTextPipe);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);

  protected readonly resetPasswordForm = inject(NonNullableFormBuilder).group({
    email: ['', [Validators.required, FormValidators.notOnlywhitespaceValidator]],
  });
  protected readonly isValid = validityOf(this.resetPasswordForm);

  ngOnInit(): void {
    this.resetPasswordForm.setValue({ email: this.email() });
  }

  protected async submit(): Promise<void> {
    if (this.resetPasswordForm.invalid) return;
    const { email } = this.resetPasswordForm.getRawValue();
    try {
      await this.overlays.whileLoading(() => this.userResource.requestResetPassword(email));
      this.utilities.displayToast(
        this.clientText.transform(
          text(
            'Sollte ein Zugang mit Ihrem Benutzernamen im System gefunden werden, erhalten Sie eine E-Mail mit Anweisungen zum Zurücksetzen Ihres Passworts.',
          ),
        ),
      );
    } catch {
      this.utilities.displayToast(text('Beim Zurücksetzen Ihres Passworts, trat ein Fehler auf.'));
    }
  }
}
