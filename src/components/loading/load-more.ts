import { Component, effect, type ElementRef, input, linkedSignal, viewChild } from '@angular/core';
import type { Paging } from '@core/loading/paged-list';
import { TranslatePipe } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSpinner } from '@ionic/angular/ion-spinner';

/**
 * Stands at the end of a list and loads more whenever it comes near the screen. Ionic's infinite scroll waits for a
 * scroll event, and a first batch that fits on a desktop's screen never brings one.
 */
@Component({
  selector: 'load-more',
  imports: [IonButton, IonSpinner, TranslatePipe],
  template: `
    <div #end class="end"></div>
    @if (of().isLoadingMore()) {
      <ion-spinner [attr.aria-label]="'Weitere Einträge werden geladen' | translate" />
    } @else if (of().hasFailedMore()) {
      <p role="status">{{ 'Weitere Einträge konnten nicht geladen werden.' | translate }}</p>
      <ion-button fill="clear" (click)="of().loadMore()">{{ 'Erneut versuchen' | translate }}</ion-button>
    }
  `,
  styles: `
    :host {
      position: relative;
      display: grid;
      place-items: center;
      min-height: 96px;
      color: var(--ink-soft);
    }
    p {
      margin: var(--space-s) var(--space-m) 0;
      text-align: center;
    }
    .end {
      position: absolute;
      bottom: 0;
      width: 1px;
      height: 75vh;
      pointer-events: none;
    }
  `,
})
export class LoadMore {
  readonly of = input.required<Paging>();
  /** Loads nothing by itself and only tells how the loading goes, as below a table. */
  readonly isPassive = input(false);

  private readonly end = viewChild.required<ElementRef<HTMLElement>>('end');
  /** Counted when a batch has ended: its cached items come while no other batch can be requested. */
  private readonly count = linkedSignal<number | undefined, number>({
    source: () => (this.of().isLoadingMore() ? undefined : this.of().items().length),
    computation: (count, previous) => count ?? previous?.value ?? 0,
  });

  constructor() {
    // A batch need not push the end out of sight: look again after each that has brought something.
    effect((onCleanup) => {
      if (this.isPassive() || !this.count() || this.of().isLoading()) return;
      let isScreenFull = false;
      const observer = new IntersectionObserver((changes) => {
        if (changes.at(-1)!.isIntersecting) void this.of().loadMore({ isScreenFull });
        // From now on it is the user who brings the end near.
        isScreenFull = true;
      });
      observer.observe(this.end().nativeElement);
      onCleanup(() => observer.disconnect());
    });
  }
}
