/*
 * Drives a PagedList with responses held by hand: each request is recorded with its offset and
 * limit, and the test decides when it delivers, completes or fails, so overlapping loads can be
 * put in any order. Before each test the list has loaded rows 1, 2 and 3 through request 0, so
 * what a test sets off itself begins at index 1. One test puts a list of its own over a source
 * that answers at once.
 */
import { TestBed } from '@angular/core/testing';
import { of, Subject } from 'rxjs';
import { Utilities } from '../overlays/utilities';
import { readList, required } from '../rest/envelope';
import { UserResource } from '../session/user-resource';
import { PagedList } from './paged-list';

describe('PagedList', () => {
  let list: PagedList<{ id: number }>;
  let requests: { offset: number; limit: number; response: Subject<{ id: number }[]> }[];
  const ids = () => list.items().map(({ id }) => id);

  /** Responds to a request with one batch after the other, as a cached read does. */
  function respond(at: number, ...batches: number[][]): void {
    for (const batch of batches) requests[at].response.next(batch.map((id) => ({ id })));
    requests[at].response.complete();
  }

  beforeEach(() => {
    requests = [];
    TestBed.configureTestingModule({
      providers: [
        { provide: Utilities, useValue: {} },
        { provide: UserResource, useValue: { userLogin: new Subject() } },
      ],
    });
    const request = (offset: number, limit: number) => {
      requests.push({ offset, limit, response: new Subject() });
      return requests.at(-1)!.response;
    };
    list = TestBed.runInInjectionContext(() => new PagedList(request, { limit: 3, nextLimit: 2 }));
    // The loader sends its first request from an effect, which runs here; without the tick there
    // is no request 0 to respond to.
    TestBed.tick();
    respond(0, [1, 2, 3]);
  });

  it('requests one batch at a time, lets the fresh one replace the cached one, and shows no id twice', () => {
    void list.loadMore();
    void list.loadMore();
    // Both batches belong to offset 3, so 3 and 4 replace 8 and 9. The next offset counts rows, 3
    // + 2 = 5, although only four ids show.
    respond(1, [8, 9], [3, 4]);
    expect(ids()).toEqual([1, 2, 3, 4]);
    void list.loadMore();
    expect(requests.map(({ offset, limit }) => `${offset}/${limit}`)).toEqual(['0/3', '3/2', '5/2']);
  });

  it('asks for as much again while the screen is not full, and as much at once in a reload', () => {
    // Three rows are there, so the batch is max(3, 2) = 3; behind six rows it is 6. The reload
    // then repeats the sizes 3, 3 and 6.
    void list.loadMore({ isScreenFull: false });
    respond(1, [4, 5, 6]);
    void list.loadMore({ isScreenFull: false });
    respond(2, [7, 8, 9, 10, 11, 12]);
    void list.reload();
    respond(3, [1, 2, 3]);
    respond(4, [4, 5, 6]);
    const asked = requests.map(({ offset, limit }) => `${offset}/${limit}`);
    expect(asked).toEqual(['0/3', '3/3', '6/6', '0/3', '3/3', '6/6']);
  });

  it('is reloaded batch by batch, up to where it has reached or now ends, and changes at once', () => {
    void list.loadMore();
    respond(1, [4, 5]);
    void list.loadMore();
    respond(2, [6, 7]);
    void list.reload();
    respond(3, [0, 1, 2]);
    respond(4, [3, 4]);
    // Five of seven rows are renewed, but the loader takes only the last value of a reload, so the
    // old list stands until the empty batch ends it.
    expect(ids()).toEqual([1, 2, 3, 4, 5, 6, 7]);
    respond(5, []);
    expect(ids()).toEqual([0, 1, 2, 3, 4]);
    expect(requests.slice(3).map(({ offset, limit }) => `${offset}/${limit}`)).toEqual(['0/3', '3/2', '5/2']);
  });

  it('counts an unreadable row as part of its batch, and so reaches the rows behind it', async () => {
    const rows = [1, null, 3, null, 5];
    const read = readList((id: number | null) => ({ id: required(id, 'its id') }));
    const request = vi.fn((offset: number, limit: number) =>
      of(read({ data: rows.slice(offset, offset + limit) })),
    );
    list = TestBed.runInInjectionContext(
      () => new PagedList(request, { limit: 3, endsWithShortBatch: true }),
    );
    TestBed.tick();
    await list.loadMore();
    // The batch at offset 3 has two rows, null and 5, fewer than the limit of 3, so the list has
    // ended and this call requests nothing.
    await list.loadMore();
    expect(ids()).toEqual([1, 3, 5]);
    expect(request.mock.calls.map(([offset]) => offset)).toEqual([0, 3]);
  });

  it('makes up for a failure by itself once there is a network again', () => {
    vi.useFakeTimers();
    const reconnect = () => {
      for (const change of ['offline', 'online']) dispatchEvent(new Event(change));
      vi.advanceTimersByTime(5000);
    };
    // Nothing has failed yet, so this return of the network causes no request; the one after the
    // failure causes the third.
    reconnect();
    void list.reload();
    requests[1].response.error(new Error('lost'));
    reconnect();
    expect(requests).toHaveLength(3);
    vi.useRealTimers();
  });

  it('drops what an earlier load still brings', () => {
    void list.loadMore();
    void list.reload();
    void list.reload();
    respond(3, [7, 8, 9]);
    // Nobody listens to requests 1 and 2 any more: the first reload unsubscribed from the one, the
    // second from the other.
    respond(1, [4, 5]);
    respond(2, [6]);
    expect(ids()).toEqual([7, 8, 9]);
  });

  it('does not fall back to a cached batch when it is loaded again', () => {
    void list.reload();
    requests[1].response.next([{ id: 0 }]);
    expect(ids()).toEqual([1, 2, 3]);
    respond(1, [4, 5, 6]);
    expect(ids()).toEqual([4, 5, 6]);
  });

  it('shows a batch that comes in spite of a failure, and says that the list is old', () => {
    void list.loadMore();
    requests[1].response.next([{ id: 4 }, { id: 5 }]);
    // The list has grown before the error, so loading more goes back to idle and the list as a
    // whole counts as failed.
    requests[1].response.error(new Error('lost'));
    expect([ids(), list.hasFailed(), list.hasFailedMore()]).toEqual([[1, 2, 3, 4, 5], true, false]);
  });

  it('keeps what is shown when a request fails, and goes on where it was', async () => {
    void list.loadMore();
    respond(1, [4, 5]);
    const reloaded = list.reload();
    requests[2].response.error(new Error('lost'));
    await reloaded;
    expect([ids(), list.hasFailed()]).toEqual([[1, 2, 3, 4, 5], true]);
    const loaded = list.loadMore();
    // Nothing came before this error, so only the further batch counts as failed. The list still
    // has five rows, and the next try begins at offset 5 again.
    requests[3].response.error(new Error('lost'));
    await loaded;
    expect(list.hasFailedMore()).toBe(true);
    void list.loadMore();
    expect(requests[4].offset).toBe(5);
  });
});
