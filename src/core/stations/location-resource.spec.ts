import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { type Observable } from 'rxjs';
import { ClientType } from '@models/edition-enums';
import type { LocationModel } from '@models/location';
import { LocationResource } from './location-resource';
import { locationRow, setUpStations } from './stations.testing';

/** Asks, answers the request and returns it with the ids of every list that came. */
async function ask(query: Observable<LocationModel[]>, answer: object) {
  const seen: (number[] | 'failed')[] = [];
  const done = new Promise<void>((resolve) =>
    query.subscribe({
      next: (locations) => seen.push(locations.map(({ id }) => id)),
      error: () => resolve(void seen.push('failed')),
      complete: resolve,
    }),
  );
  const request = await vi.waitFor(() => TestBed.inject(HttpTestingController).expectOne(() => true));
  request.flush(answer);
  await done;
  return { url: request.request.url, seen };
}

const answerWith = (...ids: number[]) => ({ success: true, data: ids.map((id) => locationRow([], { id })) });

describe('LocationResource', () => {
  it('shows what is stored of the region first, but never continues a list with it', async () => {
    setUpStations();
    const resource = TestBed.inject(LocationResource);
    const first = await ask(resource.queryCachedLocations(51.34, 12.37), answerWith(1));
    expect(first.url).toMatch(/offset=0&limit=100&latitude=51.34&longitude=12.37&radius=14000$/);
    const near = await ask(resource.queryCachedLocations(51.36, 12.4), answerWith(2));
    expect(near.seen).toEqual([[1], [2]]);
    const next = await ask(resource.queryCachedLocations(51.34, 12.37, 100), answerWith(3));
    expect(next.seen).toEqual([[3]]);
    const elsewhere = await ask(resource.queryCachedLocations(51.36, 12.4, 100), answerWith(4));
    expect(elsewhere.seen).toEqual([[4]]);
    const otherTown = await ask(resource.queryCachedLocations(51.48, 11.97), answerWith(5));
    expect(otherTown.seen).toEqual([[], [5]]);
  });

  it('stores no answer that is none', async () => {
    setUpStations();
    const resource = TestBed.inject(LocationResource);
    const refused = await ask(resource.queryCachedLocations(), { success: false });
    expect(refused.seen).toEqual(['failed']);
    const next = await ask(resource.queryCachedLocations(), answerWith(1));
    expect(next.seen).toEqual([[1]]);
  });

  it('leaves out a location that lies nowhere, and no other', async () => {
    setUpStations();
    const { data } = answerWith(1, 2, 3);
    const rows = [
      data[0],
      { ...data[1], coordinates: undefined },
      { ...data[2], coordinates: { latitude: null } },
    ];
    const { seen } = await ask(TestBed.inject(LocationResource).queryCachedLocations(), {
      success: true,
      data: rows,
    });
    expect(seen).toEqual([[1]]);
  });

  it('asks for all locations of a site partner', async () => {
    setUpStations({ clientType: ClientType.STANDORTPARTNER });
    const { url } = await ask(
      TestBed.inject(LocationResource).queryCachedLocations(51.34, 12.37),
      answerWith(),
    );
    expect(url).toMatch(/\?offset=0&limit=100$/);
  });
});
