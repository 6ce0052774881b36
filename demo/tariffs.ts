/*
 * Puts the demo's tariffs together from small helpers that each make one price element, all in
 * euros. The connectors in stations.ts name their tariff by its id, so an id changed here has to
 * change there too. The zones 1 to 3 answer to the numbers that build gives a location.
 */
import type { TariffElement } from '../src/models/tariff.ts';
import type { TariffZone } from '../src/models/tariff-zone.ts';

const energy = (price: number): TariffElement => ({ price_components: [{ type: 'ENERGY', price }] });
const start = (price: number): TariffElement => ({ price_components: [{ type: 'FLAT', price }] });
/**
 * Without restrictions the length is 0, and spreading 0 adds no key, so the element holds without
 * conditions.
 */
const minute = (price: number, ...restrictions: NonNullable<TariffElement['restrictions']>) => ({
  price_components: [{ type: 'TIME', price }] as const,
  ...(restrictions.length && { restrictions }),
});

const workdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday'];
const everyDay = [...workdays, 'saturday', 'sunday'];
/**
 * The duration counts in seconds: four hours become a min_duration of 14400, on all seven days.
 */
const afterHours = (hours: number) => ({
  start_time: '00:00:00',
  end_time: '23:59:59',
  min_duration: hours * 3600,
  day_of_week: everyDay,
});

const tariff = (id: string, ...elements: TariffElement[]) => ({ id, currency: 'EUR', elements });

export const tariffs = [
  tariff('normal', energy(0.39), minute(0.05, afterHours(4))),
  tariff('fast', energy(0.59), minute(0.1, afterHours(1))),
  tariff(
    'city',
    start(1),
    energy(0.45),
    minute(0.05, { start_time: '08:00:00', end_time: '18:00:00', day_of_week: workdays }),
    minute(0),
  ),
  tariff('roaming', start(0.35), energy(0.69)),
  tariff('home', energy(0.3)),
  tariff('free', start(0), energy(0), minute(0)),
];

export const tariffZones: readonly TariffZone[] = [
  { id: 1, name: 'Normalladen', description: 'Wechselstrom bis 22 kW' },
  { id: 2, name: 'Schnellladen', description: 'Gleichstrom ab 50 kW' },
  { id: 3, name: 'Partnernetze', description: '' },
];

/** Only site partners choose these: for who charges without a contract. */
export const adHocZones: readonly TariffZone[] = [
  { id: 11, name: 'Ad-Hoc Normalladen', description: '0,49 € je kWh' },
  { id: 12, name: 'Ad-Hoc Schnellladen', description: '0,69 € je kWh' },
];
