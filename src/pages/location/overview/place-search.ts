import { Component, effect, type ElementRef, inject, input, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import {
  catchError,
  defer,
  EMPTY,
  type Observable,
  of,
  Subject,
  switchAll,
  switchMap,
  tap,
  timer,
} from 'rxjs';
import { MapPort, type PlacePrediction } from '@core/map/map-port';
import { Utilities } from '@core/overlays/utilities';
import { SearchedPlace } from '@core/stations/searched-place';
import { text, TranslatePipe } from '@core/texts/translator';

const focusAfter = 150; // ms
/** How long nobody must have typed before the map service is asked. */
const typingPause = 500; // ms

/** Finds the place around which the user wants to see locations. */
@Component({
  selector: 'place-search',
  imports: [TranslatePipe],
  templateUrl: './place-search.html',
  styleUrl: './place-search.css',
  host: { '[hidden]': '!isOpen()' },
})
export class PlaceSearch {
  protected readonly mapPort = inject(MapPort);
  private readonly searchedPlace = inject(SearchedPlace);
  private readonly utilities = inject(Utilities);

  /** A closed search keeps what was typed and found. */
  readonly isOpen = input.required<boolean>();

  protected readonly query = signal('');
  protected readonly predictions = signal<readonly PlacePrediction[]>([]);

  /** Each request to the map service takes the place of the one before, whose response comes too late. */
  private readonly questions = new Subject<Observable<unknown>>();
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');

  constructor() {
    this.questions.pipe(switchAll(), takeUntilDestroyed()).subscribe();
    this.searchedPlace.changed.pipe(takeUntilDestroyed()).subscribe(() => this.predictions.set([]));
    effect((onCleanup) => {
      if (!this.isOpen()) return;
      const timer = setTimeout(() => this.field().nativeElement.focus(), focusAfter);
      onCleanup(() => clearTimeout(timer));
    });
  }

  protected search(typed: string): void {
    this.query.set(typed);
    this.questions.next(timer(typingPause).pipe(switchMap(() => this.predict(typed))));
  }

  protected clear(): void {
    this.query.set('');
    this.questions.next(this.predict(''));
    this.field().nativeElement.focus();
  }

  protected choose({ description, place_id }: PlacePrediction): void {
    this.query.set(description);
    this.find({ placeId: place_id });
  }

  protected submit(event: Event): void {
    event.preventDefault();
    this.find({ address: this.query(), region: 'de' });
  }

  private predict(typed: string): Observable<unknown> {
    if (!typed) this.searchedPlace.set(null);
    if (!typed || !this.mapPort.maps) return EMPTY;
    return defer(() => this.mapPort.findPlaces(typed)).pipe(
      catchError(() => of([])),
      tap((predictions) => this.predictions.set(predictions)),
    );
  }

  private find(request: google.maps.GeocoderRequest): void {
    this.predictions.set([]);
    if (!this.mapPort.maps) return;
    this.questions.next(
      defer(() => this.mapPort.geocode(request)).pipe(
        tap(([{ geometry, address_components }]) => {
          // A house number says nothing without its street.
          const named = address_components.find(({ types }) => !types.includes('street_number'));
          this.searchedPlace.set({
            latitude: geometry.location.lat(),
            longitude: geometry.location.lng(),
            name: named?.long_name ?? this.query(),
          });
        }),
        catchError(() => {
          this.searchedPlace.set(null);
          this.utilities.displayToast(text('Zu Ihrer Suche konnte leider keine Adresse ermittelt werden.'));
          return EMPTY;
        }),
      ),
    );
  }
}
