import { DatePipe } from '@angular/common';
import { Component, inject, input, output } from '@angular/core';
import { NearScreen } from '@components/loading/near-screen';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { RecordCard } from '@components/record-card';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { Employee } from '@models/employee';
import { EmployeeNamePipe } from '../employee-name-pipe';
import { LateValue } from '../late-value';
import { QuantityPipe } from '../quantity-pipe';
import type { Extras } from './employee-extras';

@Component({
  selector: 'employee-card',
  imports: [
    ClientTextPipe,
    DatePipe,
    DefaultValuePipe,
    EmployeeNamePipe,
    LateValue,
    QuantityPipe,
    RecordCard,
    TranslatePipe,
  ],
  templateUrl: './employee-card.html',
  styles: `
    :host {
      --card-height: 238px;
      display: grid;
      min-width: 0;
    }
    /* Room for a card and an app, so that nothing moves when their names come. */
    .keys {
      flex: 1;
      min-height: 2lh;
    }
    .keys div {
      overflow: hidden;
      text-overflow: ellipsis;
      white-space: nowrap;
    }
  `,
  hostDirectives: [NearScreen],
})
export class EmployeeCardComponent {
  readonly employee = input.required<Employee>();
  readonly extras = input.required<Extras>();
  readonly tapped = output();

  readonly place = inject(NearScreen);
}
