import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { Loader } from '@core/loading/loader';
import { PaymentResource } from '@core/payment/payment-resource';
import type { PaymentMethod } from '@models/payment-method';
import { PaymentWindow } from './payment-window';

/** Leads to a provider's page with further ways to pay, whose URL the server hands out. */
@Component({
  selector: 'user-payment-datatrans',
  imports: [IonContent, LoadState, PageHeader, PaymentWindow],
  template: `
    <page-header heading="Zahlungsmittel" />
    <ion-content>
      <load-state [of]="webUrl" />
      @if (webUrl.value() !== undefined) {
        <payment-window
          [url]="webUrl.value()"
          openedText="Es wurde ein neues Browserfenster zum hinterlegen der notwendigen Zahlungsdaten geöffnet."
          alternativeText="Alternativ kann diese Seite hierüber geöffnet werden:"
          buttonLabel="Zahlungsanbieter öffnen"
        />
      }
    </ion-content>
  `,
})
export default class UserPaymentDatatransComponent {
  readonly paymentMethod = input<PaymentMethod>();

  private readonly paymentResource = inject(PaymentResource);

  protected readonly webUrl = new Loader(async () => {
    const url = this.paymentMethod()?.webUrl;
    return url ? this.paymentResource.getDatatransRedirectUrl(url) : '';
  });
}
