/*
 * Prepares Angular's TestBed for tests of stations and builds the rows they feed in.
 * `setUpStations` registers one edition as both the whole client list and the active client, and
 * puts stubs in place of toasts and geolocation, while HTTP requests wait for the test to answer
 * them. It has to run before the first inject, because TestBed takes no more providers after that.
 * The row builders spread the caller's fields last, so a test names just what matters to it.
 */
import { provideHttpClient } from '@angular/common/http';
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import type { ClientEdition } from '@models/client-edition';
import { ConnectorStandard, type ConnectorStatus } from '@models/connector-enums';
import { ClientType } from '@models/edition-enums';
import type { ConnectorRow, LocationRow } from '@models/station-rows';
import { APP_CONFIGURATION } from '../editions/app-configuration';
import { Utilities } from '../overlays/utilities';
import { type DevicePosition, Geolocation } from '../platform/geolocation';

/** What tests of stations stand on: an edition, and a device at a place or at none. */
export function setUpStations(
  fields: Partial<ClientEdition> = {},
  position?: DevicePosition,
  watchPosition: (onPosition: (position: DevicePosition) => void) => void = () => undefined,
): void {
  const edition: ClientEdition = {
    id: 'one',
    title: 'One',
    clientType: ClientType.ENDNUTZER,
    apiKey: 'key',
    apiRoot: 'https://api.example',
    registerIsEnabled: true,
    ...fields,
  };
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(),
      provideHttpClientTesting(),
      {
        provide: APP_CONFIGURATION,
        useValue: { id: 'app', applicationName: 'App', clients: [edition], activeClient: edition },
      },
      { provide: Utilities, useValue: { displayToast: () => undefined, dismissToast: () => undefined } },
      {
        provide: Geolocation,
        useValue: {
          getAccess: () => Promise.resolve('granted'),
          // Without a position this stays pending and never rejects, so code that awaits it gets
          // no further.
          getCurrentPosition: () => (position ? Promise.resolve(position) : new Promise(() => undefined)),
          // Being async, it turns an error thrown by the callback into a rejected promise.
          watchPosition: async (onPosition: (position: DevicePosition) => void) => watchPosition(onPosition),
        },
      },
    ],
  });
}

/**
 * `locationRow` copies a point's status from its first connector, so their order counts and an
 * empty list throws. Two lists give the uids 71 and 72.
 */
export const connectorRow = (status: ConnectorStatus, fields: Partial<ConnectorRow> = {}): ConnectorRow => ({
  standard: ConnectorStandard.IEC_62196_T2,
  max_power: 22,
  status,
  ...fields,
});

/** A location with one charging point for each list of connectors. */
export const locationRow = (
  points: readonly (readonly ConnectorRow[])[],
  fields: Partial<LocationRow> = {},
): LocationRow => ({
  id: 7,
  locationId: 7,
  name: 'Rathaus',
  address: 'Marktplatz 1',
  postal_code: '04109',
  city: 'Leipzig',
  country: 'DE',
  coordinates: { latitude: '51.34', longitude: '12.37' },
  evses: points.map((connectors, at) => ({
    id: `DE*ORV*E7*${at + 1}`,
    uid: `7${at + 1}`,
    status: connectors[0].status,
    vehicle_type: 'four_wheeled',
    connectors,
  })),
  ...fields,
});
