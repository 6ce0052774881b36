import { DatePipe } from '@angular/common';
import { Component, computed, DestroyRef, inject, signal, untracked } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { debounceTime, filter, finalize, from, merge, Subscription } from 'rxjs';
import { InGroupsPipe } from '@components/loading/in-groups-pipe';
import { InTurn } from '@components/loading/in-turn';
import { LoadMore } from '@components/loading/load-more';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import type { Paging } from '@core/loading/paged-list';
import { NavService } from '@core/navigation/nav-service';
import { ConnectivityService } from '@core/platform/connectivity-service';
import { Utilities } from '@core/overlays/utilities';
import { FollowedSession } from '@core/charging/followed-session';
import { UserResource } from '@core/session/user-resource';
import { FilterService } from '@core/stations/filter-service';
import { LocationResource } from '@core/stations/location-resource';
import { SearchedPlace } from '@core/stations/searched-place';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import type { LocationModel } from '@models/location';
import { detailsOf } from '../details/details-of';
import { noLocations, ownNoLocation } from '../no-locations';
import { partnerReturns } from '../partner-returns';
import { LocationRow } from './location-row';
import { NearbyLocations } from './nearby-locations';

const filterPause = 500; // ms
/** Shorter waits need no words. */
const longWait = 500; // ms

/** The charging locations around the searched place or the device, the nearest first. */
@Component({
  selector: 'charging-list-location',
  imports: [
    ClientTextPipe,
    DatePipe,
    InGroupsPipe,
    InTurn,
    IonButton,
    IonContent,
    IonRefresher,
    IonRefresherContent,
    IonSpinner,
    LoadMore,
    LocationRow,
    PageHeader,
    TranslatePipe,
  ],
  providers: [NearbyLocations],
  templateUrl: './charging-list-location.html',
  styleUrl: './charging-list-location.css',
})
export default class ChargingListLocationComponent {
  protected readonly nearby = inject(NearbyLocations);
  private readonly filterService = inject(FilterService);
  private readonly locationResource = inject(LocationResource);
  private readonly nav = inject(NavService);
  private readonly userResource = inject(UserResource);
  private readonly utilities = inject(Utilities);

  /** The list is one side of the overview, but has a link of its own, too. */
  protected readonly isPage = this.nav.current()?.page === 'charging-list-location';

  protected readonly state = signal<'loading' | 'loaded' | 'failed'>('loading');
  private readonly appliedFilter = toSignal(
    merge(
      from(this.filterService.loadCurrentFilterValues()),
      this.filterService.filterUpdated.pipe(debounceTime(filterPause)),
    ),
  );
  protected readonly rows = computed(() => {
    this.appliedFilter();
    const locations = this.nearby.locations();
    return untracked(() => locations.filter(this.filterService.filterLocation));
  });
  /** The age of the list is that of its oldest row. */
  protected readonly oldest = computed(() => Math.min(...this.rows().map(({ loadedAt }) => loadedAt)));
  protected readonly paging: Paging = {
    items: this.nearby.locations,
    isLoading: computed(() => this.state() === 'loading'),
    isLoadingMore: this.nearby.isLoadingMore,
    hasFailedMore: this.nearby.hasFailedMore,
    loadMore: () => this.nearby.loadMore(),
  };
  protected readonly failure = text(
    'Leider konnten die Standorte nicht geladen werden. Bitte versuchen Sie es später erneut.',
  );
  private readonly isPartner = inject(ClientResource).isPartnerApp();
  protected readonly emptyText = computed(() => {
    if (!this.nearby.locations().length) {
      if (this.isPartner) return ownNoLocation;
      if (!this.userResource.isAuthenticated) return noLocations;
    }
    return text(
      'Leider sind derzeit keine Ladepunkte in Ihrer Umgebung verfügbar. Bitte wählen Sie einen anderen Standort oder passen Sie die Filtereinstellungen an.',
    );
  });
  private running = new Subscription();

  constructor() {
    merge(
      this.userResource.userLogin,
      inject(FollowedSession).transactionStarted,
      inject(SearchedPlace).changed,
      partnerReturns(),
      inject(ConnectivityService).cameOnline.pipe(filter(() => this.state() === 'failed')),
      this.locationResource.changedPosition.pipe(
        filter((position) => !!position && this.nearby.isAroundCentre),
      ),
    )
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.loadLocations());
    this.loadLocations();

    inject(DestroyRef).onDestroy(() => this.running.unsubscribe());
  }

  protected loadLocations(refresher?: HTMLIonRefresherElement): void {
    this.running.unsubscribe();
    this.state.set('loading');
    const notice = setTimeout(
      () =>
        this.utilities.displayToast(text('Die Standorte werden geladen ...'), {
          identifier: 'loadingLocations',
          duration: 20_000,
        }),
      longWait,
    );
    this.running = this.nearby
      .load()
      .pipe(
        finalize(() => {
          clearTimeout(notice);
          this.utilities.dismissToast('loadingLocations');
          void refresher?.complete();
        }),
      )
      .subscribe({
        error: () => this.state.set('failed'),
        complete: () => this.state.set('loaded'),
      });
  }

  protected openDetails(location: LocationModel): void {
    void this.nav.main.push('location-details-overview', detailsOf(location));
  }
}
