/*
 * Shows one employee in full, with access keys and rates. It starts from the extras handed over by
 * the list, so there is something to see at once, and replaces them when its own two requests have
 * both completed. If one of them fails, the other's answer is not shown either, since forkJoin
 * gives out both or nothing.
 */
import { DatePipe } from '@angular/common';
import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { DataItem, DataSection, DataSheet } from '@components/data-sheet';
import { FloatingActions } from '@components/floating-actions';
import { KeyName } from '@components/key-name';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { CountryNamePipe } from '@components/pipes/country-name-pipe';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { EmployeeListResource } from '@core/employees/employee-list-resource';
import { Loader } from '@core/loading/loader';
import { NavService } from '@core/navigation/nav-service';
import { UserResource } from '@core/session/user-resource';
import { text } from '@core/texts/translator';
import { type Employee, getPhone } from '@models/employee';
import { forkJoin, startWith } from 'rxjs';
import { EmployeeNamePipe } from '../employee-name-pipe';
import { LateValue } from '../late-value';
import { QuantityPipe } from '../quantity-pipe';
import { type Extras, requestsFor } from './employee-extras';

@Component({
  selector: 'employee-details',
  imports: [
    CountryNamePipe,
    DataItem,
    DataSection,
    DataSheet,
    DatePipe,
    DefaultValuePipe,
    EmployeeNamePipe,
    FloatingActions,
    IonContent,
    KeyName,
    LateValue,
    LoadState,
    PageHeader,
    QuantityPipe,
  ],
  templateUrl: './employee-details.html',
})
export default class EmployeeDetailsComponent {
  private readonly resource = inject(EmployeeListResource);
  private readonly nav = inject(NavService);
  protected readonly userResource = inject(UserResource);

  /**
   * Handed over by the page that opens this one and not loaded again here. Only the extras are
   * renewed on a visit, by means of this record's uuid.
   */
  readonly employee = input.required<Employee>();
  /** As far as the list has come. */
  readonly extras = input.required<Extras>();

  /** The list may not have got to this employee yet, and the way back from the keys can bring a new one. */
  protected readonly current = new Loader<Extras>(
    () => forkJoin(requestsFor(this.employee(), this.resource)).pipe(startWith(this.extras())),
    { onEveryVisit: true },
  );

  /**
   * `as const` keeps the icon's name as a literal type. As a plain string it would no longer fit
   * where one of the known icon names is expected.
   */
  protected readonly actions = [{ label: text('Zugriffsschlüssel bearbeiten'), icon: 'lm-plus' } as const];
  protected readonly getPhone = getPhone;

  protected editEmployeeAuthenticator(): Promise<void> {
    // The page for the keys gets the whole record, so it need not look the employee up. On the way
    // back this page counts as visited again, which makes the loader above fetch the keys anew.
    return this.nav.push('user-authenticators', {
      editEmployeeAuthenticator: true,
      employee: this.employee(),
    });
  }
}
