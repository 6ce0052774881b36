/*
 * Shows a single reimbursement as a card; the class only takes the record in, and the template
 * does the formatting with the imported pipes.
 */
import { CurrencyPipe, DatePipe } from '@angular/common';
import { Component, input } from '@angular/core';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { RecordCard } from '@components/record-card';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { Reimbursement } from '@models/reimbursement';
import { QuantityPipe } from '../quantity-pipe';

/**
 * A host element is inline by default, hence the grid. The min-width of 0 lets it become narrower
 * than its content inside a grid or flex parent.
 */
@Component({
  selector: 'reimbursement-card',
  imports: [
    ClientTextPipe,
    CurrencyPipe,
    DatePipe,
    DefaultValuePipe,
    QuantityPipe,
    RecordCard,
    TranslatePipe,
  ],
  templateUrl: './reimbursement-card.html',
  styles: `
    :host {
      display: grid;
      min-width: 0;
    }
  `,
})
export class ReimbursementCardComponent {
  readonly reimbursement = input.required<Reimbursement>();
}
