/*
 * Checks how toDays groups periods and marks the current ones, at a fixed moment so that the
 * outcome does not depend on the day of the run.
 */
import { type Period, toDays } from './periods';

const open = (weekday: Period['weekday'], fields: Partial<Period> = {}): Period => ({
  weekday,
  period_begin: '08:00:00',
  period_end: '20:00:00',
  ...fields,
});
/**
 * This date is a Wednesday, weekday 3. Without a zone it is local time, which toDays reads too.
 */
const wednesday = (time: string) => new Date(`2026-07-01T${time}`);

describe('toDays', () => {
  it.each([
    ['12:00', true],
    ['21:00', false],
  ])('marks today and what applies at %s', (time, applies) => {
    expect(toDays([open(1), open(3)], [], wednesday(time))).toMatchObject([
      { dayString: 'MONDAY', isActiveWeekday: false, hasActivePeriod: false },
      { dayString: 'WEDNESDAY', isActiveWeekday: true, hasActivePeriod: applies },
    ]);
  });

  it('shows the days that are asked for and puts what is no weekday among the holidays', () => {
    // Weekday 9 lies outside 1 to 7 and joins the holiday as day 8, hence two periods there.
    const days = toDays(
      [open(3, { min_duration: 1800 }), open('holiday'), open(9)],
      [1, 2, 3],
      wednesday('12:00'),
    );
    expect(days.map(({ dayString, periods }) => [dayString, periods.length])).toEqual([
      ['MONDAY', 0],
      ['TUESDAY', 0],
      ['WEDNESDAY', 1],
      ['HOLIDAY', 2],
    ]);
    // Nobody knows how long the user will charge.
    expect(days[2].hasActivePeriod).toBe(false);
  });
});
