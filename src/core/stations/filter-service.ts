import { computed, inject, Injectable, signal } from '@angular/core';
import { debounceTime, Subject } from 'rxjs';
import type { LocationModel } from '@models/location';
import { DefaultConnectorFilters, type LocationFilterValues } from '@models/location-filter';
import type { ConnectorRow } from '@models/station-rows';
import type { TariffZone } from '@models/tariff-zone';
import { ClientResource } from '../editions/client-resource';
import { AppStorage } from '../storage/app-storage';
import { TariffZoneResource } from './tariff-zone-resource';

const storageKey = 'locationFilters';
const saveAfter = 1000; // ms

/** A range that ends here has no upper limit, in kW. */
export const maxPower = 999_999;

/** kW by which a connector may miss the range: 20 kW are sold as 22. */
const tolerance = 2;

const everythingElse = 'EVERYTHING_ELSE';

type Checked = { readonly checked: boolean };

/** The offered entries with the user's choice among them; what the user has never seen is on. */
function choose<Entry extends Checked>(
  offered: readonly Entry[],
  chosen: readonly Entry[] = [],
  keyOf: (entry: Entry) => unknown,
): Entry[] {
  const choices = new Map(chosen.map((entry) => [keyOf(entry), entry.checked]));
  return offered.map((entry) => ({ ...entry, checked: choices.get(keyOf(entry)) ?? entry.checked }));
}

/** The part of the filter that looks at single connectors: it runs for thousands at a time. */
export class ConnectorFilter {
  private readonly standards: ReadonlySet<string>;
  private readonly power: LocationFilterValues['power'];

  constructor({ connectors, power }: LocationFilterValues) {
    this.standards = new Set(connectors.filter(({ checked }) => checked).map(({ standard }) => standard));
    this.power = power;
  }

  /** One whose power nobody has entered passes while the range begins at 0. */
  shows({ standard, max_power }: Omit<ConnectorRow, 'status'>): boolean {
    return (
      max_power !== undefined &&
      this.standards.has(standard) &&
      (max_power ?? 0) + tolerance >= this.power.lower &&
      (max_power ?? 0) - tolerance <= this.power.upper
    );
  }
}

/** Holds which locations the user wants to see. Each change is a new record. */
@Injectable({ providedIn: 'root' })
export class FilterService {
  private readonly clientResource = inject(ClientResource);
  private readonly storage = inject(AppStorage);

  /** Carries every record that is set, but not the stored one at the start. */
  readonly filterUpdated = new Subject<LocationFilterValues>();

  /** Shows all that the edition offers. */
  private readonly defaults = signal(this.createDefaults());
  private readonly changed = signal<LocationFilterValues | undefined>(undefined);
  /** A stored choice that can't be read counts as none. */
  private readonly loaded = this.load().catch(console.warn);

  private readonly currentConnectorFilter = computed(() => new ConnectorFilter(this.currentFilterValues));

  constructor() {
    this.filterUpdated
      .pipe(debounceTime(saveAfter))
      .subscribe((values) => void this.storage.set(storageKey, values));
    if (this.clientResource.getTariffZoneFilterEnabled()) {
      inject(TariffZoneResource)
        .getEmobilityTariffZonesNoAuth()
        .subscribe({
          next: (zones) => void (zones.length && this.offerTariffZones(zones)),
          // The stored ones stay.
          error: (error: unknown) => console.error(error),
        });
    }
  }

  get initValues(): LocationFilterValues {
    return this.defaults();
  }

  get currentFilterValues(): LocationFilterValues {
    return this.changed() ?? this.defaults();
  }

  set currentFilterValues(values: LocationFilterValues) {
    this.changed.set(values);
    this.filterUpdated.next(values);
  }

  /** The current record once the stored one has been read. */
  async loadCurrentFilterValues(): Promise<LocationFilterValues> {
    await this.loaded;
    return this.currentFilterValues;
  }

