import type { Maps } from '@core/map/map-port';
import type { DevicePosition } from '@core/platform/geolocation';

const color = '#1eb5ea';
/** The map's own order of markers, from north to south, stays far below it. */
const aboveStations = 1_000_000;

/**
 * Where the device is, with a circle as wide as it may be wrong. The dot lies among the stations; the ring above them
 * shows where it is under a pin, and leaves the number of a cluster to be read.
 */
export class PositionMarker {
  private readonly map: google.maps.Map;
  private readonly accuracyMarker: google.maps.Circle;
  private readonly currentPositionCenterMarker: google.maps.Marker;
  private readonly ringMarker: google.maps.Marker;

  constructor(maps: Maps, map: google.maps.Map) {
    this.map = map;
    this.accuracyMarker = new maps.Circle({
      fillColor: color,
      fillOpacity: 0.2,
      strokeColor: color,
      strokeOpacity: 0.8,
      strokeWeight: 0,
      clickable: false,
    });
    const mark = (part: 'center' | 'ring', size: number, zIndex?: number) =>
      new maps.Marker({
        clickable: false,
        zIndex,
        icon: {
          url: `assets/icon/marker/current-position-${part}.png`,
          size: new maps.Size(size, size),
          scaledSize: new maps.Size(size, size),
          anchor: new maps.Point(size / 2, size / 2),
        },
      });
    this.currentPositionCenterMarker = mark('center', 12);
    this.ringMarker = mark('ring', 48, aboveStations);
  }

  show({ coords }: DevicePosition): void {
    const center = { lat: coords.latitude, lng: coords.longitude };
    this.accuracyMarker.setCenter(center);
    this.accuracyMarker.setRadius(coords.accuracy);
    this.currentPositionCenterMarker.setPosition(center);
    this.ringMarker.setPosition(center);
    this.putOn(this.map);
  }

  hide(): void {
    this.putOn(null);
  }

  private putOn(map: google.maps.Map | null): void {
    this.accuracyMarker.setMap(map);
    this.currentPositionCenterMarker.setMap(map);
    this.ringMarker.setMap(map);
  }
}
