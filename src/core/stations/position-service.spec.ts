/*
 * Checks how PositionService finds the device, which reports it accepts afterwards and when a tap
 * makes it ask again. Creating the service already starts the search, which requests a single
 * position and also watches for others. The tests therefore wait for the first result before they
 * send reports of their own through the captured watch listener.
 */
import { TestBed } from '@angular/core/testing';
import { Utilities } from '../overlays/utilities';
import { type DevicePosition, Geolocation, type PositionAccess } from '../platform/geolocation';
import { PositionService } from './position-service';
import { setUpStations } from './stations.testing';

const here: DevicePosition = { coords: { latitude: 51.34, longitude: 12.37, accuracy: 5 } };

/** The device seems to be so much farther north. */
const northBy = (metres: number, accuracy: number): DevicePosition => ({
  coords: { ...here.coords, latitude: here.coords.latitude + metres / 111_320, accuracy },
});

describe('PositionService', () => {
  it.each<[string, PositionAccess, DevicePosition | null, DevicePosition | null, string | undefined]>([
    ['found at once', 'granted', here, null, undefined],
    ['found by watching before the single request failed', 'granted', null, here, undefined],
    ['not found', 'granted', null, null, 'noGps'],
    ['refused', 'denied', here, here, 'noGpsPermission'],
  ])('%s', async (_, access, requested, watched, toast) => {
    const displayToast = vi.fn();
    TestBed.configureTestingModule({
      providers: [
        { provide: Utilities, useValue: { displayToast, dismissToast: () => undefined } },
        {
          provide: Geolocation,
          useValue: {
            // An open question makes the service go on to requestAccess, whose answer is what the
            // rows vary.
            getAccess: () => Promise.resolve('prompt'),
            requestAccess: () => Promise.resolve(access),
            getCurrentPosition: () =>
              requested ? Promise.resolve(requested) : Promise.reject(new Error('lost')),
            // The listener is called at once, before the rejected single request is handled, so
            // the failure finds a position already known and leaves it in place.
            watchPosition: async (listener: (position: DevicePosition) => void) =>
              void (watched && listener(watched)),
          },
        },
      ],
    });
    const service = TestBed.inject(PositionService);
    const signalled = vi.fn();
    // The subject does not replay, but the search first awaits the access, so this subscription is
    // early enough for the first signal.
    service.changedPosition.subscribe(signalled);
    await vi.waitFor(() => expect(signalled).toHaveBeenCalled());
    await vi.waitFor(() => expect(service.donePositioning).toBe(true));
    const told = () => displayToast.mock.calls.map(([, { identifier }]) => identifier as string);
    await vi.waitFor(() => expect(told()).toEqual(toast ? [toast] : []));
    expect(service.currentPosition).toBe(toast ? null : here);
  });

  it('keeps an exact position until the device is surely elsewhere', async () => {
    let report: (position: DevicePosition) => void = () => undefined;
    setUpStations({}, here, (listener) => (report = listener));
    const service = TestBed.inject(PositionService);
    await vi.waitFor(() => expect(service.currentPosition).toBe(here));
    const changed = vi.fn();
    service.changedPosition.subscribe(changed);
    // Both are rougher than the known 5 m and lie within their own accuracy, 400 m of 900 and 12 m
    // of 20, so the device may not have moved at all.
    for (const rough of [northBy(400, 900), northBy(12, 20)]) report(rough);
    expect(changed).not.toHaveBeenCalled();
    // Each is accepted for its own reason: 60 m exceeds an accuracy of 20 m, 4 m is more exact
    // than 20 m, about 8.9 km exceeds 900 m, and 20 m is more exact than 900 m.
    for (const news of [northBy(60, 20), northBy(55, 4), northBy(9000, 900), northBy(9400, 20)]) {
      report(news);
      expect(service.currentPosition).toBe(news);
    }
  });

  it('asks for the exact position again when somebody taps for it and only a rough one is known', async () => {
    let report: (position: DevicePosition) => void = () => undefined;
    setUpStations({}, here, (listener) => (report = listener));
    const service = TestBed.inject(PositionService);
    await vi.waitFor(() => expect(service.currentPosition).toBe(here));
    // Spied on only after the first search, so that its request does not count.
    const request = vi.spyOn(TestBed.inject(Geolocation), 'getCurrentPosition');
    const exact = northBy(1500, 8);
    const rough = northBy(1400, 900);
    // The last column is the running total of requests. A report rougher than 50 m that lies more
    // than 50 m away raises a doubt, which the next tap settles with one request; the report with
    // 20 m raises none, so the total stays at 1.
    for (const [reported, requested, found, requests] of [
      [rough, exact, exact, 1],
      [northBy(1600, 20), here, northBy(1600, 20), 1],
      // In a garage it knows no better, and nobody has to wait twice.
      [northBy(9000, 900), northBy(9000, 900), northBy(9000, 900), 2],
      [undefined, here, northBy(9000, 900), 2],
    ] as const) {
      if (reported) report(reported);
      request.mockResolvedValue(requested);
      expect(await service.locate()).toEqual(found);
      expect(request).toHaveBeenCalledTimes(requests);
    }
  });
});
