/*
 * Lets a partner pick a manufacturer, then a model, and registers the station. The chosen brand
 * drives everything else: it is turned into a signal, which reloads the models, resets the model
 * field and decides between the form here and the projected content. After a successful submission
 * the page is popped.
 */
import { Component, computed, effect, inject, input, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NonNullableFormBuilder, ReactiveFormsModule, Validators } from '@angular/forms';
import { map, of } from 'rxjs';
import { SelectField } from '@components/forms/select-field';
import { SubmitButton } from '@components/forms/submit-button';
import { TextField } from '@components/forms/text-field';
import { LoadState } from '@components/loading/load-state';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { action } from '@core/overlays/action';
import { messageOf } from '@core/rest/request-error';
import { text } from '@core/texts/translator';
import { ChargingStationsResource } from './charging-stations-resource';
import { DeviceDialogs } from './device-dialogs';

/** Adds a station by manufacturer and model. Korvelin's devices go by their numbers: that form is its content. */
@Component({
  selector: 'station-catalogue',
  imports: [LoadState, ReactiveFormsModule, SelectField, SubmitButton, TextField],
  template: `
    @let controls = emobilityStationForm.controls;
    <load-state [of]="manufacturers" />
    @if (manufacturers.value(); as options) {
      <select-field label="Hersteller" required [options]="options" [control]="controls.manufactures" />
      @if (isManufacturerKorvelin()) {
        <ng-content />
      } @else {
        <form [formGroup]="emobilityStationForm" (ngSubmit)="submitEmobilityStation()">
          <load-state [of]="models" />
          @if (models.value(); as options) {
            <select-field label="Model" required [options]="options" [control]="controls.stationModel" />
          }
          <text-field
            label="ChargeBox Identity"
            required
            autocapitalize="none"
            [control]="controls.chargeBoxIdentity"
          />
          <submit-button label="Hinzufügen" [form]="emobilityStationForm" />
        </form>
      }
    }
  `,
})
export class StationCatalogue {
  readonly locationId = input.required<number | string>();
  readonly productId = input<string>();

  private readonly nav = inject(NavService);
  private readonly resource = inject(ChargingStationsResource);
  private readonly dialogs = inject(DeviceDialogs);

  /**
   * The selects start with null, which `Validators.required` rejects, so nothing counts as chosen
   * until the partner does so.
   */
  protected readonly emobilityStationForm = inject(NonNullableFormBuilder).group({
    manufactures: [null as string | null, Validators.required],
    stationModel: [null as string | null, Validators.required],
    chargeBoxIdentity: ['', Validators.required],
  });
  /**
   * `valueChanges` does not emit the initial value, so this is undefined until the first choice.
   */
  private readonly brand = toSignal(this.emobilityStationForm.controls.manufactures.valueChanges);
  /**
   * Tests for the name anywhere in the brand and in any case, so spelling variants or an added
   * legal form still lead to the projected form.
   */
  protected readonly isManufacturerKorvelin = computed(() => /korvelin/i.test(this.brand() ?? ''));

  protected readonly manufacturers = new Loader(() =>
    this.resource
      .getEmobilityChargingStacionsManufactors()
      .pipe(map((all) => all.map(({ brandName }) => ({ value: brandName, label: brandName })))),
  );
  /**
   * Loaded again for each brand, as the options must belong to the chosen manufacturer.
   */
  protected readonly models = new Loader(() => this.loadModels(), { dependsOn: this.brand });

  protected readonly submitEmobilityStation = action({
    isCostly: true,
    form: () => this.emobilityStationForm,
    send: () => {
      const { stationModel, chargeBoxIdentity } = this.emobilityStationForm.getRawValue();
      return this.resource.addChargingStation({
        locationId: this.locationId(),
        productId: this.productId()!,
        stationModelUuid: stationModel,
        chargeBoxIdentity,
      });
    },
    // `||` also replaces an empty server message with the default text.
    success: ({ messageLocalized }) => messageLocalized || text('Ladestation erfolgreich angelegt'),
    failure: (error) => messageOf(error) ?? text('Es trat ein Fehler auf.'),
    unconfirmed: () => this.dialogs.tellUnconfirmed(),
    done: () => this.nav.pop(),
  });

  constructor() {
    const { stationModel } = this.emobilityStationForm.controls;
    // Runs once at the start too, when no brand is chosen, and so disables the model field. On
    // each later change it clears the model, because one of the former brand must not be sent with
    // the new one. The reset is untracked so that the brand stays the only trigger.
    effect(() => {
      const hasBrand = !!this.brand();
      untracked(() => stationModel.reset({ value: null, disabled: !hasBrand }));
    });
  }

  private loadModels() {
    const brand = this.brand();
    // Without a brand there is nothing to match, and the brand with the projected form needs no
    // models. An empty list saves the request in both cases.
    if (!brand || this.isManufacturerKorvelin()) return of([]);
    // The request brings models of all brands, so they are filtered here. The comparison is exact,
    // which works because the select's value is the `brandName` from the manufacturers' list. For
    // brand 'A', models 'm1' of 'A' and 'm2' of 'B' leave the single option 'm1', with its uuid as
    // value.
    return this.resource
      .getEmobilityStationModels()
      .pipe(
        map((all) =>
          all
            .filter(({ brandName }) => brandName === brand)
            .map(({ uuid, modelName }) => ({ value: uuid, label: modelName })),
        ),
      );
  }
}
