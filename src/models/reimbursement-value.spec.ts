/*
 * Checks the three outcomes of isValid with days counted from today, so that the table does not
 * age.
 */
import { toReimbursementValue } from './reimbursement-value';
import { dayInYears } from './server-values';

it('goes by the server where that says whether a rate holds, and else by its days', () => {
  const [past, coming] = [dayInYears(-1), dayInYears(1)];
  // A null from the server is an answer and stays; only a missing isValid leaves it to the days.
  for (const [row, isValid] of [
    [{}, true],
    [{ activeFrom: past, activeUntil: coming }, true],
    [{ activeFrom: past, activeUntil: dayInYears(0) }, true],
    [{ activeUntil: past }, false],
    [{ activeFrom: coming }, null],
    [{ activeUntil: coming, isValid: false }, false],
    [{ isValid: null }, null],
  ] as const)
    expect(toReimbursementValue(row).isValid, JSON.stringify(row)).toBe(isValid);
});
