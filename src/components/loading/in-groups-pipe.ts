import { Pipe, type PipeTransform } from '@angular/core';

/**
 * The items of a long list, for an element of the class `group` each: about as many as fill a phone's screen twice,
 * and a multiple of all numbers of columns that the list can have.
 */
@Pipe({ name: 'inGroups' })
export class InGroupsPipe implements PipeTransform {
  transform<T>(items: readonly T[], size: number): T[][] {
    return Array.from({ length: Math.ceil(items.length / size) }, (_, at) =>
      items.slice(at * size, (at + 1) * size),
    );
  }
}
