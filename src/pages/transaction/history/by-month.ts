import type { Transaction } from '@models/transaction';

/** Neighbours that began in the same month of the same year; the order stays the server's. */
export function byMonth(transactions: readonly Transaction[]): Transaction[][] {
  const months: Transaction[][] = [];
  for (const transaction of transactions) {
    const last = months.at(-1);
    if (last?.[0].month === transaction.month && last[0].year === transaction.year) last.push(transaction);
    else months.push([transaction]);
  }
  return months;
}
