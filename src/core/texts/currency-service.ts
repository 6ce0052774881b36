import { Injectable } from '@angular/core';
import { type CurrencyField, CurrencyTable } from '@models/currency-table';

@Injectable({ providedIn: 'root' })
export class CurrencyService {
  /** A symbol or name of a currency; without a code that of the euro, for an unknown code the empty text. */
  get(field: CurrencyField, isoName?: string | null): string {
    const found = CurrencyTable[isoName || 'EUR']?.[field];
    if (found === undefined) console.error('Currency iso-name or property not found');
    return found ?? '';
  }
}
