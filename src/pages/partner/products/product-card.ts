/*
 * Turns a product's periods and prices into flat rows for the template, and asks for consent
 * before the product counts as chosen. Both lists are computed from `productData`, so a new
 * product renews them. Choosing runs through `showProductTerms`, which opens the terms as a modal
 * and emits `productSelected` after a yes; the parent decides what follows.
 */
import { DecimalPipe } from '@angular/common';
import { Component, computed, inject, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { Overlays } from '@core/overlays/overlays';
import { text, TranslatePipe } from '@core/texts/translator';
import type { NonCommodityProduct } from '@models/product';

/**
 * A lookup may miss, hence `undefined` among the values: `periods` drops a row that has no text.
 */
type ByUnit = Readonly<Record<string, string | undefined>>;

const cancellationTexts: ByUnit = {
  days: text('product_contractCancellationPeriod_days'),
  weeks: text('product_contractCancellationPeriod_weeks'),
  months: text('product_contractCancellationPeriod_months'),
  years: text('product_contractCancellationPeriod_years'),
};
const durationTexts: ByUnit = {
  days: text('product_contractInitialDuration_days'),
  weeks: text('product_contractInitialDuration_weeks'),
  months: text('product_contractInitialDuration_months'),
  years: text('product_contractInitialDuration_years'),
};

/** A product with its periods and prices. It counts as chosen once its terms are accepted. */
@Component({
  selector: 'product-card',
  imports: [DecimalPipe, IonButton, TranslatePipe],
  templateUrl: './product-card.html',
  styleUrl: './product-card.css',
})
export class ProductCardComponent {
  readonly productData = input.required<NonCommodityProduct>();
  readonly labelSelectButton = input.required<string>();
  readonly productSelected = output();

  private readonly overlays = inject(Overlays);

  /**
   * A duration of 3 with the unit 'months' takes the months text of its table. A unit without an
   * entry finds no label, and that or a duration of null drops the row; a duration of 0 stays.
   */
  protected readonly periods = computed(() => {
    const { cancellationPeriod, initialDuration } = this.productData();
    return [
      { ...cancellationPeriod, label: cancellationTexts[cancellationPeriod.unit ?? ''] },
      { ...initialDuration, label: durationTexts[initialDuration.unit ?? ''] },
    ].filter(({ label, duration }) => label && duration !== null);
  });
  /**
   * Rows keep the order setup, monthly, per session: one setup price and two monthly ones give
   * three rows, and an empty list adds none.
   */
  protected readonly prices = computed(() => {
    const { setup, monthly, perSession } = this.productData();
    return [
      ...setup.map((price) => ({
        price,
        label: text('- Einmalige Einrichtungsgebühr:'),
        isPerSession: false,
      })),
      ...monthly.map((price) => ({ price, label: text('- Monatlich:'), isPerSession: false })),
      ...perSession.map((price) => ({
        price,
        label: text('Gebühr je abgerechnetem Ladevorgang:'),
        isPerSession: true,
      })),
    ];
  });

  protected async showProductTerms(): Promise<void> {
    // Without a yes the result isn't truthy, so nothing is emitted and the terms can be opened
    // again.
    if (await this.overlays.openModal('product-terms', { terms: this.productData().cmsAgb }))
      this.productSelected.emit();
  }
}
