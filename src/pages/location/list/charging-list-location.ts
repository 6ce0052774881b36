/*
 * Lists locations page by page around a point and hides those that the filter rejects. `locations`
 * does the loading, while `course` records around which point the rows lie and where the list is
 * heading. Gestures and fixes of the device go through `turn`, which loads again if the heading
 * changes; other events are only noted. `loadLocations` takes its point from the course and
 * reports the first rows to it, and `arrive` closes a load once the page is shown.
 */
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
import { debounceTime, from, fromEvent, map, merge, type Observable } from 'rxjs';
import { InGroupsPipe } from '@components/loading/in-groups-pipe';
import { InTurn } from '@components/loading/in-turn';
import { LoadMore } from '@components/loading/load-more';
import { PullToRefresh } from '@components/loading/pull-to-refresh';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { PagedList } from '@core/loading/paged-list';
import { metresBetween } from '@core/map/distance';
import { NavService, OWN_PAGE } from '@core/navigation/nav-service';
import { afterAbsence, pageIsShown } from '@core/navigation/page-visits';
import { Utilities } from '@core/overlays/utilities';
import { ChargingSessions } from '@core/charging/charging-sessions';
import { UserResource } from '@core/session/user-resource';
import { FilterService } from '@core/stations/filter-service';
import { listPageSize } from '@core/stations/first-stations';
import { LocationResource } from '@core/stations/location-resource';
import { PositionService } from '@core/stations/position-service';
import { SearchedPlace } from '@core/stations/searched-place';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import type { LocationModel } from '@models/location';
import { detailsOf } from '../details/details-of';
import { noLocations, ownNoLocation } from '../no-locations';
import { partnerReturns } from '../partner-returns';
import { type ListEvent, type ListPoint, next, startAt } from './list-course';
import { LocationRow } from './location-row';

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
  private readonly filterService = inject(FilterService);
  private readonly locationResource = inject(LocationResource);
  private readonly nav = inject(NavService);
  private readonly positionService = inject(PositionService);
  private readonly searchedPlace = inject(SearchedPlace);
  private readonly userResource = inject(UserResource);
  private readonly utilities = inject(Utilities);

  /** The list is one side of the overview, but has a link of its own, too. */
  protected readonly isPage = inject(OWN_PAGE).page === 'charging-list-location';

  private readonly isPartner = inject(ClientResource).isPartnerApp();
  /**
   * Has to stay below the fields that `findPoint` reads. It is only a beginning: the first load
   * sets the course again, with the position known by then.
   */
  private readonly course = signal(startAt(this.findPoint(), null, this.isPartner));
  /** Nobody hears of other loads, or has to wait for them. */
  protected readonly isAsked = computed(() => this.course().isAsked);
  protected readonly locations = new PagedList((offset) => this.loadLocations(offset), {
    limit: listPageSize,
    beginsAnew: true,
    dependsOn: this.searchedPlace.current,
  });
  /**
   * Stored values count as soon as they are loaded, later changes only after a pause. Several
   * switches flipped less than 500 ms apart filter the rows once, 500 ms after the last.
   */
  private readonly appliedFilter = toSignal(
    merge(
      from(this.filterService.loadCurrentFilterValues()),
      this.filterService.filterUpdated.pipe(debounceTime(filterPause)),
    ),
  );
  protected readonly rows = computed(() => {
    // Read only to make the rows depend on it. The filter itself runs untracked, so signals it may
    // read cannot bring the rows up to date before the pause is over.
    this.appliedFilter();
    const locations = this.locations.items();
    return untracked(() => locations.filter(this.filterService.filterLocation));
  });
  /** The age of the list is that of its oldest row. */
  protected readonly oldest = computed(() => Math.min(...this.rows().map(({ loadedAt }) => loadedAt)));
  protected readonly failure = text(
    'Leider konnten die Standorte nicht geladen werden. Bitte versuchen Sie es später erneut.',
  );
  /**
   * Tells apart a list for which nothing has come and one whose rows are all filtered out. The
   * special texts are for the first case; if the filter hides everything, the advice to change it
   * is shown.
   */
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
    // Each of these can change what the server answers, so the list is loaded as if the user had
    // asked for it.
    merge(this.userResource.userLogin, inject(ChargingSessions).transactionStarted, partnerReturns())
      .pipe(takeUntilDestroyed())
      .subscribe(() => void this.beginAnew());
    const isShown = pageIsShown();
    this.positionService.changedPosition.pipe(takeUntilDestroyed()).subscribe(() => this.followDevice());
    // Rows that come while the page is hidden count as arrived only when it is shown. `arrive`
    // reads and writes the course, so without `untracked` the effect would depend on its own
    // result.
    effect(() => {
      if (isShown() && !this.locations.isLoading() && !this.locations.hasFailed())
        untracked(() => this.arrive());
    });
    afterAbsence(() => {
      // Has to come first: it makes the course forget how exact the last fix was. Otherwise
      // `followDevice` would have no effect with the same fix, as only a better one counts.
      this.note({ type: 'returned' });
      void this.locations.renew();
      this.followDevice();
    });
    // The element is there only while the template renders the list. When it is replaced, the
    // effect runs again and lets go of the old one.
    effect((onCleanup) => {
      const list = this.list()?.nativeElement;
      if (!list) return;
      // A key that brings the focus into the list is released there.
      const gestures = ['pointerdown', 'wheel', 'keyup'].map((name) =>
        fromEvent(list, name, { passive: true }),
      );
      // Goes through `turn`, as a touch can call the list back to the rows that show while others
      // load.
      const holding = merge(...gestures).subscribe(() => this.turn({ type: 'touched' }));
      onCleanup(() => holding.unsubscribe());
    });

    // If the load ends after 300 ms, the timer is cleared and nothing appears. The toast also goes
    // when the user no longer waits, for example because a touch has kept the present rows.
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

  /** For whoever taps for it. The user can have allowed the position since the start. */
  protected readonly reload = (): Promise<void> => {
    // Not awaited, so the reload does not depend on whether or when a position is found.
    void this.positionService.search();
    return this.beginAnew();
  };

  /** The list of where the device is now. */
  private beginAnew(): Promise<void> {
    // Noted before the reload, because `loadLocations` moves the heading to the present point only
    // while `isAsked` is set.
    this.note({ type: 'asked' });
    return this.locations.reload();
  }

  private followDevice(): void {
    const device = this.positionService.presentPosition;
    if (device) this.turn({ type: 'found', device, isScrolled: this.isScrolled() });
  }

  /**
   * The scroll position depends on `beginsAtTop`, which this event has just set. Then the present
   * fix is offered again, since the course ignores fixes while the first rows around the device
   * load.
   */
  private arrive(): void {
    this.note({ type: 'arrived' });
    if (this.course().beginsAtTop) void this.list()?.nativeElement.closest('ion-content')!.scrollToTop();
    this.followDevice();
  }

  private note(event: ListEvent): void {
    this.course.update((course) => next(course, event));
  }

  /** What happens can lead the list elsewhere, or back from there. */
  private turn(event: ListEvent): void {
    // Points are compared by identity: `next` hands on the same object if the list stays. A
    // heading equal to `listed` means back to the rows that show, which are renewed; any other
    // point needs a reload.
    const before = this.course().heading;
    this.note(event);
    const { heading, listed } = this.course();
    if (heading !== before) void (heading === listed ? this.locations.renew() : this.locations.reload());
  }

  /**
   * A searched place goes before the device. Without either, `here` is marked as the centre, whose
   * rows are not sorted by distance.
   */
  private findPoint(): ListPoint {
    const place = this.searchedPlace.current();
    const { currentPosition, here } = this.locationResource;
    const { latitude, longitude } = place ?? here;
    return { latitude, longitude, of: place ? 'search' : currentPosition ? 'device' : 'centre' };
  }

  /**
   * True once the top of the list has moved above the top of the content, for example to -120
   * while the content begins at 56.
   */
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
    const device = this.positionService.presentPosition;
    // Only a first load starts a new course. A later one from offset 0 goes to the present point
    // if somebody has asked for it; otherwise it keeps the heading that `turn` has set.
    if (isFirst) this.course.set(startAt(this.findPoint(), device, this.isPartner));
    else if (!offset && this.isAsked()) this.note({ type: 'sent', point: this.findPoint(), device });
    const { heading, listed = heading } = this.course();
    // Further pages continue what is listed, also after a reload has failed.
    const point = this.locations.isLoading() ? heading : listed;
    return this.locationResource.queryCachedPage(point, offset).pipe(
      map(({ around, locations }) => {
        // The first load can bring rows twice: those of the last time, then the fresh ones, which arrive in their place.
        const hasBegun = !!this.course().listed;
        // Gives the course its `listed` point, which the next line relies on. Rows kept from last
        // time can lie around another point than the one requested, and are sorted around theirs.
        if (!hasBegun) this.note({ type: 'begun', around });
        const place = hasBegun ? point : this.course().listed!;
        if (offset || place.of === 'centre') return locations;
        // A location whose distance cannot be told counts as 0 m and so comes first.
        const distance = ({ coordinates }: LocationModel) => metresBetween(place, coordinates) ?? 0;
        return locations.toSorted((a, b) => distance(a) - distance(b));
      }),
    );
  }
}
