import { Component, input, output, ViewEncapsulation } from '@angular/core';
import { CardComponent } from '@components/card';

/** One record of a list. Its content is a `dl` of labels and values. */
@Component({
  selector: 'record-card',
  imports: [CardComponent],
  template: `
    <card class="record">
      @if (heading()) {
        <h2>
          <span class="icon icon-{{ icon() }}" aria-hidden="true"></span>
          @if (isTappable()) {
            <button type="button" (click)="tapped.emit()">{{ heading() }}</button>
          } @else {
            {{ heading() }}
          }
        </h2>
      }
      <ng-content />
    </card>
  `,
  styleUrl: './record-card.css',
  // The rows are the page's own elements.
  encapsulation: ViewEncapsulation.None,
})
export class RecordCard {
  readonly heading = input<string>();
  readonly icon = input<string>();
  /** The heading is a button that covers the whole card. */
  readonly isTappable = input(true);
  readonly tapped = output();
}
