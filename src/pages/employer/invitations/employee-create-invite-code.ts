/*
 * A form for a keyword, a number of uses and a number of codes, which has the server create
 * invitation codes. The form's texts go through the action to the invite resource, and success
 * leads back to the root page.
 */
import { Component, inject } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { SubmitButton } from '@components/forms/submit-button';
import { TextField } from '@components/forms/text-field';
import { PageHeader } from '@components/page-header';
import { FormValidators } from '@core/forms/form-validators';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { text } from '@core/texts/translator';
import { EmployeeInviteResource } from './employee-invite-resource';

/**
 * Shared by both number fields, so that they accept the same input.
 */
const count = [Validators.required, FormValidators.wholeNumberValidator];

@Component({
  selector: 'employee-create-invite-code',
  imports: [IonContent, PageHeader, ReactiveFormsModule, SubmitButton, TextField],
  template: `
    <page-header heading="Einladungscode erstellen" [hasMenu]="false" />
    <ion-content>
      <form class="page-form" [formGroup]="codeForm" (ngSubmit)="formSubmit()">
        <text-field label="Bezeichnung" required [control]="codeForm.controls.keyword" />
        <text-field
          label="Maximale Nutzung"
          inputmode="numeric"
          required
          [control]="codeForm.controls.maxNumberUsing"
        />
        <text-field
          label="Anzahl von Codes"
          inputmode="numeric"
          required
          [control]="codeForm.controls.numberOfCodes"
        />
        <submit-button label="Absenden" [form]="codeForm" />
      </form>
    </ion-content>
  `,
})
export default class EmployeeCreateInviteCodeComponent {
  private readonly nav = inject(NavService);
  private readonly resource = inject(EmployeeInviteResource);

  /**
   * The non-nullable builder keeps the values typed as plain strings, and a reset returns to the
   * empty text instead of null. The numbers stay text because the resource takes them as such.
   */
  protected readonly codeForm = inject(NonNullableFormBuilder).group({
    keyword: ['', Validators.required],
    maxNumberUsing: ['', count],
    numberOfCodes: ['', count],
  });

  protected readonly formSubmit = action({
    form: () => this.codeForm,
    send: () => {
      // The resource expects the number of codes before the number of uses, the reverse of the
      // form's order. Both are strings, so the compiler would not notice a swap.
      const { keyword, numberOfCodes, maxNumberUsing } = this.codeForm.getRawValue();
      return this.resource.createEmployeeInviteCode(keyword, numberOfCodes, maxNumberUsing);
    },
    // The server's own message comes first. With || an empty message also falls back to the fixed
    // text, which ?? would let through.
    success: ({ messageLocalized }) => messageLocalized || text('Einladungscodes erfolgreich erstellt.'),
    done: () => this.nav.popToRoot(),
    unconfirmed: text(
      'Das Erstellen wurde nicht bestätigt. Bitte prüfen Sie, ob die Einladungscodes in der Liste stehen.',
    ),
  });
}
