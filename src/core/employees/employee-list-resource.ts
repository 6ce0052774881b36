import { inject, Injectable } from '@angular/core';
import { toAuthenticator } from '@models/authenticator';
import { CurrencyField } from '@models/currency-table';
import { toEmployee } from '@models/employee';
import { toDay } from '@models/server-values';
import { type Observable, throwError } from 'rxjs';
import { readRecord, readRecords, required } from '../rest/envelope';
import { RequestError } from '../rest/request-error';
import { RestResource } from '../rest/rest-resource';
import { CurrencyService } from '../texts/currency-service';
import { readReimbursementValues } from './read-reimbursement-values';

type Settings = Readonly<Record<string, { value?: unknown; description?: string | null } | undefined>>;

/** Without a uuid the response would hold everybody's data. */
const about = <T>(uuidEmployee: string, request: Observable<T>): Observable<T> =>
  uuidEmployee ? request : throwError(() => new RequestError('unreadable', 200));

/** The employees of the signed-in contract, with their access keys and rates. An employee gets only their own. */
@Injectable({ providedIn: 'root' })
export class EmployeeListResource extends RestResource {
  private readonly currencies = inject(CurrencyService);

  queryEmployees(offset: number, limit: number) {
    return this.kept('getEmployees', {
      query: { offset, limit },
      version: 2,
      read: readRecords(toEmployee),
    });
  }

  /** A limit of 0 is none. */
  queryCachedEmployeesForUUID(uuidEmployee: string) {
    return about(
      uuidEmployee,
      this.cached('employee', 'getEmployees', {
        query: { offset: 0, limit: 0, uuidEmployee },
        read: readRecords(toEmployee),
      }),
    );
  }

  /** The rates that are valid on a day, in the `subunit` of their currency, such as "ct". */
  queryEmployeeReimbusementValues(uuidEmployee: string, validAt = toDay()) {
    return about(
      uuidEmployee,
      this.kept('getEmployeeReimbursementValues', {
        query: { uuidEmployee, validAt },
        read: (envelope) => {
          const values = readReimbursementValues(envelope);
          return { ...values, subunit: this.currencies.get(CurrencyField.SUBUNIT, values.currency) };
        },
      }),
    );
  }

  /** The access keys that are valid on a day. */
  queryEmployeeAuthenticator(uuidEmployee: string, validAt = toDay()) {
    return about(
      uuidEmployee,
      this.kept('getAuthenticators', {
        query: { uuidEmployee, validAt, limit: 100, offset: 0 },
        version: 2,
        read: readRecords(toAuthenticator),
      }),
    );
  }

  /** Hands one of the employer's own keys to an employee. */
  activateEmployeeAuthenticator(employeeId: string, authenticatorId: string) {
    return this.call('updateEmobilityAuthenticator', { form: { authenticatorId, employeeId, data: '{}' } });
  }

  /** By their keys. The response has them under the contract's id. */
  getContractSettings() {
    return this.kept('getContractSettings', {
      read: readRecord((byContract: Record<string, Settings>) =>
        required(Object.values(byContract).at(0), 'the settings'),
      ),
    });
  }
}
