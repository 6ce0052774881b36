import { Component, input } from '@angular/core';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { NoteType } from '@models/screen-enums';

/** A box with a message that stays on the page. */
@Component({
  selector: 'note-alert',
  imports: [ClientTextPipe, TranslatePipe],
  template: `
    @if (!onlyText() && iconClass()) {
      <span class="icon {{ iconClass() }}" aria-hidden="true"></span>
    }
    <span>{{ text() | clientText | translate }}</span>
  `,
  styles: `
    :host {
      --tone: var(--brand-strong);
      display: flex;
      gap: var(--space-s);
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
    .icon {
      color: var(--tone);
    }
  `,
  host: { '[class]': 'type()' },
})
export class NoteAlertComponent {
  readonly text = input.required<string>();
  readonly type = input<NoteType>(NoteType.Note);
  readonly iconClass = input<string>();
  readonly onlyText = input(false);
}
