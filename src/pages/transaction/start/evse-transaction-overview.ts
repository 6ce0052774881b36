import { Component, inject, input } from '@angular/core';
import { UserResource } from '@core/session/user-resource';
import type { EvseModel } from '@models/evse';
import { DriverEvseTransactionOverview } from './driver-evse-transaction-overview';
import { EmployeeEvseTransactionOverview } from './employee-evse-transaction-overview';

/** The last step before a charging session, whoever leads there. */
@Component({
  selector: 'evse-transaction-overview',
  imports: [DriverEvseTransactionOverview, EmployeeEvseTransactionOverview],
  template: `
    @if (userResource.isEmployee()) {
      <employee-evse-transaction-overview [evse]="evse()" [evseId]="evseId()" />
    } @else {
      <driver-evse-transaction-overview [evse]="evse()" [evseId]="evseId()" />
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

  protected readonly userResource = inject(UserResource);
}
