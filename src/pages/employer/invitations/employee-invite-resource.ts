/*
 * Reads an employer's invitation codes page by page through the cached request and creates new
 * ones through a plain call, both in the contract context.
 */
import { Injectable } from '@angular/core';
import { readRecords } from '@core/rest/envelope';
import { RestResource } from '@core/rest/rest-resource';
import { toEmployeeInviteCode } from '@models/employee-invite-code';

@Injectable({ providedIn: 'root' })
export class EmployeeInviteResource extends RestResource {
  queryCachedEmployerCodes(offset: number, limit: number) {
    return this.cached('employeeInviteCodeRecords', 'getEmployerCodes', {
      context: 'contract',
      query: { offset, limit },
      read: readRecords(toEmployeeInviteCode),
    });
  }

  /**
   * The two numbers arrive as the text typed into the form and are sent unchanged.
   */
  createEmployeeInviteCode(keyword: string, numberOfCodes: string, maxNumberUsing: string) {
    return this.call('createInviteCode', {
      context: 'contract',
      form: { keyword, numberOfCodes, maxNumberUsing },
    });
  }
}
