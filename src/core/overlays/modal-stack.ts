import { afterNextRender, Component, effect, ElementRef, inject, input, viewChild } from '@angular/core';
import { IonModalToken } from '@ionic/angular/ion-modal-token';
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
    const modal = inject(IonModalToken);
    const dialog = modal.shadowRoot!.querySelector('[role=dialog]')!;
    effect(() => dialog.setAttribute('aria-label', this.nav.title()));
    afterNextRender(() => {
      const element = this.element().nativeElement;
      // The pages over the first may hold a long form, which no tap beside the modal must take away.
      modal.canDismiss = (_, role) => Promise.resolve(role !== 'backdrop' || !this.nav.canGoBack());
      this.nav.attach(element);
      void this.nav.setPages([this.start()]);
    });
  }
}
