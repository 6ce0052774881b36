/*
 * Chooses between the employee and the driver view of a charging point and gives both the same
 * lookup function. The page itself loads no charging point: the child view that is shown receives
 * findEvse and calls it when it needs one. For a signed-in user, creating the page also starts a
 * lookup of the sessions already running, which nothing here waits for.
 */
import { Component, inject, input } from '@angular/core';
import { ChargingSessions } from '@core/charging/charging-sessions';
import { UserResource } from '@core/session/user-resource';
import { EvseResource } from '@core/stations/evse-resource';
import type { EvseModel } from '@models/evse';
import { of, throwError } from 'rxjs';
import type { FindEvse } from './chosen-evse';
import { DriverEvseTransactionOverview } from './driver-evse-transaction-overview';
import { EmployeeEvseTransactionOverview } from './employee-evse-transaction-overview';

/** The last step before a charging session, whoever leads there. */
@Component({
  selector: 'evse-transaction-overview',
  imports: [DriverEvseTransactionOverview, EmployeeEvseTransactionOverview],
  template: `
    @if (userResource.isEmployee()) {
      <employee-evse-transaction-overview [findEvse]="findEvse" />
    } @else {
      <driver-evse-transaction-overview [findEvse]="findEvse" />
    }
  `,
  styles: `
    :host > * {
      display: contents;
    }
  `,
})
export default class EvseTransactionOverviewComponent {
  /** Either the charging point itself or its id. */
  readonly evse = input<EvseModel>();
  readonly evseId = input<string>();

  private readonly evseResource = inject(EvseResource);
  protected readonly userResource = inject(UserResource);

  constructor() {
    const sessions = inject(ChargingSessions);
    // A start has to know which were there before.
    if (this.userResource.isAuthenticated) void sessions.findRunning();
  }

  /**
   * An arrow function in a field keeps "this" when a child calls it, and the inputs are read only
   * at that call, since they are not yet set during construction. A given evse wins over evseId,
   * and without either the observable fails instead of staying silent.
   */
  protected readonly findEvse: FindEvse = () => {
    const [evse, evseId] = [this.evse(), this.evseId()];
    if (evse) return of(evse);
    if (evseId) return this.evseResource.queryCachedEvse(evseId);
    return throwError(() => new Error('No evse or evse ID was passed.'));
  };
}
