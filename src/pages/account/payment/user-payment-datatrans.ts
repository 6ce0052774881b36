/*
 * Supplies the payment window with a redirect URL, which is requested by means of the URL that the
 * payment method carries. The window then does the opening and the way back.
 */
import { Component, inject, input } from '@angular/core';
import { Loader } from '@core/loading/loader';
import { PaymentResource } from '@core/payment/payment-resource';
import type { PaymentMethod } from '@models/payment-method';
import { PaymentWindow } from './payment-window';

/** Leads to a provider's page with further ways to pay, whose URL the server hands out. */
@Component({
  selector: 'user-payment-datatrans',
  imports: [PaymentWindow],
  template: `
    <payment-window
      [url]="webUrl"
      openedText="Es wurde ein neues Browserfenster zum hinterlegen der notwendigen Zahlungsdaten geöffnet."
      alternativeText="Alternativ kann diese Seite hierüber geöffnet werden:"
      buttonLabel="Zahlungsanbieter öffnen"
    />
  `,
})
export default class UserPaymentDatatransComponent {
  readonly paymentMethod = input<PaymentMethod>();

  private readonly paymentResource = inject(PaymentResource);

  protected readonly webUrl = new Loader(async () => {
    const url = this.paymentMethod()?.webUrl;
    // Without a URL on the method nothing is requested. The empty string still counts as a loaded
    // value, so the window shows its button disabled instead of an open end.
    return url ? this.paymentResource.getDatatransRedirectUrl(url) : '';
  });
}
