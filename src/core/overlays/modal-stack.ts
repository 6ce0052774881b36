/*
 * Provides a `NavService` of its own, so pages opened inside the modal pile up here, apart from
 * those below it.
 */
import { Component, effect, inject, input, type OnInit } from '@angular/core';
import { IonModalToken } from '@ionic/angular/ion-modal-token';
import { NavService, type WantedPage } from '../navigation/nav-service';
import { PageStack } from '../navigation/page-stack';
import { isFilledIn } from '../navigation/user-place';

/** What every modal holds: a stack of pages of its own. */
@Component({
  selector: 'modal-stack',
  imports: [PageStack],
  template: `<page-stack />`,
  providers: [NavService],
})
export class ModalStack implements OnInit {
  readonly start = input.required<WantedPage>();

  private readonly nav = inject(NavService);

  constructor() {
    const modal = inject(IonModalToken);
    const dialog = modal.shadowRoot!.querySelector('[role=dialog]')!;
    // The dialog's name follows the title as pages change.
    effect(() => dialog.setAttribute('aria-label', this.nav.title()));
    // Only a tap on the backdrop can be refused: above the bottom page, or over a filled-in form.
    modal.canDismiss = (_, role) =>
      Promise.resolve(role !== 'backdrop' || (!this.nav.canGoBack() && !isFilledIn(modal)));
  }

  ngOnInit(): void {
    // A required input can't be read in the constructor yet.
    void this.nav.setPages([this.start()]);
  }
}
