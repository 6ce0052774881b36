/*
 * Draws a square in the client's primary colour, which reaches the SVG as `currentcolor` from the
 * host's style. `hasCode` switches from a dashed outline to corner marks around a code; that code
 * is a fixed set of paths, the same for any charging point.
 */
import { Component, inject, input } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';

/** The dashed place for a sticker, or a sticker with its code. */
@Component({
  selector: 'sticker-drawing',
  template: `
    <svg viewBox="0 0 1000 1000" width="150" height="150" fill="currentcolor" aria-hidden="true">
      <path
        d="M73 85.7H928M73 915.3H928M85.7 73V928M915.3 73V928"
        stroke="currentcolor"
        stroke-width="25.4"
        [attr.stroke-dasharray]="hasCode() ? '82.5 690' : '82.5 27.857'"
      />
      @if (hasCode()) {
        <rect x="73" y="73" width="855" height="855" opacity="0.1" />
        @for (corner of ['177 178.8', '540 178.8', '177 538.8']; track corner) {
          <path
            d="M0 0h283v283H0zM44 44h195v195H44zM89.5 89h104v104h-104z"
            fill-rule="evenodd"
            [attr.transform]="'translate(' + corner + ')'"
          />
        }
        <path
          d="M540 538.8h36v36h-36z M752 538.8h37v36h-37z M682 538.8h36v107.9h-36z
             M789 574.8h35v36h-35z M646 574.8h36v36h-36z M753 610.7h36v36h-36z
             M788.5 646.7h36v62h-36z M646 646.7h36v36h-36z M717 646.7h36v36h-36z
             M576 682.7h34v36h-34z M682 714.5h36v36h-36z M646 714.5h36v36h-36z
             M540 718.7h36v36h-36z M610 750.5h36v71.2h-36z M788.5 759.7h36v62h-36z
             M540 785.8h36v36h-36z M646 785.7h36v36h-36z M576 574.8h70v107.9h-106v-36h70v-36h-34z"
        />
      }
    </svg>
  `,
  host: { '[style.color]': 'color' },
})
export class StickerDrawing {
  /**
   * Also picks the dash pattern for sides 855 long. Without a code, 82.5 and 27.857 repeat into
   * eight dashes and seven gaps, so a side starts and ends with a dash. With one, 82.5 + 690 +
   * 82.5 = 855 leaves a dash at either end.
   */
  readonly hasCode = input(false);

  protected readonly color = inject(ClientResource).getPrimaryColor();
}
