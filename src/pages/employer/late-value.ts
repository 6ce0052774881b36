import { Component, input } from '@angular/core';
import { TranslatePipe } from '@core/texts/translator';

/** Shows its content once a request of its own has brought it, and holds its line until then. */
@Component({
  selector: 'late-value',
  imports: [TranslatePipe],
  template: `
    @if (of() === undefined) {
      <span class="waiting"></span>
    } @else if (of() === null) {
      <span class="hint">{{ 'UNKNOWN' | translate }}</span>
    } @else {
      <ng-content />
    }
  `,
  styles: `
    .waiting {
      display: inline-block;
      width: 3.5em;
      height: 0.75em;
      border-radius: var(--radius-s);
      background: var(--line);
    }
  `,
  host: { '[attr.aria-busy]': 'of() === undefined' },
})
export class LateValue {
  /** Undefined while it is on its way, null when the request has failed. */
  readonly of = input.required<unknown>();
}
