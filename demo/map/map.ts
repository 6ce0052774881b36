/** The map itself, with the members of the service's map that the app uses. */
import { Camera } from './camera.ts';
import { listen, trigger } from './events.ts';
import { positionAt, spotAt } from './geometry.ts';
import { followGestures, type Grip } from './gestures.ts';
import { spotOf } from './land/ground.ts';
import type { Look } from './drawing/cartographer.ts';
import { paletteFor } from './drawing/palette.ts';
import { Pins } from './pins.ts';
import { beside } from './script.ts';
import { Ground } from './tiles.ts';

/** What an element on the map does with fingers. */
export interface Touchable {
  /**
   * An element with a tap of its own takes the click: the map then triggers no `click` itself.
   */
  readonly tap?: () => void;
  /** Set while a finger may drag the element. */
  readonly grip?: () => Grip | undefined;
}

/** What markers, circles and layers need of their map and the app cannot see. */
export interface Stage {
  readonly camera: Camera;
  readonly pins: Pins;
  readonly showTraffic: (isShown: boolean) => void;
}

/**
 * Asked with the very target of an event, never with its parents, so a child that can be hit needs
 * an entry of its own. The weak keys don't keep removed elements in memory.
 */
export const touchables = new WeakMap<EventTarget, Touchable>();

const stages = new WeakMap<object, Stage>();

/**
 * Works for a `DemoMap`, which enters itself in `#build`. For another object the `!` merely hides
 * an `undefined`.
 */
export const stageOf = (map: object) => stages.get(map)!;

const template = `
  <style>
    .demo-map { position: relative; width: 100%; height: 100%; overflow: clip; font: 500 11px system-ui, sans-serif }
    .demo-map > * { position: absolute }
    .demo-map-surface { inset: 0; overflow: clip; user-select: none; outline-offset: -3px }
    /* With thousands of markers this slows the browser down, so only devices with a touch screen get it. */
    @media (any-pointer: coarse) { .demo-map-surface { touch-action: none } }
    .demo-map-zoom { right: 10px; top: 50%; translate: 0 -50%; border-radius: 8px; overflow: clip; box-shadow: 0 1px 4px #0005 }
    .demo-map-zoom button { display: block; width: 40px; height: 40px; border: 0; background: #fff; color: #444; font: 24px/1 system-ui, sans-serif }
    .demo-map-zoom button + button { border-top: 1px solid #ddd }
    .demo-map-note { right: 0; bottom: 0; padding: 2px 6px; background: #fffc; color: #333; text-decoration: none }
  </style>
  <div class="demo-map-surface" tabindex="0" role="group" aria-label="Kartenausschnitt"></div>
  <div class="demo-map-zoom">
    <button type="button" aria-label="Vergrößern">+</button>
    <button type="button" aria-label="Verkleinern">−</button>
  </div>
  <a class="demo-map-note" target="_blank" href="${beside('../../map')}">Demokarte · Orte: GeoNames</a>
`;

export class DemoMap implements Pick<
  google.maps.Map,
  | 'addListener'
  | 'getBounds'
  | 'getCenter'
  | 'getZoom'
  | 'moveCamera'
  | 'panTo'
  | 'setMapTypeId'
  | 'setOptions'
  | 'setZoom'
