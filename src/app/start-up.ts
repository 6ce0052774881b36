import { inject, Injectable, Injector } from '@angular/core';
import { ClientResource } from '@core/editions/client-resource';
import { Modular } from '@core/editions/modular';
import { EventBus } from '@core/events';
import { AddressBar } from '@core/navigation/address-bar';
import type { LinkedPage } from '@core/navigation/links';
import { NavService } from '@core/navigation/nav-service';
import { isOffered, type Page, PAGE_TABLE } from '@core/navigation/page-table';
import { Restart } from '@core/navigation/restart';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import { revealApp } from '@core/platform/device-shell';
import { PlatformService } from '@core/platform/platform-service';
import { AgbAcceptedService } from '@core/session/agb-accepted-service';
import { ConsentStore } from '@core/session/consent-store';
import { PasswordResetCheckService } from '@core/session/password-reset-check-service';
import { SignInChecks } from '@core/session/sign-in-checks';
import { UserResource } from '@core/session/user-resource';
import { SettingsStore } from '@core/settings/settings-store';
import { AppStorage } from '@core/storage/app-storage';
import { text } from '@core/texts/translator';
import { ClientType } from '@models/edition-enums';
import { WidgetMode } from '@models/screen-enums';
import { BackButton } from './back-button';
import { FollowedSession } from './followed-session';
import { OutsideServices } from './outside-services';
import { Shell } from './shell';

/** The page behind each start screen that the settings offer; map and list are two sides of one page. */
const entryPages: Readonly<Record<string, Page | undefined>> = {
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
  'user-terms',
  'client-list',
  'welcome-page',
];

const pingAfter = 5000; // ms
const segmentKey = 'locationOverviewSegment';

/** Brings the app from its first moment to its first page, and then watches over the login for the whole run. */
@Injectable({ providedIn: 'root' })
export class StartUp {
  private readonly clientResource = inject(ClientResource);
  private readonly userResource = inject(UserResource);
  private readonly settingsStore = inject(SettingsStore);
  private readonly signInChecks = inject(SignInChecks);
  private readonly agbAccepted = inject(AgbAcceptedService);
  private readonly followedSession = inject(FollowedSession);
  private readonly platform = inject(PlatformService);
  private readonly injector = inject(Injector);
  private readonly consentStore = inject(ConsentStore);
  private readonly passwordResetCheck = inject(PasswordResetCheckService);
  private readonly modular = inject(Modular);
  private readonly storage = inject(AppStorage);
  private readonly events = inject(EventBus);
  private readonly utilities = inject(Utilities);
  private readonly address = inject(AddressBar);
  private readonly backButton = inject(BackButton);
  private readonly nav = inject(NavService);
  private readonly outsideServices = inject(OutsideServices);
  private readonly overlays = inject(Overlays);
  private readonly pages = inject(PAGE_TABLE);
  private readonly restart = inject(Restart);
  private readonly shell = inject(Shell);

  async run(): Promise<void> {
    await this.storage.remove(segmentKey);
    this.userResource.userLogin.subscribe(() => this.onUserLogin());
    this.userResource.userLogout.subscribe(() => this.onUserLogout());
    this.events.subscribe('client:setActiveClient', (edition) => {
      this.clientResource.clientChanged.next(edition);
      void this.restart.reloadApp({ keepPage: false });
    });

    await Promise.all([this.userResource.ready, this.settingsStore.ready]);
    await this.showFirstPage();
    await this.watch();
  }

  private get isPartnerApp(): boolean {
    return this.clientResource.getClientType() === ClientType.STANDORTPARTNER;
  }

  private async showFirstPage(): Promise<void> {
    if (this.modular.isModular) {
      const registers = [WidgetMode.REGISTER, WidgetMode.REGISTERIBAN] as (WidgetMode | null)[];
      return this.shell.openRootPage(
        registers.includes(this.modular.getWidget()) ? 'user-register' : 'charging-list-overview',
      );
    }
    if (!this.clientResource.getActiveClient()) return this.shell.openRootPage('client-list');
    if (location.href.includes('resetPassword')) return this.showResetPage();

    const isVisitor = this.isPartnerApp && !this.userResource.isAuthenticated;
    if (isVisitor) this.shell.menuVisible.set(false);
    const link = this.address.linkAtStart();
    const opensLink = link && (!isVisitor || openToVisitors.includes(link.page));
    await this.chooseStartPage(isVisitor);
    if (opensLink) await this.nav.setPages(this.address.historyOf(link));
    else await this.nav.setRoot(this.shell.rootPage);
    if (!isVisitor && !opensLink) await this.introduce();
  }

