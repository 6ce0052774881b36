/*
 * Lays out one charging point for reading, all from a single input, and passes connectors and
 * capabilities on to components of their own. The id is sized to stay on one line: its length goes
 * into the styles as `--letters`, and the font takes the smaller of the large text size and 150cqi
 * divided by that count. In a heading 300px wide, an id of 15 letters gets at most 450px / 15 =
 * 30px.
 */
import { Component, input } from '@angular/core';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';
import { ConnectorInfoComponent } from './connector-info';
import { EvseCapabilitiesComponent } from './evse-capabilities';

/**
 * What there is to know about one charging point, without anything to do. Content marked `corner` stands beside its
 * id, other content above its connectors.
 */
@Component({
  selector: 'evse-info',
  imports: [ClientTextPipe, ConnectorInfoComponent, EvseCapabilitiesComponent, TranslatePipe],
  template: `
    <div class="head">
      <h3 [class.available]="evse().availableNow" [style.--letters]="evse().id.length">
        <span>{{ evse().id }}</span>
      </h3>
      <ng-content select="[corner]" />
    </div>
    @if (evse().locationAddress; as address) {
      <p>{{ address }}</p>
    }
    <ng-content />
    <div class="plugs">
      @for (connector of evse().connectors; track $index) {
        <connector-info [connector]="connector" />
      }
    </div>
    <div class="accepted">
      <span>{{ 'Ladesäule akzeptiert' | clientText | translate }}</span>
      <evse-capabilities [capabilities]="evse().capabilities" />
    </div>
  `,
  styles: `
    :host {
      display: block;
    }
    .head {
      display: flex;
      align-items: center;
      min-height: var(--target);
    }
    h3 {
      flex: 1;
      container-type: inline-size;
      margin: 0;
      color: var(--ink-soft);
    }
    h3 span {
      /* A letter is less than two thirds as wide as it is high. */
      font-size: min(var(--text-l), 150cqi / var(--letters));
    }
    .available {
      color: var(--brand-strong);
    }
    p {
      margin: 0 0 var(--space-s);
    }
    .accepted {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      gap: var(--space-xs) var(--space-s);
      color: var(--ink-soft);
      font-size: var(--text-s);
    }
  `,
})
export class EvseInfoComponent {
  /**
   * The id and the connectors are read without a check, so both have to be there; without an
   * address its paragraph is left out. Connectors are tracked by position, so equal ones may occur
   * twice.
   */
  readonly evse = input.required<EvseModel>();
}
