/*
 * Feeds byMonth five start dates, two of them neighbours in March 2025, and compares the month
 * name, year and length of each group that comes back.
 */
import { Transaction } from '@models/transaction';
import { byMonth } from './by-month';

it('begins a month anew when the month or the year changes, or is unknown', () => {
  const starts = ['2025-03-20', '2025-03-02', '2024-03-30', '2024-02-01', undefined];
  const all = starts.map((startedAt) => new Transaction('1', { transactionId: '1', evseId: '', startedAt }));
  expect(byMonth(all).map((month) => [month[0].month, month[0].year, month.length])).toEqual([
    ['märz', '2025', 2],
    ['märz', '2024', 1],
    ['februar', '2024', 1],
    ['', '', 1],
  ]);
});
