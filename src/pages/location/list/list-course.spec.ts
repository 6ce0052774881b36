/*
 * Checks where the list heads after a sequence of events, by folding them over a course with
 * `next`. The points and accuracies are chosen to fall on either side of the distances in
 * list-course. The table runs each case twice, for somebody idle and for somebody who has touched
 * the list, and `outcomeOf` puts the result into words. The tests after it follow longer
 * sequences, where the order of touch, fix and arrival matters.
 */
import type { Coordinates } from '@models/station-context';
import { type ListCourse, type ListEvent, type ListPoint, next, startAt } from './list-course';

const town = { latitude: 51.3387, longitude: 12.366 };
/**
 * 0.0036 degrees of latitude are about 400 m, well within the 1800 m that a fix with an accuracy
 * of 900 may be wrong.
 */
const roughly = { ...town, latitude: town.latitude + 0.0036 };
/**
 * About 400 m to the east: more than the 50 m of an exact fix, less than the short way of 1000 m.
 */
const nextStreet = { ...town, longitude: 12.3718 };
/**
 * Nearly 2.8 km away, between the short way and the long way, so it matters which of the two rows
 * in use are held for.
 */
const otherDistrict = { ...town, longitude: town.longitude + 0.04 };
const otherTown = { latitude: 50.938, longitude: 6.96 };

const centre: ListPoint = { latitude: 51.4, longitude: 12.4, of: 'centre' };
/**
 * An accuracy of 5 would give an error of 10 m, which is raised to the least way of 50 m; 900
 * gives 1800 m.
 */
const deviceAt = (coords: Coordinates, accuracy = 5) => ({ coords: { ...coords, accuracy } });
const follow = (course: ListCourse, ...events: readonly ListEvent[]) => events.reduce(next, course);

const touched: ListEvent = { type: 'touched' };
const found = (coords: Coordinates, accuracy?: number, isScrolled = false): ListEvent => ({
  type: 'found',
  device: deviceAt(coords, accuracy),
  isScrolled,
});

/** The list as it shows around a point. */
const listAt = (coords: Coordinates, accuracy?: number, of: ListPoint['of'] = 'device') =>
  follow(startAt({ ...coords, of }, deviceAt(coords, accuracy)), { type: 'arrived' });

/**
 * Started without a position, so the error is infinite and any fix with a finite accuracy is
 * better.
 */
const aroundCentre = follow(startAt(centre, null), { type: 'arrived' });
/**
 * Rows of the last time show around `around`, while those around the centre still load. The course
 * holds them for the short way only.
 */
const beginWith = (around: ListPoint) => next(startAt(centre, null), { type: 'begun', around });
const ofLastStart = beginWith({ ...town, of: 'device' });
/**
 * The search is over, so `next` relabels its point as a centre, and even a touch does not hold
 * these rows.
 */
const ofLastSearch = beginWith({ ...town, of: 'search' });
/**
 * The return sets the error back to infinity, so that even a rough fix is considered again.
 */
const fromBefore = next(listAt(town), { type: 'returned' });
const searched = listAt(town, 5, 'search');
const ownAroundCentre = follow(startAt(centre, null, true), { type: 'arrived' });
/**
 * The return marks these as held without a touch, because they are a partner's own and already in
 * order around the device.
 */
const ownFromBefore = follow(
  startAt({ ...town, of: 'device' }, deviceAt(town), true),
  { type: 'arrived' },
  { type: 'returned' },
);

const stays = 'stays';
const nearest = 'nearest first';
const fromTop = 'nearest first, from the top';

/** What becomes of the rows that show, once those have come that somebody sees next. */
function outcomeOf(before: ListCourse, after: ListCourse, place: Coordinates): string {
  // Compared by identity, as `next` puts the very same point back when the rows stay. Otherwise
  // the list has to head for the expected place, and a simulated arrival tells whether it begins
  // at the top.
  if (after.heading === before.listed) return stays;
  expect(after.heading).toEqual({ ...place, of: 'device' });
  return next(after, { type: 'arrived' }).beginsAtTop ? fromTop : nearest;
}