> {
  readonly #camera: Camera;
  readonly #ground: Ground;
  readonly #pins = new Pins();
  readonly #root = document.createElement('div');
  #options: google.maps.MapOptions;
  #hasTraffic = false;
  /** What the app was told last. */
  #last = { zoom: 0, view: '', isAtRest: false, isComplete: false };

  /**
   * The order counts: `#look` reads `#options`, so they are set before the ground is made, and
   * `setOptions` needs the elements that `#build` creates.
   */
  constructor(element: HTMLElement, options: google.maps.MapOptions = {}) {
    const { center, zoom } = options;
    this.#options = options;
    this.#camera = new Camera(
      { center: center ? spotAt(center) : spotOf(51, 10), zoom: zoom ?? 6 },
      (isAtRest) => this.#draw(isAtRest),
    );
    // A tile that arrives wakes the camera, so that `#draw` runs again and can find the ground
    // complete.
    this.#ground = new Ground(this.#look(), () => this.#camera.wake());
    this.#build();
    this.setOptions(options);
    element.replaceChildren(this.#root);
  }

  addListener(name: string, handler: (...details: unknown[]) => void): google.maps.MapsEventListener {
    return listen(this, name, handler);
  }

  getCenter(): google.maps.LatLng {
    return positionAt(this.#camera.view.center);
  }

  /**
   * Taken from the goal, not from the view, so it can be ahead of what is seen during a zoom. A
   * goal of 12.4 gives 12.
   */
  getZoom(): number {
    return Math.round(this.#camera.goal.zoom);
  }

  /** Breaks off a glide to another place. */
  setZoom(zoom: number): void {
    this.#camera.go({ center: this.#camera.view.center, zoom });
  }

  moveCamera({ center, zoom }: google.maps.CameraOptions): void {
    // Passes on only what is given. A zoom of 0 counts as given, hence the comparison with null.
    this.#camera.jump({ ...(center && { center: spotAt(center) }), ...(zoom != null && { zoom }) });
  }

  panTo(position: google.maps.LatLng | google.maps.LatLngLiteral): void {
    const center = spotAt(position);
    const [x, y] = this.#camera.toScreen(center);
    const { width, height } = this.#camera;
    // Far means more than half a map beyond an edge. On a map 400 px wide, an x from -200 to 600
    // still glides, if y is near as well; -201 jumps.
    const isFar = x < -width / 2 || y < -height / 2 || x > 1.5 * width || y > 1.5 * height;
    if (isFar) this.#camera.jump({ center });
    else this.#camera.go({ center });
  }

  /** None before the map has been drawn for the first time. */
  getBounds(): google.maps.LatLngBounds | undefined {
    if (!this.#last.view) return undefined;
    const [left, top, right, bottom] = this.#camera.boxOf(this.#camera.view);
    // Has just these two methods, which the cast below hides from the compiler. The corners are
    // those of the moment of the call and don't follow the map.
    const bounds = {
      getSouthWest: () => positionAt([left, bottom]),
      getNorthEast: () => positionAt([right, top]),
    };
    return bounds as google.maps.LatLngBounds;
  }

  setMapTypeId(mapTypeId: string): void {
    this.setOptions({ mapTypeId });
  }

  setOptions(options: google.maps.MapOptions): void {
    // Options that are not named keep their value, while one given as `undefined` replaces the old
    // one.
    this.#options = { ...this.#options, ...options };
    const { zoomControl, gestureHandling } = this.#options;
    this.#part('zoom').hidden = !zoomControl;
    const isInPage = gestureHandling === 'cooperative' || gestureHandling === 'none';
    // The page keeps scrolling under a finger in these two modes. The empty string removes the
    // inline value, so that the style sheet decides again.
    this.#part('surface').style.touchAction = isInPage ? 'pan-x pan-y' : '';
    this.#dress();
  }

  #part(name: string): HTMLElement {
    return this.#root.querySelector<HTMLElement>(`.demo-map-${name}`)!;
  }

  #look(): Look {
    return {
      palette: paletteFor(this.#options.mapTypeId ?? 'roadmap', this.#options.styles ?? []),
      hasTraffic: this.#hasTraffic,
    };
  }

  /** Draws the ground anew if it shall look different. */
  #dress(): void {
    const look = this.#look();
    this.#part('surface').style.background = look.palette.land ?? '';
    // The ground compares looks by identity, so even an equal new object would have every tile
    // drawn again. Comparing the contents avoids that when, say, only `zoomControl` changes.
    if (JSON.stringify(look) !== JSON.stringify(this.#ground.look)) this.#ground.look = look;
    this.#camera.wake();
  }

  #build(): void {
    const [camera, root] = [this.#camera, this.#root];
    stages.set(this, {
      camera,
      pins: this.#pins,
      showTraffic: (isShown) => {
        this.#hasTraffic = isShown;
        this.#dress();
      },
    });
    root.className = 'demo-map';
    root.role = 'region';
    root.ariaLabel = 'Karte';
    root.innerHTML = template;
    // Also reports the first size once the root is laid out. As long as width or height is zero,
    // `#draw` does nothing and triggers no event.
    new ResizeObserver(() => camera.resize(root.clientWidth, root.clientHeight)).observe(root);

    const surface = this.#part('surface');
    // The pins come second so that they lie over the ground.
    surface.append(this.#ground.element, this.#pins.element);
    followGestures(surface, camera, {
      handling: () => this.#options.gestureHandling,
      gripAt: (target) => touchables.get(target!)?.grip?.(),
      onTap: ({ target }, point) => {
        const tap = touchables.get(target!)?.tap;
        if (tap) tap();
        else trigger(this, 'click', { latLng: positionAt(camera.toGround(point)) });
        return !!tap;
      },
    });
    surface.addEventListener('dblclick', () => trigger(this, 'dblclick'));
    // Relies on the order in the template: first the button that enlarges, then the one that
    // reduces.
    const [larger, smaller] = this.#part('zoom').querySelectorAll('button');
    larger.onclick = () => this.setZoom(this.getZoom() + 1);
    smaller.onclick = () => this.setZoom(this.getZoom() - 1);
  }

  #draw(isAtRest: boolean): void {
    const camera = this.#camera;
    if (!camera.width || !camera.height) return;
    const isComplete = this.#ground.show(camera);
    // Pins change only a limited number of elements per frame; true means that some may be left,
    // so another frame is asked for.
    if (this.#pins.show(camera)) camera.wake();

    const { center, zoom } = camera.view;
    const view = [center, zoom, camera.width, camera.height].join();
    const before = this.#last;
    // Replaced before the events go out, so that a handler can already call `getBounds` during the
    // very first one.
    this.#last = { zoom: this.getZoom(), view, isAtRest, isComplete };
    // Not triggered by the first drawing, when there is no earlier view. As the zoom is rounded,
    // fractions in between trigger nothing here, though they do change the bounds.
    if (before.view && this.#last.zoom !== before.zoom) trigger(this, 'zoom_changed');
    if (view !== before.view) trigger(this, 'bounds_changed');
    // Once for each rest: a further drawing at rest with the same view, such as after a tile has
    // arrived, stays silent. The next line does the same for complete tiles.
    if (isAtRest && (view !== before.view || !before.isAtRest)) trigger(this, 'idle');
    if (isComplete && (view !== before.view || !before.isComplete)) trigger(this, 'tilesloaded');
  }
}
