/*
 * Takes a user name, which the opener may have filled in already, and requests a reset mail for
 * it. The input is copied into the form once on start, and from then on only the form counts:
 * submit sends its current value. The success text is worded conditionally, so it fits whether or
 * not an account was found.
 */
import { Component, inject, input, type OnInit } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { SubmitButton } from '@components/forms/submit-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { TextField } from '@components/forms/text-field';
import { action } from '@core/overlays/action';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { PasswordResource } from './password-resource';

/** Has a link sent to somebody who has forgotten the password; it never tells whether the user exists. */
@Component({
  selector: 'user-request-reset-password',
  imports: [
    ClientTextPipe,
    IonContent,
    PageHeader,
    ReactiveFormsModule,
    SubmitButton,
    TextField,
    TranslatePipe,
  ],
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
        <!-- Some user names are no addresses: they are sent as they are typed. -->
        <text-field
          label="E-Mail-Adresse"
          inputmode="email"
          autocapitalize="none"
          autocomplete="username"
          [control]="resetPasswordForm.controls.email"
        />
        <submit-button label="Abschicken" [form]="resetPasswordForm" />
      </form>
    </ion-content>
  `,
})
export default class UserRequestResetPasswordComponent implements OnInit {
  /**
   * Optional: without it the field starts empty, and the required validator keeps the form invalid
   * until something is typed.
   */
  readonly email = input<string>();

  private readonly passwordResource = inject(PasswordResource);
  private readonly clientText = inject(ClientTextPipe);

  protected readonly resetPasswordForm = inject(NonNullableFormBuilder).group({
    email: ['', Validators.required],
  });

  /**
   * Inputs are not yet set while the fields are initialized, so the form is created empty and
   * filled here. Angular's setValue needs a value for every control of the group and throws
   * otherwise, so a control added to the form needs one here, too.
   */
  ngOnInit(): void {
    this.resetPasswordForm.setValue({ email: this.email() ?? '' });
  }

  /**
   * The success text is worked out as soon as this field is initialized, unlike the callbacks,
   * which run later. So clientText must stay declared above it.
   */
  protected readonly submit = action({
    form: () => this.resetPasswordForm,
    // Sent untrimmed and in the case in which it was typed, since a user name need not be an
    // address.
    send: () => this.passwordResource.requestResetPassword(this.resetPasswordForm.getRawValue().email),
    success: this.clientText.transform(
      text(
        'Sollte ein Zugang mit Ihrem Benutzernamen im System gefunden werden, erhalten Sie eine E-Mail mit Anweisungen zum Zurücksetzen Ihres Passworts.',
      ),
    ),
    failure: text('Beim Zurücksetzen Ihres Passworts, trat ein Fehler auf.'),
  });
}
