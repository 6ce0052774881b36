/** Markers: images that stand on the map and can be clicked. */
import { bitmapOf } from './bitmaps.ts';
import { listen, trigger } from './events.ts';
import { positionAt, spotAt } from './geometry.ts';
import { type Stage, stageOf, touchables } from './map.ts';
import type { Pin } from './pins.ts';

type Icon = google.maps.Icon | google.maps.Symbol;

export class Marker implements Pick<
  google.maps.Marker,
  'addListener' | 'getPosition' | 'setDraggable' | 'setIcon' | 'setMap' | 'setPosition' | 'setTitle'
> {
  /**
   * The same object for the marker's whole life: `Pins` finds it by identity and notes in its
   * `zoom` whether it is shown.
   */
  readonly #pin: Pin;
  #options: google.maps.MarkerOptions;
  #element?: HTMLElement;
  #stage?: Stage;

  constructor(options: google.maps.MarkerOptions = {}) {
    this.#options = options;
    this.#pin = {
      spot: [0, 0],
      zIndex: options.zIndex ?? undefined,
      // Made once, when the pin is first placed. Until then the setters only store their options,
      // and `#createElement` applies the latest ones.
      element: () => (this.#element ??= this.#createElement()),
    };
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
    // Null leaves the marker where it is; `setMap(null)` is what takes it away.
    if (!position) return;
    this.#pin.spot = spotAt(position);
    // Only marks the pin as misplaced. The element moves with the next drawing, which waking the
    // camera brings about.
    this.#stage?.pins.update(this.#pin);
    this.#stage?.camera.wake();
  }

  setDraggable(draggable: boolean | null): void {
    this.#options = { ...this.#options, draggable };
    if (this.#element) this.#dress(this.#element);
  }

  setIcon(icon: string | Icon | null): void {
    this.#options = { ...this.#options, icon };
    if (this.#element) this.#dress(this.#element);
  }

  setMap(map: google.maps.Map | google.maps.StreetViewPanorama | null): void {
    // Leaves the old map first, so that setting the same map twice doesn't add the pin twice.
    // Without a map, later calls of `setPosition` only change the spot.
    this.#stage?.pins.remove(this.#pin);
    this.#stage?.camera.wake();
    this.#stage = map ? stageOf(map) : undefined;
    this.#stage?.pins.add(this.#pin);
    this.#stage?.camera.wake();
  }

  setTitle(title: string | null): void {
    this.#options = { ...this.#options, title };
    if (this.#element) this.#dress(this.#element);
  }

  #createElement(): HTMLElement {
    // Read only here, so it is settled once the element exists.
    const { clickable = true } = this.#options;
    const element = document.createElement('div');
    element.style.cssText = `position: absolute; ${clickable ? 'cursor: pointer' : 'pointer-events: none'}`;
    if (clickable) {
      element.role = 'button';
      // A function, as the position has to be that of the event, not that of the element's
      // creation. It is the marker's place, not the point that was hit.
      const details = () => ({ latLng: this.getPosition() });
      touchables.set(element, {
        tap: () => trigger(this, 'click', details()),
        // Asks for the option at each call, so `setDraggable` works without a new entry in
        // `touchables`.
        grip: () =>
          this.#options.draggable
            ? { move: (x, y) => this.#move(x, y), drop: () => trigger(this, 'dragend', details()) }
            : undefined,
      });
    }
    this.#dress(element);
    return element;
  }

  /**
   * Adds x and y to the present place, so each call has to bring the step since the last one, not
   * the whole way. From (100, 50) a step of (5, -3) leads to (105, 47) on the screen.
   */
  #move(x: number, y: number): void {
    const { camera } = this.#stage!;
    const [left, top] = camera.toScreen(this.#pin.spot);
    this.setPosition(positionAt(camera.toGround([left + x, top + y])));
  }

  #dress(element: HTMLElement): void {
    const { title, draggable } = this.#options;
    const icon = this.#options.icon as Icon | undefined;
    element.title = title ?? '';
    // Keeps the browser from scrolling with the finger that drags the marker.
    element.style.touchAction = draggable ? 'none' : '';
    if (!icon) return;
    if ('path' in icon) this.#drawCircle(element, icon);
    else this.#showImage(element, icon);
  }

  #showImage({ style }: HTMLElement, icon: google.maps.Icon): void {
    const { url, anchor, size, scaledSize = size } = icon;
    if (!scaledSize) throw new Error('The demo map needs the size of an icon.');
    style.width = `${scaledSize.width}px`;
    style.height = `${scaledSize.height}px`;
    // Moves the image so that its anchor lies on the spot: an anchor of (30, 71) gives `-71px 0 0
    // -30px`. Without one, the next line puts the middle of the lower edge there.
    style.margin = anchor ? `${-anchor.y}px 0 0 ${-anchor.x}px` : '';
    style.translate = anchor ? '' : '-50% -100%';
    void bitmapOf(url, scaledSize).then((bitmap) => {
      // The bitmap comes later, when another icon may have been set; that one must not be
      // overwritten. Changing the title or draggability keeps the same icon object, so the check
      // still holds.
      if (this.#options.icon === icon) style.background = `url("${bitmap}") 0 0 / 100% 100%`;
    });
  }

  #drawCircle(element: HTMLElement, { scale, fillColor, fillOpacity }: google.maps.Symbol): void {
    const radius = scale ?? 10;
    // A symbol needs a label in the options, as there is no fallback for a missing one.
    const { text, color, fontSize, fontWeight } = this.#options.label as google.maps.MarkerLabel;
    element.textContent = text;
    // The height comes from the line height, which also centres the text. A scale of 12 gives a
    // circle 24 px wide, and the margin of -12 px puts its centre on the spot.
    element.style.cssText += `width: ${2 * radius}px; margin: ${-radius}px; border-radius: 50%; text-align: center;
      font: ${fontWeight} ${fontSize}/${2 * radius}px system-ui, sans-serif; color: ${color};
      background: color-mix(in srgb, ${fillColor} ${(fillOpacity ?? 1) * 100}%, transparent)`;
  }
}
