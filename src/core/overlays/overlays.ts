import { inject, Injectable, Injector, runInInjectionContext, type Type } from '@angular/core';
import {
  type AlertButton,
  type AlertOptions,
  popoverController,
  type PopoverOptions,
} from '@ionic/core/components';
import { ClientResource } from '../editions/client-resource';
import { EventBus } from '../events';
import type { ShownPage } from '../navigation/nav-service';
import { type ModalResult, type Page, PAGE_TABLE, type ParametersAnd } from '../navigation/page-table';
import { isSignedOut } from '../rest/request-error';
import { text, Translator } from '../texts/translator';
import { Utilities } from './utilities';

interface ModalOptions {
  /** A tap beside it does not close it. */
  readonly compulsory?: boolean;
}

export interface AlertTexts {
  readonly title: string;
  readonly message?: string;
  /** The button that says yes. */
  readonly confirm: string;
  readonly cancel?: string;
}

export interface Choice<T> extends Omit<AlertTexts, 'cancel'> {
  readonly subtitle?: string;
  /** Marked from the start. */
  readonly chosen?: T;
  /** Texts of the options are shown as they are. */
  readonly options: readonly { readonly value: T; readonly label: string; readonly explanation?: string }[];
}

/** Modals that are not about the signed-in user. */
const openToAnybody: readonly Page[] = ['user-login', 'privacy-consent', 'deactivated-app'];

/** The second tap of a trembling finger is not meant for what the first one has opened or uncovered. */
function dropStrayTaps(): void {
  const layerOf = ({ target }: Event) =>
    (target as Element).closest(
      'ion-modal, ion-popover, ion-alert, ion-action-sheet, .ion-page, slide-show > *',
    );
  let layer: Element | null = null;
  const drop = (event: MouseEvent) => {
    if (event.detail < 2) layer = layerOf(event);
    else if (layer !== layerOf(event)) {
      event.preventDefault();
      event.stopImmediatePropagation();
    }
  };
  document.addEventListener('click', drop, { capture: true });
}

/** Everything that lies over the pages but the toasts. The code behind each kind is loaded with its first use. */
@Injectable({ providedIn: 'root' })
export class Overlays {
  private readonly injector = inject(Injector);
  private readonly clientResource = inject(ClientResource);
  private readonly translator = inject(Translator);
  private readonly pages = inject(PAGE_TABLE);

  private readonly modals = new Map<Page, Promise<HTMLIonModalElement>>();
  private hasPopover = false;
  private isChoosing = false;

  constructor() {
    // What lies above the pages holds the former user's data, too.
    inject(EventBus).subscribe('user:cleared', () => {
      for (const page of this.modals.keys()) if (!openToAnybody.includes(page)) void this.closeModal(page);
      if (this.hasPopover) void this.closePopover(undefined);
    });
    dropStrayTaps();
  }

  /**
   * Opens a page as a modal with a stack of its own, and resolves with what it was closed with: nothing when it was
   * dismissed. For a page that is open already nothing happens, and that is the result at once.
   */
  async openModal<P extends Page>(
    page: P,
    ...[parameters, options]: ParametersAnd<P, [options?: ModalOptions]>
  ): Promise<ModalResult<P> | undefined> {
    if (this.modals.has(page)) return undefined;
    const modal = this.presentModal({ page, parameters: parameters ?? {} }, options);
    this.modals.set(page, modal);
    try {
      return (await (await modal).onDidDismiss<ModalResult<P>>()).data;
    } finally {
      this.modals.delete(page);
    }
  }

  /** Closes the modal that was opened with this page, if there is one. */
  async closeModal(page: Page): Promise<void> {
    await (await this.modals.get(page))?.dismiss();
  }

  private async presentModal(start: ShownPage, { compulsory }: ModalOptions = {}) {
    const [{ ModalController }, { ModalStack }] = await this.load(
      Promise.all([
        import('@ionic/angular/modal-controller'),
        import('./modal-stack'),
        // The modal shows with its page, and until then would catch every tap. Its stack tells of a failure.
        this.pages[start.page].load().catch(() => undefined),
      ]),
    );
    const modal = await this.make(ModalController).create({
      component: ModalStack,
      componentProps: { start },
      cssClass: this.theme,
      backdropDismiss: !compulsory,
      // `FocusKeeper` does it, which knows of a modal's further pages. The keyboard passes over what is in a focusable host.
      focusTrap: false,
      htmlAttributes: { tabIndex: undefined },
    });
    await modal.present();
    return modal;
  }

  /**
   * Shows a small component at the place that was tapped, one at a time; resolves with what it was closed with. The
   * title names it for screen readers.
   */
  async openPopover<R>(
    component: Type<unknown>,
    parameters: object,
    title: string,
    event?: Event,
  ): Promise<R | undefined> {
    if (this.hasPopover) return undefined;
    this.hasPopover = true;
    return this.presentPopover<R>({
      component,
      componentProps: { ...parameters },
      htmlAttributes: { role: 'dialog', 'aria-label': this.translator.translate(title) },
      event,
      arrow: !!event,
    }).finally(() => (this.hasPopover = false));
  }

