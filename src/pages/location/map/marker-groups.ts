import type { ClustererRenderer } from './clusterer-renderer';

/** A place on the map, whose width and height are 1. */
interface Spot {
  readonly x: number;
  readonly y: number;
}

interface Group extends Spot {
  readonly markers: google.maps.Marker[];
  isFree: boolean;
}

interface Options {
  /** Markers that come closer to each other are one group, in px. */
  readonly radius: number;
  /** From here on every marker stands alone: those at one address could never be told apart. */
  readonly closestZoom: number;
  /** Draws a group with its number; without it one of the markers stands for all, a free one if there is any. */
  readonly renderer?: ClustererRenderer;
}

/**
 * Keeps markers from covering each other, and the map from drawing thousands that nobody could see. Only those around
 * the area in sight are on the map at all.
 */
export class MarkerGroups {
  private readonly map: google.maps.Map;
  private readonly options: Options;
  private readonly members = new Map<google.maps.Marker, Spot & { readonly isFree: boolean }>();
  /** What is on the map: markers by themselves, drawn groups by what they look like. */
  private shown = new Map<google.maps.Marker | string, google.maps.Marker>();

  constructor(map: google.maps.Map, options: Options) {
    this.map = map;
    this.options = options;
  }

  /** Takes a marker, or what has changed about it. */
  set(marker: google.maps.Marker, isFree: boolean): void {
    this.members.set(marker, { ...(this.members.get(marker) ?? toSpot(marker.getPosition()!)), isFree });
  }

  remove(marker: google.maps.Marker): void {
    this.members.delete(marker);
  }

  /** To be called when the map has come to rest and when markers have come or gone. */
  arrange(): void {
    const bounds = this.map.getBounds();
    if (!bounds) return;
    // What a finger can bring into sight before the map rests again is ready.
    const [from, to] = [toSpot(bounds.getSouthWest()), toSpot(bounds.getNorthEast())];
    const [width, height] = [to.x - from.x, from.y - to.y];
    const isNear = ({ x, y }: Spot) =>
      x > from.x - width && x < to.x + width && y > to.y - height && y < from.y + height;

    const shown: typeof this.shown = new Map();
    for (const group of this.findGroups(this.map.getZoom()!)) {
      if (!isNear(group)) continue;
      const [first, ...others] = group.markers;
      const { renderer } = this.options;
      const key = renderer && others.length ? `${group.x} ${group.y} ${group.markers.length}` : first;
      const marker = this.shown.get(key) ?? (key === first ? first : this.draw(renderer!, group));
      if (!this.shown.delete(key)) marker.setMap(this.map);
      shown.set(key, marker);
    }
    for (const marker of this.shown.values()) marker.setMap(null);
    this.shown = shown;
  }

  /** Each marker joins the first group in reach, which can only lie in the squares around it. */
  private findGroups(zoom: number): Group[] {
    const { radius, closestZoom } = this.options;
    if (zoom >= closestZoom)
      return [...this.members].map(([marker, spot]) => ({ ...spot, markers: [marker] }));
    const reach = radius / (256 * 2 ** zoom);
    const columns = Math.ceil(1 / reach);
    const squares = new Map<number, Group[]>();
    const groups: Group[] = [];
    for (const [marker, { x, y, isFree }] of this.members) {
      const square = Math.floor(y / reach) * columns + Math.floor(x / reach);
      let near: Group | undefined;
      for (let row = -columns; row <= columns && !near; row += columns) {
        for (let at = square + row - 1; at <= square + row + 1 && !near; at++)
          near = squares.get(at)?.find((group) => Math.hypot(group.x - x, group.y - y) < reach);
      }
      if (near) {
        if (isFree && !near.isFree) near.markers.unshift(marker);
        else near.markers.push(marker);
        near.isFree ||= isFree;
        continue;
      }
      const group = { x, y, markers: [marker], isFree };
      groups.push(group);
      if (squares.has(square)) squares.get(square)!.push(group);
      else squares.set(square, [group]);
    }
    return groups;
  }

  private draw(renderer: ClustererRenderer, { markers }: Group): google.maps.Marker {
    const position = markers[0].getPosition()!;
    const marker = renderer.render({ count: markers.length, position });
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