  private async chooseStartPage(isVisitor: boolean): Promise<void> {
    if (isVisitor) {
      this.shell.rootPage = 'welcome-page';
      return;
    }
    const { appEntryScreen } = this.settingsStore.settings();
    // Without its consent there is no map. The choice itself stays for the day on which there is.
    const screen =
      appEntryScreen === 'map' && !this.consentStore.hasGoogleConsent() ? 'list' : appEntryScreen;
    const page = entryPages[screen];
    if (!page) await this.storage.set(segmentKey, screen);
    this.shell.rootPage = page ?? 'charging-list-overview';
    this.shell.activePage.set(this.shell.rootPage);
  }

  /** Shows the edition's introduction to those who have not seen one yet. */
  private async introduce(): Promise<void> {
    if (!this.clientResource.hasIntroductionWizard() || !isOffered(this.pages['introduction-wizard'])) return;
    if ((await this.storage.get('introductionWizardFinished')) === true) return;
    await this.shell.openPage('introduction-wizard');
  }

  /**
   * The link in a mail that resets a password. It is taken apart by its slashes alone: nothing in it but the first
   * at sign is encoded, and the token may hold slashes of its own.
   */
  private showResetPage(): Promise<void> {
    const [, , appHash = '', email = '', ...token] = location.hash.split('/');
    return this.nav.setRoot('user-reset-password', {
      appHash,
      email: email.replace('%40', '@'),
      resetToken: token.join('/'),
    });
  }

  /** What goes on for the whole run, begun once the first page is there. */
  private async watch(): Promise<void> {
    if (this.agbAccepted.isNewTermsTokenSet()) this.userResource.logout();
    this.events.subscribe('dataprivacy:accepted', () => void this.restart.reloadApp({ keepPage: true }));
    this.outsideServices.start();
    if (this.clientResource.config.deactivated && this.platform.isDevice) void this.showDeactivated();
    this.events.subscribe('introductionWizard:finished', () => void this.shell.openPage(this.shell.rootPage));
    this.events.subscribe('user:unauthorized', () => this.onLoginEnded());
    this.events.subscribe('menu:changed', () => {
      if (this.isPartnerApp && !this.userResource.isAuthenticated) this.shell.menuVisible.set(false);
      this.shell.activePage.set('charging-list-overview');
    });
    this.address.linkOpened.subscribe((link) => this.openLink(link));
    this.keepToPasswordChange();
    this.nav.pageChanged.subscribe(() => this.keepToPasswordChange());
    this.backButton.install();
    if (this.platform.isDevice) void revealApp();
    if (this.clientResource.activeClient) {
      // A network does not mean that the server can be reached.
      setTimeout(() => void this.userResource.ping().catch(() => undefined), pingAfter);
    }

    if (this.userResource.isAuthenticated) {
      void this.followedSession.resume();
      void this.signInChecks.atStart();
    }
    if (this.platform.isDevice && this.clientResource.isFeaturePushNotificationsEnabled()) {
      const { NotificationService } = await import('@core/session/notification-service');
      await this.injector.get(NotificationService).onAppInit();
    }
  }

  /** Tells the user of an app that another one has replaced. */
  private async showDeactivated(): Promise<void> {
    const {
      deactivatedTitle: title,
      deactivatedText: text,
      deactivatedLinkText: linkText,
      alternativeAppIdAndroid,
      alternativeAppIdIos,
    } = this.clientResource.config;
    const alternativeAppId = this.platform.isAndroid ? alternativeAppIdAndroid : alternativeAppIdIos;
    await this.overlays.openModal(
      'deactivated-app',
      { title, text, linkText, alternativeAppId },
      { compulsory: true },
    );
  }

  private openLink(link: LinkedPage | undefined): void {
    if (location.hash.includes('resetPassword')) void this.showResetPage();
    else if (link) void this.nav.setPages(this.address.historyOf(link));
  }

  /** Somebody who must change the password gets to no other page. */
  private keepToPasswordChange(): void {
    const isLocked =
      this.userResource.isAuthenticated && this.passwordResetCheck.isPasswordResetLockTokenSet();
    if (isLocked && this.nav.current()?.page !== 'user-change-password')
      void this.nav.setRoot('user-change-password');
  }

  private onUserLogin(): void {
    if (!this.isPartnerApp) return;
    this.shell.menuVisible.set(true);
    void this.shell.openRootPage('charging-list-overview');
  }

  private onUserLogout(): void {
    if (this.isPartnerApp) this.shell.menuVisible.set(false);
    void this.shell.openRootPage(this.isPartnerApp ? 'welcome-page' : 'charging-list-overview');
  }

  /** The session service, which hears of it first, has signed the user out by now. */
  private onLoginEnded(): void {
    this.utilities.displayToastEvenPageChange(
      text('Sie wurden aus Sicherheitsgründen abgemeldet. Bitte melden Sie sich erneut an.'),
      { identifier: 'securityLogout' },
    );
  }
}
