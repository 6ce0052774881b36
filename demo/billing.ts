import type { TariffElement } from '../src/models/tariff.ts';
import type { Point } from './stations.ts';
import { tariffs } from './tariffs.ts';

const minute = 60_000; // ms
const zone = 'Europe/Berlin';

const round = (amount: number) => Math.round(amount * 100) / 100;

/** Prices include the tax. */
function price(amount: number) {
  const netto = round(amount / 1.19);
  return { netto, taxes: round(round(amount) - netto), brutto: round(amount) };
}

const clock = new Intl.DateTimeFormat('en-GB', {
  timeZone: zone,
  weekday: 'long',
  hour: '2-digit',
  minute: '2-digit',
  second: '2-digit',
});

const moment = (time: number) =>
  new Date(time)
    .toLocaleString('de', { timeZone: zone, dateStyle: 'medium', timeStyle: 'medium' })
    .replace(',', '');

/** What a minute costs, by the first element that holds then. */
function minutePrice(elements: readonly TariffElement[], startedAt: number, time: number): number {
  const parts = Object.fromEntries(clock.formatToParts(time).map(({ type, value }) => [type, value]));
  const [now, today] = [
    `${parts['hour']}:${parts['minute']}:${parts['second']}`,
    parts['weekday'].toLowerCase(),
  ];
  const found = elements.find(
    ({ price_components: [{ type }], restrictions = [] }) =>
      type === 'TIME' &&
      (!restrictions.length ||
        restrictions.some(
          ({ start_time, end_time, min_duration = 0, day_of_week }) =>
            start_time <= now &&
            now <= end_time &&
            day_of_week.includes(today) &&
            time - startedAt >= min_duration * 1000,
        )),
  );
  return found?.price_components[0].price ?? 0;
}

/** What charging costs by the tariff of the charging point, as bills list it. */
export function costs({ connectors }: Point, startedAt: number, end: number, energy: number) {
  const { currency, elements = [] } = tariffs.find(({ id }) => id === connectors[0].tariff_id) ?? {
    currency: 'EUR',
  };
  const priceOf = (kind: string) =>
    elements.find(({ price_components: [{ type }] }) => type === kind)?.price_components[0].price ?? 0;

  const windows: { from: number; minutes: number; price: number }[] = [];
  for (let time = startedAt; time < end; time += minute) {
    const current = minutePrice(elements, startedAt, time);
    const last = windows.at(-1);
    if (last?.price === current) last.minutes++;
    else windows.push({ from: time, minutes: 1, price: current });
  }
  const standing = windows.reduce((sum, { minutes, price }) => sum + minutes * price, 0);
  const total = priceOf('FLAT') + energy * priceOf('ENERGY') + standing;

  return {
    invoice: {
      componentPrice: price(standing),
      startPrice: price(priceOf('FLAT')),
      usagePrice: {
        usage: energy,
        transaction: 100 * priceOf('ENERGY'),
        ...price(energy * priceOf('ENERGY')),
      },
      price: price(total),
      data: windows.map(({ from, minutes, price: each }) => {
        const { netto, taxes, brutto } = price(minutes * each);
        return {
          FromTime: moment(from),
          ToTime: moment(Math.min(from + minutes * minute, end)),
          Minutes: minutes,
          MinutePrice: 100 * each,
          PriceNetto: netto,
          PriceTaxes: taxes,
          PriceBrutto: brutto,
        };
      }),
    },
    transaction: { price: round(total), currency },
  };
}
