import { Component, ElementRef, inject, input, viewChild, afterNextRender } from '@angular/core';
import { IonNav } from '@ionic/angular/ion-nav';
import { NavService, type ShownPage } from '../navigation/nav-service';

/** What every modal holds: a stack of pages of its own. */
@Component({
  selector: 'modal-stack',
  imports: [IonNav],
  template: `<ion-nav [swipeGesture]="false" />`,
  providers: [NavService],
})
export class ModalStack {
  readonly start = input.required<ShownPage>();

  private readonly nav = inject(NavService);
  private readonly element = viewChild.required<IonNav, ElementRef<HTMLIonNavElement>>(IonNav, {
    read: ElementRef,
  });

  constructor() {
    afterNextRender(() => {
      const element = this.element().nativeElement;
      const modal = element.closest('ion-modal')!;
      modal.canDismiss = (_, role) => this.mayClose(role);
      const dialog = modal.shadowRoot?.querySelector('[role=dialog]');
      this.nav.pageChanged.subscribe(() =>
        dialog?.setAttribute(
          'aria-label',
          element.querySelector('.ion-page:not(.ion-page-hidden) h1')?.textContent ?? '',
        ),
      );
      this.nav.attach(element);
      void this.nav.setPages([this.start()]);
    });
  }

  /** Pages over the first may hold a long form: a tap beside the modal does nothing, and the way back takes one. */
  private async mayClose(role?: string): Promise<boolean> {
    if (!this.nav.canGoBack()) return true;
    if (role === 'back') await this.nav.pop();
    return role !== 'back' && role !== 'backdrop';
  }
}
