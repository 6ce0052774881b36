/*
 * Tests which lists of locations a query emits, in what order, and which URL it requests. A helper
 * subscribes, answers the one open request and records each emission, so a list from the cache
 * shows up as an entry ahead of the response. Position, offset and clock vary between the cases to
 * show when cached data may be used and which data wins.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { map, type Observable, tap } from 'rxjs';
import { ClientType } from '@models/edition-enums';
import type { LocationModel } from '@models/location';
import { LocationResource } from './location-resource';
import { locationRow, setUpStations } from './stations.testing';

/** Subscribes, responds to the request and returns it with the ids of every list that came. */
async function load(query: Observable<LocationModel[]>, response: object) {
  // One entry per emission: [[1], [2]] means that a list with location 1 came first and one with
  // location 2 after it.
  const seen: (number[] | 'failed')[] = [];
  const done = new Promise<void>((resolve) =>
    query.subscribe({
      next: (locations) => seen.push(locations.map(({ id }) => id)),
      // Resolves on an error too, or the helper would wait forever; `void` turns the result of
      // `push` into undefined.
      error: () => resolve(void seen.push('failed')),
      complete: resolve,
    }),
  );
  // Fails as well if more than one request is open, so each query must send exactly one.
  const request = await vi.waitFor(() => TestBed.inject(HttpTestingController).expectOne(() => true));
  request.flush(response);
  await done;
  return { url: request.request.url, seen };
}

const responseWith = (...ids: number[]) => ({
  success: true,
  data: ids.map((id) => locationRow([], { id })),
});

describe('LocationResource', () => {
  it('shows what is cached of the region first, but never continues a list with it', async () => {
    setUpStations();
    const resource = TestBed.inject(LocationResource);
    const first = await load(resource.queryCachedLocations(51.34, 12.37), responseWith(1));
    expect(first.url).toMatch(/offset=0&limit=100&latitude=51.34&longitude=12.37&radius=14000$/);
    // Only about 3 km from the first position, so location 1 is shown until the response brings 2.
    const near = await load(resource.queryCachedLocations(51.36, 12.4), responseWith(2));
    expect(near.seen).toEqual([[1], [2]]);
    const next = await load(resource.queryCachedLocations(51.34, 12.37, 100), responseWith(3));
    expect(next.seen).toEqual([[3]]);
    // A further page gets no cached list, although this region has one by now: mixing it in would
    // repeat earlier entries.
    const elsewhere = await load(resource.queryCachedLocations(51.36, 12.4, 100), responseWith(4));
    expect(elsewhere.seen).toEqual([[4]]);
    // Some 30 km away and so beyond the radius of 14 km: nothing cached fits, and the first list
    // is empty.
    const otherTown = await load(resource.queryCachedLocations(51.48, 11.97), responseWith(5));
    expect(otherTown.seen).toEqual([[], [5]]);
  });

  it('never falls back behind what it has told of a location', async () => {
    // Only the date is faked; the timers that `waitFor` relies on keep running.
    vi.useFakeTimers({ toFake: ['Date'] });
    setUpStations();
    const resource = TestBed.inject(LocationResource);
    const named = (name: string) => ({ success: true, data: [locationRow([], { id: 1, name })] });
    const names: string[] = [];
    const list = () =>
      resource.queryCachedLocations(51.34, 12.37).pipe(tap(([first]) => names.push(first.name)));
    await load(list(), named('Old'));
    vi.advanceTimersByTime(1000);
    // This query doesn't add to `names`. It is wrapped in an array because the helper expects
    // lists.
    await load(resource.queryCachedLocation(1).pipe(map((found) => [found!])), named('New'));
    vi.advanceTimersByTime(1000);
    await load(list(), named('Newest'));
    // The second list query adds two names: 'New' from the cache, as the single read had replaced
    // 'Old', and then 'Newest' from its response.
    expect(names).toEqual(['Old', 'New', 'Newest']);

    // Sets the clock back by an hour, so the next response seems older than the cached location
    // and must win all the same.
    vi.setSystemTime(Date.now() - 3_600_000);
    await load(list(), named('After the clock was put right'));
    expect(names.at(-1)).toBe('After the clock was put right');
    vi.useRealTimers();
  });

  it('caches no response that is none', async () => {
    setUpStations();
    const resource = TestBed.inject(LocationResource);
    const refused = await load(resource.queryCachedLocations(), { success: false });
    expect(refused.seen).toEqual(['failed']);
    // Had the refusal been cached, a list would come ahead of this response.
    const next = await load(resource.queryCachedLocations(), responseWith(1));
    expect(next.seen).toEqual([[1]]);
  });

  it('leaves out a location that lies nowhere, and no other', async () => {
    setUpStations();
    const { data } = responseWith(1, 2, 3);
    // Location 2 has no coordinates and location 3 a latitude of null. Both are dropped without
    // failing the whole list.
    const rows = [
      data[0],
      { ...data[1], coordinates: undefined },
      { ...data[2], coordinates: { latitude: null } },
    ];
    const { seen } = await load(TestBed.inject(LocationResource).queryCachedLocations(), {
      success: true,
      data: rows,
    });
    expect(seen).toEqual([[1]]);
  });

  it('requests all locations of a site partner', async () => {
    setUpStations({ clientType: ClientType.STANDORTPARTNER });
    const { url } = await load(
      TestBed.inject(LocationResource).queryCachedLocations(51.34, 12.37),
      responseWith(),
    );
    // The URL ends after the limit, so the position passed in was left out, and the radius with
    // it.
    expect(url).toMatch(/\?offset=0&limit=100$/);
  });
});
