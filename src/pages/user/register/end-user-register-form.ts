/*
 * Takes a driver or an employer from the form to a new account. Loading the agreement sections
 * adds their controls to the form; `register` then validates, has the summary confirmed and sends
 * the data through `NewContract`, whose outcome decides what follows. In the IBAN widget a
 * signed-in customer goes on to `storeBankAccount`, a second request that can fail on its own.
 * From then on the account exists, so only the bank step may be repeated.
 */
import {
  afterNextRender,
  Component,
  computed,
  effect,
  ElementRef,
  EnvironmentInjector,
  inject,
  input,
  signal,
} from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { AddressFormComponent } from '@components/forms/address-form';
import { CheckboxField } from '@components/forms/checkbox-field';
import { ExternalIdFormComponent } from '@components/forms/external-id-form';
import { PersonalDataFormComponent } from '@components/forms/personal-data-form';
import { SubmitButton } from '@components/forms/submit-button';
import { LoadState } from '@components/loading/load-state';
import { ClientResource } from '@core/editions/client-resource';
import { Modular } from '@core/editions/modular';
import { followControl } from '@core/forms/follow-control';
import { revealErrors } from '@core/forms/reveal-errors';
import { Loader } from '@core/loading/loader';
import { action } from '@core/overlays/action';
import { messageOf } from '@core/rest/request-error';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe, Translator } from '@core/texts/translator';
import { AgreementSectionType, OrderRfidMode } from '@models/edition-enums';
import { WidgetMode } from '@models/screen-enums';
import { Usage } from '@models/session-enums';
import { registrationUnconfirmed } from '../registration-resource';
import { tap } from 'rxjs';
import { SepaData } from '../bank/sepa-data';
import { SepaFormComponent } from '../bank/sepa-form';
import { addAgreements, AgreementControlService } from './agreements';
import { toApiUser } from './api-users';
import { AppDynamicFormComponent } from './app-dynamic-form';
import { NewContract } from './new-contract';
import { PhoneFormComponent } from './phone-form';
import { RegisterButton } from './register-button';
import { endUserForm, setEnabled } from './register-forms';
import { review } from './review';
import { summariseCustomer, summariseEmployer, type SummaryGroup } from './summaries';
import { UsageFormComponent } from './usage-form';
import { UserDataRegisterFormComponent } from './user-data-register-form';

const rfidModes: readonly OrderRfidMode[] = [OrderRfidMode.ALWAYS, OrderRfidMode.ON_REGISTRATION];

/** Registers a driver or an employer; in the IBAN widget with their bank account. */
@Component({
  selector: 'end-user-register-form',
  imports: [
    AddressFormComponent,
    AppDynamicFormComponent,
    CheckboxField,
    ClientTextPipe,
    ExternalIdFormComponent,
    LoadState,
    PersonalDataFormComponent,
    PhoneFormComponent,
    ReactiveFormsModule,
    RegisterButton,
    SepaFormComponent,
    SubmitButton,
    TranslatePipe,
    UsageFormComponent,
    UserDataRegisterFormComponent,
  ],
  templateUrl: './end-user-register-form.html',
  providers: [NewContract],
})
export class EndUserRegisterFormComponent {
  /**
   * Changes the request, the summary and the fields shown, so it has to be set to the same value
   * throughout a registration.
   */
  readonly isEmployer = input(false);

  private readonly clientResource = inject(ClientResource);
  private readonly agreementControlService = inject(AgreementControlService);
  private readonly newContract = inject(NewContract);
  /** A refusal can come when the form is gone. */
  private readonly injector = inject(EnvironmentInjector);
  private readonly translator = inject(Translator);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  private readonly data = endUserForm();
  protected readonly controls = this.data.controls;
  /**
   * Exists only in the IBAN widget; its presence is the switch for everything about the bank
   * account below.
   */
  protected readonly sepa = inject(Modular).widget === WidgetMode.REGISTERIBAN ? new SepaData() : undefined;
  /**
   * With the bank form inside, a wrong IBAN stops the registration before an account is made.
   * Spreading undefined adds nothing elsewhere.
   */
  protected readonly registerForm = new FormGroup({
    data: this.data,
    ...(this.sepa && { sepa: this.sepa.form }),
  });
  /**
   * Read once when the component is created. Modes outside `rfidModes` leave the card out of the
   * summary.
   */
  protected readonly offersRfid = rfidModes.includes(this.clientResource.getOrderRfidIsEnabled());
  /** The account has been made, and only its bank account could not be stored. */
  protected readonly lacksBankAccount = signal(false);

