/** The map itself, with the members of the service's map that the app and the marker clusterer use. */
import { Camera, scaleOf } from './camera.ts';
import { listen, trigger } from './events.ts';
import { LatLngBounds, positionAt, spotAt } from './geometry.ts';
import { followGestures, type Grip } from './gestures.ts';
import { spotOf } from './ground.ts';
import { paletteFor } from './palette.ts';
import { Pins } from './pins.ts';
import { beside } from './script.ts';
import { Ground } from './tiles.ts';

/** What an element on the map does with fingers. */
export interface Touchable {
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

export const touchables = new WeakMap<EventTarget, Touchable>();

const stages = new WeakMap<object, Stage>();

export const stageOf = (map: object) => stages.get(map)!;

const styles = `
.demo-map { position: relative; width: 100%; height: 100%; overflow: clip; font: 500 11px system-ui, sans-serif }
.demo-map > * { position: absolute }
.demo-map-surface { inset: 0; overflow: clip; user-select: none; outline-offset: -3px }
@media (any-pointer: coarse) { .demo-map-surface { touch-action: none } }
.demo-map-note { right: 0; bottom: 0; padding: 2px 6px; background: #fffc; color: #333; text-decoration: none }
.demo-map-zoom { right: 10px; top: 50%; translate: 0 -50%; display: grid; gap: 1px; background: #ddd; border-radius: 8px; overflow: clip; box-shadow: 0 1px 4px #0005 }
.demo-map-zoom[hidden] { display: none }
.demo-map-zoom button { width: 40px; height: 40px; border: 0; background: #fff; color: #444; font: 24px/1 system-ui, sans-serif; cursor: pointer }
`;

export class DemoMap implements Pick<
  google.maps.Map,
  | 'addListener'
  | 'fitBounds'
  | 'getBounds'
  | 'getMapTypeId'
  | 'getProjection'
  | 'getZoom'
  | 'panTo'
  | 'setMapTypeId'
  | 'setOptions'
  | 'setZoom'
> {
  readonly #camera: Camera;
  readonly #ground: Ground;
  readonly #pins = new Pins();
  readonly #zoomControl = document.createElement('div');
  #options: google.maps.MapOptions;
  #hasTraffic = false;
  #last = { zoom: NaN, view: '', isAtRest: false };

  constructor(element: HTMLElement, options: google.maps.MapOptions = {}) {
    const { center, zoom } = options;
    this.#options = options;
    this.#camera = new Camera(
      { center: center ? spotAt(center) : spotOf(51, 10), zoom: zoom ?? 6 },
      (isAtRest) => this.#draw(isAtRest),
    );
    this.#ground = new Ground(this.#look(), () => this.#camera.wake());
    this.#build(element);
    this.setOptions({});
  }

  addListener(name: string, handler: (...details: unknown[]) => void): google.maps.MapsEventListener {
    return listen(this, name, handler);
  }

  getZoom(): number {
    return Math.round(this.#camera.goal.zoom);
  }

  setZoom(zoom: number): void {
    this.#camera.go({ zoom });
  }

  panTo(position: google.maps.LatLng | google.maps.LatLngLiteral): void {
    const center = spotAt(position);
    const [x, y] = this.#camera.toScreen(center);
    const { width, height } = this.#camera;
    const isFar = x < -width / 2 || y < -height / 2 || x > 1.5 * width || y > 1.5 * height;
    if (isFar) this.#camera.jump({ center });
    else this.#camera.go({ center });
  }

  /** None before the map has been drawn for the first time. */
  getBounds(): google.maps.LatLngBounds | undefined {
    if (!this.#last.view) return undefined;
    const [left, top, right, bottom] = this.#camera.boxOf(this.#camera.view);
    const bounds = new LatLngBounds(positionAt([left, bottom]), positionAt([right, top]));
    return bounds as unknown as google.maps.LatLngBounds;
  }

  fitBounds(bounds: google.maps.LatLngBounds | google.maps.LatLngBoundsLiteral): void {
    const { getSouthWest, getNorthEast } = bounds as google.maps.LatLngBounds;
    const [left, bottom] = spotAt(getSouthWest.call(bounds));
    const [right, top] = spotAt(getNorthEast.call(bounds));
    const { width, height } = this.#camera;
    const scale = Math.min(width / (right - left), height / (bottom - top)); // px per m
    this.#camera.go({
      center: [(left + right) / 2, (top + bottom) / 2],
      zoom: Math.floor(Math.min(20, Math.log2(scale / scaleOf(0)))),
    });
  }

