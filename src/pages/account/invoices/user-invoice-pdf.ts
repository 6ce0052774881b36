/*
 * Loads one invoice as a PDF and holds the page and the zoom at which it is shown. The loader
 * fetches the file and opens it with the PDF reader; the opened document gives the page count,
 * which bounds the paging. An effect frees the document once it is no longer shown.
 */
import { Component, computed, effect, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { LoadFailure } from '@components/load-failure';
import { LoadState } from '@components/loading/load-state';
import { FloatingButton } from '@components/floating-button';
import { PageHeader } from '@components/page-header';
import { SquareIconButtonComponent } from '@components/square-icon-button';
import { Loader } from '@core/loading/loader';
import { Utilities } from '@core/overlays/utilities';
import { text, TranslatePipe } from '@core/texts/translator';
import { downloadInvoice } from './download-invoice';
import { InvoiceResource } from './invoice-resource';
import { PdfPage } from './pdf-page';

const failure = text('Das Dokument kann leider nicht angezeigt werden.');

/**
 * The lower bound is applied last: between(10, 410, 400) gives 400, and between(1, 5, 0) gives 1.
 */
const between = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));

/** Shows an invoice page by page. */
@Component({
  selector: 'user-invoice-pdf',
  imports: [
    IonContent,
    FloatingButton,
    IonFooter,
    LoadFailure,
    LoadState,
    PageHeader,
    PdfPage,
    SquareIconButtonComponent,
    TranslatePipe,
  ],
  templateUrl: './user-invoice-pdf.html',
  styleUrl: './user-invoice-pdf.css',
})
export default class UserInvoicePdfComponent {
  readonly invoiceNumber = input.required<string>();

  private readonly invoiceResource = inject(InvoiceResource);
  private readonly utilities = inject(Utilities);

  protected readonly download = downloadInvoice();
  /** Comes without a value when the PDF reader has not come. */
  protected readonly pdf = new Loader(() => this.load(), { failure });
  protected readonly pageCount = computed(() => this.pdf.value()?.numPages);
  protected readonly currentPage = signal(1);
  /** In percent, which adds up without a remainder. */
  protected readonly currentZoom = signal(100);

  constructor() {
    // Reading the loader's value here makes the effect run again for another document. The cleanup
    // comes before that run and when the component is destroyed. It needs the constant, since the
    // signal would by then hold the new document.
    effect((onCleanup) => {
      const pdf = this.pdf.value();
      onCleanup(() => void pdf?.loadingTask.destroy());
    });
  }

  protected turn(pages: number): void {
    // On page 3 of 3, turn(1) gives 4, which is cut to 3. Without a document the count is taken as
    // 1, so the page stays at 1.
    this.currentPage.update((page) => between(1, page + pages, this.pageCount() ?? 1));
  }

  protected zoom(percent: number): void {
    // Adds percentage points and does not multiply: at 390, zoom(25) gives 415, cut to 400.
    this.currentZoom.update((zoom) => between(10, zoom + percent, 400));
  }

  protected tellFailure(): void {
    this.utilities.displayOutcome(failure);
  }

  private async load() {
    // The import starts before the file is awaited, so both load at the same time. If it fails,
    // the catch turns it into undefined and load() gives no document; a failed request for the
    // file still rejects.
    const reader = import('./pdf').catch(console.error);
    const file = await this.invoiceResource.getPdfForViewer(this.invoiceNumber());
    return (await reader)?.openPdf(file);
  }
}
