/*
 * Runs splitAddress over sample address lines with the house number last, first or missing, and
 * compares both parts.
 */
import { splitAddress } from './location-form';

describe('splitAddress', () => {
  // "Straße des 17. Juni" keeps its 17, because a number counts only at either end of the line.
  it.each([
    ['Hauptstraße 12a', 'Hauptstraße', '12a'],
    ['Am Markt 3-5b', 'Am Markt', '3-5b'],
    ['Musterstraße 13-15', 'Musterstraße', '13-15'],
    ['Musterstraße 12 a', 'Musterstraße', '12 a'],
    ['Musterstr.7', 'Musterstr.', '7'],
    ['Straße des 17. Juni 5', 'Straße des 17. Juni', '5'],
    ['Straße des 17. Juni', 'Straße des 17. Juni', ''],
    ['Via Roma, 10/2', 'Via Roma', '10/2'],
    ['12 George Street', 'George Street', '12'],
    ['Marktplatz', 'Marktplatz', ''],
  ])('%s', (address, street, houseNumber) => {
    expect(splitAddress(address)).toEqual({ street, houseNumber });
  });
});
