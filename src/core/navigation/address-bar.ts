import { effect, inject, Injectable, untracked } from '@angular/core';
import { Subject } from 'rxjs';
import { ClientResource } from '../editions/client-resource';
import { PlatformService } from '../platform/platform-service';
import { findLink, findResetLink, type LinkedPage, linkTo } from './links';
import { NavService, type Past, type ShownPage, type WantedPage } from './nav-service';
import { PAGE_TABLE } from './page-table';
import { UserPlace } from './user-place';

/** What the app keeps with an entry of the history. Entries of a pasted link have none. */
interface Mark extends Partial<Past> {
  /** How many steps lead back from here to the entry that the app has started with. */
  readonly step: number;
  /** The pages that a reload opens, from the bottom up: none for the start page. Without them the URL speaks. */
  readonly pages?: readonly ShownPage[];
  /** Keys of pages to which no way leads any more. */
  readonly replaced?: readonly number[];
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
  private isLeaving = false;

  /** That of the entry that shows, or will as soon as the browser has followed the app there. */
  private step: number;
  private isMoving = false;
  /** That of the newest entry which this run has added. */
  private newest: number;
  /** The visit to which entries without one belong: the release before has written them. */
  private readonly firstVisit: number;

  /** Fires when the user goes to an entry with other pages, or pastes a link into the address bar. */
  readonly linkOpened = new Subject<void>();

  constructor() {
    if (!history.state) this.mark({ step: 0 });
    this.step = this.newest = this.entry.step;
    this.firstVisit = this.entry.visit ?? this.nav.stack().visit;
    for (const key of this.entry.replaced ?? []) this.nav.replaced.add(key);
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
  linkedPages(): readonly WantedPage[] {
    const { pages } = this.entry;
    if (pages) return pages.filter(({ key }) => !this.nav.replaced.has(key));
    const link = this.linkedPage();
    const below = (link && this.pages[link.page].below) ?? [];
    return [...below.map((page) => ({ page, parameters: {} })), ...(link ? [link] : [])];
  }

  /** Opens the pages of the entry that shows. What a link has below it, and shows already, stays. */
  open(pages: readonly WantedPage[]): Promise<void> {
    const shown = this.nav.pages();
    const isLink = !this.entry.pages;
    const isBelow = shown.every(({ page }, at) => at < pages.length - 1 && page === pages[at].page);
    if (shown.length && isLink && isBelow) return this.nav.setPages([...shown, ...pages.slice(shown.length)]);
    return this.nav.setPages(pages, this.past);
  }

  /** What lies below the pages of the entry that shows. */
  private get past(): Past {
    const { below = 0, visit = this.firstVisit } = this.entry;
    return { below, visit };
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

  /** The step at which the user is. */
  private get placeStep(): number {
    return this.followsPlace ? this.nav.stack().below + this.place.steps().length - 1 : 0;
  }

  /** The user, or the app itself, has gone to another entry. */
  private follow(): void {
    const { isMoving } = this;
    this.isMoving = false;
    const isLink = !history.state;
    if (isLink) {
      this.newest = this.step + 1;
      this.mark({ step: this.newest, below: this.newest, visit: this.nav.stack().visit });
    }
    const isForward = this.entry.step > this.step;
    this.step = this.entry.step;
    if (isMoving && !isLink) return this.keepInStep();
    if (this.place.isHeld()) return this.moveTo(this.placeStep);
    if (isLink) return this.followLink();
    // Of another part of the app that is still to come, the way back leads to the pages that show.
    if (this.step < this.nav.stack().below) this.nav.giveUp();
    const isAmongThese = this.step >= this.nav.stack().below;
    for (let steps = this.placeStep - this.step; isAmongThese && steps > 0; steps--) this.place.goBack();
    if (this.hasOtherPages()) this.openLink();
    // What lay over the pages there is gone for good.
    else if (isForward && this.placeStep < this.step && this.step < this.newest) history.forward();
    else this.keepInStep();
  }

  private followLink(): void {
    this.link = location.hash;
    if (this.linkedPage() && !this.keepsUrl) this.openLink();
    else this.keepInStep();
  }

  private openLink(): void {
    this.linkOpened.next();
    // It was about the pages that these replace.
    this.place.leaveLayers();
  }

  /** Whether the entry belongs to pages that do not show. */
  private hasOtherPages(): boolean {
    const { below, visit } = this.past;
    const shown = this.nav.stack();
    if (!this.entry.pages || visit !== shown.visit) return false;
    const isThere = ({ key }: WantedPage) => shown.pages.some((page) => page.key === key);
    return below !== shown.below || !this.linkedPages().every(isThere);
  }

  /** URL and history follow the user's place by themselves; after a link that leads nowhere they are brought back. */
  private keepInStep(): void {
    if (this.isMoving || this.isLeaving || !this.place.steps().length) return;
    const step = this.placeStep;
    if (step < this.step) return this.moveTo(step);
    if (step === this.step || this.step >= this.nav.stack().below) this.write();
    for (; this.step < step; this.write('pushState')) this.newest = ++this.step;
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
    const { step } = this;
    // Before the first page, the URL says which it will be.
    if (this.keepsUrl || !this.nav.current()) return this.mark({ ...this.entry, step }, this.link, how);
    const { below, visit } = this.nav.stack();
    const pages = this.pagesAt(step);
    const top = pages.at(-1);
    // The reset link is read as it was sent and must survive a reload to the letter.
    const isReset = top?.page === 'user-reset-password';
    const url = isReset ? location.hash : top ? linkTo(this.pages[top.page].segment, top.parameters) : '';
    this.mark({ step, below, visit, pages, replaced: [...this.nav.replaced] }, url, how);
  }

  /** Those of the pages that a reload at this step opens. */
  private pagesAt(step: number): readonly ShownPage[] {
    const { pages, below } = this.nav.stack();
    const steps = this.place.steps().slice(0, this.followsPlace ? step - below + 1 : undefined);
    const shown = pages.filter((page) => steps.includes(page));
    if (shown.length === 1 && shown[0].isStart) return [];
    return shown.flatMap((page, at) => this.toLinked(page, !at) ?? []);
  }

  /** The page as a reload can open it: with plain parameters, and only if it needs no others to be the same. */
  private toLinked({ parameters, ...shown }: ShownPage, isFirst: boolean): ShownPage | undefined {
    const { segment } = this.pages[shown.page];
    const all = Object.entries(parameters);
    const plain = all.filter(([, value]) => isPlain(value));
    // What a URL names can be loaded; such a page is given more only to show sooner.
    const isWhole = plain.length === all.length || segment?.includes(':');
    // The menu leads to some pages that have no link.
    const hasPlace = segment || (isFirst && !all.length);
    return hasPlace && isWhole ? { ...shown, parameters: Object.fromEntries(plain) } : undefined;
  }

  private mark(
    mark: Mark,
    fragment = location.hash,
    how: 'pushState' | 'replaceState' = 'replaceState',
  ): void {
    history[how](mark, '', `${location.pathname}${location.search}${fragment}`);
  }
}
