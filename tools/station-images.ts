/** The faces of plugs and sockets, as a driver sees them at the charging point. */

type Hole = readonly [x: number, y: number, radius: number];

const grey = '#56635e';
/**
 * The drawings use a 48 by 48 grid, so one unit is 2.5 px.
 */
const size = 120; // px, for 40 px on dense screens

/**
 * Holes are white circles painted over the grey shapes, not cut out of them, so their group has to
 * come second.
 */
const image = (shapes: string, holes: readonly Hole[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 48 48"><g fill="${grey}">${shapes}</g><g fill="#fff">${holes
    .map(([x, y, radius]) => `<circle cx="${x}" cy="${y}" r="${radius}"/>`)
    .join('')}</g></svg>`;

const disc = (x: number, y: number, radius: number) => `<circle cx="${x}" cy="${y}" r="${radius}"/>`;

/** Contacts in a circle around the middle, the first at the top. */
const ring = (count: number, distance: number, radius: number): Hole[] =>
  Array.from({ length: count }, (_, at) => {
    // Runs clockwise, because y grows downwards and the cosine is subtracted. Five contacts at
    // distance 11.5 start at (24, 11.5), and the second, at 72°, is near (34.9, 19.4). The middle
    // (24, 23) has to match the disc in industrial.
    const angle = (at / count) * 2 * Math.PI;
    return [24 + distance * Math.sin(angle), 23 - distance * Math.cos(angle), radius];
  });

/**
 * A circle of radius 20 around about (24, 24), cut off flat at y = 9.5: the line is the top edge,
 * the long arc leads back round the bottom.
 */
const type2Face = 'M10.2 9.5H37.8A20 20 0 1 1 10.2 9.5Z';
/**
 * The combined face reuses these with the same scale and shift as its path, so both have to change
 * together: [24, 25, 3.3] becomes about [24, 14.3, 2.31].
 */
const type2Holes: readonly Hole[] = [
  [19, 16.5, 2],
  [29, 16.5, 2],
  [13.5, 25, 3.3],
  [24, 25, 3.3],
  [34.5, 25, 3.3],
  [18.5, 34, 3.3],
  [29.5, 34, 3.3],
];

/** A round industrial socket with its key below; the stronger it is, the thicker are its contacts. */
const industrial = (contacts: number, thickness: number) =>
  image(
    `${disc(24, 23, 20)}<rect x="19" y="38" width="10" height="8" rx="2"/>`,
    ring(contacts, 11.5, thickness),
  );

/**
 * Each key becomes the file name in the paths below. The thickest industrial contacts, radius 4.5,
 * reach 16 units from the middle of a disc of 20 and, with centres about 13.5 apart, do not touch.
 */
const faces = {
  CHADEMO: image(disc(24, 24, 21), [
    [13, 24, 5.4],
    [35, 24, 5.4],
    [24, 12.5, 3.6],
    [24, 35.5, 3.6],
  ]),
  DOMESTIC_F: image(
    `${disc(24, 24, 21)}<circle cx="24" cy="24" r="16" stroke="#fff" stroke-width="1.6"/><path fill="#fff" d="M21.5 8H26.5V13H21.5ZM21.5 35H26.5V40H21.5Z"/>`,
    [
      [16.5, 24, 3],
      [31.5, 24, 3],
    ],
  ),
  IEC_62196_T2: image(`<path d="${type2Face}"/>`, type2Holes),
  IEC_62196_T2_COMBO: image(
    `<path transform="translate(7.2 -3.2) scale(.7)" d="${type2Face}"/><rect x="7" y="29" width="34" height="16" rx="8"/>`,
    [
      ...type2Holes.map(([x, y, radius]): Hole => [7.2 + x * 0.7, y * 0.7 - 3.2, radius * 0.7]),
      [16, 37, 4.6],
      [32, 37, 4.6],
    ],
  ),
  IEC_80005_3: image(
    [disc(10, 14, 8), disc(24, 34, 8), disc(38, 14, 8), disc(7.8, 34, 7), disc(40.2, 34, 7)].join(''),
    [
      [10, 14, 3.4],
      [38, 14, 3.4],
      [24, 34, 3.4],
      [7.8, 34, 2.8],
      [40.2, 34, 2.8],
    ],
  ),
  IEC_60309_2_single_16: industrial(3, 3.2),
  IEC_60309_2_three_16: industrial(5, 2.4),
  IEC_60309_2_three_32: industrial(5, 3),
  IEC_60309_2_three_64: industrial(5, 3.7),
  IEC_60309_2_three_128: industrial(5, 4.5),
};

/**
 * Half the stroke lies outside the radius: 20 + 3.5 = 23.5, just inside the 24 available.
 */
const positionDot = `<svg xmlns="http://www.w3.org/2000/svg" width="48" height="48"><circle cx="24" cy="24" r="20" fill="#1172c4" stroke="#fff" stroke-width="7"/></svg>`;

/**
 * The blue stroke lies on a wider white one, which leaves 2.5 px of white on either side. The
 * outer edge, 43 + 5, exactly meets the border of the image.
 */
const positionRing = `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" fill="none"><circle cx="48" cy="48" r="43" stroke="#fff" stroke-width="10"/><circle cx="48" cy="48" r="43" stroke="#1172c4" stroke-width="5"/></svg>`;

/** Images of the stations and of the map, by their paths. */
export const stationImages: Readonly<Record<string, string>> = {
  ...Object.fromEntries(
    Object.entries(faces).map(([standard, face]) => [`assets/icon/connector/grau/${standard}.png`, face]),
  ),
  'assets/icon/marker/current-position-center.png': positionDot,
  'assets/icon/marker/current-position-ring.png': positionRing,
};
