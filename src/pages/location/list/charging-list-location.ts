import { DatePipe } from '@angular/common';
import {
  Component,
  computed,
  effect,
  type ElementRef,
  inject,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { debounceTime, filter, from, fromEvent, map, merge, type Observable } from 'rxjs';
import { InGroupsPipe } from '@components/loading/in-groups-pipe';
import { InTurn } from '@components/loading/in-turn';
import { LoadMore } from '@components/loading/load-more';
import { PullToRefresh } from '@components/loading/pull-to-refresh';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { PagedList } from '@core/loading/paged-list';
import { NavService, OWN_PAGE } from '@core/navigation/nav-service';
import { afterAbsence, pageIsShown } from '@core/navigation/page-visits';
import { Utilities } from '@core/overlays/utilities';
import { Absences } from '@core/platform/absences';
import type { DevicePosition } from '@core/platform/geolocation';
import { ChargingSessions } from '@core/charging/charging-sessions';
import { UserResource } from '@core/session/user-resource';
import { FilterService } from '@core/stations/filter-service';
import { listPageSize } from '@core/stations/first-stations';
import { LocationResource } from '@core/stations/location-resource';
import { PositionService } from '@core/stations/position-service';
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
/** No fix is so exact that it tells a shorter way. */
const leastWay = 50; // m
/** Whoever has come no farther still wants the rows to which they have scrolled. */
const shortWay = 1000; // m
/** Beyond that lies another town, where nobody wants them. */
const longWay = 5000; // m

interface Point extends Coordinates {
  /** The edition's, as nobody knows where the device is. */
  readonly isCentre: boolean;
}

/** How far off the device can be, in metres. */
const errorOf = (position: DevicePosition | null) =>
  position ? Math.max(2 * position.coords.accuracy, leastWay) : Infinity;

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
  private readonly list = viewChild<ElementRef<HTMLElement>>('list');
  private readonly absences = inject(Absences);
  private readonly filterService = inject(FilterService);
  private readonly locationResource = inject(LocationResource);
  private readonly nav = inject(NavService);
  private readonly positionService = inject(PositionService);
  private readonly searchedPlace = inject(SearchedPlace);
  private readonly userResource = inject(UserResource);
  private readonly utilities = inject(Utilities);

  /** The list is one side of the overview, but has a link of its own, too. */
  protected readonly isPage = inject(OWN_PAGE).page === 'charging-list-location';

  /** Where the list is heading for. */
  private point = this.findPoint();
  /** Further pages continue what is listed, also after a reload has failed. */
  private listedPoint = this.point;
  /** How far from the point the device can be, in metres: only a better fix can tell otherwise. */
  private error = Infinity;
  /** When somebody has begun to scroll or tap, in milliseconds since 1970. */
  private heldAt = 0;
  /** Somebody waits for the rows that load. Nobody hears of others, or has to wait for them. */
  protected readonly isAsked = signal(true);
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
    merge(this.userResource.userLogin, inject(ChargingSessions).transactionStarted, partnerReturns())
      .pipe(takeUntilDestroyed())
      .subscribe(() => void this.reload());
    const isShown = pageIsShown();
    this.positionService.changedPosition
      .pipe(filter(isShown), takeUntilDestroyed())
      .subscribe(() => this.followDevice());
    effect(() => {
      if (isShown() && !this.locations.isLoading() && !this.locations.hasFailed())
        untracked(() => this.arrive());
    });
    afterAbsence(() => {
      this.error = Infinity;
      this.isAsked.set(false);
      void this.locations.renew();
      this.followDevice();
    });
    effect((onCleanup) => {
      const list = this.list()?.nativeElement;
      if (!list) return;
      // A key that brings the focus into the list is released there.
      const gestures = ['pointerdown', 'wheel', 'keyup'].map((name) =>
        fromEvent(list, name, { passive: true }),
      );
      const holding = merge(...gestures).subscribe(() => this.hold());
      onCleanup(() => holding.unsubscribe());
    });

    effect((onCleanup) => {
      if (!this.locations.isLoading() || !this.isAsked()) return;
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

  /** For whoever asks for it: the list of where the device is now. */
  protected readonly reload = (): Promise<void> => {
    this.isAsked.set(true);
    this.heldAt = 0;
    return this.locations.reload();
  };

  /**
   * The list goes to where the device is, if a fix says so: one that is better than what is known, and farther away than
   * it may be wrong. So a rough one moves no row of those who have not moved, the exact one puts right what it has done,
   * and then the list stays.
   */
  private followDevice(): void {
    const error = errorOf(this.positionService.presentPosition);
    if (this.searchedPlace.current() || error >= this.error) return;
    // The first rows come before their best order.
    if (!this.locations.value() && !this.point.isCentre) return;
    this.error = error;
    this.headFor(this.findPoint());
  }

  /** The rows stay under the finger, also when those of another place are on their way already. */
  private hold(): void {
    this.heldAt = Date.now();
    this.headFor(this.point);
  }

  /** Stays with what is listed or on its way, if that is near enough. */
  private headFor(place: Point): void {
    const isHeld = this.heldAt > this.absences.returnedAt();
    const keptFor = isHeld ? longWay : this.isScrolled() ? shortWay : 0;
    const isNear = (point: Point) =>
      metresBetween(point, place)! <=
      Math.max(point.isCentre ? 0 : this.error, point === this.listedPoint ? keptFor : 0);
    const known = this.isAsked() ? [this.point] : [this.listedPoint, this.point];
    const point = known.find(isNear) ?? place;
    if (point === this.point) return;
    this.point = point;
    void (point === this.listedPoint ? this.locations.renew() : this.locations.reload());
  }

  /** The rows of another place begin at the top. Site partners see their own, wherever they are. */
  private arrive(): void {
    if (!this.isPartner && metresBetween(this.point, this.listedPoint)! > shortWay)
      void this.list()?.nativeElement.closest('ion-content')!.scrollToTop();
    this.listedPoint = this.point;
    this.isAsked.set(false);
    this.followDevice();
  }

  private findPoint(): Point {
    const place = this.searchedPlace.current();
    const { currentPosition, here } = this.locationResource;
    const { latitude, longitude } = place ?? here;
    return { latitude, longitude, isCentre: !place && !currentPosition };
  }

  private isScrolled(): boolean {
    const list = this.list()?.nativeElement;
    return (
      !!list && list.getBoundingClientRect().top < list.closest('ion-content')!.getBoundingClientRect().top
    );
  }

  /**
   * Each batch is one page of the server's, so a reload begins again with the first. That one is sorted; further ones
   * stay in the server's order, below what is listed already.
   */
  private loadLocations(offset: number): Observable<LocationModel[]> {
    const isFirst = !this.locations.value();
    if (isFirst) this.isAsked.set(true);
    if (!offset && this.isAsked()) {
      this.point = this.findPoint();
      this.error = errorOf(this.positionService.presentPosition);
    }
    if (isFirst) this.listedPoint = this.point;
    const point = this.locations.isLoading() ? this.point : this.listedPoint;
    const page = this.locationResource.queryCachedLocations(point.latitude, point.longitude, offset);
    if (offset) return page;
    const distance = ({ coordinates }: LocationModel) =>
      (!point.isCentre && metresBetween(point, coordinates)) || 0;
    return page.pipe(map((locations) => locations.toSorted((a, b) => distance(a) - distance(b))));
  }
}
