import { Component, inject, input, type OnInit, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { CheckboxField } from '@components/forms/checkbox-field';
import { SubmitButton } from '@components/forms/submit-button';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { TextField } from '@components/forms/text-field';
import { ClientResource } from '@core/editions/client-resource';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { OpenExternalUrlService } from '@core/overlays/open-external-url-service';
import { Overlays } from '@core/overlays/overlays';
import { isRefusal, RequestError } from '@core/rest/request-error';
import { SignInChecks } from '@core/session/sign-in-checks';
import { UserResource } from '@core/session/user-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe, Translator } from '@core/texts/translator';
import { KestoType } from '@models/edition-enums';
import { RegistrationEntry } from './register/registration-entry';

/** The one place where people sign in: drivers, employers, employees and site partners. */
@Component({
  selector: 'user-login',
  imports: [
    ClientTextPipe,
    IonButton,
    CheckboxField,
    SubmitButton,
    IonContent,
    PageHeader,
    ReactiveFormsModule,
    TextField,
    TranslatePipe,
  ],
  templateUrl: './user-login.html',
})
export default class UserLoginComponent implements OnInit {
  /** For whoever has just registered as an employee. */
  readonly asEmployee = input(false);

  protected readonly clientResource = inject(ClientResource);
  protected readonly externalUrls = inject(OpenExternalUrlService);
  protected readonly nav = inject(NavService);
  private readonly userResource = inject(UserResource);
  private readonly signInChecks = inject(SignInChecks);
  private readonly overlays = inject(Overlays);
  private readonly registrationEntry = inject(RegistrationEntry);
  private readonly translator = inject(Translator);

  protected readonly loginForm = inject(NonNullableFormBuilder).group({
    email: ['', Validators.required],
    password: ['', Validators.required],
    useEmployeeLogin: false,
  });
  /** The server has refused the last attempt, and nothing has been changed since. */
  protected readonly hasFailed = signal(false);

  private readonly kestoType = this.clientResource.getKestoEnumType();
  protected readonly offersEmployeeLogin = this.kestoType === KestoType.B2C_AND_EMPLOYEE;
  protected readonly offersRegistration = this.clientResource.getRegisterIsEnabled();

  constructor() {
    this.loginForm.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => this.hasFailed.set(false));
    // Also for whoever has registered from here, or given up waiting.
    this.userResource.userLogin.pipe(takeUntilDestroyed()).subscribe(() => this.dismiss());
  }

  ngOnInit(): void {
    this.loginForm.controls.useEmployeeLogin.setValue(this.asEmployee());
  }

  protected readonly login = action({
    mayRepeat: true,
    form: () => this.loginForm,
    send: () => {
      // Shown anew, the same message is told again.
      this.hasFailed.set(false);
      const { email, password, useEmployeeLogin } = this.loginForm.getRawValue();
      const isEmployee = this.kestoType === KestoType.EMPLOYEE_ONLY || useEmployeeLogin;
      return this.userResource.login(email.toLowerCase(), password, isEmployee);
    },
    apply: () => void this.signInChecks.afterSignIn(),
    failure: async (error) => {
      // The lock counts with any status: for too many attempts 429 is a usual one.
      const isLocked =
        error instanceof RequestError && error.errorCode === 'contract_too_many_login_attempts';
      this.hasFailed.set(isLocked || isRefusal(error));
      if (!this.hasFailed())
        return text('Der Server ist gerade nicht erreichbar. Bitte versuchen Sie es erneut.');
      if (isLocked) await this.tellLock(error);
      return false;
    },
  });

  protected async register(): Promise<void> {
    const registerFormType = await this.registrationEntry.choose();
    if (registerFormType !== undefined) await this.nav.push('user-register', { registerFormType });
  }

  /** Closes the modal; where the sign-in is a page of its own, the app goes on with its locations. */
  protected async dismiss(): Promise<void> {
    if (this.nav !== this.nav.main) await this.nav.close();
    else await this.nav.setRoot('charging-list-overview');
  }

  /** After too many attempts the server names the minutes to wait. */
  private async tellLock({ messageLocalized }: RequestError): Promise<void> {
    if (!messageLocalized) return;
    const timeValue = /(\d+)\sMinuten/.exec(messageLocalized)?.[1];
    await this.overlays.tell({
      title: text('Anmeldung'),
      message: timeValue
        ? this.translator.translate(text('contract_too_many_login_attempts'), { timeValue })
        : messageLocalized,
      confirm: text('Ok'),
    });
  }
}
