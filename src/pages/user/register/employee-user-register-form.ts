/*
 * Lets an employee fill in and submit a registration. The `register` action ties the steps
 * together: `review` summarises the form for confirmation, `toApiEmployee` turns it into the
 * request, and success leads to the login page. After a failure the form stays, with a hint on the
 * usual reasons if the server refused.
 */
import { Component, inject, signal } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { AddressFormComponent } from '@components/forms/address-form';
import { PersonalDataFormComponent } from '@components/forms/personal-data-form';
import { TextField } from '@components/forms/text-field';
import { ClientResource } from '@core/editions/client-resource';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { isRefusal } from '@core/rest/request-error';
import { text, TranslatePipe } from '@core/texts/translator';
import { RegistrationResource, registrationUnconfirmed } from '../registration-resource';
import { toApiEmployee } from './api-users';
import { PhoneFormComponent } from './phone-form';
import { RegisterButton } from './register-button';
import { employeeForm } from './register-forms';
import { review } from './review';
import { summariseEmployee } from './summaries';
import { UserDataRegisterFormComponent } from './user-data-register-form';

/** Registers an employee with the code that the employer has sent. */
@Component({
  selector: 'employee-user-register-form',
  imports: [
    AddressFormComponent,
    PersonalDataFormComponent,
    PhoneFormComponent,
    ReactiveFormsModule,
    RegisterButton,
    TextField,
    TranslatePipe,
    UserDataRegisterFormComponent,
  ],
  templateUrl: './employee-user-register-form.html',
})
export class EmployeeUserRegisterFormComponent {
  protected readonly clientResource = inject(ClientResource);
  private readonly registrationResource = inject(RegistrationResource);
  private readonly nav = inject(NavService);

  /**
   * One form object serves validation, the summary and the request, so all three see the same
   * input.
   */
  protected readonly registerForm = employeeForm();
  protected readonly controls = this.registerForm.controls;
  /** No error code tells why, so the form names the usual reasons. */
  protected readonly wasRefused = signal(false);

  protected readonly register = action({
    form: () => this.registerForm,
    confirm: review(
      () => this.registerForm,
      () => summariseEmployee(this.registerForm.getRawValue()),
    ),
    // `getRawValue` also includes disabled controls, which `value` would leave out. It is read
    // only when sending.
    send: () => this.registrationResource.registerEmployee(toApiEmployee(this.registerForm.getRawValue())),
    success: text('Die Registrierung war erfolgreich. Bitte melden Sie sich jetzt an.'),
    // The employee is not signed in by registering, so the login opens in its employee variant.
    done: () => this.nav.setRoot('user-login', { asEmployee: true }),
    failure: (error) => {
      // Set on every failure, not only on refusals, so that the hint from an earlier attempt
      // disappears when, say, the connection fails next.
      this.wasRefused.set(isRefusal(error));
      return text('Bei der Registrierung trat ein Fehler auf');
    },
    unconfirmed: () => {
      // Without a clear answer nothing was refused, so an older hint must not remain beside the
      // message.
      this.wasRefused.set(false);
      return registrationUnconfirmed;
    },
  });
}
