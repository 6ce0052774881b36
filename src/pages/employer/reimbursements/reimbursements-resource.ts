import { inject, Injectable } from '@angular/core';
import { EmployeeListResource } from '@core/employees/employee-list-resource';
import { readReimbursementValues } from '@core/employees/read-reimbursement-values';
import { readRecords } from '@core/rest/envelope';
import { RestResource } from '@core/rest/rest-resource';
import { toReimbursement } from '@models/reimbursement';
import { toDay, toNumber } from '@models/server-values';
import { map, type Observable } from 'rxjs';

/** What is paid back per kilowatt hour, in ct. */
export interface CurrentRate {
  /** An employee's rate of today, or an employer's limit. */
  readonly reimbursementValue: number | null;
  /** For an employee: the employer's limit, if there is one. */
  readonly maxReimbursementValue?: number | null;
  /** For an employee: what is paid without an own rate. */
  readonly defaultReimbursementValue?: number | null;
  /** For an employer: what the server says about the limit. */
  readonly description?: string | null;
}

/** The contract's setting that limits its employees' rates. */
const maxReimbursementKey = 'emobility.maxReimbursementValue';

/** What is paid back for charging at home, and at which rates. */
@Injectable({ providedIn: 'root' })
export class ReimbursementsResource extends RestResource {
  private readonly employeeListResource = inject(EmployeeListResource);

  getEmployeeReimbursements(offset: number, limit: number) {
    return this.kept('getEmployeeReimbursements', {
      query: { limit, offset },
      read: readRecords(toReimbursement),
    });
  }

  /** The signed-in employee's rates: past, current and coming. */
  getAllEmployeeReimbursementValues() {
    return this.kept('getEmployeeReimbursementValues', { read: readReimbursementValues });
  }

  getCurrentRate(): Observable<CurrentRate> {
    return this.isEmployee() ? this.getOwnRate() : this.getLimit();
  }

  postEmployeeReimbursement(reimbursementValue: string, activeFrom: string) {
    return this.call('setReimbursementValue', { form: { reimbursementValue, activeFrom } });
  }

  postMaxReimbursementValue(contractId: string, value: number) {
    const json = `{\n${' '.repeat(16)}"${maxReimbursementKey}": ${value}\n${' '.repeat(14)}}`;
    return this.call('setContractSettings', {
      context: 'contract',
      form: { contractId, json },
      overwrites: true,
    });
  }

  private getOwnRate(): Observable<CurrentRate> {
    return this.kept('getEmployeeReimbursementValues', {
      query: { validAt: toDay() },
      read: readReimbursementValues,
    }).pipe(
      map(({ records, defaultReimbursementValue, maxReimbursementValue }) => ({
        reimbursementValue: records.length ? records[0].reimbursementValue : defaultReimbursementValue,
        maxReimbursementValue,
        defaultReimbursementValue,
      })),
    );
  }

  private getLimit(): Observable<CurrentRate> {
    return this.employeeListResource.getContractSettings().pipe(
      map(({ [maxReimbursementKey]: setting }) => ({
        reimbursementValue: toNumber(setting?.value),
        description: setting?.description,
      })),
    );
  }
}
