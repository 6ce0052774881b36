/*
 * Ties nameOf to member order: it searches from the end, so reordering members that share a value
 * changes the name found.
 */
import { TicketType } from './location-enums';
import { nameOf } from './enumeration';
import { RestContext, Salutation } from './session-enums';

describe('enumerations', () => {
  it('give the name of a value: the later one where two share it, none for an unknown value', () => {
    expect(nameOf(RestContext, 'contract')).toBe('CONTRACT');
    expect(nameOf(Salutation, '9')).toBe('Ohne');
    expect(nameOf(TicketType, 'flood')).toBeUndefined();
  });
});
