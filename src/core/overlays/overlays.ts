import { inject, Injectable, Injector, runInInjectionContext, type Type } from '@angular/core';
import { type AlertButton, type AlertOptions, popoverController } from '@ionic/core/components';
import { ClientResource } from '../editions/client-resource';
import { EventBus } from '../events';
import { type ModalResult, type Page, PAGE_TABLE, type ParametersAnd } from '../navigation/page-table';
import { UserPlace } from '../navigation/user-place';
import { isSignedOut } from '../rest/request-error';
import { text, Translator } from '../texts/translator';
import { Utilities } from './utilities';

interface ModalOptions {
  /** A tap beside it does not close it. */
  readonly compulsory?: boolean;
  /** No tap has asked for it: it shows wherever the user is by the time that it has loaded. */
  readonly isDue?: boolean;
}

interface Overlay {
  present(): Promise<void>;
  dismiss(): Promise<boolean>;
  remove(): void;
  onDidDismiss<Result>(): Promise<{ readonly data?: Result; readonly role?: string }>;
}

export interface AlertTexts {
  readonly title: string;
  /** Stands between title and message as it is: the name of what they are about. */
  readonly subtitle?: string;
  readonly message?: string;
  /** The button that says yes. */
  readonly confirm: string;
}

interface Question extends AlertTexts {
  readonly cancel?: string;
  /** Runs in the same turn as the tap on `confirm`, the only one in which some browsers open a window. */
  readonly onConfirm?: () => void;
}

export interface Choice<T> extends Omit<AlertTexts, 'message'> {
  /** Marked from the start. */
  readonly chosen?: T;
  /** Texts of the options are shown as they are. */
  readonly options: readonly { readonly value: T; readonly label: string; readonly explanation?: string }[];
}

/** Modals that are not about the signed-in user. */
const openToAnybody: readonly Page[] = ['user-login', 'privacy-consent', 'deactivated-app'];

/** Everything that lies over the pages but the toasts. The code behind each kind is loaded with its first use. */
@Injectable({ providedIn: 'root' })
export class Overlays {
  private readonly injector = inject(Injector);
  private readonly clientResource = inject(ClientResource);
  private readonly place = inject(UserPlace);
  private readonly translator = inject(Translator);
  private readonly pages = inject(PAGE_TABLE);

  /** What is open, or will be once it has loaded, by what it is about. */
  private readonly opened = new Map<unknown, { element?: Overlay }>();
  /** Ends when what has opened last is there. */
  private presenting = Promise.resolve();

  constructor() {
    // What lies above the pages holds the former user's data, too.
    inject(EventBus).subscribe('user:cleared', () => {
      for (const subject of this.opened.keys())
        if (!openToAnybody.includes(subject as Page)) void this.close(subject);
    });
  }

  get loginModalIsOpen(): boolean {
    return !!this.opened.get('user-login')?.element;
  }

  /**
   * Opens a page as a modal with a stack of its own, and resolves with what it was closed with: nothing when it was
   * dismissed. For a page that is open already nothing happens, and that is the result at once.
   */
  async openModal<P extends Page>(
    page: P,
    ...[parameters, { compulsory, isDue } = {}]: ParametersAnd<P, [options?: ModalOptions]>
  ): Promise<ModalResult<P> | undefined> {
    const create = async () => {
      const [{ ModalController }, { ModalStack }] = await Promise.all([
        import('@ionic/angular/modal-controller'),
        import('./modal-stack'),
        // A modal that opens before its page would be invisible and catch every tap. Its stack tells of a failure.
        this.pages[page].load().catch(() => undefined),
      ]);
      return this.make(ModalController).create({
        component: ModalStack,
        componentProps: { start: { page, parameters: parameters ?? {} } },
        cssClass: this.theme,
        backdropDismiss: !compulsory,
        // `FocusKeeper` keeps the focus inside, also on a modal's further pages. Ionic would make the modal focusable,
        // and Tab would then pass over all that is in it.
        focusTrap: false,
        htmlAttributes: { tabIndex: undefined },
      });
    };
    return (await this.open<ModalResult<P>>(page, create, isDue)).data;
  }

  /** Closes the modal that was opened with this page, if there is one. */
  async closeModal(page: Page): Promise<void> {
    await this.close(page);
  }

  private async close(subject: unknown): Promise<void> {
    const { element } = this.opened.get(subject) ?? {};
    this.opened.delete(subject);
    await element?.dismiss();
  }

  /**
   * Shows an overlay once it has loaded, and resolves with how it was closed. Nothing comes of it when the user is
   * elsewhere by then, or has tapped for the same again. `subject` says what it is about: it opens once at a time.
   */
  async open<Result>(
    subject: unknown,
    create: () => Promise<Overlay>,
    isDue = false,
  ): Promise<{ readonly data?: Result; readonly role?: string }> {
    if (this.opened.get(subject)?.element) return {};
    const isThere = this.place.watch();
    const opened: { element?: Overlay } = {};
    this.opened.set(subject, opened);
    try {
      const element = await this.load(create());
      // What still opens would take the focus from it, and the first step back.
      if (isDue) await this.presenting.catch(() => undefined);
      if (this.opened.get(subject) !== opened || (!isDue && !isThere())) {
        element.remove();
        return {};
      }
      opened.element = element;
      await (this.presenting = element.present());
      return await element.onDidDismiss<Result>();
    } finally {
      if (this.opened.get(subject) === opened) this.opened.delete(subject);
    }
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
    const create = async () => {
      const { PopoverController } = await import('@ionic/angular/popover-controller');
      const popover = await this.make(PopoverController).create({
        component,
        componentProps: { ...parameters },
        cssClass: this.theme,
        htmlAttributes: { role: 'dialog', 'aria-label': this.translator.translate(title) },
        event,
        arrow: !!event,
      });
      popover.addEventListener('ionPopoverDidPresent', () => {
        const box = popover.querySelector('dialog-box');
        // Somebody may type in another field by then.
        if (!box?.contains(document.activeElement)) box?.querySelector('input')?.focus();
      });
      return popover;
    };
    return (await this.open<R>('popover', create)).data;
  }

