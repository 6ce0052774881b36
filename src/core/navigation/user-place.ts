import { computed, inject, Injectable, signal } from '@angular/core';
import { Subject } from 'rxjs';
import { overlays } from './focus-keeper';
import { NavService } from './nav-service';

type Overlay = HTMLElement & { dismiss(data: unknown, role: string): Promise<boolean> };

/** Something that lies over the pages. */
interface Layer {
  readonly element: Element;
  readonly close: () => unknown;
}

/** An overlay of this class outlasts the way back: it shows that something is being ordered. */
export const staysClass = 'stays';

/** A menu that still opens doesn't listen. */
export async function closeMenu(menu: HTMLIonMenuElement): Promise<void> {
  while (menu.classList.contains('show-menu'))
    if (!(await menu.close())) await new Promise((resolve) => setTimeout(resolve, 20));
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
  /** Replaced with each step back: whoever goes back no longer waits for what was begun before. */
  patience: object = {};

  /** How many steps lead back to the first page with nothing over it. */
  readonly steps = computed(() =>
    this.layers().reduce(
      (sum, { element }) => sum + Math.max(this.pagesIn(element)?.depth() ?? 1, 1),
      Math.max(this.nav.depth() - 1, 0),
    ),
  );
  /** The page or layer on top. The overlay that says that the app is busy doesn't count. */
  readonly top = computed(() => {
    const layer = this.layers().findLast(({ element }) => !element.matches('ion-loading'))?.element;
    return layer ? (this.pagesIn(layer)?.current() ?? layer) : this.nav.current();
  });

  constructor() {
    const on = (type: string, react: (element: Element) => void) =>
      document.addEventListener(type, ({ target }) => react(target as Element));
    for (const kind of overlays) {
      on(`ion${kind}WillPresent`, (element) =>
        this.cover(element, () => (element as Overlay).dismiss(undefined, 'back')),
      );
      on(`ion${kind}WillDismiss`, (element) => this.uncover(element));
    }
    on('ionWillOpen', (menu) => this.cover(menu, () => closeMenu(menu as HTMLIonMenuElement)));
    // After a swipe that the user has broken off, only the second one comes.
    for (const type of ['ionWillClose', 'ionDidClose']) on(type, (menu) => this.uncover(menu));
    this.dropStrayTaps();
    // Captured, as Ionic hears the key only where it finds the focus, and would close a modal with all its pages.
    document.addEventListener('keydown', (event) => this.escape(event), { capture: true });
  }

  /** Something lies over the pages now. */
  cover(element: Element, close: () => unknown): void {
    this.uncover(element);
    this.layers.update((layers) => [...layers, { element, close }]);
    this.covered.next();
  }

  uncover(element: Element): void {
    this.layers.update((layers) => layers.filter((layer) => layer.element !== element));
  }

  /** Takes away what lies on top: a page of a modal, an overlay or menu, a page. False when nothing is left to. */
  goBack(): boolean {
    const top = this.layers().at(-1);
    if (top?.element.classList.contains(staysClass)) return true;
    this.patience = {};
    const pages = top ? this.pagesIn(top.element) : this.nav;
    if (pages?.canGoBack()) {
      void pages.pop();
    } else if (top) {
      this.uncover(top.element);
      top.close();
    } else return false;
    return true;
  }

  /** Begun with a tap, it tells later whether the user is still there and has not gone back, nor given up waiting. */
  watch(): () => boolean {
    const { patience } = this;
    const top = this.top();
    return () => patience === this.patience && top === this.top();
  }

  private escape(event: KeyboardEvent): void {
    if (event.key !== 'Escape' || event.isComposing || !this.layers().length) return;
    event.preventDefault();
    event.stopPropagation();
    this.goBack();
  }

  /** The second tap of a trembling finger is not meant for what the first one has opened or uncovered. */
  private dropStrayTaps(): void {
    const slideOf = ({ target }: Event) => (target as Element).closest('slide-show > *');
    let isThere = () => true;
    let slide: Element | null = null;
    const drop = (event: MouseEvent) => {
      if (event.detail < 2) [isThere, slide] = [this.watch(), slideOf(event)];
      else if (!isThere() || slide !== slideOf(event)) {
        event.preventDefault();
        event.stopImmediatePropagation();
      }
    };
    document.addEventListener('click', drop, { capture: true });
  }

  private pagesIn(layer: Element): NavService | undefined {
    return this.nav.inModals.get(layer);
  }
}
