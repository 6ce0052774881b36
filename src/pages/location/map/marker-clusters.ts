import type { ClustererRenderer } from './clusterer-renderer';

/** Markers that come closer to each other are one group. */
const radius = 60; // px

/** From here on every marker stands alone, or those at one address could never be told apart. */
const closestZoom = 17;

/** A place on the map, whose width and height are 1. */
interface Spot {
  readonly x: number;
  readonly y: number;
}

interface Group extends Spot {
  readonly markers: google.maps.Marker[];
}

/** Where markers are put that have been made for a map. */
export interface MarkerLayer {
  add(marker: google.maps.Marker): void;
  remove(marker: google.maps.Marker): void;
  /** Called when a series of changes has ended. */
  settle?(): void;
}

/** Shows markers that lie close together as one, whose tap leads closer. */
export class MarkerClusters implements MarkerLayer {
  private readonly map: google.maps.Map;
  private readonly renderer: ClustererRenderer;
  private readonly spots = new Map<google.maps.Marker, Spot>();
  /** What is on the map: markers that stand alone by themselves, groups by what they look like. */
  private shown = new Map<google.maps.Marker | string, google.maps.Marker>();

  constructor(map: google.maps.Map, renderer: ClustererRenderer) {
    this.map = map;
    this.renderer = renderer;
    map.addListener('idle', () => this.settle());
  }

  add(marker: google.maps.Marker): void {
    this.spots.set(marker, toSpot(marker.getPosition()!));
  }

  remove(marker: google.maps.Marker): void {
    this.spots.delete(marker);
    marker.setMap(null);
  }

  settle(): void {
    const bounds = this.map.getBounds();
    if (!bounds) return;
    // What a finger can bring into view before the map rests again is ready.
    const [from, to] = [toSpot(bounds.getSouthWest()), toSpot(bounds.getNorthEast())];
    const [width, height] = [to.x - from.x, from.y - to.y];
    const isNear = ({ x, y }: Spot) =>
      x > from.x - width && x < to.x + width && y > to.y - height && y < from.y + height;

    const shown: typeof this.shown = new Map();
    for (const group of this.findGroups(this.map.getZoom()!)) {
      if (!isNear(group)) continue;
      const [first, ...others] = group.markers;
      const key = others.length ? `${group.x} ${group.y} ${group.markers.length}` : first;
      const marker = this.shown.get(key) ?? (others.length ? this.draw(group) : first);
      if (!this.shown.delete(key)) marker.setMap(this.map);
      shown.set(key, marker);
    }
    for (const marker of this.shown.values()) marker.setMap(null);
    this.shown = shown;
  }

  /** Each marker joins the first group in reach. Looks only at the groups in the squares around it. */
  private findGroups(zoom: number): Group[] {
    if (zoom >= closestZoom) return [...this.spots].map(([marker, spot]) => ({ ...spot, markers: [marker] }));
    const reach = radius / (256 * 2 ** zoom);
    const columns = Math.ceil(1 / reach);
    const squares = new Map<number, Group[]>();
    const groups: Group[] = [];
    for (const [marker, spot] of this.spots) {
      const square = Math.floor(spot.y / reach) * columns + Math.floor(spot.x / reach);
      const near = [-columns, 0, columns]
        .flatMap((row) => [square + row - 1, square + row, square + row + 1])
        .flatMap((at) => squares.get(at) ?? [])
        .find(({ x, y }) => Math.hypot(x - spot.x, y - spot.y) < reach);
      if (near) {
        near.markers.push(marker);
        continue;
      }
      const group = { ...spot, markers: [marker] };
      groups.push(group);
      if (squares.has(square)) squares.get(square)!.push(group);
      else squares.set(square, [group]);
    }
    return groups;
  }

  private draw({ markers }: Group): google.maps.Marker {
    const [first] = markers;
    const position = { lat: first.getPosition()!.lat(), lng: first.getPosition()!.lng() };
    const marker = this.renderer.render({ count: markers.length, position });
    marker.addListener('click', () => {
      this.map.panTo(position);
      this.map.setZoom(this.map.getZoom()! + 2);
    });
    return marker;
  }
}

/** The map service's own projection. */
function toSpot(position: google.maps.LatLng): Spot {
  const sine = Math.sin((position.lat() * Math.PI) / 180);
  return {
    x: position.lng() / 360 + 0.5,
    y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI),
  };
}
