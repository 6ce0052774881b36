import { Component, inject, input } from '@angular/core';
import { PageHeader } from '@components/page-header';
import { Modular } from '@core/editions/modular';
import { NavService } from '@core/navigation/nav-service';
import { UserResource } from '@core/session/user-resource';
import { TranslatePipe } from '@core/texts/translator';
import { IonContent } from '@ionic/angular/ion-content';
import { RegisterFormType } from '@models/session-enums';
import { EmployeeUserRegisterFormComponent } from './employee-user-register-form';
import { EndUserRegisterFormComponent } from './end-user-register-form';

/** Where a driver, an employer or an employee makes an account. */
@Component({
  selector: 'user-register',
  imports: [
    EmployeeUserRegisterFormComponent,
    EndUserRegisterFormComponent,
    IonContent,
    PageHeader,
    TranslatePipe,
  ],
  template: `
    <page-header heading="Registrierung" />
    <ion-content>
      @if (wasSignedIn) {
        <p class="nothing">{{ 'Sie sind bereits angemeldet.' | translate }}</p>
      } @else if (registerFormType() === types.EMPLOYEE) {
        <employee-user-register-form />
      } @else {
        <end-user-register-form [isEmployer]="registerFormType() === types.EMPLOYER" />
      }
    </ion-content>
  `,
})
export default class UserRegisterComponent {
  /** Without one it is the form for customers. */
  readonly registerFormType = input<RegisterFormType>();

  private readonly userResource = inject(UserResource);
  private readonly nav = inject(NavService);

  protected readonly types = RegisterFormType;
  protected readonly wasSignedIn = this.userResource.isAuthenticated;

  constructor() {
    if (inject(Modular).isModular) return;
    if (this.wasSignedIn) {
      void this.nav.setPages([
        { page: 'account-container', parameters: {} },
        { page: 'user-edit', parameters: {} },
      ]);
    } else {
      // The remains of an earlier login go; a sign-out would take this page with them.
      this.userResource.clearUserData();
    }
  }
}
