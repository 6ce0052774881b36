import { Component, inject, input } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { NavService } from '@core/navigation/nav-service';
import { Overlays } from '@core/overlays/overlays';
import { UserResource } from '@core/session/user-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';

/** Shows in place of a page that needs a login, and gives way to it with the sign-in. */
@Component({
  selector: 'sign-in-required',
  imports: [ClientTextPipe, IonButton, IonContent, PageHeader, TranslatePipe],
  template: `
    <page-header heading="Anmeldung" />
    <ion-content>
      <div class="nothing">
        <span class="icon icon-lm-lock-closed" aria-hidden="true"></span>
        <p>{{ 'Anmeldung erforderlich' | clientText | translate }}</p>
        <ion-button (click)="signIn()">{{ 'Anmelden' | clientText | translate }}</ion-button>
      </div>
    </ion-content>
  `,
})
export default class SignInRequired {
  /** By these the URL and the menu's mark stay those of the page. */
  readonly page = input.required<string>();
  readonly parameters = input.required<object>();

  private readonly overlays = inject(Overlays);

  constructor() {
    const nav = inject(NavService);
    inject(UserResource)
      .userLogin.pipe(takeUntilDestroyed())
      .subscribe(() => void nav.reopen());
  }

  protected signIn(): void {
    void this.overlays.openModal('user-login');
  }
}
