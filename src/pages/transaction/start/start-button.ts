import { Component, inject, input } from '@angular/core';
import { Modular } from '@core/editions/modular';
import { action } from '@core/overlays/action';
import { PlatformService } from '@core/platform/platform-service';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';

/** The button at the foot of a page that starts charging. */
@Component({
  selector: 'start-button',
  imports: [IonButton, IonFooter],
  template: `
    @if (isOffered) {
      <ion-footer class="buttons">
        <ion-button expand="block" size="large" [disabled]="disabled()" (click)="run()">
          <span slot="start" class="icon icon-lm-battery" aria-hidden="true"></span>
          {{ label() }}
        </ion-button>
      </ion-footer>
    }
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class StartButton {
  readonly label = input.required<string>();
  /** Resolves with what follows on the page. */
  readonly start = input.required<() => Promise<(() => unknown) | undefined>>();
  /** Nobody starts at a price that is still on its way. */
  readonly disabled = input(false);

  protected readonly isOffered = !inject(Modular).isModular && !inject(PlatformService).isFramed;
  protected readonly run = action({
    isCostly: true,
    send: () => this.start()(),
    done: (followUp) => followUp?.(),
  });
}
