import { computed, DestroyRef, inject, Injectable, signal } from '@angular/core';
import { filter, map, type Observable, Subscription } from 'rxjs';
import { Utilities } from '@core/overlays/utilities';
import { LocationResource } from '@core/stations/location-resource';
import { text } from '@core/texts/translator';
import type { LocationModel } from '@models/location';

/** A response that comes sooner shows without a word about loading. */
const patience = 500; // ms

/** The location whose marker was tapped. Only the last tap counts. */
@Injectable()
export class SelectedStation {
  private readonly locationResource = inject(LocationResource);
  private readonly utilities = inject(Utilities);

  private readonly selected = signal<LocationModel | null>(null);
  private readonly late = signal(false);
  readonly location = this.selected.asReadonly();
  /** Whether the user should be told that it takes time. */
  readonly isLoading = this.late.asReadonly();

  private request = Subscription.EMPTY;
  private readonly tapped = signal<LocationModel | undefined>(undefined);
  /** From the tap on. */
  readonly isOpen = computed(() => !!this.tapped());

  constructor() {
    inject(DestroyRef).onDestroy(() => this.close());
  }

  /** False while the marker's own location shows, which lacks operator and opening hours. */
  get hasDetails(): boolean {
    return this.selected() !== this.tapped();
  }

  select(tapped: LocationModel): void {
    this.close();
    this.tapped.set(tapped);
    const timer = setTimeout(() => this.late.set(true), patience);
    const end = () => {
      clearTimeout(timer);
      this.late.set(false);
    };
    const finish = (reason: unknown) => {
      end();
      if (this.selected()) return;
      this.tapped.set(undefined);
      console.error('Error on loading location data: ', reason);
      this.utilities.displayToast(text('Es trat ein Fehler beim Laden der Standortdaten auf.'));
    };
    this.request = this.query(tapped).subscribe({
      next: (location) => {
        end();
        this.selected.set(location);
      },
      error: finish,
      complete: () => finish('Keine Standortdaten empfangen'),
    });
    this.request.add(end);
  }

  /** Reloads the location that is shown. */
  refresh(): void {
    const shown = this.selected();
    if (!shown) return;
    this.request.unsubscribe();
    this.request = this.query(shown).subscribe({
      next: (location) => this.selected.set(location),
      error: () => undefined,
    });
  }

  close(): void {
    this.request.unsubscribe();
    this.selected.set(null);
    this.tapped.set(undefined);
  }

  /** A marker can know more than the cached details, and grows newer with every load of the area. */
  private query(known: LocationModel): Observable<LocationModel> {
    const { loadedAt } = known;
    return this.locationResource.queryCachedLocation(known.id).pipe(
      filter((location) => !!location),
      map((location) => (location.loadedAt < loadedAt ? known : location)),
    );
  }
}
