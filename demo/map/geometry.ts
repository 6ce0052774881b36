/** Positions as the service hands them out. */
import { degreesOf, type Spot, spotOf } from './land/ground.ts';

type Position = google.maps.LatLng | google.maps.LatLngLiteral;

export class LatLng implements Pick<google.maps.LatLng, 'lat' | 'lng'> {
  readonly #latitude: number;
  readonly #longitude: number;

  /**
   * Takes two numbers or one position, whose members are numbers in a literal and methods in a
   * LatLng. Degrees are neither wrapped nor clamped: 190 stays 190.
   */
  constructor(latitude: number | Position, longitude = 0) {
    const { lat, lng } = typeof latitude === 'object' ? latitude : { lat: latitude, lng: longitude };
    // Taken out of its object, the method has lost its "this"; without the call on the position,
    // reading the private field would throw.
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

/**
 * The detour through LatLng brings both forms of a position down to plain numbers.
 */
export function spotAt(position: Position): Spot {
  const place = new LatLng(position);
  return spotOf(place.lat(), place.lng());
}

/** The types know positions only with all members of the real service. */
export function positionAt(spot: Spot): google.maps.LatLng {
  const { latitude, longitude } = degreesOf(spot);
  return new LatLng(latitude, longitude) as unknown as google.maps.LatLng;
}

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
