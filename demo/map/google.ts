/**
 * Stands for the script of the map service on machines without a key or without internet: `google.maps` with the
 * members that the app uses, and no others. What the app needs beyond them has to be added here.
 */
import { Point, Size } from './geometry.ts';
import { Circle, TrafficLayer } from './layers.ts';
import { DemoMap } from './map.ts';
import { Marker } from './marker.ts';
import { query } from './script.ts';
import { AutocompleteService, AutocompleteSuggestion, Geocoder } from './search.ts';

const maps = {
  Circle,
  ControlPosition: { RIGHT_CENTER: 8 },
  Geocoder,
  Map: DemoMap,
  MapTypeId: { HYBRID: 'hybrid', ROADMAP: 'roadmap' },
  Marker,
  Point,
  Size,
  SymbolPath: { CIRCLE: 0 },
  TrafficLayer,
  places: { AutocompleteService, AutocompleteSuggestion },
};

Object.assign(globalThis, { google: { maps } });

// The service's script, too, makes code of text: it needs a page whose policy allows that.
globalThis.eval('');

const callback = query.get('callback');
if (callback) (globalThis as unknown as Record<string, () => void>)[callback]();
