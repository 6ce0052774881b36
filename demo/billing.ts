/*
 * Works out the bill for one charging session from its start, end and energy. The session is
 * walked minute by minute, and neighbouring minutes of equal price are joined into windows, which
 * become the rows of the bill. Start fee and energy are added as two further prices. Each price is
 * rounded to cents before it enters a sum, so rows and totals agree.
 */
import type { TariffElement } from '../src/models/tariff.ts';
import { formatTime, minute, toWallTime } from './calendar.ts';
import type { Point } from './stations.ts';
import { tariffs } from './tariffs.ts';

const round = (amount: number) => Math.round(amount * 100) / 100;

/** Prices include the tax. */
function price(amount: number) {
  // The tax is the difference of the two rounded amounts, so net and tax always make up the gross:
  // 0.40 gives 0.34 and 0.06.
  const netto = round(amount / 1.19);
  return { netto, taxes: round(round(amount) - netto), brutto: round(amount) };
}

type Price = ReturnType<typeof price>;

/** Adds up what has been rounded, so that each column of a bill comes to its total. */
export function sumOfPrices(prices: readonly Price[]): Price {
  // Two prices of 0.40 come to 0.68 net here, while `price(0.80)` would give 0.67. The outer
  // `round` removes floating-point residue; an empty list gives zeros.
  const sum = (column: keyof Price) => round(prices.reduce((total, each) => total + each[column], 0));
  return { netto: sum('netto'), taxes: sum('taxes'), brutto: sum('brutto') };
}

const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

/** What a minute costs, by the first element that holds then. */
function minutePrice(elements: readonly TariffElement[], startedAt: number, time: number): number {
  const wallTime = toWallTime(time);
  // A wall time is held as if it were UTC, so the UTC methods must read it. The names begin with
  // Sunday because `getUTCDay` does.
  const [now, today] = [wallTime.toISOString().slice(11, 19), weekdays[wallTime.getUTCDay()]];
  // Times compare as text in the form "HH:mm:ss", both ends included. A span across midnight
  // therefore needs two restrictions. `min_duration` is in seconds, and without a fitting element
  // the minute is free.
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
  // Without a known tariff everything costs 0 EUR.
  const { currency, elements = [] } = tariffs.find(({ id }) => id === connectors[0].tariff_id) ?? {
    currency: 'EUR',
  };
  const priceOf = (kind: string) =>
    elements.find(({ price_components: [{ type }] }) => type === kind)?.price_components[0].price ?? 0;

  const windows: { from: number; minutes: number; price: number }[] = [];
  // A begun minute counts.
  for (let time = startedAt; time <= end; time += minute) {
    // 90 seconds count as two minutes, begun at 0 and 60 s. A price that returns after a change
    // opens a new window.
    const current = minutePrice(elements, startedAt, time);
    const last = windows.at(-1);
    if (last?.price === current) last.minutes++;
    else windows.push({ from: time, minutes: 1, price: current });
  }
  const componentPrice = sumOfPrices(windows.map(({ minutes, price: each }) => price(minutes * each)));
  const [startPrice, usagePrice] = [price(priceOf('FLAT')), price(energy * priceOf('ENERGY'))];
  const total = sumOfPrices([componentPrice, startPrice, usagePrice]);

  return {
    invoice: {
      componentPrice,
      startPrice,
      usagePrice: { usage: energy, transaction: round(100 * priceOf('ENERGY')), ...usagePrice },
      price: total,
      data: windows.map(({ from, minutes, price: each }) => {
        // The same calculation as for `componentPrice`, so the rows add up to it. `ToTime` stops
        // at the end of the session, even within a begun minute.
        const { netto, taxes, brutto } = price(minutes * each);
        return {
          FromTime: formatTime(from),
          ToTime: formatTime(Math.min(from + minutes * minute, end)),
          Minutes: minutes,
          MinutePrice: round(100 * each),
          PriceNetto: netto,
          PriceTaxes: taxes,
          PriceBrutto: brutto,
        };
      }),
    },
    transaction: { price: total.brutto, currency },
  };
}
