import { Pipe, type PipeTransform } from '@angular/core';

/** Fills one, two, three or four columns. */
const groupSize = 12;

/** The items of a long list, for an element of the class `group` each. */
@Pipe({ name: 'inGroups' })
export class InGroupsPipe implements PipeTransform {
  transform<T>(items: readonly T[]): T[][] {
    return Array.from({ length: Math.ceil(items.length / groupSize) }, (_, at) =>
      items.slice(at * groupSize, (at + 1) * groupSize),
    );
  }
}
