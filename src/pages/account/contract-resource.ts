import { Injectable } from '@angular/core';
import { RestResource } from '@core/rest/rest-resource';

/** Changes the user's contract, or an employee's own record. */
@Injectable({ providedIn: 'root' })
export class ContractResource extends RestResource {
  editUser(id: string, data: object) {
    return this.isEmployee()
      ? this.call('changeEmployeeData', { form: { employeeId: id, data: JSON.stringify(data) } })
      : this.call('updateEmobilityContractById', { form: { id, data: JSON.stringify(data) } });
  }

  editContractExternalId(id: string, data: object) {
    return this.call('updateCustomerById', { context: 'contract', form: { id, data: JSON.stringify(data) } });
  }

  /** Ends the contract on a day, "YYYY-MM-DD". */
  cancelContractById(filingCancelDate: string) {
    return this.call('cancelContractById', { context: 'contract', form: { filingCancelDate } });
  }

  changeCustomerGroup(group: { keyword: string; code: string }) {
    return this.call('changeCustomerGroup', { query: group, form: {} });
  }
}
