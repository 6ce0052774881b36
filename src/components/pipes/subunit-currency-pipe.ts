import { formatNumber } from '@angular/common';
import { inject, Injectable, LOCALE_ID, Pipe, type PipeTransform } from '@angular/core';
import { CurrencyService } from '@core/texts/currency-service';
import { CurrencyField } from '@models/currency-table';

/**
 * An amount that is given in cents, or in whatever the currency is divided into: 39 reads "39,00 ct". Unlike the sign
 * of a currency, "ct" stands behind the number in every language. An unknown currency is shown by its code, undivided.
 */
@Injectable({ providedIn: 'root' })
@Pipe({ name: 'subunitCurrency' })
export class SubunitCurrencyPipe implements PipeTransform {
  private readonly currencyService = inject(CurrencyService);
  private readonly locale = inject(LOCALE_ID);

  transform(amount: number, currencyCode?: string | null): string {
    const subunit = this.currencyService.get(CurrencyField.SUBUNIT, currencyCode);
    // A number alone would pass for cents.
    const [value, unit] = subunit ? [amount, subunit] : [amount / 100, currencyCode];
    return `${formatNumber(value, this.locale, '1.2-6')}\u00a0${unit}`;
  }
}
