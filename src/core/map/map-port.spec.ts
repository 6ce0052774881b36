/*
 * Tests MapPort without the real library: a stubbed `google` global stands in for it, and the
 * tests call the global callbacks that the port's constructor installs. The port therefore has to
 * be injected before the script "arrives". Each test brings only the classes it uses, and the
 * stubs go afterwards, so that the next port starts without a library.
 */
import { TestBed } from '@angular/core/testing';
import { MapPort } from './map-port';

/** The map service's script arrives with the parts that a test needs. */
function load(maps: object): MapPort {
  const port = TestBed.inject(MapPort);
  expect(port.maps).toBeUndefined();
  // The port takes the library as there only if it has a `Map` class, so even a test without maps
  // needs one.
  vi.stubGlobal('google', { maps: { Map: class {}, ...maps } });
  (globalThis as unknown as { onMapsReady(): void }).onMapsReady();
  return port;
}

describe('MapPort', () => {
  afterEach(() => {
    vi.unstubAllGlobals();
    vi.useRealTimers();
  });

  it('searches places the old way only where the key has no right to the new one', async () => {
    const fetchAutocompleteSuggestions = vi.fn();
    const old = { description: 'Leipzig', place_id: 'old' };
    const port = load({
      places: {
        AutocompleteService: class {
          getPlacePredictions(_: object, done: (list: object[], status: string) => void) {
            done([old], 'OK');
          }
        },
        AutocompleteSuggestion: { fetchAutocompleteSuggestions },
      },
    });
    const failWith = (code: string | number) =>
      fetchAutocompleteSuggestions.mockRejectedValueOnce(Object.assign(new Error('Failed'), { code }));
    // The code comes as a name or as a number, and both must lead to the old search.
    for (const code of ['PERMISSION_DENIED', 7]) {
      failWith(code);
      expect(await port.findPlaces('leip')).toEqual([old]);
    }
    for (const code of ['UNAVAILABLE', 'RESOURCE_EXHAUSTED']) {
      failWith(code);
      await expect(port.findPlaces('leip')).rejects.toThrow('Failed');
    }
    const placePrediction = { text: { text: 'Leipzig, Deutschland' }, placeId: 'new' };
    fetchAutocompleteSuggestions.mockResolvedValueOnce({ suggestions: [{ placePrediction }] });
    expect(await port.findPlaces('leip')).toEqual([{ description: 'Leipzig, Deutschland', place_id: 'new' }]);
  });

  it.each([
    ['without a map', 'takes it away', false, 10_000],
    ['right after the map has come', 'takes it away', true, 500],
    ['later', 'leaves it', true, 10_000],
  ])('a refusal that comes %s %s', (_, outcome, hasLoaded, after) => {
    // Comes before the port is made, since its constructor starts the timer of 10 seconds. That
    // timer doesn't decide the outcome here, because the library is there: only the refusal does.
    // It counts until 3000 ms after the first map, so 500 is in time and 10,000 too late.
    vi.useFakeTimers();
    const port = load({});
    if (hasLoaded) port.mapHasLoaded();
    vi.advanceTimersByTime(after);
    (globalThis as unknown as { gm_authFailure(): void }).gm_authFailure();
    expect(port.isMissing()).toBe(outcome === 'takes it away');
  });

  it('fails when an address is not found, and only once', async () => {
    const port = load({
      Geocoder: class {
        geocode(_: object, done: (results: [], status: string) => void) {
          done([], 'ZERO_RESULTS');
          // The callback has rejected already, so this changes nothing for the caller, but the
          // port must still catch it or it would be an unhandled rejection.
          return Promise.reject(new Error('ZERO_RESULTS'));
        }
      },
    });
    await expect(port.geocode({ address: 'nowhere' })).rejects.toThrow('ZERO_RESULTS');
  });
});
