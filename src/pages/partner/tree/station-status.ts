/*
 * Sums up a station's charging points in a total with dots and a list of states with their counts.
 * Dots follow the order of the charging points, while the list follows the order that sumStatuses
 * gives. Both take their colour class from toneOf.
 */
import { Component, computed, input } from '@angular/core';
import { text, TranslatePipe } from '@core/texts/translator';
import type { TreeStation } from '@models/location-tree';
import { sumStatuses, toneOf } from './device-status';

/** A station's charging points at a glance: a dot for each, and how many are in which state. */
@Component({
  selector: 'station-status',
  imports: [TranslatePipe],
  template: `
    @let evses = station().evses;
    <p class="total">
      <span class="dots">
        @for (evse of evses; track $index) {
          <span class="dot tone {{ toneOf(evse.status) }}"></span>
        }
      </span>
      {{ (evses.length === 1 ? onePoint : points) | translate: { count: evses.length } }}
    </p>
    <ul>
      @for (sum of statusSums(); track sum.statusName) {
        <li>
          <span class="bar tone {{ toneOf(sum.statusName) }}"></span>
          @let status = inSentence(sum.statusName | translate);
          {{
            (sum.counter === 1 ? onePointInStatus : pointsInStatus)
              | translate: { count: sum.counter, status }
          }}
        </li>
      }
    </ul>
  `,
  styleUrls: ['./tones.css', './station-status.css'],
})
export class StationStatusComponent {
  readonly station = input.required<TreeStation>();

  /**
   * States that do not occur are left out, and unrecognised ones count as unknown, so the counters
   * add up to the number of charging points.
   */
  protected readonly statusSums = computed(() => sumStatuses(this.station().evses));
  protected readonly onePoint = text('1 Ladepunkt');
  protected readonly points = text('{{count}} Ladepunkte');
  protected readonly onePointInStatus = text('1 Ladepunkt {{status}}');
  /**
   * With two available points and a charging one, the total uses the plural with count 3, the
   * first list entry this text with count 2, and the second the singular above.
   */
  protected readonly pointsInStatus = text('{{count}} Ladepunkte {{status}}');
  /**
   * Made a member because the template cannot call an imported function directly.
   */
  protected readonly toneOf = toneOf;
  /** German nouns further on keep their capital. */
  protected readonly inSentence = (words: string) => words.charAt(0).toLowerCase() + words.slice(1);
}
