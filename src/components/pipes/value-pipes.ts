import { Pipe, type PipeTransform } from '@angular/core';

/** 125 minutes read "2h 5min". */
@Pipe({ name: 'minutes' })
export class MinutesPipe implements PipeTransform {
  transform(minutes: number): string {
    return `${Math.floor(minutes / 60)}h ${minutes % 60}min`;
  }
}

/** Stands in for values that are missing or blank. */
@Pipe({ name: 'defaultValue' })
export class DefaultValuePipe implements PipeTransform {
  transform<T>(value: T, byDefault = '-'): T | string {
    return value === null || value === undefined || /^ *$/.test(String(value)) ? byDefault : value;
  }
}
