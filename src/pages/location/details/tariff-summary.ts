import { CurrencyPipe } from '@angular/common';
import { Component, computed, inject, input } from '@angular/core';
import { EMPTY } from 'rxjs';
import { SubunitCurrencyPipe } from '@components/pipes/subunit-currency-pipe';
import { Loader } from '@core/loading/loader';
import { UserResource } from '@core/session/user-resource';
import { TariffResource } from '@core/stations/tariff-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';

/**
 * What charging at a point costs a signed-in driver, in one line; the page that starts a session tells all of it.
 * The line keeps its place while it loads, so that no button moves under a finger.
 */
@Component({
  selector: 'tariff-summary',
  imports: [ClientTextPipe, CurrencyPipe, SubunitCurrencyPipe, TranslatePipe],
  template: `
    @if (tariff.value(); as tariff) {
      @if (tariff.isFree) {
        <strong>{{ 'Kostenlos' | translate }}</strong>
      } @else {
        @if (tariff.energyPrice?.price; as price) {
          <strong>{{ price * 100 | subunitCurrency: tariff.currency }}/kWh</strong>
        }
        @if (tariff.flatPrice?.price; as price) {
          <span>
            {{ 'Startpauschale' | translate }} {{ price | currency: tariff.currency : 'symbol-narrow' }}
          </span>
        }
        @if (hasTimePrice()) {
          <span>{{ 'Zeitgebühren' | clientText | translate }}</span>
        }
      }
    }
  `,
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      align-items: baseline;
      column-gap: var(--space-s);
    }
    :host(.expected) {
      min-height: calc(1.5 * var(--text-l));
      margin-top: var(--space-s);
    }
    strong {
      font-size: var(--text-l);
    }
    * + *::before {
      content: '+ ';
    }
  `,
  host: { '[class.expected]': '!!chargePointId()' },
})
export class TariffSummary {
  readonly evse = input.required<EvseModel>();

  private readonly tariffResource = inject(TariffResource);
  private readonly userResource = inject(UserResource);

  /**
   * Undefined for signed-out users, for employees and for charging points without a tariff; then
   * no request is made and no space is kept.
   */
  protected readonly chargePointId = computed(() => {
    const { hasTariff, uid } = this.evse();
    const pays = this.userResource.isAuthenticated && !this.userResource.isEmployee();
    return pays && hasTariff ? uid : undefined;
  });
  /**
   * `EMPTY` completes without a value, so the template has nothing to show. A new model with the
   * same `uid` leaves the dependency unchanged.
   */
  protected readonly tariff = new Loader(
    () => (this.chargePointId() ? this.tariffResource.queryCachedTariffOf(this.evse()) : EMPTY),
    { dependsOn: this.chargePointId },
  );
  /**
   * One price above 0 is enough: 0 and 0.1 give true, while 0 alone or an empty list gives false.
   * Undefined as long as there is no tariff.
   */
  protected readonly hasTimePrice = computed(() =>
    this.tariff.value()?.timePrices.some(({ price }) => price > 0),
  );
}
