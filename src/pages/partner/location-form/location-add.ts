/*
 * Serves two tasks with one form: `locationString` decides whether a location is created together
 * with its tariffs or an existing one is changed. `edited` loads the record, `fillForm` carries it
 * into the form, and the check button starts `save`. That runs through the review, the sending,
 * the completion of the tariffs and the opening of the details. The form groups and the promise in
 * `tariffs` are the state these steps share.
 */
import { Component, computed, inject, input } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { lastValueFrom, type Observable, of, takeLast } from 'rxjs';
import { TextField } from '@components/forms/text-field';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { fillForm } from '@core/forms/fill-form';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { Overlays } from '@core/overlays/overlays';
import { Utilities } from '@core/overlays/utilities';
import type { Envelope } from '@core/rest/envelope';
import { inTurn } from '@core/rest/in-turn';
import { isUnconfirmed } from '@core/rest/request-error';
import { LocationResource } from '@core/stations/location-resource';
import { TariffZoneResource } from '@core/stations/tariff-zone-resource';
import { text } from '@core/texts/translator';
import type { LocationModel } from '@models/location';
import type { LocationRequest } from '@models/partner-records';
import { type SavedLocation, StandortpartnerResource } from '../standortpartner-resource';
import { CheckButton } from './check-button';
import { LocationFields } from './location-fields';
import { editedInLocation, locationForm, toFormValue, toLocationRequest } from './location-form';
import { LocationSaver } from './location-saver';
import { LocationTerms, termsForm } from './location-terms';

/** Creates a location, or changes the master data of one. */
@Component({
  selector: 'location-add',
  imports: [CheckButton, IonContent, LoadState, LocationFields, LocationTerms, PageHeader, TextField],
  template: `
    <page-header [heading]="editMode() ? 'Standort bearbeiten' : 'Standort hinzufügen'" />
    <ion-content>
      <load-state
        [of]="edited"
        [isEmpty]="!edited.value()"
        [emptyText]="editMode() ? 'Es konnte kein Standort mit dieser ID gefunden werden.' : ''"
      />
      @if (edited.value() || !editMode()) {
        <div class="page-form">
          <location-fields [form]="addLocationForm" [stored]="edited.value()?.coordinates" />
          <text-field
            label="Optionale Anfahrtsbeschreibung"
            [control]="addLocationForm.controls.directions"
          />
          @if (!editMode()) {
            <location-terms [form]="terms" />
          }
          <check-button [form]="editMode() ? addLocationForm : newLocationForm" (passed)="save()" />
        </div>
      }
    </ion-content>
  `,
})
export default class LocationAddComponent {
  /** "new", or country, operator and id of the location, such as "DE-ABC-123". */
  readonly locationString = input.required<string>();
  /** The one to change, as its page shows it. */
  readonly location = input<LocationModel>();

  private readonly locationResource = inject(LocationResource);
  private readonly standortpartnerResource = inject(StandortpartnerResource);
  private readonly tariffZoneResource = inject(TariffZoneResource);
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  private readonly utilities = inject(Utilities);
  private readonly saver = new LocationSaver();

  protected readonly editMode = computed(() => this.locationString() !== 'new');
  protected readonly addLocationForm = locationForm();
  protected readonly terms = termsForm();
  /**
   * Holds the same two groups, not copies of them. A new location is checked together with its
   * terms, a changed one without, as the terms aren't displayed then.
   */
  protected readonly newLocationForm = new FormGroup({ location: this.addLocationForm, terms: this.terms });

  /** Null for a new location, and for one that the server doesn't know. */
  protected readonly edited = new Loader(() => this.loadLocationData(), {
    failure: text('Leider ist ein Fehler beim Abruf der Standortdaten aufgetreten.'),
  });

  /** The first attempt to assign those of a new location. */
  private tariffs: Promise<Envelope | undefined> | undefined;

  protected readonly save = action({
    confirm: () => this.review(),
    send: () => {
      // The loaded record chooses the branch. In edit mode the check button is drawn only once the
      // record is there, so a missing one can't end in a creation.
      const location = this.edited.value();
      return location ? this.change(location) : this.create();
    },
    success: () =>
      this.editMode() ? text('Der Standort wurde aktualisiert.') : text('Der Standort wurde hinzugefügt.'),
    // Before the details open, as they show the tariffs.
    apply: (saved) => this.completeTariffs(saved),
    done: (saved) => this.showDetails(saved),
  });

  constructor() {
    fillForm(this.addLocationForm, this.edited, (location) => {
      const value = toFormValue(location);
      const { houseNumber, identifier } = this.addLocationForm.controls;
      // A location stored without a house number must remain valid. Clearing the validators
      // doesn't recompute the status by itself, so it is done before the value is returned for
      // filling.
      if (!value.houseNumber) houseNumber.clearValidators();
      // Fixed once the location exists. A disabled control also drops out of the group's `value`
      // and validity.
      identifier.disable();
      return value;
    });
  }

