/*
 * Sends the confirmation code to the server and then shows its answer in place of the form. The
 * confirmMessage signal decides which of the two is visible: empty means that the code is still to
 * be entered, any text means success. A failed attempt leaves the signal empty, so the form stays
 * and the user can try again.
 */
import { Component, inject, input, signal } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { SubmitButton } from '@components/forms/submit-button';
import { TextField } from '@components/forms/text-field';
import { ClientResource } from '@core/editions/client-resource';
import { action } from '@core/overlays/action';
import { text, TranslatePipe } from '@core/texts/translator';
import { RegistrationResource } from './registration-resource';

/** Takes the code that the server has sent to a new e-mail address. */
@Component({
  selector: 'email-confirmation-form',
  imports: [ReactiveFormsModule, SubmitButton, TextField, TranslatePipe],
  template: `
    @if (!confirmMessage()) {
      @if (showIcon()) {
        <div class="emblem"><span class="icon icon-lm-mail" aria-hidden="true"></span></div>
      }
      @if (confirmInfoText) {
        <p class="lead">{{ confirmInfoText | translate }}</p>
      }
      <form [formGroup]="confirmationForm" (ngSubmit)="formSubmit()">
        <text-field
          label="Bestätigungscode"
          autocomplete="one-time-code"
          [control]="confirmationForm.controls.confirmationCode"
        />
        <submit-button label="E-Mail-Adresse verifizieren" [form]="confirmationForm" />
      </form>
    } @else {
      <div class="emblem success"><span class="icon icon-lm-check-mark" aria-hidden="true"></span></div>
      <p class="lead centered" role="status">{{ confirmMessage() | translate }}</p>
    }
  `,
})
export class EmailConfirmationFormComponent {
  readonly showIcon = input(true);

  private readonly registrationResource = inject(RegistrationResource);

  /**
   * Without such a text the template leaves out the whole paragraph.
   */
  protected readonly confirmInfoText = inject(ClientResource).getEmailConfirmationInfoText();
  /** The server's word once the code was accepted. */
  protected readonly confirmMessage = signal('');
  /**
   * Both validators are needed, as minLength lets an empty value pass. A code of five characters
   * is rejected before anything is sent, one of six goes to the server.
   */
  protected readonly confirmationForm = inject(NonNullableFormBuilder).group({
    confirmationCode: ['', [Validators.required, Validators.minLength(6)]],
  });

  protected readonly formSubmit = action({
    form: () => this.confirmationForm,
    send: () =>
      this.registrationResource.confirmRegisteredEmail(this.confirmationForm.getRawValue().confirmationCode),
    // The fallback does more than fill a gap: with an empty message the signal would stay empty,
    // and the form would remain on screen although the address is confirmed.
    apply: ({ messageLocalized }) =>
      this.confirmMessage.set(messageLocalized || text('Ihre E-Mail-Adresse wurde bestätigt.')),
    failure: text('Leider trat ein Fehler auf. Versuchen Sie es später erneut.'),
  });
}
