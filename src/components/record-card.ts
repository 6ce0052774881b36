import { Component, input, output, ViewEncapsulation } from '@angular/core';
import type { IconName } from '@models/icon-names';

/**
 * One record of a list. Its content is a `dl` with a `div` for each label and value, `dd.main` for the two
 * values that one looks for, and what else the record has to say or offer.
 */
@Component({
  selector: 'record-card',
  template: `
    @if (heading()) {
      <h2 [attr.aria-level]="level()">
        <span class="icon icon-{{ icon() }}" aria-hidden="true"></span>
        @if (isTappable()) {
          <button type="button" (click)="tapped.emit()">{{ heading() }}</button>
          <span class="icon icon-lm-forward" aria-hidden="true"></span>
        } @else {
          {{ heading() }}
        }
      </h2>
    }
    <ng-content />
  `,
  styleUrl: './record-card.css',
  // The rows are the page's own elements.
  encapsulation: ViewEncapsulation.None,
  host: { class: 'card' },
})
export class RecordCard {
  readonly heading = input<string>();
  /** Of the heading, where the card stands below another one, such as a month. */
  readonly level = input<number>();
  readonly icon = input<IconName>();
  /** The heading is a button that covers the whole card. */
  readonly isTappable = input(true);
  readonly tapped = output();
}
