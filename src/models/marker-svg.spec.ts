/*
 * Parses each SVG fragment on its own inside a bare svg element, so a broken one can't hide behind
 * its neighbours.
 */
import { MarkerCarIcon, MarkerRoamingIcon, MarkerSvgFragments } from './marker-svg';

describe('marker pieces', () => {
  it('are well-formed wherever they stand', () => {
    const { markerStyle, ...pieces } = MarkerSvgFragments;
    for (const piece of [markerStyle('rgb(1, 2, 3)'), pieces, MarkerCarIcon, MarkerRoamingIcon].flatMap(
      (part) => (typeof part === 'string' ? part : Object.values(part)),
    )) {
      const image = new DOMParser().parseFromString(
        `<svg xmlns="http://www.w3.org/2000/svg">${piece}</svg>`,
        'image/svg+xml',
      );
      // DOMParser doesn't throw on malformed XML but returns a document containing a parsererror
      // element.
      expect(image.querySelector('parsererror')?.textContent, piece).toBeUndefined();
    }
  });
});
