/** What the map draws, with the names that the service's styles have for it and the colours of the plain map. */
const features = {
  land: ['landscape', 'geometry.fill', '#f3f1ec', 0],
  meadow: ['landscape.natural', 'geometry.fill', '#eef1e3', -0.01],
  crop: ['landscape.natural', 'geometry.fill', '#f4f0e1', 0.005],
  soil: ['landscape.natural', 'geometry.fill', '#f1ece4', -0.005],
  town: ['landscape.man_made', 'geometry.fill', '#e9e7e2', -0.03],
  building: ['landscape.man_made.building', 'geometry.fill', '#dedbd4', -0.07],
  wood: ['landscape.natural.landcover', 'geometry.fill', '#cfe8c4', -0.02],
  park: ['landscape.natural.terrain', 'geometry.fill', '#bfe3b1', -0.04],
  water: ['water', 'geometry.fill', '#9fd3ec', 0],
  border: ['administrative.country', 'geometry.stroke', '#9a97a0', 0],
  track: ['road.local', 'geometry.fill', '#ffffff', 0],
  street: ['road.local', 'geometry.fill', '#ffffff', 0],
  streetEdge: ['road.local', 'geometry.stroke', '#d9d6cf', -0.1],
  avenue: ['road.arterial', 'geometry.fill', '#ffffff', 0],
  avenueEdge: ['road.arterial', 'geometry.stroke', '#cbc8c0', -0.14],
  highway: ['road.highway', 'geometry.fill', '#fde293', 0],
  highwayEdge: ['road.highway', 'geometry.stroke', '#e8b95a', -0.12],
  motorway: ['road.highway.controlled_access', 'geometry.fill', '#f9bf62', 0],
  motorwayEdge: ['road.highway.controlled_access', 'geometry.stroke', '#dd9433', -0.12],
  townName: ['administrative.locality', 'labels.text.fill', '#3c4043', 0],
  townNameEdge: ['administrative.locality', 'labels.text.stroke', '#ffffff', 0],
  streetName: ['road.local', 'labels.text.fill', '#5f6368', 0],
  streetNameEdge: ['road.local', 'labels.text.stroke', '#ffffff', 0],
} as const satisfies Record<string, readonly [type: string, element: string, color: string, shade: number]>;

/** The colour of each thing; what a style hides has none. */
export type Palette = Readonly<Partial<Record<keyof typeof features, string>>>;

/** Colours of the satellite view; styles don't change it. */
const aerial: Palette = {
  land: '#75804f',
  meadow: '#66783f',
  crop: '#8d8a58',
  soil: '#7f7355',
  town: '#85856f',
  building: '#b39c8b',
  wood: '#3c5232',
  park: '#55703f',
  water: '#2f4a5c',
  border: '#e8e8e8',
  track: '#a39b80',
  street: '#b4b1a8',
  avenue: '#c9c5ba',
  avenueEdge: '#6a675e',
  highway: '#e0c98c',
  highwayEdge: '#6a675e',
  motorway: '#eebc6a',
  motorwayEdge: '#6a675e',
  townName: '#ffffff',
  townNameEdge: '#2b2f2a',
  streetName: '#ffffff',
  streetNameEdge: '#4a4a44',
};

/**
 * A rule without a name, or with 'all', applies to everything. Otherwise it covers the name itself
 * and what lies below it: 'road' covers 'road.local', and the dot keeps it from matching names
 * that merely start alike.
 */
const covers = (named: string | null | undefined, name: string) =>
  !named || named === 'all' || named === name || name.startsWith(`${named}.`);

export function paletteFor(mapTypeId: string, styles: readonly google.maps.MapTypeStyle[]): Palette {
  // Every other map type gets the aerial colours, whatever the styles say.
  if (mapTypeId !== 'roadmap') return aerial;
  return Object.fromEntries(
    Object.entries(features).flatMap(([thing, [type, element, plain, shade]]) => {
      // The stylers of all matching rules in the order of the list. The last one wins below, so a
      // later general rule beats an earlier precise one.
      const stylers = styles
        .filter(({ featureType, elementType }) => covers(featureType, type) && covers(elementType, element))
        .flatMap((rule) => rule.stylers as { color?: string; visibility?: string }[]);
      // Only the last styler that mentions visibility counts, so a later 'on' brings back what an
      // earlier rule hid. Values other than 'off' leave the thing visible.
      const isHidden = stylers.findLast(({ visibility }) => visibility)?.visibility === 'off';
      // Looked up apart from the visibility, so the two may come from different rules.
      const color = stylers.findLast((styler) => styler.color)?.color;
      // A hidden thing gets no entry at all, which is what fill and the other drawing functions
      // test for. The plain colours already differ, so only a style's colour is shaded.
      return isHidden ? [] : [[thing, color ? shaded(color, shade) : plain]];
    }),
  );
}

/** A style gives one colour to much that would no longer be told apart. */
function shaded(color: string, shade: number): string {
  // Expects six hex digits after a #: '#9fd3ec' gives 159, 211 and 236.
  const parts = [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));
  // 384 is three times 128, so a colour is dark if its parts average less than that.
  const isDark = parts[0] + parts[1] + parts[2] < 384;
  // Dark colours are shifted the other way, since darkening them further would hardly show. With
  // the shade -0.07 of buildings the change is about 18: '#808080' falls from 128 to 110,
  // '#202020' rises from 32 to 50.
  const change = (isDark ? -1 : 1) * shade * 255;
  // Clamped to 0 to 255, so white can't get any lighter.
  return `rgb(${parts.map((part) => Math.round(Math.min(255, Math.max(0, part + change)))).join(' ')})`;
}
