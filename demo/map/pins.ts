/** What stands on the ground and keeps its size while the ground grows: markers and circles. */
import { type Camera, scaleOf } from './camera.ts';
import { type Spot, spotOf } from './ground.ts';

export interface Pin {
  readonly element: HTMLElement;
  spot: Spot;
  /** Half the width on the ground, for what grows with it. */
  radius?: number; // m
  /** The zoom for which the element has been put in its place. */
  zoom?: number;
}

/** How many elements move within one picture, so that thousands of them don't hold up the map. */
const share = 200;

const margin = 100; // px around the map in which pins are kept ready

export class Pins {
  readonly element = document.createElement('div');
  private readonly pins = new Set<Pin>();
  /** Where the element's own zero lies, and for which zoom. */
  private origin: { readonly spot: Spot; readonly zoom: number } = { spot: spotOf(0, 0), zoom: 0 };

  constructor() {
    this.element.style.cssText = 'position: absolute; will-change: transform, opacity';
  }

  add(pin: Pin): void {
    this.pins.add(pin);
  }

  remove(pin: Pin): void {
    this.pins.delete(pin);
    pin.element.remove();
    pin.zoom = undefined;
  }

  /** Puts a pin in its place again whose spot or radius has changed. */
  update(pin: Pin): void {
    if (pin.zoom !== undefined) pin.zoom = NaN;
  }

  /** True when there is more to do with the next picture. */
  show(camera: Camera): boolean {
    const { view, width, height } = camera;
    if (view.zoom !== this.origin.zoom) this.origin = { spot: view.center, zoom: view.zoom };
    const scale = scaleOf(view.zoom);
    let left = share;
    let isLate = false;
    let isAstray = false;

    for (const pin of this.pins) {
      const [x, y] = camera.toScreen(pin.spot);
      const reach = margin + (pin.radius ?? 0) * scale;
      const isNear = x > -reach && y > -reach && x < width + reach && y < height + reach;
      const isShown = pin.zoom !== undefined;
      if (isNear ? pin.zoom === view.zoom : !isShown) continue;
      if (!left) {
        isLate = true;
        isAstray ||= isShown;
        continue;
      }
      left--;
      if (isNear) {
        this.place(pin, scale);
        if (!isShown) this.element.append(pin.element);
        pin.zoom = view.zoom;
      } else {
        pin.element.remove();
        pin.zoom = undefined;
      }
    }
    const [x, y] = camera.toScreen(this.origin.spot);
    this.element.style.transform = `translate(${Math.round(x)}px, ${Math.round(y)}px)`;
    // Too many to follow a zoom: they come back when each one has its place.
    this.element.style.opacity = isAstray ? '0' : '1';
    return isLate;
  }

  private place({ element, spot, radius }: Pin, scale: number): void {
    const [x, y] = [0, 1].map((axis) => Math.round((spot[axis] - this.origin.spot[axis]) * scale));
    element.style.transform = `translate(${x}px, ${y}px)`;
    if (radius === undefined) return;
    element.style.width = element.style.height = `${2 * radius * scale}px`;
    element.style.margin = `${-radius * scale}px`;
  }
}
