/**
 * Stands for the script of the map service on machines without a key or without internet: `google.maps` with the
 * members that the app uses, and no others. What the app needs beyond them has to be added here.
 */
import { trigger } from './events.ts';
import { LatLng, LatLngBounds, Point, Size } from './geometry.ts';
import { Circle, OverlayView, TrafficLayer } from './layers.ts';
import { DemoMap } from './map.ts';
import { Marker } from './marker.ts';
import { query } from './script.ts';
import { AutocompleteService, AutocompleteSuggestion, Geocoder } from './search.ts';

const earthRadius = 6_378_137; // m, as the service has it

const maps = {
  Circle,
  ControlPosition: { RIGHT_CENTER: 8 },
  Geocoder,
  LatLng,
  LatLngBounds,
  Map: DemoMap,
  MapTypeId: { HYBRID: 'hybrid', ROADMAP: 'roadmap' },
  Marker,
  OverlayView,
  Point,
  Size,
  SymbolPath: { CIRCLE: 0 },
  TrafficLayer,
  event: {
    trigger,
    removeListener: (listener: google.maps.MapsEventListener) => listener.remove(),
  },
  geometry: {
    spherical: {
      computeDistanceBetween(a: google.maps.LatLng, b: google.maps.LatLng): number {
        const radians = Math.PI / 180;
        const [from, to] = [new LatLng(a), new LatLng(b)].map((place) => [
          place.lat() * radians,
          place.lng() * radians,
        ]);
        const haversine =
          Math.sin((to[0] - from[0]) / 2) ** 2 +
          Math.cos(from[0]) * Math.cos(to[0]) * Math.sin((to[1] - from[1]) / 2) ** 2;
        return 2 * earthRadius * Math.asin(Math.sqrt(haversine));
      },
    },
  },
  places: { AutocompleteService, AutocompleteSuggestion },
};

Object.assign(globalThis, { google: { maps } });

const callback = query.get('callback');
if (callback) (globalThis as unknown as Record<string, () => void>)[callback]();
