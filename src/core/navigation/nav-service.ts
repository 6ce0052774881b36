import {
  afterNextRender,
  ApplicationRef,
  computed,
  DestroyRef,
  inject,
  Injectable,
  InjectionToken,
  linkedSignal,
  signal,
  type Type,
} from '@angular/core';
import { IonModalToken } from '@ionic/angular/ion-modal-token';
import { Subject } from 'rxjs';
import { UserResource } from '../session/user-resource';
import { MISSING_PAGE, type Page, PAGE_TABLE, type Parameters, type ParametersAnd } from './page-table';

/** A page on a stack. */
export interface ShownPage {
  readonly page: Page;
  readonly parameters: Parameters;
  /** By this the browser's history knows it again. */
  readonly key: number;
  /** The app has chosen to begin with it: a reload may begin with another. */
  readonly isStart?: boolean;
}

/** A page that may be on the stack already, as its key says. */
export type WantedPage = Omit<ShownPage, 'key'> & Partial<ShownPage>;

/** What a browser's history holds below the pages. */
export interface Past {
  /** How many steps: pages that the user has left for these. */
  readonly below: number;
  /** Changes when the app begins anew: no way leads back into an earlier visit. */
  readonly visit: number;
}

interface Stack extends Past {
  /** From the bottom up. */
  readonly pages: readonly ShownPage[];
}

/** What is drawn for a page. */
interface View {
  readonly component: Type<unknown>;
  readonly inputs: Parameters;
}

/** The page in which a component stands. */
export const OWN_PAGE = new InjectionToken<ShownPage>('own page');

/**
 * A stack of pages, which `PageStack` draws. Injected into a page it is the stack that the page stands in: the app's
 * main stack, or that of a modal. Pages name each other and never import each other.
 */
@Injectable({ providedIn: 'root' })
export class NavService {
  private readonly table = inject(PAGE_TABLE);
  private readonly missingPage = inject(MISSING_PAGE, { optional: true });
  private readonly userResource = inject(UserResource);
  private readonly modal = inject(IonModalToken, { optional: true });
  private readonly appInjector = inject(ApplicationRef).injector;

  /** The app's main stack, beside the side menu. */
  readonly main: NavService = this.modal ? this.appInjector.get(NavService) : this;
  /** On the main stack: those of the modals. */
  readonly inModals = new WeakMap<object, NavService>();

  private readonly shown = signal<Stack>({ pages: [], below: 0, visit: Math.random() });
  private readonly wanted = signal(this.shown());
  private readonly views = new WeakMap<ShownPage, View>();

  /** What has been asked for last: the scripts of pages may still be to come. A new one with each change of pages. */
  readonly stack = this.wanted.asReadonly();
  /** What is drawn, from the bottom up. */
  readonly pages = computed(() => this.shown().pages);
  readonly current = computed(() => this.pages().at(-1));
  /** What the header of that page says. */
  readonly title = linkedSignal({ source: this.current, computation: () => '' });
  /** Keys of the pages that others have replaced: no way leads to them. */
  readonly replaced = new Set<number>();
  /** On the main stack: fires when the user moves on to another page, there or within a modal. */
  readonly movedOn = new Subject<void>();

  constructor() {
    if (!this.modal) return;
    this.main.inModals.set(this.modal, this);
    inject(DestroyRef).onDestroy(() => this.shown.update((stack) => ({ ...stack, pages: [] })));
  }

  /** Puts a page on top. */
  push<P extends Page>(page: P, ...[parameters]: ParametersAnd<P>): Promise<void> {
    return this.setPages([...this.pages(), { page, parameters: parameters ?? {} }]);
  }

  /** The same in place of others, wherever they lie: no way leads to them any more. */
  replace<P extends Page>(
    others: readonly Page[],
    page: P,
    ...[parameters]: ParametersAnd<P>
  ): Promise<void> {
    const kept = this.pages().filter((each) => !others.includes(each.page));
    return this.replaceBy([...kept, { page, parameters: parameters ?? {} }]);
  }

  /** Makes a page the only one, in the place of those that show. */
  setRoot<P extends Page>(page: P, ...[parameters]: ParametersAnd<P>): Promise<void> {
    return this.replaceBy([{ page, parameters: parameters ?? {} }]);
  }

