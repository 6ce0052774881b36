import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { Loader } from '@core/loading/loader';
import { PaymentResource } from '@core/payment/payment-resource';
import type { PaymentMethod } from '@models/payment-method';
import { PaymentWindow } from './payment-window';

/** Leads to the page on which a credit card is entered: the app never sees its number. */
@Component({
  selector: 'user-payment-creditcard',
  imports: [IonContent, PageHeader, PaymentWindow],
  template: `
    <page-header heading="Zahlungsmittel" />
    <ion-content>
      @if (webUrl.value() !== undefined) {
        <payment-window
          [url]="webUrl.value()"
          openedText="Es wurde ein neues Browserfenster zum hinterlegen der notwendigen Kreditkartendaten geöffnet."
          alternativeText="Alternativ kann die Seite hierüber geöffnet werden:"
          buttonLabel="Kreditkartenformular öffnen"
        />
      }
    </ion-content>
  `,
})
export default class UserPaymentCreditcardComponent {
  readonly paymentMethod = input<PaymentMethod>();

  private readonly paymentResource = inject(PaymentResource);

  protected readonly webUrl = new Loader(() =>
    this.paymentResource.getCardPageUrl(this.paymentMethod()?.webUrl),
  );
}
