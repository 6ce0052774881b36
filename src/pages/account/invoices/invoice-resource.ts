/*
 * Lists the invoices of a contract and fetches single ones as PDF files. Rows are converted on
 * reading: an invoice without a number is an error, and a missing currency becomes EUR. Downloads
 * for saving and for the viewer share `getPdf`, which checks the content before handing the file
 * over.
 */
import { Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { readRecords, required } from '@core/rest/envelope';
import { RequestError } from '@core/rest/request-error';
import { type Operation, RestResource } from '@core/rest/rest-resource';
import { toDate, toNumber } from '@models/server-values';

interface Row extends Record<'createdAt' | 'billingPeriodStart' | 'billingPeriodEnd' | 'price', unknown> {
  readonly invoiceNumber?: string | number;
  readonly currency?: string | null;
}

/** An invoice or, for a site partner, a credit note. */
const toInvoice = (row: Row) => ({
  invoiceNumber: String(required(row.invoiceNumber, 'the number')),
  createdAt: toDate(row.createdAt),
  billingPeriodStart: toDate(row.billingPeriodStart),
  billingPeriodEnd: toDate(row.billingPeriodEnd),
  price: toNumber(row.price),
  currency: row.currency || 'EUR',
});

@Injectable({ providedIn: 'root' })
export class InvoiceResource extends RestResource {
  getInvoices() {
    return this.kept('getEmobilityInvoices', {
      context: 'contract',
      query: { limit: 100, offset: 0 },
      version: 2,
      read: readRecords(toInvoice),
    });
  }

  downloadPdfByNumber(invoiceNumber: string) {
    return this.getPdf(invoiceNumber);
  }

  /** The viewer names no version. */
  getPdfForViewer(invoiceNumber: string) {
    return this.getPdf(invoiceNumber, { version: undefined });
  }

  private async getPdf(invoiceNumber: string, options?: Operation): Promise<Blob> {
    // `options` comes last so that its keys win, even `version` with the value undefined.
    const operation: Operation = { context: 'contract', query: { invoiceNumber }, ...options };
    const file = await firstValueFrom(this.download('getInvoicePdfByNumber', operation));
    // Looks for the PDF marker in the first 1024 bytes, as it need not be at the very start.
    // Without it, say for an error page, the file is refused here and never reaches the viewer or
    // the disk.
    if (!(await file.slice(0, 1024).text()).includes('%PDF-')) throw new RequestError('unreadable', 200);
    return file;
  }
}
