/*
 * Renders one invoice position purely from its inputs: the projected title, then net, taxes and
 * gross, and before these the usage if quantityLabel isn't empty. In the usage part the labels
 * stay even where a value is missing, so the columns keep their places. A quantity of 0 is shown
 * and only null leaves the field blank, while the unit price needs to be a number. The unit price
 * passes through the subunit pipe and the three amounts through the ordinary currency pipe, so the
 * two kinds must not be swapped.
 */
import { CurrencyPipe, DecimalPipe } from '@angular/common';
import { Component, input } from '@angular/core';
import { SubunitCurrencyPipe } from '@components/pipes/subunit-currency-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { Position } from '@models/transaction-invoice';

/** One position of a bill under its title, which is the content. The amounts of all positions stand below each other. */
@Component({
  selector: 'bill-position',
  imports: [CurrencyPipe, DecimalPipe, SubunitCurrencyPipe, TranslatePipe],
  template: `
    @let position = of();
    <h3><ng-content /></h3>
    <div class="row">
      @if (quantityLabel()) {
        <dl class="usage">
          <div>
            <dt>{{ quantityLabel() | translate }}</dt>
            <dd>
              @if (position.quantity !== null) {
                {{ position.quantity | number: '1.0-3' }} {{ unit() }}
              }
            </dd>
          </div>
          <div>
            <dt>{{ 'Einzelpreis' | translate }}</dt>
            <dd>
              @if (typeof position.unitPrice === 'number') {
                {{ position.unitPrice | subunitCurrency: currency() }}
              }
            </dd>
          </div>
        </dl>
      }
      <dl>
        <div>
          <dt>{{ 'Netto' | translate }}</dt>
          <dd>{{ position.netto | currency: currency() : 'symbol-narrow' }}</dd>
        </div>
        <div>
          <dt>{{ 'Steuern' | translate }}</dt>
          <dd>{{ position.taxes | currency: currency() : 'symbol-narrow' }}</dd>
        </div>
        <div>
          <dt>{{ 'Brutto' | translate }}</dt>
          <dd class="gross">{{ position.brutto | currency: currency() : 'symbol-narrow' }}</dd>
        </div>
      </dl>
    </div>
  `,
  styles: `
    :host {
      display: block;
      padding-block: 12px;
    }
    :host(:not(:last-child)) {
      border-bottom: 1px solid var(--line);
    }
    h3 {
      margin: 0 0 var(--space-xs);
      font: inherit;
    }
    /* Where the amounts don't fit beside the usage, they stay together below it. */
    .row {
      display: flex;
      flex-wrap: wrap;
      justify-content: end;
      font-size: var(--text-s);
      line-height: 1.5;
      white-space: nowrap;
    }
    dl {
      display: flex;
      flex-wrap: wrap;
      justify-content: end;
      gap: var(--space-xs);
      margin: 0;
      text-align: end;
    }
    dl div {
      min-width: 3.9em;
    }
    .usage {
      flex: 1 1 auto;
      justify-content: space-between;
      padding-inline-end: var(--space-xs);
    }
    .usage div:first-child {
      text-align: start;
    }
    dt {
      color: var(--ink-soft);
      font-weight: 400;
    }
    dd {
      margin: 0;
      font-variant-numeric: tabular-nums;
    }
    .gross {
      font-weight: 700;
    }
  `,
})
export class BillPosition {
  /**
   * Nothing is added up here: net, taxes and gross are shown as the invoice states them. Only the
   * display rounds, so a quantity of 12.3456 appears with three decimals as 12.346, and 12 without
   * any.
   */
  readonly of = input.required<Position>();
  /**
   * A currency code such as EUR, used for the unit price and the amounts alike.
   */
  readonly currency = input.required<string>();
  /** With it the quantity and the price of one unit are shown too. */
  readonly quantityLabel = input('');
  /**
   * Follows the quantity, so it has no effect without quantityLabel or where the quantity is null.
   */
  readonly unit = input('');
}
