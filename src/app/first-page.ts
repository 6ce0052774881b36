import { inject, Injectable, Injector } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { Modular } from '@core/editions/modular';
import { AddressBar } from '@core/navigation/address-bar';
import { NavService, type WantedPage } from '@core/navigation/nav-service';
import { type Page, PAGE_TABLE } from '@core/navigation/page-table';
import { ConsentStore } from '@core/session/consent-store';
import { UserResource } from '@core/session/user-resource';
import { SettingsStore } from '@core/settings/settings-store';
import { FirstStations } from '@core/stations/first-stations';
import { AppStorage, introductionFinishedKey, overviewSegmentKey } from '@core/storage/app-storage';
import { Shell } from './shell';

/** The page behind each start screen that the settings offer; map and list are two sides of one page. */
const entryPages: Readonly<Record<string, Page | undefined>> = {
  welcome: 'welcome-page',
  favourites: 'location-favorites',
  adhoc: 'adhoc-component',
  employeeCodes: 'employee-invite',
  employeeOverview: 'employee-list',
  homechargerOverview: 'homecharger-overview-component',
  homecharger: 'homecharger-overview-component',
};

/** Links that open for somebody who is not signed in to an app for site partners. */
const openToVisitors: readonly Page[] = [
  'user-register',
  'user-request-reset-password',
  'user-reset-password',
  'user-terms',
  'client-list',
];

/** Chooses the page with which a run begins: that of the link, or else the start screen of the settings. */
@Injectable({ providedIn: 'root' })
export class FirstPage {
  private readonly clientResource = inject(ClientResource);
  private readonly userResource = inject(UserResource);
  private readonly settingsStore = inject(SettingsStore);
  private readonly injector = inject(Injector);
  private readonly consentStore = inject(ConsentStore);
  private readonly modular = inject(Modular);
  private readonly storage = inject(AppStorage);
  private readonly addressBar = inject(AddressBar);
  private readonly nav = inject(NavService);
  private readonly pages = inject(PAGE_TABLE);
  private readonly shell = inject(Shell);

  /**
   * Reads what the choice depends on and requests the first stations. This goes before the frame, whose building holds
   * up everything that arrives meanwhile.
   */
  async prepare(): Promise<void> {
    await Promise.all([
      this.storage.remove(overviewSegmentKey),
      this.userResource.ready,
      this.settingsStore.ready,
    ]);
    if (this.modular.isModular || !this.clientResource.activeClient || this.consentStore.mustAsk()) return;
    const page = this.admitLink().at(-1)?.page ?? 'charging-list-overview';
    const showsList = page === 'charging-list-overview' && this.startScreen === 'list';
    if (showsList || page === 'charging-list-location') this.injector.get(FirstStations).requestEarly();
  }

  async show(): Promise<void> {
    const linked = this.admitLink();
    this.shell.rootPage = await this.chooseRootPage();
    const isNew = !linked.length && (await this.needsIntroduction());
    await this.open(isNew ? [{ page: 'introduction-wizard', parameters: {}, isStart: true }] : linked);
    document.getElementById('first-frame')?.remove();
  }

  /**
   * Begins anew for another user, or for a visitor: no way leads back from there. A page that needs no login can stay,
   * as a visitor sees it: somebody at a charging point is still there after the next sign-in.
   */
  async beginAnew({ keepsPage = false } = {}): Promise<void> {
    const needsNoLogin = ({ page }: WantedPage) => !this.pages[page].needsLogin;
    const linked = this.admitLink();
    const start = { page: this.shell.rootPage, parameters: {} };
    const shown = linked.length || this.shell.isVisitor() ? linked : [start];
    const kept = keepsPage && shown.slice(-1).every(needsNoLogin) ? shown.filter(needsNoLogin) : [];
    this.shell.rootPage = this.shell.isVisitor() ? 'welcome-page' : 'charging-list-overview';
    await this.nav.begin(kept.length ? kept : [{ page: this.shell.rootPage, parameters: {} }]);
  }

  /** Follows a link that was pasted into the address bar while the app runs, or the browser's way back. */
  openLink(): void {
    void this.open(this.admitLink());
  }

  private open(linked: readonly WantedPage[]): Promise<void> {
    const start = { page: this.shell.rootPage, parameters: {}, isStart: true };
    return this.addressBar.open(linked.length ? linked : [start]);
  }

  /** The one gate for links, at the start and later: the pages that the URL may open, if any. */
  private admitLink(): readonly WantedPage[] {
    if (this.modular.isModular || !this.clientResource.activeClient) return [];
    const linked = this.addressBar.linkedPages();
    const top = linked.at(-1);
    if (!top) return [];
    if (top.page === 'introduction-wizard' && !this.clientResource.hasIntroductionWizard()) return [];
    if (top.page === 'user-register' && !this.clientResource.getRegisterIsEnabled()) return [];
    if (this.shell.isVisitor()) {
      const welcome: WantedPage = { page: 'welcome-page', parameters: {} };
      return openToVisitors.includes(top.page) ? [welcome, top] : [welcome];
    }
    if (top.page === 'user-reset-password') return [top];
    // The greeting asks for a sign-in, which a bookmark must not do to somebody who is signed in.
    return top.page === 'welcome-page' ? [] : linked;
  }

  private get startScreen(): string {
    return this.shell.isVisitor() ? 'welcome' : this.settingsStore.entryScreen;
  }

  /** The page that the app returns to when an introduction has ended. */
  private async chooseRootPage(): Promise<Page> {
    if (this.modular.isRegisterWidget) return 'user-register';
    if (this.modular.isModular) return 'charging-list-overview';
    if (!this.clientResource.activeClient) return 'client-list';
    const screen = this.startScreen;
    const page = entryPages[screen];
    if (!page) await this.storage.set(overviewSegmentKey, screen);
    return page ?? 'charging-list-overview';
  }

  /** Whether the edition introduces itself, and has not yet. */
  private async needsIntroduction(): Promise<boolean> {
    if (this.modular.isModular || this.shell.isVisitor()) return false;
    if (!this.clientResource.hasIntroductionWizard()) return false;
    return (await this.storage.get(introductionFinishedKey)) !== true;
  }
}
