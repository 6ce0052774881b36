import { Component, inject, Injector, resource } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { PlatformService } from '@core/platform/platform-service';
import { UserResource } from '@core/session/user-resource';
import { text, TranslatePipe } from '@core/texts/translator';

/** The signed-in user's place for everything about their own account. */
@Component({
  selector: 'account-container',
  imports: [IonButton, IonContent, PageHeader, TranslatePipe],
  template: `
    <page-header heading="Nutzerkonto" />
    <ion-content>
      @if (userResource.isAuthenticated) {
        <div class="page-form">
          <p class="lead">{{ email.value() }}</p>
          <ion-button fill="outline" expand="block" (click)="logout()">
            <span slot="start" class="icon icon-logout" aria-hidden="true"></span>
            {{ 'Abmelden' | translate }}
          </ion-button>
        </div>
      }
    </ion-content>
  `,
})
export default class AccountContainerComponent {
  protected readonly userResource = inject(UserResource);
  private readonly clientResource = inject(ClientResource);
  private readonly platform = inject(PlatformService);
  private readonly injector = inject(Injector);
  private readonly overlays = inject(Overlays);
  private readonly nav = inject(NavService);

  protected readonly email = resource({ loader: () => this.userResource.getAuthEmail() });

  ionViewWillEnter(): void {
    if (!this.userResource.isAuthenticated) void this.nav.main.setRoot('charging-list-overview');
  }

  protected readonly logout = action({
    confirm: () =>
      this.overlays.ask({
        title: text('Abmelden bestätigen'),
        message: text('Wollen Sie sich wirklich abmelden?'),
        confirm: text('Abmelden'),
      }),
    send: async () => {
      await this.forgetDevice();
      await this.userResource.logoutAndInvalidateToken();
    },
    success: text('Sie haben sich erfolgreich abgemeldet.'),
    done: () => this.userResource.logout(),
    failure: text('Leider trat ein Fehler auf. Versuchen Sie es später erneut.'),
  });

  private async forgetDevice(): Promise<void> {
    if (!this.platform.isDevice || !this.clientResource.isFeaturePushNotificationsEnabled()) return;
    const { NotificationService } = await import('@core/session/notification-service');
    await this.injector.get(NotificationService).clearPushNotification();
  }
}
