/*
 * Loads the invoices of the account and hands the template what it needs to list them, to save one
 * and to move to other pages. The loader holds the list and its failure text.
 */
import { CurrencyPipe, DatePipe } from '@angular/common';
import { Component, inject } from '@angular/core';
import { ColonPipe } from '@core/texts/colon-pipe';
import { IonContent } from '@ionic/angular/ion-content';
import { LoadState } from '@components/loading/load-state';
import { PullToRefresh } from '@components/loading/pull-to-refresh';
import { PageHeader } from '@components/page-header';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { SquareIconButtonComponent } from '@components/square-icon-button';
import { ClientResource } from '@core/editions/client-resource';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { text, TranslatePipe } from '@core/texts/translator';
import { downloadInvoice } from './download-invoice';
import { InvoiceResource } from './invoice-resource';

/** The contract's invoices; a site partner's credit notes. */
@Component({
  selector: 'user-invoices',
  imports: [
    ColonPipe,
    CurrencyPipe,
    DatePipe,
    DefaultValuePipe,
    IonContent,
    LoadState,
    PageHeader,
    PullToRefresh,
    SquareIconButtonComponent,
    TranslatePipe,
  ],
  templateUrl: './user-invoices.html',
  styleUrl: '../account.css',
})
export default class UserInvoicesComponent {
  private readonly invoiceResource = inject(InvoiceResource);
  protected readonly nav = inject(NavService);

  /**
   * Asked once, when the page is created, and fixed from then on.
   */
  protected readonly isPartner = inject(ClientResource).isPartnerApp();
  /**
   * In Angular's date format MM is the month, mm the minutes and HH the hour of 24, so five past
   * two in the afternoon ends in 14:05. The no-break space keeps date and time on one line.
   */
  protected readonly moment = 'dd.MM.yyyy\u00a0HH:mm';
  protected readonly download = downloadInvoice();
  /**
   * The request is passed as a function, so that the loader can make it again on a reload.
   */
  protected readonly invoices = new Loader(() => this.invoiceResource.getInvoices(), {
    failure: text('Leider ist ein Fehler beim Laden der Rechnungen aufgetreten.'),
  });
}
