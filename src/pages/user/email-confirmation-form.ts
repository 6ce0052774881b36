import { ChangeDetectionStrategy, Component, inject, input, signal } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { TextField } from '../../components/text-field';
import { ClientResource } from '../../core/editions/client-resource';
import { validityOf } from '../../core/forms/form-validity';
import { Overlays } from '../../core/overlays/overlays';
import { Utilities } from '../../core/overlays/utilities';
import { UserResource } from '../../core/session/user-resource';
import { text, TranslatePipe } from '../../core/texts/translator';

/** Takes the code that the server has sent to a new e-mail address. */
@Component({
  selector: 'email-confirmation-form',
  imports: [IonButton, ReactiveFormsModule, TextField, TranslatePipe],
  template: `
    @if (confirmMessage() === undefined) {
      @if (showIcon()) {
        <span class="icon icon-lm-mail mark" aria-hidden="true"></span>
      }
      @if (confirmInfoText) {
        <p class="lead">{{ confirmInfoText | translate }}</p>
      }
      <form [formGroup]="confirmationForm" (ngSubmit)="formSubmit()">
        <text-field
          label="Bestätigungscode"
          autocomplete="one-time-code"
          [hasMessage]="false"
          [control]="confirmationForm.controls.confirmationCode"
        />
        <ion-button type="submit" expand="block" [disabled]="!isValid()">
          {{ 'E-Mail-Adresse verifizieren' | translate }}
        </ion-button>
      </form>
    } @else {
      <span class="icon icon-lm-check-mark mark" aria-hidden="true"></span>
      <p class="lead" role="status">{{ confirmMessage() | translate }}</p>
    }
  `,
  styles: `
    .mark {
      --icon-size: 64px;
      display: block;
      margin: var(--space-m) auto;
      color: var(--brand-strong);
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class EmailConfirmationFormComponent {
  readonly showIcon = input(true);

  private readonly userResource = inject(UserResource);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);

  protected readonly confirmInfoText = inject(ClientResource).getEmailConfirmationInfoText();
  /** The server's word once the code was accepted. */
  protected readonly confirmMessage = signal<string | undefined>(undefined);
  protected readonly confirmationForm = inject(NonNullableFormBuilder).group({
    confirmationCode: ['', [Validators.required, Validators.minLength(6)]],
  });
  protected readonly isValid = validityOf(this.confirmationForm);

  protected async formSubmit(): Promise<void> {
    if (this.confirmationForm.invalid) return;
    const { confirmationCode } = this.confirmationForm.getRawValue();
    try {
      const { success, messageLocalized = '' } = await this.overlays.whileLoading(() =>
        this.userResource.confirmRegisteredEmail(confirmationCode),
      );
      if (success) return this.confirmMessage.set(messageLocalized);
    } catch {
      // Told below, like a refusal.
    }
    this.utilities.displayToast(text('Leider trat ein Fehler auf. Versuchen Sie es später erneut.'));
  }
}
