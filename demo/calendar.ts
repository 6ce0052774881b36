/**
 * The server's calendar, in the zone of the machine, which it shares with the browser. A "wall time" is what the clocks
 * there show, held as if it were UTC.
 */

export const second = 1000; // ms
export const minute = 60 * second;
export const hour = 60 * minute;
export const day = 24 * hour;

const offsetAt = (time: number) => -new Date(time).getTimezoneOffset() * minute;

export const toWallTime = (time: number) => new Date(time + offsetAt(time));

export const fromWallTime = (wallTime: number) => wallTime - offsetAt(wallTime - offsetAt(wallTime));

/** "DD.MM.YYYY HH:mm:ss" */
export const formatTime = (time: number) =>
  toWallTime(time)
    .toISOString()
    .replace(/^(\d+)-(\d+)-(\d+)T(.{8}).*/, '$3.$2.$1 $4');

/** "YYYY-MM-DD HH:mm:ss" */
export const timestamp = (time: number) => toWallTime(time).toISOString().slice(0, 19).replace('T', ' ');

/** The day that lies so many days after a moment, as "YYYY-MM-DD". */
export const dayAfter = (time: number, days: number) => timestamp(time + days * day).slice(0, 10);

export const isDay = (text: string | null) => /^\d{4}-\d\d-\d\d$/.test(text ?? '');

/** Turns "YYYY-MM-DD" into "DD.MM.YYYY". */
export const formatDay = (text: string) => text.split('-').toReversed().join('.');
