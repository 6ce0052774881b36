import type { Maps } from '@core/map/map-port';
import type { DevicePosition } from '@core/platform/geolocation';

const color = '#1eb5ea';

/** Where the device is, with a circle as wide as it may be wrong. */
export class PositionMarker {
  private readonly map: google.maps.Map;
  private readonly accuracyMarker: google.maps.Circle;
  private readonly currentPositionCenterMarker: google.maps.Marker;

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
    this.currentPositionCenterMarker = new maps.Marker({
      clickable: false,
      icon: {
        url: 'assets/icon/marker/current-position-center.png',
        size: new maps.Size(12, 12),
        scaledSize: new maps.Size(12, 12),
        anchor: new maps.Point(6, 6),
      },
    });
  }

  show({ coords }: DevicePosition): void {
    const center = { lat: coords.latitude, lng: coords.longitude };
    this.accuracyMarker.setCenter(center);
    this.accuracyMarker.setRadius(coords.accuracy);
    this.currentPositionCenterMarker.setPosition(center);
    this.putOn(this.map);
  }

  hide(): void {
    this.putOn(null);
  }

  private putOn(map: google.maps.Map | null): void {
    this.accuracyMarker.setMap(map);
    this.currentPositionCenterMarker.setMap(map);
  }
}
