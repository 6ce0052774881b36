import { inject, Injectable, Injector } from '@angular/core';
import { ChargingSessions } from '@core/charging/charging-sessions';
import { ClientResource } from '@core/editions/client-resource';
import { EventBus } from '@core/events';
import { AddressBar } from '@core/navigation/address-bar';
import { NavService } from '@core/navigation/nav-service';
import { Restart } from '@core/navigation/restart';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import { ConnectivityService } from '@core/platform/connectivity-service';
import { revealApp } from '@core/platform/device-shell';
import { PlatformService } from '@core/platform/platform-service';
import { AgbAcceptedService } from '@core/session/agb-accepted-service';
import { ConsentStore } from '@core/session/consent-store';
import { loginMark } from '@core/session/login-mark';
import { PasswordResetCheckService } from '@core/session/password-reset-check-service';
import { SignInChecks } from '@core/session/sign-in-checks';
import { UserResource } from '@core/session/user-resource';
import { text } from '@core/texts/translator';
import { BackButton } from './back-button';
import { FirstPage } from './first-page';
import { OutsideServices } from './outside-services';
import { ServerWatch } from './server-watch';
import { Shell } from './shell';
import { showStartFailure } from './start-failure';

/** Brings the app from its first moment to its first page, and then watches over the login for the whole run. */
@Injectable({ providedIn: 'root' })
export class StartUp {
  private readonly clientResource = inject(ClientResource);
  private readonly userResource = inject(UserResource);
  private readonly signInChecks = inject(SignInChecks);
  private readonly agbAccepted = inject(AgbAcceptedService);
  private readonly connectivity = inject(ConnectivityService);
  private readonly consentStore = inject(ConsentStore);
  private readonly firstPage = inject(FirstPage);
  private readonly chargingSessions = inject(ChargingSessions);
  private readonly platform = inject(PlatformService);
  private readonly injector = inject(Injector);
  private readonly passwordResetCheck = inject(PasswordResetCheckService);
  private readonly events = inject(EventBus);
  private readonly utilities = inject(Utilities);
  private readonly addressBar = inject(AddressBar);
  private readonly backButton = inject(BackButton);
  private readonly nav = inject(NavService);
  private readonly outsideServices = inject(OutsideServices);
  private readonly overlays = inject(Overlays);
  private readonly restart = inject(Restart);
  private readonly serverWatch = inject(ServerWatch);
  private readonly shell = inject(Shell);

  private prepared = Promise.resolve();

  /** Runs before there is a frame, and follows the login from the first request on. */
  async prepare(): Promise<void> {
    loginMark.whenChangedElsewhere(() => this.restart.followOtherTab());
    this.userResource.userLogin.subscribe(() => this.onUserLogin());
    this.userResource.userLogout.subscribe((keepsPage) => void this.firstPage.beginAnew({ keepsPage }));
    this.events.subscribe('user:unauthorized', () => this.onLoginEnded());
    this.events.subscribe('client:setActiveClient', (edition) => {
      this.clientResource.clientChanged.next(edition);
      void this.restart.reloadApp({ keepPage: false });
    });
    this.events.subscribe('dataprivacy:accepted', () => void this.restart.reloadApp({ keepPage: true }));
    this.events.subscribe('introductionWizard:finished', () => void this.nav.setRoot(this.shell.rootPage));
    this.prepared = this.firstPage.prepare();
    // After a failure the frame comes all the same, and `run` tells of it.
    await this.prepared.catch(() => undefined);
  }

  /** Runs once there is a frame. */
  async run(): Promise<void> {
    this.backButton.install();
    try {
      await this.prepared;
      // Without a network nobody can be contacted yet, and the question waits until there is one.
      if (this.consentStore.mustAsk() && this.connectivity.isOnline()) {
        if (this.platform.isDevice) void revealApp();
        return await this.outsideServices.askForConsents();
      }
      // The first page can be used before the start is over.
      this.addressBar.linkOpened.subscribe(() => this.firstPage.openLink());
      await this.firstPage.show();
    } catch (error) {
      return showStartFailure(error);
    }
    await this.watch();
  }

  /** What goes on for the whole run, begun once the first page is there. */
  private async watch(): Promise<void> {
    // In the tab that this one follows, the user may be reading the new terms right now.
    const hasLeftTerms = this.agbAccepted.isNewTermsTokenSet() && !this.restart.followsOtherTab;
    if (hasLeftTerms && this.userResource.isAuthenticated) this.userResource.logout();
    this.outsideServices.start();
    if (this.clientResource.config.deactivated && this.platform.isDevice) void this.showDeactivated();
    this.keepToPasswordChange();
    this.nav.movedOn.subscribe(() => this.keepToPasswordChange());
    if (this.platform.isDevice) void revealApp();
    if (this.clientResource.activeClient) this.serverWatch.start();
    if (this.userResource.isAuthenticated) {
      void this.chargingSessions.findRunning();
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
      { compulsory: true, isDue: true },
    );
  }

  /** Somebody who must change the password gets to no other page. */
  private keepToPasswordChange(): void {
    const isLocked =
      this.userResource.isAuthenticated && this.passwordResetCheck.isPasswordResetLockTokenSet();
    if (isLocked && this.nav.current()?.page !== 'user-change-password')
      void this.nav.setRoot('user-change-password');
  }

  private onUserLogin(): void {
    if (this.clientResource.isPartnerApp()) void this.firstPage.beginAnew();
  }

  /** The session service, which hears of it first, has signed the user out by now. */
  private onLoginEnded(): void {
    this.utilities.displayToastEvenPageChange(
      text('Sie wurden aus Sicherheitsgründen abgemeldet. Bitte melden Sie sich erneut an.'),
      { identifier: 'securityLogout' },
    );
  }
}
