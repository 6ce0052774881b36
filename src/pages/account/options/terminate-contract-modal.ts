/*
 * Asks for a last confirmation and closes with the answer to who gives the notice. If the edition
 * has a cancellation page, that page is opened and the answer is false; otherwise it is true, and
 * the caller sends the notice.
 */
import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { closeWith } from '@core/navigation/nav-service';
import { OpenExternalUrlService } from '@core/overlays/open-external-url-service';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';

/** Asks before notice is given, which the edition may do on a page of its own. Closes with whether the app is to send it. */
@Component({
  selector: 'terminate-contract-modal',
  imports: [ClientTextPipe, IonButton, IonContent, PageHeader, TranslatePipe],
  template: `
    <page-header heading="Vertrag kündigen" [isClosable]="true" />
    <ion-content>
      <div class="page-form">
        <p class="lead">
          {{
            'Wollen Sie den Vertrag unwiderruflich zum nächstmöglichen Termin kündigen?'
              | clientText
              | translate
          }}
        </p>
        <ion-button expand="block" (click)="terminate()">
          {{ 'Vertrag unwiderruflich kündigen' | clientText | translate }}
        </ion-button>
      </div>
    </ion-content>
  `,
  styles: `
    ion-button {
      --background: var(--status-fault);
      --color: #fff;
    }
  `,
  host: { class: 'single-question' },
})
export default class TerminateContractModalComponent {
  /**
   * Passes the answer to the caller that opened the modal, which awaits it.
   */
  readonly close = closeWith<boolean>();

  private readonly externalUrls = inject(OpenExternalUrlService);
  /**
   * Read once, so that both steps of terminate() go by the same address.
   */
  private readonly url = inject(ClientResource).getExternalContractCancellationUrl();

  protected async terminate(): Promise<void> {
    // The page is opened before the modal closes; if opening it rejects, the next line is not
    // reached and no answer is given.
    if (this.url) await this.externalUrls.openUrl(this.url);
    // With an address this is false, since otherwise the app would give notice in addition to the
    // edition's page. A missing or empty address gives true.
    await this.close(!this.url);
  }
}
