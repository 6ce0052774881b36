/*
 * Subscribes once to the stream it is given and shows the latest text that arrives, so a later one
 * replaces an earlier one. The loading sign goes with the first text or error.
 */
import { ChangeDetectionStrategy, Component, inject, input, type OnInit, signal } from '@angular/core';
import type { Observable } from 'rxjs';
import { Overlays } from '../../core/overlays/overlays';
import { Utilities } from '../../core/overlays/utilities';
import type { LegalDocument } from '../../core/session/term-resource';

/** Loads and shows a legal text; a stored one shows until the server has answered. */
@Component({
  selector: 'legal-text',
  template: `
    @if (shown(); as document) {
      <article class="rich-text page-text" [innerHTML]="document.text"></article>
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class LegalText implements OnInit {
  readonly document = input.required<Observable<LegalDocument>>();
  /** The message for a text that cannot be had. */
  readonly failure = input.required<string>();

  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);

  protected readonly shown = signal<LegalDocument | undefined>(undefined);

  /**
   * Starts here and not in the constructor, where required inputs cannot be read yet.
   */
  async ngOnInit(): Promise<void> {
    const closeLoading = await this.overlays.showLoading();
    this.document().subscribe({
      next: (document) => {
        this.shown.set(document);
        void closeLoading();
      },
      error: () => {
        void closeLoading();
        // A failure is reported only when no text has arrived; otherwise the one on screen stays.
        if (!this.shown()) this.utilities.displayToast(this.failure());
      },
    });
  }
}
