/*
 * One form for two roles, told apart by isEmployee: an employee enters an own rate and its first
 * day, an employer enters the limit. The loader fetches what holds now, and its value prefills the
 * form, caps the input and supplies the texts about the limit. Submitting goes through saveOwnRate
 * or saveLimit, which both return to the root page.
 */
import { formatDate, formatNumber } from '@angular/common';
import { Component, computed, inject, LOCALE_ID } from '@angular/core';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { catchError, of, takeLast, throwError } from 'rxjs';
import { DateField } from '@components/forms/date-field';
import { SubmitButton } from '@components/forms/submit-button';
import { TextField } from '@components/forms/text-field';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { fillForm } from '@core/forms/fill-form';
import { FormValidators } from '@core/forms/form-validators';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { PlatformService } from '@core/platform/platform-service';
import { UserResource } from '@core/session/user-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe, Translator } from '@core/texts/translator';
import { toDate, toDay } from '@models/server-values';
import { FloatingButton } from '@components/floating-button';
import { type CurrentRate, ReimbursementsResource } from './reimbursements-resource';

/** An employee sets the own rate from a day on; an employer sets the limit for all. */
@Component({
  selector: 'create-reimbursement-controller',
  imports: [
    ClientTextPipe,
    DateField,
    FloatingButton,
    IonContent,
    LoadState,
    PageHeader,
    ReactiveFormsModule,
    SubmitButton,
    TextField,
    TranslatePipe,
  ],
  templateUrl: './create-reimbursement-controller.html',
})
export default class CreateReimbursementControllerComponent {
  private readonly resource = inject(ReimbursementsResource);
  private readonly userResource = inject(UserResource);
  private readonly nav = inject(NavService);
  private readonly translator = inject(Translator);
  private readonly locale = inject(LOCALE_ID);
  private readonly overlays = inject(Overlays);

  protected readonly isDevice = inject(PlatformService).isDevice;
  /**
   * This and minDate have to stay above the form, whose date validators read both while the fields
   * are being initialised.
   */
  protected readonly isEmployee = this.resource.isEmployee();
  protected readonly minDate = toDay();
  /**
   * takeLast(1) waits until the query completes, so an earlier emission can't fill the form. If
   * the query fails after emitting, the error is passed on instead of that value: an employee sees
   * the failure, an employer gets an empty field.
   */
  protected readonly rate = new Loader<CurrentRate>(() =>
    this.resource.getCurrentRate().pipe(
      // A form begins with what holds now.
      takeLast(1),
      // An employee's form would show an unknown limit as none. An employer can set one without knowing the last.
      catchError((error: Error) =>
        this.isEmployee ? throwError(() => error) : of({ reimbursementValue: null }),
      ),
    ),
  );
  /** As the texts about it want it; nothing without a limit. */
  protected readonly limit = computed(() => {
    const max = this.rate.value()?.maxReimbursementValue;
    // A limit of 0 is a number and is still shown; a rate not yet loaded and a missing limit both
    // give undefined. In a German locale 1200 becomes "1.200".
    return typeof max === 'number' ? { reimbursementValue: formatNumber(max, this.locale) } : undefined;
  });

  /**
   * An employer's date control has no validators, so the date left empty does not make that form
   * invalid.
   */
  protected readonly form = inject(NonNullableFormBuilder).group({
    reimbursementValue: ['', [Validators.required, FormValidators.wholeNumberValidator]],
    date: ['', this.isEmployee ? [Validators.required, FormValidators.dayBetween(this.minDate)] : []],
  });

  protected readonly saveOwnRate = action({
    form: () => this.form,
    send: async () => {
      // The entry is read once, before the request, and returned after it. The success message
      // then names what was sent, even if the form has changed meanwhile.
      const entered = this.form.getRawValue();
      await this.resource.postEmployeeReimbursement(entered.reimbursementValue, entered.date);
      return entered;
    },
    success: ({ reimbursementValue, date }) =>
      this.translator.translate(
        text('{{reimbursementValue}} ct/kWh wird am {{displayFormat}} als neuer Erstattungswert geändert.'),
        { reimbursementValue, displayFormat: formatDate(toDate(date)!, 'dd.MM.yyyy', this.locale) },
      ),
    failure: text('Die Anfrage konnte nicht verarbeitet werden. Fehlerhafte angaben.'),
    done: () => this.nav.popToRoot(),
  });

  protected readonly saveLimit = action({
    mayRepeat: true,
    form: () => this.form,
    send: async () => {
      // The control holds text, but the limit is posted as a number. It is read before the first
      // await, so later typing can't change it.
      const reimbursementValue = Number(this.form.getRawValue().reimbursementValue);
      // The limit is posted under the contract's id. If the contract can't be had, this throws and
      // nothing is posted.
      const { id } = await this.userResource.getKnownContract();
      await this.resource.postMaxReimbursementValue(id, reimbursementValue);
    },
    success: text('Maximaler Erstattungswert wurde gesetzt.'),
    failure: text('Es ist ein Fehler aufgetreten.'),
    done: () => this.nav.popToRoot(),
  });

  constructor() {
    // The cap is added before the values are returned, because addValidators does not check the
    // control again by itself. With a limit of 30, 30 passes and 31 fails. A limit of 0 becomes
    // -1, so that even an entry of 0 is refused.
    fillForm(this.form, this.rate, ({ reimbursementValue, maxReimbursementValue: max }) => {
      // With a limit of 0 the employer allows no own rate at all.
      if (typeof max === 'number')
        this.form.controls.reimbursementValue.addValidators(Validators.max(max || -1));
      // An unknown rate becomes an empty field, not the word "null", while a rate of 0 is kept as
      // "0".
      return { reimbursementValue: String(reimbursementValue ?? '') };
    });
  }

  protected async showReimbursementHistory(): Promise<void> {
    // Undefined if the rate has not loaded or carries no default; the history is opened all the
    // same.
    const defaultReimbursementValue = this.rate.value()?.defaultReimbursementValue;
    await this.overlays.openModal('reimbursement-history', { defaultReimbursementValue });
  }
}
