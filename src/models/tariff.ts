import { PriceComponentType, Weekdays } from './location-enums';
import type { Period } from './periods';
import { ServerRecord } from './server-record';
import { toNumber } from './server-values';

export interface PriceComponent {
  readonly type: PriceComponentType;
  /** Once, per kWh or per minute, as the type says. */
  readonly price: number;
}

export interface TariffRestriction {
  /** "HH:mm:ss" */
  readonly start_time: string;
  readonly end_time: string;
  /** Seconds */
  readonly min_duration?: number;
  /** "monday" … "sunday", "holiday" */
  readonly day_of_week: readonly string[];
}

export interface TariffElement {
  /** Only the first one counts. */
  readonly price_components: readonly PriceComponent[];
  readonly restrictions?: readonly TariffRestriction[];
}

/** The server leaves out, or sends as null, what does not apply. */
type Sparse<T> = { readonly [K in keyof T]?: T[K] | null };

export type TariffElementRow = Sparse<{
  price_components: readonly PriceComponent[];
  restrictions: readonly Sparse<TariffRestriction>[];
}>;

export interface TariffRow {
  readonly id: string;
  /** ISO code */
  readonly currency: string;
  readonly elements?: readonly TariffElementRow[];
}

const weekdays = Weekdays.slice(0, 7).map((day) => day.toLowerCase());

/** A tariff of which one price is unknown is unknown as a whole: anything else would look cheaper than it is. */
function toComponent({ type, price }: PriceComponent): PriceComponent {
  const known = toNumber(price);
  if (known === null) throw new Error('The tariff lacks a price.');
  return { type, price: known };
}

/** A restriction that names no days or hours holds on all of them. */
const toRestriction = (row: Sparse<TariffRestriction>): TariffRestriction => ({
  start_time: row.start_time ?? '00:00:00',
  end_time: row.end_time ?? '23:59:59',
  min_duration: toNumber(row.min_duration) || undefined,
  day_of_week: row.day_of_week ?? weekdays,
});

const toElement = ({ price_components, restrictions }: TariffElementRow): Required<TariffElement> => ({
  price_components: (price_components ?? []).slice(0, 1).map(toComponent),
  restrictions: (restrictions ?? []).map(toRestriction),
});

/** What charging at a point costs. */
export class TariffModel extends ServerRecord<TariffRow> {
  readonly currency = this.row.currency;
  readonly elements = (this.row.elements ?? []).map(toElement);

  private readonly priced = this.elements.flatMap(({ price_components: [component], restrictions }) =>
    component ? [{ component, restrictions }] : [],
  );
  private readonly timed = this.priced.filter(({ component }) => component.type === PriceComponentType.Time);

  readonly flatPrice = this.find(PriceComponentType.Flat);
  readonly energyPrice = this.find(PriceComponentType.Energy);
  readonly timePrices = this.timed.map(({ component }) => component);
  /** One for each day and time that has a price of its own. */
  readonly periodPrices: readonly Period[] = this.timed.flatMap(({ component: { price }, restrictions }) =>
    restrictions.flatMap(({ start_time, end_time, min_duration, day_of_week }) =>
      day_of_week
        .filter((day) => day !== 'holiday')
        .map((day) => ({
          period_begin: start_time,
          period_end: end_time,
          min_duration,
          weekday: weekdays.indexOf(day) + 1,
          price,
        })),
    ),
  );
  /** What a minute costs at all other times. */
  readonly otherPeriodPrice = this.timed.find(({ restrictions }) => !restrictions.length)?.component ?? null;
  /** Time costs the same on every day and at every hour, if perhaps only after a while. */
  readonly isTimeOfDayIndependent = this.timed.every(
    ({ restrictions: [first] }) =>
      !first ||
      (first.start_time === '00:00:00' &&
        first.end_time === '23:59:59' &&
        (first.min_duration ?? 0) > 0 &&
        weekdays.every((day) => first.day_of_week.includes(day))),
  );
  readonly isFree = [this.flatPrice, this.energyPrice, ...this.timePrices].every(
    (component) => !component?.price,
  );

  constructor(row: TariffRow) {
    super(row.id, row);
  }

  private find(type: PriceComponentType): PriceComponent | null {
    return this.priced.find(({ component }) => component.type === type)?.component ?? null;
  }
}