  /** The same in the middle of the screen, for a `dialog-box` with more than an alert's plain text. */
  openDialog<R>(component: Type<unknown>, parameters: object, title: string): Promise<R | undefined> {
    return this.openPopover(component, parameters, title);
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
  async ask(
    { cancel = text('Abbrechen'), onConfirm: accept, ...texts }: Question,
    isDue = false,
  ): Promise<boolean> {
    const { role } = await this.showAlert(texts, { cancel, isDue, accept });
    return role === 'confirm';
  }

  /** Tells something that the user must confirm. */
  async tell(texts: AlertTexts): Promise<void> {
    await this.showAlert(texts, { isDue: true });
  }

  /** Lets the user choose one of some options, each explained once it is marked; nothing when they cancel. */
  async choose<T>({ options, chosen, ...texts }: Choice<T>): Promise<T | undefined> {
    const explain = (message = '') => (document.querySelector('ion-alert')!.message = message);
    const { data, role } = await this.showAlert(texts, {
      cancel: text('Abbrechen'),
      inputs: options.map(({ value, label, explanation }, at) => ({
        type: 'radio',
        label,
        value: at,
        checked: value === chosen,
        handler: () => explain(explanation),
      })),
      accept: (at?: number) => {
        if (at === undefined) explain(this.translator.translate(text('Bitte treffen Sie eine Auswahl.')));
        return at !== undefined;
      },
    });
    return role === 'confirm' ? options[data!.values!].value : undefined;
  }

  private showAlert(
    { title, subtitle, message = '', confirm }: AlertTexts,
    {
      cancel,
      isDue,
      accept,
      ...options
    }: AlertOptions & {
      readonly cancel?: string;
      readonly isDue?: boolean;
      /** With false the alert stays open. */
      readonly accept?: AlertButton['handler'];
    },
  ) {
    const create = async () => {
      const { AlertController } = await import('@ionic/angular/alert-controller');
      const alert = await this.injector.get(AlertController).create({
        header: this.translator.translate(title),
        subHeader: subtitle,
        message: this.translator.translate(message),
        cssClass: this.theme,
        // No tap has asked for a due one, and the next tap beside it can be meant for the page.
        backdropDismiss: !isDue,
        buttons: [
          ...(cancel ? [{ text: this.translator.translate(cancel), role: 'cancel' }] : []),
          { text: this.translator.translate(confirm), role: 'confirm', handler: accept },
        ],
        ...options,
      });
      // The message of a choice changes with what is marked.
      if (options.inputs) alert.querySelector('.alert-message')!.ariaLive = 'polite';
      return alert;
    };
    return this.open<{ values?: number }>(isDue ? create : title, create, isDue);
  }

  /** Shows that the app is busy until the work has ended, well or not, and doesn't hold it up. */
  async whileLoading<T>(work: () => Promise<T>, isHeld = false): Promise<T> {
    const { hide, leave } = this.showLoading({ isHeld });
    try {
      return await work();
    } finally {
      await hide();
      leave();
    }
  }

  /**
   * Sends what completes an earlier request, which can't be sent again: the user may repeat it until it succeeds.
   * Nothing comes of it when they give up. The first attempt is under way already, or has ended.
   */
  async complete<T>(
    send: () => Promise<T>,
    { title, explain }: { readonly title: string; readonly explain: (error: unknown) => string },
    attempt: Promise<T>,
  ): Promise<T | undefined> {
    for (;;) {
      try {
        return await attempt;
      } catch (error) {
        if (isSignedOut(error)) return undefined;
        const message = explain(error);
        if (!(await this.ask({ title, message, confirm: text('Erneut versuchen') }, true))) return undefined;
        attempt = this.whileLoading(send, true);
      }
    }
  }

  /**
   * The user waits until `hide`, and longer if the overlay's code can't be loaded. A page or layer that opens before
   * `leave` takes the place of the wait in the browser's history. The way back gives the wait up, unless it `isHeld`.
   */
  showLoading({ message = text('Bitte warten...'), isHeld = false } = {}) {
    let isOver = false;
    let shown: Promise<HTMLIonLoadingElement> | undefined;
    const show = async () => {
      const { LoadingController } = await import('@ionic/angular/loading-controller');
      const loading = await this.injector.get(LoadingController).create({
        message: this.translator.translate(message),
        cssClass: this.theme,
      });
      if (isOver) loading.remove();
      else shown = loading.present().then(() => loading);
    };
    show().catch(console.error);
    const hide = async () => {
      isOver = true;
      await (await shown)?.dismiss();
    };
    const wait = {};
    this.place.cover({ element: wait, close: hide, wait: isHeld ? 'held' : 'free' });
    return { hide, leave: () => this.place.uncover(wait) };
  }

  private get theme(): string {
    return this.clientResource.getCssTheme() ?? '';
  }
}