  /** Begins anew with these pages, made anew as well: no way leads back from there. */
  begin(pages: readonly WantedPage[]): Promise<void> {
    const visit = Math.random();
    return this.open({ below: 0, visit, pages: pages.map((page) => ({ ...page, key: Math.random() })) });
  }

  /** Makes the pages anew that have lacked a login. */
  reopen(): Promise<void> {
    const pages = this.pages().map((shown) => (this.table[shown.page].needsLogin ? { ...shown } : shown));
    return this.open({ ...this.shown(), pages });
  }

  /** Shows these pages. Those that are there already stay as they are. */
  setPages(pages: readonly WantedPage[], past: Past = this.shown()): Promise<void> {
    const find = (wanted: WantedPage) => this.pages().find(({ key }) => key === wanted.key);
    return this.open({
      ...past,
      pages: pages.map((wanted) => find(wanted) ?? { key: Math.random(), ...wanted }),
    });
  }

  private async open(stack: Stack): Promise<void> {
    this.wanted.set(stack);
    await Promise.all(stack.pages.map((page) => this.load(page)));
    // Scripts that have just come, drawing and layout each take their own task, so that a finger can move between them.
    await new Promise((done) => setTimeout(done));
    // Nothing comes of pages that the user has given up or left for others meanwhile.
    if (stack === this.wanted()) await this.show(stack);
  }

  private replaceBy(pages: readonly WantedPage[]): Promise<void> {
    for (const { key } of this.pages()) if (!pages.some((page) => page.key === key)) this.replaced.add(key);
    return this.setPages(pages);
  }

  /** Whether this is the page at the bottom, opened with these parameters. */
  beginsWith(page: Page | undefined, parameters: Parameters = {}): boolean {
    const first = this.pages().at(0);
    return (
      !!first &&
      first.page === page &&
      Object.entries(parameters).every(([name, value]) => first.parameters[name] === value)
    );
  }

  canGoBack(): boolean {
    return this.pages().length > 1;
  }

  pop(): Promise<void> {
    return this.goBackTo(this.pages().length - 1);
  }

  /** Goes back to the first page, which is shown again as it was left. */
  popToRoot(): Promise<void> {
    return this.goBackTo(1);
  }

  private async goBackTo(depth: number): Promise<void> {
    this.giveUp();
    if (this.canGoBack()) await this.show({ ...this.shown(), pages: this.pages().slice(0, depth) });
  }

  /** Does without pages that are still to come. False where there are none. */
  giveUp(): boolean {
    const isWaiting = this.pages().length > 0 && this.wanted() !== this.shown();
    if (isWaiting) this.wanted.set(this.shown());
    return isWaiting;
  }

  /** Leaves the place in which the stack stands: a modal closes and hands the result to its opener. */
  async close(result?: unknown): Promise<void> {
    if (this.modal) await this.modal.dismiss(result);
    else await this.pop();
  }

  /** What to draw for a page that has been loaded. */
  viewOf(page: ShownPage): View {
    return this.views.get(page)!;
  }

  /** Resolves when it is drawn. */
  private async show(stack: Stack): Promise<void> {
    const before = this.current();
    this.wanted.set(stack);
    this.shown.set(stack);
    if (before && before !== this.current()) this.main.movedOn.next();
    await new Promise<void>((done) => afterNextRender(done, { injector: this.appInjector }));
  }

  private async load(shown: ShownPage): Promise<void> {
    if (this.views.has(shown)) return;
    const { page, parameters } = shown;
    const { needsLogin, leadsVisitors } = this.table[page];
    const lacksLogin = needsLogin && !leadsVisitors && !this.userResource.isAuthenticated;
    const { load } = this.table[lacksLogin ? 'sign-in-required' : page];
    const { default: component } = await load().catch((error: unknown) => {
      if (!this.missingPage) throw error;
      console.error(error);
      return { default: this.missingPage };
    });
    const standsIn = lacksLogin || component === this.missingPage;
    this.views.set(shown, { component, inputs: standsIn ? { page, parameters } : parameters });
  }
}

/** For a page that hands a result to its opener: `readonly close = closeWith<Result>()`. */
export function closeWith<Result>(): (result?: Result) => Promise<void> {
  const nav = inject(NavService);
  return (result) => nav.close(result);
}
