import { NgComponentOutlet } from '@angular/common';
import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { EMPTY, filter, type Observable, of } from 'rxjs';
import { FloatingActions } from '@components/floating-actions';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { ClientResource } from '@core/editions/client-resource';
import { Loader } from '@core/loading/loader';
import { PAGE_TABLE } from '@core/navigation/page-table';
import { pageIsShown } from '@core/navigation/page-visits';
import { Overlays } from '@core/overlays/overlays';
import { UserResource } from '@core/session/user-resource';
import { LocationResource } from '@core/stations/location-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import type { EvseModel } from '@models/evse';
import type { LocationModel } from '@models/location';
import { LocationDetailsEnduserComponent } from './location-details-enduser';
import { listPartnerActions, type LocationAction } from './partner-actions';

/** Free charging points first, then by id. */
const byAvailability = (a: EvseModel, b: EvseModel) =>
  Number(b.availableNow) - Number(a.availableNow) || (a.id < b.id ? -1 : 1);

/** One charging location, for drivers and for those who run it. */
@Component({
  selector: 'location-details-overview',
  imports: [
    ClientTextPipe,
    FloatingActions,
    IonContent,
    LoadState,
    LocationDetailsEnduserComponent,
    NgComponentOutlet,
    PageHeader,
    TranslatePipe,
  ],
  templateUrl: './location-details-overview.html',
  styleUrl: './location-details-overview.css',
})
export default class LocationDetailsOverviewComponent {
  /** Shown without a request; whoever comes back to the page sees what the server says then. */
  readonly location = input<LocationModel>();
  readonly locationId = input<number | string>();
  /** These two only complete the page's URL. */
  readonly countryId = input<string>();
  readonly operatorId = input<string>();

  protected readonly clientResource = inject(ClientResource);
  private readonly locationResource = inject(LocationResource);
  private readonly overlays = inject(Overlays);
  private readonly pages = inject(PAGE_TABLE);
  private readonly userResource = inject(UserResource);

  protected readonly isForDrivers = this.clientResource.isDriverApp();
  /** Null when the server says that there is no such location. */
  protected readonly details: Loader<LocationModel | null> = new Loader(() => this.loadLocationData(), {
    onEveryVisit: true,
    afterAbsence: true,
    failure: text('Leider ist ein Fehler beim Abruf der Standortdaten aufgetreten.'),
  });
  protected readonly shown = computed(() => {
    const loaded = this.details.value();
    return loaded === undefined ? this.location() : (loaded ?? undefined);
  });
  /** For the header, which counts the connectors that the filter hides, too. */
  protected readonly unfiltered = computed(() => this.shown()?.unfiltered);
  /** They keep the order in which they have first shown: somebody may be about to tap the one at which they stand. */
  protected readonly sortedEvses = linkedSignal<readonly EvseModel[], readonly EvseModel[]>({
    source: () => this.shown()?.evses ?? [],
    computation: (evses, previous) => {
      const places = previous?.value.map(({ id }) => id) ?? [];
      // What is new comes last.
      const placeOf = ({ id }: EvseModel) => (places.includes(id) ? places.indexOf(id) : places.length);
      return evses.toSorted((a, b) => placeOf(a) - placeOf(b) || byAvailability(a, b));
    },
  });
  /** The code of the partners' tree, which drivers never load. */
  protected readonly partnerBranch = new Loader(() =>
    this.isForDrivers ? EMPTY : this.pages['location-details-locationpartner'].load(),
  );
  protected readonly actions = this.listActions();

  constructor() {
    this.userResource.userLogin
      .pipe(filter(pageIsShown()), takeUntilDestroyed())
      .subscribe(() => void this.details.reload());
  }

  private loadLocationData(): Observable<LocationModel | null> {
    const given = this.location();
    if (given && this.details.value() === undefined) return of(given);
    const id = parseInt(String(this.locationId()), 10);
    if (isNaN(id)) return of(null);
    return this.locationResource.queryCachedLocation(id);
  }

  private listActions(): readonly LocationAction[] {
    const report: LocationAction = {
      label: text('Störung melden'),
      icon: 'lm-warning',
      run: (location) => this.overlays.openModal('disturbance-report', { location }),
    };
    if (!this.isForDrivers) return [report, ...listPartnerActions()];
    const navigate: LocationAction = {
      label: text('Navigation starten'),
      icon: 'lm-navigation',
      run: (location) => location.startNavigation(),
    };
    return [navigate, report];
  }
}