  private loadLocationData(): Observable<LocationModel | null> {
    if (!this.editMode()) return of(null);
    // The id of the passed location comes first. Without one it is cut from the string:
    // "DE-ABC-123" gives "123", whereas "DE-A-B-123" doesn't match, because the operator may
    // contain no hyphen, and gives undefined.
    const id = this.location()?.id ?? /^[a-z]+-\w+-(\d+)$/i.exec(this.locationString())?.[1];
    if (!id) {
      void this.nav.setRoot('charging-list-overview');
      // Completes without a value. `of(null)` would instead stand for a location that the server
      // doesn't know.
      return of();
    }
    // All that the form begins with is written back: what is shown or cached may be from before the last change.
    return this.locationResource.queryCachedLocation(Number(id)).pipe(takeLast(1));
  }

  private async review(): Promise<boolean> {
    const { tariffZones, adHoctariffZones, servicePartners } = this.terms.getRawValue();
    // An unset choice becomes undefined, so only names reach the modal. With nothing but a tariff
    // called "Basis" chosen, the three are "Basis", undefined and undefined.
    const [tariff, adHocTariff, servicePartner] = [tariffZones, adHoctariffZones, servicePartners].map(
      (chosen) => (chosen ? chosen.name : undefined),
    );
    return !!(await this.overlays.openModal('location-add-confirm', {
      addLocationForm: this.addLocationForm,
      editMode: this.editMode(),
      tariff,
      adHocTariff,
      servicePartner,
    }));
  }

  /**
   * Built anew from the forms on each read, so `change` and `create` read it once, before they
   * wait for anything.
   */
  private get request(): LocationRequest {
    const terms = this.terms.getRawValue();
    const servicePartnerId = terms.servicePartners ? terms.servicePartners.id : '';
    return { ...toLocationRequest(this.addLocationForm), ...terms, servicePartnerId };
  }

  /**
   * Later spreads win: the form's request is the base, the record just read lies over it, and the
   * partner's own edits come last. Say the form was loaded with the city "Ulm", someone has stored
   * "Bonn" since, and the partner edited only the street: then "Bonn" goes out with the new
   * street.
   */
  private change(location: LocationModel): Promise<SavedLocation> {
    // Both are taken before `inTurn`, so that what was confirmed in the review is sent, even if
    // the turn comes later.
    const [request, edited] = [this.request, editedInLocation(this.addLocationForm)];
    return inTurn('location', async () => {
      // All fields are written, and others may have changed the rest meanwhile.
      const stored = await lastValueFrom(this.locationResource.queryCachedLocation(location.id));
      // A response without id or operator falls back to those of the loaded location. That
      // location also stands in if the query yields no record.
      const { id = location.id, operatorId = location.operatorId } =
        await this.standortpartnerResource.changeEmobilityLocationDataById(
          { ...request, ...toFormValue(stored ?? location), ...edited },
          location.id,
        );
      return { id, operatorId };
    });
  }

  /** The tariffs go out with it, under the same wait: in some editions no page could assign them later. */
  private async create(): Promise<SavedLocation> {
    const saved = await this.saver.save(this.request);
    // The promise is kept, so that `completeTariffs` can pick up this attempt instead of starting
    // with another.
    this.tariffs = this.assignTariffs(saved);
    // Waits for the end but swallows a rejection: the location exists by now, and throwing would
    // make its creation look failed. The field still holds the rejected promise for
    // `completeTariffs`.
    await this.tariffs.catch(() => undefined);
    return saved;
  }

  private async assignTariffs({ id }: SavedLocation): Promise<Envelope | undefined> {
    const { tariffZones, adHoctariffZones } = this.terms.getRawValue();
    // Unset zones contribute an empty list and vanish: a tariff with the id 7 and no ad hoc tariff
    // give [7]. If both are unset, no request is sent.
    const zoneIds = [tariffZones, adHoctariffZones].flatMap((zone) => (zone ? [zone.id] : []));
    if (!zoneIds.length) return undefined;
    return this.tariffZoneResource.changeEmobilityTariffZoneByLocationId(zoneIds, [id]);
  }

  private async completeTariffs(saved: SavedLocation): Promise<void> {
    // Only `create` sets the promise, so a changed location ends here.
    if (!this.tariffs) return;
    // A request without confirmation may still have taken effect, so its text doesn't speak of a
    // failure.
    const explain = (error: unknown) =>
      isUnconfirmed(error)
        ? text('Der Standort wurde hinzugefügt, aber der Tarif wurde nicht bestätigt.')
        : text('Der Standort wurde hinzugefügt, aber der Tarif konnte nicht zugewiesen werden.');
    const assign = () => this.assignTariffs(saved);
    // Gets the first attempt as a promise and `assign` as the way to start another. Repeating it
    // concerns the tariffs alone and doesn't create the location again.
    const response = await this.overlays.complete(assign, { title: text('Tarif'), explain }, this.tariffs);
    // The details open right after this, so the toast has to outlast the change of page.
    if (response?.messageLocalized) this.utilities.displayToastEvenPageChange(response.messageLocalized);
  }

  private async showDetails({ id, operatorId }: SavedLocation): Promise<void> {
    // In spite of the parameter's name this isn't the control `countryId`, but `country`, which
    // the address search fills with the short code, such as "DE".
    const countryId = this.addLocationForm.controls.country.value;
    const parameters = { countryId, operatorId, locationId: id };
    // Names an earlier details page along with this form as pages to replace, since that one would
    // show the location as it was before.
    await this.nav.replace(
      ['location-details-overview', 'location-add'],
      'location-details-overview',
      parameters,
    );
  }
}
