import { CurrencyPipe, NgTemplateOutlet, SlicePipe } from '@angular/common';
import { Component, computed, input, linkedSignal } from '@angular/core';
import { TranslatePipe } from '@core/texts/translator';
import { PriceComponentType } from '@models/location-enums';
import { type Period, toDays } from '@models/periods';
import type { PriceComponent, TariffElement } from '@models/tariff';

const week = [1, 2, 3, 4, 5, 6, 7];
const holiday = 8;

/** The times of a week by day: opening hours, or prices that depend on the time. Today's open by themselves. */
@Component({
  selector: 'periods',
  imports: [CurrencyPipe, NgTemplateOutlet, SlicePipe, TranslatePipe],
  templateUrl: './periods.html',
  styleUrl: './periods.css',
})
export class PeriodsComponent {
  readonly times = input<readonly Period[]>([]);
  /** ISO code */
  readonly currency = input<string>();
  /** The price at all times that are not listed. */
  readonly otherPeriodPrice = input<PriceComponent | null>(null);
  /** Also days without times of their own. */
  readonly showAllWeekdays = input(false);
  /** With all weekdays, also public holidays. */
  readonly showHoliday = input(false);
  /** Prices hang only on how long somebody charges: they are listed without days. */
  readonly isTimeIndependant = input(false);
  readonly tariffElements = input<readonly TariffElement[] | null>(null);

  protected readonly days = computed(() =>
    toDays(this.times(), this.showAllWeekdays() ? [...week, ...(this.showHoliday() ? [holiday] : [])] : []),
  );
  /** The day whose times show. */
  protected readonly openDay = linkedSignal(
    () => this.days().find(({ isActiveWeekday }) => isActiveWeekday)?.weekday,
  );
  /** Prices that begin after some minutes of charging. */
  protected readonly elements = computed(() =>
    (this.tariffElements() ?? []).flatMap(({ restrictions, price_components: [component] }) =>
      restrictions?.length && component?.type === PriceComponentType.Time
        ? [{ min_duration: restrictions[0].min_duration, price: component.price }]
        : [],
    ),
  );

  protected toggle(weekday: number): void {
    this.openDay.update((open) => (open === weekday ? undefined : weekday));
  }
}
