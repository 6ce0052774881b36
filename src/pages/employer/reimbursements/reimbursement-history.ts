/*
 * Loads the signed-in employee's whole series of rates through one loader and hands it to the
 * template, together with a default rate that comes in as an input.
 */
import { DatePipe, DecimalPipe } from '@angular/common';
import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { LoadState } from '@components/loading/load-state';
import { PageHeader } from '@components/page-header';
import { DefaultValuePipe } from '@components/pipes/value-pipes';
import { Loader } from '@core/loading/loader';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import { QuantityPipe } from '../quantity-pipe';
import { ReimbursementsResource } from './reimbursements-resource';

/** Which of an employee's rates has applied when. */
@Component({
  selector: 'reimbursement-history',
  imports: [
    ClientTextPipe,
    DatePipe,
    DecimalPipe,
    DefaultValuePipe,
    IonContent,
    LoadState,
    PageHeader,
    QuantityPipe,
    TranslatePipe,
  ],
  templateUrl: './reimbursement-history.html',
  styles: `
    .valid {
      font-weight: 700;
    }
    .unvalid {
      color: var(--ink-soft);
      text-decoration: line-through;
    }
  `,
})
export default class ReimbursementHistoryComponent {
  private readonly resource = inject(ReimbursementsResource);

  /**
   * May be undefined as well as null, because an opener doesn't have to pass it.
   */
  readonly defaultReimbursementValue = input<number | null>();

  /**
   * Asks without `validAt`, while the request behind `getCurrentRate()` names today; so the answer
   * isn't narrowed down to a single day here.
   */
  protected readonly values = new Loader(() => this.resource.getAllEmployeeReimbursementValues());
}
