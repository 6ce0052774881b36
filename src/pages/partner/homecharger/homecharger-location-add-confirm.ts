/*
 * Adds the employee's name to the shared location review and turns its confirmation into the
 * modal's result, which the opening page awaits before it goes on to the products.
 */
import { Component, input } from '@angular/core';
import { DataItem } from '@components/data-sheet';
import { closeWith } from '@core/navigation/nav-service';
import type { LocationForm } from '../location-form/location-form';
import { LocationReview } from '../location-form/location-review';

/** The review of an employee's home, before its device is entered. Opened as a modal. */
@Component({
  selector: 'homecharger-location-add-confirm',
  imports: [DataItem, LocationReview],
  template: `
    <location-review
      buttonText="Homecharger anlegen"
      icon="lm-add-location"
      [form]="addLocationForm()"
      (confirmed)="close(true)"
    >
      <data-item label="EMPLOYEE">{{ employeeName() }}</data-item>
    </location-review>
  `,
})
export default class HomechargerLocationAddConfirmComponent {
  readonly addLocationForm = input.required<LocationForm>();
  readonly employeeName = input.required<string>();

  /**
   * The template passes nothing but `true`, and the opener tests the result for truthiness, so
   * leaving without confirming counts as a no.
   */
  readonly close = closeWith<true>();
}
