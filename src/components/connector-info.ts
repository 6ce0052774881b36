/*
 * Draws a connector or a bundle with the same template, because both offer the fields that it
 * reads, such as icon, colour, standard and status. `shown` picks the one to draw, and `count`
 * works out the number under the plug, the only part where the two differ. The host turns grey
 * only when `showForFilter` is exactly false, so an undefined value leaves the colours.
 */
import { DecimalPipe } from '@angular/common';
import { Component, computed, input } from '@angular/core';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { Connector, ConnectorBundle } from '@models/connector';

/** One connector, or one bundle of alike ones: its plug, how many are free and its status in words. */
@Component({
  selector: 'connector-info',
  imports: [ClientTextPipe, DecimalPipe, TranslatePipe],
  template: `
    @if (shown(); as shown) {
      <span class="plug">
        <img [src]="shown.icon" alt="" width="40" height="40" />
        <span class="status {{ shown.color }}" [class.roaming]="shown.roaming">{{ count() }}</span>
      </span>
      <span class="words">
        <strong>{{ shown.standard | translate }}</strong>
        @if (shown.max_power) {
          <span class="power">{{ 'max.' | translate }} {{ shown.max_power | number }} kW</span>
        }
        <span class="status {{ shown.color }}">{{ shown.status | clientText | translate }}</span>
      </span>
    }
  `,
  styles: `
    :host {
      display: flex;
      gap: 12px;
      align-items: center;
    }
    :host(.filtered) {
      filter: grayscale(1);
      color: var(--ink-soft);
    }
    :host(.filtered) img {
      opacity: 0.5;
    }
    .plug {
      display: grid;
      justify-items: center;
    }
    .plug .status {
      margin-top: -3px;
      padding: 0 6px;
      border-radius: 1em;
      background: var(--tone);
      color: #fff;
      font-size: 0.75rem;
      line-height: 1.5;
      white-space: nowrap;
    }
    .plug .roaming {
      outline: 1px solid var(--tone);
      outline-offset: 1px;
    }
    .words {
      display: grid;
      min-width: 0;
      line-height: 1.35;
    }
    .power {
      font-size: var(--text-s);
      white-space: nowrap;
    }
    @container page (width < 30ch) {
      .power {
        white-space: normal;
      }
    }
  `,
  host: { '[class.filtered]': 'shown()?.showForFilter === false' },
})
export class ConnectorInfoComponent {
  /** Either this or `bundle`. */
  readonly connector = input<Connector>();
  readonly bundle = input<ConnectorBundle>();

  /**
   * The bundle wins if both are given. With neither, this is undefined and the template stays
   * empty.
   */
  protected readonly shown = computed(() => this.bundle() ?? this.connector());
  /** Free ones of all. */
  protected readonly count = computed(() => {
    const bundle = this.bundle();
    // A bundle of four with three available gives "3 / 4". A single connector gives "1 / 1" when
    // available, otherwise "0 / 1".
    return bundle
      ? `${bundle.availableConnectors.length} / ${bundle.connectors.length}`
      : `${this.connector()?.available ? 1 : 0} / 1`;
  });
}
