/*
 * Shows one group of the partner wizard's form and leads from it to the next. The same wizard
 * object travels from page to page through the navigation data, so the entries of all steps gather
 * in one form, while validity is judged step by step. Going on waits for running checks, stops at
 * errors and otherwise pushes the following step. On the last step it starts the registration
 * action instead, which asks for consent, shows the summary and then sends the whole form.
 */
import { Component, computed, ElementRef, inject, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { AddressFormComponent } from '@components/forms/address-form';
import { CheckboxField } from '@components/forms/checkbox-field';
import { PersonalDataFormComponent } from '@components/forms/personal-data-form';
import { SubmitButton } from '@components/forms/submit-button';
import { TextField } from '@components/forms/text-field';
import { LoadState } from '@components/loading/load-state';
import { WizardHeader } from '@components/wizard-header';
import { ClientResource } from '@core/editions/client-resource';
import { checksOf } from '@core/forms/checks-of';
import { followControl } from '@core/forms/follow-control';
import { revealErrors } from '@core/forms/reveal-errors';
import { NavService } from '@core/navigation/nav-service';
import { UserPlace } from '@core/navigation/user-place';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { reasonOf } from '@core/rest/request-error';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe, Translator } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { SepaFormComponent } from '../bank/sepa-form';
import { RegistrationResource, registrationUnconfirmed } from '../registration-resource';
import { toApiPartner } from './api-users';
import { AppDynamicFormComponent } from './app-dynamic-form';
import type { PartnerWizard } from './partner-wizard';
import { PhoneFormComponent } from './phone-form';
import { review } from './review';
import { summarisePartner } from './summaries';
import { UsageFormComponent } from './usage-form';
import { UserDataRegisterFormComponent } from './user-data-register-form';

/** One step of a site partner's registration; the last one sends it. */
@Component({
  selector: 'form-step',
  imports: [
    AddressFormComponent,
    AppDynamicFormComponent,
    CheckboxField,
    ClientTextPipe,
    IonButton,
    IonContent,
    IonFooter,
    LoadState,
    PersonalDataFormComponent,
    PhoneFormComponent,
    ReactiveFormsModule,
    SepaFormComponent,
    SubmitButton,
    TextField,
    TranslatePipe,
    UsageFormComponent,
    UserDataRegisterFormComponent,
    WizardHeader,
  ],
  templateUrl: './form-step.html',
  styleUrl: './form-step.css',
})
export default class FormStepComponent {
  readonly wizard = input.required<PartnerWizard>();
  /** Counted from 1. */
  readonly step = input.required<number>();

  protected readonly nav = inject(NavService);
  protected readonly overlays = inject(Overlays);
  private readonly clientResource = inject(ClientResource);
  private readonly place = inject(UserPlace);
  private readonly registrationResource = inject(RegistrationResource);
  private readonly translator = inject(Translator);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  /**
   * The step counts from 1 and the array from 0, so step 2 reads steps[1], the company data. A
   * step outside 1 to steps.length would give undefined, and the code that reads the form does not
   * guard against that.
   */
  protected readonly form = computed(() => this.wizard().steps[this.step() - 1]);
  protected readonly isLast = computed(() => this.step() === this.wizard().steps.length);
  /**
   * Angular does not count a pending form as invalid, so this stays false while only an
   * asynchronous check is open.
   */
  protected readonly hasErrors = followControl(this.form, ({ invalid }) => invalid);

  /**
   * Validity is judged on this step's group alone, but the summary covers the whole wizard. The
   * function `review` calls inject, so it has to run here, while the component is being created,
   * and after `form` has been set.
   */
  private readonly review = review(this.form, () => summarisePartner(this.wizard().form.getRawValue()));

  private readonly register = action({
    form: () => this.form(),
    // The order matters: if the notice is declined, the summary does not open and the result is
    // false.
    confirm: async () => (await this.confirmNotice()) && this.review(),
    // The raw value also carries the disabled controls, such as the company data of a private
    // partner, so toApiPartner receives these too.
    send: () =>
      this.registrationResource.registerLPP(
        toApiPartner(this.wizard().form.getRawValue(), this.clientResource.getDeleteVatSpaces()),
      ),
    success: text('Sie erhalten zur Bestätigung Ihrer Registrierung eine E-Mail.'),
    // No way back leads to a form that has been sent.
    done: () => this.nav.replace(['form-step', 'user-register'], 'form-step-07'),
    failure: (error) => reasonOf(error).messageLocalized,
    unconfirmed: registrationUnconfirmed,
  });

  /**
   * The last step leaves before the checks below, since the action has its own form and
   * confirmation. The other steps have to pass them before the next page opens.
   */
  protected async goOn(): Promise<void> {
    if (this.isLast()) return this.register();
    // Taken before the first await, so that it can tell afterwards whether the user has stayed on
    // this page.
    const isThere = this.place.watch();
    // A pending form is neither valid nor invalid, so without the wait an unchecked step would
    // slip past the test for `invalid`. It is a loop because an entry changed meanwhile can start
    // another check.
    while (isThere() && this.form().pending) await this.overlays.whileLoading(() => checksOf(this.form()));
    // Whoever left during the wait must not have the next step pushed on top of another page.
    if (!isThere()) return;
    if (this.form().invalid) return revealErrors(this.form(), this.host);
    // The number cannot run past the end, as the last step has returned above: with six steps,
    // step 5 opens step 6 and step 6 registers.
    return this.nav.push('form-step', { wizard: this.wizard(), step: this.step() + 1 });
  }

  /** In two editions the registration binds nobody yet, and says so. */
  private async confirmNotice(): Promise<boolean> {
    // True stands for consent here, so editions without the notice go straight to the summary.
    if (!this.clientResource.isKorvelinBrivo()) return true;
    return this.overlays.ask({
      title: text('Registrierung'),
      message: this.translator.translate(
        text(
          'Mit der Registrierung entstehen keine vertraglichen Verpflichtungen zwischen Ihnen - als Standortpartner - und der {{company}}. Verbindliche Verträge können erst bei Registrierung von Ladestationen abgeschlossen werden.',
        ),
        { company: this.clientResource.activeClient?.sepaCompany },
      ),
      confirm: text('Ok'),
    });
  }
}
