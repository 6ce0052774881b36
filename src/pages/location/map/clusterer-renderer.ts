import type { Maps } from '@core/map/map-port';

/** Draws groups of markers as discs with the number of their members. */
export class ClustererRenderer {
  private readonly maps: Maps;
  private readonly colorString: string;

  /** @param colorString CSS colour of the discs */
  constructor(maps: Maps, colorString: string) {
    this.maps = maps;
    this.colorString = colorString;
  }

  render({ count, position }: { count: number; position: google.maps.LatLngLiteral }): google.maps.Marker {
    const extra = count > 100 ? 12 : count > 10 ? 4 : 0; // px
    return new this.maps.Marker({
      position,
      label: { text: `${count}`, color: '#fff', fontSize: '14px', fontWeight: '600' },
      icon: {
        path: this.maps.SymbolPath.CIRCLE,
        fillColor: this.colorString,
        fillOpacity: 1,
        strokeWeight: 0,
        scale: 15 + extra,
      },
    });
  }
}
