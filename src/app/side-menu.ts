/*
 * Builds the entries of the side menu and its footer, and acts on a tap. Two computed lists put
 * together every possible entry from the edition, the login, the user's role and the running
 * charging session, and then drop those whose `isShown` is falsy. The entries are plain data:
 * `choose` closes the menu and decides from `url`, `page` and `open` what follows, while
 * `isMarked` compares an entry's page and parameters with the navigation stack. Signing in is left
 * to Shell, and feedback by mail may load the user's contract first.
 */
import { Component, computed, ElementRef, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { ClientResource } from '@core/editions/client-resource';
import { NavService } from '@core/navigation/nav-service';
import type { Page, Parameters } from '@core/navigation/page-table';
import { UserPlace } from '@core/navigation/user-place';
import { action } from '@core/overlays/action';
import { OpenExternalUrlService } from '@core/overlays/open-external-url-service';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import { PlatformService } from '@core/platform/platform-service';
import { ConsentStore } from '@core/session/consent-store';
import { ChargingSessions } from '@core/charging/charging-sessions';
import { UserResource } from '@core/session/user-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import type { OptionalMenuGroupItem } from '@models/client-edition';
import { ClientId, FeedbackMode } from '@models/edition-enums';
import type { IconName } from '@models/icon-names';
import { PageName } from '@models/page-name';
import { Shell } from './shell';

interface MenuEntry {
  readonly label: string;
  readonly icon?: IconName;
  /** The page that the entry leads to. While it is the first of the stack, with these parameters, the entry is marked. */
  readonly page?: Page;
  readonly parameters?: Parameters;
  /** The page outside the app that it leads to. */
  readonly url?: string | null;
  /**
   * Sends the `url` through `openExternalUrl` at once, instead of through `openUrl`, which is also
   * given the closing of the menu. It has no effect on an entry without a `url`.
   */
  readonly needsNoConsent?: boolean;
  /**
   * Judged by its truthiness alone, so a URL or a transaction id can stand here as its own
   * condition: null, undefined and an empty string hide the entry.
   */
  readonly isShown: unknown;
  /** What a tap does, where it is not simply the page that opens. */
  readonly open?: () => unknown;
}

/** The pages that an edition's own entries lead to. */
const linkedPages: Partial<Record<PageName, Page>> = {
  [PageName.ACCOUNT_INVOICES]: 'user-invoices',
  [PageName.ACCOUNT_PAYMENT_OVERVIEW]: 'user-payment-overview',
};

/**
 * With the number "A1" the subject is "A1 - App Feedback"; with null, undefined or an empty one it
 * is just "App Feedback".
 */
function openFeedbackMail(address: string, emaid?: string | null): void {
  location.href = `mailto:${address}?subject=${emaid ? `${emaid} - ` : ''}App Feedback`;
}

/** The way between the app's areas, for the edition, the user and their role. */
@Component({
  selector: 'side-menu',
  imports: [IonButton, IonMenuToggle, TranslatePipe],
  templateUrl: './side-menu.html',
  styleUrl: './side-menu.css',
})
export class SideMenu {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  protected readonly clientResource = inject(ClientResource);
  private readonly userResource = inject(UserResource);
  private readonly chargingSessions = inject(ChargingSessions);
  private readonly externalUrls = inject(OpenExternalUrlService);
  private readonly platform = inject(PlatformService);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);
  private readonly clientText = inject(ClientTextPipe);
  private readonly nav = inject(NavService);
  private readonly place = inject(UserPlace);
  private readonly shell = inject(Shell);

  /** Read once: a change of consent starts the app anew. */
  private readonly isGoogleEnabled = inject(ConsentStore).hasGoogleConsent();

  /** A subtitle of a single character counts as none. */
  protected readonly logoSubtitle = computed(() => {
    const subtitle = this.clientResource.getLogoSubtitle();
    return subtitle.length > 1 ? this.clientText.wordTranslated(subtitle) : '';
  });

  /**
   * Filtering comes after building, so labels and targets are worked out for hidden entries too,
   * and the code that builds them must cope with settings that are not there.
   */
  protected readonly mainEntries = computed(() => this.listMainEntries().filter(({ isShown }) => isShown));
  protected readonly footerEntries = computed(() =>
    this.listFooterEntries().filter(({ isShown }) => isShown),
  );

  protected isMarked({ page, parameters }: MenuEntry): boolean {
    return this.nav.beginsWith(page, parameters);
  }

  /**
   * A `url` comes first, then `open`, then `page`. An entry may have both of the latter: for a
   * signed-out user "Zahlungsmittel" keeps its page, by which it is marked, but a tap asks for the
   * sign-in instead.
   */
  protected async choose(entry: MenuEntry): Promise<void> {
    const { page, parameters, url, needsNoConsent, open } = entry;
    // Closing begins before the cases part, so the menu goes away whatever the entry does. The
    // component has to stand inside an `ion-menu`, since `closest` finds nothing otherwise.
    const closed = this.place.closeMenu(this.element.closest('ion-menu')!);
    if (url)
      return needsNoConsent ? this.externalUrls.openExternalUrl(url) : this.externalUrls.openUrl(url, closed);
    // The page does not wait for the menu: both move at the same time.
    if (page && !open) return this.place.goTo(page, parameters);
    // What `open` brings up, such as the sign-in or the settings, starts only when the menu has
    // finished closing.
    await closed;
    open?.();
  }

  private listMainEntries(): readonly MenuEntry[] {
    const { clientResource, userResource } = this;
    const isPartner = clientResource.isPartnerApp();
    const isDriver = !isPartner;
    // Compared with true to get a real boolean, as `feedbackEntry` takes one; a login state that
    // is not yet known counts as signed out.
    const isSignedIn = userResource.isAuthenticated === true;
    // Both roles require a login, so their entries vanish on signing out. Where a label depends on
    // the role, being an employer decides: "Homecharger Übersicht" for them, "Mein Homecharger"
    // for an employee.
    const isEmployer = isSignedIn && !!userResource.isEmployer;
    const isEmployee = isSignedIn && userResource.isEmployee();
    const hasHomechargers = clientResource.getEnableHomechargerOverview();
    const tariffUrl = clientResource.getTariffUrl();
    const contactUrl = clientResource.getContactUrl();
    const faqUrl = clientResource.getFaq();
    // Serves twice: without an id there is no "Aktiver Ladevorgang" entry, and with one it becomes
    // the page's parameter, so that the entry stands for this very session.
    const transactionId = this.chargingSessions.activeTransactionId();
    // Decides only the place of the edition's optional entry. It is in the list twice, under
    // opposite conditions: after the tickets for most editions, after the FAQ for these two. Both
    // conditions must change together, or it could show up twice or not at all.
    const isKorvelinPair =
      clientResource.isClientIdIncluded(ClientId.KORVELIN_EMPLOYEE) ||
      clientResource.isClientIdIncluded(ClientId.KORVELIN_EMPLOYER);

    // The filter keeps this order. Some conditions reach beyond the login: "Direkt laden" is there
    // for a signed-out user only if the Google consent is exactly false, and the charging history
    // shows for one edition even without a login. In an app for site partners the tickets need no
    // login either, unlike the dashboard and the locations.
    return [
      {
        label: this.clientText.word(text('Anmelden')),
        icon: 'lm-maximize',
        isShown: !isSignedIn,
        open: () => this.shell.openLoginModal(),
      },
      {
        label: this.clientText.word(text('Dashboard')),
        icon: 'lm-display',
        page: 'dashboard',
        isShown: isPartner && isSignedIn,
      },
      {
        label: this.clientText.word(text('Nutzerkonto')),
        icon: 'ios-contact',
        page: 'account-container',
        isShown: isSignedIn,
      },
      {
        label: this.clientText.word(isDriver ? text('Ladestationen') : text('Meine Standorte')),
        icon: 'lm-map-pin',
        page: 'charging-list-overview',
        isShown: isDriver || isSignedIn,
      },
      {
        label: this.clientText.word(text('Tickets')),
        icon: 'lm-warning',
        page: 'location-tickets',
        isShown: isPartner && !clientResource.getLppDisableTicketMenu(),
      },
      { ...this.optionalEntry(), isShown: clientResource.getOptionalMenuItem() && !isKorvelinPair },
      {
        label: this.clientText.word(text('Zahlungsmittel')),
        icon: 'lm-euro',
        page: 'user-payment-overview',
        isShown: clientResource.getShowPaymentInSideMenu(),
        open: isSignedIn ? undefined : () => this.askToSignIn(),
      },
      {
        label: this.clientText.word(text('Favoriten')),
        icon: 'lm-star',
        page: 'location-favorites',
        isShown: clientResource.getShowFavoritesInSideMenu(),
      },
      {
        label: this.clientText.word(text('Direkt laden')),
        icon: 'lm-scan-now',
        page: 'adhoc-component',
        isShown:
          (isSignedIn || this.isGoogleEnabled === false) && clientResource.getShowChargeNowInSideMenu(),
      },
      {
        label: this.clientText.word(text('Arbeitnehmer')),
        icon: 'lm-employee',
        page: 'employee-list',
        isShown: isEmployer,
      },
      {
        label: this.clientText.word(text('Einladungscodes')),
        icon: 'lm-invite',
        page: 'employee-invite',
        isShown: isEmployer && clientResource.getEmployerInvitationCodesEnabled(),
      },
      {
        label: this.clientText.word(text('Homecharger-Erstattungen')),
        icon: 'lm-reimbursements',
        page: 'user-reimbursements',
        isShown: isEmployer && clientResource.getEnableEmployerReimbursementOverview(),
      },
      {
        label: this.clientText.word(isEmployer ? text('Homecharger Übersicht') : text('Mein Homecharger')),
        icon: 'lm-homecharger',
        page: 'homecharger-overview-component',
        isShown: (isEmployer || isEmployee) && hasHomechargers,
      },
      {
        label: this.clientText.word(text('Ladevorgänge Homecharger')),
        icon: 'lm-homecharger-loading',
        page: 'transaction-homecharger-history-component',
        isShown: (isEmployer || isEmployee) && hasHomechargers,
      },
      {
        label: this.clientText.word(text('Aktiver Ladevorgang')),
        icon: 'lm-battery',
        page: 'evse-transaction-details',
        parameters: { transactionId },
        isShown: isDriver && transactionId,
      },
      {
        label: this.clientText.word(isDriver ? text('Meine Ladevorgänge') : text('Ladevorgänge')),
        icon: 'lm-align-left',
        page: 'transaction-history-component',
        isShown:
          (isSignedIn && clientResource.getShowMyTransactionsInSideMenu()) ||
          clientResource.isClientIdIncluded(ClientId.HALDENWERK),
      },
      ...(clientResource.getOptionalMenuItemsGroup() ?? []).map((item) => this.groupEntry(item)),
      {
        label: this.clientText.word(text('Anbieterauswahl')),
        icon: 'ios-list-box-outline',
        page: 'client-list',
        isShown: clientResource.isNetworkApp() && !isSignedIn,
      },
      {
        label: this.clientText.word(text('Orvanta-Tarife')),
        icon: 'lm-euro',
        isShown: tariffUrl,
        url: tariffUrl,
      },
      {
        label: this.clientText.word(text('FAQ')),
        icon: 'ios-help-buoy-outline',
        isShown: faqUrl,
        url: faqUrl,
      },
      { ...this.optionalEntry(), isShown: clientResource.getOptionalMenuItem() && isKorvelinPair },
      {
        label: this.clientText.word(text('Kontakt')),
        icon: 'lm-mail',
        isShown: contactUrl,
        url: contactUrl,
      },
      this.feedbackEntry(isSignedIn),
      {
        label: this.clientText.word(text('Einstellungen')),
        icon: 'lm-settings',
        isShown: true,
        open: () => this.openSettings(),
      },
      {
        label: this.clientText.word(text('Einführung')),
        icon: 'lm-app',
        page: 'introduction-wizard',
        isShown: clientResource.getIntroductionWizard(),
      },
    ];
  }

  /**
   * Imprint and privacy are always there: the edition's own URL wins, and a page of the app stands
   * in when there is none. The terms have two independent entries, one for a URL and one for the
   * page, and an edition may show both. `user-terms` serves the AGB as well as the privacy policy,
   * so its `type` parameter must be given.
   */
  private listFooterEntries(): readonly MenuEntry[] {
    const termsUrl = this.clientResource.getAGBUrl();
    const imprintUrl = this.clientResource.getImprintUrl();
    const privacyUrl = this.clientResource.getDataPrivacyUrl();
    return [
      {
        label: this.clientText.word(text('Nutzungsbedingungen')),
        isShown: termsUrl,
        url: termsUrl,
      },
      {
        label: this.clientText.word(text('AGB')),
        page: 'user-terms',
        parameters: { type: 'AGB' },
        isShown: this.clientResource.getShowAGBInSideMenu(),
      },
      {
        label: this.clientText.word(text('Impressum')),
        ...(imprintUrl ? { url: imprintUrl } : { page: 'user-imprint' }),
        isShown: true,
      },
      {
        label: this.clientText.word(text('Datenschutz')),
        ...(privacyUrl ? { url: privacyUrl } : { page: 'user-terms', parameters: { type: 'PrivacyPolicy' } }),
        isShown: true,
      },
    ];
  }

  /**
   * Gives an entry even when the edition has no optional item, because the list spreads it before
   * its own `isShown` hides it; the empty object and the defaults keep that from failing. Leaving
   * `isShown` out of the type makes each caller set it.
   */
  private optionalEntry(): Omit<MenuEntry, 'isShown'> {
    const { title = '', url, icon = 'information' } = this.clientResource.getOptionalMenuItem() ?? {};
    return {
      label: this.clientText.word(title),
      icon,
      url,
      needsNoConsent: true,
    };
  }

  /**
   * An external URL wins over an internal route. A route is an edition's name for a page and has
   * to be listed in `linkedPages` to lead anywhere; a new one needs its line there.
   */
  private groupEntry({
    label,
    icon = 'lm-blank',
    showIsAuthenticated,
    externalUrl,
    internalRoute,
  }: OptionalMenuGroupItem): MenuEntry {
    // The flag only narrows: with it the entry needs a login, without it everybody sees the entry,
    // signed in or not.
    return {
      label: this.clientText.wordTranslated(label),
      icon,
      isShown: !showIsAuthenticated || this.userResource.isAuthenticated,
      ...(externalUrl ? { url: externalUrl } : { page: internalRoute && linkedPages[internalRoute] }),
    };
  }

  /**
   * Any mode other than these two hides the entry. With a mail address, a tap opens the mail
   * program through `open`; without one, the entry leads to the app's own feedback page.
   */
  private feedbackEntry(isSignedIn: boolean): MenuEntry {
    const mode = this.clientResource.getFeedbackIsEnabled();
    const address = this.clientResource.getFeedbackMailToEmail();
    return {
      label: this.clientText.word(text('Feedback')),
      icon: 'lm-mail',
      isShown: mode === FeedbackMode.ENABLED || (mode === FeedbackMode.IF_AUTHENTICATED && isSignedIn),
      ...(address
        ? {
            // Only a signed-in user has a contract to look up; for others the mail opens without a
            // request.
            open: () => (isSignedIn ? this.sendFeedback(address) : openFeedbackMail(address)),
          }
        : { page: 'feedback-component' }),
    };
  }

  /** A signed-in driver's mail carries the number of their contract, if that can be loaded. */
  private readonly sendFeedback = action({
    mayRepeat: true,
    // A failed request turns into undefined, so `done` still opens the mail, only without the
    // number in its subject.
    send: (_address: string) => this.userResource.getKnownContract().catch(() => undefined),
    done: (contract, address) => openFeedbackMail(address, contract?.emaid),
  });

  /**
   * The message stays up beside the sign-in, as `openLoginModal` dismisses only the toasts about
   * the map.
   */
  private askToSignIn(): void {
    this.utilities.displayToast(text('Um diesen Bereich aufrufen zu können, müssen Sie angemeldet sein.'));
    void this.shell.openLoginModal();
  }

  /** On a desktop the settings lie over the page that is open. */
  private openSettings(): void {
    // Reached through `open`, so the menu is gone before the page or the modal appears. A phone's
    // browser counts as mobile and gets the page, like the installed app.
    if (this.platform.isDevice || this.platform.isMobile) void this.place.goTo('user-settings');
    else void this.overlays.openModal('user-settings');
  }
}
