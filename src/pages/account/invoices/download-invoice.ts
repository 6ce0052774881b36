import { inject } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { type Action, action } from '@core/overlays/action';
import { PlatformService } from '@core/platform/platform-service';
import { saveFile } from '@core/platform/save-file';
import { InvoiceResource } from './invoice-resource';

/** Saves an invoice as a file; nothing in the installed app, which can't. Declared as a field of a component. */
export function downloadInvoice(): Action<[invoiceNumber: string]> | undefined {
  if (inject(PlatformService).isDevice) return undefined;
  const invoiceResource = inject(InvoiceResource);
  const stem = inject(ClientResource).getFileStem();
  return action({
    mayRepeat: true,
    send: (invoiceNumber: string) => invoiceResource.downloadPdfByNumber(invoiceNumber),
    done: (file, invoiceNumber) => saveFile(`${stem}-invoice-${invoiceNumber}.pdf`, file, 'application/pdf'),
  });
}
