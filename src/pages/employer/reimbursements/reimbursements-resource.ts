import { Injectable } from '@angular/core';
import { readReimbursementValues } from '@core/employees/read-reimbursement-values';
import { readRecords } from '@core/rest/envelope';
import { RestResource } from '@core/rest/rest-resource';
import { toReimbursement } from '@models/reimbursement';

/** The contract's setting that limits its employees' rates. */
export const maxReimbursementKey = 'emobility.maxReimbursementValue';

/** What is paid back for charging at home, and at which rates. */
@Injectable({ providedIn: 'root' })
export class ReimbursementsResource extends RestResource {
  getEmployeeReimbursements() {
    return this.request('getEmployeeReimbursements', {
      query: { limit: 100, offset: 0 },
      read: readRecords(toReimbursement),
    });
  }

  /** The signed-in employee's rates: past, current and coming. */
  getAllEmployeeReimbursementValues() {
    return this.request('getEmployeeReimbursementValues', { read: readReimbursementValues });
  }

  getEmployeeReimbursementValues(validAt: string) {
    return this.request('getEmployeeReimbursementValues', {
      query: { validAt },
      read: readReimbursementValues,
    });
  }

  postEmployeeReimbursement(reimbursementValue: string, activeFrom: string) {
    return this.call('setReimbursementValue', { form: { reimbursementValue, activeFrom } });
  }

  postMaxReimbursementValue(contractId: string, value: number) {
    const json = `{\n${' '.repeat(16)}"${maxReimbursementKey}": ${value}\n${' '.repeat(14)}}`;
    return this.call('setContractSettings', { context: 'contract', form: { contractId, json } });
  }
}
