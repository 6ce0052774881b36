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

interface Stack {
  /** From the bottom up. */
  readonly pages: readonly ShownPage[];
  /** How many steps of a browser's history lie below the first of them: pages that the user has left for these. */
  readonly below: number;
}

const emptyStack: Stack = { pages: [], below: 0 };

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
  readonly inModals = new WeakMap<object, NavService>();

  private readonly element = Promise.withResolvers<HTMLIonNavElement>();
  private readonly shown = signal(emptyStack);
  private readonly wanted = signal(emptyStack);
  private isPushing = false;
  /** Whoever waits for a change of pages also waits until everybody has heard of it. */
  private announced = Promise.resolve();

  /** What has been asked for last: the scripts of pages may still be to come. A new one with each change of pages. */
  readonly stack = this.wanted.asReadonly();
  /** The page on top. It and all below are as they will be from the moment at which a change begins. */
  readonly current = computed(() => this.shown().pages.at(-1));
  /** The page at the bottom. */
  readonly first = computed(() => this.shown().pages.at(0));
  /** How many pages lie on the stack. */
  readonly depth = computed(() => this.shown().pages.length);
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

  private async putOnTop(page: ShownPage, others: readonly Page[] = []): Promise<void> {
    // While the pages change, a second tap still meets the one that leaves.
    if (this.isPushing) return;
    const { pages, below } = this.shown();
    const kept = pages.filter((each) => !others.includes(each.page));
    const arrived = await this.load({ pages: [...kept, page], below }, [page]);
    if (!arrived) return;
    const [element, { component, componentProps }] = arrived;
    this.isPushing = true;
    try {
      await element.push(component, componentProps);
      for (const [at, each] of [...pages.entries()].toReversed())
        if (others.includes(each.page)) await this.removeHidden(element, at);
      await this.announced;
    } finally {
      this.isPushing = false;
    }
  }

  /** Makes a page the only one, in the place of those that show. */
  setRoot<P extends Page>(page: P, ...[parameters]: ParametersAnd<P>): Promise<void> {
    return this.setPages([{ page, parameters: parameters ?? {} }]);
  }

  /** The same for whoever goes to another part of the app: a browser's way back leads to the pages that show now. */
  goTo<P extends Page>(page: P, ...[parameters]: ParametersAnd<P>): Promise<void> {
    const { pages, below } = this.shown();
    const isThere = pages.length === 1 && this.beginsWith(page, parameters);
    return this.setPages([{ page, parameters: parameters ?? {} }], isThere ? below : below + pages.length);
  }

  /** Replaces the whole stack; pages below the top are made when the way back reaches them. */
  async setPages(pages: readonly ShownPage[], below = this.shown().below): Promise<void> {
    const arrived = await this.load({ pages, below });
    if (!arrived) return;
    const [element, ...views] = arrived;
    await element.setPages(views);
    await this.announced;
  }

  /** Opens the same pages anew. */
  reopen(): Promise<void> {
    return this.setPages(this.shown().pages);
  }

  /** Whether this is the page at the bottom, opened with these parameters. */
  beginsWith(page: Page | undefined, parameters: Parameters = {}): boolean {
    const first = this.first();
    return (
      !!first &&
      first.page === page &&
      Object.entries(parameters).every(([name, value]) => first.parameters[name] === value)
    );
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
    this.giveUp();
    if (!this.canGoBack()) return;
    const { pages, below } = this.shown();
    this.change({ pages: pages.slice(0, depth), below });
    const element = await this.element.promise;
    await element.removeIndex(depth, pages.length - depth);
    await this.announced;
  }

  /** Does without pages that are still to come. False where there are none. */
  giveUp(): boolean {
    const isWaiting = this.depth() > 0 && this.wanted() !== this.shown();
    if (isWaiting) this.wanted.set(this.shown());
    return isWaiting;
  }

  /** Leaves the place in which the stack stands: a modal closes and hands the result to its opener. */
  async close(result?: unknown): Promise<void> {
    if (this.modal) await this.modal.dismiss(result);
    else await this.pop();
  }

  /** Loads the scripts of new pages. Nothing comes of those that the user has given up or left for others meanwhile. */
  private async load(stack: Stack, added = stack.pages) {
    this.wanted.set(stack);
    const arrived = await Promise.all([this.element.promise, ...added.map((page) => this.view(page))]);
    if (stack !== this.wanted()) return undefined;
    this.change(stack);
    return arrived;
  }

  private change(stack: Stack): void {
    this.wanted.set(stack);
    this.shown.set(stack);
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
