import { inject, Injectable, signal } from '@angular/core';
import { defer, last, type Observable, Subject, takeUntil, tap } from 'rxjs';
import { listPageSize } from '@core/stations/first-stations';
import { LocationResource } from '@core/stations/location-resource';
import { SearchedPlace } from '@core/stations/searched-place';
import type { LocationModel } from '@models/location';
import type { Coordinates } from '@models/station-context';

/** The locations around a point, the nearest first, loaded a hundred at a time. */
@Injectable()
export class NearbyLocations {
  private readonly searchedPlace = inject(SearchedPlace);
  private readonly locationResource = inject(LocationResource);

  readonly locations = signal<readonly LocationModel[]>([]);
  /** The last page has brought something new, so the server may have more. */
  readonly hasMore = signal(false);
  readonly isLoadingMore = signal(false);
  readonly hasFailedMore = signal(false);

  private pageCount = 0;
  private point = this.findPoint();
  /** Further pages continue what is listed, also after a reload has failed. */
  private listedPoint = this.point;
  private readonly reloaded = new Subject<void>();

  /** Nobody knew a better place than the edition's own. */
  get isAroundCentre(): boolean {
    return this.point.isCentre;
  }

  /**
   * Loads the first page anew. What is on screen stays until the response has come; only locations around another
   * searched place go at once.
   */
  load(): Observable<unknown> {
    return defer(() => {
      this.reloaded.next();
      const point = this.findPoint();
      if (point.place !== this.point.place) this.show([]);
      this.point = point;
      return this.query(point, 0).pipe(
        tap((page) => this.locations().length || this.show(page)),
        last(),
        tap((page) => this.show(page)),
      );
    });
  }

  /** Adds the next page, unless that is under way. An empty one is requested again the next time. */
  async loadMore(): Promise<void> {
    if (this.isLoadingMore()) return;
    this.isLoadingMore.set(true);
    this.hasFailedMore.set(false);
    const listed = this.locations().length;
    const pages = this.query(this.listedPoint, listPageSize * this.pageCount).pipe(
      tap((page) => this.add(page)),
      last(),
      takeUntil(this.reloaded),
    );
    await pages
      .forEach((page) => {
        if (page.length) this.pageCount++;
        this.hasMore.set(this.locations().length > listed);
      })
      .catch(() => this.hasFailedMore.set(true));
    this.isLoadingMore.set(false);
  }

  private findPoint() {
    const place = this.searchedPlace.current();
    const { currentPosition, here } = this.locationResource;
    const { latitude, longitude } = place ?? here;
    return { place, latitude, longitude, isCentre: !place && !currentPosition };
  }

  private query({ latitude, longitude }: Coordinates, offset: number): Observable<LocationModel[]> {
    return this.locationResource.queryCachedLocations(latitude, longitude, offset);
  }

  private show(page: readonly LocationModel[]): void {
    const { compareDistanceToSearchedPlace, compareDistanceToCurrentPosition } = this.locationResource;
    this.listedPoint = this.point;
    this.pageCount = 1;
    this.hasFailedMore.set(false);
    this.hasMore.set(page.length > 0);
    this.locations.set(
      page.toSorted(this.point.place ? compareDistanceToSearchedPlace : compareDistanceToCurrentPosition),
    );
  }

  /** What is listed already stays in its place. */
  private add(page: readonly LocationModel[]): void {
    const byId = new Map(this.locations().map((location) => [location.id, location]));
    for (const location of page) byId.set(location.id, location);
    this.locations.set([...byId.values()]);
  }
}
