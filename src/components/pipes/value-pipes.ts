import { Pipe, type PipeTransform } from '@angular/core';
import { formatMinutes } from '@models/transaction';

@Pipe({ name: 'minutes' })
export class MinutesPipe implements PipeTransform {
  transform(minutes: number | null): string | null {
    return minutes === null ? null : formatMinutes(minutes);
  }
}

/** Wh as kWh; what is unknown stays so. */
@Pipe({ name: 'kilo' })
export class KiloPipe implements PipeTransform {
  transform(value: number | null): number | null {
    return value && value / 1000;
  }
}

/** Stands in for values that are missing or blank. */
@Pipe({ name: 'defaultValue' })
export class DefaultValuePipe implements PipeTransform {
  transform<T>(value: T, byDefault = '-'): T | string {
    return value === null || value === undefined || /^ *$/.test(String(value)) ? byDefault : value;
  }
}
