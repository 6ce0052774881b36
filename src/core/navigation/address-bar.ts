import { effect, inject, Injectable, untracked } from '@angular/core';
import { Subject } from 'rxjs';
import { ClientResource } from '../editions/client-resource';
import { PlatformService } from '../platform/platform-service';
import { UserResource } from '../session/user-resource';
import { findLink, findResetLink, type LinkedPage, linkTo } from './links';
import { NavService, type ShownPage } from './nav-service';
import { PAGE_TABLE } from './page-table';
import { UserPlace } from './user-place';

/** What the app keeps with an entry of the history. Entries of a pasted link have none. */
interface Mark {
  /** How many steps lead back from here to the entry that the app has started with. */
  readonly step: number;
  /** How many of them lead back from the first of the pages. */
  readonly below?: number;
  /** The pages that a reload opens, from the bottom up: none for the start page. Without them the URL speaks. */
  readonly pages?: readonly ShownPage[];
  /** Whose pages they are. */
  readonly user?: number;
}

const isPlain = (value: unknown) => typeof value !== 'function' && (typeof value !== 'object' || !value);

/**
 * Keeps URL and history in step with the user's place: the browser's way back takes away what lies on top, as the
 * device's own does. From there it leads to the pages that the user has left for these, and at last out of the app.
 *
 * Each page and each layer over them has an entry of its own. Chromium's button passes over an entry from which another
 * was added without a tap since the last press, so nothing is added after a step back.
 */
@Injectable({ providedIn: 'root' })
export class AddressBar {
  private readonly nav = inject(NavService);
  private readonly place = inject(UserPlace);
  private readonly pages = inject(PAGE_TABLE);
  private readonly clientResource = inject(ClientResource);
  private readonly platform = inject(PlatformService);

  /** The installed app has the device's button, and in an embedded one the way back belongs to the site around it. */
  private readonly followsPlace = !this.platform.isDevice && !this.platform.isFramed;

  /** A link with which a network app is opened waits in the URL until an edition has been picked. */
  private readonly keepsUrl = !this.clientResource.activeClient;
  private link = location.hash;
  private isStartPage = true;
  /** The page with which the app has started, if no link has asked for it. */
  private start: ShownPage | undefined;
  private isLeaving = false;

  /** That of the entry that shows, or will as soon as the browser has followed the app there. */
  private step: number;
  private isMoving = false;
  /** Nobody gets back to the pages of a user who has signed out. */
  private user: number;

  /** Fires when the user goes to an entry with other pages, or pastes a link into the address bar. */
  readonly linkOpened = new Subject<void>();

  constructor() {
    if (!history.state) this.mark({ step: 0 });
    this.step = this.entry.step;
    this.user = this.entry.user ?? Math.random();
    inject(UserResource).userLogout.subscribe(() => (this.user = Math.random()));
    effect(() => {
      this.place.steps();
      this.nav.stack();
      this.nav.current();
      untracked(() => this.keepInStep());
    });
    // An effect runs a moment later: a quick press of Back would leave the app instead of closing a menu.
    this.place.covered.subscribe(() => this.keepInStep());
    addEventListener('popstate', () => this.follow());
  }

  /** The pages of a reload, or that of the URL over those below it. None where the start page is to show. */
  linkedPages(): readonly ShownPage[] {
    const link = this.linkedPage();
    const pages = this.entry.pages ?? [
      ...(link ? (this.pages[link.page].below ?? []) : []).map((page) => ({ page, parameters: {} })),
      ...(link ? [link] : []),
    ];
    this.isStartPage = !pages.length;
    return pages;
  }

  /** How many steps of the history lie below those pages. */
  get below(): number {
    return this.entry.below ?? 0;
  }

  /** The app is about to start anew; `keepPage` lets it open the same page again. */
  holdForReload(keepPage: boolean): void {
    // The link to the list of editions has done its work with the choice.
    const isWaiting = this.keepsUrl && this.linkedPage()?.page !== 'client-list';
    if (!keepPage && !isWaiting) this.mark({ step: this.entry.step }, '');
    this.isLeaving = true;
  }

  private get entry(): Mark {
    return history.state as Mark;
  }

