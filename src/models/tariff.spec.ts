/*
 * Builds tariffs from small rows and checks which prices the model picks and which flags it
 * derives from them. The model works everything out while it is constructed, so an unknown price
 * already throws there.
 */
import { type TariffElementRow, TariffModel, type TariffRestriction } from './tariff';

/**
 * Without a restriction the key is left out, and a time price then holds for all other times.
 */
const element = (
  type: 'FLAT' | 'ENERGY' | 'TIME',
  price: number,
  restriction?: TariffRestriction,
): TariffElementRow => ({
  price_components: [{ type, price }],
  ...(restriction && { restrictions: [restriction] }),
});
const tariff = (...elements: TariffElementRow[]) => new TariffModel({ id: '1', currency: 'EUR', elements });

const workdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday'];
/**
 * The model compares with exactly these two times to recognise a whole day.
 */
const always: TariffRestriction = {
  start_time: '00:00:00',
  end_time: '23:59:59',
  day_of_week: [...workdays, 'saturday', 'sunday'],
};

describe('TariffModel', () => {
  it('is not free because its prices are unknown', () => {
    expect(() => tariff(element('ENERGY', null as never))).toThrow('lacks a price');
  });

  it('keeps its prices where the server leaves things out', () => {
    // The empty element is dropped, and a restriction without days spreads over the seven
    // weekdays, hence seven period prices.
    const model = tariff(
      {},
      { ...element('ENERGY', 0.39), restrictions: null },
      { ...element('TIME', 0.1), restrictions: [{ day_of_week: null, min_duration: null }] },
    );
    expect(model.energyPrice?.price).toBe(0.39);
    expect(model.periodPrices).toHaveLength(7);
    expect(model.periodPrices[0]).toMatchObject({
      period_end: '23:59:59',
      min_duration: undefined,
      price: 0.1,
    });
  });

  it('tells start, energy and time apart', () => {
    const office = { start_time: '08:00:00', end_time: '18:00:00', day_of_week: [...workdays, 'holiday'] };
    const model = tariff(
      element('FLAT', 1),
      element('ENERGY', 0.39),
      element('TIME', 0.05, office),
      element('TIME', 0),
    );
    expect(model).toMatchObject({
      flatPrice: { price: 1 },
      energyPrice: { price: 0.39 },
      otherPeriodPrice: { price: 0 },
      isTimeOfDayIndependent: false,
      isFree: false,
    });
    // The holiday in the office hours gets no period of its own.
    expect(model.periodPrices.map(({ weekday }) => weekday)).toEqual([1, 2, 3, 4, 5]);
  });

  // The same round-the-clock hours count as independent of the time of day only with a delay, here
  // 14,400 seconds or four hours. With no elements nothing contradicts either flag, so both are
  // true.
  it.each([
    ['after four hours', [element('TIME', 0.1, { ...always, min_duration: 14_400 })], true, false],
    ['around the clock from the start', [element('TIME', 0.1, always)], false, false],
    ['nothing but zeros', [element('FLAT', 0), element('ENERGY', 0), element('TIME', 0)], true, true],
    ['no elements', [], true, true],
  ])('%s', (_, elements, isTimeOfDayIndependent, isFree) => {
    expect(tariff(...elements)).toMatchObject({ isTimeOfDayIndependent, isFree });
  });
});
