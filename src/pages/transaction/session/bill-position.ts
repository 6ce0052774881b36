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
    <dl>
      @if (quantityLabel()) {
        <div class="quantity">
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
      }
      <div>
        <dt>{{ 'Netto' | translate }}</dt>
        <dd>{{ position.netto | currency: currency() }}</dd>
      </div>
      <div>
        <dt>{{ 'Steuern' | translate }}</dt>
        <dd>{{ position.taxes | currency: currency() }}</dd>
      </div>
      <div>
        <dt>{{ 'Brutto' | translate }}</dt>
        <dd class="gross">{{ position.brutto | currency: currency() }}</dd>
      </div>
    </dl>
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
    dl {
      display: flex;
      flex-wrap: wrap;
      justify-content: end;
      margin: 0;
      font-size: var(--text-s);
      line-height: 1.5;
      text-align: end;
      white-space: nowrap;
    }
    div {
      min-width: 18%;
      padding-inline-start: var(--space-xs);
    }
    .quantity {
      margin-inline-end: auto;
      padding: 0;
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
  readonly of = input.required<Position>();
  readonly currency = input.required<string>();
  /** With it the quantity and the price of one unit are shown too. */
  readonly quantityLabel = input('');
  readonly unit = input('');
}
