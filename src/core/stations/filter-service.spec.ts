/*
 * Tests which locations pass the filter and how a choice is restored, reset and stored. The tests
 * of single locations share a helper that sets a filter, builds a location with one connector and
 * asks the service for its verdict. The stations must be set up before the service is injected,
 * because it takes its defaults from the edition and starts to read storage as soon as it is
 * created. The last two tests work on the service directly, one with a stored record and one with
 * fake timers.
 */
import { TestBed } from '@angular/core/testing';
import type { ClientEdition } from '@models/client-edition';
import { LocationModel } from '@models/location';
import type { LocationFilterValues } from '@models/location-filter';
import type { ConnectorRow, LocationRow } from '@models/station-rows';
import { AppStorage } from '../storage/app-storage';
import { FilterService } from './filter-service';
import { LocationResource } from './location-resource';
import { connectorRow, locationRow, setUpStations } from './stations.testing';

const zone = (id: number) => ({ id, name: `Zone ${id}`, description: '' });

/**
 * Values are laid over the defaults, so a case names only what it changes. The single connector is
 * charging, which makes the location busy unless a case says otherwise.
 */
function passes(
  values: Partial<LocationFilterValues>,
  fields: Partial<LocationRow> = {},
  connector: Partial<ConnectorRow> = {},
): boolean {
  const filterService = TestBed.inject(FilterService);
  filterService.currentFilterValues = { ...filterService.initValues, ...values };
  const row = locationRow([[connectorRow('CHARGING', connector)]], fields);
  return filterService.filterLocation(new LocationModel(row, 0, TestBed.inject(LocationResource)));
}

