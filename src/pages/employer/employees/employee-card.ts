/*
 * Shows one employee as a card and reports a tap on it. The card loads nothing itself: the
 * employee and the extras are handed in, and the extras may be filled in later.
 */
import { DatePipe } from '@angular/common';
import { Component, ElementRef, inject, input, output } from '@angular/core';
import { KeyName } from '@components/key-name';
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
    KeyName,
    LateValue,
    QuantityPipe,
    RecordCard,
    TranslatePipe,
  ],
  templateUrl: './employee-card.html',
  styles: `
    :host {
      display: grid;
      min-width: 0;
    }
    /* Room for a card and an app, so that nothing moves when their names come. */
    .keys {
      flex: 1 1 6em;
      min-height: 2lh;
    }
  `,
})
export class EmployeeCardComponent {
  readonly employee = input.required<Employee>();
  readonly extras = input.required<Extras>();
  readonly tapped = output();

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  /**
   * Measured at the moment of the call, so the answer holds only until the next scroll. A bottom
   * edge at -1 gives true; at 40, with a strip still visible, or below the screen it gives false.
   * The host needs a box of its own for this: with `display: contents` the rectangle would be all
   * zeros.
   */
  isAboveScreen(): boolean {
    return this.element.getBoundingClientRect().bottom < 0;
  }
}
