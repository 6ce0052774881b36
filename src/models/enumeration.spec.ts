import { TicketType } from './location-enums';
import { codesOf, nameOf } from './enumeration';
import { RestContext, Salutation } from './session-enums';

describe('enumerations', () => {
  it('give the name of a value: the later one where two share it, none for an unknown value', () => {
    expect(nameOf(RestContext, 'contract')).toBe('CONTRACT');
    expect(nameOf(Salutation, '9')).toBe('Ohne');
    expect(nameOf(TicketType, 'flood')).toBeUndefined();
  });

  it('give their codes in ascending order', () => {
    expect(codesOf(Salutation)).toEqual([1, 2, 3, 9]);
  });
});
