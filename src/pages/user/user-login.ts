import { Component, inject, signal } from '@angular/core';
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
import { RegisterFormType } from '@models/session-enums';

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
export default class UserLoginComponent {
  protected readonly clientResource = inject(ClientResource);
  protected readonly externalUrls = inject(OpenExternalUrlService);
  protected readonly nav = inject(NavService);
  private readonly userResource = inject(UserResource);
  private readonly signInChecks = inject(SignInChecks);
  private readonly overlays = inject(Overlays);
  private readonly clientText = inject(ClientTextPipe);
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
    this.userResource.userRegistered.pipe(takeUntilDestroyed()).subscribe(() => this.dismiss());
  }

  protected readonly login = action({
    form: () => this.loginForm,
    send: () => {
      const { email, password, useEmployeeLogin } = this.loginForm.getRawValue();
      const isEmployee = this.kestoType === KestoType.EMPLOYEE_ONLY || useEmployeeLogin;
      return this.userResource.login(email.toLowerCase(), password, isEmployee);
    },
    done: () => {
      void this.signInChecks.afterSignIn();
      return this.dismiss();
    },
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
    const url = this.clientResource.getRegisterUrl();
    if (url) return this.externalUrls.openExternalUrl(url);
    if (this.clientResource.isPartnerApp()) {
      return this.nav.push('location-partner-register');
    }
    if (this.kestoType === KestoType.B2C_AND_EMPLOYEE) return this.askAccountType();
    const formTypes: Partial<Record<KestoType, RegisterFormType>> = {
      [KestoType.EMPLOYEE_ONLY]: RegisterFormType.EMPLOYEE,
      [KestoType.EMPLOYER_ONLY]: RegisterFormType.EMPLOYER,
    };
    const registerFormType = this.kestoType && formTypes[this.kestoType];
    return this.nav.push('user-register', registerFormType === undefined ? {} : { registerFormType });
  }

  /** Closes the modal; where the sign-in is a page of its own, the app goes on with its locations. */
  protected async dismiss(): Promise<void> {
    if (this.nav !== this.nav.main) await this.nav.close();
    else await this.nav.setRoot('charging-list-overview');
  }

  private async askAccountType(): Promise<void> {
    const registerFormType = await this.overlays.choose<RegisterFormType>({
      title: text('Registrieren'),
      subtitle: text('Es stehen folgende Account Typen zur Auswahl:'),
      confirm: text('Weiter'),
      options: [
        {
          value: RegisterFormType.EMPLOYEE,
          label: this.clientText.word(text('EMPLOYEE')),
          explanation: this.clientText.word(text('register-modal.employee-description')),
        },
        {
          value: RegisterFormType.EMPLOYER,
          label: this.clientText.word(text('EMPLOYER')),
          explanation: this.clientText.word(text('register-modal.employer-description')),
        },
        {
          value: RegisterFormType.CUSTOMER,
          label: this.clientText.word(text('CUSTOMER')),
          explanation: this.clientText.word(text('register-modal.customer-description')),
        },
      ],
    });
    if (registerFormType !== undefined) await this.nav.push('user-register', { registerFormType });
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
