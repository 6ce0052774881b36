/*
 * Supplies the payment window with the URL of the card form and with its texts. The opening, the
 * waiting and the way back are all left to that window, which reads the loader.
 */
import { Component, inject, input } from '@angular/core';
import { Loader } from '@core/loading/loader';
import { PaymentResource } from '@core/payment/payment-resource';
import type { PaymentMethod } from '@models/payment-method';
import { PaymentWindow } from './payment-window';

/** Leads to the page on which a credit card is entered: the app never sees its number. */
@Component({
  selector: 'user-payment-creditcard',
  imports: [PaymentWindow],
  template: `
    <payment-window
      [url]="webUrl"
      openedText="Es wurde ein neues Browserfenster zum hinterlegen der notwendigen Kreditkartendaten geöffnet."
      alternativeText="Alternativ kann die Seite hierüber geöffnet werden:"
      buttonLabel="Kreditkartenformular öffnen"
    />
  `,
})
export default class UserPaymentCreditcardComponent {
  readonly paymentMethod = input<PaymentMethod>();

  private readonly paymentResource = inject(PaymentResource);

  /**
   * The input is read inside the function because it is not set yet when the fields are
   * initialised. Without a method, undefined is passed on to the resource.
   */
  protected readonly webUrl = new Loader(() =>
    this.paymentResource.getCardPageUrl(this.paymentMethod()?.webUrl),
  );
}
