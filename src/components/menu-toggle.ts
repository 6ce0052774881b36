/*
 * Decides from the navigation, the edition and the page's place in the history whether a header
 * gets a menu button. The running transaction drives both the dot and the spoken label, so the two
 * change together.
 */
import { Component, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { Modular } from '@core/editions/modular';
import { NavService } from '@core/navigation/nav-service';
import { ChargingSessions } from '@core/charging/charging-sessions';
import { pageIsFirst } from '@core/navigation/page-visits';
import { text, TranslatePipe } from '@core/texts/translator';

/** The button of a page's header that opens the side menu; a dot tells that a charging session runs. */
@Component({
  selector: 'menu-toggle',
  imports: [IonButton, IonMenuToggle, TranslatePipe],
  template: `
    @if (isShown()) {
      <ion-menu-toggle menu="main-menu">
        <ion-button [attr.aria-label]="label() | translate">
          <span class="icon icon-lm-hamburger-menu" aria-hidden="true"></span>
          @if (chargingSessions.activeTransactionId()) {
            <span class="corner-dot"></span>
          }
        </ion-button>
      </ion-menu-toggle>
    }
  `,
})
export class MenuToggleComponent {
  private readonly nav = inject(NavService);
  private readonly modular = inject(Modular);
  protected readonly chargingSessions = inject(ChargingSessions);

  private readonly isFirstPage = pageIsFirst();

  /**
   * All three must hold: the page belongs to the main navigation and not to a nested one, the app
   * isn't modular, and the page is the first.
   */
  protected readonly isShown = computed(
    () => this.nav.main === this.nav && !this.modular.isModular && this.isFirstPage(),
  );
  /**
   * The dot has no text of its own, so a screen reader learns of the running session only from
   * this label. It stays a German source text until the template translates it.
   */
  protected readonly label = computed(() =>
    this.chargingSessions.activeTransactionId() ? text('Menü, ein Ladevorgang läuft') : text('Menü'),
  );
}
