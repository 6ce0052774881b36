import { Component, inject } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { SubmitButton } from '@components/forms/submit-button';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Utilities } from '@core/overlays/utilities';
import { PaymentResource } from '@core/payment/payment-resource';
import { UserResource } from '@core/session/user-resource';
import { text } from '@core/texts/translator';
import { IonContent } from '@ionic/angular/ion-content';
import type { PaymentMethod } from '@models/payment-method';
import { tap } from 'rxjs';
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
  protected readonly sepa = new SepaData();
  protected readonly stored = new Loader(() =>
    this.paymentResource.getBankData().pipe(tap((account) => this.fill(account))),
  );

  private readonly save = action({
    form: () => this.sepa.form,
    send: () => this.sepa.save(),
    success: text('Ihre Kontodaten wurden erfolgreich hinterlegt.'),
    done: () => this.goOn(),
    failure: (error) => this.sepa.explain(error),
  });

  constructor() {
    if (this.isEmployee) this.sepa.form.controls.activeFrom.addValidators(Validators.required);
  }

  protected async submit(): Promise<void> {
    const stored = this.stored.value();
    const { iban, accountHolder } = this.sepa.form.getRawValue();
    if (stored?.iban !== iban || stored.accountHolder !== accountHolder) return this.save();
    this.utilities.displayOutcome(text('Zahlungsdaten wurden nicht verändert, weil sie identisch sind.'));
  }

  private fill(account: PaymentMethod['data']): void {
    const { accountHolder, iban } = this.sepa.form.controls;
    accountHolder.setValue(account?.accountHolder ?? '');
    if (!this.sepa.isDemo) iban.setValue(account?.iban ?? '');
  }

  private async goOn(): Promise<void> {
    await (this.nav.canGoBack() ? this.nav.pop() : this.nav.setRoot('user-payment-overview'));
  }
}
