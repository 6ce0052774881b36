import { Component, computed, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { isWebUrl } from '@core/platform/outside-browser';
import type { PaymentMethod } from '@models/payment-method';
import { PaymentWindow } from './payment-window';

/** Leads to the page on which a credit card is entered: the app never sees its number. */
@Component({
  selector: 'user-payment-creditcard',
  imports: [IonContent, PageHeader, PaymentWindow],
  template: `
    <page-header heading="Zahlungsmittel" />
    <ion-content>
      <payment-window
        [url]="webUrl()"
        openedText="Es wurde ein neues Browserfenster zum hinterlegen der notwendigen Kreditkartendaten geöffnet."
        alternativeText="Alternativ kann die Seite hierüber geöffnet werden:"
        buttonLabel="Kreditkartenformular öffnen"
      />
    </ion-content>
  `,
})
export default class UserPaymentCreditcardComponent {
  readonly paymentMethod = input<PaymentMethod>();
  readonly token = input<string>();

  /** Holds the login, as the card page demands: never log or store it. */
  protected readonly webUrl = computed(() => {
    const url = this.paymentMethod()?.webUrl;
    return isWebUrl(url) && this.token() ? `${url}?token=${this.token()}` : undefined;
  });
}
