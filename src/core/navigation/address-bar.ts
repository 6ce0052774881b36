import { inject, Injectable } from '@angular/core';
import { fromEvent } from 'rxjs';
import { ClientResource } from '../editions/client-resource';
import { findLink, findResetLink, type LinkedPage, linkTo } from './links';
import { NavService, type ShownPage } from './nav-service';
import { PAGE_TABLE } from './page-table';

/** What the history knows of a URL that the app itself has written. */
interface Mark {
  /** The URL shows the page with which the app started; a reload chooses that page anew. */
  readonly isStartPage?: boolean;
  /** Nothing lay below the page. */
  readonly isAlone?: boolean;
  /** The page's parameters that are texts, such as which document it shows: its link need not hold them. */
  readonly texts?: LinkedPage['parameters'];
}

/**
 * Keeps the URL in step with the page on top of the main stack. It changes the current entry of the history and
 * adds none, so the browser's way back leaves the app.
 */
@Injectable({ providedIn: 'root' })
export class AddressBar {
  private readonly nav = inject(NavService);
  private readonly pages = inject(PAGE_TABLE);
  private readonly clientResource = inject(ClientResource);

  /** A link with which a network app is opened waits in the URL until an edition has been picked. */
  private keepsUrl = !this.clientResource.activeClient;
  private isStartPage = true;

  /** Fires when somebody pastes a link into the address bar while the app runs. */
  readonly linkOpened = fromEvent(window, 'hashchange');

  constructor() {
    this.nav.pageChanged.subscribe((shown) => this.write(shown));
  }

  /** The page that the URL names, over those that lie below it. None where the start page is to show. */
  linkedPages(): readonly ShownPage[] {
    const { isStartPage, isAlone, texts } = (history.state ?? {}) as Mark;
    const link = isStartPage && this.isStartPage ? undefined : this.linkedPage();
    if (!link) return [];
    this.isStartPage = false;
    const below = isAlone ? [] : (this.pages[link.page].below ?? []);
    return [
      ...below.map((page) => ({ page, parameters: {} })),
      { page: link.page, parameters: { ...texts, ...link.parameters } },
    ];
  }

  /** The app is about to start anew; `keepPage` lets it open the same page again. */
  holdForReload(keepPage: boolean): void {
    // The link to the list of editions has done its work with the choice.
    const isWaiting = this.keepsUrl && this.linkedPage()?.page !== 'client-list';
    if (!keepPage && !isWaiting) this.replace('', {});
    this.keepsUrl = true;
  }

  private linkedPage(): LinkedPage | undefined {
    return findResetLink(location.hash) ?? findLink(location.hash, this.pages);
  }

  private write({ page, parameters }: ShownPage): void {
    // The reset link is read as it was sent and must survive a reload to the letter.
    if (this.keepsUrl || page === 'user-reset-password') return;
    const link = linkTo(this.pages[page].segment, parameters);
    const texts = Object.entries(parameters).filter(([, value]) => link && typeof value === 'string');
    this.replace(link, {
      isStartPage: this.isStartPage,
      isAlone: !this.nav.canGoBack(),
      texts: Object.fromEntries(texts) as Mark['texts'],
    });
    this.isStartPage = false;
  }

  private replace(fragment: string, mark: Mark): void {
    history.replaceState(mark, '', `${location.pathname}${location.search}${fragment}`);
  }
}
