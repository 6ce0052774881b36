/*
 * Builds the form group of a postal address and renders it. The parent calls `addressForm` and
 * hands the result to the component, which creates no controls itself and only binds fields to
 * those it is given. The chosen country also decides which keyboard the postcode field asks for.
 */
import { Component, inject, input } from '@angular/core';
import { FormControl, NonNullableFormBuilder, Validators } from '@angular/forms';
import { ClientResource } from '@core/editions/client-resource';
import { followControl } from '@core/forms/follow-control';
import { TranslatePipe } from '@core/texts/translator';
import { type Country, defaultCountry } from '@models/country';
import { countryOptions } from './country-options';
import { SelectField } from './select-field';
import { TextField } from './text-field';

/**
 * Uses `inject`, so it has to be called in an injection context, such as a field initializer of
 * the parent.
 */
export function addressForm() {
  const country = defaultCountry(inject(ClientResource).getRegisterCountryDefaultId());
  return inject(NonNullableFormBuilder).group({
    street: ['', Validators.required],
    houseNumber: ['', Validators.required],
    zip: ['', Validators.required],
    city: ['', Validators.required],
    country: new FormControl<Country | null>(country, Validators.required),
  });
}

export type AddressForm = ReturnType<typeof addressForm>;

/** Where a keyboard of digits is enough for the postcode. */
const numericPostcodes = ['at', 'be', 'ch', 'de', 'dk', 'es', 'fr', 'hu', 'it', 'lu'];

/** A postal address. */
@Component({
  selector: 'address-form',
  imports: [SelectField, TextField, TranslatePipe],
  template: `
    @let controls = form().controls;
    @if (heading()) {
      <h2 class="form-heading">{{ heading() | translate }}</h2>
    }
    <div class="field-row" style="--columns: 5fr 2fr">
      <text-field
        label="Straße"
        required
        autocomplete="address-line1"
        autocapitalize="words"
        [control]="controls.street"
      />
      <text-field
        label="Hausnr."
        required
        autocomplete="address-line2"
        autocapitalize="none"
        [control]="controls.houseNumber"
      />
    </div>
    <div class="field-row" style="--columns: 1fr 2fr">
      <text-field
        label="PLZ"
        required
        autocomplete="postal-code"
        [inputmode]="hasNumericPostcode() ? 'numeric' : undefined"
        [control]="controls.zip"
      />
      <text-field
        label="Ort"
        required
        autocomplete="address-level2"
        autocapitalize="words"
        [control]="controls.city"
      />
    </div>
    <select-field
      label="Land"
      required
      autocomplete="country-name"
      [options]="countries"
      [control]="controls.country"
    />
  `,
})
export class AddressFormComponent {
  readonly form = input.required<AddressForm>();
  readonly heading = input('');

  protected readonly countries = countryOptions();
  /**
   * Follows the country as the user changes it. With "de" the postcode asks for digits; "nl" is
   * not in the list and null becomes an empty string, so both leave the normal keyboard. It is a
   * hint to the keyboard alone: the control accepts letters either way.
   */
  protected readonly hasNumericPostcode = followControl(
    () => this.form().controls.country,
    ({ value }) => numericPostcodes.includes(value?.data.alpha2 ?? ''),
  );
}
