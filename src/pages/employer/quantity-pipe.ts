import { formatNumber } from '@angular/common';
import { inject, LOCALE_ID, Pipe, type PipeTransform } from '@angular/core';

/** A number with its unit; a dash for one that is unknown. */
@Pipe({ name: 'quantity' })
export class QuantityPipe implements PipeTransform {
  private readonly locale = inject(LOCALE_ID);

  transform(value: number | null | undefined, unit: string | null | undefined, digits = '1.0-3'): string {
    return typeof value === 'number' ? `${formatNumber(value, this.locale, digits)} ${unit ?? ''}` : '-';
  }
}
