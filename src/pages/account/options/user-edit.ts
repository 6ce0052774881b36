/*
 * Loads the contract, fills the form from it and sends back what the user has edited. The dirty
 * flags of the controls are what everything turns on: they make the form valid, pick the fields to
 * send and decide which of two requests are made. After saving, the page is left. Without a
 * signed-in user there is no contract and no form, and the user is taken to the login instead.
 */
import { Component, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { addressForm, AddressFormComponent } from '@components/forms/address-form';
import { externalIdForm, ExternalIdFormComponent } from '@components/forms/external-id-form';
import { personalDataForm, PersonalDataFormComponent } from '@components/forms/personal-data-form';
import { ReferenceFieldsComponent, referenceFieldsForm } from '@components/forms/reference-fields';
import { SubmitButton } from '@components/forms/submit-button';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { editedIn } from '@core/forms/edited-in';
import { fillForm } from '@core/forms/fill-form';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { RequestError } from '@core/rest/request-error';
import { UserResource } from '@core/session/user-resource';
import { text } from '@core/texts/translator';
import type { Contract } from '@models/contract';
import { findCountry } from '@models/country';
import { Salutation } from '@models/session-enums';
import { contractLoadFailure, contractSaveFailure, ContractResource } from '../contract-resource';

/** Changes name, address and numbers of the contract or the employee; only what was edited is sent. */
@Component({
  selector: 'user-edit',
  imports: [
    AddressFormComponent,
    ExternalIdFormComponent,
    IonContent,
    LoadState,
    PageHeader,
    PersonalDataFormComponent,
    ReactiveFormsModule,
    ReferenceFieldsComponent,
    SubmitButton,
  ],
  template: `
    <page-header heading="Persönliche Daten" />
    <ion-content>
      <load-state [of]="contract" />
      @if (contract.value(); as contract) {
        <form class="page-form" [formGroup]="editForm" (ngSubmit)="submit(contract)">
          <personal-data-form [form]="editForm.controls.personalData" />
          <address-form heading="Adressdaten" [form]="editForm.controls.address" />
          <external-id-form [form]="editForm.controls.externalId" />
          @if (isEmployee) {
            <reference-fields [form]="editForm.controls.references" />
          }
          <submit-button label="Speichern" [form]="editForm" />
        </form>
      }
    </ion-content>
  `,
})
export default class UserEditComponent {
  private readonly clientResource = inject(ClientResource);
  private readonly contractResource = inject(ContractResource);
  private readonly nav = inject(NavService);
  private readonly userResource = inject(UserResource);

  protected readonly isEmployee = this.userResource.isEmployee();
  protected readonly contract = new Loader(() => this.load(), { failure: contractLoadFailure });

  /**
   * The validator of the whole group keeps the form invalid with `unchanged` until some control is
   * dirty. Validators run when a value changes; markAsDirty() alone does not run them again.
   */
  protected readonly editForm = new FormGroup(
    {
      personalData: personalDataForm(),
      address: addressForm(),
      externalId: externalIdForm(),
      references: referenceFieldsForm(),
    },
    ({ dirty }) => (dirty ? null : { unchanged: true }),
  );

  protected readonly submit = action({
    mayRepeat: true,
    form: () => this.editForm,
    // Up to two requests, one after the other: the external number goes to the customer, the rest
    // to the contract. If the first fails, the second is not sent. The changes are collected
    // before the first await, so later typing does not get into them.
    send: async ({ id, customer }: Contract) => {
      const { externalId } = this.editForm.controls;
      // Whoever gives up waiting goes on typing.
      const changes = this.changes();
      // The number is stored under the customer's id, not the contract's; without a customer this
      // step is skipped.
      if (externalId.dirty && customer?.id)
        await this.contractResource.editContractExternalId(customer.id, externalId.value);
      // If only the external number was edited, the object is empty and this request is left out.
      if (Object.keys(changes).length) await this.contractResource.editUser(id, changes);
    },
    success: text('Ihre Profildaten wurden erfolgreich aktualisiert.'),
    done: () => this.nav.pop(),
    failure: contractSaveFailure,
  });

  constructor() {
    // The form has to exist by now, which it does because field initialisers run before the
    // constructor's body.
    fillForm(this.editForm, this.contract, (contract) => this.toFormValue(contract));
  }

  private async load(): Promise<Contract | undefined> {
    // The login becomes the root before the registration is pushed on top of it, so that going
    // back from there leads to the login. The undefined result keeps the template from showing the
    // form.
    if (!(await this.userResource.getAuthorizationStatus())) {
      await this.nav.setRoot('user-login');
      if (this.clientResource.getRegisterIsEnabled()) await this.nav.push('user-register');
      return undefined;
    }
    const contract = await this.userResource.getEmobilityContract();
    // Nothing could be saved.
    if (!contract.id) throw new RequestError('unreadable', 200);
    return contract;
  }

  /**
   * Besides converting the contract this may disable a control of the form, so it is not a pure
   * conversion.
   */
  private toFormValue(contract: Contract) {
    // Picks the named fields and puts an empty text for missing ones, as text controls need: with
    // the zip '12345' and no city, texts('zip', 'city') gives { zip: '12345', city: '' }.
    const texts = <Name extends keyof Contract>(...names: Name[]) =>
      Object.fromEntries(names.map((name) => [name, contract[name] ?? '']));
    // The contract's value is made a number before the strict comparison, so '2' finds the code 2.
    // If it is undefined it becomes NaN, which equals nothing, and the result is null.
    const salutation = Object.values(Salutation).find((code) => code === Number(contract.salutation)) ?? null;
    // The number belongs to a customer, which an employee need not be.
    if (!contract.customer?.id) this.editForm.controls.externalId.disable();
    // The keys must match the groups and controls of editForm. A country that is not found becomes
    // null.
    return {
      personalData: { ...texts('firstname', 'surname'), salutation },
      address: {
        ...texts('street', 'houseNumber', 'zip', 'city'),
        country: findCountry(contract.countryId) ?? null,
      },
      references: texts('referenceField1', 'referenceField2'),
      externalId: { externalId: contract.customer?.externalId ?? '' },
    };
  }

  /**
   * Later entries replace earlier ones of the same name, so the salutation must follow the
   * personal data: its code is sent as text, 2 as '2'. Where a control is not dirty, the condition
   * is false, and spreading false adds nothing.
   */
  private changes(): object {
    const { personalData, address, references } = this.editForm.controls;
    const { salutation } = personalData.controls;
    return {
      ...editedIn(address),
      ...editedIn(personalData),
      ...(salutation.dirty && { salutation: String(salutation.value) }),
      // The server takes the two only together.
      ...(references.dirty && references.value),
    };
  }
}
