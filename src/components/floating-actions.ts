/*
 * Opens a modal dialog with a list of actions and emits the chosen one. Nearly all clicks are
 * handled in one place: they bubble to the host, where `toggle` opens a closed menu and closes an
 * open one. Entries are the exception and go through `choose`. The dialog element itself holds the
 * open state, and `UserPlace` is told when the menu starts and stops covering the page.
 */
import { Component, DestroyRef, type ElementRef, inject, input, output, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { UserPlace } from '@core/navigation/user-place';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { IconName } from '@models/icon-names';
import { StepsAside } from './steps-aside';

/**
 * The label is also the key by which the template tracks the entries, so it has to be unique
 * within one menu.
 */
export interface FloatingAction {
  /** A German source text, which the edition may word differently. */
  readonly label: string;
  readonly icon: IconName;
}

/** A round button in the corner of a page that opens what can be done there. */
@Component({
  selector: 'floating-actions',
  imports: [ClientTextPipe, IonButton, TranslatePipe],
  template: `
    <ion-button
      class="opener"
      aria-haspopup="dialog"
      [disabled]="disabled()"
      [attr.aria-label]="'Aktionen' | translate"
    >
      <span class="icon icon-{{ icon() }}" aria-hidden="true"></span>
    </ion-button>
    <dialog #menu (close)="close()" [attr.aria-label]="'Aktionen' | translate">
      @for (action of actions(); track action.label) {
        <button class="plain-button" type="button" (click)="choose(action, $event)">
          {{ action.label | clientText | translate }}
          <span class="icon icon-{{ action.icon }}" aria-hidden="true"></span>
        </button>
      }
      <button class="plain-button opener" type="button" [attr.aria-label]="'Schließen' | translate">
        <span class="icon icon-lm-close" aria-hidden="true"></span>
      </button>
    </dialog>
  `,
  styles: `
    :host {
      display: contents;
    }
    ion-button,
    dialog {
      position: absolute;
      inset: auto var(--edge-right)
        calc(var(--space-m) + env(safe-area-inset-bottom) + var(--float-room, 0px)) auto;
    }
    ion-button {
      z-index: 1;
      transition: scale 150ms;
    }
    :host(.aside) ion-button:not(.ion-focused) {
      /* A page that ends above it has no need of this. */
      scale: var(--aside-scale, 0);
    }
    dialog {
      padding: 0;
      border: 0;
      background: none;
      overflow: visible;
    }
    dialog[open] {
      display: flex;
      flex-direction: column;
      align-items: end;
      gap: var(--space-s);
    }
    dialog::backdrop {
      background: rgb(0 0 0 / 32%);
    }
    .plain-button {
      display: flex;
      align-items: center;
      gap: var(--space-s);
      padding-inline: var(--space-m);
    }
    .opener {
      width: 56px;
      height: 56px;
      --border-radius: 50%;
      --padding-start: 0;
      --padding-end: 0;
    }
    .plain-button.opener {
      justify-content: center;
      margin: 4px 2px;
      padding: 0;
      border-radius: 50%;
    }
  `,
  host: { '(click)': 'toggle()' },
  hostDirectives: [StepsAside],
})
export class FloatingActions<Action extends FloatingAction> {
  readonly actions = input.required<readonly Action[]>();
  readonly icon = input<IconName>('lm-justify-all');
  readonly disabled = input(false);
  /**
   * Emits the same object that was passed in `actions`, so the parent can add fields of its own to
   * an action and read them here.
   */
  readonly chosen = output<Action>();

  private readonly place = inject(UserPlace);
  private readonly menu = viewChild.required<ElementRef<HTMLDialogElement>>('menu');

  constructor() {
    // The page can go with the menu open, as when a login ends.
    inject(DestroyRef).onDestroy(() => this.close());
  }

  /** The button opens the menu; then every tap closes it, on an entry or beside it. */
  protected toggle(): void {
    const menu = this.menu().nativeElement;
    // Reached by the close button and by a click on the backdrop, which counts as a click on the
    // dialog and bubbles to the host.
    if (menu.open) return this.close();
    menu.showModal();
    // This callback only closes the element; the dialog's close event then runs the component's
    // `close`, which uncovers the place.
    this.place.cover({ element: menu, close: () => menu.close() });
  }

  /** What it opens would be given up with the menu: that has to be gone before. */
  protected choose(action: Action, event: Event): void {
    // Otherwise the click would go on to the host, where `toggle` would find the menu closed by
    // now and open it again.
    event.stopPropagation();
    this.close();
    this.chosen.emit(action);
  }

  /**
   * Also runs on the dialog's own close event, so closing with the Escape key uncovers the place
   * too. After a call from the code, that event brings a second run.
   */
  protected close(): void {
    const menu = this.menu().nativeElement;
    // Does nothing on a dialog that is closed already, so the second run does not loop.
    menu.close();
    this.place.uncover(menu);
  }
}
