import { afterNextRender, Component, computed, effect, inject, linkedSignal, signal } from '@angular/core';
import { IonApp } from '@ionic/angular/ion-app';
import { IonMenu } from '@ionic/angular/ion-menu';
import { IonSplitPane } from '@ionic/angular/ion-split-pane';
import { LoadFailure } from '@components/load-failure';
import { ClientResource } from '@core/editions/client-resource';
import { FocusKeeper } from '@core/navigation/focus-keeper';
import { MenuSwipe } from '@core/navigation/menu-swipe';
import { NavService } from '@core/navigation/nav-service';
import { PageStack } from '@core/navigation/page-stack';
import type { Page } from '@core/navigation/page-table';
import { ConnectivityService } from '@core/platform/connectivity-service';
import { OutsideBrowser } from '@core/platform/outside-browser';
import { PasswordResetCheckService } from '@core/session/password-reset-check-service';
import { TranslatePipe } from '@core/texts/translator';
import { LocationFilterComponent } from '@pages/location/filter/location-filter';
import { Shell } from './shell';
import { SideMenu } from './side-menu';
import { StartUp } from './start-up';

const filteredPages: readonly (Page | undefined)[] = [
  'charging-list-overview',
  'charging-list-location',
  'charging-map',
];

/** The frame in which every page stands. */
@Component({
  selector: 'app-root',
  imports: [
    IonApp,
    IonMenu,
    IonSplitPane,
    LoadFailure,
    LocationFilterComponent,
    PageStack,
    SideMenu,
    TranslatePipe,
  ],
  templateUrl: './root.html',
  styleUrl: './root.css',
  host: { '(document:click)': 'followTextLink($event)' },
})
export class AppRootComponent {
  private readonly clientResource = inject(ClientResource);
  private readonly browser = inject(OutsideBrowser);
  private readonly focusKeeper = inject(FocusKeeper);
  private readonly nav = inject(NavService);
  private readonly passwordResetCheck = inject(PasswordResetCheckService);
  protected readonly shell = inject(Shell);
  protected readonly menuSwipe = inject(MenuSwipe);
  protected readonly connectivity = inject(ConnectivityService);

  protected readonly isMenuDisabled = computed(
    () =>
      this.shell.isVisitor() ||
      !!this.passwordResetCheck.isPasswordResetLockTokenSet() ||
      !this.clientResource.activeClient,
  );

  /** Beside the page the menu is made at once; a phone waits until it is idle or the menu is opened. */
  protected readonly isMenuNeeded = linkedSignal(() => this.shell.splitPaneIsActive());

  /** The filter belongs to the pages that list locations or show them on the map. */
  protected readonly offersFilter = computed(() => filteredPages.includes(this.nav.current()?.page));
  protected readonly isFilterNeeded = signal(false);

  constructor() {
    const { applicationName } = this.clientResource.config;
    effect(() => (document.title = [this.nav.title(), applicationName].filter(Boolean).join(' – ')));
    const theme = this.clientResource.getCssTheme();
    // Pages and overlays alike lie inside the document's root element.
    if (theme) document.documentElement.classList.add(theme);

    const startUp = inject(StartUp);
    afterNextRender(() => void startUp.run());
  }

  /** A link in a text of the server or the edition must not take the place of the app, nor change its URL. */
  protected followTextLink(event: Event): void {
    const link = (event.target as Element).closest<HTMLAnchorElement>('.rich-text a[href]');
    if (!link || event.defaultPrevented || /^(mailto|tel):$/.test(link.protocol)) return;
    event.preventDefault();
    if (link.getAttribute('href')!.startsWith('#')) {
      const name = CSS.escape(link.hash.slice(1));
      link.closest('.rich-text')!.querySelector(`[id="${name}"], [name="${name}"]`)?.scrollIntoView();
    } else if (/^https?:$/.test(link.protocol)) {
      this.browser.openSystem(link.href);
    }
  }

  protected focusContent(event: Event): void {
    event.preventDefault();
    this.focusKeeper.focusHeading();
  }
}
