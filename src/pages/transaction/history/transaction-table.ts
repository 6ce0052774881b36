import { CurrencyPipe, DatePipe, DecimalPipe } from '@angular/common';
import { Component, computed, inject, input, output, viewChild } from '@angular/core';
import { PagedTable } from '@components/loading/paged-table';
import { DefaultValuePipe, KiloPipe } from '@components/pipes/value-pipes';
import { UserResource } from '@core/session/user-resource';
import { ClientTextPipe } from '@core/texts/client-text-pipe';
import { TranslatePipe } from '@core/texts/translator';
import type { Transaction } from '@models/transaction';

/** The sessions on a desktop, ten at a time. */
@Component({
  selector: 'transaction-table',
  imports: [
    ClientTextPipe,
    CurrencyPipe,
    DatePipe,
    DecimalPipe,
    DefaultValuePipe,
    KiloPipe,
    PagedTable,
    TranslatePipe,
  ],
  templateUrl: './transaction-table.html',
  styles: `
    .icon {
      color: var(--brand-strong);
      vertical-align: middle;
    }
    .running {
      background: var(--brand-tint);
    }
  `,
})
export class TransactionTableComponent {
  readonly transactions = input.required<readonly Transaction[]>();
  readonly isHomechargerView = input(false);
  /** Without it there is no column for the price. */
  readonly priceLabel = input<string>();
  readonly callOnOpenTransactionDetail = output<Transaction>();
  readonly callOnPageChanged = output();

  protected readonly isChoosable = !inject(UserResource).isEmployee();

  private readonly pages = viewChild<PagedTable<Transaction>>(PagedTable);
  /** There is no next page to turn to, unless more is loaded. */
  readonly showsLast = computed(() => this.pages()?.page().at(-1) === this.transactions().at(-1));
}
