import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { OutsideBrowser } from '@core/platform/outside-browser';
import { TranslatePipe } from '@core/texts/translator';

/** Tells that another app has taken this one's place; the user may go on with this one all the same. */
@Component({
  selector: 'deactivated-app',
  imports: [IonButton, IonContent, PageHeader, TranslatePipe],
  template: `
    <page-header [heading]="title() || 'Deaktivierte App'" [isClosable]="true" />
    <ion-content>
      <div class="page-form">
        <p class="lead">{{ text() || 'Diese App wurde deaktiviert!' | translate }}</p>
        @if (linkText() && alternativeAppId(); as appId) {
          <ion-button expand="block" (click)="browser.openStore(appId)">{{
            linkText() | translate
          }}</ion-button>
        }
      </div>
    </ion-content>
  `,
  host: { class: 'single-question' },
})
export default class DeactivatedAppComponent {
  readonly title = input<string>();
  readonly text = input<string>();
  readonly linkText = input<string>();
  /** The other app's id in the store of this kind of device. */
  readonly alternativeAppId = input<string>();

  protected readonly browser = inject(OutsideBrowser);
}
