import type { Maps } from '../../../core/map/map-port';
import { ClustererRenderer } from './clusterer-renderer';
import { MarkerGroups } from './marker-groups';

/** At zoom 0 the world is 256 px wide: a px is 1.40625 degrees of longitude. */
const degrees = 360 / 256;

const positionAt = (lat: number, lng: number) => ({ lat: () => lat, lng: () => lng }) as google.maps.LatLng;

/** What the map shows: numbers of drawn groups and names of single markers. */
let shown: Set<string>;

class Marker {
  readonly listeners: (() => void)[] = [];
  private readonly options: google.maps.MarkerOptions;

  constructor(options: google.maps.MarkerOptions) {
    this.options = options;
  }

  getPosition = () => this.options.position as google.maps.LatLng;
  addListener = (_: string, listener: () => void) => this.listeners.push(listener);

  setMap(map: google.maps.Map | null): void {
    const { label, title } = this.options;
    const name = title ?? (label as google.maps.MarkerLabel).text;
    if (map) shown.add(name);
    else shown.delete(name);
  }
}

const map = {
  zoom: 0,
  getZoom: () => map.zoom,
  getBounds: () => ({
    getSouthWest: () => positionAt(-60, -100),
    getNorthEast: () => positionAt(60, 100),
  }),
};

const renderer = new ClustererRenderer({ Marker, SymbolPath: {} } as unknown as Maps, 'green');

/** Puts markers on the equator, by their distance from its middle in px. */
function place(groups: MarkerGroups, markers: Readonly<Record<string, number>>, free: string[] = []): void {
  for (const [title, x] of Object.entries(markers)) {
    const marker = new Marker({ title, position: positionAt(0, x * degrees) });
    groups.set(marker as unknown as google.maps.Marker, free.includes(title));
  }
  groups.arrange();
}

describe('MarkerGroups', () => {
  beforeEach(() => {
    shown = new Set();
    map.zoom = 0;
  });

  it('draws markers that lie close together as one, until the map is close', () => {
    const groups = new MarkerGroups(map as unknown as google.maps.Map, {
      radius: 60,
      closestZoom: 2,
      renderer,
    });
    place(groups, { a: -30, b: 0, c: 29, d: 31 });
    expect(shown).toEqual(new Set(['3', 'd']));
    map.zoom = 1;
    groups.arrange();
    expect(shown).toEqual(new Set(['a', '2', 'd']));
    map.zoom = 2;
    groups.arrange();
    expect(shown).toEqual(new Set(['a', 'b', 'c', 'd']));
  });

  it('lets a free one stand for those behind it', () => {
    const groups = new MarkerGroups(map as unknown as google.maps.Map, { radius: 20, closestZoom: 9 });
    place(groups, { busy: 0, free: 5, broken: 10, other: 40 }, ['free']);
    expect(shown).toEqual(new Set(['free', 'other']));
  });
});

it.each([
  [2, 15],
  [10, 15],
  [11, 19],
  [100, 19],
  [101, 27],
])('a group of %i has a radius of %i px', (count, scale) => {
  const marker = renderer.render({ count, position: positionAt(0, 0) }) as unknown as Marker;
  expect(marker['options']).toMatchObject({ label: { text: `${count}` }, icon: { scale } });
});
