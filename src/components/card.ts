import { Component, input } from '@angular/core';

/** A white card: its content, then its `card-subsection` elements. */
@Component({
  selector: 'card',
  template: `<ng-content /><ng-content select="card-subsection" />`,
  host: { class: 'card' },
})
export class CardComponent {}

/** One part of a card; the first one carries the line that sets it apart from the card's content. */
@Component({
  selector: 'card-subsection',
  template: `
    @if (i() === 0) {
      <div class="decoration"></div>
    }
    <ng-content />
  `,
  styles: `
    :host {
      display: block;
      padding: 0 var(--space-m) var(--space-m);
    }
    .decoration {
      margin: 0 calc(-1 * var(--space-m)) var(--space-m);
      border-top: 1px solid var(--line);
    }
  `,
})
export class CardSubsectionComponent {
  /** The part's place in the card. */
  readonly i = input<number>();
}
