/*
 * Draws markers with getIconSvg and looks for pieces of SVG in the result. Each row holds the four
 * arguments of the call, the edition's settings, the pieces that must occur and those that must
 * not.
 */
import { TestBed } from '@angular/core/testing';
import type { ClientEdition } from '@models/client-edition';
import { MarkerSvgFragments } from '@models/marker-svg';
import { MarkerIcons } from './marker-icons';
import { setUpStations } from './stations.testing';

const own = { r: 1, g: 2, b: 3 };
const ownRoaming = { r: 4, g: 5, b: 6 };
/**
 * Only the available state has a roaming colour of its own here, so a roaming faulted marker falls
 * back to the plain faulted colour, rgb(1, 2, 3). A state without an entry, such as preparing,
 * gets a default colour.
 */
const colors = { available: own, availableRoaming: ownRoaming, occupied: own, other: own, faulted: own };
const { carIcon, busIcon, roamingDecorator, roamingDecoratorInstead, pinBody, circleBody } =
  MarkerSvgFragments;

type Look = Parameters<MarkerIcons['getIconSvg']>;

describe('MarkerIcons', () => {
  it.each<[Look, Partial<ClientEdition>, string[], string[]]>([
    [['car', 'available', false, true], {}, ['rgb(78, 179, 110)', pinBody, carIcon], [roamingDecorator]],
    [['bus', 'suspendedEvse', false, false], {}, ['rgb(52, 152, 219)', circleBody, busIcon], [carIcon]],
    [['multiple', 'available', true, true], {}, [carIcon, roamingDecorator], []],
    [['car', 'available', true, false], {}, [carIcon], [roamingDecorator]],
    [['car', 'available', true, true], { markerColors: colors }, ['rgb(4, 5, 6)'], []],
    [['car', 'faulted', true, true], { markerColors: colors }, ['rgb(1, 2, 3)'], []],
    [['car', 'preparing', false, true], { markerColors: colors }, ['rgb(194, 194, 194)'], []],
    [
      ['car', 'available', true, true],
      { markerRoamingIconPosition: 'instead_car' },
      [roamingDecoratorInstead],
      [carIcon],
    ],
    [
      ['car', 'available', true, true],
      { markerRoamingIconPosition: 'instead_car', markerRoamingSymbol: false },
      [],
      [carIcon, roamingDecoratorInstead],
    ],
  ])('draws %o', (look, edition, expected, missing) => {
    setUpStations(edition);
    const image = TestBed.inject(MarkerIcons).getIconSvg(...look);
    // The image is a base64 data URL, in which no fragment could be found before decoding.
    const svg = atob(image.replace('data:image/svg+xml;base64,', ''));
    for (const piece of expected) expect(svg).toContain(piece);
    for (const piece of missing) expect(svg).not.toContain(piece);
  });
});
