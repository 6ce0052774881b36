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

/** Names of the pages that have been opened, by their component. */
const pageNames = new Map<unknown, Page>();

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

  private readonly element = Promise.withResolvers<HTMLIonNavElement>();
  private readonly views = signal<readonly ShownPage[]>([]);
  private pushing = false;
  /** Each page waits for its script: what was requested before the last new stack must not arrive after it. */
  private stacksRequested = 0;
  /** Whoever waits for a change of pages also waits until everybody has heard of it. */
  private announced = Promise.resolve();

  /** The page on top. */
  readonly current = computed(() => this.views().at(-1));
  /** The page at the bottom. */
  readonly first = computed(() => this.views().at(0));
  /** How many pages lie on the stack. It is as it will be from the moment at which a change begins. */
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

  /** Takes over the element that shows the stack. */
  attach(element: HTMLIonNavElement): void {
    let top: unknown;
    const announce = async () => {
      await this.readViews(element);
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

  /** Puts a page on top. A second tap while the first still opens its page does nothing. */
  async push<P extends Page>(page: P, ...[given]: ParametersAnd<P>): Promise<void> {
    const parameters = given ?? {};
    if (this.pushing) return;
    this.pushing = true;
    const stack = this.stacksRequested;
    try {
      const [element, view] = await Promise.all([this.element.promise, this.view({ page, parameters })]);
      if (stack !== this.stacksRequested) return;
      this.views.update((views) => [...views, { page, parameters }]);
      await element.push(view.component, view.componentProps);
      await this.announced;
    } finally {
      this.pushing = false;
    }
  }

  /** Makes a page the only one. */
  setRoot<P extends Page>(page: P, ...[parameters]: ParametersAnd<P>): Promise<void> {
    return this.setPages([{ page, parameters: parameters ?? {} }]);
  }

  /** Replaces the whole stack; pages below the top are made when the way back reaches them. */
  async setPages(pages: readonly ShownPage[]): Promise<void> {
    const stack = ++this.stacksRequested;
    const [element, ...views] = await Promise.all([
      this.element.promise,
      ...pages.map((shown) => this.view(shown)),
    ]);
    if (stack !== this.stacksRequested) return;
    this.views.set(pages);
    await element.setPages(views);
    await this.announced;
  }

  /** Opens the same pages anew. */
  reopen(): Promise<void> {
    return this.setPages(this.views());
  }

  /** Tells later whether the user has stayed on this page, and not asked for another either. */
  watchStay(): () => boolean {
    const stack = this.stacksRequested;
    const page = this.current()?.page;
    return () => stack === this.stacksRequested && page === this.current()?.page;
  }

  canGoBack(): boolean {
    return this.depth() > 1;
  }

  async pop(): Promise<void> {
    const element = await this.element.promise;
    if (!this.canGoBack()) return;
    this.views.update((views) => views.slice(0, -1));
    await element.pop();
    await this.announced;
  }

  /** Goes back to the first page, which is shown again as it was left. */
  async popToRoot(): Promise<void> {
    const element = await this.element.promise;
    if (!this.canGoBack()) return;
    this.views.update((views) => views.slice(0, 1));
    await element.popToRoot();
    await this.announced;
  }

  /** Takes every page of that name off the stack, wherever it lies. */
  async remove(page: Page): Promise<void> {
    const element = await this.element.promise;
    for (const [at, shown] of [...this.views().entries()].toReversed()) {
      if (shown.page === page) await element.removeIndex(at, 1);
    }
    await this.announced;
    // Ionic makes the page below, if it was never shown, and leaves it unseen but in the way of fingers.
    const active = await element.getActive();
    for (const { classList } of [...element.children].filter((child) => child !== active?.element))
      classList.add('ion-page-hidden');
  }

  /** Leaves the place in which the stack stands: a modal closes and hands the result to its opener. */
  async close(result?: unknown): Promise<void> {
    if (this.modal) await this.modal.dismiss(result);
    else await this.pop();
  }

  private async view({ page, parameters }: ShownPage) {
    const lacksLogin = this.pages[page].needsLogin && !this.userResource.isAuthenticated;
    const { load } = this.pages[lacksLogin ? 'sign-in-required' : page];
    const { default: component } = await load().catch((error: unknown) => {
      if (!this.missingPage) throw error;
      console.error(error);
      return { default: this.missingPage };
    });
    if (lacksLogin || component === this.missingPage)
      return { component, componentProps: { page, parameters } };
    pageNames.set(component, page);
    return { component, componentProps: parameters };
  }

  private async readViews(element: HTMLIonNavElement): Promise<void> {
    const views: ShownPage[] = [];
    for (let at = 0; at < (await element.getLength()); at++) {
      const { component, params = {} } = (await element.getByIndex(at)) as {
        component: unknown;
        params?: object;
      };
      const page = pageNames.get(component);
      views.push(page ? { page, parameters: params as Parameters } : (params as ShownPage));
    }
    this.views.set(views);
  }
}

/** For a page that hands a result to its opener: `readonly close = closeWith<Result>()`. */
export function closeWith<Result>(): (result?: Result) => Promise<void> {
  const nav = inject(NavService);
  return (result) => nav.close(result);
}
