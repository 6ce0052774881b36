/*
 * Lays out what is about to be saved, with wording and icon chosen by `editMode`, and closes with
 * `true` when the partner confirms. The address and directions are read from the form, while
 * tariffs and service partner come as plain names, because they aren't part of that form.
 */
import { Component, inject, input } from '@angular/core';
import { DataItem } from '@components/data-sheet';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { ClientResource } from '@core/editions/client-resource';
import { closeWith } from '@core/navigation/nav-service';
import type { LocationForm } from './location-form';
import { LocationReview } from './location-review';

/** The review before a location is created or changed. Opened as a modal. */
@Component({
  selector: 'location-add-confirm',
  imports: [DataItem, DefaultValuePipe, LocationReview],
  template: `
    <location-review
      [form]="addLocationForm()"
      [buttonText]="editMode() ? 'Standort aktualisieren' : 'Standort anlegen'"
      [icon]="editMode() ? 'lm-repeat' : 'lm-add-location'"
      (confirmed)="close(true)"
    >
      <data-item label="Optionale Anfahrtsbeschreibung">
        {{ addLocationForm().controls.directions.value | defaultValue }}
      </data-item>
      @if (tariff()) {
        <data-item label="Tarif">{{ tariff() }}</data-item>
      }
      @if (servicePartnersIsEnabled && !editMode()) {
        <data-item label="Servicepartner">{{ servicePartner() | defaultValue }}</data-item>
      }
      @if (adHocTariff()) {
        <data-item label="Ad-Hoc Tarif">{{ adHocTariff() }}</data-item>
      }
    </location-review>
  `,
})
export default class LocationAddConfirmComponent {
  readonly addLocationForm = input.required<LocationForm>();
  /**
   * Also drops the line of the service partner, which appears for a new location only, and only if
   * the edition has service partners enabled.
   */
  readonly editMode = input(false);
  /** The names of what is chosen. */
  readonly tariff = input<string>();
  readonly adHocTariff = input<string>();
  /**
   * A missing name still gets its line, filled by `defaultValue`, whereas the line of a missing
   * tariff is left out.
   */
  readonly servicePartner = input<string>();

  readonly close = closeWith<true>();

  protected readonly servicePartnersIsEnabled = inject(ClientResource).getServicePartnersIsEnabled();
}
