import { Component, input } from '@angular/core';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { IconName } from '@models/icon-names';

/** Says at the top of a page what happens next on the way to a charging session. */
@Component({
  selector: 'evse-transaction-header',
  imports: [ClientTextPipe, TranslatePipe],
  template: `
    <span class="icon icon-{{ icon() }}" aria-hidden="true"></span>
    <p>{{ text() | clientText | translate }}</p>
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      gap: var(--space-m);
    }
    .icon {
      --icon-size: 48px;
      color: var(--brand-strong);
    }
    p {
      margin: 0;
    }
    :host(.large) {
      flex-direction: column;
      gap: var(--space-l);
      font-size: var(--text-xl);
      text-align: center;
    }
    :host(.large) .icon {
      --icon-size: 120px;
    }
  `,
})
export class EvseTransactionHeaderComponent {
  readonly icon = input.required<IconName>();
  /** A German source text. */
  readonly text = input.required<string>();
}
