/** What else the app lays on the map: circles and the traffic. */
import { spotAt } from './geometry.ts';
import { degreesOf, widthAt } from './land/ground.ts';
import { type Stage, stageOf } from './map.ts';
import type { Pin } from './pins.ts';

type Position = google.maps.LatLng | google.maps.LatLngLiteral;

export class Circle implements Pick<google.maps.Circle, 'setCenter' | 'setMap' | 'setRadius'> {
  readonly #element = document.createElement('div');
  /**
   * Shared with the stage's pins and changed in place. Without a map it still keeps the latest
   * spot and radius, ready for the next setMap.
   */
  readonly #pin: Pin = { element: () => this.#element, spot: [0, 0], radius: 0 };
  #radius = 0; // m
  #stage?: Stage;

  constructor(options: google.maps.CircleOptions = {}) {
    const { center, radius, map, fillColor, fillOpacity, strokeColor, strokeOpacity, strokeWeight } = options;
    // An opacity of 0.35 becomes 35% of the colour, the rest transparent. Callers turn null into
    // undefined, since only that brings in the default.
    const mix = (color = 'black', opacity = 1) =>
      `color-mix(in srgb, ${color} ${opacity * 100}%, transparent)`;
    this.#element.style.cssText = `position: absolute; box-sizing: border-box; border-radius: 50%; pointer-events: none;
      background: ${mix(fillColor ?? undefined, fillOpacity ?? 1)};
      border: ${strokeWeight ?? 3}px solid ${mix(strokeColor ?? undefined, strokeOpacity ?? 1)}`;
    if (radius) this.#radius = radius;
    if (center) this.setCenter(center);
    // Comes last, so that the pin has its place and size when it is added.
    if (map) this.setMap(map);
  }

  setCenter(center: Position | null): void {
    if (center) this.#pin.spot = spotAt(center);
    this.#update();
  }

  setRadius(radius: number): void {
    this.#radius = radius;
    this.#update();
  }

  /**
   * Leaves the old map before joining the new one; null only leaves.
   */
  setMap(map: google.maps.Map | null): void {
    this.#stage?.pins.remove(this.#pin);
    this.#stage?.camera.wake();
    this.#stage = map ? stageOf(map) : undefined;
    this.#stage?.pins.add(this.#pin);
    this.#update();
  }

  #update(): void {
    // The map is true to scale at 50° north only, so the radius depends on the latitude and is
    // worked out again after each move: 100 m at 60° north become about 129 m of map.
    this.#pin.radius = this.#radius * widthAt(degreesOf(this.#pin.spot).latitude);
    this.#stage?.pins.update(this.#pin);
    this.#stage?.camera.wake();
  }
}

export class TrafficLayer implements Pick<google.maps.TrafficLayer, 'setMap'> {
  #stage?: Stage;

  setMap(map: google.maps.Map | null): void {
    // The map left behind must lose its traffic before the stage is replaced.
    this.#stage?.showTraffic(false);
    this.#stage = map ? stageOf(map) : undefined;
    this.#stage?.showTraffic(true);
  }
}
