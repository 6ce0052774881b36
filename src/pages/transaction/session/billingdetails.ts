/*
 * Fetches the invoice of the session passed in and hands it to the template through a Loader, with
 * BillPosition available for the single positions. In the styles, the total's negative side
 * margins equal its padding, so its tinted background reaches further out while its text stays in
 * line with the rest.
 */
import { DatePipe } from '@angular/common';
import { Component, inject, input } from '@angular/core';
import { ColonPipe } from '@core/texts/colon-pipe';
import { IonContent } from '@ionic/angular/ion-content';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { TransactionResource } from '@core/charging/transaction-resource';
import { Loader } from '@core/loading/loader';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import type { Transaction } from '@models/transaction';
import { BillPosition } from './bill-position';

/** Why a session costs what it does. */
@Component({
  selector: 'billingdetails',
  imports: [
    BillPosition,
    ClientTextPipe,
    ColonPipe,
    DatePipe,
    IonContent,
    LoadState,
    PageHeader,
    TranslatePipe,
  ],
  templateUrl: './billingdetails.html',
  styles: `
    .total {
      margin: var(--space-s) calc(-1 * var(--space-s)) var(--space-xl);
      padding-inline: var(--space-s);
      border: 0;
      border-radius: var(--radius-m);
      background: var(--brand-tint);
      font-weight: 700;
    }
    .span {
      font-size: var(--text-s);
    }
    small {
      display: block;
      font: inherit;
    }
  `,
})
export default class BillingdetailsComponent {
  readonly transaction = input.required<Transaction>();

  private readonly transactionResource = inject(TransactionResource);

  /**
   * A required input throws when it is read before it has been set, so the session is read inside
   * the arrow, when the Loader calls it, and not while the field is created.
   */
  protected readonly invoice = new Loader(() => this.transactionResource.getInvoice(this.transaction()), {
    failure: text('Leider ist ein Fehler beim Laden der Rechnung aufgetreten.'),
  });
}
