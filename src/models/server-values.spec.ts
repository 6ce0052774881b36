/*
 * Checks which texts toDate and toNumber can read and that the rest give null.
 */
import { toDate, toNumber } from './server-values';

describe('values of the server', () => {
  // The offset turns 14:07 into 12:07 UTC; the other dates are local time.
  it.each([
    ['2024-03-05 14:07:00', new Date(2024, 2, 5, 14, 7)],
    ['05.03.2024 14:07:00', new Date(2024, 2, 5, 14, 7)],
    ['2024-03-05', new Date(2024, 2, 5)],
    ['2024-03-05T14:07:00+0200', new Date(Date.UTC(2024, 2, 5, 12, 7))],
    ['0000-00-00 00:00:00', null],
    ['', null],
    [null, null],
  ])('reads the date %s', (text, date) => expect(toDate(text)).toEqual(date));

  // Zero must stay apart from null.
  it.each([
    ['12.50', 12.5],
    ['0', 0],
    ['', null],
    ['n/a', null],
    [null, null],
  ])('reads the number %s', (value, number) => expect(toNumber(value)).toBe(number));
});
