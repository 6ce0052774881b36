/*
 * Finds out which location a report is about, lets the user complete the form and sends it.
 * `findCandidates()` yields either one known location or a list to choose from, and the reported
 * location, the options and the visibility of the form are all derived from its result. A known
 * location is copied into the form by an effect, while the user's own choice comes back out of the
 * form through `chosenId`.
 */
import { Component, computed, effect, inject, input } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { RadioField } from '@components/forms/radio-field';
import { SelectField } from '@components/forms/select-field';
import { SubmitButton } from '@components/forms/submit-button';
import { TextArea } from '@components/forms/text-area';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { LocationResource } from '@core/stations/location-resource';
import { PositionService } from '@core/stations/position-service';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { text, TranslatePipe } from '@core/texts/translator';
import { IonContent } from '@ionic/angular/ion-content';
import type { EvseModel } from '@models/evse';
import type { LocationModel } from '@models/location';
import { DisturbanceType } from '@models/location-enums';
import { catchError, concat, defer, EMPTY, filter, map, type Observable, of, switchMap } from 'rxjs';
import { FeedbackResource, messageUnconfirmed } from './feedback-resource';

/** The location as it is known without asking the user, or those to choose from. */
interface Candidates {
  /**
   * Each result of `findCandidates()` sets one of the two. Where both are read, `known` goes
   * first.
   */
  readonly known?: LocationModel;
  readonly own?: readonly LocationModel[];
}

/** Reports that something is wrong with a charging point or its location. Opened as a modal. */
@Component({
  selector: 'disturbance-report',
  imports: [
    ClientTextPipe,
    IonContent,
    LoadState,
    PageHeader,
    RadioField,
    ReactiveFormsModule,
    SelectField,
    SubmitButton,
    TextArea,
    TranslatePipe,
  ],
  templateUrl: './disturbance-report.html',
})
export default class DisturbanceReportComponent {
  /** Chosen from the start. */
  readonly evse = input<EvseModel>();
  /** Without one it is that of the charging point, or the user's choice. */
  readonly location = input<LocationModel>();

  private readonly feedbackResource = inject(FeedbackResource);
  private readonly locationResource = inject(LocationResource);
  private readonly nav = inject(NavService);
  private readonly positionService = inject(PositionService);

  /**
   * The charging point may stay null, but a location and a message are required. The non-nullable
   * builder makes `reset()` return a control to the value given here.
   */
  protected readonly disturbanceForm = inject(NonNullableFormBuilder).group({
    /** The `uid` of a charging point. */
    evse: [null as string | null],
    location: [null as number | null, Validators.required],
    type: [DisturbanceType.Other as DisturbanceType],
    message: ['', Validators.required],
  });
  protected readonly formDisturbanceTypeOptions = [
    { value: DisturbanceType.Vandalism, label: text('Vandalismus') },
    { value: DisturbanceType.Other, label: text('Sonstige Störung') },
  ];

  protected readonly candidates: Loader<Candidates> = new Loader(() => this.findCandidates(), {
    failure: text('Leider konnten die Standorte nicht geladen werden.'),
  });
  /**
   * Undefined until the control changes for the first time, so no location of the list counts as
   * reported before the user has chosen.
   */
  private readonly chosenId = toSignal(this.disturbanceForm.controls.location.valueChanges);
  protected readonly reportedLocation = computed(() => {
    const { known, own } = this.candidates.value() ?? {};
    return known ?? own?.find(({ id }) => id === this.chosenId());
  });
  /** Another network's charging points are none of ours: users see whom to call, if anybody. */
  protected readonly hasForm = computed(() => {
    // A known location decides by `roaming` alone. Otherwise there has to be at least one to
    // choose from, so this is false while loading and for an empty list.
    const { known, own } = this.candidates.value() ?? {};
    return known ? !known.roaming : !!own?.length;
  });
  /**
   * The name Nordhof with the address Ring 1 becomes "Nordhof, Ring 1"; if both are equal, the
   * name stands alone.
   */
  protected readonly locationOptions = computed(() =>
    this.candidates.value()?.own?.map(({ id, name, address }) => ({
      value: id,
      label: address === name ? name : `${name}, ${address}`,
    })),
  );
  protected readonly evseOptions = computed(
    () => this.reportedLocation()?.evses.map(({ uid, id }) => ({ value: uid, label: id })) ?? [],
  );

  protected readonly sendDisturbance = action({
    form: () => this.disturbanceForm,
    send: () => {
      const { type, message, location, evse } = this.disturbanceForm.getRawValue();
      // The `!` relies on the required validator: the form has to be valid by the time this runs.
      return this.feedbackResource.submitEmobilityError(type, message, location!, evse);
    },
    success: text('Ihre Nachricht wurde übermittelt.'),
    unconfirmed: messageUnconfirmed,
    done: () => this.nav.close(),
  });

  constructor() {
    const { evse, location } = this.disturbanceForm.controls;
    // A charging point belongs to one location, so it must not outlive a change of location.
    location.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => evse.reset());
    // Reduced to the id, so that a later answer about the same location doesn't run the effect
    // again and overwrite the charging point that the user has picked since.
    const knownId = computed(() => this.candidates.value()?.known?.id);
    effect(() => {
      if (knownId() === undefined) return;
      // The location has to be set first: its change resets the charging point at once, and in the
      // reverse order the preselected one would be lost.
      location.setValue(knownId()!);
      evse.setValue(this.evse()?.uid ?? null);
    });
  }

  private findCandidates(): Observable<Candidates> {
    const id = this.evse()?.locationId;
    // `defer` puts the check off until `concat` subscribes, which is after the request for the
    // charging point's location has completed. If that brought a location, nothing follows; if it
    // failed or found none, the user gets the list.
    const own = defer(() =>
      this.candidates.value()?.known
        ? EMPTY
        : this.positionService.settled.pipe(
            switchMap(() => this.locationResource.queryCachedLocations()),
            map((all) => ({ own: all.filter(({ roaming }) => !roaming) })),
          ),
    );
    // A given location needs no request and takes precedence over that of the charging point.
    if (this.location()) return of({ known: this.location() });
    if (!id) return own;
    const ofEvse = this.locationResource.queryCachedLocation(id).pipe(
      filter(Boolean),
      map((known) => ({ known })),
      // The cached one will do, or the user's choice.
      catchError(() => EMPTY),
    );
    return concat(ofEvse, own);
  }
}
