/*
 * Wraps TransactionHistoryComponent with a fixed title and the switch for home sessions turned on.
 * Loading, grouping and price labels stay there, and this component adds no logic.
 */
import { Component } from '@angular/core';
import { text } from '@core/texts/translator';
import TransactionHistoryComponent from './transaction-history-component';

/** What has been charged at the employees' homes. */
@Component({
  selector: 'transaction-homecharger-history-component',
  imports: [TransactionHistoryComponent],
  template: `<transaction-history-component [title]="title" [loadHomeChargerTransactions]="true" />`,
  styles: `
    transaction-history-component {
      display: contents;
    }
  `,
})
export default class TransactionHomechargerHistoryComponent {
  protected readonly title = text('Ladevorgänge Homecharger');
}
