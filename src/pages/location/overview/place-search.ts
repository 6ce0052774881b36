/*
 * Turns typed text or a chosen suggestion into the place kept in SearchedPlace. Typing feeds the
 * suggestions, while choosing and submitting both end in find(), which geocodes and stores the
 * result. Whatever takes time on the way to that place goes through requests, so that typing on or
 * clearing also stops a geocoding under way.
 */
import { Component, effect, type ElementRef, inject, input, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { catchError, defer, EMPTY, type Observable, Subject, switchAll, tap, timer } from 'rxjs';
import { PlaceSuggestions, typingPause } from '@components/place-suggestions';
import { isUnknownPlace, MapPort, type PlacePrediction } from '@core/map/map-port';
import { Utilities } from '@core/overlays/utilities';
import { SearchedPlace } from '@core/stations/searched-place';
import { text, TranslatePipe } from '@core/texts/translator';

const focusAfter = 150; // ms

/** Finds the place around which the user wants to see locations. */
@Component({
  selector: 'place-search',
  imports: [PlaceSuggestions, TranslatePipe],
  templateUrl: './place-search.html',
  styleUrl: './place-search.css',
  host: { '[hidden]': '!isOpen()' },
})
export class PlaceSearch {
  private readonly mapPort = inject(MapPort);
  private readonly searchedPlace = inject(SearchedPlace);
  private readonly utilities = inject(Utilities);

  /** A closed search keeps what was typed and found. */
  readonly isOpen = input.required<boolean>();

  protected readonly query = signal('');

  /** Each step of the search takes the place of the one before, whose response comes too late. */
  private readonly requests = new Subject<Observable<unknown>>();
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');
  private readonly suggestions = viewChild.required(PlaceSuggestions);

  constructor() {
    // One subscription serves all searches. An error that got through would end it, and no later
    // search would run, so each inner stream has to catch its own.
    this.requests.pipe(switchAll(), takeUntilDestroyed()).subscribe();
    // A place set elsewhere closes the suggestions, too. The view child does not exist yet in the
    // constructor, so this relies on changed not emitting at once on subscribing.
    this.searchedPlace.changed.pipe(takeUntilDestroyed()).subscribe(() => this.suggestions().search(''));
    // Closing the search within the delay cancels the timer, so a field that is hidden again does
    // not get the focus.
    effect((onCleanup) => {
      if (!this.isOpen()) return;
      const timer = setTimeout(() => this.field().nativeElement.focus(), focusAfter);
      onCleanup(() => clearTimeout(timer));
    });
  }

  /**
   * Any text sends EMPTY, which only stops the step before. An emptied field forgets the place
   * after the typing pause, so somebody who deletes a word to type another keeps the old place
   * meanwhile.
   */
  protected search(typed: string): void {
    this.query.set(typed);
    this.suggestions().search(typed);
    this.requests.next(typed ? EMPTY : timer(typingPause).pipe(tap(() => this.searchedPlace.set(null))));
  }

  /**
   * Forgets the place at once, without the pause. EMPTY goes first, or a geocoding still under way
   * could set a place again afterwards.
   */
  protected clear(): void {
    this.query.set('');
    this.requests.next(EMPTY);
    this.searchedPlace.set(null);
    this.field().nativeElement.focus();
  }

  /**
   * The id finds exactly the suggested place; the description is for the field, and for the name
   * if the result offers none.
   */
  protected choose({ description, place_id }: PlacePrediction): void {
    console.debug('selected result: ', description);
    this.query.set(description);
    this.find({ placeId: place_id });
  }

  protected submit(event: Event): void {
    event.preventDefault();
    // A phone's keyboard would lie over what is found, and over the message that nothing is. At a desk people type on.
    if (matchMedia('(pointer: coarse)').matches) this.field().nativeElement.blur();
    // The region favours German results for an ambiguous name but does not exclude others.
    this.find({ address: this.query(), region: 'de' });
  }

  /**
   * Old suggestions and the last message go first, even if the map library is missing and nothing
   * can be searched.
   */
  private find(request: google.maps.GeocoderRequest): void {
    this.suggestions().search('');
    this.utilities.dismissOutcome();
    if (!this.mapPort.maps) return;
    this.requests.next(
      defer(() => this.mapPort.geocode(request)).pipe(
        tap(([{ geometry, address_components }]) => {
          // A house number says nothing without its street.
          const named = address_components.find(({ types }) => !types.includes('street_number'));
          // For the components '12', 'Hauptstraße', 'Köln' the name is 'Hauptstraße'. With nothing
          // but a house number it is the text in the field.
          this.searchedPlace.set({
            latitude: geometry.location.lat(),
            longitude: geometry.location.lng(),
            name: named?.long_name ?? this.query(),
          });
        }),
        catchError((error: unknown) => {
          // An unknown place clears the former one, while after any other failure it stays, since
          // the search has told nothing about it.
          if (isUnknownPlace(error)) this.searchedPlace.set(null);
          this.utilities.displayOutcome(
            isUnknownPlace(error)
              ? text('Zu Ihrer Suche konnte leider keine Adresse ermittelt werden.')
              : text('Der Server ist gerade nicht erreichbar. Bitte versuchen Sie es erneut.'),
          );
          return EMPTY;
        }),
      ),
    );
  }
}
