/*
 * Checks how findGroups gathers places and how a group's count sets the size of its drawn circle.
 */
import type { Maps } from '@core/map/map-port';
import { ClustererRenderer } from './clusterer-renderer';
import { findGroups, type Member } from './marker-groups';

const at = (x: number, isFree = false): Member => ({ x, y: 0.5, isFree });

describe('findGroups', () => {
  it('puts together what lies in reach of the first, across the squares that it looks at', () => {
    // With a reach of 0.1, a founds a group at 0.39: c is 0.099 away and joins, d is 0.101 away
    // and begins its own. With b first at 0.41, d is only 0.081 away. So the order of the input
    // decides.
    const [a, b, c, d] = [0.39, 0.41, 0.489, 0.491].map((x) => at(x));
    expect(findGroups([a, b, c, d], 0.1).map(({ members }) => members)).toEqual([[a, b, c], [d]]);
    expect(findGroups([b, a, c, d], 0.1).map(({ members }) => members)).toEqual([[b, a, c, d]]);
  });

  it('lets a free one stand for the others', () => {
    // The first free one moves ahead of the busy one; the second finds a free one there and goes
    // to the end.
    const [busy, free, alsoFree] = [at(0.5), at(0.501, true), at(0.502, true)];
    expect(findGroups([busy, free, alsoFree], 0.1)[0].members[0]).toBe(free);
  });
});

it.each([
  [2, 15],
  [10, 15],
  [11, 19],
  [100, 19],
  [101, 27],
])('a group of %i has a radius of %i px', (count, scale) => {
  const Marker = vi.fn();
  const renderer = new ClustererRenderer({ Marker, SymbolPath: {} } as unknown as Maps, 'green');
  renderer.render({ count, position: { lat: 0, lng: 0 } });
  expect(Marker.mock.calls[0][0]).toMatchObject({ label: { text: `${count}` }, icon: { scale } });
});
