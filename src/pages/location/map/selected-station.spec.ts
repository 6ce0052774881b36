/*
 * Drives SelectedStation through responses that are stale, empty, failing or too late. The stubbed
 * resource hands out a new Subject for each query, so requests[0] belongs to the tap and
 * requests[1] to the refresh after it, and a test decides when each answers. Of the loadedAt
 * numbers only the order counts.
 */
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { Utilities } from '@core/overlays/utilities';
import { LocationResource } from '@core/stations/location-resource';
import type { LocationModel } from '@models/location';
import { SelectedStation } from './selected-station';

type Responses = Subject<LocationModel | null>;

/**
 * SelectedStation reads no other fields of a location, so the cast does no harm here.
 */
const station = (id: number, loadedAt: number) => ({ id, loadedAt }) as LocationModel;

function create() {
  // push returns the new length, so one less is the index of the Subject just added.
  const requests: Responses[] = [];
  const displayToast = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      SelectedStation,
      { provide: Utilities, useValue: { displayToast } },
      {
        provide: LocationResource,
        useValue: { queryCachedLocation: () => requests[requests.push(new Subject()) - 1] },
      },
    ],
  });
  return { selected: TestBed.inject(SelectedStation), requests, displayToast };
}

describe('SelectedStation', () => {
  it('shows nothing that is older than the marker or the screen', () => {
    const { selected, requests } = create();
    const tapped = station(1, 20);
    selected.select(tapped);
    // 10 is older than the marker's 20, so the marker's own object is selected again, and
    // hasDetails compares identity.
    requests[0].next(station(1, 10));
    expect(selected.location()).toBe(tapped);
    expect(selected.hasDetails).toBe(false);
    // The map has moved to the marker and loaded that area.
    tapped.loadedAt = 40;
    // The limit was read at the tap, when it was 20. Were it read on arrival, 30 would lose to 40
    // and the details would never show.
    const fresh = station(1, 30);
    requests[0].next(fresh);
    selected.refresh();
    // The refresh measures against the 30 on screen, so this 20 gives way to it.
    requests[1].next(station(1, 20));
    expect(selected.location()).toBe(fresh);
    requests[1].error(new Error('offline'));
    expect(selected.location()).toBe(fresh);
  });

  it('forgets what was still on its way when it closes', () => {
    const { selected, requests, displayToast } = create();
    selected.select(station(1, 10));
    selected.close();
    requests[0].next(station(1, 20));
    expect(selected.location()).toBeNull();
    expect(displayToast).not.toHaveBeenCalled();
  });

  it('waits for the server when the cached response knows nothing, and says when it knows nothing either', () => {
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    const { selected, requests, displayToast } = create();
    selected.select(station(1, 10));
    requests[0].next(null);
    expect(displayToast).not.toHaveBeenCalled();
    // Nulls are filtered out and do not end the wait. Only completing with nothing selected raises
    // the toast.
    requests[0].next(null);
    requests[0].complete();
    expect(selected.location()).toBeNull();
    expect(displayToast).toHaveBeenCalledOnce();
  });
});
