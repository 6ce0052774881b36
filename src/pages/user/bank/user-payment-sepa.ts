import { Component, inject, input, type OnInit } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { SubmitButton } from '@components/forms/submit-button';
import { PageHeader } from '@components/page-header';
import { NavService } from '@core/navigation/nav-service';
import { pageIsShown } from '@core/navigation/page-visits';
import { action } from '@core/overlays/action';
import { Utilities } from '@core/overlays/utilities';
import { UserResource } from '@core/session/user-resource';
import { text } from '@core/texts/translator';
import { IonContent } from '@ionic/angular/ion-content';
import type { PaymentMethod } from '@models/payment-method';
import { SepaData } from './sepa-data';
import { SepaFormComponent } from './sepa-form';

/** Adds or changes the account for direct debits or, for an employee, the one for reimbursements. */
@Component({
  selector: 'user-payment-sepa',
  imports: [IonContent, PageHeader, ReactiveFormsModule, SepaFormComponent, SubmitButton],
  template: `
    <page-header [heading]="isEmployee ? 'Vergütungskonto' : 'Zahlungsmittel'" />
    <ion-content>
      <form class="page-form" [formGroup]="sepa.form" (ngSubmit)="submit()">
        <sepa-form [data]="sepa" [asksDate]="isEmployee || !!paymentMethod()" />
        <submit-button
          [label]="isEmployee ? 'Vergütungskonto hinzufügen' : 'Zahlungsmittel hinzufügen'"
          [form]="sepa.form"
        />
      </form>
    </ion-content>
  `,
})
export default class UserPaymentSepaComponent implements OnInit {
  readonly paymentMethod = input<PaymentMethod>();

  private readonly isShown = pageIsShown();
  private readonly nav = inject(NavService);
  private readonly utilities = inject(Utilities);

  protected readonly isEmployee = inject(UserResource).isEmployee();
  protected readonly sepa = new SepaData();

  private readonly save = action({
    form: () => this.sepa.form,
    send: () => this.sepa.save(),
    success: text('Ihre Kontodaten wurden erfolgreich hinterlegt.'),
    done: () => this.goOn(),
    failure: (error) => this.sepa.explain(error),
  });

  ngOnInit(): void {
    const { controls } = this.sepa.form;
    const { accountHolder = '', iban = '' } = this.paymentMethod()?.data ?? {};
    controls.accountHolder.setValue(accountHolder);
    if (!this.sepa.isDemo) controls.iban.setValue(iban);
    if (this.isEmployee) controls.activeFrom.addValidators(Validators.required);
  }

  protected async submit(): Promise<void> {
    const stored = this.paymentMethod()?.data;
    const { iban, accountHolder } = this.sepa.form.getRawValue();
    if (stored?.iban !== iban || stored.accountHolder !== accountHolder) return this.save();
    this.utilities.displayOutcome(text('Zahlungsdaten wurden nicht verändert, weil sie identisch sind.'));
  }

  private async goOn(): Promise<void> {
    const { accountHolder, iban } = this.sepa.form.getRawValue();
    // Whoever comes back before the overview has loaded the new account finds it here.
    Object.assign(this.paymentMethod()?.data ?? {}, { accountHolder, iban });
    if (!this.isShown()) return;
    await (this.nav.canGoBack() ? this.nav.pop() : this.nav.setRoot('user-payment-overview'));
  }
}
