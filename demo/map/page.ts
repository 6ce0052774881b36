/** Shows the map alone, as the URL says. */
import { MapStyles } from '../../src/models/map-style.ts';

const query = new URLSearchParams(location.search);
/**
 * Only a missing parameter gets the fallback: an empty one becomes 0, and text that is no number
 * becomes NaN.
 */
const numberOf = (name: string, otherwise: number) => Number(query.get(name) ?? otherwise);
const center = { lat: numberOf('lat', 51.34), lng: numberOf('lng', 12.37) };
const zoom = numberOf('zoom', 12);

const map = new google.maps.Map(document.body, {
  center,
  zoom,
  zoomControl: true,
  mapTypeId: query.get('type') ?? google.maps.MapTypeId.ROADMAP,
  styles: MapStyles[(query.get('style') ?? 'DEFAULT') as keyof typeof MapStyles]
    .style as unknown as google.maps.MapTypeStyle[],
});
// The name alone is enough; its value is not looked at.
if (query.has('traffic')) new google.maps.TrafficLayer().setMap(map);

/**
 * The SVG is encoded because a bare `#` in a colour would end the data of the URL. The anchor is
 * the tip, where the path starts.
 */
const icons = ['#2e9e55', '#2f7fd0', '#d97a1a'].map((color) => ({
  url: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 78">
      <path d="M30 71C11 50 5 41 5 28a25 25 0 0 1 50 0c0 13-6 22-25 43z" fill="${color}" stroke="#fff" stroke-width="3"/>
      <circle cx="30" cy="28" r="11" fill="#fff"/>
    </svg>`,
  )}`,
  scaledSize: new google.maps.Size(60, 78),
  anchor: new google.maps.Point(30, 71),
}));

// Spread evenly over what a phone shows.
const spread = 400 / 2 ** zoom;
for (let at = 0; at < numberOf('markers', 0); at++) {
  // The fractions scatter the markers without chance, so each load shows the same ones. At zoom 12
  // the spread is about 0.098 degrees, and marker 1 lies about 0.032 north and 0.007 east of the
  // center.
  const position = {
    lat: center.lat + (((at * 0.7549) % 1) - 0.5) * spread * 1.3,
    lng: center.lng + (((at * 0.5698) % 1) - 0.5) * spread,
  };
  new google.maps.Marker({ map, position, icon: icons[at % icons.length], title: `Standort ${at + 1}` });
}
