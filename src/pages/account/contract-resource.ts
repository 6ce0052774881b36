/*
 * Reads and changes the contract of the signed-in user, or the record of an employee. Reading the
 * contract also stores its status, which `queryContractStatus` hands out first the next time,
 * before the server has answered. Changes travel as JSON text in a form field.
 */
import { inject, Injectable } from '@angular/core';
import { concat, defer, map, type Observable, tap } from 'rxjs';
import { readRecords, required } from '@core/rest/envelope';
import { RestResource } from '@core/rest/rest-resource';
import { UserResource } from '@core/session/user-resource';
import { text } from '@core/texts/translator';
import type { Contract } from '@models/contract';
import { toEmployee } from '@models/employee';

const statusKey = 'contractStatus';

export const contractLoadFailure = text('Leider ist ein Fehler beim Abruf Ihrer Vertragsdaten aufgetreten.');
export const contractSaveFailure = text(
  'Beim Speichern Ihrer Änderungen ist etwas schief gelaufen. Bitte versuchen Sie es erneut.',
);

/** The user's contract, or an employee's own record. */
@Injectable({ providedIn: 'root' })
export class ContractResource extends RestResource {
  private readonly userResource = inject(UserResource);

  /** Also keeps its status, for the options to begin with. */
  getContract(): Observable<Contract> {
    // The write isn't awaited and happens just when a contract arrives, so after a failed query
    // the status from before is still there.
    return this.userResource
      .queryContract()
      .pipe(tap(({ status }) => void this.userStorage.set(statusKey, status)));
  }

  /** The status that was seen last, empty without one, and then the fresh one. */
  queryContractStatus(): Observable<string> {
    // `concat` subscribes to the query only once the stored status has been delivered, so the old
    // value can't overtake the fresh one. `defer` puts off reading the storage until someone
    // subscribes.
    return concat(
      defer(() => this.userStorage.get<string>(statusKey)).pipe(map((status = '') => status)),
      this.getContract().pipe(map(({ status = '' }) => status)),
    );
  }

  /** An employee's list holds the employee alone. */
  getEmployeeData() {
    return this.kept('getEmployees', {
      query: { limit: 100, offset: 0 },
      // An empty list makes `at(0)` undefined, which is why the result goes through `required`.
      read: (envelope) => required(readRecords(toEmployee)(envelope).at(0), 'the employee'),
    });
  }

  /**
   * Employees and contract holders have different operations, and the id goes by a different field
   * name: `employeeId` or `id`.
   */
  editUser(id: string, data: object) {
    return this.isEmployee()
      ? this.call('changeEmployeeData', {
          form: { employeeId: id, data: JSON.stringify(data) },
          overwrites: true,
        })
      : this.call('updateEmobilityContractById', {
          form: { id, data: JSON.stringify(data) },
          overwrites: true,
        });
  }

  editContractExternalId(id: string | number, data: object) {
    return this.call('updateCustomerById', {
      context: 'contract',
      form: { id, data: JSON.stringify(data) },
      overwrites: true,
    });
  }

  /** Gives notice on a day, "YYYY-MM-DD". */
  cancelContractById(filingCancelDate: string) {
    return this.call('cancelContractById', { context: 'contract', form: { filingCancelDate } });
  }

  changeCustomerGroup(group: { keyword: string; code: string }) {
    return this.call('changeCustomerGroup', { query: group, form: {} });
  }
}
