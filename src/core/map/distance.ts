import type { Coordinates } from '@models/station-context';

interface LatLng {
  readonly lat: number;
  readonly lng: number;
}

/** Metres. The map service counts with the same sphere, so that its distances and ours agree. */
const earthRadius = 6_378_137;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres between two points along the great circle. */
export function distanceBetween(a: LatLng, b: LatLng): number {
  const halfLat = Math.sin(radians(b.lat - a.lat) / 2);
  const halfLng = Math.sin(radians(b.lng - a.lng) / 2);
  const chord = halfLat ** 2 + Math.cos(radians(a.lat)) * Math.cos(radians(b.lat)) * halfLng ** 2;
  return 2 * earthRadius * Math.asin(Math.sqrt(chord));
}

/** The same between two coordinates; null while one of them is unknown. */
export function metresBetween(a: Partial<Coordinates> | null = null, b: Partial<Coordinates>): number | null {
  if (!a?.latitude || !a.longitude || !b.latitude || !b.longitude) return null;
  return distanceBetween({ lat: a.latitude, lng: a.longitude }, { lat: b.latitude, lng: b.longitude });
}
