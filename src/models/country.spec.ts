/*
 * Checks the country table as parsed: its completeness, its order and both lookups.
 */
import { CountryList, findCountry, findCountryByCode } from './country';

describe('CountryList', () => {
  it('has each id from 1 to 250 and each code once, with Germany and Europe in front', () => {
    expect(CountryList.map(({ id }) => +id).sort((a, b) => a - b)).toEqual(
      Array.from({ length: 250 }, (_, at) => at + 1),
    );
    expect(new Set(CountryList.map(({ data }) => data.alpha2)).size).toBe(250);
    // Positions 1 to 50 hold the rest of Europe by rising id, from 3 to 247; at 51 the other
    // continents begin again with id 1.
    expect([0, 1, 50, 51, 249].map((at) => CountryList[at].data.name)).toEqual([
      'Deutschland',
      'Ålandinseln',
      'Weißrussland',
      'Afghanistan',
      'Zypern',
    ]);
  });

  it('finds a country by its id or its code', () => {
    expect(findCountryByCode('AT')).toEqual({
      id: '163',
      data: { name: 'Österreich', continent: 'europe', alpha2: 'at', alpha3: 'aut', phonePrefix: '+43' },
      additionalData: [],
    });
    // Kosovo's row has a hyphen for its three-letter code.
    expect(findCountry(112)?.data).toMatchObject({ alpha2: 'ko', alpha3: null });
    expect(findCountry(null)).toBeUndefined();
  });
});
