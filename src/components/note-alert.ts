/*
 * Renders one message in a tinted box. The text goes through `clientText` before `translate`, so
 * the translation works on the wording that the first pipe returns. The type only picks the
 * colour, by way of a class on the host.
 */
import { Component, input } from '@angular/core';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { NoteType } from '@models/screen-enums';

/** A box with a message that stays on the page. */
@Component({
  selector: 'note-alert',
  imports: [ClientTextPipe, TranslatePipe],
  template: '{{ text() | clientText | translate }}',
  styles: `
    :host {
      --tone: var(--brand-strong);
      display: block;
      padding: var(--space-m);
      border-inline-start: 4px solid var(--tone);
      border-radius: var(--radius-s);
      background: color-mix(in srgb, var(--tone) 8%, var(--surface));
      line-height: 1.4;
    }
    :host(.warning) {
      --tone: var(--status-other);
    }
    :host(.error) {
      --tone: var(--status-fault);
    }
  `,
  host: { '[class]': 'type()' },
})
export class NoteAlertComponent {
  readonly text = input.required<string>();
  /**
   * The value itself becomes the host's class: `warning` and `error` replace `--tone`, which
   * colours border and background, and any other value keeps the brand's tone.
   */
  readonly type = input<NoteType>(NoteType.Note);
}
