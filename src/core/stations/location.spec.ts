/*
 * Checks what a LocationModel derives from a single row: its state and colours, its bundles of
 * equal connectors and its distances. Each test sets up the stations first, because the location
 * takes its LocationResource from TestBed. State and distance are worked out when they are read,
 * so a test can change the filter or the searched place afterwards and expect the same object to
 * follow.
 */
import { TestBed } from '@angular/core/testing';
import { FilterService } from './filter-service';
import { LocationResource } from './location-resource';
import { SearchedPlace } from './searched-place';
import { connectorRow, locationRow, setUpStations } from './stations.testing';
import type { ConnectorStatus } from '@models/connector-enums';
import { LocationModel } from '@models/location';
import type { LocationRow } from '@models/station-rows';

const create = (row: LocationRow) => new LocationModel(row, 0, TestBed.inject(LocationResource));

describe('a location', () => {
  // The order of the connectors does not decide: an available one outweighs the faulted one before
  // it, and a charging one the blocked one. A reserved connector still counts as available now,
  // and a status that the model does not know becomes UNKNOWN.
  it.each<[ConnectorStatus[], ConnectorStatus, string, string, boolean]>([
    [['FAULTED', 'AVAILABLE'], 'AVAILABLE', 'available', 'green', true],
    [['BLOCKED', 'CHARGING'], 'CHARGING', 'occupied', 'blue', false],
    [['RESERVED'], 'RESERVED', 'reserved', 'orange', true],
    [['UNKNOWN', 'OUTOFORDER'], 'OUTOFORDER', 'faulted', 'orange', false],
    [['INOPERATIVE'], 'INOPERATIVE', 'other', 'orange', false],
    [['SOMETHING NEW' as ConnectorStatus], 'UNKNOWN', 'other', 'orange', false],
  ])('with connectors %o is %s', (statuses, overall, color, evseColor, availableNow) => {
    setUpStations();
    const location = create(locationRow([statuses.map((status) => connectorRow(status))]));
    expect(location).toMatchObject({ overallStatus: overall, color, availableNow });
    expect(location.evses[0]).toMatchObject({ overallStatus: overall, color: evseColor, availableNow });
  });

  it('tells equal connectors as one and keeps the order of the charging points', () => {
    setUpStations();
    const { connectorBundles } = create(
      locationRow(
        [
          [connectorRow('FAULTED'), connectorRow('PREPARING', { max_power: 11 })],
          [connectorRow('AVAILABLE')],
        ],
        { roaming: true },
      ),
    );
    // The connectors with 22 share a bundle although they belong to different charging points: two
    // in all, one of them available, which is enough for the whole bundle. The one with 11 stays
    // alone.
    expect(connectorBundles).toMatchObject([
      { max_power: 22, color: 'available', available: true, roaming: true },
      { max_power: 11, color: 'other', available: false, roaming: true },
    ]);
    expect(
      connectorBundles.map(({ connectors, availableConnectors }) => [
        connectors.length,
        availableConnectors.length,
      ]),
    ).toEqual([
      [2, 1],
      [1, 0],
    ]);
  });

  it('follows the filter with its state, but a charging point keeps its own', () => {
    setUpStations();
    const filterService = TestBed.inject(FilterService);
    const location = create(
      locationRow([[connectorRow('AVAILABLE', { max_power: 11 })], [connectorRow('CHARGING')]]),
    );
    expect(location.overallStatus).toBe('AVAILABLE');
    // The lower limit of 22 drops the available connector with 11, so only the charging one still
    // speaks for the location.
    filterService.currentFilterValues = {
      ...filterService.currentFilterValues,
      power: { lower: 22, upper: 999_999 },
    };
    expect(location.overallStatus).toBe('CHARGING');
    expect(location.unfiltered).toMatchObject({ overallStatus: 'AVAILABLE', color: 'available' });
    expect(location.evses[0]).toMatchObject({ overallStatus: 'AVAILABLE', filteredConnectors: [] });
  });

  it('measures from device and searched place', async () => {
    setUpStations({}, { coords: { latitude: 51.34, longitude: 12.37, accuracy: 5 } });
    const location = create(locationRow([], { coordinates: { latitude: '51.35', longitude: '12.37' } }));
    // The device's position arrives asynchronously, hence the wait. A hundredth of a degree of
    // latitude is about 1.11 km.
    await vi.waitFor(() => expect(location.distanceString).toBe('1.1 km'));
    expect(location.distanceToSearched).toBeNull();
    TestBed.inject(SearchedPlace).set({ latitude: 51.349, longitude: 12.37, name: 'Zoo' });
    expect(Math.round(location.distanceToSearched!)).toBe(111);
  });
});
