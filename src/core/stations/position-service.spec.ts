import { TestBed } from '@angular/core/testing';
import { Utilities } from '../overlays/utilities';
import { type DevicePosition, Geolocation, type PositionAccess } from '../platform/geolocation';
import { PositionService } from './position-service';

const here: DevicePosition = { coords: { latitude: 51.34, longitude: 12.37, accuracy: 5 } };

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
        { provide: Utilities, useValue: { displayToast } },
        {
          provide: Geolocation,
          useValue: {
            getAccess: () => Promise.resolve('prompt'),
            requestAccess: () => Promise.resolve(access),
            getCurrentPosition: () =>
              requested ? Promise.resolve(requested) : Promise.reject(new Error('lost')),
            watchPosition: async (listener: (position: DevicePosition) => void) =>
              void (watched && listener(watched)),
          },
        },
      ],
    });
    const service = TestBed.inject(PositionService);
    const signalled = vi.fn();
    service.changedPosition.subscribe(signalled);
    await vi.waitFor(() => expect(signalled).toHaveBeenCalled());
    await vi.waitFor(() => expect(service.donePositioning).toBe(true));
    const told = () => displayToast.mock.calls.map(([, { identifier }]) => identifier as string);
    await vi.waitFor(() => expect(told()).toEqual(toast ? [toast] : []));
    expect(service.currentPosition).toBe(toast ? null : here);
  });
});
