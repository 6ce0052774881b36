import type { Maps } from '../../../core/map/map-port';
import type { LocationModel } from '../../../models/location';
import type { MarkerGroups } from './marker-groups';

const width = 60; // px, before the edition's factor
const height = 78; // px

/** How long markers may be drawn for each picture of the screen, so that the map follows the finger. */
const portion = 8; // ms

interface Shown {
  readonly marker: google.maps.Marker;
  location: LocationModel;
  picture: string;
  title: string;
}

interface Options {
  readonly maps: Maps;
  readonly groups: MarkerGroups;
  /** Size of the pictures in relation to the usual one. */
  readonly relativeSize: number;
  readonly isWanted: (location: LocationModel) => boolean;
  readonly titleOf: (location: LocationModel) => string;
  readonly onTap: (location: LocationModel) => void;
}

/** One marker for each location that the user wants to see. */
export class StationMarkers {
  private readonly options: Options;
  private readonly shown = new Map<number, Shown>();
  private readonly waiting = new Map<number, LocationModel>();
  private readonly icons = new Map<string, google.maps.Icon>();
  private frame = 0;

  constructor(options: Options) {
    this.options = options;
  }

  /** Makes the markers of these locations what they should be now; the others stay as they are. */
  draw(locations: Iterable<LocationModel>): void {
    for (const location of locations) this.waiting.set(location.id, location);
    if (this.waiting.size) this.frame ||= requestAnimationFrame(() => this.drawPortion());
  }

  stop(): void {
    cancelAnimationFrame(this.frame);
    this.waiting.clear();
  }

  private drawPortion(): void {
    const end = performance.now() + portion;
    for (const [id, location] of this.waiting) {
      this.waiting.delete(id);
      if (this.options.isWanted(location)) this.put(location);
      else this.remove(id);
      if (performance.now() > end) break;
    }
    this.frame = 0;
    if (this.waiting.size) this.draw([]);
    else this.options.groups.arrange();
  }

  private put(location: LocationModel): void {
    const { maps, groups, titleOf, onTap } = this.options;
    const picture = location.markerIcon;
    const title = titleOf(location);
    const shown = this.shown.get(location.id);
    if (shown) {
      if (shown.picture !== picture) shown.marker.setIcon(this.iconOf(picture));
      if (shown.title !== title) shown.marker.setTitle(title);
      Object.assign(shown, { location, picture, title });
      groups.set(shown.marker, location.availableNow);
      return;
    }
    const { latitude: lat, longitude: lng } = location.coordinates;
    const marker = new maps.Marker({ position: { lat, lng }, icon: this.iconOf(picture), title });
    const entry = { marker, location, picture, title };
    marker.addListener('click', () => onTap(entry.location));
    this.shown.set(location.id, entry);
    groups.set(marker, location.availableNow);
  }

  private remove(id: number): void {
    const shown = this.shown.get(id);
    if (!shown) return;
    this.options.groups.remove(shown.marker);
    this.shown.delete(id);
  }

  /** Thousands of markers share a few dozen pictures. */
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
