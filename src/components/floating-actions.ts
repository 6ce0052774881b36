import { Component, input, output, signal } from '@angular/core';
import { IonBackdrop } from '@ionic/angular/ion-backdrop';
import { IonButton } from '@ionic/angular/ion-button';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { IconName } from '@models/icon-names';

export interface FloatingAction {
  /** A German source text, which the edition may word differently. */
  readonly label: string;
  readonly icon: IconName;
}

/** A round button in the corner of a page that opens what can be done there. */
@Component({
  selector: 'floating-actions',
  imports: [ClientTextPipe, IonBackdrop, IonButton, TranslatePipe],
  template: `
    @if (isOpen()) {
      <ion-backdrop (ionBackdropTap)="isOpen.set(false)" />
    }
    <div [class.open]="isOpen()">
      @if (isOpen()) {
        @for (action of actions(); track action.label) {
          <ion-button (click)="choose(action)">
            <span slot="end" class="icon icon-{{ action.icon }}" aria-hidden="true"></span>
            {{ action.label | clientText | translate }}
          </ion-button>
        }
      }
      <ion-button
        class="opener"
        [disabled]="disabled()"
        [attr.aria-label]="'Aktionen' | translate"
        [attr.aria-expanded]="isOpen()"
        (click)="isOpen.set(!isOpen())"
      >
        <span class="icon icon-{{ isOpen() ? 'lm-close' : icon() }}" aria-hidden="true"></span>
      </ion-button>
    </div>
  `,
  styles: `
    :host {
      display: contents;
    }
    ion-backdrop {
      opacity: 0.32;
    }
    div {
      position: absolute;
      inset: auto var(--space-m) calc(var(--space-m) + env(safe-area-inset-bottom)) auto;
      display: flex;
      flex-direction: column;
      align-items: end;
    }
    .open {
      z-index: 3;
    }
    .opener {
      width: 56px;
      height: 56px;
      --border-radius: 50%;
      --padding-start: 0;
      --padding-end: 0;
    }
  `,
})
export class FloatingActions<Action extends FloatingAction> {
  readonly actions = input.required<readonly Action[]>();
  readonly icon = input<IconName>('lm-justify-all');
  readonly disabled = input(false);
  readonly chosen = output<Action>();

  protected readonly isOpen = signal(false);

  protected choose(action: Action): void {
    this.isOpen.set(false);
    this.chosen.emit(action);
  }
}
