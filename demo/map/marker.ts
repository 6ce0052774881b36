/** Markers: images that stand on the map and can be clicked. */
import { listen, trigger } from './events.ts';
import { positionAt, spotAt } from './geometry.ts';
import { type Stage, stageOf, touchables } from './map.ts';
import type { Pin } from './pins.ts';

type Icon = google.maps.Icon | google.maps.Symbol;

let count = 0;

export class Marker implements Pick<
  google.maps.Marker,
  | 'addListener'
  | 'getPosition'
  | 'getVisible'
  | 'setDraggable'
  | 'setIcon'
  | 'setMap'
  | 'setPosition'
  | 'setTitle'
> {
  /** The clusterer compares markers by the members that it can see. */
  readonly id = ++count;
  readonly #pin: Pin = { spot: [0, 0], element: () => (this.#image ??= this.#createImage()) };
  #options: google.maps.MarkerOptions;
  #image?: HTMLImageElement;
  #stage?: Stage;

  constructor(options: google.maps.MarkerOptions = {}) {
    this.#options = options;
    if (options.position) this.setPosition(options.position);
    if (options.map) this.setMap(options.map);
  }

  addListener(name: string, handler: (...details: unknown[]) => void): google.maps.MapsEventListener {
    return listen(this, name, handler);
  }

  getPosition(): google.maps.LatLng {
    return positionAt(this.#pin.spot);
  }

  setPosition(position: google.maps.LatLng | google.maps.LatLngLiteral | null): void {
    if (!position) return;
    this.#pin.spot = spotAt(position);
    this.#stage?.pins.update(this.#pin);
    this.#stage?.camera.wake();
  }

  getVisible(): boolean {
    return true;
  }

  setDraggable(draggable: boolean | null): void {
    this.#options = { ...this.#options, draggable };
  }

  setIcon(icon: string | Icon | null): void {
    this.#options = { ...this.#options, icon };
    if (this.#image) this.#dress(this.#image);
  }

  setMap(map: google.maps.Map | google.maps.StreetViewPanorama | null): void {
    this.#stage?.pins.remove(this.#pin);
    this.#stage?.camera.wake();
    this.#stage = map ? stageOf(map) : undefined;
    this.#stage?.pins.add(this.#pin);
    this.#stage?.camera.wake();
  }

  setTitle(title: string | null): void {
    this.#options = { ...this.#options, title };
    if (this.#image) this.#dress(this.#image);
  }

  #createImage(): HTMLImageElement {
    const { clickable = true } = this.#options;
    const image = new Image();
    image.draggable = false;
    image.style.cssText = `position: absolute; max-width: none; ${clickable ? 'cursor: pointer' : 'pointer-events: none'}`;
    if (clickable) {
      image.role = 'button';
      const details = () => ({ latLng: this.getPosition() });
      touchables.set(image, {
        tap: () => trigger(this, 'click', details()),
        grip: () =>
          this.#options.draggable
            ? { move: (x, y) => this.#move(x, y), drop: () => trigger(this, 'dragend', details()) }
            : undefined,
      });
    }
    this.#dress(image);
    return image;
  }

  #move(x: number, y: number): void {
    const { camera } = this.#stage!;
    const [left, top] = camera.toScreen(this.#pin.spot);
    this.setPosition(positionAt(camera.toGround([left + x, top + y])));
  }

  #dress(image: HTMLImageElement): void {
    const { label, title } = this.#options;
    image.title = title ?? '';
    image.alt = title || (typeof label === 'object' ? (label?.text ?? '') : (label ?? ''));
    const icon = this.#options.icon as Icon | undefined;
    if (!icon) return;
    if ('url' in icon) {
      const { url, anchor, size, scaledSize = size } = icon;
      if (image.src !== url) image.src = url;
      if (scaledSize) [image.width, image.height] = [scaledSize.width, scaledSize.height];
      image.style.margin = anchor ? `${-anchor.y}px 0 0 ${-anchor.x}px` : '';
      image.style.translate = anchor ? '' : '-50% -100%';
    } else {
      image.src = draw(icon, this.#options.label as google.maps.MarkerLabel | undefined);
      image.style.margin = `${-(icon.scale ?? 10)}px`;
    }
  }
}

/** The circle symbol with its label. */
function draw(symbol: google.maps.Symbol, label?: google.maps.MarkerLabel): string {
  const radius = symbol.scale ?? 10;
  const { text = '', color = 'black', fontSize = '14px', fontWeight = '400' } = label ?? {};
  return `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * radius}" height="${2 * radius}">
      <circle cx="50%" cy="50%" r="${radius}" fill="${symbol.fillColor}" fill-opacity="${symbol.fillOpacity}"/>
      <text x="50%" y="50%" dy=".35em" text-anchor="middle" font-family="system-ui, sans-serif"
        font-size="${fontSize}" font-weight="${fontWeight}" fill="${color}">${text}</text>
    </svg>`,
  )}`;
}
