import { afterEveryRender, Injectable } from '@angular/core';

/** What lies over the pages, besides toasts. */
const overlays = ['ActionSheet', 'Alert', 'Loading', 'Modal', 'Popover'];

/** Also a heading can have the focus; Tab passes over it. */
function focus(element: Element): void {
  const target = element as HTMLElement;
  if (target.tabIndex < 0) target.tabIndex = -1;
  target.focus();
}

/**
 * Keeps keyboard and screen reader with the user: on the heading of a new page, on what was left when something closes,
 * and never behind a modal.
 */
@Injectable({ providedIn: 'root' })
export class FocusKeeper {
  /** The control that was used last: anywhere, and on each page. */
  private lastUsed: HTMLElement | undefined;
  private readonly lastUsedOn = new WeakMap<EventTarget, HTMLElement>();
  /** The overlays on screen, and what has opened each. */
  private readonly openers = new Map<Element, HTMLElement | undefined>();

  constructor() {
    // On an iPhone a tap does not focus a button.
    for (const type of ['focusin', 'click'])
      document.addEventListener(type, (event) => this.remember(event), { capture: true });
    for (const kind of overlays) {
      document.addEventListener(`ion${kind}WillPresent`, ({ target }) => this.cover(target as Element));
      document.addEventListener(`ion${kind}DidDismiss`, ({ target }) => this.uncover(target as Element));
    }
    document.addEventListener('ionModalDidPresent', () => this.enter());
    document.addEventListener('ionToastDidDismiss', ({ target }) => {
      if ((target as Element).contains(document.activeElement)) this.enter();
    });
    // Such as a button to try again, which gives way to what it has loaded.
    afterEveryRender(() => {
      if (this.lastUsed?.isConnected === false && document.activeElement === document.body) this.enter();
    });
    document.addEventListener('ionDidOpen', ({ target }) =>
      focus((target as Element).querySelector('h2, button') ?? (target as Element)),
    );
    // An open menu still holds the focus while it tells that it has closed.
    document.addEventListener('ionDidClose', () => queueMicrotask(() => this.enter()));
  }

  /** Leads to what was used last on the page on top, else to its heading. */
  enter(): void {
    const layer = [...this.openers.keys()].at(-1);
    if (layer && !layer.matches('ion-modal')) return;
    const page = [...document.querySelectorAll('ion-nav > .ion-page:not(.ion-page-hidden)')].at(-1);
    // Before the first tap or key the browser itself begins at the top.
    if (!page || !this.lastUsed || page.contains(document.activeElement)) return;
    this.lastUsedOn.get(page)?.focus();
    if (!page.contains(document.activeElement)) this.focusHeading(page);
  }

  focusHeading(page: Element): void {
    focus(page.querySelector('h1') ?? page);
  }

  private remember(event: Event): void {
    const path = event.composedPath().filter((target) => target instanceof HTMLElement);
    const control = path.find(({ tabIndex }) => tabIndex >= 0);
    if (!control) return;
    this.lastUsed = control;
    const page = path.find(({ classList }) => classList.contains('ion-page'));
    if (page) this.lastUsedOn.set(page, control);
  }

  private cover(overlay: Element): void {
    this.openers.set(overlay, this.lastUsed);
    this.shield();
  }

  private uncover(overlay: Element): void {
    const opener = this.openers.get(overlay);
    this.openers.delete(overlay);
    this.shield();
    opener?.focus();
    const active = document.activeElement;
    if (active === document.body || overlay.contains(active)) this.enter();
  }

  /** Ionic keeps the focus in a modal only until it holds a second page. */
  private shield(): void {
    const layers = [...document.querySelector('ion-app')!.children] as HTMLElement[];
    const top = layers.findLastIndex((layer) => layer.matches('ion-modal') && this.openers.has(layer));
    for (const [at, layer] of layers.entries()) layer.inert = at < top && !layer.matches('ion-toast');
  }
}
