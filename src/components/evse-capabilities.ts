/*
 * Turns a charging point's list of capabilities into up to two labelled icons, one for the app and
 * one for the card. The list is first reduced to two flags, and each icon then depends on both of
 * them.
 */
import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@core/texts/translator';
import { getCapabilitiesAvailabilities } from '@models/station-capabilities';

/** By which means a charging point can be started. One that names none is taken to accept both. */
@Component({
  selector: 'evse-capabilities',
  imports: [TranslatePipe],
  template: `
    @if (showApp()) {
      <span><span class="icon icon-lm-app" aria-hidden="true"></span>{{ 'App' | translate }}</span>
    }
    @if (showCard()) {
      <span>
        <span class="icon icon-lm-credit-card" aria-hidden="true"></span>{{ 'RFID-Karte' | translate }}
      </span>
    }
  `,
  styles: `
    :host,
    :host > span {
      display: flex;
      gap: var(--space-xs);
      align-items: center;
    }
    :host {
      flex-wrap: wrap;
      column-gap: var(--space-m);
    }
    .icon {
      --icon-size: 20px;
    }
  `,
})
export class EvseCapabilitiesComponent {
  readonly capabilities = input.required<readonly string[]>();

  private readonly available = computed(() => getCapabilitiesAvailabilities(this.capabilities()));
  /**
   * Shown unless the card alone is named. With app false and card true it is hidden; with both
   * false, `!card` makes it true, and the next line does the same for the card, so the row is
   * never empty.
   */
  protected readonly showApp = computed(() => this.available().app || !this.available().card);
  protected readonly showCard = computed(() => this.available().card || !this.available().app);
}
