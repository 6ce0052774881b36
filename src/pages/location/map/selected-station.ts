import { DestroyRef, inject, Injectable, signal } from '@angular/core';
import { Subscription } from 'rxjs';
import { Utilities } from '@core/overlays/utilities';
import { LocationResource } from '@core/stations/location-resource';
import { text } from '@core/texts/translator';
import type { LocationModel } from '@models/location';

/** A response that comes sooner shows without a word about loading. */
const patience = 500; // ms

/** The location whose marker was tapped. Only the last tap counts, and nothing on screen gives way to older news. */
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
  private tapped: LocationModel | undefined;
  /** Of the newest news, as it was when it came: a marker's location grows newer with every load of the area. */
  private knownAt = 0;

  constructor() {
    inject(DestroyRef).onDestroy(() => this.close());
  }

  /** False while the marker's own location shows, which lacks operator and opening hours. */
  get hasDetails(): boolean {
    return this.selected() !== this.tapped;
  }

  select(tapped: LocationModel): void {
    this.close();
    this.tapped = tapped;
    this.knownAt = tapped.loadedAt;
    const timer = setTimeout(() => this.late.set(true), patience);
    const end = () => {
      clearTimeout(timer);
      this.late.set(false);
    };
    const finish = (reason: unknown) => {
      end();
      if (this.selected()) return;
      console.error('Error on loading location data: ', reason);
      this.utilities.displayToast(text('Es trat ein Fehler beim Laden der Standortdaten auf.'));
    };
    this.request = this.locationResource.queryCachedLocation(tapped.id).subscribe({
      next: (location) => {
        if (!location) return;
        end();
        // The marker may know more than the cache.
        if (!this.selected()) this.selected.set(tapped);
        this.show(location);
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
    this.request = this.locationResource.queryCachedLocation(shown.id).subscribe({
      next: (location) => location && this.show(location),
      error: () => undefined,
    });
  }

  close(): void {
    this.request.unsubscribe();
    this.selected.set(null);
  }

  private show(location: LocationModel): void {
    if (location.loadedAt < this.knownAt) return;
    this.knownAt = location.loadedAt;
    this.selected.set(location);
  }
}