describe('the list of stations', () => {
  // After the name, course and event come the place where the list goes unless it stays, then the
  // outcomes for idle and in use. Take the last start's rows and a fix 400 m away: idle, they are
  // kept for 50 m only and give way, but the distance is under 1000 m, so the list does not jump
  // to the top. After a touch they are kept for 1000 m and stay.
  it.each<[string, ListCourse, ListEvent, Coordinates, string, string]>([
    ['those around the centre, and the device is found', aroundCentre, found(town), town, fromTop, fromTop],
    ['the same, only roughly', aroundCentre, found(roughly, 900), roughly, fromTop, fromTop],
    ['those of the last start, where the device is', ofLastStart, found(town), town, stays, stays],
    ['the same, found roughly', ofLastStart, found(roughly, 900), roughly, stays, stays],
    ['the same, some 400 m away', ofLastStart, found(nextStreet), nextStreet, nearest, stays],
    ['the same, in another district', ofLastStart, found(otherDistrict), otherDistrict, fromTop, fromTop],
    [
      'those from before an absence, in another district',
      fromBefore,
      found(otherDistrict),
      otherDistrict,
      fromTop,
      stays,
    ],
    ['those around a rough fix', listAt(roughly, 900), found(town), town, nearest, stays],
    [
      'those around an exact fix, and a rough one comes',
      listAt(town),
      found(roughly, 900),
      town,
      stays,
      stays,
    ],
    ['those around the device, which moves on', listAt(town), found(nextStreet), town, stays, stays],
    [
      'those from before an absence, some 400 m away',
      fromBefore,
      found(nextStreet),
      nextStreet,
      nearest,
      stays,
    ],
    ['the same, found roughly', fromBefore, found(roughly, 900), town, stays, stays],
    ['the same, scrolled', fromBefore, found(nextStreet, 5, true), town, stays, stays],
    ['those of the last start, in another town', ofLastStart, found(otherTown), otherTown, fromTop, fromTop],
    [
      'those from before an absence, in another town',
      fromBefore,
      found(otherTown),
      otherTown,
      fromTop,
      fromTop,
    ],
    ['those around a rough fix in another town', listAt(otherTown, 900), found(town), town, fromTop, fromTop],
    ['those around a searched place', searched, found(otherTown), town, stays, stays],
    ['those around the place of an ended search', ofLastSearch, found(town), town, fromTop, fromTop],
    [
      'those of another district, which load, to whoever swipes again',
      follow(ofLastStart, touched, found(otherDistrict)),
      touched,
      otherDistrict,
      fromTop,
      fromTop,
    ],
    ['a site partner’s own, and the device is found', ownAroundCentre, found(town), town, nearest, stays],
    [
      'a site partner’s own from before an absence, in another town',
      ownFromBefore,
      found(otherTown),
      otherTown,
      stays,
      stays,
    ],
    [
      'a site partner’s own from before an absence, used before the device was found',
      follow(ownAroundCentre, touched, found(town), { type: 'returned' }),
      found(town),
      town,
      nearest,
      stays,
    ],
    [
      'a site partner’s own that have taken the place of the last start’s since a return',
      follow(
        startAt(centre, null, true),
        { type: 'begun', around: { ...town, of: 'device' } },
        { type: 'returned' },
        { type: 'arrived' },
      ),
      found(town),
      town,
      nearest,
      stays,
    ],
  ])('shows %s', (_, course, event, place, idle, inUse) => {
    expect(outcomeOf(course, next(course, event), place)).toBe(idle);
    // The touch comes before the event. The comparison is still with the first course, since a
    // touch never changes `listed`.
    expect(outcomeOf(course, follow(course, touched, event), place)).toBe(inUse);
  });

  it('keeps the rows under the finger when others are on their way', () => {
    const leaving = next(fromBefore, found(nextStreet));
    // The touch holds rows from before an absence for up to 5000 m, so the 400 m to the new
    // heading do not count and the load is called off.
    expect(next(leaving, touched).heading).toBe(fromBefore.listed);
    expect(next(ofLastStart, touched).heading).toBe(ofLastStart.listed);
    // Those that somebody has asked for come all the same, and so do the nearest for those around the centre.
    const asked = follow(
      listAt(town),
      { type: 'asked' },
      { type: 'sent', point: { ...nextStreet, of: 'device' }, device: deviceAt(nextStreet) },
    );
    expect(next(asked, touched).heading).toBe(asked.heading);
    // Neither the rows of the ended search nor the centre can be near anything, so the heading
    // remains the centre object itself.
    expect(next(ofLastSearch, touched).heading).toBe(centre);
    const nearer = next(aroundCentre, found(town));
    expect(next(nearer, touched).heading).toBe(nearer.heading);
  });

  it('puts right what a rough fix has done to those who had swiped before it', () => {
    // The rough fix replaces rows around the centre, so the new ones begin at the top and the
    // earlier touch no longer holds them.
    const begun = follow(aroundCentre, touched, found(roughly, 900), { type: 'arrived' });
    // The exact fix has an error of 50 m instead of 1800 m and lies 400 m away, so untouched rows
    // give way. After a new touch they are held for 5000 m and stay.
    expect(next(begun, found(town)).heading).toMatchObject(town);
    expect(follow(begun, touched, found(town)).heading).toMatchObject(roughly);
  });

  it('does not begin anew for each fix that comes while the first rows load', () => {
    const loading = next(startAt(centre, null), found(roughly, 900));
    // The second fix is ignored as a whole, its smaller error included. That is why the same fix
    // still counts as better once the first rows have arrived.
    expect(next(loading, found(town)).heading).toBe(loading.heading);
    expect(follow(loading, { type: 'arrived' }, found(town)).heading).toMatchObject(town);
  });
});