  /** The same in the middle of the screen, for a `dialog-box` with more than an alert's plain text. */
  openDialog<R>(component: Type<unknown>, parameters: object, title: string): Promise<R | undefined> {
    return this.openPopover(component, parameters, title);
  }

  private async presentPopover<R>(options: PopoverOptions): Promise<R | undefined> {
    const { PopoverController } = await this.load(import('@ionic/angular/popover-controller'));
    const popover = await this.make(PopoverController).create({ ...options, cssClass: this.theme });
    await popover.present();
    popover.querySelector<HTMLElement>('dialog-box input')?.focus();
    return (await popover.onDidDismiss<R>()).data;
  }

  /** Closes the popover or dialog on top; its opener gets the result. */
  async closePopover(result: unknown): Promise<void> {
    await popoverController.dismiss(result);
  }

  /** Without its code nothing opens, and a tap must not seem to have done nothing. */
  private async load<T>(code: Promise<T>): Promise<T> {
    try {
      return await code;
    } catch (error) {
      this.injector.get(Utilities).displayOutcome(text('Dieser Teil der App konnte nicht geladen werden.'));
      throw error;
    }
  }

  /** The controllers of modals and popovers are provided nowhere, so that the start does without their code. */
  private make<T>(Controller: new () => T): T {
    return runInInjectionContext(this.injector, () => new Controller());
  }

  /** Shows a confirmation alert and resolves with whether the user agreed. Texts are translated. */
  async ask({ cancel = text('Abbrechen'), ...texts }: AlertTexts): Promise<boolean> {
    const { role } = await this.showAlert(texts, [
      { text: this.translator.translate(cancel), role: 'cancel' },
    ]);
    return role === 'confirm';
  }

  /** Tells something that the user must confirm. */
  async tell(message: Omit<AlertTexts, 'cancel'>): Promise<void> {
    await this.showAlert(message, [], { backdropDismiss: false });
  }

  /** Lets the user choose one of some options, each explained once it is marked; nothing when they cancel. */
  async choose<T>({ options, subtitle, chosen, ...texts }: Choice<T>): Promise<T | undefined> {
    if (this.isChoosing) return undefined;
    this.isChoosing = true;
    const { data, role } = await this.showAlert(
      texts,
      [{ text: this.translator.translate(text('Abbrechen')), role: 'cancel' }],
      {
        subHeader: this.translator.translate(subtitle),
        inputs: options.map(({ value, label, explanation }, at) => ({
          type: 'radio',
          label,
          value: at,
          checked: value === chosen,
          handler: () => {
            const alert = document.querySelector('ion-alert');
            if (alert && explanation) alert.message = explanation;
          },
        })),
      },
    ).finally(() => (this.isChoosing = false));
    return role === 'confirm' ? options[data?.values ?? -1]?.value : undefined;
  }

  private async showAlert(
    { title, message = '', confirm }: Omit<AlertTexts, 'cancel'>,
    buttons: AlertButton[],
    options: AlertOptions = {},
  ) {
    const { AlertController } = await this.load(import('@ionic/angular/alert-controller'));
    const alert = await this.injector.get(AlertController).create({
      header: this.translator.translate(title),
      message: this.translator.translate(message),
      cssClass: this.theme,
      buttons: [...buttons, { text: this.translator.translate(confirm), role: 'confirm' }],
      ...options,
    });
    await alert.present();
    return alert.onDidDismiss<{ values?: number }>();
  }

  /** Shows that the app is busy until the work has ended, well or not. A tap has `action`, a page's data `Loader`. */
  async whileLoading<T>(work: () => Promise<T>, message = text('Bitte warten...')): Promise<T> {
    const close = await this.showLoading(message);
    try {
      return await work();
    } finally {
      await close();
    }
  }

  /**
   * Sends what completes an earlier request, which can't be sent again: the user may repeat it until it succeeds.
   * Nothing comes of it when they give up. The first attempt may be under way already, with nobody waiting for it.
   */
  async complete<T>(
    send: () => Promise<T>,
    { title, explain }: { readonly title: string; readonly explain: (error: unknown) => string },
    attempt = this.whileLoading(send),
  ): Promise<T | undefined> {
    for (;;) {
      try {
        return await attempt;
      } catch (error) {
        if (isSignedOut(error)) return undefined;
        const triesAgain = await this.ask({
          title,
          message: explain(error),
          confirm: text('Erneut versuchen'),
        });
        if (!triesAgain) return undefined;
        attempt = this.whileLoading(send);
      }
    }
  }

  /** Resolves with what hides it again. The work goes on without it where its code can't be loaded. */
  async showLoading(message = text('Bitte warten...')): Promise<() => Promise<unknown>> {
    try {
      const { LoadingController } = await import('@ionic/angular/loading-controller');
      const loading = await this.injector.get(LoadingController).create({
        message: this.translator.translate(message),
        cssClass: this.theme,
      });
      await loading.present();
      return () => loading.dismiss();
    } catch (error) {
      console.error(error);
      return () => Promise.resolve();
    }
  }

  private get theme(): string {
    return this.clientResource.getCssTheme() ?? '';
  }
}
