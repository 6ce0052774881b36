/** The server's calendar. A "wall time" is what the clocks in its zone show, held as if it were UTC. */

export const second = 1000; // ms
export const minute = 60 * second;
export const hour = 60 * minute;
export const day = 24 * hour;

const zone = new Intl.DateTimeFormat('en', { timeZone: 'Europe/Berlin', timeZoneName: 'shortOffset' });
const offsets = new Map<number, number>();

/** Asking for it is slow, and it changes on the hour only. */
function offsetAt(time: number): number {
  const key = Math.floor(time / hour);
  if (!offsets.has(key)) offsets.set(key, Number(zone.format(time).split('GMT')[1]) * hour);
  return offsets.get(key)!;
}

export const toWallTime = (time: number) => new Date(time + offsetAt(time));

export const fromWallTime = (wallTime: number) => wallTime - offsetAt(wallTime - hour);

/** "DD.MM.YYYY HH:mm:ss" */
export const formatTime = (time: number) =>
  toWallTime(time)
    .toISOString()
    .replace(/^(\d+)-(\d+)-(\d+)T(.{8}).*/, '$3.$2.$1 $4');
