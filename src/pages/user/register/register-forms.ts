/** The forms of the ways to an account. A control that is disabled is neither shown nor demanded. */
import { inject } from '@angular/core';
import { type AbstractControl, FormControl, NonNullableFormBuilder, Validators } from '@angular/forms';
import { addressForm } from '@components/forms/address-form';
import { externalIdForm } from '@components/forms/external-id-form';
import { personalDataForm } from '@components/forms/personal-data-form';
import { ClientResource } from '@core/editions/client-resource';
import { FormValidators } from '@core/forms/form-validators';
import { Usage } from '@models/session-enums';
import type { SepaData } from '../bank/sepa-data';
import { userDataRegisterForm } from './user-data-register-form';

/**
 * Works on all descendants of a group too, so set the group first and its exceptions afterwards. A
 * disabled control no longer affects validity, but getRawValue still returns its value.
 */
export function setEnabled(control: AbstractControl, isEnabled: boolean): void {
  if (isEnabled) control.enable();
  else control.disable();
}

/**
 * Gives a list to spread among other validators; an empty one leaves the field optional.
 */
const requiredIf = (isRequired: boolean) => (isRequired ? [Validators.required] : []);
/**
 * A function, because each field needs a control of its own.
 */
const phone = () => new FormControl('', { nonNullable: true, validators: FormValidators.phoneValidator });
const usage = (value: Usage) => new FormControl(value, { nonNullable: true });
/**
 * Starts empty, as the agreements are known only after loading. The summary looks entries up by
 * agreement type, and a missing one reads as not agreed.
 */
const agreementsForm = () => inject(NonNullableFormBuilder).record<boolean>({});

/** For a driver or an employer. */
export const endUserForm = () =>
  inject(NonNullableFormBuilder).group({
    usage: usage(Usage.Private),
    personalData: personalDataForm({
      asksDateOfBirth: inject(ClientResource).getRegisterDayOfBirthIsEnabled(),
    }),
    address: addressForm(),
    phoneHome: phone(),
    phoneBusiness: phone(),
    externalIdForm: externalIdForm(),
    userData: userDataRegisterForm(),
    orderRfid: false,
    agreements: agreementsForm(),
  });

export function employeeForm() {
  const clientResource = inject(ClientResource);
  // Kept on the class, so it is shared beyond this one form. It is set before the group is built
  // because Angular runs a control's validators as soon as the control is created.
  FormValidators.licensePlateRegex = clientResource.getLicensePlateRegex();
  return inject(NonNullableFormBuilder).group({
    personalData: personalDataForm(),
    address: addressForm(),
    phoneHome: phone(),
    phoneBusiness: phone(),
    phoneMobile: phone(),
    userData: userDataRegisterForm(),
    code: ['', Validators.required],
    licensePlate: [
      '',
      [
        ...requiredIf(clientResource.getFleetRegisterLicensePlateIsRequired()),
        FormValidators.licensePlateValidator,
      ],
    ],
    costCentre: ['', requiredIf(clientResource.getFleetRegisterCostCentreRequired())],
  });
}

/** For a site partner: a group for each step of the wizard. */
export function partnerForm(bankAccount: SepaData['form']) {
  // Like the other form functions, this one needs an injection context.
  const builder = inject(NonNullableFormBuilder);
  const clientResource = inject(ClientResource);
  // The setting that shows the telephone field also makes it required here. If the two differed, a
  // hidden empty field could block the second step.
  const asksPhone = clientResource.getRegisterTelephoneIsEnabled();
  // The order of these keys is the order of the wizard's steps: `person` is step 1 and
  // `agreements` step 6.
  return builder.group({
    person: builder.group({
      usage: usage(clientResource.getLppEnableRegisterAsPrivate() ? Usage.Private : Usage.Business),
      personalData: personalDataForm(),
    }),
    companyData: builder.group({
      address: addressForm(),
      phone: ['', [...requiredIf(asksPhone), FormValidators.phoneValidator]],
      business: builder.group({ ustIdNr: ['', Validators.required], agreements: agreementsForm() }),
    }),
    billingAddress: builder.group({
      isDeviating: false,
      recipient: builder.group({ personalData: personalDataForm(), address: addressForm() }),
    }),
    userData: userDataRegisterForm(),
    bankAccount,
    agreements: agreementsForm(),
  });
}

/**
 * Takes the type from getRawValue, so disabled controls are included and their keys are not
 * optional. The `never[]` parameters let it accept functions with arguments, such as partnerForm.
 */
type DataOf<Make extends (...args: never[]) => AbstractControl> = ReturnType<ReturnType<Make>['getRawValue']>;

/**
 * These types follow the forms by themselves: a field added to a form appears here as well.
 */
export type EndUserRegisterData = DataOf<typeof endUserForm>;
export type EmployeeRegisterData = DataOf<typeof employeeForm>;
export type PartnerRegisterData = DataOf<typeof partnerForm>;
export type RegisterPersonalData = DataOf<typeof personalDataForm>;
export type RegisterAddress = DataOf<typeof addressForm>;
export type RegisterUserData = DataOf<typeof userDataRegisterForm>;
