import { inject, signal, untracked } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import {
  type AsyncValidatorFn,
  type FormControl,
  NonNullableFormBuilder,
  type ValidatorFn,
  Validators,
} from '@angular/forms';
import { ClientResource } from '@core/editions/client-resource';
import { FormValidators } from '@core/forms/form-validators';
import { showErrors } from '@core/forms/reveal-errors';
import { PaymentResource } from '@core/payment/payment-resource';
import { isLost, reasonOf } from '@core/rest/request-error';
import { text } from '@core/texts/translator';
import { dayInYears, toDay } from '@models/server-values';
import { distinctUntilChanged, merge, NEVER, type Observable, of, Subject, takeUntil } from 'rxjs';
import { ServerCheck } from '../server-check';

/** The example of the IBAN registry. */
const demoIban = 'DE89370400440532013000';

const maxIbanLength = 32;
const ibanRules = [Validators.required, Validators.minLength(16), Validators.maxLength(maxIbanLength)];

/** A bank account while it is entered: the server checks the IBAN and completes BIC and bank. A field of a component. */
export class SepaData {
  private readonly paymentResource = inject(PaymentResource);
  private readonly verdictChanged = new Subject<void>();
  private hasOfferedRepeat = false;
  private savedIban?: string;

  readonly isDemo = inject(ClientResource).getDemoIsActivated();
  /** In demo mode BIC and bank are given, unless the server could not name them. */
  readonly isBankFixed = signal(this.isDemo);
  readonly minDate = toDay();
  readonly maxDate = dayInYears(5);

  readonly check: ServerCheck = new ServerCheck(
    (iban) => this.paymentResource.validateIBAN(iban),
    (verdict) => this.complete(verdict === 'accepted'),
  );

  private readonly isNotRefused: ValidatorFn = () => {
    const verdict = untracked(this.check.verdict);
    return verdict === 'refused' ? { invalidIban: true } : verdict === 'failed' ? { unchecked: true } : null;
  };

  /** Keeps the field pending, also when it is shown and so validated anew. Each verdict validates it again. */
  private readonly isDecided: AsyncValidatorFn = () =>
    untracked(this.check.verdict) === 'pending' ? NEVER : of(null);

  readonly form = inject(NonNullableFormBuilder).group({
    accountHolder: ['', Validators.required],
    iban: ['', [...ibanRules, this.isNotRefused], this.isDecided],
    bic: ['', [Validators.required, FormValidators.bicValidator]],
    bankname: ['', Validators.required],
    activeFrom: ['', FormValidators.dayBetween(this.minDate, this.maxDate)],
  });

  constructor() {
    const { iban } = this.form.controls;
    iban.valueChanges.pipe(distinctUntilChanged(), takeUntilDestroyed()).subscribe((value) => {
      // In groups of four, as banks print it, a French or Italian IBAN is longer than the server takes.
      if (value.length > maxIbanLength && /\s/.test(value)) iban.setValue(value.replace(/\s/g, ''));
      else this.check.start(ibanRules.some((rule) => rule(iban)) ? undefined : value);
    });
    if (this.isDemo) iban.setValue(demoIban);
  }

  /** Stores the account for the signed-in user. */
  save() {
    const { activeFrom, ...account } = this.form.getRawValue();
    this.savedIban = account.iban;
    return this.paymentResource.changeBankData({ ...account, activeFrom: activeFrom || null });
  }

  /** Marks the IBAN if that is why saving has failed and it still stands there, and returns what to tell the user. */
  explain(error: unknown): string {
    const { errorCode, messageLocalized } = reasonOf(error);
    const { iban } = this.form.controls;
    if (errorCode === 'error_invalid_iban' && iban.value === this.savedIban) {
      this.check.decide('refused');
      showErrors(iban);
    }
    return messageLocalized || text('Leider gab es einen Fehler beim Speichern der Kontodaten.');
  }

  private complete(isAccepted: boolean): void {
    const { iban, bic, bankname } = this.form.controls;
    this.verdictChanged.next();
    iban.updateValueAndValidity();
    if (!isAccepted) {
      bic.reset();
      bankname.reset();
      return;
    }
    this.fill(bic, this.paymentResource.getBICFromIBAN(iban.value));
    this.fill(bankname, this.paymentResource.getBankNameFromIBAN(iban.value));
  }

  /** Unless somebody has typed it by then. */
  private fill(control: FormControl<string>, lookup: Observable<string>): void {
    if (control.value) return;
    control.markAsPending();
    lookup.pipe(takeUntil(merge(this.verdictChanged, control.valueChanges))).subscribe({
      next: (value) => control.setValue(value),
      error: (error) => {
        control.updateValueAndValidity();
        // Few people know their BIC: the check that offers to be repeated may bring it, but must not keep anybody out.
        if (isLost(error) && !this.hasOfferedRepeat) {
          this.hasOfferedRepeat = true;
          return this.check.decide('failed');
        }
        // The field then asks for what the user must type.
        this.isBankFixed.set(false);
        showErrors(control);
      },
    });
  }
}
