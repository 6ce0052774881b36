import { Component, input } from '@angular/core';
import type { Loading } from '@core/loading/loader';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import type { IconName } from '@models/icon-names';

/**
 * Stands above a page's data, or in its place: while it loads, when it could not be loaded, when there is none. Screen
 * readers tell what changes in it, as it is there from the start.
 */
@Component({
  selector: 'load-state',
  imports: [ClientTextPipe, IonButton, IonSpinner, TranslatePipe],
  template: `
    @let hasData = of().value() !== undefined && !isEmpty();
    @if (of().hasFailed()) {
      <div [class]="hasData ? 'outdated' : 'nothing'">
        <span class="icon icon-lm-no-wifi" aria-hidden="true"></span>
        <p>
          {{
            (hasData
              ? 'Die Daten konnten nicht aktualisiert werden.'
              : (of().failure ?? 'Die Daten konnten nicht geladen werden.')
            ) | translate
          }}
        </p>
        <ion-button [attr.fill]="hasData ? 'clear' : 'solid'" (click)="of().reload()">
          {{ 'Erneut versuchen' | translate }}
        </ion-button>
      </div>
    } @else if (!hasData && of().isLoading()) {
      <div class="nothing waiting">
        <ion-spinner aria-hidden="true" />
        <p>{{ 'Bitte warten...' | translate }}</p>
      </div>
    } @else if (hasData && of().isOutdated?.()) {
      <div class="renewing waiting">
        <ion-spinner aria-hidden="true" />
        {{ 'Wird aktualisiert …' | translate }}
      </div>
    } @else if (isEmpty() && emptyText()) {
      <div class="nothing">
        <span class="icon icon-{{ emptyIcon() }}" aria-hidden="true"></span>
        <p>{{ emptyText() | clientText | translate }}</p>
        <ng-content />
      </div>
    }
  `,
  styles: `
    :host {
      display: block;
      position: relative;
    }
    /* A quick response comes before it shows. */
    .waiting {
      color: var(--ink-soft);
      animation: appear 0s 200ms backwards;
    }
    /* Over the first lines of the old data, which it does not move. */
    .renewing {
      position: absolute;
      z-index: 1;
      inset-inline: 0;
      display: flex;
      align-items: center;
      gap: var(--space-s);
      width: fit-content;
      margin: var(--space-s) auto;
      padding: var(--space-s) var(--space-m);
      border: 1px solid var(--line);
      border-radius: var(--radius-l);
      background: var(--surface);
    }
    @keyframes appear {
      from {
        visibility: hidden;
      }
    }
  `,
  host: { role: 'status' },
})
export class LoadState {
  readonly of = input.required<Loading>();
  /** What has come holds nothing to show. The content, such as a button that adds something, stands below the text. */
  readonly isEmpty = input(false);
  readonly emptyText = input('');
  readonly emptyIcon = input<IconName>('information');
}
