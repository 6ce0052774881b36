import { TestBed } from '@angular/core/testing';
import { MapPort } from './map-port';

/** The map service's script arrives with the parts that a test needs. */
function load(maps: object): MapPort {
  const port = TestBed.inject(MapPort);
  expect(port.maps).toBeUndefined();
  vi.stubGlobal('google', { maps: { Map: class {}, ...maps } });
  (globalThis as unknown as { onMapsReady(): void }).onMapsReady();
  return port;
}

describe('MapPort', () => {
  afterEach(() => vi.unstubAllGlobals());

  it('searches places with the newer interface where the older one is closed to the key', async () => {
    const getPlacePredictions = vi.fn((_: object, done: (list: null, status: string) => void) => {
      done(null, 'REQUEST_DENIED');
      return Promise.reject(new Error('REQUEST_DENIED'));
    });
    const placePrediction = { text: { text: 'Leipzig, Deutschland' }, placeId: 'abc' };
    const port = load({
      places: {
        AutocompleteService: class {
          getPlacePredictions = getPlacePredictions;
        },
        AutocompleteSuggestion: {
          fetchAutocompleteSuggestions: () => Promise.resolve({ suggestions: [{ placePrediction }] }),
        },
      },
    });
    const expected = [{ description: 'Leipzig, Deutschland', place_id: 'abc' }];
    expect(await port.findPlaces('leip')).toEqual(expected);
    expect(await port.findPlaces('leipz')).toEqual(expected);
    expect(getPlacePredictions).toHaveBeenCalledOnce();
  });

  it('fails when an address is not found, and only once', async () => {
    const port = load({
      Geocoder: class {
        geocode(_: object, done: (results: [], status: string) => void) {
          done([], 'ZERO_RESULTS');
          return Promise.reject(new Error('ZERO_RESULTS'));
        }
      },
    });
    await expect(port.geocode({ address: 'nowhere' })).rejects.toThrow('ZERO_RESULTS');
  });
});
