import { Component, computed, inject, output, signal } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { catchError, filter, of, Subject, switchMap, take, tap, timer } from 'rxjs';
import { MapPort, type PlacePrediction } from '@core/map/map-port';
import { ConsentStore } from '@core/session/consent-store';
import { TranslatePipe } from '@core/texts/translator';

/** How long nobody must have typed before a request goes to the map service. */
export const typingPause = 500; // ms

/** The places that a typed text may mean, to stand below its field. */
@Component({
  selector: 'place-suggestions',
  imports: [TranslatePipe],
  template: `
    @if (!mapPort.maps) {
      <p>
        {{
          (isGoogleEnabled
            ? 'Sie können nach Orten suchen, sobald die Google-Dienste geladen sind.'
            : 'Die Google-Dienste sind ausgeschaltet. Um nach Orten zu suchen, schalten Sie sie im Menü unter „Einstellungen“ ein.'
          ) | translate
        }}
      </p>
    }
    <ul aria-live="assertive">
      @for (place of places(); track place.place_id) {
        <li>
          <button type="button" (click)="chosen.emit(place)">
            <span class="icon icon-lm-map-pin" aria-hidden="true"></span>
            {{ place.description }}
          </button>
        </li>
      }
    </ul>
    @if (places().length) {
      <!-- The service's terms ask for its name beside its predictions. -->
      <p class="attribution" translate="no">Google Maps</p>
    }
  `,
  styleUrl: './place-suggestions.css',
})
export class PlaceSuggestions {
  readonly chosen = output<PlacePrediction>();

  protected readonly mapPort = inject(MapPort);
  protected readonly isGoogleEnabled = inject(ConsentStore).hasGoogleConsent();
  protected readonly places = signal<readonly PlacePrediction[]>([]);
  private readonly searches = new Subject<string>();
  /** What was typed before the library has come is searched for then. */
  private readonly mapsArrived = toObservable(computed(() => this.mapPort.maps)).pipe(
    filter(Boolean),
    take(1),
  );

  constructor() {
    this.searches
      .pipe(
        switchMap((typed) => (typed ? this.findPlaces(typed) : of([]))),
        takeUntilDestroyed(),
      )
      .subscribe((places) => this.places.set(places));
  }

  /** Each search takes the place of the one before. An empty text clears the list at once. */
  search(typed: string): void {
    this.searches.next(typed.trim());
  }

  private findPlaces(typed: string) {
    return timer(typingPause).pipe(
      switchMap(() => this.mapsArrived),
      switchMap(() => {
        console.debug('Searched for: ', typed);
        return this.mapPort.findPlaces(typed);
      }),
      catchError(() => of([])),
      tap(({ length }) =>
        console.debug(length ? `Autocomplete done with ${length} results.` : 'Autocomplete no results found'),
      ),
    );
  }
}