describe('FilterService', () => {
  // The service allows 2 kW either way: 20 + 2 reaches 22 but 19.9 + 2 does not, and 13 - 2 stays
  // within 11 but 13.1 - 2 does not. Unknown power counts as 0, so it passes from 0 on, while 0 +
  // 2 falls short of 11.
  it.each<[string, Partial<LocationFilterValues>, Partial<ConnectorRow>, boolean]>([
    ['20 kW, sold as 22', { power: { lower: 22, upper: 999_999 } }, { max_power: 20 }, true],
    ['less than that', { power: { lower: 22, upper: 999_999 } }, { max_power: 19.9 }, false],
    ['13 kW among up to 11', { power: { lower: 0, upper: 11 } }, { max_power: 13 }, true],
    ['more than that', { power: { lower: 0, upper: 11 } }, { max_power: 13.1 }, false],
    ['unknown power from 0 on', {}, { max_power: null }, true],
    ['unknown power from 11 kW on', { power: { lower: 11, upper: 999_999 } }, { max_power: null }, false],
    ['a plug that no filter knows', {}, { standard: 'GBT_DC' as ConnectorRow['standard'] }, false],
  ])('looks at connectors: %s', (_, values, connector, expected) => {
    setUpStations();
    expect(passes(values, {}, connector)).toBe(expected);
  });

  // Missing opening times don't count as open day and night. A location without charging points
  // still passes, as it has no connector that the filter could refuse.
  it.each<[string, Partial<LocationFilterValues>, Partial<LocationRow>, boolean]>([
    ['open day and night', { twentyFourSeven: true }, { opening_times: { twentyfourseven: true } }, true],
    ['no opening times', { twentyFourSeven: true }, {}, false],
    ['busy', { availableNow: true }, {}, false],
    ['another network', { roaming: false }, { roaming: true }, false],
    ['nothing listed', {}, { evses: [] }, true],
  ])('looks at locations: %s', (_, values, fields, expected) => {
    setUpStations();
    expect(passes(values, fields)).toBe(expected);
  });

  // The second group names no real operator: it takes in each id that no other group lists.
  const networkFilter: ClientEdition['locationFilterSettings'] = {
    useTariffZoneFilter: true,
    connectorStandards: ['IEC_62196_T2', 'CHADEMO'],
    operatorFilter: {
      operators: [
        { label: 'Own', operatorIds: ['ORV'] },
        { label: 'Others', operatorIds: ['EVERYTHING_ELSE'] },
      ],
    },
  };

  it.each([
    [true, false],
    [false, true],
  ])('knows own and other operators (%s, %s)', (own, others) => {
    setUpStations({ locationFilterSettings: networkFilter });
    // The entries keep the edition's order, so index 0 is the own group and index 1 the others.
    const operators = TestBed.inject(FilterService).initValues.operators.map((entry, at) => ({
      ...entry,
      checked: at ? others : own,
    }));
    expect(passes({ operators }, { operatorId: 'ORV' })).toBe(own);
    // No group lists 'FLA', so the verdict comes from the group for everything else.
    expect(passes({ operators }, { operatorId: 'FLA' })).toBe(others);
  });

  it('lets a location pass by one of its tariff zones', () => {
    setUpStations({ locationFilterSettings: networkFilter });
    // Only zone 2 is checked. One checked zone is enough, so [1, 2] passes and [1] does not, and a
    // location that is given no zones fails as well.
    const tariffZones = [1, 2].map((id) => ({ tariff: zone(id), checked: id === 2 }));
    expect(passes({ tariffZones }, { tariffZones: [1, 2] })).toBe(true);
    expect(passes({ tariffZones }, { tariffZones: [1] })).toBe(false);
    expect(passes({ tariffZones })).toBe(false);
  });

  it('restores the choice by what it was made for, whichever came first and in whatever order', async () => {
    setUpStations({ locationFilterSettings: networkFilter });
    // Differs from the offer on purpose: it has a standard that the edition lacks, misses CHADEMO,
    // holds zones that are no longer offered and lists the operators in reverse.
    const stored: Partial<LocationFilterValues> = {
      roaming: false,
      connectors: [
        { standard: 'IEC_80005_3', type: 1, currentType: 1, checked: false },
        { standard: 'IEC_62196_T2', type: 4, currentType: 1, checked: false },
      ],
      tariffZones: [1, 2, 3].map((id) => ({ tariff: zone(id), checked: id !== 2 })),
      operators: [
        { operator: { label: 'Others', operatorIds: ['EVERYTHING_ELSE'] }, checked: false },
        { operator: { label: 'Own', operatorIds: ['ORV'] }, checked: true },
      ],
    };
    // Must be stored before the service is injected, since creating the service starts the read.
    await TestBed.inject(AppStorage).set('locationFilters', stored);
    const filterService = TestBed.inject(FilterService);
    // Zone 4 is new and therefore on, zone 2 keeps its stored "off", and zones 1 and 3 disappear.
    // The call itself waits for the stored record, so the offer can't overtake it.
    await filterService.offerTariffZones([zone(4), zone(2)]);
    const values = await filterService.loadCurrentFilterValues();
    const flags = (entries: readonly { checked: boolean }[]) => entries.map(({ checked }) => checked);
    expect(values.roaming).toBe(false);
    // Order and entries come from the offer, and only the flag comes from storage. Matching goes
    // by the standard alone.
    expect(values.connectors.map(({ standard, checked }) => [standard, checked])).toEqual([
      ['CHADEMO', true],
      ['IEC_62196_T2', false],
    ]);
    expect(flags(values.tariffZones)).toEqual([true, false]);
    expect(flags(values.operators)).toEqual([true, false]);

    expect(filterService.filterInUse()).toBe(true);
    filterService.resetFilters();
    expect(filterService.filterInUse()).toBe(false);
    // The offered zones became part of the defaults, so a reset checks them again instead of
    // dropping them.
    expect(filterService.currentFilterValues.tariffZones).toHaveLength(2);
  });

  it('stores the last of several quick changes', () => {
    // Has to come before the first change, whose delay would otherwise run on the real clock.
    vi.useFakeTimers();
    setUpStations();
    const write = vi.spyOn(TestBed.inject(AppStorage), 'set');
    const filterService = TestBed.inject(FilterService);
    for (const lower of [11, 22, 43]) {
      filterService.currentFilterValues = {
        ...filterService.currentFilterValues,
        power: { lower, upper: 150 },
      };
      // 900 ms is less than the 1000 ms that the service waits, so each change restarts the delay.
      // After the last one 900 + 200 ms pass, which allows exactly one write, with a lower limit
      // of 43.
      vi.advanceTimersByTime(900);
    }
    vi.advanceTimersByTime(200);
    expect(write.mock.calls).toEqual([['locationFilters', filterService.currentFilterValues]]);
    vi.useRealTimers();
  });
});
