/*
 * Puts a text through client wording and translation, then binds it as HTML, so markup in it takes
 * effect while Angular's sanitizer strips scripts.
 */
import { Component, input } from '@angular/core';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';

/** A text in a popover beside what it explains. */
@Component({
  selector: 'popover-info',
  imports: [ClientTextPipe, TranslatePipe],
  template: `<div class="rich-text" [innerHTML]="popoverInfo() | clientText | translate"></div>`,
  styles: `
    div {
      padding: var(--space-m);
    }
  `,
})
export class PopoverInfoComponent {
  readonly popoverInfo = input('');
}
