/** One rule of the map service's styling format; later rules refine earlier ones. */
interface MapRule {
  /**
   * Left out, the rule applies to all features of the map.
   */
  readonly featureType?: string;
  readonly elementType?: string;
  readonly stylers: readonly Readonly<Record<string, string>>[];
}

/** A colour style of the map; its name is also the translation key of its label. */
export interface MapStyle {
  readonly name: string;
  readonly style: readonly MapRule[];
}

/**
 * Spreading undefined adds nothing, so hide('poi') yields a rule without an elementType key, which
 * hides labels and shapes alike. The feature is required here, which is why SILVER writes out its
 * rule for icons everywhere.
 */
const hide = (featureType: string, elementType?: string): MapRule => ({
  featureType,
  ...(elementType && { elementType }),
  stylers: [{ visibility: 'off' }],
});
/**
 * Inside the body, `color` is the parameter and not this function. To set a text colour for the
 * whole map, pass undefined as the feature: color('#616161', undefined, text) gives a rule with
 * only elementType and stylers.
 */
const color = (color: string, featureType?: string, elementType = 'geometry'): MapRule => ({
  ...(featureType && { featureType }),
  elementType,
  stylers: [{ color }],
});
const text = 'labels.text.fill';
const outline = 'labels.text.stroke';

/**
 * Keep broad rules above narrow ones. In SILVER, 'poi' paints all points of interest #eeeeee and
 * 'poi.park' then repaints parks #e5e5e5; swapped, parks would lose their own shade. `satisfies`
 * checks each entry against MapStyle while `as const` keeps the literal names in the type.
 */
export const MapStyles = {
  DEFAULT: {
    name: 'Default',
    style: [hide('administrative', 'geometry'), hide('poi'), hide('road', 'labels.icon'), hide('transit')],
  },
  SILVER: {
    name: 'Silver',
    style: [
      color('#f5f5f5'),
      { elementType: 'labels.icon', stylers: [{ visibility: 'off' }] },
      color('#616161', undefined, text),
      color('#f5f5f5', undefined, outline),
      color('#bdbdbd', 'administrative.land_parcel', text),
      color('#eeeeee', 'poi'),
      color('#757575', 'poi', text),
      color('#e5e5e5', 'poi.park'),
      color('#9e9e9e', 'poi.park', text),
      color('#ffffff', 'road'),
      color('#757575', 'road.arterial', text),
      color('#dadada', 'road.highway'),
      color('#616161', 'road.highway', text),
      color('#9e9e9e', 'road.local', text),
      color('#e5e5e5', 'transit.line'),
      color('#eeeeee', 'transit.station'),
      color('#b4d4e1', 'water'),
      color('#FFFFFF', 'water', text),
    ],
  },
  NIGHT: {
    name: 'Nightmode',
    style: [
      color('#242f3e'),
      color('#746855', undefined, text),
      color('#242f3e', undefined, outline),
      hide('administrative', 'geometry'),
      color('#d59563', 'administrative.locality', text),
      hide('poi'),
      color('#d59563', 'poi', text),
      color('#263c3f', 'poi.park'),
      color('#6b9a76', 'poi.park', text),
      color('#38414e', 'road'),
      color('#212a37', 'road', 'geometry.stroke'),
      hide('road', 'labels.icon'),
      color('#9ca5b3', 'road', text),
      color('#746855', 'road.highway'),
      color('#1f2835', 'road.highway', 'geometry.stroke'),
      color('#f3d19c', 'road.highway', text),
      hide('transit'),
      color('#2f3948', 'transit'),
      color('#d59563', 'transit.station', text),
      color('#17263c', 'water'),
      color('#515c6d', 'water', text),
      color('#17263c', 'water', outline),
    ],
  },
} as const satisfies Record<string, MapStyle>;
