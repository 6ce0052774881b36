import { afterRenderEffect, computed, inject, Injectable, signal } from '@angular/core';
import { Subject } from 'rxjs';
import { overlays } from './focus-keeper';
import { NavService, type ShownPage } from './nav-service';
import type { Page, ParametersAnd } from './page-table';

type Overlay = HTMLElement & { dismiss(data: unknown, role: string): Promise<boolean> };

/** So long after a tap, another at the same spot is its echo: the work of a hasty or trembling finger. */
const echoTime = 600; // ms
/** Nobody sees a page and taps on it sooner. */
const reactionTime = 300; // ms
/** How far the two lie apart: a mouse keeps still. */
const echoDistance = { thumb: 40, mouse: 8 }; // px

/** Something that lies over the pages. */
interface Layer {
  readonly element: object;
  readonly close: () => unknown;
  /** It is a part of this page, and other pages lie over both. */
  readonly page?: ShownPage;
  /** The user waits for what a tap has begun: until they give it up, or `held` until it has ended. */
  readonly wait?: 'free' | 'held';
}

/**
 * Whether somebody is filling in a form that would be lost with the modal's page. The steps of one form keep it for each
 * other, and a sign-in is soon typed again.
 */
export function isFilledIn(modal: Element): boolean {
  const [top, below] = [...modal.querySelectorAll('page-stack > .ion-page:not(.leaves)')].toReversed();
  return (
    !!top?.querySelector("form.ng-dirty:not(:has([autocomplete='current-password']))") &&
    !below?.querySelector('.step')
  );
}

/**
 * Where the user is: the page, and what lies over it. The one way back leads from there, whichever button is pressed,
 * and what a tap has begun goes on only there.
 */
@Injectable({ providedIn: 'root' })
export class UserPlace {
  private readonly nav = inject(NavService);

  /** From the bottom up. */
  private readonly layers = signal<readonly Layer[]>([]);
  /** Fires as soon as something begins to lie over the pages. */
  readonly covered = new Subject<void>();
  /** Replaced when the user gives up waiting for what was begun before. */
  patience: object = {};
  /** Menus that are to close: one that still opens says that it has opened all the same. */
  private readonly closing = new Set<Element>();

  /** What the way back takes away, from the bottom up: each page with what belongs to it, then what lies over them all. */
  readonly steps = computed<readonly (ShownPage | Layer)[]>(() => [
    ...this.stepsOn(this.nav),
    ...this.layers()
      .filter(({ page }) => !page)
      .flatMap((layer) => {
        const pages = this.stepsOn(this.pagesIn(layer));
        return pages.length ? pages : [layer];
      }),
  ]);
  /** The pages or the layer on top. What is a part of a page doesn't count, nor does a wait. */
  private readonly top = computed(() => {
    const layer = this.layers().findLast(({ page, wait }) => !page && !wait);
    return layer ? (this.pagesIn(layer)?.stack() ?? layer.element) : this.nav.stack();
  });
  /** The page or layer that shows there. The script of the page that is wanted may still be to come. */
  private readonly seen = computed(() => {
    const shown = this.nav.current();
    const layer = this.layers().findLast(({ page, wait }) => !wait && (!page || page === shown));
    return layer ? (this.pagesIn(layer)?.current() ?? layer.element) : shown;
  });
  private seenSince = 0;

  constructor() {
    const on = (type: string, react: (element: Element) => void) =>
      document.addEventListener(type, ({ target }) => react(target as Element));
    for (const kind of overlays.filter((kind) => kind !== 'Loading')) {
      on(`ion${kind}WillPresent`, (element) =>
        this.cover({ element, close: () => (element as Overlay).dismiss(undefined, 'back') }),
      );
      on(`ion${kind}WillDismiss`, (element) => this.uncover(element));
    }
    // A swipe that the user breaks off first tells that the menu closes, and then that it has opened, or the reverse.
    for (const type of ['ionWillOpen', 'ionDidOpen']) {
      on(type, (menu) => {
        const close = () => this.closeMenu(menu as HTMLIonMenuElement);
        if (!this.closing.has(menu)) this.cover({ element: menu, close });
      });
    }
    for (const type of ['ionWillClose', 'ionDidClose']) on(type, (menu) => this.uncover(menu));
    afterRenderEffect(() => {
      this.seen();
      this.seenSince = performance.now();
    });
    this.dropEchoes();
    // Captured, as Ionic hears the key only where it finds the focus, and would close a modal with all its pages.
    document.addEventListener('keydown', (event) => this.escape(event), { capture: true });
  }