  getMapTypeId(): string {
    return this.#options.mapTypeId ?? 'roadmap';
  }

  setMapTypeId(mapTypeId: string): void {
    this.setOptions({ mapTypeId });
  }

  setOptions(options: google.maps.MapOptions): void {
    this.#options = { ...this.#options, ...options };
    this.#zoomControl.hidden = !this.#options.zoomControl;
    this.#ground.look = this.#look();
    this.#camera.wake();
  }

  /** The clusterer only asks whether there is one. */
  getProjection(): google.maps.Projection | undefined {
    return this.#last.view ? ({} as google.maps.Projection) : undefined;
  }

  #look() {
    return {
      palette: paletteFor(this.getMapTypeId(), this.#options.styles ?? []),
      hasTraffic: this.#hasTraffic,
    };
  }

  #build(element: HTMLElement): void {
    const camera = this.#camera;
    stages.set(this, {
      camera,
      pins: this.#pins,
      showTraffic: (isShown) => {
        this.#hasTraffic = isShown;
        this.setOptions({});
      },
    });

    const surface = document.createElement('div');
    surface.className = 'demo-map-surface';
    surface.tabIndex = 0;
    surface.role = 'region';
    surface.ariaLabel = 'Karte';
    surface.append(this.#ground.element, this.#pins.element);
    followGestures(surface, camera, {
      canMove: () => this.#options.draggable !== false,
      gripAt: (target) => touchables.get(target!)?.grip?.(),
      onTap: ({ target }, point) => {
        const tap = touchables.get(target!)?.tap;
        if (tap) tap();
        else trigger(this, 'click', { latLng: positionAt(camera.toGround(point)) });
        return !!tap;
      },
    });

    this.#zoomControl.className = 'demo-map-zoom';
    for (const [label, text, step] of [
      ['Vergrößern', '+', 1],
      ['Verkleinern', '−', -1],
    ] as const) {
      const button = document.createElement('button');
      button.type = 'button';
      button.ariaLabel = label;
      button.textContent = text;
      button.onclick = () => this.setZoom(this.getZoom() + step);
      this.#zoomControl.append(button);
    }

    const note = document.createElement('a');
    note.className = 'demo-map-note';
    note.target = '_blank';
    note.href = beside('../../map');
    note.textContent = 'Demokarte · Orte: GeoNames';

    const root = document.createElement('div');
    root.className = 'demo-map';
    const style = document.createElement('style');
    style.textContent = styles;
    root.append(style, surface, this.#zoomControl, note);
    element.replaceChildren(root);
    new ResizeObserver(() => camera.resize(root.clientWidth, root.clientHeight)).observe(root);
  }

  #draw(isAtRest: boolean): void {
    const camera = this.#camera;
    if (!camera.width || !camera.height) return;
    this.#ground.show(camera);
    if (this.#pins.show(camera)) camera.wake();

    const { center, zoom } = camera.view;
    const view = [center, zoom, camera.width, camera.height].join();
    const before = this.#last;
    this.#last = { zoom: this.getZoom(), view, isAtRest };
    if (this.#last.zoom !== before.zoom && !Number.isNaN(before.zoom)) trigger(this, 'zoom_changed');
    if (view !== before.view) trigger(this, 'bounds_changed');
    if (isAtRest && (view !== before.view || !before.isAtRest)) trigger(this, 'idle');
  }
}
