import { Component, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { Modular } from '@core/editions/modular';
import { NavService } from '@core/navigation/nav-service';
import { FollowedSession } from '@core/charging/followed-session';
import { pageIsFirst } from '@core/navigation/page-visits';
import { text, TranslatePipe } from '@core/texts/translator';

/** The button of a page's header that opens the side menu; a badge tells that a charging session runs. */
@Component({
  selector: 'menu-toggle',
  imports: [IonButton, IonMenuToggle, TranslatePipe],
  template: `
    @if (isShown()) {
      <ion-menu-toggle menu="main-menu">
        <ion-button [attr.aria-label]="label() | translate">
          <span class="icon icon-lm-hamburger-menu" aria-hidden="true"></span>
          @if (followedSession.activeTransactionId()) {
            <span class="badge"><span class="icon icon-lm-battery" aria-hidden="true"></span></span>
          }
        </ion-button>
      </ion-menu-toggle>
    }
  `,
  styles: `
    ion-button {
      position: relative;
      overflow: visible;
    }
    .badge {
      position: absolute;
      inset: -2px -6px auto auto;
      display: grid;
      place-items: center;
      width: 20px;
      height: 20px;
      border-radius: 50%;
      background: var(--status-free);
      color: #fff;
      --icon-size: 14px;
    }
  `,
})
export class MenuToggleComponent {
  private readonly nav = inject(NavService);
  private readonly modular = inject(Modular);
  protected readonly followedSession = inject(FollowedSession);

  private readonly isFirstPage = pageIsFirst();

  protected readonly isShown = computed(
    () => this.nav.main === this.nav && !this.modular.isModular && this.isFirstPage(),
  );
  protected readonly label = computed(() =>
    this.followedSession.activeTransactionId() ? text('Menü, ein Ladevorgang läuft') : text('Menü'),
  );
}
