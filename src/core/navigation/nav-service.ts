import { ApplicationRef, computed, inject, Injectable, signal } from '@angular/core';
import { IonModalToken } from '@ionic/angular/ion-modal-token';
import { Subject } from 'rxjs';
import { UserResource } from '../session/user-resource';
import { FocusKeeper } from './focus-keeper';
import { MISSING_PAGE, type Page, PAGE_TABLE, type Parameters, type ParametersAnd } from './page-table';

/** A page on a stack. */
export interface ShownPage {
  readonly page: Page;
  readonly parameters: Parameters;
}

/**
 * A stack of pages. Injected into a page it is the stack that the page stands in: the app's main stack, or that of
 * a modal. Pages name each other and never import each other.
 */
@Injectable({ providedIn: 'root' })
export class NavService {
  private readonly pages = inject(PAGE_TABLE);
  private readonly missingPage = inject(MISSING_PAGE, { optional: true });
  private readonly userResource = inject(UserResource);
  private readonly focusKeeper = inject(FocusKeeper);
  private readonly modal = inject(IonModalToken, { optional: true });

  /** The app's main stack, beside the side menu. */
  readonly main: NavService = this.modal ? inject(ApplicationRef).injector.get(NavService) : this;
  /** On the main stack: those of the modals. */
  readonly inModals = new WeakMap<Element, NavService>();

  private readonly element = Promise.withResolvers<HTMLIonNavElement>();
  private readonly views = signal<readonly ShownPage[]>([]);
  private isPushing = false;
  /** Counts what the user has asked for: when a page's script arrives, they may want another page or have gone back. */
  private requests = 0;
  /** Whoever waits for a change of pages also waits until everybody has heard of it. */
  private announced = Promise.resolve();

  /** From the bottom up. They are as they will be from the moment at which a change begins. */
  readonly shownPages = this.views.asReadonly();
  /** The page on top. */
  readonly current = computed(() => this.views().at(-1));
  /** The page at the bottom. */
  readonly first = computed(() => this.views().at(0));
  /** How many pages lie on the stack. */
  readonly depth = computed(() => this.views().length);
  /** The element of the page that shows, or is about to. A modal over it changes nothing. */
  readonly shownElement = signal<Element | undefined>(undefined);
  /** What the header of that page says. */
  readonly title = signal('');
  /** Fires when another page has come to the top. */
  readonly pageChanged = new Subject<ShownPage>();
  /** On the main stack: fires when the user has moved on to another page, there or within a modal. */
  readonly movedOn = new Subject<void>();
  /** On the main stack: tells what happened before such a move from what happened during it. */
  changesBegun = 0;

  constructor() {
    if (this.modal) this.main.inModals.set(this.modal, this);
  }

  /** Takes over the element that shows the stack. */
  attach(element: HTMLIonNavElement): void {
    let top: unknown;
    const announce = async () => {
      const active = await element.getActive();
      if (active === top) return;
      const isOpening = !top && this !== this.main;
      top = active;
      this.pageChanged.next(this.current()!);
      if (!isOpening) this.main.movedOn.next();
      this.focusKeeper.enter();
    };
    element.addEventListener('ionNavWillChange', () => this.main.changesBegun++);
    element.addEventListener('ionNavDidChange', () => (this.announced = announce()));
    const show = ({ target }: Event) => {
      this.title.set('');
      this.shownElement.set(target as Element);
    };
    element.addEventListener('ionViewWillEnter', show, { capture: true });
    this.element.resolve(element);
  }

  /** Puts a page on top. */
  push<P extends Page>(page: P, ...[parameters]: ParametersAnd<P>): Promise<void> {
    return this.putOnTop({ page, parameters: parameters ?? {} });
  }

  /** The same in place of others, wherever they lie: no way back leads to them. */
  replace<P extends Page>(
    others: readonly Page[],
    page: P,
    ...[parameters]: ParametersAnd<P>
  ): Promise<void> {
    return this.putOnTop({ page, parameters: parameters ?? {} }, others);
  }

