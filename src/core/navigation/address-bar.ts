import { inject, Injectable } from '@angular/core';
import { fromEvent, map, type Observable } from 'rxjs';
import { ClientResource } from '../editions/client-resource';
import { findLink, type LinkedPage, linkTo } from './links';
import { NavService, type ShownPage } from './nav-service';
import { isOffered, PAGE_TABLE } from './page-table';

/** What the history knows of an address that the app itself has written. */
interface Mark {
  /** The address shows the page with which the app started; a reload chooses that page anew. */
  readonly isStartPage?: boolean;
}

/**
 * Keeps the address in step with the page on top of the main stack. It changes the current entry of the history and
 * adds none, so the browser's way back leaves the app.
 */
@Injectable({ providedIn: 'root' })
export class AddressBar {
  private readonly nav = inject(NavService);
  private readonly pages = inject(PAGE_TABLE);
  private readonly clientResource = inject(ClientResource);

  /** A link with which a network app is opened waits in the address until an edition has been picked. */
  private keepsAddress = !this.clientResource.activeClient;
  private isStartPage = true;

  /** Links that somebody pastes into the address while the app runs. */
  readonly linkOpened: Observable<LinkedPage | undefined> = fromEvent(window, 'hashchange').pipe(
    map(() => this.linkedPage()),
  );

  constructor() {
    this.nav.pageChanged.subscribe((shown) => this.write(shown));
  }

  /** The link with which the app was opened. */
  linkAtStart(): LinkedPage | undefined {
    const link = (history.state as Mark | null)?.isStartPage ? undefined : this.linkedPage();
    this.isStartPage = !link;
    return link;
  }

  /** Pages that lie below a linked one. */
  historyOf({ page, parameters }: LinkedPage): readonly ShownPage[] {
    const below = (this.pages[page].below ?? []).filter((name) => isOffered(this.pages[name]));
    return [...below.map((name) => ({ page: name, parameters: {} })), { page, parameters }];
  }

  /** The app is about to start anew; `keepPage` lets it open the same page again. */
  holdForReload(keepPage: boolean): void {
    if (!keepPage && !this.keepsAddress) this.replace('', {});
    this.keepsAddress = true;
  }

  private linkedPage(): LinkedPage | undefined {
    const link = findLink(location.hash, this.pages);
    return link && isOffered(this.pages[link.page]) ? link : undefined;
  }

  private write({ page, parameters }: ShownPage): void {
    // The reset link is read as it was sent and must survive a reload to the letter.
    if (this.keepsAddress || page === 'user-reset-password') return;
    this.replace(linkTo(this.pages[page].segment, parameters), { isStartPage: this.isStartPage });
    this.isStartPage = false;
  }

  private replace(fragment: string, mark: Mark): void {
    history.replaceState(mark, '', `${location.pathname}${location.search}${fragment}`);
  }
}
