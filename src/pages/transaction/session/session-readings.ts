/*
 * Shows the readings of a session twice: as a chart and as a table with time, energy and power.
 * The chart is loaded as a deferred block straight away, with an empty space of the same 300px
 * held for it, and if its code can't be loaded a failure note takes its place while the table
 * still works. Rows show the standing time of their reading, except the last one, which shows its
 * date and time instead.
 */
import { DatePipe, DecimalPipe } from '@angular/common';
import { Component, input } from '@angular/core';
import { LoadFailure } from '@components/load-failure';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { TransactionReading } from '@models/transaction';
import { ReadingsChart } from './readings-chart';

/** How a session went between its start and its end: as a chart, and in numbers. */
@Component({
  selector: 'session-readings',
  imports: [ClientTextPipe, DatePipe, DecimalPipe, LoadFailure, ReadingsChart, TranslatePipe],
  template: `
    <h2>{{ 'Messwerte' | translate }}</h2>
    <figure>
      <figcaption>{{ 'Ladeverlauf' | translate }}</figcaption>
      @defer (on immediate) {
        <readings-chart [readings]="readings()" />
      } @placeholder {
        <div class="space"></div>
      } @error {
        <load-failure />
      }
    </figure>
    <p class="hint">
      {{
        'Die nachfolgend dargestellten Zwischenmesswerte dienen nur Informationszwecken und nicht zur Abrechnung.'
          | translate
      }}
    </p>
    <table class="figures">
      <thead>
        <tr>
          <th scope="col">{{ 'Parkzeit' | clientText | translate }}</th>
          <th scope="col">{{ 'Energiemenge' | clientText | translate }}</th>
          <th scope="col">{{ 'Leistung' | clientText | translate }}</th>
        </tr>
      </thead>
      <tbody>
        @for (reading of readings(); track $index; let isLast = $last) {
          <tr>
            <th scope="row">
              {{ isLast ? (reading.createdAt | date: 'dd.MM.yyyy HH:mm') : reading.standzeit }}
            </th>
            <td>{{ reading.energiemenge | number: '1.0-1' }}&nbsp;kWh</td>
            <td>{{ reading.leistung | number: '1.0-1' }}&nbsp;kW</td>
          </tr>
        }
      </tbody>
    </table>
  `,
  styles: `
    figure {
      margin: 0;
    }
    figcaption {
      margin-bottom: var(--space-s);
      font-weight: 600;
    }
    .space {
      height: 300px;
    }
  `,
})
export class SessionReadings {
  /**
   * The last element is taken for the newest, so the order matters. An empty list leaves the table
   * with its head alone.
   */
  readonly readings = input.required<readonly TransactionReading[]>();
}