  private linkedPage(): LinkedPage | undefined {
    return findResetLink(location.hash) ?? findLink(location.hash, this.pages);
  }

  /** The user, or the app itself, has gone to another entry. */
  private follow(): void {
    const { isMoving } = this;
    this.isMoving = false;
    if (!history.state) return this.followLink();
    this.step = this.entry.step;
    if (isMoving) return this.keepInStep();
    for (let steps = this.place.steps() - this.step; steps > 0; steps--) this.place.goBack();
    // What can't be left keeps its entry, too.
    if (this.place.isHeld()) this.moveTo(this.place.steps());
    else if (this.hasOtherPages()) this.linkOpened.next();
    else this.keepInStep();
  }

  private followLink(): void {
    const step = this.step + 1;
    this.step = step;
    this.mark({ step, below: step });
    this.link = location.hash;
    if (this.linkedPage() && !this.keepsUrl) this.linkOpened.next();
    else this.keepInStep();
  }

  /** Whether the entry belongs to pages that do not show. */
  private hasOtherPages(): boolean {
    const { pages, below = 0, user } = this.entry;
    const shown = this.nav.stack();
    if (!pages || user !== this.user) return false;
    return below !== shown.below || JSON.stringify(pages) !== JSON.stringify(this.pagesAt(this.step));
  }

  /** URL and history follow the user's place by themselves; after a link that leads nowhere they are brought back. */
  private keepInStep(): void {
    if (this.isMoving || this.isLeaving || this.place.steps() < 0) return;
    const steps = this.followsPlace ? this.place.steps() : 0;
    if (steps < this.step) return this.moveTo(steps);
    if (steps === this.step || this.step >= this.nav.stack().below) this.write();
    for (; this.step < steps; this.write('pushState')) this.step++;
  }

  private moveTo(step: number): void {
    // Of a long visit the browser has forgotten the first entries: the oldest that is left stands in for them.
    const { navigation } = globalThis as Partial<typeof globalThis>;
    const distance = Math.max(step - this.step, -(navigation?.currentEntry?.index ?? Infinity));
    this.step = step;
    if (!distance) return this.write();
    this.isMoving = true;
    history.go(distance);
  }

  private write(how?: 'pushState'): void {
    const { step, user } = this;
    // Before the first page, the URL says which it will be.
    if (this.keepsUrl || !this.nav.current()) return this.mark({ ...this.entry, step }, this.link, how);
    const pages = this.pagesAt(step);
    const top = pages.at(-1);
    // The reset link is read as it was sent and must survive a reload to the letter.
    const isReset = top?.page === 'user-reset-password';
    const url = isReset ? location.hash : top ? linkTo(this.pages[top.page].segment, top.parameters) : '';
    this.mark({ step, below: this.nav.stack().below, pages, user }, url, how);
  }

  /** Those of the pages that a reload at this step opens. */
  private pagesAt(step: number): readonly ShownPage[] {
    const { pages, below } = this.nav.stack();
    if (this.isStartPage) this.start = pages[0];
    this.isStartPage = false;
    const shown = pages.slice(0, this.followsPlace ? step - below + 1 : undefined);
    if (shown.length === 1 && shown[0] === this.start) return [];
    return shown.flatMap((page, at) => this.toLinked(page, !at) ?? []);
  }

  /** The page as a reload can open it: with plain parameters, and only if it needs no others to be the same. */
  private toLinked({ page, parameters }: ShownPage, isFirst: boolean): ShownPage | undefined {
    const { segment } = this.pages[page];
    const all = Object.entries(parameters);
    const plain = all.filter(([, value]) => isPlain(value));
    // What a URL names can be loaded; such a page is given more only to show sooner.
    const isWhole = plain.length === all.length || segment?.includes(':');
    // The menu leads to some pages that have no link.
    const hasPlace = segment || (isFirst && !all.length);
    return hasPlace && isWhole ? { page, parameters: Object.fromEntries(plain) } : undefined;
  }

  private mark(
    mark: Mark,
    fragment = location.hash,
    how: 'pushState' | 'replaceState' = 'replaceState',
  ): void {
    history[how](mark, '', `${location.pathname}${location.search}${fragment}`);
  }
}
