import { Component, effect, ElementRef, inject, input, output, signal, untracked } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { debounceTime, Subject } from 'rxjs';
import { ClientResource } from '@core/editions/client-resource';
import { MapPort, type Maps } from '@core/map/map-port';
import { SettingsStore } from '@core/settings/settings-store';
import { MarkerIcons } from '@core/stations/marker-icons';
import { text, Translator } from '@core/texts/translator';

/** From here on the map shows the ground, so that the marker can be put on a parking space. */
const closeZoom = 18;
const [markerWidth, markerHeight] = [60, 78]; // px

/** A tap that begins a double tap zooms the map, and must not move the marker. */
const doubleTapTime = 300; // ms

/** A map with one marker that the user drags, or places with a tap. It appears once the map service has arrived. */
@Component({
  selector: 'marker-map',
  template: '',
  styles: `
    :host {
      display: block;
      height: 300px;
      overflow: hidden;
      border-radius: var(--radius-m);
      background: var(--ground);
      isolation: isolate;
    }
  `,
})
export class MarkerMap {
  /** Map and marker go there, each time it is set. */
  readonly place = input<google.maps.LatLngLiteral>();
  readonly isLocked = input(false);
  readonly dropped = output<google.maps.LatLngLiteral>();

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly mapPort = inject(MapPort);
  private readonly clientResource = inject(ClientResource);
  private readonly markerIcons = inject(MarkerIcons);
  private readonly translator = inject(Translator);

  private readonly shown = signal<{ map: google.maps.Map; marker: google.maps.Marker } | undefined>(
    undefined,
  );

  /** Null for a double tap, which comes after its taps. */
  private readonly taps = new Subject<google.maps.LatLng | null>();

  constructor() {
    this.taps.pipe(debounceTime(doubleTapTime), takeUntilDestroyed()).subscribe((point) => {
      if (!point || this.isLocked()) return;
      this.shown()!.marker.setPosition(point);
      this.drop(point);
    });
    const settingsStore = inject(SettingsStore);
    effect((onCleanup) => {
      const { maps } = this.mapPort;
      if (!maps) return;
      const listeners = untracked(() => this.initMap(maps));
      onCleanup(() => {
        listeners.forEach((listener) => listener.remove());
        // The service never frees a map, nor what is on it.
        untracked(this.shown)!.marker.setMap(null);
      });
    });
    effect(() => {
      const [shown, place] = [this.shown(), this.place()];
      if (!shown || !place) return;
      shown.map.moveCamera({ center: place, zoom: closeZoom });
      // A map that has not been drawn yet tells of no change of its zoom.
      shown.map.setMapTypeId('hybrid');
      shown.marker.setPosition(place);
    });
    effect(() => {
      this.shown()?.marker.setDraggable(!this.isLocked());
      this.shown()?.map.setOptions({
        styles: settingsStore.settings().mapStyle.style as unknown as google.maps.MapTypeStyle[],
        // One finger scrolls the form.
        gestureHandling: this.isLocked() ? 'none' : 'cooperative',
      });
    });
  }

  private initMap(maps: Maps): google.maps.MapsEventListener[] {
    const center = this.place() ?? this.clientResource.getMapCenter();
    const map = new maps.Map(this.element, {
      center,
      zoom: this.clientResource.getMapZoomLevel(),
      mapTypeId: maps.MapTypeId.ROADMAP,
      disableDefaultUI: true,
      clickableIcons: false,
      zoomControl: true,
    });
    const marker = new maps.Marker({
      map,
      position: center,
      title: this.translator.translate(text('Standort')),
      icon: {
        url: this.markerIcons.getIconSvg('car', 'available', false, true),
        scaledSize: new maps.Size(markerWidth, markerHeight),
        anchor: new maps.Point(markerWidth / 2, markerHeight),
      },
    });
    this.shown.set({ map, marker });
    return [
      map.addListener('zoom_changed', () =>
        map.setMapTypeId(maps.MapTypeId[map.getZoom()! >= closeZoom ? 'HYBRID' : 'ROADMAP']),
      ),
      map.addListener('click', ({ latLng }: google.maps.MapMouseEvent) => this.taps.next(latLng)),
      map.addListener('dblclick', () => this.taps.next(null)),
      map.addListener('tilesloaded', () => this.mapPort.mapHasLoaded()),
      marker.addListener('dragend', () => this.drop(marker.getPosition()!)),
    ];
  }

  private drop(point: google.maps.LatLng): void {
    this.dropped.emit({ lat: point.lat(), lng: point.lng() });
  }
}
