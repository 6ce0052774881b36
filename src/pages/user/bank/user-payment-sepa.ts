/*
 * Loads the stored account, fills a SepaData form with it and saves what the user changes. The
 * form appears once the loader has a value. Submitting first compares the entry with the stored
 * account and saves only where there is something to store. After success the page leads back,
 * while a failure goes through SepaData, which can mark the IBAN field.
 */
import { Component, inject } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { SubmitButton } from '@components/forms/submit-button';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { fillForm } from '@core/forms/fill-form';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Utilities } from '@core/overlays/utilities';
import { PaymentResource } from '@core/payment/payment-resource';
import { UserResource } from '@core/session/user-resource';
import { text } from '@core/texts/translator';
import { IonContent } from '@ionic/angular/ion-content';
import { SepaData } from './sepa-data';
import { SepaFormComponent } from './sepa-form';

/** Adds or changes the account for direct debits or, for an employee, the one for reimbursements. */
@Component({
  selector: 'user-payment-sepa',
  imports: [IonContent, LoadState, PageHeader, ReactiveFormsModule, SepaFormComponent, SubmitButton],
  template: `
    <page-header [heading]="isEmployee ? 'Vergütungskonto' : 'Zahlungsmittel'" />
    <ion-content>
      <load-state [of]="stored" />
      @if (stored.value() !== undefined) {
        <form class="page-form" [formGroup]="sepa.form" (ngSubmit)="submit()">
          <sepa-form [data]="sepa" [asksDate]="true" />
          <submit-button
            [label]="isEmployee ? 'Vergütungskonto hinzufügen' : 'Zahlungsmittel hinzufügen'"
            [form]="sepa.form"
          />
        </form>
      }
    </ion-content>
  `,
})
export default class UserPaymentSepaComponent {
  private readonly nav = inject(NavService);
  private readonly paymentResource = inject(PaymentResource);
  private readonly utilities = inject(Utilities);

  protected readonly isEmployee = inject(UserResource).isEmployee();
  /**
   * Has to be created while the component is constructed, because SepaData calls inject and
   * takeUntilDestroyed.
   */
  protected readonly sepa = new SepaData();
  protected readonly stored = new Loader(() => this.paymentResource.getBankData());

  private readonly save = action({
    mayRepeat: true,
    form: () => this.sepa.form,
    send: () => this.sepa.save(),
    success: text('Ihre Kontodaten wurden erfolgreich hinterlegt.'),
    done: () => this.goOn(),
    // This relies on save having run before: it notes the IBAN it sends, and explain marks the
    // field only if that same IBAN still stands there.
    failure: (error) => this.sepa.explain(error),
  });

  constructor() {
    // In demo mode the IBAN is left out, because SepaData has already entered its example, which a
    // stored one would overwrite. The defaults turn missing values into empty strings.
    fillForm(this.sepa.form, this.stored, ({ accountHolder = '', iban = '' }) => ({
      accountHolder,
      ...(!this.sepa.isDemo && { iban }),
    }));
    if (this.isEmployee) this.sepa.form.controls.activeFrom.addValidators(Validators.required);
  }

  protected async submit(): Promise<void> {
    const stored = this.stored.value();
    const { iban, accountHolder } = this.sepa.form.getRawValue();
    // Holder and IBAN must both match. If nothing is stored, the comparison with undefined fails
    // and the entry is saved.
    const isSame = stored?.iban === iban && stored.accountHolder === accountHolder;
    // After an attempt to save another, nobody knows which one is stored.
    if (!isSame || this.stored.precedesChange()) return this.save();
    this.utilities.displayOutcome(text('Zahlungsdaten wurden nicht verändert, weil sie identisch sind.'));
  }

  private async goOn(): Promise<void> {
    // Without a page to go back to, pop would have no target, so the payment overview becomes the
    // new root.
    await (this.nav.canGoBack() ? this.nav.pop() : this.nav.setRoot('user-payment-overview'));
  }
}
