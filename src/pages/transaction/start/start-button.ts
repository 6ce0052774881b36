import { ChangeDetectionStrategy, Component, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { Overlays } from '../../../core/overlays/overlays';
import { Utilities } from '../../../core/overlays/utilities';
import { messageOf } from '../../../core/rest/envelope';

/** The button at the foot of a page that starts charging: once for each tap, however the finger trembles. */
@Component({
  selector: 'start-button',
  imports: [IonButton, IonFooter],
  template: `
    <ion-footer>
      <ion-button expand="block" [disabled]="isStarting()" (click)="run()">
        <span slot="start" class="icon icon-lm-battery" aria-hidden="true"></span>
        {{ label() }}
      </ion-button>
    </ion-footer>
  `,
  styles: `
    :host {
      display: contents;
    }
    ion-footer {
      padding: var(--space-m) var(--space-m) max(var(--space-m), env(safe-area-inset-bottom));
      background: var(--surface);
    }
    ion-button {
      max-width: var(--reading-width);
      min-height: 64px;
      margin: 0 auto;
      font-size: 1.25rem;
    }
    .icon {
      --icon-size: 32px;
      margin-inline-end: var(--space-s);
    }
  `,
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class StartButton {
  readonly label = input.required<string>();
  readonly start = input.required<() => Promise<void>>();

  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);

  protected readonly isStarting = signal(false);

  protected async run(): Promise<void> {
    if (this.isStarting()) return;
    this.isStarting.set(true);
    this.utilities.closeShown();
    try {
      const start = this.start();
      await this.overlays.whileLoading(start);
    } catch (error) {
      this.utilities.displayToast(messageOf(error));
    } finally {
      this.isStarting.set(false);
    }
  }
}
