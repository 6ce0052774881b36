import type { Maps } from '@core/map/map-port';
import type { LocationModel } from '@models/location';
import type { ClustererRenderer } from './clusterer-renderer';
import { findGroups, type Group, type Member, type Spot, toSpot } from './marker-groups';

const width = 60; // px, before the edition's factor
const height = 78; // px

/** How long locations may be looked at in one task, so that the map follows the finger. */
const portion = 12; // ms

/** Locations that come closer to each other are one cluster. */
const clusterReach = 60; // px

/** From here on every location stands alone: those at one address could never be told apart. */
const closestZoom = 17;

/** Without clusters each location has its marker, unless more are in sight than move smoothly with the map. */
const mostInSight = 100;

interface Station extends Member {
  readonly location: LocationModel;
}

interface Shown {
  readonly marker: google.maps.Marker;
  /** Only for a marker of one location. */
  show?(location: LocationModel): void;
}

interface Options {
  readonly maps: Maps;
  readonly map: google.maps.Map;
  /** Size of the images in relation to the usual one. */
  readonly relativeSize: number;
  /** Draws a group with its number; without it one of the locations stands for all, a free one if there is any. */
  readonly renderer?: ClustererRenderer;
  readonly isWanted: (location: LocationModel) => boolean;
  readonly titleOf: (location: LocationModel) => string;
  readonly onTap: (location: LocationModel) => void;
}

/**
 * Marks the locations that the user wants to see. Of thousands only those around the area in sight have markers, and
 * only so many that the map shows between them.
 */
export class StationMarkers {
  private readonly options: Options;
  private readonly waiting = new Map<number, LocationModel>();
  private readonly stations = new Map<number, Station>();
  /** What is on the map: single locations by their ids, groups by their place and size. */
  private shown = new Map<number | string, Shown>();
  private readonly icons = new Map<string, google.maps.Icon>();
  /** Valid for one reach, until a location changes. */
  private groups: { readonly reach: number; readonly all: readonly Group<Station>[] } | undefined;
  private nextStep: ReturnType<typeof setTimeout> | undefined;

  constructor(options: Options) {
    this.options = options;
  }

  /** Takes new locations, or what has changed about known ones. */
  update(locations: Iterable<LocationModel>): void {
    for (const location of locations) this.waiting.set(location.id, location);
    if (this.waiting.size) this.refresh();
  }

  /** Takes all markers off the map. */
  stop(): void {
    clearTimeout(this.nextStep);
    this.waiting.clear();
    for (const { marker } of this.shown.values()) marker.setMap(null);
  }

  /** To be called when the map has come to rest. Each step is a task of its own, between the map's frames. */
  refresh(): void {
    this.nextStep ??= setTimeout(() => {
      this.nextStep = undefined;
      if (this.waiting.size) this.updatePortion();
      else this.arrange();
    });
  }

  private arrange(): void {
    const { map, renderer } = this.options;
    // What a finger can bring into sight before the map rests again must be ready, too.
    const isNear = this.surroundings(0.5);
    const reach = this.findReach();
    if (this.groups?.reach !== reach) this.groups = { reach, all: this.group(reach) };

    const shown: typeof this.shown = new Map();
    for (const group of this.groups.all) {
      if (!isNear(group)) continue;
      const [{ location }, ...others] = group.members;
      const isDrawn = renderer && others.length;
      const key = isDrawn ? `${group.x} ${group.y} ${group.members.length}` : location.id;
      const known = this.shown.get(key);
      const entry = known ?? (isDrawn ? this.createGroup(renderer, group) : this.createStation(location));
      entry.show?.(location);
      if (!known) entry.marker.setMap(map);
      this.shown.delete(key);
      shown.set(key, entry);
    }
    for (const { marker } of this.shown.values()) marker.setMap(null);
    this.shown = shown;
  }

  private updatePortion(): void {
    const end = performance.now() + portion;
    for (const [id, location] of this.waiting) {
      this.waiting.delete(id);
      const { latitude, longitude } = location.coordinates;
      if (!this.options.isWanted(location)) this.stations.delete(id);
      else
        this.stations.set(id, {
          ...toSpot(latitude, longitude),
          isFree: location.availableNow,
          location,
        });
      if (performance.now() > end) break;
    }
    this.groups = undefined;
    this.refresh();
  }

  /** How close locations must come to share a marker, as a part of the world's width. */
  private findReach(): number {
    const { map, renderer, relativeSize } = this.options;
    const zoom = map.getZoom()!;
    const pixel = 1 / (256 * 2 ** zoom);
    if (zoom >= closestZoom) return 0;
    if (renderer) return clusterReach * pixel;
    const inSight = [...this.stations.values()].filter(this.surroundings(0));
    return inSight.length > mostInSight ? height * relativeSize * pixel : 0;
  }

  private group(reach: number): readonly Group<Station>[] {
    const stations = [...this.stations.values()];
    return reach
      ? findGroups(stations, reach)
      : stations.map((station) => ({ x: station.x, y: station.y, members: [station] }));
  }

  /** The area in sight, and on each side this part of its size. */
  private surroundings(margin: number): (spot: Spot) => boolean {
    const bounds = this.options.map.getBounds();
    if (!bounds) return () => false;
    const [northEast, southWest] = [bounds.getNorthEast(), bounds.getSouthWest()];
    const from = toSpot(northEast.lat(), southWest.lng());
    const to = toSpot(southWest.lat(), northEast.lng());
    const [x, y] = [(to.x - from.x) * margin, (to.y - from.y) * margin];
    return (spot) => spot.x > from.x - x && spot.x < to.x + x && spot.y > from.y - y && spot.y < to.y + y;
  }

  private createStation(location: LocationModel): Shown {
    const { maps, titleOf, onTap } = this.options;
    const { latitude: lat, longitude: lng } = location.coordinates;
    const marker = new maps.Marker({ position: { lat, lng } });
    let shown:
      { readonly location: LocationModel; readonly image: string; readonly title: string } | undefined;
    marker.addListener('click', () => onTap(shown!.location));
    return {
      marker,
      show: (location) => {
        const [image, title] = [location.markerIcon, titleOf(location)];
        if (shown?.image !== image) marker.setIcon(this.iconOf(image));
        if (shown?.title !== title) marker.setTitle(title);
        shown = { location, image, title };
      },
    };
  }

  private createGroup(renderer: ClustererRenderer, { members }: Group<Station>): Shown {
    const { map } = this.options;
    const { latitude: lat, longitude: lng } = members[0].location.coordinates;
    const marker = renderer.render({ count: members.length, position: { lat, lng } });
    marker.addListener('click', () => map.moveCamera({ center: { lat, lng }, zoom: map.getZoom()! + 2 }));
    return { marker };
  }

  /** Thousands of locations share a few dozen images. */
  private iconOf(url: string): google.maps.Icon {
    let icon = this.icons.get(url);
    if (!icon) {
      const { maps, relativeSize } = this.options;
      const size = new maps.Size(width * relativeSize, height * relativeSize);
      // The tip of the pin stands on the location.
      const anchor = new maps.Point(size.width / 2, size.height * 0.91);
      icon = { url, size, scaledSize: size, origin: new maps.Point(0, 0), anchor };
      this.icons.set(url, icon);
    }
    return icon;
  }
}
