/**
 * A date of the server: "2024-03-05 14:07:00", the same with a "T" or a zone, "05.03.2024 14:07:00", or a day alone.
 * What names no zone is local time. Null for anything else.
 */
export function toDate(value: unknown): Date | null {
  if (typeof value !== 'string') return null;
  const text = value.trim().replace(/^(\d\d)\.(\d\d)\.(\d{4})/, '$3-$2-$1');
  const [, day, time = '00:00'] = /^(\d{4}-\d\d-\d\d)(?:[ T](.+))?$/.exec(text) ?? [];
  // Safari reads an offset only with its colon.
  const date = new Date(`${day}T${time.replace(/([+-]\d\d)(\d\d)$/, '$1:$2')}`);
  return day && !isNaN(date.getTime()) ? date : null;
}

/** The local calendar day of a moment as "YYYY-MM-DD", the form in which forms and requests hold a day. */
export function toDay(date = new Date()): string {
  const parts = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  return parts.map((part) => String(part).padStart(2, '0')).join('-');
}

/** The day that lies so many years from today, in the same form. */
export function dayInYears(years: number): string {
  const date = new Date();
  date.setFullYear(date.getFullYear() + years);
  return toDay(date);
}

/** A number of the server, which may come as text. Null is "unknown", never zero. */
export function toNumber(value: unknown): number | null {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && isFinite(number) ? number : null;
}
