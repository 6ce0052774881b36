import { inject, Injectable } from '@angular/core';
// Part of the start script: a message is needed most when nothing can be loaded any more.
import { ToastController } from '@ionic/angular/toast-controller';
import { NavService } from '../navigation/nav-service';
import { text, Translator } from '../texts/translator';

export interface ToastOptions {
  readonly position?: 'bottom' | 'top';
  /** Milliseconds, in place of the time to read it; with null the toast stays until it is closed. */
  readonly duration?: number | null;
  readonly showCloseButton?: boolean;
  readonly dismissOnPageChange?: boolean;
  /** Names a kind of message, of which only one shows or waits at a time. */
  readonly identifier?: string;
}

interface Toast extends ToastOptions {
  readonly message: string;
}

/** How long somebody takes to notice a message and to read it slowly, in ms. */
const timeToRead = ({ message }: Toast) => Math.max(5000, 70 * message.length);

const outcome = 'outcome';

/** Short messages at the edge of the screen: one at a time, the others wait their turn. */
@Injectable({ providedIn: 'root' })
export class Utilities {
  private readonly controller = inject(ToastController);
  private readonly translator = inject(Translator);

  private shown: Toast | undefined;
  private element: Promise<HTMLIonToastElement | void> | undefined;
  /** Runs while the toast on screen has not had the time to be read. */
  private reading: ReturnType<typeof setTimeout> | undefined;
  private waiting: Toast[] = [];

  constructor() {
    inject(NavService).movedOn.subscribe(() => {
      if (this.shown?.dismissOnPageChange) this.closeShown();
    });
  }

  /** Shows a message or queues it. One whose identifier is on screen or waiting already is dropped. */
  displayToast(message?: string | null, options: ToastOptions = {}): void {
    const { identifier } = options;
    const toast = this.toToast(message, options);
    if (!this.shown) return this.present(toast);
    if (identifier && [this.shown, ...this.waiting].some((other) => other.identifier === identifier)) return;
    this.waiting.push(toast);
    this.giveWay();
  }

  /** The same for a message that must outlast the page change that follows it. */
  displayToastEvenPageChange(message?: string | null, options: ToastOptions = {}): void {
    this.displayToast(message, { dismissOnPageChange: false, ...options });
  }

  /** Tells how something ended that the user has just done: at once, and in place of the outcome before. */
  displayOutcome(message?: string | null, options: ToastOptions = {}): void {
    const toast = this.toToast(message, { ...options, identifier: outcome });
    if (!this.shown) return this.present(toast);
    this.waiting = [toast, ...this.waiting.filter(({ identifier }) => identifier !== outcome)];
    this.closeShown();
  }

  dismissOutcome(): void {
    this.dismissToast(outcome);
  }

  /** Closes the toast with this identifier, or withdraws it while it waits. */
  dismissToast(identifier: string): void {
    this.waiting = this.waiting.filter((toast) => toast.identifier !== identifier);
    if (this.shown?.identifier === identifier) this.closeShown();
  }

  /** Nobody waits long for a toast behind one that is meant to be read at leisure. */
  private giveWay(): void {
    if (this.waiting.length && !this.reading && this.shown?.duration) this.closeShown();
  }

  private closeShown(): void {
    // A toast that is fading away must not keep another of its kind from showing.
    if (this.shown) this.shown = { ...this.shown, identifier: undefined };
    void this.element?.then((element) => element?.dismiss());
  }

  private toToast(message: string | null | undefined, options: ToastOptions): Toast {
    return {
      dismissOnPageChange: true,
      ...options,
      message: this.translator.translate(message || text('Leider ist ein Fehler aufgetreten.')),
    };
  }

  private present(toast: Toast): void {
    this.shown = toast;
    this.element = this.createToast(toast).catch((error: unknown) => {
      console.error(error);
      this.presentNext();
    });
    clearTimeout(this.reading);
    this.reading = setTimeout(() => {
      this.reading = undefined;
      this.giveWay();
    }, timeToRead(toast));
  }

  private async createToast(toast: Toast) {
    const { message, position = 'bottom', duration = timeToRead(toast), showCloseButton } = toast;
    const element = await this.controller.create({
      message,
      position,
      ...(duration && { duration }),
      buttons: showCloseButton ? [{ text: 'OK', role: 'cancel' }] : [],
      // Ionic would make the toast focusable, and Tab would then pass over the button in it.
      htmlAttributes: { tabindex: undefined },
    });
    // With this property Ionic lets Escape close it, as it does the other overlays.
    Object.assign(element, { backdropDismiss: true });
    // A tap takes it away from what it covers.
    element.addEventListener('click', () => void element.dismiss());
    void element.onDidDismiss().then(() => this.presentNext());
    await element.present();
    return element;
  }

  private presentNext(): void {
    const next = this.waiting.shift();
    this.shown = undefined;
    if (next) this.present(next);
  }
}
