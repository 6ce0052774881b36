/*
 * Collects the address and the employee for a home charger and hands both to the device page. The
 * check button emits `passed` once the whole group is valid, `review` then opens the confirmation,
 * and on a truthy result `offerProducts` supplies the products with which the device page is
 * pushed. The form is the shared state: the picker's answer is written into it, and the signal
 * derived from it feeds the button text, the review and the pushed parameters.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '@components/page-header';
import { NavService } from '@core/navigation/nav-service';
import { Overlays } from '@core/overlays/overlays';
import { offerProducts } from '@core/products/add-assets-service';
import { CheckButton } from '../location-form/check-button';
import { ChoiceBlock } from '../location-form/choice-block';
import { LocationFields } from '../location-form/location-fields';
import { locationForm, toLocationRequest } from '../location-form/location-form';
import { LocationSaver } from '../location-form/location-saver';
import type { ChosenEmployee } from './employee-selection-modal';

/** Where an employee's home charger stands, and whose it is. Nothing is sent before its device is entered. */
@Component({
  selector: 'homecharger-location-add',
  imports: [CheckButton, ChoiceBlock, IonContent, LocationFields, PageHeader],
  template: `
    <page-header heading="Ladestation Arbeitnehmer hinzfügen" />
    <ion-content>
      <div class="page-form">
        <location-fields [form]="form.controls.location" />
        <choice-block
          heading="EMPLOYEE"
          missingText="Es wurde kein Arbeitnehmer ausgewählt. Bitte auswählen."
          [buttonText]="selectedEmployee() ? 'Ändern' : 'Auswählen'"
          [control]="form.controls.employee"
          (opened)="openEmployeeSelectionModal()"
        />
        <check-button [form]="form" (passed)="review()" />
      </div>
    </ion-content>
  `,
})
export default class HomechargerLocationAddComponent {
  private readonly nav = inject(NavService);
  private readonly overlays = inject(Overlays);
  /** Kept here, for whoever comes back from the device to correct the address. */
  private readonly saver = new LocationSaver();

  /**
   * While the employee is null the group is invalid and `passed` isn't emitted. The `!` after
   * `selectedEmployee()` further down relies on this.
   */
  protected readonly form = new FormGroup({
    location: locationForm(),
    employee: new FormControl<ChosenEmployee | null>(null, Validators.required),
  });
  /**
   * `valueChanges` doesn't emit the initial value, so this is undefined until the first pick,
   * although the control holds null.
   */
  protected readonly selectedEmployee = toSignal(this.form.controls.employee.valueChanges);

  /**
   * The location is converted at the moment of the push, so an address corrected after coming back
   * goes into the next one. The saver stays the same instance.
   */
  private readonly addEmobilityAsset = offerProducts(({ products }) =>
    this.nav.push('location-add-homecharger-assets', {
      products,
      location: toLocationRequest(this.form.controls.location),
      employeeUUID: this.selectedEmployee()!.uuid,
      saver: this.saver,
    }),
  );

  protected async openEmployeeSelectionModal(): Promise<void> {
    const selectedEmployeeUuid = this.selectedEmployee()?.uuid;
    const employee = await this.overlays.openModal('employee-selection-modal', { selectedEmployeeUuid });
    // A picker closed without a choice leaves the earlier employee in place.
    if (employee) this.form.controls.employee.setValue(employee);
  }

  protected async review(): Promise<void> {
    const isConfirmed = await this.overlays.openModal('homecharger-location-add-confirm', {
      addLocationForm: this.form.controls.location,
      employeeName: this.selectedEmployee()!.name,
    });
    if (isConfirmed) await this.addEmobilityAsset();
  }
}
