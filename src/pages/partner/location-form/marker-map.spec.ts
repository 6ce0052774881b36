/*
 * Drives MarkerMap with a stubbed map service and fake timers. The component registers its
 * listeners on the stub, the test calls them by event name, and running the timers out gets past
 * the pause that tells a tap from a double tap.
 */
import { TestBed } from '@angular/core/testing';
import { ClientResource } from '@core/editions/client-resource';
import { MapPort } from '@core/map/map-port';
import { SettingsStore } from '@core/settings/settings-store';
import { MarkerIcons } from '@core/stations/marker-icons';
import { Translator } from '@core/texts/translator';
import { MarkerMap } from './marker-map';

// Runs after a failed test too, so the fake timers do not leak into later ones.
afterEach(() => vi.useRealTimers());

it('places the marker where the map is tapped, but not by a double tap, and takes it off at the end', () => {
  vi.useFakeTimers();
  const handlers: Record<string, (event?: unknown) => void> = {};
  const setPosition = vi.fn();
  const setMap = vi.fn();
  // Serves as both Map and Marker, so they share handlers and spies. This works while the two
  // listen to differently named events.
  class Shown {
    addListener = (name: string, handler: () => void) => {
      handlers[name] = handler;
      return { remove: () => undefined };
    };
    setPosition = setPosition;
    setMap = setMap;
    setDraggable = () => undefined;
    setOptions = () => undefined;
  }
  const maps = { Map: Shown, Marker: Shown, MapTypeId: {}, Point: Object, Size: Object };
  TestBed.configureTestingModule({
    providers: [
      { provide: MapPort, useValue: { maps } },
      { provide: ClientResource, useValue: { getMapCenter: () => null, getMapZoomLevel: () => 12 } },
      { provide: MarkerIcons, useValue: { getIconSvg: () => '' } },
      { provide: SettingsStore, useValue: { settings: () => ({ mapStyle: {} }) } },
      { provide: Translator, useValue: { translate: String } },
    ],
  });
  const fixture = TestBed.createComponent(MarkerMap);
  const dropped = vi.fn();
  fixture.componentInstance.dropped.subscribe(dropped);
  fixture.detectChanges();
  const tap = (lat: number) => handlers['click']({ latLng: { lat: () => lat, lng: () => 7 } });

  tap(50);
  tap(50);
  handlers['dblclick']();
  // The null from the double tap is the last value before the pause, so it replaces both taps.
  vi.runAllTimers();
  expect(dropped).not.toHaveBeenCalled();
  tap(51);
  vi.runAllTimers();
  expect(dropped).toHaveBeenCalledExactlyOnceWith({ lat: 51, lng: 7 });
  // No place is set, so the tap at 51 is the only move.
  expect(setPosition).toHaveBeenCalledOnce();

  fixture.destroy();
  expect(setMap).toHaveBeenCalledExactlyOnceWith(null);
});