  private async putOnTop(shown: ShownPage, others: readonly Page[] = []): Promise<void> {
    // While the pages change, a second tap still meets the one that leaves.
    if (this.isPushing) return;
    const arrived = await this.load([shown]);
    if (!arrived) return;
    const [element, { component, componentProps }] = arrived;
    const before = this.views();
    this.views.set([...before.filter(({ page }) => !others.includes(page)), shown]);
    this.isPushing = true;
    try {
      await element.push(component, componentProps);
      for (const [at, { page }] of [...before.entries()].toReversed())
        if (others.includes(page)) await this.removeHidden(element, at);
      await this.announced;
    } finally {
      this.isPushing = false;
    }
  }

  /** Makes a page the only one. */
  setRoot<P extends Page>(page: P, ...[parameters]: ParametersAnd<P>): Promise<void> {
    return this.setPages([{ page, parameters: parameters ?? {} }]);
  }

  /** Replaces the whole stack; pages below the top are made when the way back reaches them. */
  async setPages(pages: readonly ShownPage[]): Promise<void> {
    const arrived = await this.load(pages);
    if (!arrived) return;
    const [element, ...views] = arrived;
    this.views.set(pages);
    await element.setPages(views);
    await this.announced;
  }

  /** Opens the same pages anew. */
  reopen(): Promise<void> {
    return this.setPages(this.views());
  }

  /** Tells later whether nobody has asked for another page since, not even for one whose script is still to come. */
  watch(): () => boolean {
    const { requests } = this;
    return () => requests === this.requests;
  }

  canGoBack(): boolean {
    return this.depth() > 1;
  }

  pop(): Promise<void> {
    return this.goBackTo(this.depth() - 1);
  }

  /** Goes back to the first page, which is shown again as it was left. */
  popToRoot(): Promise<void> {
    return this.goBackTo(1);
  }

  private async goBackTo(depth: number): Promise<void> {
    this.requests++;
    if (!this.canGoBack()) return;
    const count = this.depth() - depth;
    this.views.update((views) => views.slice(0, depth));
    const element = await this.element.promise;
    await element.removeIndex(depth, count);
    await this.announced;
  }

  /** Leaves the place in which the stack stands: a modal closes and hands the result to its opener. */
  async close(result?: unknown): Promise<void> {
    if (this.modal) await this.modal.dismiss(result);
    else await this.pop();
  }

  /** Loads the scripts of pages. Only the last request counts: nothing comes of one that the user has left behind. */
  private async load(pages: readonly ShownPage[]) {
    const request = ++this.requests;
    const arrived = await Promise.all([this.element.promise, ...pages.map((shown) => this.view(shown))]);
    return request === this.requests ? arrived : undefined;
  }

  private async removeHidden(element: HTMLIonNavElement, at: number): Promise<void> {
    await element.removeIndex(at, 1);
    // Ionic makes the page below, if it was never shown, and leaves it unseen but in the way of fingers.
    const active = await element.getActive();
    for (const { classList } of [...element.children].filter((child) => child !== active?.element))
      classList.add('ion-page-hidden');
  }

  private async view({ page, parameters }: ShownPage) {
    const lacksLogin = this.pages[page].needsLogin && !this.userResource.isAuthenticated;
    const { load } = this.pages[lacksLogin ? 'sign-in-required' : page];
    const { default: component } = await load().catch((error: unknown) => {
      if (!this.missingPage) throw error;
      console.error(error);
      return { default: this.missingPage };
    });
    const standsIn = lacksLogin || component === this.missingPage;
    return { component, componentProps: standsIn ? { page, parameters } : parameters };
  }
}

/** For a page that hands a result to its opener: `readonly close = closeWith<Result>()`. */
export function closeWith<Result>(): (result?: Result) => Promise<void> {
  const nav = inject(NavService);
  return (result) => nav.close(result);
}
