/*
 * Draws a bar that unfolds into a list of marker images with their translated status texts. One
 * signal holds whether it is open: the button toggles it, and the template takes from it the
 * height, the turned arrow, aria-expanded and the inert list. The host keeps the height of the
 * bar, while the sheet in it is fixed to the bottom edge and so grows upwards.
 */
import { Component, inject, input, signal } from '@angular/core';
import { closeOnWayBack } from '@core/navigation/page-visits';
import { PlatformService } from '@core/platform/platform-service';
import { TranslatePipe } from '@core/texts/translator';
import type { LegendEntry } from '@models/client-edition';

/** Folds out what the edition's markers mean. It opens over the page, which keeps its place. */
@Component({
  selector: 'overview-legend',
  imports: [TranslatePipe],
  template: `
    <div class="sheet" [class.open]="legendIsOpen()" [class.ios]="isIos">
      <button type="button" [attr.aria-expanded]="legendIsOpen()" (click)="legendIsOpen.set(!legendIsOpen())">
        {{ 'Legende' | translate }}
        <span class="icon icon-ios-arrow-up" aria-hidden="true"></span>
      </button>
      <ul tabindex="0" [inert]="!legendIsOpen()">
        @for (entry of legendEntrys(); track $index) {
          <li>
            <img [src]="entry.icon" alt="" height="64" />
            <span>
              {{ entry.status | translate }}
              @if (entry.subStatus) {
                <small>{{ entry.subStatus | translate }}</small>
              }
            </span>
          </li>
        }
      </ul>
    </div>
  `,
  styles: `
    :host {
      position: relative;
      display: block;
      height: var(--target);
    }
    .sheet {
      position: absolute;
      inset: auto 0 0;
      display: flex;
      flex-direction: column;
      height: var(--target);
      overflow: hidden;
      background: var(--surface);
      transition: height 500ms;
    }
    .open {
      height: calc(100dvh - 116px);
    }
    .open.ios {
      height: calc(100dvh - 104px);
    }
    button {
      flex: none;
      display: flex;
      gap: var(--space-s);
      align-items: center;
      justify-content: center;
      height: var(--target);
      border: 0;
      background: none;
      color: var(--brand-strong);
      font: inherit;
      font-weight: 700;
    }
    .open .icon {
      transform: rotateX(180deg);
    }
    ul {
      flex: 1;
      margin: 0;
      padding: var(--space-s) var(--edge-right) var(--space-s) var(--edge-left);
      overflow-y: auto;
      list-style: none;
      text-transform: uppercase;
    }
    li {
      display: flex;
      gap: var(--space-m);
      align-items: center;
      padding-block: var(--space-s);
    }
    small {
      display: block;
      color: var(--ink-soft);
      font-size: var(--text-s);
    }
    @media (prefers-reduced-motion: reduce) {
      .sheet {
        transition: none;
      }
    }
  `,
})
export class OverviewLegendComponent {
  /** With an image of each marker. */
  readonly legendEntrys = input.required<readonly (LegendEntry & { readonly icon: string })[]>();

  /**
   * Only chooses the open height: in a viewport 800px high the sheet takes 696px on iOS and 684px
   * elsewhere.
   */
  protected readonly isIos = inject(PlatformService).isIos;
  /**
   * The list stays in the DOM while closed and is merely cut off by the sheet's height. As it has
   * a tabindex, it needs inert to stay out of the tab order until this is true.
   */
  protected readonly legendIsOpen = signal(false);

  constructor() {
    // The callback sets false rather than toggling, so that calling it on a closed legend cannot
    // open it.
    closeOnWayBack(this.legendIsOpen, () => this.legendIsOpen.set(false));
  }
}
