/*
 * Picks what a visitor to the registration sees from three things: the edition, the chosen form
 * type and whether somebody is signed in. The partner app shows its wizard in place of the whole
 * page once a type is chosen; otherwise the type selects the employee form or the end user form,
 * and without a type a button leads to choose(). On start, editions that are not modular skip the
 * waiting state: they redirect a signed-in user or ask for the type at once.
 */
import { Component, inject, input, linkedSignal, type OnInit, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { Modular } from '@core/editions/modular';
import { NavService } from '@core/navigation/nav-service';
import { UserResource } from '@core/session/user-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { RegisterFormType } from '@models/session-enums';
import { EmployeeUserRegisterFormComponent } from './employee-user-register-form';
import { EndUserRegisterFormComponent } from './end-user-register-form';
import { LocationPartnerRegisterComponent } from './location-partner-register';
import { RegistrationEntry } from './registration-entry';

/** Where people make an account, by the form or the wizard that the edition has for them. */
@Component({
  selector: 'user-register',
  imports: [
    ClientTextPipe,
    EmployeeUserRegisterFormComponent,
    EndUserRegisterFormComponent,
    IonButton,
    IonContent,
    LocationPartnerRegisterComponent,
    PageHeader,
    TranslatePipe,
  ],
  template: `
    @if (isPartnerApp && formType() !== undefined && !isSignedIn()) {
      <location-partner-register />
    } @else {
      <page-header heading="Registrierung" />
      <ion-content>
        @if (isSignedIn()) {
          <p class="nothing">{{ 'Sie sind bereits angemeldet.' | translate }}</p>
        } @else {
          @switch (formType()) {
            @case (undefined) {
              <div class="nothing">
                <p>{{ 'Sie haben noch keinen Zugang?' | translate }}</p>
                <ion-button (click)="choose()">{{ 'Registrieren' | clientText | translate }}</ion-button>
              </div>
            }
            @case (types.EMPLOYEE) {
              <employee-user-register-form />
            }
            @default {
              <end-user-register-form [isEmployer]="formType() === types.EMPLOYER" />
            }
          }
        }
      </ion-content>
    }
  `,
})
export default class UserRegisterComponent implements OnInit {
  /** What the user has chosen already. A link names none. */
  readonly registerFormType = input<RegisterFormType>();

  private readonly entry = inject(RegistrationEntry);
  private readonly isModular = inject(Modular).isModular;
  private readonly nav = inject(NavService);
  private readonly userResource = inject(UserResource);

  protected readonly isPartnerApp = inject(ClientResource).isPartnerApp();
  protected readonly types = RegisterFormType;
  /**
   * Starts with the state at creation and is only ever raised to true here, by the userLogin
   * subscription.
   */
  protected readonly isSignedIn = signal(this.userResource.isAuthenticated);
  /**
   * A type passed in wins over the one that the entry holds. It is writable, so that choose() can
   * replace the value until the input changes. With ?? only null and undefined fall through, so an
   * enum value of 0 would still count.
   */
  protected readonly formType = linkedSignal(() => this.registerFormType() ?? this.entry.formType);
  /**
   * Undefined while the end user form is not on screen; a login then counts as an ordinary one and
   * switches the page to its signed-in message.
   */
  private readonly form = viewChild(EndUserRegisterFormComponent);

  constructor() {
    this.userResource.userLogin.pipe(takeUntilDestroyed()).subscribe(() => {
      // A registration signs in, too, and leads on from its form.
      if (!this.form()?.register.isRunning()) this.isSignedIn.set(true);
    });
  }

  /**
   * Runs here and not in the constructor because the input has its value only now.
   */
  ngOnInit(): void {
    if (this.isModular) return;
    if (this.isSignedIn()) {
      return void this.nav.setPages([
        { page: 'account-container', parameters: {} },
        { page: 'user-edit', parameters: {} },
      ]);
    }
    // Not awaited: the page shows its button while the choice is open.
    if (this.formType() === undefined) void this.choose();
  }

  /**
   * The choice can come back undefined; the page then shows the button again, and the user can
   * retry.
   */
  protected async choose(): Promise<void> {
    this.formType.set(await this.entry.choose());
  }
}
