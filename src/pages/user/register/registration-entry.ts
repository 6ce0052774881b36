import { inject, Injectable } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { Modular } from '@core/editions/modular';
import { OpenExternalUrlService } from '@core/overlays/open-external-url-service';
import { Overlays } from '@core/overlays/overlays';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text } from '@core/texts/translator';
import { KestoType } from '@models/edition-enums';
import { RegisterFormType } from '@models/session-enums';

const formTypes: Partial<Record<KestoType, RegisterFormType>> = {
  [KestoType.EMPLOYEE_ONLY]: RegisterFormType.EMPLOYEE,
  [KestoType.EMPLOYER_ONLY]: RegisterFormType.EMPLOYER,
};

/** How people come to an account in this edition, whether by the button or by a link. */
@Injectable({ providedIn: 'root' })
export class RegistrationEntry {
  private readonly clientResource = inject(ClientResource);
  private readonly clientText = inject(ClientTextPipe);
  private readonly externalUrls = inject(OpenExternalUrlService);
  private readonly overlays = inject(Overlays);
  private readonly isModular = inject(Modular).isModular;

  /** The only form there is. None where the user chooses, or registers on a page outside the app. */
  get formType(): RegisterFormType | undefined {
    const kestoType = this.clientResource.getKestoEnumType();
    // A widget stands in the page of somebody who wants its form.
    const hasOthers = kestoType === KestoType.B2C_AND_EMPLOYEE || this.clientResource.getRegisterUrl();
    if (hasOthers && !this.isModular) return undefined;
    return (kestoType && formTypes[kestoType]) ?? RegisterFormType.CUSTOMER;
  }

  /** Asks for the form where there are several. Resolves with nothing when none is to open. */
  async choose(): Promise<RegisterFormType | undefined> {
    const url = this.clientResource.getRegisterUrl();
    if (url) return void (await this.externalUrls.openExternalUrl(url));
    return this.formType ?? this.askAccountType();
  }

  private askAccountType(): Promise<RegisterFormType | undefined> {
    return this.overlays.choose<RegisterFormType>({
      title: text('Registrieren'),
      subtitle: this.clientText.word(text('Es stehen folgende Account Typen zur Auswahl:')),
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
  }
}
