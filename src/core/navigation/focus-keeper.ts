import { afterEveryRender, Injectable } from '@angular/core';

/** What Ionic lays over the pages, besides menus. Toasts come by themselves and are in nobody's way. */
export const overlays = ['ActionSheet', 'Alert', 'Loading', 'Modal', 'Popover'];

/** Also a heading can have the focus; Tab passes over it. */
function focus(element: Element, options?: FocusOptions): void {
  const target = element as HTMLElement;
  if (target.tabIndex < 0) target.tabIndex = -1;
  target.focus(options);
}

/** Where Tab stops, in its order, also within Ionic's elements. */
function stopsIn(root: Element): HTMLElement[] {
  const element = root as HTMLElement;
  if (element.inert || element.ariaHidden === 'true') return [];
  const inner =
    element instanceof HTMLSlotElement
      ? element.assignedElements({ flatten: true })
      : [...(element.shadowRoot ?? element).children];
  const isStop =
    element.tabIndex >= 0 &&
    !element.matches(':disabled') &&
    element.checkVisibility({ visibilityProperty: true });
  return [...(isStop ? [element] : []), ...inner.flatMap(stopsIn)];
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
  /** Stand before and behind the app while something is open: where Tab leaves it, it comes back at the other end. */
  private readonly edges = [-1, 0].map((entry) => {
    const edge = document.createElement('div');
    Object.assign(edge, { hidden: true, tabIndex: 0, ariaHidden: 'true' });
    edge.addEventListener('focus', () => {
      edge.blur();
      stopsIn(document.querySelector('ion-app')!).at(entry)?.focus();
    });
    return edge;
  });

  constructor() {
    const [before, behind] = this.edges;
    document.body.prepend(before);
    document.body.append(behind);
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
    // What had the focus can disappear: a button to try again, for instance, once the data have come.
    afterEveryRender(() => {
      // A menu can get its entries when it is open already.
      if (document.activeElement?.matches('ion-menu')) this.enterMenu(document.activeElement);
      if (this.lastUsed?.isConnected === false && document.activeElement === document.body) this.enter();
    });
    document.addEventListener('ionWillOpen', ({ target }) => this.cover(target as Element));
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
    const page = this.topPage();
    // Before the first tap or key the browser itself begins at the top.
    if (!page || !this.lastUsed || page.contains(document.activeElement)) return;
    this.lastUsedOn.get(page)?.focus();
    if (!page.contains(document.activeElement)) this.focusHeading(page);
  }

  /** The pages of one form have the same title: each is known by the heading of its step. */
  focusHeading(page = this.topPage()): void {
    if (!page) return;
    const heading = page.querySelector('.step :is(h2, legend)') ?? page.querySelector('h1') ?? page;
    // While a page slides in, its heading stands beside the screen: the browser would scroll the stack there.
    focus(heading, { preventScroll: page.matches('.enters') });
  }

  private topPage(): Element | undefined {
    return [...document.querySelectorAll('page-stack > .ion-page:not(.ion-page-hidden, .leaves)')].at(-1);
  }

  private enterMenu(menu: Element): void {
    const start = menu.querySelector('h2, button');
    // Ionic makes the menu itself a stop for Tab. That is of use only as long as it is empty.
    if (start) menu.removeAttribute('tabindex');
    focus(start ?? menu);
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
    const top = [...this.openers.keys()].at(-1);
    for (const edge of this.edges) edge.hidden = !top;
    const inUse = [top, ...document.querySelectorAll('ion-toast')];
    for (const part of document.querySelectorAll<HTMLElement>('ion-app > *, ion-split-pane > *')) {
      part.inert = !!top && !inUse.some((layer) => layer && part.contains(layer));
      // Ionic forgets this when two overlays close at once.
      if (!part.inert) part.ariaHidden = null;
    }
  }
}
