import { Component, ElementRef, inject, input, output, ViewEncapsulation } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@core/texts/translator';

/** The frame of a component that `openDialog` shows: its heading, its content and two buttons. */
@Component({
  selector: 'dialog-box',
  imports: [IonButton, TranslatePipe],
  template: `
    <form novalidate (submit)="$event.preventDefault(); confirmed.emit()">
      <h2>{{ heading() | translate }}</h2>
      <ng-content />
      <div class="dialog-buttons">
        <ion-button fill="clear" (click)="close()">{{ 'Abbrechen' | translate }}</ion-button>
        <ion-button type="submit">{{ confirm() | translate }}</ion-button>
      </div>
    </form>
  `,
  styles: `
    ion-popover:has(dialog-box) {
      --width: var(--dialog-width);
      --backdrop-opacity: 0.32;
    }
    /* It stays in the middle when the keyboard takes a part of the screen. */
    ion-popover:has(dialog-box)::part(content) {
      inset: 0 !important;
      height: fit-content;
      margin: auto;
    }
    dialog-box {
      display: block;
      padding: var(--space-l) var(--space-l) var(--space-m);
      overflow-wrap: anywhere;
    }
    dialog-box h2 {
      margin: 0;
    }
    .dialog-buttons {
      text-align: end;
    }
  `,
  // It shapes the popover around it.
  encapsulation: ViewEncapsulation.None,
})
export class DialogBox {
  readonly heading = input.required<string>();
  /** The button that says yes. */
  readonly confirm = input.required<string>();
  readonly confirmed = output();

  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  /** A late response may ask for it when another dialog is open. */
  readonly close = async (result?: unknown) => this.host.closest('ion-popover')?.dismiss(result);
}
