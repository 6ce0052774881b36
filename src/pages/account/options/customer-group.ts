/*
 * Takes a keyword and a code, sends both to change the contract's customer group and then leaves
 * the page. The form holds the input, and the submit action is tied to it: it reads the values
 * when it sends them and returns to the previous page once that is done.
 */
import { Component, inject } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { SubmitButton } from '@components/forms/submit-button';
import { TextField } from '@components/forms/text-field';
import { PageHeader } from '@components/page-header';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { ContractResource } from '../contract-resource';

/** Moves the contract into the group that a keyword and a code name. */
@Component({
  selector: 'customer-group',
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
    <page-header heading="Nutzergruppe" />
    <ion-content>
      <form class="page-form" [formGroup]="customerGroupForm" (ngSubmit)="submit()">
        <h2 class="headline">{{ 'Nutzergruppe ändern' | clientText | translate }}</h2>
        <text-field
          label="Keyword"
          autocapitalize="none"
          required
          [control]="customerGroupForm.controls.keyword"
        />
        <text-field label="Code" autocapitalize="none" required [control]="customerGroupForm.controls.code" />
        <submit-button label="Nutzergruppe ändern" [form]="customerGroupForm" />
      </form>
    </ion-content>
  `,
})
export default class CustomerGroupComponent {
  private readonly nav = inject(NavService);
  private readonly contractResource = inject(ContractResource);

  /**
   * The names of the controls are also those of the object that is sent, so renaming one changes
   * the request as well as the template. Both start empty and are required, so the form is invalid
   * until each has been filled in.
   */
  protected readonly customerGroupForm = inject(NonNullableFormBuilder).group({
    keyword: ['', Validators.required],
    code: ['', Validators.required],
  });

  protected readonly submit = action({
    // Names the form that belongs to this action; the template's submit button is given the same
    // one.
    form: () => this.customerGroupForm,
    // getRawValue() includes disabled controls, which `value` would leave out, so keyword and code
    // are both in the object whatever state the form is in.
    send: () => this.contractResource.changeCustomerGroup(this.customerGroupForm.getRawValue()),
    success: text('Die Nutzergruppe wurde erfolgreich geändert.'),
    // Going back also discards the typed values, as they live only in this component's form.
    done: () => this.nav.pop(),
  });
}
