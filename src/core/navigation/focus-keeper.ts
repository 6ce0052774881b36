import { afterEveryRender, Injectable } from '@angular/core';

/** What lies over the pages, besides menus and toasts. */
const overlays = ['ActionSheet', 'Alert', 'Loading', 'Modal', 'Popover'];
/** Ionic keeps the focus in a modal only until it holds a second page, and at the end of a menu. */
const shielded = 'ion-modal, ion-menu';

/** Also a heading can have the focus; Tab passes over it. */
function focus(element: Element): void {
  const target = element as HTMLElement;
  if (target.tabIndex < 0) target.tabIndex = -1;
  target.focus();
}

/**
 * Keeps keyboard and screen reader with the user: on the heading of a new page, on what was left when something closes,
 * and never behind what is open.
 */
@Injectable({ providedIn: 'root' })
export class FocusKeeper {
  /** The control that was used last: anywhere, and on each page. */
  private lastUsed: HTMLElement | undefined;
  private readonly lastUsedOn = new WeakMap<EventTarget, HTMLElement>();
  /** What lies over the pages, from the bottom up, and what has opened it. */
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
      // A menu can get its entries when it is open already.
      if (document.activeElement?.matches('ion-menu')) this.enterMenu(document.activeElement);
      if (this.lastUsed?.isConnected === false && document.activeElement === document.body) this.enter();
    });
    document.addEventListener('ionWillOpen', ({ target }) => {
      this.cover(target as Element);
      // Ionic makes the menu itself a stop for Tab, at which nobody would see the focus.
      (target as HTMLElement).tabIndex = -1;
    });
    document.addEventListener('ionDidOpen', ({ target }) => this.enterMenu(target as Element));
    // A menu still holds the focus while it tells that it has closed.
    document.addEventListener('ionDidClose', ({ target }) =>
      queueMicrotask(() => this.uncover(target as Element)),
    );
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

  private enterMenu(menu: Element): void {
    focus(menu.querySelector('h2, button') ?? menu);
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

  private shield(): void {
    const layers = [...this.openers.keys()];
    const top = layers.findLastIndex((layer) => layer.matches(shielded));
    const inUse = [...layers.slice(top), ...document.querySelectorAll('ion-toast')];
    for (const part of document.querySelectorAll<HTMLElement>('ion-app > *, ion-split-pane > *'))
      part.inert = top >= 0 && !inUse.some((layer) => part.contains(layer));
  }
}
