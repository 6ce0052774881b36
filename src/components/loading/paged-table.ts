import { Component, computed, input, output, signal, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@core/texts/translator';
import { IonButton } from '@ionic/angular/ion-button';

const pageSize = 10;

export const PaginatorLabels = {
  /** "1  - 10", without a total: the server may have more than has been loaded. */
  getRangeLabel: (page: number, size: number, length: number) =>
    `${length && page * size + 1}  - ${Math.min(length, (page + 1) * size)}`,
};

/**
 * A table that shows ten rows at a time and stays on its page when the rows change. Its content is `thead` and a
 * `tbody` over `page()`. A button in a row's cell makes the whole row tappable; figures get the class `number`.
 */
@Component({
  selector: 'paged-table',
  imports: [IonButton, TranslatePipe],
  templateUrl: './paged-table.html',
  styleUrl: './paged-table.css',
  // The rows are the page's own elements.
  encapsulation: ViewEncapsulation.None,
})
export class PagedTable<Row> {
  readonly rows = input.required<readonly Row[]>();
  /** The table's name for screen readers. */
  readonly label = input.required<string>();
  /** The user has turned a page: the moment to load more. */
  readonly paged = output();

  private readonly wanted = signal(0);
  protected readonly lastIndex = computed(() => Math.max(0, Math.ceil(this.rows().length / pageSize) - 1));
  protected readonly index = computed(() => Math.min(this.wanted(), this.lastIndex()));
  readonly page = computed(() => this.rows().slice(this.index() * pageSize, (this.index() + 1) * pageSize));
  protected readonly range = computed(() =>
    PaginatorLabels.getRangeLabel(this.index(), pageSize, this.rows().length),
  );

  protected turn(by: number): void {
    this.wanted.set(this.index() + by);
    this.paged.emit();
  }
}
