/*
 * Closes a form with an optional hint, the submit button and, after a failed attempt, an error
 * line. It finds its form through the surrounding FormGroupDirective, so it has to stand inside a
 * form group element.
 */
import { Component, inject } from '@angular/core';
import { FormGroupDirective } from '@angular/forms';
import { SubmitButton } from '@components/forms/submit-button';
import { ClientResource } from '@core/editions/client-resource';
import { followControl } from '@core/forms/follow-control';
import { TranslatePipe } from '@core/texts/translator';

/** The end of a registration form: the edition's last word, and the button. */
@Component({
  selector: 'register-button',
  imports: [SubmitButton, TranslatePipe],
  template: `
    @if (hasFailed()) {
      <p class="form-error">{{ 'Bitte überprüfen Sie Ihre Eingaben.' | translate }}</p>
    }
    @if (metaText) {
      <p class="hint">{{ metaText | translate }}</p>
    }
    <submit-button label="Kostenlos Registrieren" [form]="host.form" />
  `,
})
export class RegisterButton {
  protected readonly host = inject(FormGroupDirective);
  protected readonly metaText = inject(ClientResource).getRegisterMetaText();
  /**
   * Errors show only once the form has been submitted, and the line goes away when the form is no
   * longer invalid.
   */
  protected readonly hasFailed = followControl(
    () => this.host.form,
    ({ invalid }) => invalid && this.host.submitted,
  );
}