  /**
   * `tap` adds the controls before the sections are passed on, since the checkboxes look up their
   * control as soon as they are rendered.
   */
  protected readonly agreementSections = new Loader(
    () =>
      this.agreementControlService
        .getAgreementSections()
        .pipe(tap((sections) => addAgreements(this.controls.agreements, sections))),
    { failure: text('Das Formular konnte nicht vollständig geladen werden.') },
  );

  protected readonly isBusiness = followControl(
    () => this.controls.usage,
    ({ value }) => value === Usage.Business,
  );
  /** Both numbers are sent: one that is wrong when the usage changes stays in sight. */
  protected readonly showsBothPhones = computed(
    () => this.isEmployer() || this.controls[this.isBusiness() ? 'phoneHome' : 'phoneBusiness'].invalid,
  );

  constructor() {
    // Runs again whenever the input or the usage changes, so the company field is enabled for
    // employers and business customers only.
    effect(() =>
      setEnabled(this.controls.personalData.controls.company, this.isEmployer() || this.isBusiness()),
    );
  }

  readonly register = action({
    form: () => this.registerForm,
    confirm: review(
      () => this.registerForm,
      () => this.summarise(),
    ),
    // Only the `data` group is sent here; the bank account is not part of this request.
    // `getRawValue` includes disabled controls as well.
    send: () => this.newContract.create(toApiUser(this.data.getRawValue(), this.isEmployer())),
    success: (outcome) => this.newContract.noticeOf(outcome),
    apply: (outcome) => {
      // The card is ordered only when signed in. `void` means that nobody waits for it, so the
      // next step starts at once.
      if (outcome === 'signedIn' && this.controls.orderRfid.value) void this.newContract.orderRfid();
    },
    // Storing the bank account is tried only after signing in. With any other outcome the
    // registration ends through `finish`, even in the widget.
    done: (outcome) =>
      this.sepa && outcome === 'signedIn' ? this.storeBankAccount() : this.newContract.finish(outcome),
    // `explain` goes first because it knows the refusals that have a cause the user can act on;
    // the general text covers the rest.
    failure: (error) =>
      this.explain(error) ??
      text('Die Registrierung ist fehlgeschlagen, bitte versuchen Sie es später erneut.'),
    // An unclear result may still carry one of the known messages, and then the reason is certain
    // enough to name.
    unconfirmed: (error) => this.explain(error) ?? registrationUnconfirmed,
  });

  protected readonly storeBankAccount = action({
    // Whoever got back to the form would register again.
    form: () => this.sepa!.form,
    // The assertions on `sepa` hold because `register` starts this action only when it is set.
    send: () => this.sepa!.save(),
    done: () => this.newContract.showResult(),
    failure: (error) => {
      // Set before the message is returned, so the page can offer the bank step alone instead of
      // the whole registration.
      this.lacksBankAccount.set(true);
      return this.sepa!.explain(error);
    },
    // Whether the account was stored is unknown here, and it is treated like a failure; `void`
    // makes the callback return no text.
    unconfirmed: () => void this.lacksBankAccount.set(true),
  });

  private summarise(): SummaryGroup[] {
    const data = this.data.getRawValue();
    // An employer's summary takes neither advertising nor the RFID card.
    if (this.isEmployer()) return summariseEmployer(data);
    // Advertising is left out where employee login is enabled, and also while the sections have
    // not been loaded. If several sections have this type, the last one counts.
    const advertising = this.clientResource.getEmployeeLoginIsEnabled()
      ? undefined
      : this.agreementSections.value()?.findLast(({ type }) => type === AgreementSectionType.ADVERTISEMENT);
    return summariseCustomer(data, advertising, this.offersRfid);
  }

  /** These refusals have no error code, and come with any HTTP status. */
  private explain(error: unknown): string | undefined {
    const { firstname, surname } = this.controls.personalData.getRawValue();
    // The cases are the server's own wording and must match it to the letter; translating or
    // tidying them would turn both into the general failure text.
    switch (messageOf(error)) {
      case 'Die Kundennummer ist bereits vorhanden.':
        return this.translator.translate(text('Account existiert'), { username: `${firstname} ${surname}` });
      case 'An authority with this username already exists!':
        // `setErrors` marks the field without a validator, so the mark lasts until the next
        // validation, for instance when the user edits the name.
        this.controls.userData.controls.usernames.controls.username.setErrors({ emailTaken: true });
        // The field is found by its class, which follows with the next rendering.
        afterNextRender(() => revealErrors(this.registerForm, this.host), { injector: this.injector });
        return text('Die Registrierung ist fehlgeschlagen.');
      default:
        return undefined;
    }
  }
}
