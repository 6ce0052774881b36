/*
 * Builds the form for a device's numbers and shows it. The two are separate so that the page owns
 * the form: it creates it, enables fields and reads the values, while the component only receives
 * it and reports through `submitted`.
 */
import { Component, inject, input, output } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { SubmitButton } from '@components/forms/submit-button';
import { TextField } from '@components/forms/text-field';
import { FormValidators } from '@core/forms/form-validators';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';

/** The numbers from a device's documents. Those of the retrofit kit count once they are enabled. */
export function deviceForm() {
  // Disabled controls are left out of validation, so the required kit numbers do not block the
  // form until they are enabled.
  const code = [Validators.required, FormValidators.addStationValidator];
  // `inject` needs an injection context, so call this from a field initializer or a constructor.
  return inject(NonNullableFormBuilder).group({
    materialNumber: ['', code],
    serialNumber: ['', code],
    materialNumberRetrofitKit: [{ value: '', disabled: true }, code],
    serialNumberRetrofitKit: [{ value: '', disabled: true }, code],
    pinNumber: ['', code],
  });
}

@Component({
  selector: 'device-form',
  imports: [ClientTextPipe, ReactiveFormsModule, SubmitButton, TextField, TranslatePipe],
  templateUrl: './device-form.html',
})
export class DeviceFormComponent {
  readonly form = input.required<ReturnType<typeof deviceForm>>();
  readonly isController = input(false);
  readonly submitted = output();
}
