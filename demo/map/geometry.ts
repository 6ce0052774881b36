/** Positions as the service hands them out. */
import { degreesOf, type Spot, spotOf } from './land/ground.ts';

type Position = google.maps.LatLng | google.maps.LatLngLiteral;

export class LatLng implements Pick<google.maps.LatLng, 'lat' | 'lng'> {
  readonly #latitude: number;
  readonly #longitude: number;

  constructor(latitude: number | Position, longitude = 0) {
    const { lat, lng } = typeof latitude === 'object' ? latitude : { lat: latitude, lng: longitude };
    this.#latitude = typeof lat === 'function' ? lat.call(latitude) : Number(lat);
    this.#longitude = typeof lng === 'function' ? lng.call(latitude) : Number(lng);
  }

  lat(): number {
    return this.#latitude;
  }

  lng(): number {
    return this.#longitude;
  }
}

export function spotAt(position: Position): Spot {
  const place = new LatLng(position);
  return spotOf(place.lat(), place.lng());
}

/** The types know positions only with all members of the real service. */
export function positionAt(spot: Spot): google.maps.LatLng {
  const { latitude, longitude } = degreesOf(spot);
  return new LatLng(latitude, longitude) as unknown as google.maps.LatLng;
}

export class LatLngBounds implements Pick<
  google.maps.LatLngBounds,
  'contains' | 'extend' | 'getCenter' | 'getNorthEast' | 'getSouthWest'
> {
  #south = 90;
  #west = 180;
  #north = -90;
  #east = -180;

  constructor(southWest?: Position | null, northEast?: Position | null) {
    if (southWest) this.extend(southWest);
    if (northEast) this.extend(northEast);
  }

  contains(position: Position): boolean {
    const place = new LatLng(position);
    return (
      place.lat() >= this.#south &&
      place.lat() <= this.#north &&
      place.lng() >= this.#west &&
      place.lng() <= this.#east
    );
  }

  extend(position: Position): google.maps.LatLngBounds {
    const place = new LatLng(position);
    this.#south = Math.min(this.#south, place.lat());
    this.#north = Math.max(this.#north, place.lat());
    this.#west = Math.min(this.#west, place.lng());
    this.#east = Math.max(this.#east, place.lng());
    return this as unknown as google.maps.LatLngBounds;
  }

  getCenter(): google.maps.LatLng {
    return corner((this.#south + this.#north) / 2, (this.#west + this.#east) / 2);
  }

  getNorthEast(): google.maps.LatLng {
    return corner(this.#north, this.#east);
  }

  getSouthWest(): google.maps.LatLng {
    return corner(this.#south, this.#west);
  }
}

const corner = (latitude: number, longitude: number) =>
  new LatLng(latitude, longitude) as unknown as google.maps.LatLng;

export class Point {
  x: number;
  y: number;

  constructor(x: number, y: number) {
    this.x = x;
    this.y = y;
  }
}

export class Size {
  width: number;
  height: number;

  constructor(width: number, height: number) {
    this.width = width;
    this.height = height;
  }
}
