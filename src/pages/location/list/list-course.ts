import { metresBetween } from '@core/map/distance';
import type { DevicePosition } from '@core/platform/geolocation';
import type { Coordinates } from '@models/station-context';

/** No fix is so exact that it tells a shorter way. */
const leastWay = 50; // m
/** Whoever has come no farther still wants the rows to which they have scrolled. */
const shortWay = 1000; // m
/** Beyond that lies another town, where nobody wants them. */
const longWay = 5000; // m

/** Stations are listed around it, the nearest first. */
export interface ListPoint extends Coordinates {
  /** The edition's centre stands in for the device while nobody knows where that is. */
  readonly of: 'centre' | 'device' | 'search';
}

/** Where the list is, and where it goes. */
export interface ListCourse {
  /** Around this point lie the rows that show. There may be none yet. */
  readonly listed?: ListPoint;
  /** Around this one lie those that load; the same point when nobody wants others. */
  readonly heading: ListPoint;
  /** They belong to a site partner, and are the same wherever the device is. */
  readonly isOwn: boolean;
  /** Somebody waits for the rows that load, and hears of it. */
  readonly isAsked: boolean;
  /** How far from the point the device can be, in metres: only a better fix can tell otherwise. */
  readonly error: number;
  /** Somebody has begun to scroll or tap since the start or the return, or has come back to rows of their own in order. */
  readonly isHeld: boolean;
  /** So far from the rows the device may be while they stay for whoever uses them, in metres. */
  readonly heldFor: number;
  /** The rows that have come last are not those of before. */
  readonly beginsAtTop: boolean;
}

export type ListEvent =
  | { readonly type: 'asked' | 'arrived' | 'returned' | 'touched' }
  /** The request for what somebody waits for goes out. */
  | { readonly type: 'sent'; readonly point: ListPoint; readonly device: DevicePosition | null }
  /** There are rows to show. Those of the last time, which come first, can lie around another point. */
  | { readonly type: 'begun'; readonly around: ListPoint }
  | { readonly type: 'found'; readonly device: DevicePosition; readonly isScrolled: boolean };

/** How far off the device can be, in metres. */
const errorOf = (position: DevicePosition | null) =>
  position ? Math.max(2 * position.coords.accuracy, leastWay) : Infinity;

export const startAt = (heading: ListPoint, device: DevicePosition | null, isOwn = false): ListCourse => ({
  heading,
  isOwn,
  isAsked: true,
  error: errorOf(device),
  isHeld: false,
  heldFor: longWay,
  beginsAtTop: false,
});

/**
 * The list goes to where the device is, if a fix says so: one that is better than what is known, and farther away than it
 * may be wrong. So a rough one moves no row of those who have not moved, the exact one puts right what it has done, and
 * then the list stays. Rows that somebody uses stay as long as the device is in the same town, but not those around the
 * centre, which are nobody's.
 */
export function next(course: ListCourse, event: ListEvent): ListCourse {
  const { listed, heading } = course;
  switch (event.type) {
    case 'asked':
      return { ...course, isAsked: true, isHeld: false };
    case 'sent':
      return { ...course, heading: event.point, error: errorOf(event.device) };
    case 'begun': {
      const { around } = event;
      if (heading.of !== 'centre' || !metresBetween(around, heading)) return { ...course, listed: heading };
      // Mostly the device is where it was then. What lay around a place that is searched for no more is nobody's.
      const of = around.of === 'search' ? 'centre' : 'device';
      return { ...course, listed: { ...around, of }, heldFor: shortWay };
    }
    case 'arrived': {
      const isElsewhere = !!listed && metresBetween(listed, heading)! > shortWay;
      const isFound = listed?.of === 'centre' && heading.of === 'device';
      const beginsAtTop = !course.isOwn && (isElsewhere || isFound);
      return {
        ...course,
        listed: heading,
        isAsked: false,
        // Nobody has touched the new rows yet.
        isHeld: course.isHeld && !beginsAtTop,
        heldFor: heading === listed ? course.heldFor : longWay,
        beginsAtTop,
      };
    }
    case 'returned': {
      // Those around the centre are in no order, whether they show or still load.
      const isHeld = course.isOwn && listed?.of === 'device' && heading.of === 'device';
      return { ...course, isAsked: false, isHeld, error: Infinity, heldFor: longWay };
    }
    case 'touched':
      return headFor({ ...course, isHeld: true }, heading, course.heldFor);
    case 'found': {
      const { device, isScrolled } = event;
      const error = errorOf(device);
      // The first rows come before their best order.
      const isFirst = !listed && heading.of === 'device';
      if (heading.of === 'search' || isFirst || error >= course.error) return course;
      const { latitude, longitude } = device.coords;
      const keptFor = course.isHeld ? course.heldFor : isScrolled ? shortWay : 0;
      return headFor({ ...course, error }, { latitude, longitude, of: 'device' }, keptFor);
    }
  }
}

/** Stays with what shows or loads if that is near enough. */
function headFor(course: ListCourse, place: ListPoint, keptFor: number): ListCourse {
  const { listed, heading, isOwn, isHeld, isAsked, error } = course;
  const isNear = (point: ListPoint, way = 0) =>
    point.of !== 'centre' && metresBetween(point, place)! <= Math.max(error, way);
  // Nobody has asked for those around the centre.
  if (listed && (!isAsked || heading.of === 'centre') && ((isOwn && isHeld) || isNear(listed, keptFor)))
    return { ...course, heading: listed, isAsked: false };
  return isNear(heading) ? course : { ...course, heading: place };
}
