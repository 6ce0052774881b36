import { effect, inject, Injectable, untracked } from '@angular/core';
import { Subject } from 'rxjs';
import { ClientResource } from '../editions/client-resource';
import { PlatformService } from '../platform/platform-service';
import { findLink, findResetLink, type LinkedPage, linkTo } from './links';
import { NavService, type ShownPage } from './nav-service';
import { PAGE_TABLE } from './page-table';
import { UserPlace } from './user-place';

/** What the app keeps with an entry of the history. Entries of a pasted link have none. */
interface Mark {
  /** How many steps lead back from here to the entry that the app has started with. */
  readonly step: number;
  /** The pages that a reload opens, from the bottom up: none for the start page. Without them the URL speaks. */
  readonly pages?: readonly ShownPage[];
}

const isPlain = (value: unknown) => typeof value !== 'function' && (typeof value !== 'object' || !value);

/**
 * Keeps URL and history in step with the user's place: the browser's way back takes away what lies on top, as the
 * device's own does, and leaves the app from its first page.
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
  private isStartPage = true;
  /** The stack as the app has started, if no link has asked for it. */
  private start: readonly ShownPage[] | undefined;
  private isLeaving = false;

  /** That of the entry that shows, or will as soon as the browser has followed the app there. */
  private step: number;
  private isMoving = false;

  /** Fires when somebody pastes a link into the address bar while the app runs. */
  readonly linkOpened = new Subject<void>();

  constructor() {
    if (!history.state) this.mark({ step: 0 });
    this.step = this.entry.step;
    effect(() => {
      this.nav.shownPages();
      this.place.steps();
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
    if (pages.length) this.isStartPage = false;
    return pages;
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
    this.isMoving = false;
    if (!history.state) {
      this.mark({ step: ++this.step });
      return this.linkOpened.next();
    }
    const stepsBack = this.step - this.entry.step;
    this.step = this.entry.step;
    for (let step = 0; step < stepsBack; step++) this.place.goBack();
    // The overlay of an order can't be taken away, so its entry has to stay, too.
    if (this.place.steps() > this.step) this.moveTo(this.place.steps());
    else this.keepInStep();
  }

  /** URL and history follow the user's place by themselves; after a link that leads nowhere they are brought back. */
  keepInStep(): void {
    if (this.isMoving || this.isLeaving || !this.nav.current()) return;
    const steps = this.followsPlace ? this.place.steps() : 0;
    if (steps < this.step) return this.moveTo(steps);
    if (steps === this.step) this.write();
    for (; this.step < steps; this.write('pushState')) this.step++;
  }

  private moveTo(step: number): void {
    const distance = step - this.step;
    this.step = step;
    this.isMoving = true;
    history.go(distance);
  }

  private write(how?: 'pushState'): void {
    const { step } = this;
    // The reset link is read as it was sent and must survive a reload to the letter.
    if (this.keepsUrl || this.nav.current()?.page === 'user-reset-password')
      return this.mark({ step }, location.hash, how);
    const shown = this.nav.shownPages();
    if (this.isStartPage) this.start = shown;
    this.isStartPage = false;
    const pages = shown.flatMap((page) => this.toLinked(page) ?? []);
    const top = pages.at(-1);
    const url = top ? linkTo(this.pages[top.page].segment, top.parameters) : '';
    this.mark({ step, pages: shown === this.start ? [] : pages }, url, how);
  }

  /** The page as a reload can open it: with plain parameters, and only if it needs no others to be the same. */
  private toLinked({ page, parameters }: ShownPage): ShownPage | undefined {
    const { segment } = this.pages[page];
    const all = Object.entries(parameters);
    const plain = all.filter(([, value]) => isPlain(value));
    // What a URL names can be loaded; such a page is given more only to show sooner.
    const isWhole = plain.length === all.length || segment?.includes(':');
    return segment && isWhole ? { page, parameters: Object.fromEntries(plain) } : undefined;
  }

  private mark(
    mark: Mark,
    fragment = location.hash,
    how: 'pushState' | 'replaceState' = 'replaceState',
  ): void {
    history[how](mark, '', `${location.pathname}${location.search}${fragment}`);
  }
}