  resetFilters(): void {
    this.currentFilterValues = this.defaults();
  }

  /** Takes the tariff zones that exist now. The user's choice among them stays, new ones are on. */
  async offerTariffZones(zones: readonly TariffZone[]): Promise<void> {
    await this.loaded;
    const tariffZones = zones.map((tariff) => ({ tariff, checked: true }));
    this.defaults.update((values) => ({ ...values, tariffZones }));
    this.currentFilterValues = {
      ...this.currentFilterValues,
      tariffZones: choose(tariffZones, this.currentFilterValues.tariffZones, ({ tariff }) => tariff.id),
    };
  }

  /** Site partners see their locations in whatever zone. */
  get filtersByTariffZone(): boolean {
    return this.clientResource.getTariffZoneFilterEnabled() && !this.clientResource.isPartnerApp();
  }

  /** Whether anything is left out. */
  filterInUse(): boolean {
    const { twentyFourSeven, availableNow, roaming, power, connectors, tariffZones, operators } =
      this.currentFilterValues;
    return (
      twentyFourSeven ||
      availableNow ||
      !roaming ||
      power.lower > 0 ||
      power.upper < maxPower ||
      [...connectors, ...tariffZones, ...operators].some(({ checked }) => !checked)
    );
  }

  /** The same one until the filter changes. */
  get connectorFilter(): ConnectorFilter {
    return this.currentConnectorFilter();
  }

  /** Whether a location passes; made to be handed to a list's `filter`. */
  readonly filterLocation = (location: LocationModel): boolean => {
    const { twentyFourSeven, availableNow, roaming } = this.currentFilterValues;
    return (
      (!twentyFourSeven || location.opening_times?.twentyfourseven === true) &&
      (!availableNow || location.availableNow) &&
      (roaming || !location.roaming) &&
      this.passesTariffZones(location) &&
      this.passesOperators(location) &&
      location.hasShownConnector
    );
  };

  private passesTariffZones(location: LocationModel): boolean {
    const { tariffZones } = this.currentFilterValues;
    return (
      !tariffZones.length ||
      !this.filtersByTariffZone ||
      tariffZones.some(({ tariff, checked }) => checked && location.tariffZones.includes(tariff.id))
    );
  }

  private passesOperators({ operatorIdReal }: LocationModel): boolean {
    const { operators } = this.currentFilterValues;
    const groupsOf = (id: string) => operators.filter(({ operator }) => operator.operatorIds.includes(id));
    const named = groupsOf(operatorIdReal);
    const groups = named.length ? named : groupsOf(everythingElse);
    return !operators.length || groups.some(({ checked }) => checked);
  }

  private createDefaults(): LocationFilterValues {
    const { connectorStandards = [], operatorFilter } = this.clientResource.getLocationFilterSettings() ?? {};
    return {
      twentyFourSeven: false,
      availableNow: false,
      roaming: true,
      connectors: connectorStandards.length
        ? DefaultConnectorFilters.filter(({ standard }) => connectorStandards.includes(standard))
        : DefaultConnectorFilters,
      power: { lower: 0, upper: maxPower },
      tariffZones: [],
      operators: (operatorFilter?.operators ?? []).map((operator) => ({ operator, checked: true })),
    };
  }

  private async load(): Promise<void> {
    const stored = await this.storage.get<LocationFilterValues>(storageKey);
    if (!stored || this.changed()) return;
    const { connectors, operators, power } = this.defaults();
    this.changed.set({
      ...this.defaults(),
      ...stored,
      power: { ...power, ...stored.power },
      // Until the zones are offered, the stored ones stand for them; another edition's are none of ours.
      tariffZones: this.clientResource.getTariffZoneFilterEnabled() ? (stored.tariffZones ?? []) : [],
      connectors: choose(connectors, stored.connectors, ({ standard }) => standard),
      operators: choose(operators, stored.operators, ({ operator }) => operator.operatorIds.join()),
    });
  }
}
