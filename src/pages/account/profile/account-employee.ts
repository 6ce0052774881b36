/*
 * Loads the employee's record and then, with the uuid from it, the rate of reimbursement. The
 * steps form a chain of signals: the record gives the uuid, the uuid starts the second loader, and
 * its answer is reduced to one value with its unit.
 */
import { DatePipe, DecimalPipe } from '@angular/common';
import { Component, computed, inject } from '@angular/core';
import { EMPTY } from 'rxjs';
import { DataItem, DataSection, DataSheet } from '@components/data-sheet';
import { LoadState } from '@components/loading/load-state';
import { CountryNamePipe } from '@components/pipes/country-name-pipe';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { EmployeeListResource } from '@core/employees/employee-list-resource';
import { Loader } from '@core/loading/loader';
import { getPhone } from '@models/employee';
import { contractLoadFailure, ContractResource } from '../contract-resource';

/** What the employer knows of the signed-in employee. */
@Component({
  selector: 'account-employee',
  imports: [
    CountryNamePipe,
    DataItem,
    DataSection,
    DataSheet,
    DatePipe,
    DecimalPipe,
    DefaultValuePipe,
    LoadState,
  ],
  templateUrl: './account-employee.html',
})
export class AccountEmployeeComponent {
  private readonly contractResource = inject(ContractResource);
  private readonly employeeResource = inject(EmployeeListResource);

  protected readonly getPhone = getPhone;
  protected readonly employee = new Loader(() => this.contractResource.getEmployeeData(), {
    failure: contractLoadFailure,
    onEveryVisit: true,
  });

  /**
   * Empty until the record is there. A reloaded record with the same uuid leaves this value
   * unchanged.
   */
  private readonly uuid = computed(() => this.employee.value()?.uuid ?? '');
  private readonly rates = new Loader(
    () => (this.uuid() ? this.employeeResource.queryEmployeeReimbusementValues(this.uuid()) : EMPTY),
    { dependsOn: this.uuid },
  );

  /** Today's rate: the employee's own, else the employer's default, where there is one. */
  protected readonly rate = computed(() => {
    const rates = this.rates.value();
    if (!rates) return undefined;
    const own = rates.records.at(0);
    // An own record wins even if its value is null, and then no rate is shown instead of the
    // default. An own 0 is kept, while a default of 0 becomes null: own 0.3 and default 0.25 give
    // 0.3, no own record and default 0 give undefined.
    const value = own ? own.reimbursementValue : rates.defaultReimbursementValue || null;
    return value === null ? undefined : { value, unit: rates.subunit };
  });
}
