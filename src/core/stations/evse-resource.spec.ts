/*
 * Tests how a single EVSE is requested and found and how favourites are kept, with the HTTP
 * backend replaced by Angular's testing controller. All but the favourites test go through one
 * helper that starts a read, answers its request and collects the URL and the outcome.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { EvseModel } from '@models/evse';
import { EvseResource } from './evse-resource';
import { FilterService } from './filter-service';
import { connectorRow, locationRow, setUpStations } from './stations.testing';

describe('EvseResource', () => {
  let resource: EvseResource;

  beforeEach(() => {
    setUpStations();
    resource = TestBed.inject(EvseResource);
  });

  /** Reads an EVSE and returns the URL that was requested and the outcome. */
  async function read(id: string, response: object) {
    // An error becomes 'failed', which keeps it apart from the null that means there is no such
    // EVSE.
    const outcome = firstValueFrom(resource.queryCachedEvse(id)).catch(() => 'failed');
    // `expectOne` throws while no request is open, so `waitFor` repeats it until there is one.
    const request = await vi.waitFor(() => TestBed.inject(HttpTestingController).expectOne(() => true));
    request.flush(response);
    return { url: request.request.url, outcome: await outcome };
  }

  const row = locationRow([[connectorRow('AVAILABLE')]]);

  it.each([
    [' de*orv*e7*1 ', 'evseId=DE*ORV*E7*1'],
    ['DE%2aORV%2AE7*1', 'evseId=DE*ORV*E7*1'],
    ['+49*ORV*E7&limit=1', 'evseId=%2B49*ORV*E7%26LIMIT%3D1'],
    ['100%', 'evseId=100%25'],
  ])('requests %s without letting it change the query', async (id, query) => {
    const { url } = await read(id, { success: true, data: [row] });
    // Asterisks are escaped because the query becomes a regular expression. The `$` proves that
    // nothing was split off behind the id.
    expect(url).toMatch(new RegExp(`&${query.replaceAll('*', '\\*')}$`));
  });

  it('finds the charging point and says where it stands', async () => {
    const { outcome } = await read('de*orv*e7*1', { success: true, data: [row] });
    expect(outcome).toMatchObject({
      uid: '71',
      locationId: 7,
      locationAddress: 'Marktplatz 1, 04109 Leipzig',
    });
  });

  // An empty list and a list without E9 both give null; a refusal and a response without data are
  // failures.
  it.each([
    [{ success: true, data: [] }, null],
    [{ success: true, data: [row] }, null],
    [{ success: false }, 'failed'],
    [{ success: true }, 'failed'],
  ])('says that there is none only where the server has said so (%#)', async (response, expected) => {
    const { outcome } = await read('DE*ORV*E9', response);
    expect(outcome).toBe(expected);
  });

  it('keeps favourites that are chosen at the same time, and every model of one follows', async () => {
    const create = (at: number) =>
      new EvseModel({ ...row.evses![0], id: `DE*ORV*E${at}` }, TestBed.inject(FilterService), resource);
    const [first, twin, other] = [create(1), create(1), create(2)];
    // Neither waits for the other, so an edit that started from an outdated list would lose one of
    // the two ids.
    await Promise.all([first.toggleFavorite(), other.toggleFavorite()]);
    expect(await resource.getFavoriteIds()).toEqual([first.id, other.id]);
    expect(twin.favorite).toBe(true);
    // `first` and `twin` share an id but are separate objects, so `first` can only follow through
    // the resource.
    await twin.toggleFavorite();
    expect(first.favorite).toBe(false);
    expect(await resource.getFavoriteIds()).toEqual([other.id]);
  });
});
