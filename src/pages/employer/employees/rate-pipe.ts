/*
 * Turns a rate into text for a template: the number in the app's locale, then the subunit that the
 * currency service names for the given currency.
 */
import { formatNumber } from '@angular/common';
import { inject, LOCALE_ID, Pipe, type PipeTransform } from '@angular/core';
import { CurrencyService } from '@core/texts/currency-service';
import { CurrencyField } from '@models/currency-table';

/** A rate in its currency's subunit, such as "12,5 ct"; a dash for none. */
@Pipe({ name: 'rate' })
export class RatePipe implements PipeTransform {
  private readonly currencyService = inject(CurrencyService);
  private readonly locale = inject(LOCALE_ID);

  transform(rate: number | null | undefined, currency?: string, digits = '1.0-3'): string {
    // Tests the type, not truthiness, so that a rate of 0 is shown as a number and only a missing
    // one as a dash.
    if (typeof rate !== 'number') return '-';
    return `${formatNumber(rate, this.locale, digits)} ${this.currencyService.get(CurrencyField.SUBUNIT, currency)}`;
  }
}
