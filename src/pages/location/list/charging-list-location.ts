import { DatePipe } from '@angular/common';
import { Component, computed, effect, inject, untracked } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { debounceTime, filter, from, map, merge, type Observable, take, tap } from 'rxjs';
import { InGroupsPipe } from '@components/loading/in-groups-pipe';
import { InTurn } from '@components/loading/in-turn';
import { LoadMore } from '@components/loading/load-more';
import { PullToRefresh } from '@components/loading/pull-to-refresh';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { PagedList } from '@core/loading/paged-list';
import { NavService, OWN_PAGE } from '@core/navigation/nav-service';
import { afterAbsence } from '@core/navigation/page-visits';
import { Utilities } from '@core/overlays/utilities';
import { ChargingSessions } from '@core/charging/charging-sessions';
import { UserResource } from '@core/session/user-resource';
import { FilterService } from '@core/stations/filter-service';
import { listPageSize } from '@core/stations/first-stations';
import { LocationResource } from '@core/stations/location-resource';
import { SearchedPlace } from '@core/stations/searched-place';
import { metresBetween } from '@core/stations/station-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import type { LocationModel } from '@models/location';
import type { Coordinates } from '@models/station-context';
import { detailsOf } from '../details/details-of';
import { noLocations, ownNoLocation } from '../no-locations';
import { partnerReturns } from '../partner-returns';
import { LocationRow } from './location-row';

const filterPause = 500; // ms
/** Shorter waits need no words. */
const longWait = 500; // ms
/** For a way as short as this, a list around the device need not be put in another order. */
const shortWay = 200; // m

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
    IonSpinner,
    LoadMore,
    LocationRow,
    PageHeader,
    PullToRefresh,
    TranslatePipe,
  ],
  templateUrl: './charging-list-location.html',
  styleUrl: './charging-list-location.css',
})
export default class ChargingListLocationComponent {
  private readonly filterService = inject(FilterService);
  private readonly locationResource = inject(LocationResource);
  private readonly nav = inject(NavService);
  private readonly searchedPlace = inject(SearchedPlace);
  private readonly userResource = inject(UserResource);
  private readonly utilities = inject(Utilities);

  /** The list is one side of the overview, but has a link of its own, too. */
  protected readonly isPage = inject(OWN_PAGE).page === 'charging-list-location';

  private point = this.findPoint();
  /** Further pages continue what is listed, also after a reload has failed. */
  private listedPoint = this.point;
  private isRenewing = false;
  protected readonly locations = new PagedList((offset) => this.loadLocations(offset), {
    limit: listPageSize,
    beginsAnew: true,
    dependsOn: this.searchedPlace.current,
  });
  private readonly appliedFilter = toSignal(
    merge(
      from(this.filterService.loadCurrentFilterValues()),
      this.filterService.filterUpdated.pipe(debounceTime(filterPause)),
    ),
  );
  protected readonly rows = computed(() => {
    this.appliedFilter();
    const locations = this.locations.items();
    return untracked(() => locations.filter(this.filterService.filterLocation));
  });
  /** The age of the list is that of its oldest row. */
  protected readonly oldest = computed(() => Math.min(...this.rows().map(({ loadedAt }) => loadedAt)));
  protected readonly failure = text(
    'Leider konnten die Standorte nicht geladen werden. Bitte versuchen Sie es später erneut.',
  );
  private readonly isPartner = inject(ClientResource).isPartnerApp();
  protected readonly emptyText = computed(() => {
    if (!this.locations.items().length) {
      if (this.isPartner) return ownNoLocation;
      if (!this.userResource.isAuthenticated) return noLocations;
    }
    return text(
      'Leider sind derzeit keine Ladepunkte in Ihrer Umgebung verfügbar. Bitte wählen Sie einen anderen Standort oder passen Sie die Filtereinstellungen an.',
    );
  });

  constructor() {
    const found = this.locationResource.changedPosition.pipe(filter(Boolean), takeUntilDestroyed());
    merge(
      this.userResource.userLogin,
      inject(ChargingSessions).transactionStarted,
      partnerReturns(),
      found.pipe(filter(() => this.point.isCentre)),
    )
      .pipe(takeUntilDestroyed())
      .subscribe(() => void this.locations.reload());
    afterAbsence(() => {
      this.renew();
      // It goes on to where the device is as soon as that is known.
      found
        .pipe(
          take(1),
          filter(() => !this.isNear(this.point)),
        )
        .subscribe(() => this.renew());
    });

    effect((onCleanup) => {
      if (!this.locations.isLoading()) this.isRenewing &&= this.locations.hasFailed();
      if (!this.locations.isLoading() || this.isRenewing) return;
      const notice = setTimeout(
        () =>
          this.utilities.displayToast(text('Die Standorte werden geladen ...'), {
            identifier: 'loadingLocations',
            duration: 20_000,
          }),
        longWait,
      );
      onCleanup(() => {
        clearTimeout(notice);
        this.utilities.dismissToast('loadingLocations');
      });
    });
  }

  protected openDetails(location: LocationModel): void {
    void this.nav.main.push('location-details-overview', detailsOf(location));
  }

  private findPoint() {
    const place = this.searchedPlace.current();
    const { currentPosition, here } = this.locationResource;
    const { latitude, longitude } = place ?? here;
    return { latitude, longitude, isCentre: !place && !currentPosition };
  }

  private isNear(point: Coordinates): boolean {
    return (metresBetween(this.findPoint(), point) ?? Infinity) < shortWay;
  }

  /** Nobody has asked for it: it says nothing, and leaves the rows where they are unless the device is elsewhere. */
  private renew(): void {
    this.isRenewing = true;
    void (this.isNear(this.listedPoint) ? this.locations.renew() : this.locations.reload());
  }

  /**
   * Each batch is one page of the server's, so a reload begins again with the first. That one is sorted; further ones
   * stay in the server's order, below what is listed already.
   */
  private loadLocations(offset: number): Observable<LocationModel[]> {
    const isKept = this.isRenewing && !this.listedPoint.isCentre && this.isNear(this.listedPoint);
    if (!offset) this.point = isKept ? this.listedPoint : this.findPoint();
    const point = offset ? this.listedPoint : this.point;
    const page = this.locationResource.queryCachedLocations(point.latitude, point.longitude, offset);
    if (offset) return page;
    const distance = ({ coordinates }: LocationModel) =>
      (!point.isCentre && metresBetween(point, coordinates)) || 0;
    return page.pipe(
      tap(() => (this.listedPoint = point)),
      map((locations) => locations.toSorted((a, b) => distance(a) - distance(b))),
    );
  }
}
