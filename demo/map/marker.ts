/** Markers: images that stand on the map and can be clicked. */
import { listen, trigger } from './events.ts';
import { positionAt, spotAt } from './geometry.ts';
import { type Stage, stageOf } from './map.ts';
import type { Pin } from './pins.ts';

type Position = google.maps.LatLng | google.maps.LatLngLiteral;
type Icon = google.maps.Icon | google.maps.Symbol;

let count = 0;

export class Marker implements Pick<
  google.maps.Marker,
  'addListener' | 'getPosition' | 'getVisible' | 'setDraggable' | 'setIcon' | 'setMap' | 'setPosition'
> {
  /** The clusterer compares markers by the members that it can see. */
  readonly id = ++count;
  readonly #image = new Image();
  readonly #pin: Pin;
  readonly #label?: google.maps.MarkerLabel;
  #isDraggable: boolean;
  #stage?: Stage;

  constructor(options: google.maps.MarkerOptions = {}) {
    const { position, map, icon, label, title = '', clickable = true, draggable = false } = options;
    this.#label = typeof label === 'string' ? { text: label } : (label ?? undefined);
    this.#isDraggable = !!draggable;
    this.#image.title = title ?? '';
    this.#image.alt = title || (this.#label?.text ?? '');
    this.#image.draggable = false;
    this.#image.style.cssText = 'position: absolute; max-width: none; cursor: pointer';
    if (clickable) this.#image.role = 'button';
    else this.#image.style.pointerEvents = 'none';
    this.#pin = { element: this.#image, spot: [0, 0] };
    if (position) this.setPosition(position);
    this.setIcon(icon as Icon);
    if (map) this.setMap(map as google.maps.Map);
  }

  addListener(name: string, handler: (...details: unknown[]) => void): google.maps.MapsEventListener {
    return listen(this, name, handler);
  }

  getPosition(): google.maps.LatLng {
    return positionAt(this.#pin.spot);
  }

  setPosition(position: Position | null): void {
    if (!position) return;
    this.#pin.spot = spotAt(position);
    // What lies further south stands in front.
    this.#image.style.zIndex = String(Math.round(this.#pin.spot[1] / 10));
    this.#stage?.pins.update(this.#pin);
    this.#stage?.camera.wake();
  }

  getVisible(): boolean {
    return true;
  }

  setDraggable(isDraggable: boolean | null): void {
    this.#isDraggable = !!isDraggable;
  }

  setIcon(icon: string | Icon | null): void {
    if (!icon || typeof icon === 'string') return;
    const image = this.#image;
    if ('url' in icon) {
      const { url, anchor, size, scaledSize = size } = icon;
      if (image.src !== url) image.src = url;
      if (scaledSize) [image.width, image.height] = [scaledSize.width, scaledSize.height];
      image.style.translate = anchor ? `${-anchor.x}px ${-anchor.y}px` : '-50% -100%';
    } else {
      image.src = draw(icon, this.#label);
      image.style.translate = '-50% -50%';
    }
  }

  setMap(map: google.maps.Map | google.maps.StreetViewPanorama | null): void {
    this.#stage?.pins.remove(this.#pin);
    this.#stage?.camera.wake();
    this.#stage = map ? stageOf(map) : undefined;
    if (!this.#stage) return;
    const { camera, pins, touchables } = this.#stage;
    const details = () => ({ latLng: this.getPosition() });
    touchables.set(this.#image, {
      tap: () => trigger(this, 'click', details()),
      grip: () =>
        this.#isDraggable
          ? {
              move: (x, y) => {
                const [left, top] = camera.toScreen(this.#pin.spot);
                this.setPosition(positionAt(camera.toGround([left + x, top + y])));
              },
              drop: () => trigger(this, 'dragend', details()),
            }
          : undefined,
    });
    pins.add(this.#pin);
    camera.wake();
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
