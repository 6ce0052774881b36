/*
 * Runs ServerWatch and ConnectivityService on fake timers, with a ping that always succeeds, and
 * reports a new failure at each `cameOnline`, so that the moments of the retries can be read as
 * whole seconds since the start.
 */
import { TestBed } from '@angular/core/testing';
import { ConnectivityService } from '@core/platform/connectivity-service';
import { UserResource } from '@core/session/user-resource';
import { ServerWatch } from './server-watch';

describe('ServerWatch', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  it('lets an operation that fails alone be tried again, but ever less often', async () => {
    const ping = vi.fn().mockResolvedValue({});
    TestBed.configureTestingModule({ providers: [{ provide: UserResource, useValue: { ping } }] });
    const connectivity = TestBed.inject(ConnectivityService);
    const fail = () => {
      connectivity.reportServer(false, true, false);
      TestBed.tick();
    };
    const triedAt: number[] = [];
    const start = Date.now();
    connectivity.cameOnline.subscribe(() => {
      triedAt.push(Math.round((Date.now() - start) / 1000));
      fail();
    });
    TestBed.inject(ServerWatch).start();
    fail();
    await vi.advanceTimersByTimeAsync(80_000);
    // The gaps are 4, 6, 10, 18 and 34 seconds; the run ends before the 120 quiet seconds that
    // would set the count of tries back.
    expect(triedAt).toEqual([4, 10, 20, 38, 72]);
    expect(connectivity.isUnreachable()).toBe(false);
  });
});
