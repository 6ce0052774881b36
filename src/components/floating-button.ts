/*
 * Wraps a single icon button and reports a click through `tapped`. While the host has the class
 * `aside` the button shrinks to nothing, except when it holds the keyboard focus, which would
 * otherwise sit on something invisible.
 */
import { Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { IconName } from '@models/icon-names';
import { StepsAside } from './steps-aside';

/** A round button in the corner of a page, for the one thing that can be done there. */
@Component({
  selector: 'floating-button',
  imports: [ClientTextPipe, IonButton, TranslatePipe],
  template: `
    @let name = label() | clientText | translate;
    <ion-button [attr.aria-label]="name" [title]="name" [disabled]="disabled()" (click)="tapped.emit()">
      <span class="icon icon-{{ icon() }}" aria-hidden="true"></span>
    </ion-button>
  `,
  styles: `
    :host {
      position: absolute;
      z-index: 1;
      inset: auto var(--edge-right) calc(var(--space-m) + env(safe-area-inset-bottom)) auto;
      transition: scale 150ms;
    }
    :host(.aside:not(:has(.ion-focused))) {
      scale: 0;
    }
    ion-button {
      width: 56px;
      height: 56px;
      --border-radius: 50%;
      --padding-start: 0;
      --padding-end: 0;
    }
  `,
  hostDirectives: [StepsAside],
})
export class FloatingButton {
  /**
   * Goes through the edition's wording and then the translation. The result is both the tooltip
   * and the name for screen readers, from which the icon itself is hidden.
   */
  readonly label = input.required<string>();
  readonly icon = input.required<IconName>();
  readonly disabled = input(false);
  readonly tapped = output();
}
