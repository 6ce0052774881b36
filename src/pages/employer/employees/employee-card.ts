import { DatePipe } from '@angular/common';
import { Component, input, output } from '@angular/core';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { RecordCard } from '@components/record-card';
import { TranslatePipe } from '@core/texts/translator';
import type { Employee } from '@models/employee';
import { EmployeeNamePipe } from '../employee-name-pipe';
import { LateValue } from '../late-value';
import type { Extras } from './employee-extras';
import { RatePipe } from './rate-pipe';

@Component({
  selector: 'employee-card',
  imports: [DatePipe, DefaultValuePipe, EmployeeNamePipe, LateValue, RatePipe, RecordCard, TranslatePipe],
  templateUrl: './employee-card.html',
  styles: `
    :host {
      display: grid;
      min-width: 0;
    }
    /* Of a hundred cards only those near the screen are laid out. */
    record-card {
      content-visibility: auto;
      contain-intrinsic-block-size: auto 238px;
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
})
export class EmployeeCardComponent {
  readonly employee = input.required<Employee>();
  readonly extras = input.required<Extras>();
  readonly tapped = output();

  /** Stays false in a browser that lays out everything. */
  isOnScreen = false;

  protected noteVisibility(event: Event): void {
    this.isOnScreen = !(event as ContentVisibilityAutoStateChangeEvent).skipped;
  }
}