  /** Something lies over the pages now. */
  cover(layer: Layer): void {
    this.uncover(layer.element);
    this.layers.update((layers) => [...layers, layer]);
    this.covered.next();
  }

  uncover(element: object): void {
    this.layers.update((layers) => layers.filter((layer) => layer.element !== element));
  }

  /** Whoever leaves a menu is back on the page at once. */
  async closeMenu(menu: HTMLIonMenuElement): Promise<void> {
    this.uncover(menu);
    this.closing.add(menu);
    // A menu that still opens doesn't listen.
    while (menu.classList.contains('show-menu'))
      if (!(await menu.close())) await new Promise((resolve) => setTimeout(resolve, 20));
    this.closing.delete(menu);
  }

  /** Takes away what lies on top: a page of a modal, an overlay or menu, a page. False when nothing is left to. */
  goBack(): boolean {
    const top = this.topLayer();
    if (this.isHeld()) return true;
    const pages = top ? this.pagesIn(top) : this.nav;
    if (pages?.giveUp()) return true;
    if (pages?.canGoBack()) {
      void pages.pop();
    } else if (top) {
      this.takeAway(top);
    } else return false;
    return true;
  }

  /** Leads to another part of the app: a browser's way back leads to the pages that show now. */
  goTo<P extends Page>(page: P, ...[parameters]: ParametersAnd<P>): Promise<void> {
    // Others that are still to come don't count.
    this.nav.giveUp();
    const { pages, below, visit } = this.nav.stack();
    const isThere = pages.length === 1 && this.nav.beginsWith(page, parameters);
    const past = { below: isThere ? below : below + this.stepsOn(this.nav).length, visit };
    return this.nav.setPages([{ page, parameters: parameters ?? {} }], past);
  }

  /** Leaves all that lies over the pages, but for an order on its way. */
  leaveLayers(): void {
    for (const layer of this.layers()) if (!layer.page && layer.wait !== 'held') this.takeAway(layer);
  }

  private takeAway({ element, close, wait }: Layer): void {
    if (wait) this.patience = {};
    this.uncover(element);
    close();
  }

  /** Nobody gets away from here before the response is there. */
  isHeld(): boolean {
    return this.topLayer()?.wait === 'held';
  }

  /** Begun with a tap, it tells later whether the user is still there, wants no other page and has not given up waiting. */
  watch(): () => boolean {
    const { patience } = this;
    const top = this.top();
    return () => patience === this.patience && top === this.top();
  }

  private topLayer(): Layer | undefined {
    const top = this.steps().at(-1);
    return this.layers().findLast((layer) => !layer.page || layer === top);
  }

  private stepsOn(nav?: NavService): readonly (ShownPage | Layer)[] {
    const { pages } = nav?.stack() ?? { pages: [] };
    return pages.flatMap((page) => [page, ...this.layers().filter((layer) => layer.page === page)]);
  }

  private escape(event: KeyboardEvent): void {
    const element = this.topLayer()?.element;
    if (event.key !== 'Escape' || event.isComposing || !element) return;
    event.preventDefault();
    event.stopPropagation();
    if (!(element instanceof Element && isFilledIn(element))) this.goBack();
  }

  /** The echo of a tap is not meant for what that has opened or uncovered. Only a pause ends a series of them. */
  private dropEchoes(): void {
    let last = { time: 0, x: Infinity, y: Infinity, target: undefined as unknown };
    const drop = (event: PointerEvent) => {
      // Keys and screen readers tap without a finger.
      if (!event.detail) return;
      const { timeStamp: time, clientX: x, clientY: y } = event;
      const target = (event.target as Element).closest('slide-show > *') ?? this.seen();
      const isEarly = time - last.time < echoTime || time - this.seenSince < reactionTime;
      const distance = echoDistance[event.pointerType === 'mouse' ? 'mouse' : 'thumb'];
      if (isEarly && target !== last.target && Math.hypot(x - last.x, y - last.y) < distance) {
        last.time = time;
        event.preventDefault();
        event.stopImmediatePropagation();
      } else last = { time, x, y, target };
    };
    document.addEventListener('click', drop, { capture: true });
  }

  private pagesIn({ element }: Layer): NavService | undefined {
    return this.nav.inModals.get(element);
  }
}
