import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { ClientResource } from '@core/editions/client-resource';
import { UserPlace } from '@core/navigation/user-place';
import { Overlays } from '@core/overlays/overlays';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';

/** Greets site partners who are not signed in. */
@Component({
  selector: 'welcome-page',
  imports: [ClientTextPipe, IonButton, IonContent, TranslatePipe],
  templateUrl: './welcome-page.html',
  styleUrl: './welcome-page.css',
})
export default class WelcomePageComponent {
  protected readonly clientResource = inject(ClientResource);
  protected readonly place = inject(UserPlace);
  protected readonly overlays = inject(Overlays);

  /** An edition that does without a welcome image on purpose gets ornaments at both ends of the page. */
  protected readonly isDecorated = this.clientResource.activeClient?.welcomeImage === '';
  protected readonly welcomeTexts = this.clientResource.getWelcomeText();
  protected readonly subtitle = this.clientResource.getLogoSubtitle();
}
