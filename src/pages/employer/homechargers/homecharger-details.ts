/*
 * Shows one home charger, handed in complete by whoever opens the page, and looks up its owner by
 * the employee's UUID. An employee gets no lookup, so the owner stays without a value for that
 * role.
 */
import { DatePipe } from '@angular/common';
import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { DataItem, DataSection, DataSheet } from '@components/data-sheet';
import { PageHeader } from '@components/page-header';
import { PhoneNumberPipe } from '@components/pipes/phone-number-pipe';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { EmployeeListResource } from '@core/employees/employee-list-resource';
import { Loader } from '@core/loading/loader';
import { getPhone } from '@models/employee';
import type { Homecharger } from '@models/homecharger';
import { EMPTY, mergeMap } from 'rxjs';
import { EmployeeNamePipe } from '../employee-name-pipe';

@Component({
  selector: 'homecharger-details',
  imports: [
    DataItem,
    DataSection,
    DataSheet,
    DatePipe,
    DefaultValuePipe,
    EmployeeNamePipe,
    IonContent,
    PageHeader,
    PhoneNumberPipe,
  ],
  templateUrl: './homecharger-details.html',
  styles: `
    .name {
      margin: 0 auto;
      padding: var(--space-l) var(--space-m) 0;
      max-width: var(--page-width);
    }
    .owner {
      margin: 12px 0 0;
      font-weight: 600;
    }
  `,
})
export default class HomechargerDetailsComponent {
  private readonly resource = inject(EmployeeListResource);

  readonly homecharger = input.required<Homecharger>();

  /**
   * The charger is read inside the function because a required input throws if it is read before
   * it is bound, as it would be during field initialisation.
   */
  protected readonly homechargerOwner = new Loader(() => {
    if (this.resource.isEmployee()) return EMPTY;
    // The query emits arrays. Returning an array from mergeMap emits its elements one by one, so
    // [a, b] becomes a, and an empty result emits nothing.
    return this.resource
      .queryCachedEmployeesForUUID(this.homecharger().uuidEmployee ?? '')
      .pipe(mergeMap((found) => found.slice(0, 1)));
  });
  protected readonly getPhone = getPhone;
}
