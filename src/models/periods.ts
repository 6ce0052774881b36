import { Weekdays } from './location-enums';

/** A time of the week: an opening time of a location, or a time that has a price of its own. */
export interface Period {
  /** 1: Monday … 7: Sunday; all else is a public holiday. */
  readonly weekday: number | 'holiday';
  /** "HH:mm:ss" */
  readonly period_begin: string;
  readonly period_end: string;
  /** Seconds of charging after which the period's price begins. */
  readonly min_duration?: number;
  /** Per minute */
  readonly price?: number;
}

export interface DayPeriod extends Period {
  /** It applies at this moment. */
  readonly active: boolean;
}

/** One day of the week with its periods. */
export interface Day {
  /** 1: Monday … 8: public holiday. */
  readonly weekday: number;
  /** Translation key of its name. */
  readonly dayString: (typeof Weekdays)[number];
  readonly isActiveWeekday: boolean;
  readonly hasActivePeriod: boolean;
  readonly periods: readonly DayPeriod[];
}

const holiday = Weekdays.length;

const dayNumber = ({ weekday }: Period) =>
  typeof weekday === 'number' && weekday >= 1 && weekday < holiday ? weekday : holiday;

const timeOf = (date: Date) =>
  [date.getHours(), date.getMinutes(), date.getSeconds()]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');

/**
 * Sorts periods into days. Days without one are left out, and the others come in the order of their first period,
 * unless `days` names those that show in any case.
 */
export function toDays(
  periods: readonly Period[],
  days: readonly number[] = [],
  now: Date = new Date(),
): Day[] {
  const today = now.getDay() || 7;
  const time = timeOf(now);
  return [...new Set([...days, ...periods.map(dayNumber)])].map((weekday) => {
    const ofDay = periods
      .filter((period) => dayNumber(period) === weekday)
      .map((period) => ({
        ...period,
        active:
          weekday === today && !period.min_duration && period.period_begin < time && time < period.period_end,
      }));
    return {
      weekday,
      dayString: Weekdays[weekday - 1],
      isActiveWeekday: weekday === today,
      hasActivePeriod: ofDay.some(({ active }) => active),
      periods: ofDay,
    };
  });
}
