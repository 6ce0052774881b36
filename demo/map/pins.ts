/** What stands on the ground and keeps its size while the ground grows: markers and circles. */
import { type Camera, scaleOf, type View } from './camera.ts';
import type { Spot } from './land/ground.ts';

export interface Pin {
  spot: Spot;
  /** Half the width on the ground, for what grows with it. */
  radius?: number; // m
  /** Lies over the pins that have a lower one, or none. */
  readonly zIndex?: number;
  /** Made when the pin comes into view for the first time. */
  readonly element: () => HTMLElement;
  /** The zoom for which the element has been put in its place; without it the element is not shown. */
  zoom?: number;
}

/** How many elements change within one frame, so that thousands of them don't hold up the map. */
const share = 20;

/** How many elements follow a zoom; more of them vanish meanwhile. */
const followers = 150;

/** Beyond every place on the map. */
const farSouth = 1e9;

const margin = 100; // px around the map in which pins are kept ready

/** The browser lays out and paints a band by itself when one of its pins changes. */
const bandHeight = 100; // px

export class Pins {
  readonly element = document.createElement('div');
  /** From north to south, in the order in which they overlap. */
  private pins: Pin[] = [];
  private isSorted = true;
  private readonly bands = new Map<number, HTMLElement>();
  private count = 0;
  /** Where the element's own zero lies, and for which zoom. */
  private origin: View = { center: [0, 0], zoom: NaN };

  constructor() {
    this.element.style.cssText = 'position: absolute; will-change: transform, opacity';
  }

  add(pin: Pin): void {
    this.pins.push(pin);
    this.isSorted = false;
  }

  remove(pin: Pin): void {
    this.pins = this.pins.filter((other) => other !== pin);
    this.detach(pin);
  }

  /** Puts a pin in its place again whose spot or radius has changed. */
  update(pin: Pin): void {
    if (pin.zoom !== undefined) pin.zoom = NaN;
  }

  /** True when there is more to do with the next frame. */
  show(camera: Camera): boolean {
    const { view, width, height } = camera;
    const isZooming = !Number.isInteger(view.zoom);
    if (isZooming && this.count > followers) {
      this.element.style.opacity = '0';
      return false;
    }
    const hasZoomed = view.zoom !== this.origin.zoom;
    if (hasZoomed) this.origin = view;
    if (!this.isSorted) this.pins.sort((a, b) => a.spot[1] - b.spot[1]);
    this.isSorted = true;

    const scale = scaleOf(view.zoom);
    let left = share;
    let isAstray = false;
    for (const pin of this.pins) {
      if (pin.zoom === view.zoom) continue;
      const [x, y] = camera.toScreen(pin.spot);
      const reach = margin + (pin.radius ?? 0) * scale;
      const isNear = x > -reach && y > -reach && x < width + reach && y < height + reach;
      const isShown = pin.zoom !== undefined;
      if (!isNear && !isShown) continue;
      if (!left) {
        isAstray ||= isShown;
        continue;
      }
      left--;
      if (isNear) this.place(pin, scale);
      else this.detach(pin);
    }
    const [x, y] = camera.toScreen(this.origin.center);
    this.element.style.transform = `translate(${Math.round(x)}px, ${Math.round(y)}px)`;
    this.element.style.opacity = isAstray ? '0' : '1';
    return !left;
  }

  private place(pin: Pin, scale: number): void {
    const { spot, radius, zIndex } = pin;
    const element = pin.element();
    const [x, y] = [0, 1].map((axis) => Math.round((spot[axis] - this.origin.center[axis]) * scale));
    // A transform for each would cost the browser far more whenever the map moves.
    element.style.left = `${x}px`;
    element.style.top = `${y}px`;
    element.style.zIndex = String(Math.round(spot[1] / 10));
    if (radius !== undefined) {
      element.style.width = element.style.height = `${2 * radius * scale}px`;
      element.style.margin = `${-radius * scale}px`;
    }
    if (pin.zoom === undefined) {
      // Circles lie under everything.
      this.bandAt(zIndex ? farSouth + zIndex : radius === undefined ? spot[1] : 0, scale).append(element);
      this.count++;
    }
    pin.zoom = this.origin.zoom;
  }

  private detach(pin: Pin): void {
    if (pin.zoom === undefined) return;
    const band = pin.element().parentElement!;
    pin.element().remove();
    this.count--;
    if (!band.firstChild) {
      band.remove();
      this.bands.delete(Number(band.style.zIndex));
    }
    pin.zoom = undefined;
  }

  private bandAt(y: number, scale: number): HTMLElement {
    const top = Math.round(Math.floor((y * scale) / bandHeight) * (bandHeight / scale));
    if (!this.bands.has(top)) {
      const band = document.createElement('div');
      band.style.cssText = `position: absolute; will-change: transform; contain: layout size style; z-index: ${top}`;
      this.bands.set(top, band);
      this.element.append(band);
    }
    return this.bands.get(top)!;
  }
}
