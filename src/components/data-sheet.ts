import { Component, input } from '@angular/core';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';

/** What is known of a person or a thing, to be read. Its children are its columns, side by side where there is room. */
@Component({
  selector: 'data-sheet',
  // Nothing in it takes the focus, and the keyboard has to scroll it.
  host: { tabindex: '0' },
  template: `<ng-content />`,
  styles: `
    :host {
      display: grid;
      grid-template-columns: repeat(auto-fit, minmax(min(100%, 320px), 1fr));
      gap: 0 var(--space-xl);
      max-width: var(--page-width);
      margin: 0 auto;
      padding: 0 var(--space-m) var(--space-m);
    }
  `,
})
export class DataSheet {}

@Component({
  selector: 'data-section',
  imports: [TranslatePipe],
  template: `
    @if (heading()) {
      <h2>{{ heading() | translate }}</h2>
    }
    <ng-content />
  `,
  styles: `
    :host {
      display: block;
      margin-top: var(--space-l);
    }
    h2 {
      margin: 0;
      padding-bottom: var(--space-s);
      border-bottom: 1px solid var(--line);
    }
  `,
})
export class DataSection {
  readonly heading = input('');
}

/** A label, and below it the content as its value. */
@Component({
  selector: 'data-item',
  imports: [ClientTextPipe, TranslatePipe],
  template: `
    <dl>
      <dt>{{ label() | clientText | translate }}</dt>
      <dd><ng-content /></dd>
    </dl>
  `,
  styles: `
    dl {
      margin: 12px 0 0;
      line-height: 1.4;
    }
    dt {
      color: var(--ink-soft);
      font-size: var(--text-s);
    }
    dd {
      min-height: 1.4em;
      margin: 0;
      overflow-wrap: anywhere;
    }
  `,
})
export class DataItem {
  /** A German source text, which the edition may word differently. */
  readonly label = input.required<string>();
}
